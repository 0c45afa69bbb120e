/*
 * Runs a kitchen where a guest orders dishes whose names are to be taken at their word, and the
 * player drags the thing named into the pot. The table of dishes feeds the plates, shelf, menu,
 * drop rules, praise and winning road. A drop on the pot finishes 出锅_ with the dish's name; the 点评
 * list of a dish uses up its ingredient and finishes 字幕_ with the next name on the menu. The last
 * dish stands outside the table, since it takes two things, and its own review wins the level.
 */
import { Skeleton } from '#engine';
import { Level_15_136 } from '../../src/script/game/Game_15/Level_15_136';
import { rig } from '../art/figure';
import { table } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, glow, line, oval, path } from '../art/shapes';
import { signboard } from '../art/props';
import { headOf, whole } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  again, area, byName, dropped, drag, finish, handOver, hide, level15, moveHome, onTap, onTouch, pause, person, play, prop,
  reach, say, show, sound, thing, wait, win, words, type Acts, type Thing,
} from '../kit/level';

/** Dishes in the order in which he wants them, what goes into them by their names, and what he thinks of that. */
const dishes = [
  ['蚂蚁上树', '蚂蚁', 'ant', 'broccoli', '嗯！蚂蚁还在爬！'],
  ['狮子头', '狮子', 'lion', 'shallow-pan-of-food', '它瞪我！真新鲜！'],
  ['松鼠鱼', '松鼠', 'chipmunk', 'fish', '尾巴真松软！'],
  ['猫耳朵', '小猫', 'cat-face', 'steaming-bowl', '它说喵，我说香！'],
  ['手抓饼', '手', 'raised-hand', 'flatbread', '哟，还跟我击掌！'],
  ['虎皮青椒', '老虎', 'tiger-face', 'bell-pepper', '嗷——！好辣！'],
  ['口水鸡', '口水', 'drooling-face', 'poultry-leg', '这口水…挺面熟。'],
  ['老婆饼', '老婆照', 'woman', 'cookie', '饼里真有老婆！'],
] as const satisfies readonly (readonly [string, string, IconName, IconName, string])[];
/**
 * The literal names survive because the table is as const; satisfies checks its shape without
 * widening them.
 */
type Dish = (typeof dishes)[number][0];
/**
 * The name on the shelf label, under which the thing is dragged. It need not occur in the dish:
 * 猫耳朵 takes 小猫.
 */
type Ingredient = (typeof dishes)[number][1];
/**
 * This ninth dish needs both the basin and the claws, so its plate, drop rules and review are
 * written by hand below.
 */
const LAST = '泡脚凤爪';

/** It is his own wife whom he gets. */
const photo = draw(100, 100, box(0, 0, 100, 100, 10, '#ffffff'), box(7, 7, 86, 86, 6, '#bfe3fa'), place(headOf({ look: 'mum' }), -18, 3, { width: 115 }));
/**
 * Shelf and plate both go through here, so the wife's photo replaces the plain icon in both
 * places.
 */
const pictureOf = (name: IconName) => (name === 'woman' ? photo : icon(name));
/**
 * Later pictures cover earlier ones: first the plate, then the food, and the ingredient on top of
 * it. The size of 300 by 230 equals that of the panzi area.
 */
const plated = (food: IconName, on: IconName) =>
  draw(300, 230, oval(150, 172, 148, 50, '#b9c3dc'), oval(150, 164, 148, 48, '#ffffff'), oval(150, 164, 110, 32, '#e6edff'), place(icon(food), 70, 20, { width: 160 }), place(pictureOf(on), 40, 6, { width: 96 }));
/**
 * Each leg stands 12 to the right of its x: 30 puts it at 42, with toes leaving from y 70 towards
 * x 20, 42 and 66. The rotation turns about that same fork, by -14 for the first claw and 10 for
 * the second.
 */
const claws = draw(120, 130, [[30, -14], [66, 10]].map(([x, turn]) => `<g transform="rotate(${turn} ${x! + 12} 70)">${line(`M${x! + 12} 8V74M${x! + 12} 70L${x! - 10} 108M${x! + 12} 70L${x! + 12} 118M${x! + 12} 70L${x! + 36} 106`, '#f2b35a', 14)}</g>`));
/**
 * Same canvas and plate as in plated, so the last dish lies where the others did.
 */
const feetDish = draw(300, 230, oval(150, 172, 148, 50, '#b9c3dc'), oval(150, 164, 148, 48, '#ffffff'), place(claws, 60, 10, { width: 150 }), place(icon('hot-pepper'), 170, 90, { width: 80 }));
/**
 * The two ovals of the opening come last, so that they cover the straight upper edge of the body.
 */
const pot = draw(300, 200, line('M8 66H40M260 66H292', '#5f6c8c', 20), path('M30 44H270L254 160Q250 190 220 190H80Q50 190 46 160z', '#6f7d9c'), path('M30 44H120L100 190H80Q50 190 46 160z', '#8a98b8'), oval(150, 44, 122, 24, '#4a5470'), oval(150, 46, 104, 17, '#ffdf9a'));
/**
 * Fades from nearly opaque in the middle to nothing at the edge, so no rim shows. The offset of
 * -32, -73 inside 光处 at 32, 223 puts it at 0, 150, right on the plate, and scale 0 keeps it unseen
 * at first.
 */
const shine = draw(460, 460, disc(230, 230, 230, glow('#fff6c0ee', '#ffe27a00')));
/**
 * The two blue uprights end at y 68, within the water, which spans y 50 to 78, so they seem to
 * stand in the basin.
 */
const basin = draw(190, 140, path('M14 62H176L156 134H34z', '#e0525f'), oval(95, 62, 82, 20, '#a32f3a'), oval(95, 64, 72, 14, '#a9dcf5'), [68, 122].map((x) => box(x - 15, 24, 30, 44, 8, '#9fd6ff')), path('M16 70Q95 94 174 70L168 98Q95 120 22 98z', '#e0525f'));
/**
 * One look for the seated figure and for the one in the pot, so she is the same person in both.
 */
const landlady = { look: 'auntie', wear: 'pyjamas' } as const;
const sitter = whole(landlady);
/**
 * Two clips that work as a switch: wuren holds her at 0 from start to end and daiji at 1, so
 * neither is a gradual fade.
 */
const sitting = rig({
  pieces: { 人: { picture: sitter, width: 330, y: 107 } },
  animations: {
    wuren: { seconds: 1, once: true, pieces: { 人: { fade: [[0, 0], [1, 0]] } } },
    daiji: { seconds: 1, once: true, pieces: { 人: { fade: [[0, 1], [1, 1]] } } },
  },
});
/**
 * At 400 wide and shifted by -50, the figure runs from -50 to 350, so its middle 300 fall on the
 * canvas; the shift of -140 leaves its upper part above it.
 */
const inPot = draw(300, 300, place(sitter, -50, -140, { width: 400 }));

/**
 * All nine lie hidden on the one plate area under their dish names. Object.fromEntries forgets the
 * exact keys, hence the cast.
 */
const plates = Object.fromEntries([
  ...dishes.map(([dish, , on, food]) => [dish, prop(plated(food, on), { inside: 'panzi', hidden: true })]),
  [LAST, prop(feetDish, { inside: 'panzi', hidden: true })],
]) as Record<Dish | typeof LAST, Thing>;
/**
 * Nine places, 0 to 8, run from -328 to 328 with place 4 in the middle. A step of 82 for things 74
 * wide leaves a gap of 8. The result is a pair, to be spread into prop as its last two arguments.
 */
const shown = (nth: number, name: string) => [{ x: (nth - 4) * 82, y: -535, width: 74 }, node('名', { y: -60, color: 0x4b2f3f }, label(name, { size: 25 }))] as const;
/**
 * The numbers shuffle the shelf, so it does not follow the order of the menu: 蚂蚁 goes to place 3,
 * at -82. They must hold each of 0 to 7 once, or two things share a place; 8 is taken by 鸡爪.
 */
const shelf = Object.fromEntries(dishes.map(([, name, picture], i) => [name, prop(pictureOf(picture), ...shown([3, 5, 0, 6, 1, 7, 4, 2][i]!, name))])) as Record<Ingredient, Thing>;

/**
 * With LAST at the end, reviews finds a next dish for every entry: the eighth gets 泡脚凤爪 from
 * menu[8], which brings on 包租婆 and reaches 备好.
 */
const menu: readonly string[] = [...dishes.map(([dish]) => dish), LAST];
/**
 * The things that the review steps may name; another one used there has to be added here.
 */
type Seen = Ingredient | '干饭大王' | '包租婆' | '包租婆嘴' | '泡脚人' | '老婆';
/** He praises it, its ingredient is used up, and he wants the next one. */
const reviews = Object.fromEntries(
  dishes.map(([dish, thing, , , praise], i): [string, readonly Acts<Seen, never, '备好'>[]] => [
    `${dish}点评`,
    [
      hide(thing),
      finish(`字幕_${menu[i + 1]}`),
      say('干饭大王', praise, 'happy'),
      ...(menu[i + 1] === LAST ? [reach('备好'), show('包租婆', '泡脚人'), say('包租婆嘴', '有热水没？泡个脚。', 'happy')] : []),
    ],
  ]),
) as Record<`${Dish}点评`, readonly Acts<Seen, never, '备好'>[]>;

/** Into the pot and out again; what he does not want yet comes back. */
const cooked = Object.fromEntries(
  dishes.map(([dish, thing]) => [
    thing,
    [
      dropped('锅', {}, moveHome(thing, 0.1), sound('sizzle'), handOver(finish(`出锅_${dish}`))),
      dropped('干饭大王', {}, moveHome(thing, 0.2), say('干饭大王', '生的？！先下锅！', 'scared')),
    ],
  ]),
);

/**
 * The pot has three answers for 鸡爪, from the narrowest condition to none. With 洗脚水 reached, the
 * last dish is cooked; with just 备好, the claws go in, 鸡爪入锅 is reached and the basin is still
 * wanted; before that they go home. The other ingredients are sent home as soon as they touch the
 * pot, whether their dish is wanted or not, and the review is what hides one for good.
 */
export default level15(136, {
  name: '照着菜名做',
  title: '他点什么菜，就照字面做',
  hint: '看上面的菜名，把菜名里的东西拖进锅：蚂蚁上树就放蚂蚁！最后一道，请包租婆先泡泡脚。',
  answer: ['菜名写着啥，锅里就有啥。', '别问能不能吃！'],
  room: room('kitchen'),
  music: 'playful',
  data: { downTimeNum: 210 },
  script: component(Level_15_136, {
    qpzm: ref('要的菜'),
    panzi: ref('panzi'),
    Menu: menu,
    wishes: byName(menu, (dish) => `来盘${dish}！`),
  }),
  sounds: { 合成: { kind: 'tone', name: 'magic' } },
  things: {
    牌子: prop(signboard({ width: 520, height: 120 }), { y: 385 }),
    要的菜: words('来盘蚂蚁上树！', { y: 388, size: 56, color: 0xfff0c0 }),
    // From here the glow flies into his mouth.
    光处: area({ x: 32, y: 223, width: 10, height: 10 }),
    光: prop(shine, { inside: '光处', x: -32, y: -73, scale: 0 }),
    panzi: area({ y: 150, width: 300, height: 230 }),
    ...plates,
    灶台: prop(table({ width: 360, height: 190, colour: '#8fd0b8' }), { x: -10, y: -335 }),
    包租婆泡脚: prop(inPot, { x: -10, y: -70, width: 250, hidden: true }),
    锅: prop(pot, { x: -10, y: -180, width: 270 }),
    老婆: person({ look: 'mum' }, { x: -270, y: -250, size: 0.9 }),
    干饭大王: person({ look: 'uncle', animations: { chi: 'eat', daiji: 'idle' } }, { x: 265, y: -250, size: 0.95, also: ['chi', 'daiji'] }),
    ...shelf,
    包租婆: thing({ x: 100, y: -510, width: 180, height: 380, anchorY: 0, scale: 0.76, hidden: true }, component(Skeleton, { data: sitting, animation: '待机', loop: true })),
    包租婆嘴: area({ inside: '包租婆', y: 200, width: 180, height: 380, voice: 'woman' }),
    鸡爪: prop(claws, ...shown(8, '鸡爪')),
    鸡爪碰撞点: area({ x: -10, y: -180, width: 10, height: 10, hidden: true }),
    // Around her feet.
    泡脚人: prop(basin, { x: 100, y: -492, width: 170, hidden: true }),
    泡脚碰撞点: area({ inside: '泡脚人', width: 110, height: 90 }),
  },
  start: [say('干饭大王', '老婆，我饿了！', 'happy'), say('老婆', '菜名写啥，我放啥！', 'sly')],
  touches: {
    老婆: onTap(say('老婆', '照菜名放，准没错！', 'happy')),
    干饭大王: onTap(say('干饭大王', '饿！饿！饿！', 'sad')),
    锅: onTap(sound('bubbles'), say('老婆', '把东西拖进来！')),
    // Whether she is tapped or pulled: it is the basin that goes into the pot.
    包租婆嘴: again(onTouch(say('包租婆嘴', '水凉了，连盆端锅里！'))),
    泡脚人: onTap(say('包租婆嘴', '水凉了，连盆端锅里！')),
  },
  items: {
    ...cooked,
    鸡爪: [
      dropped('锅', { if: ['洗脚水'] }, hide('鸡爪'), sound('sizzle'), handOver(finish(`出锅_${LAST}`))),
      dropped('锅', { if: ['备好'] }, hide('鸡爪'), sound('sizzle'), reach('鸡爪入锅'), reach('锅里有东西'), say('老婆', '还差点泡脚的味儿。', 'sly')),
      dropped('锅', {}, moveHome('鸡爪', 0.2), say('老婆', '这是压轴菜，先别放。')),
      dropped('泡脚人', {}, moveHome('鸡爪', 0.2), say('包租婆嘴', '挤死了！锅里泡去！', 'angry')),
    ],
  },
  lists: {
    ...reviews,
    泡脚凤爪点评: [win()],
    主角不想吃: [play('干饭大王', '摇头'), say('干饭大王', '我点的不是这个！', 'angry'), play('干饭大王', '待机')],
    鸡爪出锅: [wait(1), finish(`出锅_${LAST}`)],
  },
  states: { other: ['鸡爪入锅', '锅里有东西', '洗脚水', '备好'] },
  won: [
    play('干饭大王', '喜欢'),
    say('干饭大王', '绝了！这泡椒够味！', 'happy'),
    wait(0.3),
    say('老婆', '你点的是“泡脚”。', 'sly'),
    wait(0.4),
    play('干饭大王', '惊讶'),
    sound('boing'),
    wait(1.3),
    say('干饭大王', '…再来一盘！', 'happy'),
    wait(0.8),
  ],
  lost: [say('干饭大王', '饿晕了…', 'sad'), play('干饭大王', '晕倒', 1)],
  roads: {
    win: [
      ...dishes.flatMap(([, name]) => [drag(name, '锅'), pause(5.5)]),
      drag('泡脚人', '锅'),
      pause(1.2),
      drag('鸡爪', '锅'),
    ],
  },
});
