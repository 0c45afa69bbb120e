/*
 * Builds level 291, in which a boss tests two employees with eight objects from the counter and
 * locks up whichever one was idling. Each object leads to a short exchange between the two, after
 * which the chooser asks for a side. The questions table is the centre: it yields the states,
 * items, lists and roads passed to level15, while the scene supplies the props its acts show. Each
 * desk has a walking figure and a seated one in separate holders, and the locked room at the back
 * has a row of its own. Object order, clean-up numbers and regret lines depend on one another.
 */
import { Level_15_291 } from '../../src/script/game/Game_15/Level_15_291';
import { counter, desk } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, path } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  bubble, chooser, eight, finish, handOver, hide, inRow, jumpBy, level15, moveTo, onTap, person, picks, play, popUp, prop,
  put, regrets, say, shake, show, sound, thing, wait,
} from '../kit/level';

/** A grey one would be lost before the floor. */
const mouse = { recolour: { '#cdc4d6': '#e0455a', '#998ea4': '#ffe3e6' } };

/**
 * What lies on the counter. The keys are the names of the touchable things and match the keys of
 * the questions table, so renaming one here means renaming it there. Values are icon names, or
 * ready icons where the colours had to change.
 */
const checks = {
  网线: 'electric-plug',
  手电: 'flashlight',
  电话: 'telephone-receiver',
  文件: 'file-folder',
  闹钟: 'alarm-clock',
  鼠标: icon('computer-mouse', mouse),
  // A brown one would be lost on the counter.
  大门: icon('door', { recolour: { '#e19747': '#3f7fc4', '#d3883e': '#7db2ec' } }),
  手机: 'mobile-phone',
} as const;

/**
 * Each entry begins with the side of the idler, followed by what happens when that object is used.
 * Position gives the number: 电话 is third, so HuiFu_3 hides 电话响; 闹钟 is fifth, so HuiFu_5 hides 背包;
 * 鼠标 is sixth, so HuiFu_6 hides 风扇. Moving an entry means renumbering those lists and moving its
 * regret line. The lines must let the player tell the sides apart: for 文件 the left one blurts out
 * 麻辣烫, and left is the answer.
 */
const questions = picks(
  {
    网线: ['right', sound('click'), say('左员工', '没网了？方案没存！', 'scared'), say('右员工', '嘘，开视频会呢。', 'calm')],
    手电: ['left', play('左员工', '睡觉'), say('左员工', '呼噜…', 'calm'), say('右员工', '晃死我了！', 'angry')],
    电话: ['right', sound('phone'), popUp('电话响'), say('左员工', '王总好，马上改！', 'happy'), say('右员工', '妈，吃啥…王总好！', 'scared')],
    文件: ['left', say('左员工', '麻辣烫…合同。', 'scared'), say('右员工', '方案第98版。', 'sad')],
    闹钟: ['right', sound('alarm'), show('背包'), jumpBy('背包', { x: 0, y: 0, height: 60 }, 0.4), say('左员工', '我再改一页。', 'sad'), say('右员工', '三、二…没数！', 'surprised')],
    鼠标: ['left', popUp('风扇'), shake('风扇', 0.6, 8), say('右员工', '我的快点坏了。', 'sad'), say('左员工', '它自愿加班！', 'scared')],
    大门: ['right', sound('door'), say('左员工', '我去打印！', 'happy'), say('右员工', '倒垃圾…带行李。', 'scared')],
    手机: ['left', sound('bell'), say('左员工', '全军…全组出击！', 'surprised'), say('右员工', '客户催我了。', 'sad')],
  },
  { x: 80, y: -60, answers: true },
);

/**
 * Shared by both walkers, both seated figures and the row in the locked room, so that a caught
 * employee looks the same wherever he is drawn. The keys under animations are the names the
 * figures are played by, and the values are the movements used for them; a name listed in plays or
 * also, such as daiji, has to keep its key here.
 */
const employee = {
  look: 'man',
  hair: 'curly',
  wear: 'checked',
  colour: '#4f9fd9',
  glasses: 'round',
  animations: { daiji: 'idle', daiji_sh: 'cry', xiaoxiangfeng_sh: 'talk-sly', zhan_haokan: 'dance' },
} as const;
/**
 * Common to the two seated figures. The size equals that of the walkers, so a man does not grow or
 * shrink between walking in and sitting down. The y of -40 lowers him behind the desk.
 */
const seated = { anchorY: 0, size: 0.86, y: -40, plays: 'daiji', also: ['daiji_sh', 'xiaoxiangfeng_sh'] } as const;
/**
 * The x of each desk, off centre because the boss stands at -270. Holders, desks, laptops, props
 * and the chooser are placed from these: the telephone is at 220 - 82 = 138 and the backpack at
 * 220 + 92 = 312. The x of 80 given to the questions is written by hand, close to the midpoint of
 * 87.5, and will not follow a change.
 */
const places = { left: -45, right: 220 };

/** It stands with its back to us. */
const laptop = draw(
  104,
  76,
  box(6, 0, 92, 68, 8, '#8e9bb5'),
  box(9, 3, 86, 62, 6, '#b4bfd4'),
  disc(52, 33, 9, '#e8edf7'),
  box(0, 66, 104, 10, 5, '#7a87a3'),
);

/** The room behind glass at the back of every office. */
const glassRoom = draw(
  740,
  236,
  box(0, 0, 740, 236, 18, '#7f93b8'),
  box(12, 12, 716, 212, 10, '#d7e6f5'),
  box(12, 176, 716, 48, 0, '#b9c8de'),
);
/**
 * The front of the locked room, on the same 740 by 236 canvas as the back and placed at the same
 * y, so the two line up. It is listed after the people, who thus stand between back and front. The
 * bars run from 8 to 228, a little past the pane's edges at 12 and 224, so no gap shows at the
 * frame.
 */
const panes = draw(
  740,
  236,
  faint(0.2, path('M60 12H160L60 224H12V118z', '#ffffff'), path('M420 12H480L380 224H320z', '#ffffff')),
  [250, 496].map((x) => box(x, 8, 9, 220, 2, '#7f93b8')),
);

/** Who was idle and is still at large. */
const regret = regrets({
  speaker: '老板',
  voice: 'man',
  mood: 'surprised',
  lines: ['断网开会的', '打呼噜的', '问晚饭的', '看麻辣烫的', '数秒下班的', '鼠标乱跑的', '带行李的', '全军出击的'].map((who) => `${who}，才在摸鱼！`),
});

/**
 * The walkers start 500 to the outside of their desks, at -545 and 720, while the seated holders
 * wait at opacity 0. In the won scene the boss is two figures: the large one leaves for x -520,
 * the door sounds, and then the small one appears in the locked room, so the order of those steps
 * makes the move believable. The lost scene walks him to -20 and drops him, which is why revived
 * puts him back at -270 and standing. The questions' lists are spread last, so they would replace
 * a hand-written list of the same name.
 */
export default level15(291, {
  name: '摸鱼大师',
  title: '老板查岗：把摸鱼的关起来',
  hint: '点柜台上的东西突击检查：谁在装忙，就把谁关进反思室！别冤枉真干活的。',
  answer: ['真干活的，都喊累。', '一声不吭的，早睡着了！'],
  room: room('salon', { furnished: false, wall: '#dbe7f5', floor: '#aebfd6' }),
  music: 'sneaky',
  data: { downTimeNum: 330, talkInfos: regret.talks },
  states: questions.states,
  script: component(Level_15_291, {
    LeftNode: ref('LeftNode'),
    RightNode: ref('RightNode'),
    LeftSitNode: ref('LeftSitNode'),
    RightSitNode: ref('RightSitNode'),
    JuJueArr: ref('JuJueArr'),
  }),
  sounds: {
    ...regret.sounds,
    '15_291_YanJi': { kind: 'speech', text: '我那么精湛的演技，还是被发现了~', voice: 'man', mood: 'sad' },
    '15_291_ZhuaHui': { kind: 'speech', text: '刚出公司门，还是被抓回来了~', voice: 'man', mood: 'sad' },
    '15_291_CuoWu': { kind: 'speech', text: '老板，你关错人了啊！', voice: 'man', mood: 'sad' },
  },
  things: {
    反思室: prop(glassRoom, { y: 300 }),
    JuJueArr: thing({ y: 196 }),
    ...eight(employee, { inside: 'JuJueArr', anchorY: 0, size: 0.42, opacity: 0, plays: 'daiji', also: ['zhan_haokan'] }, 84),
    局中老板: person('boss', { x: 0, y: 190, anchorY: 0, size: 0.46, hidden: true }),
    麻将桌: prop(icon('mahjong-red-dragon'), { x: 0, y: 212, width: 64, hidden: true }),
    玻璃: prop(panes, { y: 300 }),
    门牌: prop(signboard({ width: 230, height: 92, colour: '#5a6f9c' }), { y: 420 }, node('words', { y: 5, color: 0xffffff }, label('反思室', { size: 40 }))),
    左位: thing({ x: places.left, y: -360 }),
    右位: thing({ x: places.right, y: -360 }),
    LeftNode: thing({ inside: '左位', x: -500 }),
    RightNode: thing({ inside: '右位', x: 500 }),
    左站: person(employee, { inside: 'LeftNode', anchorY: 0, size: 0.86, plays: '走' }),
    右站: person(employee, { inside: 'RightNode', anchorY: 0, size: 0.86, plays: '走' }),
    LeftSitNode: thing({ inside: '左位', opacity: 0 }),
    RightSitNode: thing({ inside: '右位', opacity: 0 }),
    左员工: person(employee, { inside: 'LeftSitNode', ...seated }),
    右员工: person(employee, { inside: 'RightSitNode', ...seated }),
    左桌: prop(desk({ width: 230, height: 200 }), { x: places.left, y: -370 }),
    右桌: prop(desk({ width: 230, height: 200 }), { x: places.right, y: -370 }),
    左电脑: prop(laptop, { x: places.left + 6, y: -240 }),
    右电脑: prop(laptop, { x: places.right + 6, y: -240 }),
    电话响: prop(icon('telephone'), { x: places.right - 82, y: -236, width: 66, hidden: true }),
    背包: prop(icon('backpack'), { x: places.right + 92, y: -230, width: 86, hidden: true }),
    风扇: prop(icon('computer-mouse', mouse), { x: places.left - 80, y: -248, width: 76, hidden: true }),
    老板: person('boss', { x: -270, y: -490, anchorY: 0, size: 0.92 }),
    柜台: prop(counter({ width: 760, height: 170 }), { y: -545 }),
    ...inRow(checks, { y: -472 }),
    LeftSayNode: bubble('左员工'),
    RightSayNode: bubble('右员工'),
    ...regret.things,
    AnNiu: chooser({ asks: '谁在摸鱼？关起来！', mark: icon('locked', { size: 100 }), ...places, y: -190, markY: -25 }),
  },
  start: [say('老板', '装忙的，全抓出来！', 'angry'), handOver(finish('PlayGame'))],
  items: questions.items,
  touches: {
    老板: onTap(say('老板', '柜台上的东西，拿来查岗！', 'sly')),
    左电脑: onTap(say('左员工', '忙着呢！', 'scared')),
    右电脑: onTap(say('右员工', '别看，机密！', 'scared')),
  },
  lists: {
    HuiFu_3: [hide('电话响')],
    HuiFu_5: [hide('背包')],
    HuiFu_6: [hide('风扇')],
    ...questions.lists,
  },
  won: [
    say('老板', '八个全抓住了！安静反思！', 'happy'),
    popUp('麻将桌'),
    sound('click'),
    say('第4个', '碰！老板，来一把？', 'happy'),
    play('老板', '思考', 0.7),
    say('老板', '…就一把。', 'sly'),
    play('老板', '偷偷走'),
    moveTo('老板', { x: -520, y: -490 }, 0.8),
    sound('door'),
    show('局中老板'),
    say('局中老板', '胡了！再来一把！', 'happy'),
    sound('alarm'),
    play('局中老板', '惊讶'),
    say('第7个', '抓到第九个摸鱼的！', 'happy'),
    wait(0.4),
  ],
  lost: [
    regret.told,
    sound('phone'),
    say('老板', '客户要方案？干活的呢？', 'surprised'),
    say('第5个', '被您关进来了呀！', 'sad'),
    play('老板', '走'),
    moveTo('老板', { x: -20, y: -490 }, 0.8),
    say('老板', '那我…我自己写？', 'sad'),
    play('老板', '晕倒', 0.9),
  ],
  revived: [put('老板', { x: -270, y: -490 }), handOver(play('老板', '待机'))],
  roads: questions.roads,
});
