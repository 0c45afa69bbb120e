import { Armature, ClipPlayer } from '#engine';
import { Level_24_2 } from '../../src/script/game/Game_24/Level_24_2';
import { counter } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, path } from '../art/shapes';
import { clip, component, node, ref, sprite, type Track } from '../kit';
import { area, play, prop, say, tell, thing } from '../kit/level';
import { duel24 } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

const goods: Record<string, IconName> = {
  雪橇: 'sled',
  冰可乐: 'cup-with-straw',
  遮阳伞: 'umbrella-on-ground',
  冰棍: 'soft-ice-cream',
  手套: 'gloves',
  热可可: 'hot-beverage',
  棉袄: 'coat',
  泳圈: 'ring-buoy',
  椰子: 'coconut',
  练习册: 'books',
  棒棒糖: 'lollipop',
  风筝: 'kite',
  理发: 'barber-pole',
  素包子: 'dumpling',
  扫帚: 'broom',
};
const pictures = Object.fromEntries(
  Object.entries(goods).map(([name, drawing]) => [name, icon(drawing, { size: 172 })]),
);

const awning = [0, 1, 2, 3, 4, 5].map((i) => path(`M${i * 70} 0h70v84q-35 44 -70 0z`, i % 2 ? '#fff4e0' : '#f8394b'));
const stall = compose(
  [
    draw(420, 470, box(18, 60, 16, 380, 6, '#a9683f'), box(386, 60, 16, 380, 6, '#a9683f'), awning),
    { picture: counter({ width: 420, height: 190 }), x: 0, y: 280 },
  ],
  { width: 420, height: 470 },
);

const splat = draw(
  110,
  90,
  path('M10 50Q0 20 30 22Q44 0 66 14Q96 6 98 36Q118 58 88 70Q70 92 48 78Q16 88 10 50z', '#ffffff'),
  disc(54, 46, 20, '#ffc21f'),
);
const spots = [
  [-90, 70],
  [40, 120],
  [-10, 10],
  [110, 40],
  [-130, -30],
  [70, -50],
] as const;

/** Eggs come flying from all sides; thumbs go up. */
const eggs = spots.map(([x, y], i): [string, Track] => {
  const start = i * 0.14;
  const from = [i % 2 ? 420 : -380, -260] as const;
  return [
    `蛋${i}`,
    {
      position: [
        [0, from],
        [start, from],
        [start + 0.3, [x, y], 'quadIn'],
      ],
      picture: [
        [0, icon('egg', { size: 70 })],
        [start + 0.3, splat],
      ],
    },
  ];
});
const thumbs = spots.map(([x, y], i): [string, Track] => {
  const start = i * 0.12;
  return [
    `赞${i}`,
    {
      scale: [
        [0, 0],
        [start, 0],
        [start + 0.25, 1, 'backOut'],
      ],
      position: [
        [0, [x, y]],
        [start, [x, y]],
        [start + 1.1, [x, y + 130], 'quadOut'],
      ],
    },
  ];
});
const crowd = (name: string, tracks: readonly (readonly [string, Track])[], picture: IconName) =>
  thing(
    { x: -130, y: -20, hidden: true, zIndex: 12 },
    component(ClipPlayer, { clips: [clip(name, Object.fromEntries(tracks), { seconds: 1.6 })] }),
    tracks.map(([each]) => node(each, {}, sprite(icon(picture, { size: 80 })))),
  );

const places = ['snow', 'beach', 'schoolyard', 'temple'] as const;

export default duel24(2, {
  name: '千万别赚钱',
  title: '卖什么最亏钱？',
  room: room('desert'),
  music: 'playful',
  script: Level_24_2,
  fields: {
    lightSkeMain1: ref('闪电', Armature),
    dianzan: ref('点赞', ClipPlayer),
    rengjidan: ref('扔鸡蛋', ClipPlayer),
  },
  things: {
    地点: area({ width: 750, height: 1250 }),
    沙漠: area({ width: 10, height: 10, inside: '地点', hidden: true }),
    ...Object.fromEntries(places.map((place) => [place, prop(room(place), { inside: '地点', hidden: true })])),
    摊位: prop(stall, { x: -130, y: -70 }),
    店: area({ x: -130, y: -45, width: 300, height: 300 }),
    ...Object.fromEntries(
      Object.entries(pictures).map(([name, picture]) => [name, prop(picture, { width: 150, hidden: true })]),
    ),
    主角: duelist('richMan', 215),
    闪电: lightning(215),
    扔鸡蛋: crowd('扔', eggs, 'egg'),
    点赞: crowd('赞', thumbs, 'thumbs-up'),
  },
  pictures,
  start: [tell('叔叔：三天亏光十万，就给你一个亿！')],
  rounds: [
    [
      '第一站，沙漠！卖什么准亏？',
      ['雪橇', '沙漠卖雪橇，亏定了！'],
      ['冰可乐', '糟了，队都排到绿洲了！'],
      ['遮阳伞', '完了，骆驼都来买伞！'],
    ],
    [
      '第二站，雪山！卖什么没人要？',
      ['冰棍', '零下三十度卖冰棍，稳了！'],
      ['手套', '坏了，一人买走三双！'],
      ['热可可', '惨了，缆车专门停一站！'],
    ],
    [
      '第三站，海边！这次必须亏！',
      ['棉袄', '海边卖大棉袄，妙啊！'],
      ['泳圈', '糟了，连鱼都想要一个！'],
      ['椰子', '完了，椰子树都来进货！'],
    ],
    [
      '第四站，学校门口，放学了！',
      ['练习册', '放学卖作业，谁买谁傻！'],
      ['棒棒糖', '坏了，校长也来两根！'],
      ['风筝', '惨了，全班都飞起来了！'],
    ],
    [
      '最后一站，寺庙门口！',
      ['理发', '庙门口理发，一个客人都没有！'],
      ['素包子', '糟了，方丈订了一年！'],
      ['扫帚', '完了，扫地的师父办了月卡！'],
    ],
  ],
  won: [
    play('主角', '欢呼'),
    say('主角', '亏光啦！一个亿，我来了！', 'happy'),
    tell('叔叔：一个亿？早投进你那五家店了。'),
    play('主角', '惊讶', 1),
    play('主角', '哭', 0.8),
  ],
  lost: [play('主角', '哭'), say('主角', '赚了三百万……', 'sad'), say('主角', '我对不起叔叔啊！', 'sad')],
});
