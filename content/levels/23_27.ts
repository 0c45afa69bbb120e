/*
 * Stages a quarrel over a train seat in seven rounds, where the way out is a phone call and not a
 * better retort. Two bars show how strong both sides still are, and a bystander joins in with the
 * line HELP. The phone lies in view from the start but cannot be touched at first. Taking it runs
 * dare and pops up 拨号, and taking that runs dared, after which the won steps let the mother speak.
 */
import { ProgressBar, Skeleton, Sprite } from '#engine';
import { HELP, Level_23_27 } from '../../src/script/game/Game_23/Level_23_27';
import { rig } from '../art/figure';
import { armchair, stool } from '../art/furniture';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { disc } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, hide, meanwhile, moveBy, moveHome, moveTo, onTake, pause, play, popUp, prop, say, shake, sound, tap, tell, thing,
  touchable, wait,
} from '../kit/level';
import { dare, dared, duel23, pick, retort, type Round } from '../kit/level/duel';
import { duelBubble, duelist, lightning } from '../kit/level/duelCast';

/** How strong one of them still is. */
const strength = (bar: string, who: string, x: number, colour: string) =>
  thing(
    { x, y: 566, width: 300, height: 44 },
    component(ProgressBar, { bar: ref(`${bar}/fill`, Sprite), progress: 1 }),
    sprite(progressBar({ width: 300, height: 44 })),
    node('fill', { y: 1 }, sprite(progressFill({ width: 288, height: 32, colour }))),
    node('谁', { y: 3, color: 0xffffff }, label(who, { size: 28, outline: { color: 0x5b4372, width: 4 } })),
  );

/**
 * The first reply is the right one in rounds 0 to 5. The winning road picks the second one there,
 * such as 没、没写…… in round 0, and still wins through the phone. Round 6 is the deed, so its three
 * replies are mere excuses and carry no separate spoken form.
 */
const rounds: readonly Round[] = [
  ['这座位，写你名字了？', ['写了，票上写着呢', '写了，票上写着呢，三号座。'], '没、没写……', '那我现在写'],
  ['我腿长，就得坐这儿！', ['腿长好，站着不累', '腿长好呀，站着都不累。'], '您坐，您坐', '我腿短，该怎么算？'],
  ['谁先坐下，就是谁的！', ['那这车是司机的', '那这整趟车，都是司机的。'], '有道理啊', '我明天早点来'],
  ['我这人，脾气可不好！', ['车上有凉茶，败火', '车上有凉茶，您败败火。'], '我、我也不好', '对不起，大哥'],
  ['我一拳，能打穿墙！', ['那您打个座位出来', '那您给自己打个座位出来。'], '墙疼不疼？', '我买保险了吗？'],
  ['我这辈子，没怕过谁！', ['是吗？那你妈呢？', '是吗？那你妈妈呢？'], '你怕蟑螂吗？', '好厉害'],
  ['我只怕我妈！谁敢打给她？', '我、我不敢打', '等我回家再打', '算了，不打扰她了'],
];
/**
 * The huixue skeleton plays this by the name animation1, so the name must be the same in both
 * places.
 */
const heart = rig({ pieces: { 心: { picture: 'mending-heart', width: 110 } }, animations: { animation1: 'pulse' } });
/** His mother is only a call away. */
const buzz = [wait(2.5), meanwhile(sound('phone')), shake('手机待机', 0.8, 14)];

/**
 * The first argument of strength repeats the bar's own key because the fill is looked up by path,
 * as in HanZi_Bar/fill; renaming a bar means changing both. HELP serves the bubble and the Nan
 * clip, which keeps the written and the spoken line equal. 过道 and the phone share the point 95,
 * -165, and the stool sits about 87 below it, so the phone lies on top. In lost, stool and phone
 * shift by the same -180, -24 to stay together; undone brings the phone home at once. The three
 * ans5 lists are identical, so the phone buzzes whichever reply was chosen. Their wait of 2.5 and
 * shake of 0.8 fit into the road's pause of 6.
 */
export default duel23(27, {
  name: '高铁霸座',
  title: '把霸座大哥请起来',
  hint: '他横任他横，笑着讲道理。再横的人，也有怕的人。',
  hints: { 6: '嘴上说不赢了：点凳子上的手机，\n再点红话筒，打给他妈妈！' },
  answer: ['最后别说话：点手机，再点红话筒。'],
  deeds: [6],
  room: room('train'),
  music: 'tense',
  script: Level_23_27,
  lives: 0,
  fields: { NanSpine: ref('小弟', Skeleton), NanTalk: ref('NanTalk'), JinDu: ref('JinDu') },
  things: {
    HanZi_Bar: strength('HanZi_Bar', '霸座大哥', -185, '#ff8a3c'),
    NvZhu_Bar: strength('NvZhu_Bar', '你', 185, '#43c94b'),
    座位: prop(armchair({ width: 300, colour: '#5a86c9' }), { x: -235, y: -190 }),
    小弟: duelist({ look: 'waiter', hair: 'mohawk', wear: 'tshirt', colour: '#8b62bf' }, -20, { size: 0.88, also: ['shuohua', 'daiji'] }),
    NanTalk: duelBubble(-20, [HELP]),
    JinDu: prop(draw(66, 66, disc(33, 33, 33, '#5b4372'), disc(33, 33, 27, '#ffd54a')), { y: 566 }, node('几', { color: 0x3b2f4a }, label('1', { size: 36 }))),
    对手: duelist({ look: 'thug', hair: 'crew', beard: 'full', voice: 'monster', wear: 'vest', colour: '#4a4070', animations: { daiji: 'sit', shuohua: 'sit-talk', shuohua2: 'sit-talk-angry', leipi: 'sit-talk-surprised', dese: 'sit-talk-happy' } }, -235, { size: 1.05, also: ['dese'] }),
    主角: duelist({ look: 'schoolgirl', age: 'adult', wear: 'cardigan', colour: '#6fbf9a', holds: { left: 'ticket' } }, 225),
    dian_hanzi: lightning(-235),
    dian_nv: lightning(225),
    huixue: thing({ x: -235, y: 250, hidden: true, zIndex: 12 }, component(Skeleton, { data: heart, animation: 'animation1', loop: true })),
    过道: area({ x: 95, y: -165, width: 10, height: 10 }),
    凳子3: prop(stool({ width: 110 }), { y: -86.596, inside: '过道' }),
    手机待机: prop(icon('mobile-phone'), { x: 95, y: -165, width: 84, zIndex: 12 }),
    拨号: prop(icon('telephone-receiver'), { x: 95, y: -20, width: 130, hidden: true, zIndex: 13 }),
    失败男主手: prop(icon('thumbs-down-light'), { x: -135, y: -75, width: 110, hidden: true, zIndex: 13 }),
  },
  clips: { '23_27_Dian': { kind: 'tone', name: 'thunder', pitch: 5, seconds: 0.8 }, Nan: retort(HELP, 'man', 'happy') },
  start: [touchable('手机待机', false)],
  touches: {
    手机待机: onTake(dare, popUp('拨号'), Array.from({ length: 6 }, () => shake('拨号', 0.6, 14))),
    拨号: onTake(dared),
  },
  rounds,
  lists: { ans5_1: buzz, ans5_2: buzz, ans5_3: buzz },
  won: [
    hide('拨号'),
    say('主角', '喂，阿姨？又是您儿子！', 'happy'),
    play('对手', '惊讶'),
    tell('电话里：大壮！你又占人家座位？！'),
    play('对手', '哭'),
    say('对手', '妈！我这就起来！', 'scared'),
    play('对手', '走'),
    meanwhile(play('小弟', '惊讶'), moveTo('小弟', { x: -145, y: -160 }, 0.5)),
    moveTo('对手', { x: 10, y: -70 }, 0.6),
    play('对手', '鞠躬'),
    say('主角', '大哥腿长，站着真帅！', 'happy'),
    play('对手', '害羞', 0.9),
  ],
  lost: [
    hide('拨号', 'NvZhu_Bar', 'HanZi_Bar'),
    play('对手', '大笑'),
    meanwhile(moveBy('凳子3', { x: -180, y: -24 }, 0.5), moveBy('手机待机', { x: -180, y: -24 }, 0.5)),
    popUp('失败男主手'),
    say('对手', '没人敢打给我妈！凳子也归我！', 'happy'),
    play('主角', '哭', 0.8),
  ],
  undone: [hide('拨号'), moveHome('手机待机', 0)],
  revived: [],
  // Words alone neither win nor lose.
  roads: { win: [...rounds.slice(0, 6).map(([, , wrong]) => pick(wrong)), pause(6), tap('手机待机'), tap('拨号')] },
});
