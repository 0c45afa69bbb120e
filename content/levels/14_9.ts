/*
 * Builds a level in which inedible props are dropped on a bowl to pass for noodles, until a camera
 * tap judges the result. Two tables of things go through two builders, which turn their rows into
 * slots for the bar. Fakes add numbered states, while real food brings a warning first and a loss
 * after it. The camera reads the same states to choose between judging, scolding and losing.
 */
import { Level_14_9 } from '../../src/script/game/Game_14/Level_14_9';
import { emptyBowl, flatIron, fullBowl, greenSocks, honestBowl, lookOf, looks, packet } from '../art/cast/adNoodles';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { panel } from '../art/panels';
import { draw, type Picture } from '../art/picture';
import { spotlight } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  byName, drag, dropped, hide, judge, level14, lift, lose, LOW_PICTURE, meanwhile, onTap, person, play, popUp, prop, say,
  scaleTo, several, shake, show, slot, sound, tap, tapped, useUp, wait, type Acts, type Ends, type Slot,
} from '../kit/level';

type Fake = keyof typeof looks;
/**
 * '1' to '10' come from fakes in the bowl and '11' from the camera. '-12', '-13' and '14' belong
 * to the real foods; the last has no minus sign, and the strings must match exactly. 嫌真 and 催拍 are
 * the warnings for real food and for an early photograph.
 */
type State = '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9' | '10' | '11' | '-12' | '-13' | '14' | '嫌真' | '催拍';
type People = '老板' | '小王';

/** Bricks, balls and socks come in pairs. */
const fakes: Record<Fake, { picture: Picture; adds: readonly State[]; next?: Fake | Real; line: Acts<People, never, never> }> = {
  毛线: { picture: icon('yarn', { recolour: { '#00a6ed': '#ffc83d', '#0074ba': '#e8971e', '#f3c07b': '#b97028' } }), adds: ['1'], next: '口红', line: say('老板', '又粗又亮，好面！', 'happy') },
  洗发水: { picture: icon('lotion-bottle'), adds: ['2'], line: say('老板', '看，汤多浓！', 'happy') },
  砖头: { picture: icon('brick'), adds: ['3', '4'], next: '洗发水', line: say('小王', '这牛肉…能盖房。', 'surprised') },
  乒乓球: { picture: icon('ping-pong'), adds: ['5', '6'], next: '真鸡蛋', line: say('老板', '流心蛋！还有弹性！', 'happy') },
  绿袜子: { picture: greenSocks, adds: ['7', '8'], next: '熨斗', line: say('小王', '这青菜…有味道。', 'scared') },
  口红: { picture: icon('lipstick'), adds: ['9'], next: '真面饼', line: say('老板', '红油！正宫红！', 'happy') },
  熨斗: { picture: flatIron, adds: ['10'], line: say('老板', '热气腾腾，有食欲！', 'happy') },
};

type Real = '真牛肉' | '真鸡蛋' | '真面饼';
/**
 * The foods share one warning: 真鸡蛋 and then 真牛肉 adds 嫌真 with the egg's line, then '-12' and a
 * loss. So spoils is added only once 嫌真 is set.
 */
const foods: Record<Real, { picture: Picture; spoils: State; line: string }> = {
  真牛肉: { picture: icon('cut-of-meat'), spoils: '-12', line: '真牛肉？多贵啊！' },
  真鸡蛋: { picture: icon('egg'), spoils: '-13', line: '真鸡蛋？不上镜！' },
  真面饼: { picture: icon('spaghetti'), spoils: '14', line: '真面？拍着就坨了！' },
};

const names = Object.keys(fakes) as Fake[];
/**
 * Comes to '1' through '10', as 砖头, 乒乓球 and 绿袜子 give two states and the other four give one. The
 * win states and the camera's rules are built from it, so a change to adds reaches both.
 */
const all = names.flatMap((name) => fakes[name].adds);

/**
 * A drop on 碗 also removes 催拍, so an early photograph is only warned about again after another
 * fake goes in. The picture that pops up is found by the prefix 样, which must stay the same as the
 * one passed to several in things.
 */
const faked = ([name, { picture, adds, next, line }]: [Fake, (typeof fakes)[Fake]]) => [
  name,
  slot<string, Ends, State>(
    picture,
    dropped('碗', { adds, removes: ['催拍'] }, useUp(name, next), sound('drop'), popUp(`样${name}`), line),
    dropped('小王', {}, say('小王', '我想吃真的…', 'sad')),
  ),
];
/**
 * The rule that needs 嫌真 stands before the unconditional one, which would fit the second drop as
 * well. The warning drop has no hide, so the lose road can drop 真牛肉 twice.
 */
const real = ([name, { picture, spoils, line }]: [Real, (typeof foods)[Real]]) => [
  name,
  slot<string, Ends, State>(
    picture,
    dropped('碗', { if: ['嫌真'], adds: [spoils] }, hide(name), sound('drop'), say('小王', '真的才好吃嘛！', 'happy'), lose()),
    dropped('碗', { adds: ['嫌真'] }, say('老板', line, 'angry')),
    dropped('小王', {}, say('老板', '放下！那是道具！', 'angry')),
  ),
];
/** Each with what comes in its place. */
const ORDER = ['毛线', '口红', '真面饼', '砖头', '洗发水', '乒乓球', '真鸡蛋', '绿袜子', '熨斗', '真牛肉'] as const;
const slots = Object.fromEntries([
  ...(Object.entries(fakes) as [Fake, (typeof fakes)[Fake]][]).map(faked),
  ...(Object.entries(foods) as [Real, (typeof foods)[Real]][]).map(real),
]) as Record<Fake | Real, Slot<never, Ends, State>>;
/**
 * The bar follows ORDER, not the tables. The next fields make chains such as 毛线, 口红, 真面饼, and the
 * five things that are somebody's next are the ones listed in later. Change next and later
 * together.
 */
const bar = byName(ORDER, (name) => slots[name]);

const ink = 0xffffff;
/** Steam is white. */
const backdrop = draw(282, 196, box(0, 0, 282, 196, 24, '#7c9bd1'));

/**
 * The camera's rules run from strict to general. With only 熨斗 missing, the nine states without
 * '10' match the second rule, which adds nothing, so that tap can be repeated without losing.
 * Because start shrinks 开场底图 to 0, won and lost both scale it back to 1 before showing it. On
 * revival 实物 is hidden, since 大片 uses the same place in the packet.
 */
export default level14(9, {
  name: '图片仅供参考',
  title: '照样图摆一碗面，拍包装照',
  hint: '上镜的都不能吃！看看样图，毛线像什么？砖头像什么？全摆好了再点相机。',
  answer: ['能吃的不上镜，', '上镜的，一样也不能吃！'],
  room: room('office', { ...LOW_PICTURE, furnished: false }),
  music: 'playful',
  script: component(Level_14_9),
  things: {
    样图: prop(panel({ width: 330, height: 300 }), { y: 345 }, node('样底', { y: -22, width: 282, height: 196 }, sprite(backdrop)), node('样碗', { y: -10, width: 250 }, sprite(fullBowl)), node('字', { y: 112, color: 0x4b2f3f }, label('样图', { size: 34 }))),
    左灯: prop(spotlight(), { x: -290, y: 330, width: 130 }),
    右灯: prop(spotlight(), { x: 290, y: 330, width: 130, scaleX: -1 }),
    老板: person('boss', { x: -235, y: -145 }),
    小王: person('clerk', { x: 235, y: -150 }),
    桌子: prop(table({ width: 700, height: 230 }), { y: -420 }),
    碗: prop(emptyBowl, { x: -30, y: -225, width: 330 }),
    ...several(names, '样', (name) => prop(lookOf(name), { inside: '碗', width: 330, hidden: true })),
    相机: prop(icon('camera-with-flash'), { x: 250, y: -270, width: 150 }),
    门牙: prop(icon('tooth'), { x: 150, y: -110, width: 60, angle: 20, hidden: true }),
    闪光: prop(draw(750, 1084, box(0, 0, 750, 1084, 0, '#ffffff')), { hidden: true, zIndex: 50 }),
    开场底图: prop(
      packet,
      { y: -140, width: 400, zIndex: 60 },
      node('品名', { y: 184, color: ink }, label('豪华牛肉面', { size: 58 })),
      node('小字', { y: -222, color: ink }, label('图片仅供参考', { size: 30 })),
    ),
    大片: prop(fullBowl, { inside: '开场底图', y: -18, width: 330, hidden: true }),
    实物: prop(honestBowl, { inside: '开场底图', y: -18, width: 330, hidden: true }),
  },
  states: { win: [...all, '11'], other: ['-12', '-13', '14', '嫌真', '催拍'] },
  start: [say('老板', '包装空着，谁买？', 'angry'), scaleTo('开场底图', { x: 0, y: 0 }, 0.25), hide('开场底图'), say('老板', '照样图摆，要上镜！')],
  bar,
  later: ['口红', '洗发水', '真鸡蛋', '熨斗', '真面饼'],
  touches: {
    老板: onTap(say('老板', '先看样图！')),
    小王: onTap(say('小王', '三天没吃饭了…', 'sad')),
    样图: onTap(shake('样图', 0.3, 4), say('小王', '看着真香…', 'happy')),
    碗: onTap(shake('碗', 0.3, 4)),
  },
  items: {
    相机: [
      tapped({ if: all, adds: ['11'], removes: ['嫌真', '催拍'] }, sound('shutter'), wait(0.4), judge()),
      tapped({ if: all.filter((state) => state !== '10') }, shake('样图', 0.4, 4), say('老板', '样图冒着热气，这碗是凉的！', 'angry')),
      tapped({ if: ['催拍'], adds: ['11'] }, sound('shutter'), say('老板', '碗都没摆满，你就拍？', 'angry'), lose()),
      tapped({ adds: ['催拍'] }, say('老板', '没摆满呢，拍啥！', 'angry')),
    ],
  },
  lists: {
    pop11: [lift('11')],
    pop12: [show('真牛肉')],
    pop13: [show('真鸡蛋')],
    pop14: [show('真面饼')],
  },
  won: [
    show('闪光'),
    meanwhile(scaleTo('开场底图', 1, 0)),
    show('开场底图', '大片'),
    wait(0.15),
    hide('闪光'),
    say('老板', '完美！看着就香！', 'happy'),
    scaleTo('开场底图', { x: 0, y: 0 }, 0.25),
    hide('开场底图'),
    play('小王', '吃', 1.1),
    sound('crash'),
    popUp('门牙'),
    play('小王', '惊讶'),
    say('小王', '我的牙！', 'scared'),
    say('老板', '图片仅供参考嘛！', 'sly'),
    wait(0.6),
  ],
  lost: [
    show('闪光'),
    meanwhile(scaleTo('开场底图', 1, 0)),
    show('开场底图', '实物'),
    wait(0.15),
    hide('闪光'),
    say('老板', '这么老实，谁买？', 'angry'),
    say('小王', '可它是真的呀…', 'sad'),
  ],
  revived: [hide('实物'), lift('嫌真'), lift('催拍'), say('老板', '重拍！摆满再按！', 'angry')],
  roads: {
    win: [...(['毛线', '砖头', '乒乓球', '绿袜子', '口红', '洗发水', '熨斗'] as const).map((name) => drag(name, '碗')), tap('相机')],
    lose: [tap('相机'), drag('真牛肉', '碗'), drag('真牛肉', '碗')],
  },
});
