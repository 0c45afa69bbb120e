/*
 * Sets up a level in which seven large objects, dragged one by one onto a boy, hide him from his
 * mother, while an eighth, a spoon, does not. One table gives each cover its icon and the mother's
 * remark, and the things, drop rules and roads are built from it. A cover that is accepted lifts
 * the warning 劝过, reaches its own numbered state and runs the shared steps that put it in the row.
 * The win asks for all seven numbers. The spoon is sent back once with a warning, and loses if it
 * is dropped on him again while that warning stands.
 */
import { Level_15_216 } from '../../src/script/game/Game_15/Level_15_216';
import { door, sofa } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { component, node, sprite } from '../kit';
import {
  area, byName, drag, dropped, finish, goOn, hide, level15, lift, lose, meanwhile, moveHome, moveOver, onTap, person, play,
  popUp, prop, putInto, reach, say, scaleTo, several, show, sound, wait, words,
} from '../kit/level';

/** What hides him, and what mum thinks of it. */
const covers = {
  纸箱: ['package', '快递自己会走？'],
  花盆: ['potted-plant', '这花…长腿了？'],
  雨伞: ['umbrella', '屋里下雨了？'],
  椅子: ['chair', '椅子，你也饿了？'],
  小熊: ['teddy-bear', '小熊，早点睡啊。'],
  外套: ['coat', '外套，随手关灯。'],
  行李箱: ['luggage', '行李箱，你要去哪？'],
} as const satisfies Record<string, readonly [IconName, string]>;
/**
 * Taken from the table, so a new cover becomes a valid name without a second list to keep up.
 */
type Name = keyof typeof covers;
/**
 * `Object.keys` returns plain strings, hence the cast. The order of the table matters: the index
 * picks the place in the tray and, plus one, the state, so 纸箱 is '1' and 行李箱 is '7'. An eighth
 * cover would get '8', which the cast in `items` hides from the compiler and the win list lacks,
 * and it would share place 7 with the spoon.
 */
const names = Object.keys(covers) as Name[];

/**
 * Eight places centred on x = 0: index 0 gives -3.5 * 92 = -322 and index 7 gives 322. A width of
 * 82 leaves gaps of 10.
 */
const tray = (i: number) => ({ x: (i - 3.5) * 92, y: -545, width: 82 });
/**
 * The label lives inside its object and so travels with it. It is stored under 标 plus the name,
 * and the shared steps rely on that pattern to hide it before the object grows to 2.1.
 */
const named = (name: string) => words(name, { inside: name, y: -52, size: 26, color: 0xffffff });
/**
 * The glass is centred across the bubble: (130 - 58) / 2 = 36.
 */
const thought = draw(130, 110, place(speechBubble({ width: 130, height: 100 }), 0, 0), place(icon('glass-of-milk'), 36, 14, { width: 58 }));

/** It goes into the row before him, and he moves on behind it. */
const stands = <const N extends string>(name: N, line: string) => [
  finish('setClick_false', name),
  hide(`标${name}` as const),
  meanwhile(scaleTo(name, 2.1, 0.3)),
  moveOver(name, '主角', 0.3),
  putInto(name, '正确挡板'),
  sound('thud'),
  finish('对话框移动'),
  meanwhile(say('妈妈', line, 'surprised')),
  wait(1),
  // Before the next one can come: the seventh decides.
  finish('updateGame'),
  goOn(),
];

/**
 * Among the spoon's rules for 主角, the one that asks for 劝过 stands before the plain one, which sets
 * it. `revived` takes back what the shared steps did to the spoon: clickable again, scale 1, home
 * place, label shown. It also lifts 劝过, so the next spoon on him is a first warning again.
 */
export default level15(216, {
  name: '半夜偷喝牛奶',
  title: '别让妈妈看见，帮他溜回房间',
  hint: '把能挡住人的大东西，一件件拖给他。勺子可挡不住！',
  answer: ['够大的，才挡得住人。', '勺子只挡得住一颗牙！'],
  room: room('livingRoom', { time: 'night', furnished: false, seed: 2 }),
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 120 },
  script: component(Level_15_216),
  things: {
    房门: prop(door({ width: 190, height: 420 }), { x: -285, y: 50 }),
    沙发: prop(sofa({ colour: '#7d5cc0' }), { x: 60, y: -75, width: 420 }),
    妈妈: person('mum', { x: 60, y: 20, size: 0.8, plays: '坐' }),
    爸爸: person('dad', { x: -120, y: 20, size: 0.8, hidden: true }, node('鸡腿', { x: 56, y: -10, width: 76, height: 76 }, sprite(icon('poultry-leg', { size: 76 })))),
    奶奶: person('granny', { x: 250, y: 10, size: 0.8, hidden: true }, node('蛋糕', { x: -40, y: -20, width: 80, height: 80 }, sprite(icon('shortcake', { size: 80 })))),
    主角: person({ look: 'boy', wear: 'pyjamas', holds: 'glass-of-milk' }, { x: 325, y: -305, size: 0.72, plays: '偷偷走' }),
    对话框: prop(thought, { x: 300, y: -95 }),
    下滑牛奶: prop(icon('glass-of-milk'), { x: -318, y: -345, width: 84, hidden: true }),
    正确挡板: area({ width: 1, height: 1 }),
    挡板列表: area({ width: 1, height: 1 }),
    ...byName(names, (name, i) => prop(icon(covers[name][0]), { inside: '挡板列表', ...tray(i) })),
    ...several(names, '标', named),
    勺子: prop(icon('spoon'), { inside: '挡板列表', ...tray(7) }),
    标勺子: named('勺子'),
    失败场景: prop(draw(750, 1250, box(0, 0, 750, 1250, 0, '#ffe98a66'), line('M375 0V80', '#8d7a5e', 6), place(icon('light-bulb'), 300, 70, { width: 150, angle: 180 })), { hidden: true, zIndex: 50 }),
  },
  start: [say('主角', '嘘！我就喝一杯…', 'scared'), say('妈妈', '谁在那儿？', 'surprised')],
  touches: {
    主角: onTap(say('主角', '快拿东西挡住我！', 'scared')),
    妈妈: onTap(say('妈妈', '我眼神可好着呢！', 'sly')),
    房门: onTap(say('主角', '房间在那头，好远…', 'sad')),
  },
  items: {
    ...byName(names, (name, i) => [
      dropped(
        '主角',
        {},
        lift('劝过'),
        reach(`${i + 1}` as '1' | '2' | '3' | '4' | '5' | '6' | '7'),
        stands(name, covers[name][1]),
      ),
      dropped('妈妈', {}, say('妈妈', '谁想挡我眼睛？', 'angry')),
    ]),
    勺子: [
      // With the milk about to fall, anything goes.
      dropped('下滑牛奶', { if: ['劝过'], removes: ['劝过'], adds: ['勺子'] }, stands('勺子', '这勺子后面…有人！')),
      dropped(
        '主角',
        { if: ['劝过'] },
        finish('lastNode', '勺子'),
        hide('勺子'),
        lose(),
      ),
      dropped('主角', { adds: ['劝过'] }, moveHome('勺子'), say('主角', '勺子？挡我鼻子啊？', 'scared')),
    ],
  },
  lists: { 循环: [play('主角', '偷偷走')], 背身: [play('主角', '发抖')] },
  states: { win: ['1', '2', '3', '4', '5', '6', '7'], other: ['劝过', '勺子'] },
  won: [
    // She has her say about the last one.
    wait(0.8),
    hide('勺子', '下滑牛奶', '对话框'),
    play('妈妈', '大笑'),
    say('妈妈', '别藏了，都出来吧！', 'happy'),
    sound('pop'),
    popUp('爸爸'),
    say('爸爸', '我…我就啃个鸡腿。', 'scared'),
    sound('pop'),
    popUp('奶奶'),
    say('奶奶', '我牙疼，吃口蛋糕…', 'sly'),
    play('妈妈', '哭'),
    say('妈妈', '那我减肥为了谁？！', 'sad'),
    wait(0.5),
  ],
  lost: [play('主角', '惊讶'), wait(0.8), show('失败场景'), sound('gasp'), play('妈妈', '生气'), say('妈妈', '勺子能挡住谁？刷牙去！', 'angry'), play('主角', '哭', 0.8)],
  revived: [
    play('妈妈', '坐'),
    lift('劝过'),
    finish('setClick_true', '勺子'),
    meanwhile(scaleTo('勺子', 1, 0.2)),
    moveHome('勺子', 0.2),
    show('标勺子'),
    say('妈妈', '眼花了？没人啊。'),
  ],
  roads: {
    win: names.map((name) => drag(name, '主角')),
    lose: [...names.slice(0, 6).map((name) => drag(name, '主角')), drag('勺子', '下滑牛奶'), drag('勺子', '下滑牛奶')],
    revived: 6,
  },
});
