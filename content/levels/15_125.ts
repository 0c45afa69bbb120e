/*
 * Sets out fifteen dishes on plates, ten of which carry the place name of their partner, and lets
 * the player swap the red labels until they fit. Dropping a label on a food exchanges it with the
 * label there, so one drag puts a whole pair right and five drags win. After each swap the level's
 * script gets finish('jiance') and only then is the win checked, against one state per dish,
 * numbered from 1. Plates, foods, labels and finished cards are all generated from a single table
 * whose order fixes both positions and numbers.
 */
import { Level_15_125 } from '../../src/script/game/Game_15/Level_15_125';
import { icon, type IconName } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { sign } from '../art/signs';
import { box, line, oval } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, checkWin, drag, dropped, finish, level15, moveHome, onTap, person, play, prop, run, say, sound, tapped, thing, wait,
  type Thing,
} from '../kit/level';

/** Where a dish comes from, what it is, and where it has got to. */
const dishes = [
  ['北京', '烤鸭', 'poultry-leg', 1],
  ['扬州', '炒饭', 'cooked-rice', 0],
  ['天津', '麻花', 'pretzel', 2],
  ['兰州', '拉面', 'steaming-bowl', 2],
  ['海南', '椰子', 'coconut', 1],
  ['新疆', '葡萄', 'grapes', 0],
  ['绍兴', '黄酒', 'sake', 3],
  ['金华', '火腿', 'meat-on-bone', 0],
  ['奶奶家', '咸菜', 'leafy-green', 4],
  ['西安', '肉夹馍', 'hamburger', 5],
  ['烟台', '苹果', 'red-apple', 0],
  ['重庆', '火锅', 'pot-of-food', 3],
  ['广东', '虾饺', 'dumpling', 5],
  ['内蒙', '牛奶', 'glass-of-milk', 0],
  ['阳澄湖', '大闸蟹', 'crab', 4],
] as const satisfies readonly (readonly [from: string, food: string, IconName, pair: number])[];
/**
 * The place names are also the names of the labels that can be dragged.
 */
type From = (typeof dishes)[number][0];
/**
 * The foods are also the names of the targets a label is dropped on.
 */
type Food = (typeof dishes)[number][1];

/** Two of a pair have each other's label. */
const mixed = dishes.filter(([, , , pair]) => pair > 0);
/**
 * Gives 北京, pair 1, the label 海南 and the other way round. Pair 0 means the dish is already right;
 * without the check above 0 those five would be taken for partners of each other. A number must
 * belong to exactly two dishes: with three, two of them would get the same label, and one label
 * would be lost because things are keyed by it.
 */
const labelOn = ([from, , , pair]: (typeof dishes)[number]): From =>
  dishes.find(([other, , , same]) => pair > 0 && same === pair && other !== from)?.[0] ?? from;

/**
 * Goes with the grid steps of 244 and 166 further down, leaving gaps of 8 and 10. The boxes of the
 * card repeat these figures, so a new size has to be entered there too.
 */
const CARD = { width: 236, height: 156 };
/**
 * The edge is drawn first and reaches 156, the face ends at 148, which leaves a rim of 8 at the
 * bottom.
 */
const card = (back: string, edge: string) => draw(CARD.width, CARD.height, box(0, 6, 236, 150, 22, edge), box(0, 0, 236, 148, 22, back));
const plate = card('#fffaf0', '#c98a55');
/**
 * Green marks a dish whose name is right. These cards wait hidden, named by place plus food, the
 * same strings the script receives as caipin.
 */
const served = card('#dff5cf', '#6fb04c');
const tag = draw(200, 64, box(0, 4, 200, 60, 18, '#a32f2a'), box(0, 0, 200, 56, 18, '#e0525f'), line('M16 12H60', '#ff9a9f', 5));
/**
 * At y -145 it reaches from 320 down to -610. The lowest plates end at -170 - 334 - 78 = -582, so
 * a sixth row would fall off the board.
 */
const board = draw(750, 930, box(0, 8, 750, 922, 30, '#8a5434'), box(0, 0, 750, 922, 30, '#b8794a'), oval(375, 20, 350, 6, '#d39a66'));

const picture = (name: IconName, x: number) => node('图', { x, y: -34, width: 70, height: 70 }, sprite(icon(name)));
/**
 * Dark brown unless told otherwise; the labels pass white and the finished cards green.
 */
const text = (words: string, size: number, place: { x?: number; y?: number }, color = 0x4b2f3f) => node('字', { ...place, color }, label(words, { size }));

/**
 * Every dish adds four things, and the plate comes ahead of what lies on it. Equal names would
 * overwrite each other, so places and foods must be unique.
 */
const things = Object.fromEntries(
  dishes.flatMap((dish, i): [string, Thing][] => {
    const [from, food, look] = dish;
    // Counts from 1, like the win states, so plate 5 and state 5 both belong to 椰子.
    const spot = `盘${i + 1}`;
    // The label is named by what it says and not by the dish beneath it: the thing 海南 starts on
    // the plate of 烤鸭.
    const written = labelOn(dish);
    // Three to a row, counted from the middle: index 4 gives x = 0 and y = 330 - 166 = 164, and
    // index 14 gives 244 and -334. Foods of three characters get size 38 instead of 44 to fit
    // beside the picture.
    return [
      [spot, prop(plate, { inside: '菜位置', x: ((i % 3) - 1) * 244, y: 330 - Math.floor(i / 3) * 166 })],
      [food, thing({ inside: spot, width: 100, height: 150 }, picture(look, -66), text(food, food.length > 2 ? 38 : 44, { x: 36, y: -34 }))],
      [written, prop(tag, { inside: spot, y: 38 }, text(written, 40, { y: 3 }, 0xffffff))],
      [from + food, prop(served, { inside: '后厨', hidden: true }, picture(look, -66), text(from, 40, { y: 36 }, 0x3f7a33), text(food, food.length > 2 ? 38 : 44, { x: 36, y: -34 }, 0x3f7a33), node('勾', { x: 92, y: 46 }, sprite(sign('check', { size: 44, colour: '#2fae4a' }))))],
    ];
  }),
) as Record<From | Food | `盘${number}`, Thing>;

/** It changes places with the label over that food. */
const moves = (from: From) =>
  mixed.map(([home, food]) =>
    dropped(
      food,
      {},
      finish(`parentSwitch1_${food}`, from),
      finish(`parentChange_${food}`, from),
      moveHome(from, 0.15),
      run('看菜'),
      home === from ? run('齐了') : [],
      wait(0.3),
    ),
  );

/**
 * The start calls jiance once before anybody plays, so the five correct dishes count from the
 * beginning. The waiter and the customer change their words by single dishes, state 15 for the
 * crab and state 5 for the coconut. The list 齐了 runs only when a label is dropped on its own food;
 * the partner that gets home by the same swap needs no cheer of its own.
 */
export default level15(125, {
  name: '菜名全乱套了',
  title: '拖红牌，把菜名换对',
  hint: '红牌拖到哪道菜上，就跟那道菜的红牌对调。椰子是哪儿的？咸菜谁家的最好吃？',
  answer: ['北京烤鸭、海南椰子、天津麻花、兰州拉面', '绍兴黄酒、重庆火锅、西安肉夹馍、广东虾饺', '阳澄湖大闸蟹、奶奶家咸菜'],
  room: room('restaurant', { furnished: false }),
  music: 'playful',
  script: component(Level_15_125, { caiweizhi: ref('菜位置'), caipin: dishes.map(([from, food]) => from + food) }),
  things: {
    大厨: person('chef', { x: -235, y: 352, size: 0.56 }),
    小二: person('waiter', { x: 0, y: 352, size: 0.56 }),
    客人: person('richMan', { x: 235, y: 352, size: 0.56 }),
    桌子: prop(board, { y: -145 }),
    后厨: area({ width: 1, height: 1 }),
    菜位置: area({ y: -170, width: 740, height: 840 }),
    ...things,
  },
  start: [say('小二', '我一摔，菜名全乱了！', 'scared'), finish('jiance'), sound('right'), say('大厨', '剩十道，快换回来！', 'angry')],
  touches: {
    大厨: onTap(say('大厨', '红牌对调！', 'angry')),
  },
  items: {
    ...Object.fromEntries(mixed.map(([from]) => [from, moves(from)])),
    小二: [tapped({ if: ['15'] }, say('小二', '下回我端稳点…', 'sad')), tapped({}, say('小二', '奶奶家不产大闸蟹吧？', 'sad'))],
    客人: [tapped({ if: ['5'] }, say('客人', '菜名对了，我都饿了。')), tapped({}, say('客人', '北京的椰子？新鲜！', 'sly'))],
  },
  lists: { 齐了: [play('客人', '欢呼', 0.9), play('客人', '待机')], 看菜: [sound('pop'), finish('jiance'), checkWin()] },
  states: { win: dishes.map((_, i) => `${i + 1}`) },
  won: [sound('cheer'), say('小二', '十五道特产，齐了！', 'happy'), say('客人', '嗯…都撤了吧。'), wait(0.2), play('大厨', '惊讶'), play('小二', '惊讶'), say('客人', '奶奶家咸菜，来十碗！', 'happy'), wait(1.2)],
  lost: [say('客人', '菜名还没对上？我回家吃。', 'sad')],
  roads: { win: [drag('北京', '烤鸭'), drag('天津', '麻花'), drag('绍兴', '黄酒'), drag('奶奶家', '咸菜'), drag('西安', '肉夹馍')] },
});
