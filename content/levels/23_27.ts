import { ProgressBar, Sprite } from '#engine';
import { Level_23_27 } from '../../src/script/game/Game_23/Level_23_27';
import { armchair } from '../art/furniture';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { room } from '../art/rooms';
import { component, label, node, ref, sprite } from '../kit';
import { finish, hide, meanwhile, moveTo, onTake, pause, play, prop, say, shake, show, sound, tap, tell, thing, win } from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

/** How strong one of them still is. */
const strength = (bar: string, who: string, x: number, colour: string) =>
  thing(
    { x, y: 566, width: 300, height: 44 },
    component(ProgressBar, { bar: ref(`${bar}/fill`, Sprite), progress: 1 }),
    sprite(progressBar({ width: 300, height: 44 })),
    node('fill', { y: 1 }, sprite(progressFill({ width: 288, height: 32, colour }))),
    node('谁', { y: 3, color: 0xffffff }, label(who, { size: 28, outline: { color: 0x5b4372, width: 4 } })),
  );

const rounds: readonly Round[] = [
  ['这座位，写你名字了？', ['写了，票上写着呢', '写了，票上写着呢，三号座。'], '没、没写……', '那我现在写'],
  ['我腿长，就得坐这儿！', ['腿长好，站着不累', '腿长好呀，站着都不累。'], '您坐，您坐', '我腿短，该怎么算？'],
  ['谁先坐下，就是谁的！', ['那这车是司机的', '那这整趟车，都是司机的。'], '有道理啊', '我明天早点来'],
  ['我这人，脾气可不好！', ['车上有凉茶，败火', '车上有凉茶，您败败火。'], '我、我也不好', '对不起，大哥'],
  ['我一拳，能打穿墙！', ['那您打个座位出来', '那您给自己打个座位出来。'], '墙疼不疼？', '我买保险了吗？'],
  ['我这辈子，没怕过谁！', ['是吗？那你妈呢？', '是吗？那你妈妈呢？'], '你怕蟑螂吗？', '好厉害'],
];

export default duel23(27, {
  name: '高铁霸座',
  title: '把霸座大哥请起来',
  hint: '他横任他横，笑着讲道理。再横的人，也有怕的人。',
  answer: ['最后点手机，打给他妈妈。'],
  room: room('train'),
  music: 'tense',
  script: Level_23_27,
  lives: 0,
  things: {
    HanZi_Bar: strength('HanZi_Bar', '霸座大哥', -185, '#ff8a3c'),
    NvZhu_Bar: strength('NvZhu_Bar', '你', 185, '#43c94b'),
    座位: prop(armchair({ width: 300, colour: '#5a86c9' }), { x: -235, y: -190 }),
    小弟: duelist({ look: 'waiter', hair: 'mohawk', wear: 'tshirt', colour: '#8b62bf' }, -20, { size: 0.88 }),
    对手: duelist({ look: 'thug', hair: 'crew', beard: 'full', voice: 'monster', wear: 'vest', colour: '#4a4070', animations: { daiji: 'sit', shuohua: 'sit-talk', shuohua2: 'sit-talk-angry', leipi: 'sit-talk-surprised' } }, -235, { size: 1.05 }),
    主角: duelist({ look: 'schoolgirl', age: 'adult', wear: 'cardigan', colour: '#6fbf9a', holds: { left: 'ticket' } }, 225),
    dian_hanzi: lightning(-235),
    dian_nv: lightning(225),
    手机: prop(icon('mobile-phone'), { x: 60, y: -190, width: 130, hidden: true, zIndex: 12 }),
    爱心: prop(icon('mending-heart'), { x: -80, y: 490, width: 100, hidden: true, zIndex: 12 }),
  },
  clips: { '23_27_Dian': { kind: 'tone', name: 'thunder', pitch: 5, seconds: 0.8 } },
  touches: { 手机: onTake(finish('panduanTrue'), win()) },
  rounds: [...rounds, ['我、我妈？你又没她电话！']],
  lists: {
    帮腔: [play('小弟', '鼓掌'), say('小弟', '大哥说得对！', 'happy'), show('爱心'), play('小弟', '待机'), hide('爱心')],
    手机响: [show('手机'), meanwhile(sound('phone')), shake('手机', 0.6, 14), finish('panduan')],
  },
  won: [
    hide('手机'),
    play('对手', '惊讶'),
    tell('电话里：大壮！你又占人家座位？！'),
    play('对手', '哭'),
    say('对手', '妈！我这就起来！', 'scared'),
    play('对手', '走'),
    meanwhile(play('小弟', '惊讶'), moveTo('小弟', { x: -110, y: -160 }, 0.5)),
    moveTo('对手', { x: 70, y: -70 }, 0.6),
    play('对手', '鞠躬'),
    say('主角', '大哥腿长，站着真帅！', 'happy'),
    play('对手', '害羞', 0.9),
  ],
  lost: [play('对手', '大笑'), say('对手', '哈哈，谁也请不动我！', 'happy'), play('主角', '哭', 0.8)],
  revived: [play('主角', 'daiji')],
  roads: {
    win: [...rounds.map(([, right]) => pick(right)), tap('手机')],
    lose: [...rounds.map(([, , wrong]) => pick(wrong)), pause(8)],
  },
});
