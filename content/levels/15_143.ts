/*
 * Builds a dinner level in which twelve foods are shared out between a wolf and a sheep, the
 * moonlit window is covered and the wilted flower is watered. Two menus decide who gets which
 * food, and the drop rules are generated from them. These deeds make up the fourteen win states,
 * but the level is won only by the upward swipe on the ring box, which a separate list brings in.
 * The kebab stands outside this: serving it brings a warning first and then the loss. In the
 * closing scene the guests are exchanged for hidden doubles in the same clothes.
 */
import { Level_15_143 } from '../../src/script/game/Game_15/Level_15_143';
import { clothTable, counter, window } from '../art/furniture';
import { wateringCan } from '../art/garden';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { plate } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { component } from '../kit';
import {
  drag, dropped, finish, hide, level15, lift, lose, meanwhile, moveHome, moveTo, onSwipe, onTake, onTap, person, play, popUp, prop,
  reach, risky, say, scaleTo, shake, show, sound, swipe, tap, tapped, tell, touchable, wait, WARNED, win, type Acts,
} from '../kit/level';

const vase = draw(
  60,
  90,
  path('M16 4H44L40 26Q62 44 54 74Q48 88 30 88Q12 88 6 74Q-2 44 20 26Z', '#8fc7f5'),
  box(12, 0, 36, 9, 4, '#5f9fdc'),
);
/**
 * Draws the pair in a frame 340 wide; width is that of one half. At 44 the halves start at 4 and
 * 292, with floor(44 / 34) = 1 fold each, and the window stays open. At 166 they start at 4 and
 * 170, so they just meet, with four folds each. A larger width would make them overlap.
 */
const curtains = (width: number) =>
  draw(
    340,
    340,
    [4, 336 - width].map((x) => [
      box(x, 8, width, 326, 10, '#b8355a'),
      Array.from({ length: Math.floor(width / 34) }, (_, i) => line(`M${x + 22 + i * 34} 20V322`, '#982646', 7)),
    ]),
    box(0, 0, 340, 14, 7, '#8a5340'),
  );
/**
 * The two seeds on each piece are set off sideways by their height: 20 % 3 = 2 gives 8 and 34 % 3
 * = 1 gives 4, so they do not sit in one column.
 */
const kebab = draw(
  150,
  80,
  place(plate({ width: 150 }), 0, 28),
  line('M6 30H144', '#c99a5c', 7),
  [20, 50, 80].map((x, i) => [
    box(x, 10, 26, 40, 9, i === 1 ? '#c9744a' : '#a5532f'),
    [20, 34].map((y) => disc(x + 9 + (y % 3) * 4, y, 3, '#f8554b')),
  ]),
);
/**
 * The arrow above the box shows the way to swipe; it has to agree with the direction 'Top' in the
 * touch rule of 上滑胳膊.
 */
const ringBox = draw(
  130,
  190,
  path('M65 0L104 46H80V84H50V46H26Z', '#ffd12f'),
  box(24, 112, 82, 70, 14, '#c5283d'),
  box(24, 112, 82, 24, 10, '#e4405a'),
  disc(65, 146, 17, '#ffd45c'),
  disc(65, 146, 10, '#c5283d'),
  path('M65 108L78 122L65 136L52 122Z', '#bdeaff'),
);

/**
 * Shared by 狼 and 真羊, who also stand at the same spot in the same size. Swapping one for the other
 * therefore changes only the head.
 */
const gentleman = { wear: 'suit', colour: '#46406f', second: '#f8394b', voice: 'man' } as const;
/**
 * Likewise shared by 羊 and 真狼; a change of clothes made here reaches both.
 */
const lady = { look: 'woman', wear: 'evening', colour: '#f28ab2' } as const;

/** What lies on the buffet, by who says that he likes it. */
const meat = {
  牛排: 'cut-of-meat',
  鸡腿: 'poultry-leg',
  大肉: 'meat-on-bone',
  培根: 'bacon',
  大虾: 'fried-shrimp',
  火鸡: 'turkey',
} as const satisfies Record<string, IconName>;
/**
 * The order matters here as in the other menu: a food's position decides where it comes to lie on
 * the plate.
 */
const greens = {
  白菜: 'leafy-green',
  胡萝卜: 'carrot',
  沙拉: 'green-salad',
  西兰花: 'broccoli',
  玉米: 'ear-of-corn',
  青草: 'herb',
} as const satisfies Record<string, IconName>;
type Food = keyof typeof meat | keyof typeof greens;
/**
 * The menus have no key in common, so nothing is overwritten and the served list finds its twelve
 * icons here.
 */
const foods = { ...meat, ...greens };
/** As they come on the buffet, back row first. */
const served = ['胡萝卜', '牛排', '青草', '大虾', '玉米', '鸡腿', '大肉', '白菜', '培根', '西兰花', '火鸡', '沙拉'] as const;

/**
 * x must match the x of the plate of the same guest in things, because the served food is placed
 * around it. slip is what the guest says when offered the other's food.
 */
const guests = {
  狼: { plate: '狼的盘子', x: -195, slip: '咳，我只吃肉！' },
  羊: { plate: '羊的盘子', x: 195, slip: '咳，我吃素的！' },
} as const;
type Guest = keyof typeof guests;
/**
 * Extra lines given to a food may be spoken by the two guests only, and may neither need nor add
 * states.
 */
type Said = Acts<'狼' | '羊', never, never>;

/** The script counts all that was reached: a warning that was heeded must not be among it. */
const done = [lift(WARNED), finish('updateGame')];

/** The right plate fills, also when he himself is fed; at the wrong one somebody nearly forgets himself. */
const servedTo = <const F extends Food>(food: F, nth: number, guest: Guest, ...acts: Said[]) => {
  // The guest who does not want this food. Both his plate and he himself get the rule for a wrong
  // drop.
  const other = guest === '狼' ? '羊' : '狼';
  // Renamed to his, as place and plate are already the names of imported functions.
  const { plate: his, x } = guests[guest];
  // Six foods fill two rows of three: (nth % 3) * 40 - 40 gives -40, 0 or 40, and the first three
  // lie at -182, the rest at -150. 牛排, number 0 for the wolf, goes to -195 - 40 = -235; 西兰花,
  // number 3 for the sheep, goes to 195 - 40 = 155 in the second row. A seventh food would fall on
  // the fourth. A wrong drop costs nothing: the guest shows delight, the food goes home and he
  // excuses himself.
  return [
    ...[his, guest].map((place) =>
      dropped<typeof place, F | typeof WARNED, F | Guest>(
        place,
        { adds: [food] },
        finish('setClick_false', food),
        sound('pop'),
        meanwhile(scaleTo(food, 0.62, 0.2)),
        moveTo(food, { x: x + (nth % 3) * 40 - 40, y: nth < 3 ? -182 : -150 }, 0.2),
        done,
        acts,
      ),
    ),
    ...[guests[other].plate, other].map((place) =>
      dropped<typeof place, never, F | Guest>(
        place,
        {},
        play(other, '喜欢', 0.7),
        moveHome(food),
        play(other, '待机'),
        say(other, guests[other].slip, 'scared'),
      ),
    ),
  ];
};
/**
 * Makes the rules for a whole menu. i starts at 0 for each menu, which servedTo relies on for the
 * places on the plate. Foods without an entry in words get an empty list of extra acts.
 */
const rules = (menu: object, guest: Guest, words: Partial<Record<Food, Said>>) =>
  Object.fromEntries(
    (Object.keys(menu) as Food[]).map((food, i) => [food, servedTo(food, i, guest, words[food] ?? [])]),
  );

/**
 * The window turns off its own touch first, so its acts cannot run a second time. Throwing the
 * kebab out of it hides the kebab without adding a state, so this is allowed but not needed to
 * win. The lose road serves the kebab at two different plates: the warning holds for both, and the
 * second serving loses. Reviving puts the kebab back, as it may have been left on a plate.
 */
export default level15(143, {
  name: '狼和羊约会',
  title: '肉给狼，菜给羊，促成好姻缘',
  hint: '十二样菜分到两个盘子里。狼见了月亮会嚎，拉上窗帘；花蔫了，浇点水。羊肉串可千万别端！',
  answer: ['一个吃肉，一个吃草，', '月亮一露脸，狼就藏不住！'],
  room: room('restaurant', { time: 'night' }),
  music: 'elegant',
  data: { downTimeNum: 150 },
  script: component(Level_15_143),
  things: {
    窗户: prop(window({ width: 320, height: 330, sky: 'night' }), { x: 212, y: 265 }),
    满月: prop(icon('full-moon'), { x: 268, y: 358, width: 92 }),
    开着的窗帘: prop(curtains(44), { x: 212, y: 270 }),
    窗帘: prop(curtains(166), { x: 212, y: 270, hidden: true }),
    狼: person({ ...gentleman, head: 'wolf' }, { x: -200, y: -60, size: 0.95 }),
    羊: person({ ...lady, head: 'sheep' }, { x: 200, y: -60, size: 0.95 }),
    真羊: person({ ...gentleman, head: 'sheep' }, { x: -200, y: -60, size: 0.95, hidden: true }),
    真狼: person({ ...lady, head: 'wolf' }, { x: 200, y: -60, size: 0.95, hidden: true }),
    桌子: prop(clothTable({ width: 690, height: 200, colour: '#fff3e2' }), { x: 0, y: -275 }),
    狼的盘子: prop(plate({ width: 190 }), { x: -195, y: -185 }),
    羊的盘子: prop(plate({ width: 190 }), { x: 195, y: -185 }),
    蔫花: prop(icon('wilted-flower'), { x: 0, y: -70, width: 100 }),
    玫瑰: prop(icon('rose'), { x: 0, y: -60, width: 110, hidden: true }),
    花瓶: prop(vase, { x: 0, y: -155, width: 56 }),
    上滑胳膊: prop(ringBox, { x: -90, y: -190, width: 110, hidden: true }),
    戒指: prop(icon('ring'), { x: -85, y: -132, width: 90, hidden: true }),
    后台: prop(counter({ width: 740, height: 120, colour: '#d98a5c' }), { x: 0, y: -460 }),
    前台: prop(counter({ width: 740, height: 100, colour: '#c9744a' }), { x: 0, y: -580 }),
    ...Object.fromEntries(
      served.map((food, i) => {
        // Six to a row: 白菜 has index 7 and so gets column 1, row 1.
        const [column, row] = [i % 6, Math.floor(i / 6)];
        // Columns are 96 apart from -315 on, so the sixth ends up at 165 and the right end stays
        // free for 水壶 and 羊肉串. 白菜 comes to 96 - 315 = -219 in the front row at -515.
        return [food, prop(icon(foods[food]), { x: column * 96 - 315, y: row ? -515 : -385, width: 88 })];
      }),
    ),
    水壶: prop(wateringCan, { x: 300, y: -385, width: 110 }),
    羊肉串: prop(kebab, { x: 290, y: -508, width: 130, angle: 12 }),
  },
  lists: {
    解锁上滑胳膊: [tell('狼先生的手在桌下发抖…'), wait(1), popUp('上滑胳膊')],
  },
  start: [say('狼', '我是狼，只吃肉！', 'sly'), say('羊', '人家是小绵羊～', 'happy')],
  touches: {
    窗户: onTake(
      touchable('窗户', false),
      sound('slide'),
      hide('满月'),
      show('窗帘'),
      reach('窗户'),
      done,
      say('狼', '呼…不用嚎了，谢谢。', 'surprised'),
    ),
    上滑胳膊: onSwipe('Top', 60, sound('magic'), win()),
    羊: onTap(say('羊', '嗷…咳，咩～', 'happy')),
  },
  items: {
    狼: [
      tapped({ if: ['窗户'] }, say('狼', '我一顿能吃一头牛…呕。', 'sad')),
      tapped({}, say('狼', '月亮这么圆…我得嚎一声？', 'scared')),
    ],
    ...rules(meat, '狼', { 牛排: say('狼', '真…真香…呕…', 'sad') }),
    ...rules(greens, '羊', { 青草: say('羊', '好…清淡哦…', 'sad') }),
    水壶: dropped(
      '蔫花',
      { adds: ['浇花'] },
      sound('splash'),
      shake('水壶', 0.4, 14),
      hide('蔫花', '水壶'),
      popUp('玫瑰'),
      done,
    ),
    羊肉串: [
      ...risky('羊肉串', '狼的盘子', ['狼', '羊肉串？当着她的面？！'], lose()),
      ...risky('羊肉串', '羊的盘子', ['狼', '给羊吃羊肉？！'], lose()),
      dropped('狼', {}, moveHome('羊肉串'), say('狼', '我…我减肥！', 'scared')),
      dropped('羊', {}, moveHome('羊肉串'), say('羊', '咩？这串儿…好眼熟。', 'surprised')),
      dropped('窗户', {}, sound('fall'), hide('羊肉串'), say('羊', '咦，什么飞出去了？', 'surprised')),
    ],
  },
  states: { win: [...served, '窗户', '浇花'], other: [WARNED] },
  won: [
    hide('上滑胳膊'),
    popUp('戒指'),
    say('狼', '嫁给我吧！', 'happy'),
    play('羊', '害羞', 0.8),
    say('羊', '其实，我是…', 'scared'),
    sound('boing'),
    hide('羊'),
    show('真狼'),
    say('真狼', '一匹狼！', 'sly'),
    play('狼', '惊讶', 0.9),
    say('狼', '好巧，其实我是…', 'scared'),
    sound('boing'),
    hide('狼'),
    show('真羊'),
    say('真羊', '一只羊…', 'sad'),
    play('真狼', '喜欢'),
    play('真羊', '发抖', 1.6),
  ],
  lost: [sound('gasp'), say('羊', '那是我二舅！', 'sad'), play('羊', '哭'), play('狼', '惊讶', 1.4)],
  revived: [moveHome('羊肉串'), play('羊', '待机'), play('狼', '待机'), say('狼', '羊肉串谁也别端，扔了吧！', 'scared')],
  roads: {
    win: [
      ...Object.keys(meat).map((food) => drag(food, '狼的盘子')),
      ...Object.keys(greens).map((food) => drag(food, '羊的盘子')),
      tap('窗户'),
      drag('水壶', '蔫花'),
      swipe('上滑胳膊', 0, 90),
    ],
    lose: [drag('牛排', '羊的盘子'), drag('羊肉串', '羊的盘子'), drag('羊肉串', '狼的盘子')],
  },
});
