/*
 * Stages an office talent contest in which two employees try the same act and the player sends
 * away whoever spoiled it. Tapping a prop on the table starts its act; the answer is then chosen
 * between two marks that stand at the same x positions as the performers. One table of questions
 * supplies the states, items, lists and test roads, so the play follows from it. The regrets
 * helper likewise feeds the data, the sounds, the things and the losing scene, and its lines
 * follow the order of the acts.
 */
import { Level_15_284 } from '../../src/script/game/Game_15/Level_15_284';
import { icon } from '../art/icons';
import { hat } from '../art/wardrobe';
import { room } from '../art/rooms';
import { sign } from '../art/signs';
import { balcony, platform, shards } from '../art/theatre';
import { table } from '../art/furniture';
import { component, ref } from '../kit';
import {
  bubble, chooser, eight, finish, handOver, hide, inRow, jumpBy, level15, meanwhile, onTap, person, picks, play, popUp,
  prop, put, quake, regrets, say, show, sound, thing, wait,
} from '../kit/level';

/**
 * The keys are the things on the table and must match the keys of the questions; the values name
 * the icons. The position in this list counts too: 功夫服 is seventh, and so are its regret line and
 * its clean-up list HuiFu_7.
 */
const acts = {
  话筒: 'microphone',
  舞鞋: 'ballet-shoes',
  礼帽: 'top-hat',
  吉他: 'guitar',
  盘子: 'fork-and-knife-with-plate',
  扇子: 'folding-hand-fan',
  功夫服: 'martial-arts-uniform',
  诗集: 'scroll',
} as const;

/**
 * Each entry opens with the side that spoils the act, which is the side to send away, and goes on
 * with the performance. For 舞鞋 it is 'left', because the left employee hurts his back while the
 * right one shows off. Changing who fails therefore means changing the side, the steps and the
 * regret line together. Whatever an act leaves behind, such as shards or a boss in another pose,
 * has to be undone in the HuiFu list of the same number.
 */
const questions = picks(
  {
    话筒: ['right', play('左员工', '得意'), sound('bell'), say('左员工', '甜蜜蜜…', 'happy'), meanwhile(say('右员工', '死了都要爱——！', 'angry')), wait(0.9), sound('crash'), popUp('碎片'), play('老板', '惊讶'), quake(0.4, 2)],
    舞鞋: ['left', meanwhile(play('左员工', '跳舞'), play('右员工', '跳舞')), wait(1.2), sound('thud'), play('左员工', '头晕'), say('左员工', '哎哟，老腰！', 'scared'), say('右员工', '三年舞蹈班，见笑！', 'happy')],
    礼帽: ['right', sound('magic'), popUp('鸽子'), say('左员工', '变！大白鸽！', 'happy'), hide('鸽子'), play('右员工', '思考', 0.6), say('右员工', '变！…咦，工资没了。', 'sad')],
    吉他: ['left', sound('boing'), say('左员工', '断了，我先回家？', 'sly'), sound('bell'), play('右员工', '得意', 0.5), say('右员工', '小星星，献给大家！', 'happy')],
    盘子: ['right', play('左员工', '鼓掌', 0.6), say('左员工', '盘子，转起来！', 'happy'), sound('crash'), popUp('碎片'), say('右员工', '碎碎平安！', 'scared')],
    扇子: ['left', say('左员工', '从前有座山…讲完了。', 'calm'), play('老板', '摇头'), play('老板', '大笑'), say('右员工', '这包袱，您可接好喽！', 'happy')],
    功夫服: ['right', sound('whoosh'), say('左员工', '白鹤亮翅！', 'happy'), show('飞鞋'), jumpBy('飞鞋', { x: -430, y: 40, height: 160 }, 0.6), sound('slap'), play('老板', '头晕', 0.6), say('右员工', '老板，我的鞋…', 'scared')],
    诗集: ['left', say('左员工', '啊！大海！全是水！', 'happy'), play('老板', '难过', 0.5), play('老板', '鼓掌'), say('右员工', '轻轻的我走了…', 'sad')],
  },
  { x: 70, y: 0, answers: true },
);

/**
 * Shared by the two performers and the eight on the balcony, so a change here alters them all. The
 * party hat starts unseen; on the balcony it tells the player that the dismissal was right. The
 * animation keys are the names that the plays and also settings ask for, and must stay equal to
 * them.
 */
const employee = { look: 'clerk', slots: { 人站头2: { on: 'head', pictures: { 人站头2: hat('party', '#ffc21f') }, shown: false } }, animations: { daiji: 'idle', daiji_sh: 'cheer', zhan: 'walk' } } as const;
/**
 * Used for the performers' spots and again for the chooser, which keeps each mark with its
 * employee. The dove is placed from here as well, at -40 - 150 = -190.
 */
const places = { left: -40, right: 215 };
/**
 * Height of both spots. The performers' nodes hang 160 lower, at -225 - 160 = -385.
 */
const FLOOR = -225;
/**
 * Holds no look, so it can be spread over a clerk or the boss without changing who wears it.
 */
const swan = { wear: 'gown', colour: '#ffffff', second: '#ffd0e2', hat: 'tiara' } as const;

/** Who has spoiled his act and is still there. */
const regret = regrets({
  speaker: '老板',
  voice: 'man',
  mood: 'surprised',
  lines: ['破音的', '闪了腰的', '变没工资的', '弹断弦的', '碎盘子的', '讲一句的', '飞鞋的', '全是水的'].map((who) => `${who}，怎么留下了？`),
});

/**
 * LeftNode and RightNode start 500 outside their spots, at x -540 and 715, so neither employee is
 * on the stage at first. The flying shoe goes from 190 by -430 to -240, close to the boss at -265;
 * HuiFu_7 must put it back, or the next flight would start from there. The closing dance is built
 * in advance and hidden: its night stage has zIndex 20 to cover the scene, with the swans at 21
 * and the leader at 22. Reviving undoes the losing scene: shards, boss and the three who fainted.
 */
export default level15(284, {
  name: '年会谁上台',
  title: '选年会节目：演砸的请下台',
  isNew: true,
  hint: '点桌上的道具，让他俩都露一手：谁演砸了，就请谁下台！看台上戴彩帽的，才算请对，一次都别看走眼。',
  answer: ['嗓子和腰，一试就知道。', '演砸的，请下台！'],
  room: room('stage'),
  music: 'festive',
  data: { downTimeNum: 330, talkInfos: regret.talks },
  states: questions.states,
  script: component(Level_15_284, { LeftNode: ref('LeftNode'), RightNode: ref('RightNode'), JuJueArr: ref('JuJueArr') }),
  sounds: { ...regret.sounds, '15_284_TaiHao': { kind: 'speech', text: '太好啦！', voice: 'man', mood: 'happy' } },
  things: {
    JuJueArr: thing({ y: 250 }),
    ...eight(employee, { inside: 'JuJueArr', anchorY: 0, size: 0.45, opacity: 0, plays: 'daiji' }),
    看台: prop(balcony, { y: 262 }),
    舞台: prop(platform, { y: -300 }),
    左位: thing({ x: places.left, y: FLOOR }),
    右位: thing({ x: places.right, y: FLOOR }),
    LeftNode: thing({ inside: '左位', x: -500, y: -160 }),
    RightNode: thing({ inside: '右位', x: 500, y: -160 }),
    左员工: person(employee, { inside: 'LeftNode', anchorY: 0, size: 0.8, plays: 'daiji', also: ['daiji_sh', 'zhan'] }),
    右员工: person(employee, { inside: 'RightNode', anchorY: 0, size: 0.8, plays: 'daiji', also: ['daiji_sh', 'zhan'] }),
    碎片: prop(shards(), { x: 120, y: -215, hidden: true }),
    鸽子: prop(icon('dove'), { x: places.left - 150, y: 90, width: 120, hidden: true }),
    飞鞋: prop(icon('running-shoe'), { x: 190, y: -190, width: 90, hidden: true }),
    老板: person('boss', { x: -265, y: -400, anchorY: 0, size: 0.9 }),
    桌子: prop(table({ width: 760, height: 190 }), { y: -530 }),
    ...inRow(acts, { y: -452 }),
    LeftSayNode: bubble('左员工', { width: 290, height: 96 }),
    RightSayNode: bubble('右员工', { width: 290, height: 96 }),
    ...regret.things,
    AnNiu: chooser({ asks: '谁演砸了？请他下台！', mark: sign('close', { size: 110, colour: '#f8394b' }), ...places, y: -60, markY: -15 }),
    天鹅湖: prop(room('stage', { time: 'night' }), { zIndex: 20, hidden: true }),
    天鹅1: person({ look: 'clerk', ...swan }, { x: -285, y: -440, anchorY: 0, size: 0.85, zIndex: 21, hidden: true }),
    天鹅2: person({ look: 'clerk', nth: 2, ...swan }, { x: -135, y: -360, anchorY: 0, size: 0.85, zIndex: 21, hidden: true }),
    天鹅3: person({ look: 'clerk', nth: 3, ...swan }, { x: 135, y: -360, anchorY: 0, size: 0.85, zIndex: 21, hidden: true }),
    天鹅4: person({ look: 'clerk', nth: 4, ...swan }, { x: 285, y: -440, anchorY: 0, size: 0.85, zIndex: 21, hidden: true }),
    领舞: person({ look: 'boss', ...swan }, { x: 0, y: -480, anchorY: 0, size: 1.1, zIndex: 22, hidden: true }),
  },
  start: [handOver(finish('PlayGame')), say('老板', '都上台！桌上的道具，挑一个！', 'happy')],
  items: questions.items,
  touches: {
    老板: onTap(say('老板', '请对了，看台上就戴彩帽！', 'happy')),
    左员工: onTap(say('左员工', '能不能不演？', 'sad')),
    右员工: onTap(say('右员工', '我肚子疼，先下去？', 'sly')),
  },
  lists: {
    HuiFu_1: [hide('碎片'), play('老板', '待机')],
    HuiFu_2: [play('老板', '待机')],
    HuiFu_5: [hide('碎片')],
    HuiFu_6: [play('老板', '待机')],
    HuiFu_7: [put('飞鞋', { x: 190, y: -190 }), hide('飞鞋'), play('老板', '待机')],
    HuiFu_8: [play('老板', '待机')],
    ...questions.lists,
  },
  won: [
    say('第4个', '不用演喽，看戏喽！', 'happy'),
    play('老板', '得意', 0.5),
    say('老板', '落选的别走，跳开场舞！', 'sly'),
    sound('gasp'),
    wait(0.5),
    sound('bell'),
    show('天鹅湖', '天鹅1', '天鹅2', '天鹅3', '天鹅4', '领舞'),
    meanwhile(play('天鹅1', '跳舞'), play('天鹅2', '跳舞'), play('天鹅3', '跳舞'), play('天鹅4', '跳舞'), play('领舞', '跳舞')),
    wait(1.5),
    say('领舞', '小天鹅们，踮脚尖！', 'happy'),
    play('领舞', '跳舞', 1),
  ],
  lost: [
    play('老板', '惊讶', 0.5),
    regret.told,
    say('老板', '那只好我来唱了！', 'happy'),
    sound('crash'),
    popUp('碎片'),
    quake(0.6, 3),
    play('第2个', '晕倒'),
    play('第5个', '晕倒'),
    play('第7个', '晕倒', 1),
  ],
  revived: [hide('碎片'), play('老板', '待机'), play('第2个', 'daiji'), play('第5个', 'daiji'), handOver(play('第7个', 'daiji'))],
  roads: questions.roads,
});
