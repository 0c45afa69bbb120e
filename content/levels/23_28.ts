import { Level_23_28 } from '../../src/script/game/Game_23/Level_23_28';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { moveHome, moveTo, play, prop, say, tell } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const frame = draw(
  200,
  230,
  box(0, 0, 200, 230, 16, '#b5764a'),
  box(0, 0, 200, 222, 16, '#e3a765'),
  box(16, 16, 168, 190, 10, '#cfeaff'),
);
const photo = compose([frame, { picture: icon('girl-medium-light', { size: 150 }), x: 25, y: 46 }]);
const cover = compose([
  draw(220, 250, box(0, 0, 220, 250, 18, '#c2374a'), box(0, 0, 220, 238, 18, '#e8505f')),
  { picture: icon('white-question-mark', { size: 120 }), x: 50, y: 60 },
]);

export default duel23(28, {
  name: '老婆的测谎仪',
  title: '别让测谎仪电到你',
  room: room('livingRoom', { time: 'evening' }),
  music: 'tense',
  script: Level_23_28,
  hidesLives: true,
  things: {
    对手: duelist({ look: 'woman', wear: 'sweater', colour: '#ff7f9c', animations: { shuohua_2: 'talk-angry' } }, -185),
    主角: duelist({ look: 'dad', colour: '#6fb1e8' }, 185),
    nv: prop(photo, { x: 0, y: 490, width: 176, hidden: true }),
    照片遮挡: prop(cover, { x: 0, y: 490, width: 190 }),
    桌子: prop(table({ width: 560 }), { y: -545 }),
    测谎仪: prop(icon('radio'), { x: -20, y: -375, width: 170 }),
    电池: prop(icon('battery'), { x: 170, y: -415, width: 70, angle: 80 }),
  },
  start: [tell('老婆买了台测谎仪，说谎就会触电。')],
  rounds: [
    ['说！私房钱藏在哪儿？', ['藏你那儿了，叫工资', '藏你那儿了，小名叫工资。'], '鞋盒……啊不是！', '什么叫私房钱？'],
    ['我和你妈掉水里，先救谁？', ['我不会水，你俩救我', '我不会游泳，得你俩救我。'], '先救手机！', '水深不深？'],
    ['我做的菜，到底好不好吃？', ['好吃得我舍不得多吃', '好吃得我都舍不得多吃。'], '消防队也这么问', '盐是不要钱吗？'],
    ['昨晚几点回来的？', ['你睡得最好看的时候', '你睡得最好看的那个钟点。'], '十二点……六十几', '昨晚我出去了？'],
    [
      '手机里的“领导”是谁？',
      ['你呀，来电我都站着接', '你呀！你的电话我都站着接。'],
      '卖保险的……',
      '一个女的，不是，男的',
    ],
    ['那这张照片上，是谁？！', ['你呀，从小就好看', '你呀，六岁就这么好看。'], '哪个？不认识', '相框自带的'],
    ['我小时候的照片，你哪来的？', ['找咱妈换的，三只烤鸭', '找咱妈换的，花了我三只烤鸭。'], '路上捡的', '网上下载的'],
    ['最后一题：你爱我吗？', '爱。你听，它没响', '让机器先说', '这题超纲了'],
  ],
  won: [
    play('对手', '害羞'),
    say('对手', '其实，它根本没装电池。', 'happy'),
    say('主角', '那刚才电我的是什么？！', 'surprised'),
    say('对手', '毛衣，静电。', 'sly'),
    play('主角', '惊讶', 1),
  ],
  lost: [say('对手', '今晚，你睡沙发。', 'angry'), play('主角', '难过'), moveTo('主角', { x: 20, y: -20 }, 0.6)],
  revived: [moveHome('主角')],
});
