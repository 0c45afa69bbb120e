import { Level_15_182 } from '../../src/script/game/Game_15/Level_15_182';
import { aroundJoint } from '../art/figure/worn';
import { wardrobe } from '../art/furniture';
import { icon } from '../art/icons';
import { darker, lighter } from '../art/palette';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { hat, onHead } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area,
  drag,
  dropped,
  finish,
  handedOut,
  hide,
  judge,
  level15,
  meanwhile,
  moveBy,
  moveHome,
  onTap,
  person,
  play,
  prop,
  reach,
  say,
  shake,
  sound,
  turnTo,
  wait,
  wear,
  type Acts,
} from '../kit/level';

const longJohns = draw(
  110,
  150,
  path('M14 6H96L104 140H66L55 60L44 140H6z', '#f48fb1'),
  box(12, 2, 86, 20, 8, '#d9577f'),
  box(4, 132, 42, 16, 6, '#d9577f'),
  box(64, 132, 42, 16, 6, '#d9577f'),
);
const sweater = draw(
  150,
  130,
  path('M44 8H106L146 44L124 74L112 62V124H38V62L26 74L4 44z', '#f2b134'),
  path('M54 4H96L90 26H60z', '#c98a1c'),
  line('M38 84H112M38 100H112', '#f8394b', 8),
);
const quilt = draw(
  150,
  100,
  box(0, 6, 150, 90, 26, '#3f7fb8'),
  box(0, 0, 150, 86, 26, '#6cb8f5'),
  [30, 75, 120].map((x, i) => disc(x, 30 + (i % 2) * 24, 12, '#fff3b8')),
);
const heatPad = draw(
  120,
  100,
  box(0, 0, 120, 100, 16, '#f8394b'),
  box(12, 12, 96, 76, 10, '#ff8a6b'),
  path('M60 22Q84 50 60 80Q36 50 60 22z', '#fff3b8'),
);
const beanie = draw(
  130,
  110,
  path('M14 78Q14 20 65 20Q116 20 116 78z', '#2fae8a'),
  box(6, 70, 118, 30, 14, '#7fe0c0'),
  disc(65, 18, 17, '#ffffff'),
);

type Place = '女儿' | '衣柜';

/** In the order in which mother brings them: what, where she wants it, and what she says to that. */
const clothes = {
  秋裤: [longJohns, '女儿', '秋裤，是底线！'],
  短裤: [icon('shorts'), '衣柜', '露腿？等你七十再说！'],
  毛衣: [sweater, '女儿', '我织的，扎是扎了点。'],
  羽绒服: [icon('coat'), '女儿', '鹅绒的！鹅都热哭了！'],
  冰淇淋: [icon('soft-ice-cream'), '衣柜', '凉的！先锁起来！'],
  围巾: [icon('scarf'), '女儿', '脖子露风，全身白穿！'],
  墨镜: [icon('sunglasses'), '衣柜', '大冬天戴啥墨镜？'],
  毛线帽: [beanie, '女儿', '头不冷，人就不冷！'],
  暖宝宝: [heatPad, '女儿', '贴十个，前五后五！'],
  凉鞋: [icon('thong-sandal'), '衣柜', '寒从脚起！没收！'],
  冰奶茶: [icon('bubble-tea'), '衣柜', '喝热水！多喝热水！'],
  棉被: [quilt, '女儿', '裹上！这下妈放心了！'],
} as const satisfies Record<string, readonly [Picture, Place, string]>;
type Name = keyof typeof clothes;
const names = Object.keys(clothes) as Name[];
const each = <R>(make: (name: Name, nth: number) => R) =>
  Object.fromEntries(names.map((name, i) => [name, make(name, i + 1)])) as Record<Name, R>;
/** The last of the list comes first. */
const queue = handedOut(
  Object.fromEntries([...names].reverse().map((name) => [name, clothes[name][0]])) as Record<Name, Picture>,
  { y: -500 },
);

/** With every layer she gets rounder. */
const layer = (nth: number, colour: `#${string}`) => {
  const [wide, high] = [48 + nth * 19, 62 + nth * 12];
  return aroundJoint(
    [-1, 1].map((side) => [
      oval(side * (wide + 6), -62, 22, 17, darker(colour, 0.12)),
      disc(side * (wide + 24), -60, 10, '#ffd7c2'),
    ]),
    oval(0, -50, wide, high, colour),
    oval(-wide * 0.35, -50 - high * 0.4, wide * 0.3, high * 0.2, lighter(colour, 0.4)),
    line(`M0 ${-50 - high * 0.8}V${-50 + high * 0.9}`, darker(colour, 0.2), 5),
  );
};
const layers = {
  秋裤: layer(0.4, '#f48fb1'),
  毛衣: layer(1.4, '#f2b134'),
  羽绒服: layer(2.8, '#f3c07b'),
  暖宝宝: layer(3.7, '#ff8a6b'),
  棉被: layer(5, '#6cb8f5'),
};
const scarf = onHead(box(-66, -18, 132, 40, 20, '#f8394b'), box(18, 8, 34, 74, 10, '#d92a3c'));

const worn: Partial<Record<Name, Acts<'女儿', never, never>>> = {
  ...(Object.fromEntries(Object.keys(layers).map((name) => [name, wear('女儿', '裹着', name)])) as Record<
    keyof typeof layers,
    Acts<'女儿', never, never>
  >),
  围巾: wear('女儿', '脖子上', '围巾'),
  毛线帽: wear('女儿', '头上', '毛线帽'),
};

const dealtOut = (name: Name, nth: number) => {
  const [, home, comment] = clothes[name];
  const other = home === '女儿' ? '衣柜' : '女儿';
  return [
    dropped(
      home,
      {},
      hide(name),
      reach(`${nth}`),
      home === '女儿' ? [sound('rub'), worn[name] ?? []] : [sound('door'), meanwhile(shake('衣柜', 0.3, 4))],
      finish('道具使用_0.9'),
      say('妈妈', comment, 'happy'),
      finish('updateGame'),
    ),
    // Once she only warns.
    dropped(
      `先问${other}`,
      {},
      hide('先问女儿', '先问衣柜'),
      sound('wrong'),
      moveHome(name, 0.2),
      say('妈妈', '你再说一遍？放哪儿？', 'angry'),
    ),
    dropped(other, {}, hide(name), reach(`-${nth}`), sound('wrong'), play('妈妈', '生气'), judge()),
  ];
};

const calendar = draw(
  170,
  120,
  box(0, 6, 170, 114, 14, '#3a1f4d2b'),
  box(0, 0, 170, 114, 14, '#fffdf6'),
  box(0, 0, 170, 34, [14, 14, 0, 0], '#f8394b'),
);

export default level15(182, {
  name: '有一种冷',
  title: '出门前，穿到妈妈满意为止',
  hint: '别看温度，看妈妈！暖和的都给女儿穿上，凉快的全锁进衣柜。',
  answer: [
    `给女儿：${names.filter((name) => clothes[name][1] === '女儿').join('、')}`,
    `锁进衣柜：${names.filter((name) => clothes[name][1] === '衣柜').join('、')}`,
  ],
  room: room('bedroom', { furnished: false, wall: '#fbe3c4' }),
  music: 'playful',
  data: { downTimeNum: 150, showPictureProgress: true, progressTitle: '保暖' },
  script: component(Level_15_182, queue.places),
  things: {
    天气: prop(
      calendar,
      { x: 235, y: 310, width: 230 },
      node('题', { y: 56 }, label('今天气温', { size: 30, color: 0xffffff })),
      node('度', { y: -14 }, label('38度', { size: 64, color: 0xf8394b })),
    ),
    衣柜: prop(wardrobe({ width: 240, height: 430 }), { x: 235, y: -95 }),
    妈妈: person({ look: 'mum' }, { x: -265, y: -110, size: 1.05 }),
    女儿: person(
      {
        look: 'schoolgirl',
        wear: 'sundress',
        slots: {
          裹着: { on: 'hips', pictures: layers, shown: false, under: 'head' },
          脖子上: { on: 'head', pictures: { 围巾: scarf }, shown: false },
          头上: { on: 'head', pictures: { 毛线帽: hat('beanie', '#2fae8a') }, shown: false },
        },
      },
      { x: 5, y: -200, size: 1.1 },
    ),
    先问女儿: area({ x: -10, y: -200, width: 170, height: 420 }),
    先问衣柜: area({ x: 235, y: -95, width: 230, height: 420 }),
    ...queue.things,
  },
  start: [say('女儿', '妈，我出门啦！', 'happy'), say('妈妈', '站住！穿这么少？！', 'angry'), finish('道具开启')],
  touches: {
    妈妈: onTap(say('妈妈', '妈又不会害你！')),
    女儿: onTap(say('女儿', '妈…外面三十八度…', 'sad')),
    衣柜: onTap(sound('door'), shake('衣柜', 0.3, 3), say('妈妈', '凉快的，全锁这儿！')),
    天气: onTap(shake('天气', 0.3, 6), say('妈妈', '天气预报懂什么冷？')),
  },
  items: each(dealtOut),
  states: { win: names.map((_, i) => `${i + 1}`), other: names.map((_, i) => `-${i + 1}`) },
  won: [
    play('妈妈', '鼓掌'),
    say('妈妈', '这才像话！去吧！', 'happy'),
    say('女儿', '妈…我走不动了…', 'sad'),
    say('妈妈', '那就滚着去！', 'happy'),
    sound('slide'),
    meanwhile(turnTo('女儿', -1080, 1.6)),
    moveBy('女儿', { x: 640, easing: 'sineIn' }, 1.6),
    sound('crash'),
    say('妈妈', '慢点滚！早点回家！', 'happy'),
    wait(0.3),
  ],
  lost: [
    play('女儿', '发抖'),
    say('女儿', '阿…阿嚏！', 'scared'),
    say('妈妈', '看！妈说什么来着！', 'angry'),
    wait(0.4),
  ],
  roads: {
    win: names.map((name) => drag(name, clothes[name][1])),
    lose: [drag('秋裤', '女儿'), drag('短裤', '女儿'), drag('短裤', '女儿')],
  },
});
