/*
 * Runs eight rounds of a wife questioning her husband at a lie detector, decided by replies alone,
 * with no deed at the end. The things in the room answer a tap with a sound and a small movement,
 * but do not affect the duel. The phone call after one round and the covered photo lead into later
 * questions.
 */
import { Level_23_28 } from '../../src/script/game/Game_23/Level_23_28';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import {
  faceLeft, faceRight, finish, hide, jumpBy, meanwhile, moveBy, moveHome, onTap, play, prop, say, shake, show, sound,
  tell, wait,
} from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * The lighter box is 8 shorter than the dark one behind it, which leaves a rim at the bottom. The
 * pink shoulders end at 206, right where the pane does (16 + 190).
 */
const frame = draw(
  200,
  230,
  box(0, 0, 200, 230, 16, '#b5764a'),
  box(0, 0, 200, 222, 16, '#e3a765'),
  box(16, 16, 168, 190, 10, '#cfeaff'),
  path('M44 206v-22q0 -40 56 -40t56 40v22z', '#ff7f9c'),
);
/**
 * Shared by the photo and 对手, so the child in the frame resembles her; the photo merely adds
 * pigtails.
 */
const wife = { look: 'woman', wear: 'sweater', colour: '#ff7f9c' } as const;
/**
 * The head comes after the frame so that it lies over the pane and the shoulders.
 */
const photo = compose([frame, { picture: headOf({ ...wife, hair: 'pigtails' }), x: 0, y: 18, width: 200 }]);
/**
 * Sits at the same point as the photo and must stay larger: at width 190 it is about 216 tall,
 * while the frame at 176 is about 202.
 */
const cover = compose([
  draw(220, 250, box(0, 0, 220, 250, 18, '#c2374a'), box(0, 0, 220, 238, 18, '#e8505f')),
  { picture: icon('white-question-mark', { size: 120 }), x: 50, y: 60 },
]);
/** From the detector to his wrist. */
const wire = draw(140, 90, line('M6 40C40 110 70 -20 134 60', '#4a4260', 7));

/** Her next question is about whoever calls. */
const call = [wait(3), sound('phone'), shake('手机', 0.8, 14)];

/**
 * The battery lies at y -268, far below the detector at -58: a clue to what she admits in won. Its
 * jump has no x or y offset, so it lands where it started however often it is tapped. What lost
 * changes on stage, revived takes back: the wire is shown, 主角 faces right again and moves home. A
 * new change in lost needs its counterpart there.
 */
export default duel23(28, {
  name: '老婆的测谎仪',
  title: '别让测谎仪电到你',
  hint: '每句话都往老婆身上夸。',
  room: room('livingRoom', { time: 'evening' }),
  music: 'tense',
  script: Level_23_28,
  hidesLives: true,
  things: {
    nv: prop(photo, { x: 32, y: 490, width: 176, hidden: true }),
    照片遮挡: prop(cover, { x: 32, y: 490, width: 190 }),
    主角: duelist({ look: 'dad', colour: '#6fb1e8' }, 195),
    桌子: prop(table({ width: 170, height: 190 }), { y: -195 }),
    电线: prop(wire, { x: 95, y: -70 }),
    测谎仪: prop(icon('radio'), { x: -26, y: -58, width: 112 }),
    手机: prop(icon('mobile-phone'), { x: 50, y: -72, width: 70 }),
    电池: prop(icon('battery'), { x: 0, y: -268, width: 56, angle: 80 }),
    对手: duelist({ ...wife, mood: 'angry', animations: { shuohua_2: 'talk-angry' } }, -195),
  },
  touches: {
    照片遮挡: onTap(sound('knock'), shake('照片遮挡')),
    nv: onTap(sound('pop'), shake('nv')),
    测谎仪: onTap(sound('alarm'), shake('测谎仪')),
    电池: onTap(sound('boing'), jumpBy('电池', { x: 0, y: 0, height: 60 }, 0.4)),
    手机: onTap(sound('phone'), shake('手机')),
  },
  lists: { ans3_1: call, ans3_2: call, ans3_3: call },
  start: [tell('老婆的测谎仪：触电三次，睡沙发！')],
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
    say('主角', '那它拿什么电人？！', 'surprised'),
    say('对手', '毛衣，静电。', 'sly'),
    // It strikes them both.
    finish('完成'),
    play('主角', 'dian', 1.2),
    play('对手', '大笑'),
  ],
  lost: [
    say('对手', '没一句夸我的！睡沙发！', 'angry'),
    faceLeft('主角'),
    // His feet are behind the table then, not his face.
    meanwhile(moveBy('主角', { x: -150, y: 150 }, 0.5)),
    hide('电线'),
    play('主角', '躺着睡觉', 1.2),
  ],
  revived: [show('电线'), faceRight('主角'), moveHome('主角')],
});
