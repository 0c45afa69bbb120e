/*
 * Runs a hotpot level in which ingredients go into one pot, tier by tier, from mild to absurd. The
 * lists of names drive nearly everything: the states, the hidden pots, the gates in `into` and the
 * winning road. An accepted drop records a state named after the ingredient, then hands over to
 * the level script with a `guodi_` name that ends like the matching pot thing. A drop made too
 * early sends the ingredient home and changes no state. Milk given to 辣王 is the way to lose.
 */
import { Skeleton } from '#engine';
import { Level_15_139 } from '../../src/script/game/Game_15/Level_15_139';
import { clothTable, window } from '../art/furniture';
import { hotpot } from '../art/cast/hotpots';
import { icon } from '../art/icons';
import { shelf } from '../art/mealtime';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, drag, dropped, fadeTo, finish, handOver, hide, level15, lose, meanwhile, moveBy, moveHome, onTap, person, play,
  playOnce, popUp, prop, risky, say, shake, show, sound, wait, type Acts, WARNED,
} from '../kit/level';

/** From what children eat to what nobody does. */
const [fresh, hot, mad, last] = [
  ['番茄', '青椒', '大蒜'],
  ['辣椒', '辣油', '仙人掌'],
  ['鞭炮', '炸弹', '火山', '火龙'],
  ['太阳'],
] as const;
/**
 * All eleven names from mildest to hottest. The winning road drags them in this order, so a tier
 * must not come before one that its gate requires; within a tier the order is free.
 */
const spices = [...fresh, ...hot, ...mad, ...last];
/**
 * `as const` on the tiers keeps this a union of exact names, so a misspelt ingredient fails to
 * compile.
 */
type Spice = (typeof spices)[number];

/**
 * Swaps the drum's blues for reds. `pots` holds the result, so the drum on the floor and the one
 * in the pot look alike.
 */
const redOil = icon('oil-drum', { recolour: { '#00a6ed': '#f8312f', '#0074ba': '#b3182c', '#26eafc': '#ff8a7a' } });
/**
 * `with` serves twice, as the ingredient to drag and as what `hotpot` shows in the soup. The mild
 * three have no `flames`; from 辣椒 to 太阳 the number climbs from 1 to 5. `satisfies` demands an
 * entry for every `Spice`.
 */
const pots = {
  番茄: { soup: '#ff8a6b', with: icon('tomato') },
  青椒: { soup: '#b7d86a', with: icon('bell-pepper') },
  大蒜: { soup: '#f7e3b0', with: icon('garlic') },
  辣椒: { soup: '#f8554b', with: icon('hot-pepper'), flames: 1 },
  辣油: { soup: '#d4283a', with: redOil, flames: 2 },
  仙人掌: { soup: '#5fae4c', with: icon('cactus'), flames: 2 },
  鞭炮: { soup: '#e02f3c', with: icon('firecracker'), flames: 3 },
  炸弹: { soup: '#46415f', with: icon('bomb'), flames: 3 },
  火山: { soup: '#ff6a1f', with: icon('volcano'), flames: 4 },
  火龙: { soup: '#8b3fd0', with: icon('dragon-face'), flames: 4 },
  太阳: { soup: '#ffd12f', with: icon('sun-with-face'), flames: 5 },
} satisfies Record<Spice, { soup: `#${string}`; with: Picture; flames?: number }>;

/** Into the pot with it, once he has had all that is milder. */
const into = <const F extends Spice>(
  spice: F,
  milder: readonly Spice[],
  early: string,
  ...acts: Acts<'夜色', never, never>[]
) => [
  dropped<'锅', Spice, F | '夜色'>(
    '锅',
    { if: milder, adds: [spice] },
    hide(spice),
    sound(milder.length > 3 ? 'crash' : 'sizzle'),
    acts,
    handOver(finish(`guodi_${spice}锅`)),
  ),
  dropped<'锅', never, F | '辣王'>('锅', {}, moveHome(spice), say('辣王', early, 'sly')),
  dropped<'辣王', never, F | '辣王'>('辣王', {}, moveHome(spice), say('辣王', '生啃？下锅里煮！', 'surprised')),
];

/**
 * The name only picks the picture, so it has to agree with the key the thing is stored under.
 */
const spice = (name: Spice, x: number, y: number, width = 100) => prop(pots[name].with, { x, y, width });
/**
 * Drawn at a tenth of the 750 by 1250 it is shown at, in the same proportions. It starts hidden at
 * opacity 0, and dropping 太阳 fades it to 120 of 255, a little under half.
 */
const dark = draw(75, 125, box(0, 0, 75, 125, 0, '#1d1b4d'));

/**
 * `into` picks its sound by how many milder things are required: 辣椒 needs 3 and sizzles, 鞭炮 needs
 * 6 and crashes. The four `sounds` texts are paired with moods by index, so a fifth text would
 * need a fifth mood. The script receives the Skeleton of 辣王, whose `la_` animations are declared
 * here. The losing road first tries 太阳 too early and 辣椒 on the man, both sent home, then gives the
 * milk twice: once for the warning, once to lose. `revived` must show the milk again because
 * losing hid it.
 */
export default level15(139, {
  name: '我不怕辣',
  title: '让辣王吃上最辣的火锅',
  hint: '往锅里加料，从不辣的加起，越来越辣。连火山都下锅了还不够？看看窗外！',
  answer: ['从甜到辣，再从辣到炸。', '最烫的那颗，挂在天上！'],
  room: room('restaurant', { furnished: false }),
  music: 'festive',
  data: { downTimeNum: 120 },
  script: component(Level_15_139, { nan: ref('辣王', Skeleton) }),
  sounds: Object.fromEntries(
    ['这点辣度瞧不起谁呢！', '有点感觉了！', '我可没觉得被辣到了！', '太棒啦！这就是我想要的！'].map((text, i) => [
      text,
      { kind: 'speech', text, voice: 'man', mood: (['sly', 'surprised', 'scared', 'happy'] as const)[i]! },
    ]),
  ),
  things: {
    窗: prop(window({ width: 310, height: 330, curtains: '#d4453f' }), { x: 212, y: 265 }),
    太阳: spice('太阳', 235, 290),
    夜色: prop(dark, { width: 750, height: 1250, opacity: 0, hidden: true }),
    架子: prop(shelf(360), { x: -165, y: 285 }),
    火山: spice('火山', -295, 342, 100),
    火龙: spice('火龙', -202, 342, 100),
    炸弹: spice('炸弹', -115, 336, 84),
    鞭炮: spice('鞭炮', -30, 338, 94),
    辣王: person(
      {
        look: 'sportsman',
        animations: {
          la_1: 'proud',
          la1_shuohua: 'talk-sly',
          la_2: 'shiver',
          la2_shuohua: 'talk-surprised',
          la_3: 'cry',
          la3_shuohua: 'talk-scared',
          la_4: 'cheer',
        },
      },
      { x: -215, y: -90, plays: 'la_1', also: ['la_2', 'la_3', 'la_4', 'la1_shuohua', 'la2_shuohua', 'la3_shuohua'] },
    ),
    厨师: person('chef', { x: 235, y: -90 }),
    桌子: prop(clothTable({ width: 700, height: 230 }), { x: 0, y: -330 }),
    锅: area({ x: 10, y: -130, width: 260, height: 250, topic: true }),
    清汤锅: prop(hotpot({ soup: '#f6e7c1' }), { inside: '锅', width: 260 }),
    ...Object.fromEntries(
      spices.map((name) => [`${name}锅`, prop(hotpot(pots[name]), { inside: '锅', width: 260, hidden: true })]),
    ),
    番茄: spice('番茄', -300, -215, 84),
    青椒: spice('青椒', 190, -215, 84),
    大蒜: spice('大蒜', 290, -215, 84),
    辣椒: spice('辣椒', -265, -540),
    辣油: spice('辣油', -100, -535, 110),
    仙人掌: spice('仙人掌', 80, -535, 110),
    牛奶: prop(icon('glass-of-milk'), { x: 265, y: -535, width: 100 }),
    帽子火: prop(icon('fire'), { x: 240, y: 165, width: 110, hidden: true }),
    喷火: prop(icon('fire'), { x: -15, y: 15, width: 250, angle: -90, hidden: true }),
  },
  start: [say('辣王', '最辣的，端上来！', 'sly'), say('厨师', '您先试试锅底。')],
  touches: {
    厨师: onTap(say('厨师', '加料您随意！', 'happy')),
    辣王: onTap(say('辣王', '辣？不存在的！', 'sly')),
  },
  items: {
    番茄: into('番茄', [], ''),
    青椒: into('青椒', [], ''),
    大蒜: into('大蒜', [], ''),
    辣椒: into('辣椒', fresh, '先上不辣的：番茄青椒蒜！'),
    辣油: into('辣油', fresh, '先上不辣的：番茄青椒蒜！'),
    仙人掌: into('仙人掌', fresh, '先上不辣的：番茄青椒蒜！'),
    鞭炮: into('鞭炮', [...fresh, ...hot], '先吃完辣椒那几样！'),
    炸弹: into('炸弹', [...fresh, ...hot], '先吃完辣椒那几样！'),
    火山: into('火山', [...fresh, ...hot], '先吃完辣椒那几样！'),
    火龙: into('火龙', [...fresh, ...hot], '先吃完辣椒那几样！'),
    太阳: into('太阳', [...fresh, ...hot, ...mad], '太阳留着压轴！', show('夜色'), fadeTo('夜色', 120, 0.4)),
    牛奶: [
      dropped('锅', {}, moveHome('牛奶'), say('辣王', '奶锅？羞辱谁呢！', 'angry')),
      ...risky('牛奶', '辣王', ['厨师', '一喝奶，辣王就露馅了！'], hide('牛奶'), lose()),
    ],
  },
  states: { other: [...spices, WARNED] },
  won: [
    wait(0.8),
    play('辣王', '惊讶'),
    sound('thunder'),
    show('喷火'),
    play('厨师', '惊讶'),
    shake('锅', 1, 8),
    hide('喷火'),
    popUp('帽子火'),
    say('厨师', '那您要几分辣？'),
    play('辣王', '哭', 0.8),
    say('辣王', '微辣，谢谢…', 'sad'),
    // His head comes to lie inside the picture, and over the table's edge.
    meanwhile(moveBy('辣王', { x: 95, y: 55 }, 0.6)),
    playOnce('辣王', '晕倒', 1.4),
  ],
  lost: [
    sound('bubbles'),
    play('辣王', '吃', 1),
    say('辣王', '妈妈，我好辣啊！', 'sad'),
    play('辣王', '哭'),
    play('厨师', '大笑', 1.2),
  ],
  revived: [show('牛奶'), moveHome('牛奶'), play('厨师', '待机'), play('辣王', 'la_1'), say('辣王', '刚才那杯不算！', 'angry')],
  roads: {
    win: spices.map((name) => drag(name, '锅')),
    lose: [drag('太阳', '锅'), drag('辣椒', '辣王'), drag('番茄', '锅'), drag('牛奶', '辣王'), drag('牛奶', '辣王')],
    revived: 1,
  },
});
