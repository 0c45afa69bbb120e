/*
 * Runs a round on a train in which two old men react to eight things, and the player gives the
 * seat to the one who really cannot stand. The reactions come from one table that also yields the
 * states, items, lists and roads of the level, and a second table explains a wrong choice. Both
 * men share one description, so their looks give nothing away and the reactions have to. The row
 * of eight uses the same description with other animations, which keeps them seated.
 */
import { Level_15_295 } from '../../src/script/game/Game_15/Level_15_295';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { line } from '../art/shapes';
import { badge } from '../art/signs';
import { seatRow } from '../art/theatre';
import { component, label, node, ref } from '../kit';
import {
  bubble, chooser, eight, finish, handOver, inRow, level15, meanwhile, moveTo, onTap, person, picks, play, prop, put,
  quake, regrets, rowOfEight, say, sound, thing, wait,
} from '../kit/level';

/**
 * These keys name the things laid out below and also the entries of questions, so one cannot be
 * renamed without the other. The values are names of icons.
 */
const tests = {
  音乐: 'radio',
  刹车: 'stop-sign',
  鸡蛋: 'egg',
  药盒: 'pill',
  拐杖: 'white-cane',
  计步: 'mobile-phone',
  来电: 'telephone-receiver',
  奖牌: 'sports-medal',
} as const;

/**
 * The side in front is the man who deserves the seat, not the one who is fit. For 音乐 it is right:
 * the left one dances, the right one is hard of hearing. For 刹车 it is left, since he cannot hold
 * on. A clue may deceive at first, as with 计步, where eighty thousand steps is what the fit one is
 * ashamed of.
 */
const questions = picks(
  {
    音乐: ['right', sound('bell'), play('左大爷', '跳舞', 0.6), say('左大爷', '腰…它自己扭的！', 'surprised'), say('右大爷', '啥？我耳背。', 'calm')],
    刹车: ['left', sound('crash', 0.5), quake(0.5, 2), say('左大爷', '抓不住了！', 'scared'), say('右大爷', '稳如泰山，练过！', 'sly')],
    鸡蛋: ['right', say('小伙', '鸡蛋打折！'), play('左大爷', '跑', 0.6), say('左大爷', '我跑着去！', 'happy'), say('右大爷', '唉，膝盖不让。', 'sad')],
    药盒: ['left', say('左大爷', '一天三顿药…', 'sad'), play('右大爷', '得意', 0.5), say('右大爷', '我吃蛋白粉的。', 'sly')],
    拐杖: ['right', sound('whoosh'), play('左大爷', '欢呼', 0.6), say('左大爷', '看我棍法！', 'happy'), say('右大爷', '没它我站不住。', 'sad')],
    计步: ['left', say('左大爷', '走了八十步，累。', 'sad'), say('右大爷', '才八万步，丢人！', 'angry')],
    来电: ['right', sound('phone'), say('左大爷', '我攀岩呢，挂了！', 'happy'), say('右大爷', '孙子，爷爷腿疼。', 'sad')],
    奖牌: ['left', say('小伙', '谁的马拉松奖牌？'), say('左大爷', '我下楼歇三回。', 'sad'), say('右大爷', '我的…我孙子的！', 'scared')],
  },
  { x: 60, y: -120, answers: true },
);

/**
 * The keys are the animation names used for the figures, the values are the movements shown for
 * them. The seated variant replaces this whole table, so a name added here does not reach it.
 */
const grandpa = {
  look: 'grandpa',
  wear: 'tang',
  animations: { '1_idle': 'idle', '1_idle_say': 'talk-happy', '13_xizhuang_say': 'talk-sly', zhan_idle: 'happy', zhan_idle2: 'idle' },
} as const;
/** Those who got a seat stay in it. */
const seated = { ...grandpa, animations: { zhan_idle: 'sit', zhan_idle2: 'sit' } } as const;
/** What one holds on to who got no seat. */
const straps = draw(
  750,
  130,
  line('M0 12H750', '#b9c3cf', 14),
  [75, 225, 375, 525, 675].map((x) => line(`M${x} 12V66a24 26 0 1 0 0.1 0`, '#f2c14e', 10)),
);
/**
 * Shared by the standing places and the chooser, which keeps the buttons under the right man.
 */
const places = { left: -70, right: 190 };
/**
 * Gives a pair of name and steps, so that a list of pairs can become an object. The number 3 gives
 * HuiFu_3, in which the young man waves for 0.8 seconds and then stands idle again; without the
 * second step he would be left in the wave.
 */
const restore = (nth: number) => [`HuiFu_${nth}`, [play('小伙', '挥手', 0.8), play('小伙', '待机')]] as const;

/**
 * The endings stand in the order of tests, and the shared second half is added to each. The third
 * becomes 膝盖疼的，才该让座！, which belongs to the eggs.
 */
const regret = regrets({
  speaker: '小伙',
  voice: 'man',
  lines: ['耳背的', '抓不住扶手的', '膝盖疼的', '天天吃药的', '离不开拐杖的', '只走八十步的', '说腿疼的', '下楼歇三回的'].map((who) => `${who}，才该让座！`),
});

/**
 * The men who walk in, RenWu_Left and RenWu_Right, start 500 outside their places, while 左大爷 and
 * 右大爷 wait at the same places in nodes with opacity 0. The latter pair talk and take touches.
 * Object.fromEntries loses the exact names, hence the cast on the HuiFu lists; questions.lists is
 * spread after them, so it wins where a name occurs twice. The young man ends the winning scene in
 * the seats and the losing one in tears, and revived returns him to his spot and his idle stance.
 */
export default level15(295, {
  name: '让座大侦探',
  title: '把座位让给真站不动的大爷',
  hint: '点下面的东西试一试：腿脚利索的不用让，把座位让给真的累了的大爷！',
  answer: ['会跳舞的腿，站得动。', '膝盖疼的，才该坐！'],
  room: room('train', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 330, talkInfos: regret.talks },
  states: questions.states,
  script: component(Level_15_295, { LeftNode: ref('LeftNode'), RightNode: ref('RightNode'), JuJueArr: ref('JuJueArr') }),
  sounds: {
    ...regret.sounds,
    '15_295_ZhengQue': { kind: 'speech', text: '真是太感谢了！', voice: 'grandpa', mood: 'happy' },
    '15_295_ZhengQue_2': { kind: 'speech', text: '看来被你发现了，可别告诉我家孩子~', voice: 'grandpa', mood: 'sly' },
    '15_295_CuoWu': { kind: 'speech', text: '这咋好意思呢~', voice: 'grandpa', mood: 'happy' },
  },
  tile: { LeftNode: true, RightNode: true },
  things: {
    站牌: prop(signboard({ width: 560, height: 96, colour: '#2f2a48' }), { y: 560 }, node('字', { y: 4, color: 0xffc247 }, label('下一站：广场舞', { size: 46 }))),
    拉手: prop(straps, { y: 400 }),
    座位: prop(seatRow('#2fa37c'), { y: 70, height: 150 }),
    JuJueArr: thing({ y: -45 }),
    ...eight(seated, { inside: 'JuJueArr', anchorY: 0, size: 0.5, opacity: 0, plays: 'zhan_idle2', also: ['zhan_idle'] }, 90),
    左位: thing({ x: places.left, y: -420 }),
    右位: thing({ x: places.right, y: -420 }),
    RenWu_Left: person(grandpa, { inside: '左位', x: -500, anchorY: 0, size: 0.95, plays: '走' }),
    RenWu_Right: person(grandpa, { inside: '右位', x: 500, anchorY: 0, size: 0.95, plays: '走' }),
    LeftNode: thing({ inside: '左位', opacity: 0 }),
    RightNode: thing({ inside: '右位', opacity: 0 }),
    左大爷: person(grandpa, { inside: 'LeftNode', anchorY: 0, size: 0.95, plays: '1_idle', also: ['1_idle_say', '13_xizhuang_say'] }),
    右大爷: person(grandpa, { inside: 'RightNode', anchorY: 0, size: 0.95, plays: '1_idle', also: ['1_idle_say', '13_xizhuang_say'] }),
    小伙: person({ look: 'clerk', mood: 'sad' }, { x: -265, y: -430, anchorY: 0, size: 0.95 }),
    车板: prop(signboard({ width: 760, height: 130, colour: '#3f9a8a' }), { y: -550 }),
    ...inRow(tests, { y: -540 }),
    LeftSayNode: bubble('左大爷'),
    RightSayNode: bubble('右大爷'),
    AnNiu: chooser({ asks: '座位让给谁？', mark: badge(icon('seat')), ...places, y: -190, markY: -92 }),
    ...regret.things,
  },
  start: [handOver(finish('PlayGame')), say('小伙', '又来两位，座让给谁？')],
  items: questions.items,
  touches: {
    小伙: onTap(say('小伙', '下面的东西，拿来试试！')),
    左大爷: onTap(say('左大爷', '你看我像累了吗？', 'sly')),
    右大爷: onTap(say('右大爷', '光看脸，看不出来的！', 'happy')),
  },
  lists: { ...(Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(restore)) as Record<`HuiFu_${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`, ReturnType<typeof restore>[1]>), ...questions.lists },
  won: [
    say('小伙', '都坐好了，我站着就行。', 'happy'),
    play('小伙', '头晕', 0.7),
    say('第4个', '小伙子，几天没睡了？', 'surprised'),
    say('小伙', '加班…第三天。', 'sad'),
    meanwhile(rowOfEight.map((each) => play(each, '惊讶'))),
    wait(0.6),
    say('第5个', '快！你比我们更该坐！', 'scared'),
    sound('whoosh'),
    moveTo('小伙', { x: 60, y: -60 }, 0.5),
    play('小伙', '哭', 1),
  ],
  lost: [
    play('小伙', '头晕', 0.6),
    regret.told,
    say('第3个', '小伙子，体力不行啊！', 'happy'),
    say('第6个', '跟爷爷练！深蹲一百个！', 'happy'),
    play('小伙', '哭', 1),
  ],
  revived: [put('小伙', { x: -265, y: -430 }), handOver(play('小伙', '待机'))],
  roads: questions.roads,
});
