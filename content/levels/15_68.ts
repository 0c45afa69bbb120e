/*
 * Describes a matching level: idiom cards come out of a dictionary and are dragged onto the
 * painting that shows their words literally. The table of idioms drives everything, as its keys
 * name the cards, the paintings (画 plus the key), the labels (签 plus the key) and the states to
 * collect. A wrong match costs nothing; the way to lose here is to tap the phone and then the
 * translator it turns into.
 */
import { Level_15_68 } from '../../src/script/game/Game_15/Level_15_68';
import { schoolDesk } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { button, component, label, node, ref } from '../kit';
import {
  area, byName, drag, dropped, hide, inAnyOrder, level15, lose, meanwhile, moveBy, onTap, person, pause, play, playOnce,
  popUp, prop, put, say, several, shake, sound, tap, touchable, win,
} from '../kit/level';

/** An icon on a painting: name, place and width. */
type Part = readonly [IconName, number, number, number];

/**
 * Parts are placed from the top left of the whole 210 by 170 picture, not of the paper, which
 * begins at (12, 12). A part at (22, 18) thus sits 10 and 6 inside the paper's corner.
 */
const painting = (...parts: readonly Part[]): Picture =>
  draw(
    210,
    170,
    box(0, 4, 210, 166, 12, '#9a6a45'),
    box(0, 0, 210, 164, 12, '#d9a066'),
    box(12, 12, 186, 140, 6, '#fffaf0'),
    parts.map(([name, x, y, width]) => place(icon(name), x, y, { width })),
  );

/** Idioms, painted by somebody who takes them at their word. */
const idioms = {
  马马虎虎: { painting: painting(['horse-face', 22, 18, 62], ['horse-face', 104, 18, 62], ['tiger-face', 30, 84, 62], ['tiger-face', 112, 84, 62]), says: '四只动物！懂了！' },
  对牛弹琴: { painting: painting(['cow', 22, 44, 96], ['guitar', 116, 44, 80]), says: '牛喜欢摇滚吗？' },
  画蛇添足: { painting: painting(['snake', 42, 10, 88], ['foot', 60, 82, 42], ['foot', 104, 82, 42]), says: '它穿几码的鞋？' },
  火上浇油: { painting: painting(['fire', 28, 56, 86], ['oil-drum', 108, 26, 78]), says: '中国菜都这么做！' },
  守株待兔: { painting: painting(['wood', 24, 62, 84], ['rabbit', 102, 44, 88]), says: '外卖还没到？' },
  鸡飞狗跳: { painting: painting(['rooster', 26, 16, 78], ['dog', 104, 72, 80]), says: '奥运会新项目！' },
} as const satisfies Record<string, { painting: Picture; says: string }>;
type Idiom = keyof typeof idioms;
/**
 * The order of the table decides which cell each painting gets, so moving an entry moves its
 * painting.
 */
const names = Object.keys(idioms) as Idiom[];

const strip = draw(186, 58, box(0, 4, 186, 54, 12, '#b5764a'), box(0, 0, 186, 54, 12, '#fff6da'));
/**
 * The cream panel's middle lies about 6 right of and 20 above the picture's middle, which is where
 * 词典 puts its title.
 */
const dictionary = draw(
  190,
  150,
  box(0, 10, 190, 140, 16, '#7a1f2f'),
  box(0, 0, 178, 140, 14, '#d9384a'),
  box(14, 14, 12, 112, 4, '#ffd35c'),
  box(40, 24, 122, 60, 8, '#fff6da'),
);

/** The phone from near by, with what it makes of an idiom. */
const translator = draw(100, 130, box(0, 0, 100, 130, 16, '#2d2740'), box(9, 12, 82, 100, 8, '#dff1ff'), box(18, 22, 64, 8, 4, '#a8cbe8'), box(18, 92, 40, 8, 4, '#a8cbe8'));

/**
 * Fills rows of three from the top left. Index 4 gives column 1, row 1, so (0, 315); a seventh
 * idiom would start a third row at y 115.
 */
const placeOf = (i: number) => ({ x: -232 + (i % 3) * 232, y: 515 - Math.floor(i / 3) * 200 });
const written = (name: Idiom) => node('字', { color: 0x5a3a2a }, label(name, { size: 34 }));

/**
 * Builds the rules for one card: the right painting records the idiom, and the win follows once
 * all names are held, in whatever order. The other five paintings only shake and draw a hint,
 * adding no state.
 */
const matches = (name: Idiom) => [
  ...inAnyOrder(
    names,
    dropped<`画${Idiom}`, Idiom, Idiom | `画${Idiom}` | `签${Idiom}` | '大卫'>(
      `画${name}`,
      { adds: [name] },
      sound('right'),
      touchable(name, false),
      hide(name),
      popUp(`签${name}`),
      meanwhile(shake(`画${name}`, 0.8, 7)),
      say('大卫', idioms[name].says, 'happy'),
    ),
    win(),
  ),
  ...names
    .filter((other) => other !== name)
    .map((other) => dropped<`画${Idiom}`, never, Idiom | `画${Idiom}` | '老师'>(`画${other}`, {}, sound('wrong'), shake(`画${other}`, 0.3, 5), say('老师', '看看画里有什么！'))),
];

/**
 * The cards start hidden in 没发的, at the same point as the dictionary, and the script receives that
 * area and 发出的 as its two parents. The roads tap the dictionary once per idiom and pause before
 * dragging. After a loss `revived` hides 平板, and 手机 stays hidden too.
 */
export default level15(68, {
  name: '大卫学成语',
  title: '给每幅画找到它的成语',
  hint: '多点几下红词典，成语就飞出来了。别想意思，字面上画了啥就是啥！',
  answer: ['两匹马加两只虎，', '可不就是马马虎虎！'],
  room: room('classroom', { furnished: false }),
  music: 'playful',
  script: component(Level_15_68, { sendParent: ref('没发的'), toParent: ref('发出的') }),
  things: {
    ...several(names, '画', (name, i) => prop(idioms[name].painting, placeOf(i))),
    ...several(names, '签', (name, i) => {
      // Takes the same index as the painting, so the label follows if the grid changes.
      const { x, y } = placeOf(i);
      // For the first painting, 515 - 78 puts the label at y 437, across the lower edge of the
      // frame. It stays hidden until the right card is dropped.
      return prop(strip, { x, y: y - 78, width: 160, hidden: true }, written(name));
    }),
    大卫: person({ look: 'student', hair: 'curly', hairColour: 'blond', glasses: null, wear: 'hoodie', colour: '#4f8fe0' }, { x: -195, y: -160 }),
    老师: person('teacher', { x: 190, y: -150 }),
    词典: prop(dictionary, { x: -265, y: -520 }, node('书名', { x: 6, y: 20, color: 0xd9384a }, label('成语', { size: 42 })), button('clickBook')),
    课桌: prop(schoolDesk({ width: 150 }), { x: 5, y: -290 }),
    手机: prop(icon('mobile-phone'), { x: 5, y: -212, width: 56 }),
    平板: prop(translator, { x: 5, y: -190, width: 84, hidden: true }, node('译', { y: 6, color: 0x2f6fb8 }, label('午饭', { size: 28 }))),
    发出的: area({ x: -170, y: -470, width: 520, height: 200, anchorX: 0 }),
    没发的: area({ x: -265, y: -520, width: 10, height: 10 }),
    ...byName(names, (name) => prop(strip, { inside: '没发的', width: 150, hidden: true }, written(name))),
  },
  start: [say('大卫', '老师，成语，太南了！', 'sad')],
  touches: {
    ...byName(names.map((name) => `画${name}` as const), () => onTap(say('老师', '词在词典里，找来贴上！'))),
    大卫: onTap(say('大卫', '我的中文，马马虎虎。', 'happy')),
    老师: onTap(say('老师', '词典里有，自己翻！')),
    手机: onTap(hide('手机'), popUp('平板'), say('老师', '上课不许用翻译！', 'angry')),
    平板: onTap(lose()),
  },
  items: byName(names, matches),
  states: { win: names },
  won: [
    play('大卫', '欢呼'),
    say('老师', '都会了？造个句吧！', 'happy'),
    play('大卫', '待机'),
    say('大卫', '老师教得马马虎虎！', 'happy'),
    play('老师', '惊讶'),
    say('大卫', '我对牛弹琴，谢谢您！', 'happy'),
    // In front of the desk there is room for all of her.
    meanwhile(moveBy('老师', { x: -50, y: -160 }, 0.6)),
    sound('thud'),
    playOnce('老师', '晕倒', 1.4),
  ],
  lost: [
    put('平板', { x: -110, y: -190 }),
    say('大卫', '翻译说：马马虎虎，是午饭！', 'happy'),
    play('老师', '哭'),
    say('老师', '下课！都下课！', 'sad'),
  ],
  revived: [hide('平板'), play('老师', '待机'), say('老师', '没收！再学一遍。')],
  roads: {
    win: [...names.map(() => tap('词典')), pause(0.4), ...names.map((name) => drag(name, `画${name}`))],
    lose: [...names.map(() => tap('词典')), pause(0.4), drag('马马虎虎', '画对牛弹琴'), tap('手机'), tap('平板')],
  },
});
