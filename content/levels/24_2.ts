/*
 * Turns shopkeeping round: at five places the player must offer the goods nobody there would buy,
 * so as to lose money. One table of icons feeds both the picture choices and the hidden props on
 * the stall. Two crowd scenes, one throwing eggs and one giving thumbs up, are built by the same
 * function from animation tracks, and the script reaches them as clip players. The backdrops are
 * laid over one another and start hidden, with the desert room itself as the first.
 */
import { Armature, ClipPlayer } from '#engine';
import { Level_24_2 } from '../../src/script/game/Game_24/Level_24_2';
import { counter } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { speechBubble } from '../art/panels';
import { box, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { clip, component, label, node, ref, sprite, type Track } from '../kit';
import { area, byName, finish, play, prop, say, tell, thing } from '../kit/level';
import { duel24 } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

/**
 * Three entries for each of the five rounds. The names are shared by the replies, the pictures and
 * the props, so a renamed item has to be renamed in the rounds too.
 */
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
/**
 * Maps the coat icon's four shades to reds, light to dark, so the shading survives. The keys must
 * be exactly the colours used in the icon.
 */
const PADDED = { '#ffdea7': '#e8403f', '#f3c07b': '#c92c3a', '#f3ad61': '#b5242f', '#e19747': '#a01f2b' };
/**
 * Only 棉袄 is recoloured; the others get an empty map and keep their own colours.
 */
const pictures = Object.fromEntries(
  Object.entries(goods).map(([name, drawing]) => [name, icon(drawing, { size: 172, recolour: name === '棉袄' ? PADDED : {} })]),
);

/**
 * Six strips of 70 make up the stall's width of 420, red on even numbers and cream on odd. The
 * curve at the foot gives each strip its scallop.
 */
const awning = [0, 1, 2, 3, 4, 5].map((i) => path(`M${i * 70} 0h70v84q-35 44 -70 0z`, i % 2 ? '#fff4e0' : '#f8394b'));
/**
 * The posts start at y 60 and the strips reach past 84, so the awning, drawn later, hides the tops
 * of the posts. The counter at 280 with a height of 190 ends exactly at the canvas height of 470.
 */
const stall = compose(
  [
    draw(420, 470, box(18, 60, 16, 380, 6, '#a9683f'), box(386, 60, 16, 380, 6, '#a9683f'), awning),
    { picture: counter({ width: 420, height: 190 }), x: 0, y: 280 },
  ],
  { width: 420, height: 470 },
);

/** A raw egg that runs down, with its shell. */
const splat = draw(
  110,
  130,
  path('M8 44Q4 14 34 18Q50 0 70 14Q100 10 102 42V66q-8 16 -16 0V62q-6 4 -8 14V112q-9 18 -18 0V80q-8 -2 -10 4V92q-8 14 -16 0V72Q10 70 8 44z', '#fffdf4'),
  path('M34 40Q56 22 78 42V78q-8 14 -16 0V66Q36 66 34 40z', '#ffb21f'),
  path('M4 22l16 -20l8 14l12 -8l-6 24q-18 8 -30 -10z', '#e8c39a'),
  path('M84 10l14 -8l10 18l-12 14l-12 -4z', '#e8c39a'),
);
/**
 * Shared by both crowds: here the eggs land and the thumbs start to rise.
 */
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
  // Staggers the throws: the last egg leaves at 0.7 seconds and lands at 1.0, inside the clip's
  // 1.6.
  const start = i * 0.14;
  // Odd eggs come from the right and even ones from the left, all from below the landing points.
  const from = [i % 2 ? 420 : -380, -260] as const;
  // The starting place is keyed twice, at 0 and at start; without the second key the egg would
  // begin to drift at once. The picture changes to the splat at the same moment as the landing.
  // The name 蛋0 and so on also names the node that crowd() creates for the track.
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
  // Each thumb stays at scale 0 until its turn, then pops up in 0.25 seconds while it climbs 130
  // over 1.1.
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
/**
 * The heads stand 190 apart, at x -100, 90 and 280, the middle one 20 lower. crowd() reads STALL,
 * which is declared further down; that works because it is first called in the exported level. A
 * call above that declaration would throw.
 */
const passersBy = ['girl', 'uncle', 'granny'] as const;
/** Passers-by who look in from below, and what they call. */
const crowd = (
  name: string,
  tracks: readonly (readonly [string, Track])[],
  picture: IconName,
  call: string,
  mood: 'angry' | 'love',
) =>
  thing(
    { x: STALL, y: -20, hidden: true, zIndex: 12 },
    component(ClipPlayer, { clips: [clip(name, Object.fromEntries(tracks), { seconds: 1.6 })] }),
    tracks.map(([each]) => node(each, {}, sprite(icon(picture, { size: 80 })))),
    passersBy.map((look, i) =>
      node(`路人${i}`, { x: i * 190 - 100, y: -624 - (i % 2) * 20, scale: 1.05 }, sprite(headOf({ look, mood }))),
    ),
    node(
      '喊',
      { x: 80, y: -374 },
      sprite(speechBubble({ width: 330, height: 120 })),
      node('词', { y: 11, width: 290, height: 64, color: 0x3b2f4a }, label(call, { size: 40, overflow: 'shrink' })),
    ),
  );

/** Where nothing stands behind the man. */
const open = new Set<string>(['snow', 'beach']);
/**
 * In the order of rounds two to five. The desert isn't listed, because the level's own room shows
 * it and 沙漠 is just an empty area.
 */
const places = ['snow', 'beach', 'schoolyard', 'temple'] as const;
/** The stall, to the left of the hearts: goods fall past them. */
const STALL = -160;
const COUNTER_TOP = -134;

/**
 * The goods that lose money come first in each round, followed by two that would sell. The props
 * made from pictures have anchorY 0, so they stand on their lower edge whatever their height, and
 * they stay hidden at first. crowd() must use the names 扔鸡蛋 and 点赞 as things here, since the
 * fields look up their clip players by these.
 */
export default duel24(2, {
  name: '千万别赚钱',
  title: '卖什么最亏钱？',
  hint: '谁在那儿最用不上它，就卖它。',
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
    ...byName(places, (place) => prop(room(place, { furnished: !open.has(place) }), { inside: '地点', hidden: true })),
    选项框: area({ y: -475, width: 10, height: 10 }),
    摊位: prop(stall, { x: STALL, y: -70 }),
    店: area({ x: STALL, y: COUNTER_TOP, width: 300, height: 300 }),
    ...Object.fromEntries(
      Object.entries(pictures).map(([name, picture]) => [name, prop(picture, { width: 130, anchorY: 0, hidden: true })]),
    ),
    主角: duelist('richMan', 215),
    闪电: lightning(215),
    扔鸡蛋: crowd('扔', eggs, 'egg', '谁要买这个？！', 'angry'),
    点赞: crowd('赞', thumbs, 'thumbs-up', '我要！我要！', 'love'),
  },
  pictures,
  // What can be sold lies in front of the stall, however tall the window is.
  start: [finish('removeWidget'), tell('叔叔：三天亏光十万，就给你一个亿！')],
  rounds: [
    [
      '第一站，沙漠！卖什么准亏？',
      ['雪橇', '沙漠卖雪橇，亏定了！'],
      ['冰可乐', '糟了，队都排到绿洲了！'],
      ['遮阳伞', '完了，骆驼都来买伞！'],
    ],
    [
      '第二站，雪山！卖什么没人要？',
      ['冰棍', '零下三十度卖冰淇淋，稳了！'],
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
