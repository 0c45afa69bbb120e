/*
 * Has the player hold a boy back from a figure collection by dragging things into the gap between
 * two rooms. Each of four things becomes a door that he breaks, and together they set states 1 to
 * 8, which unlock the winning report card. Two shared step builders play the outcomes: one ends
 * with a broken door and the game going on, the other with the boy inside and the level lost. The
 * carton and the web each give one warning before they lose.
 */
import type { Mood } from '../../src/engine/audio/recipes';
import { Level_15_187 } from '../../src/script/game/Game_15/Level_15_187';
import type { FigureRecord } from '../art/figure';
import { worktop } from '../art/furniture';
import { icon } from '../art/icons';
import { lighter } from '../art/palette';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, faint, line, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, byName, drag, dropped, finish, hide, level15, lose, moveBy, moveTo, onTap, person, play, prop, put, putInto,
  quake, say, shake, show, sound, wait, win,
} from '../kit/level';

// Two rooms and a gap in the wall between them

const GAP = 330;
/**
 * The second room is painted over the first from GAP to the right edge, 420 being 750 - 330. The
 * dividing wall stops at 500, which leaves the opening below it. Props count x from the centre, so
 * GAP becomes 330 - 375 = -45, the x of the bricks and of the door places; move them together.
 */
const flat = draw(
  750,
  1250,
  place(room('livingRoom', { furnished: false, accent: '#e0353f', seed: 4 }), 0, 0),
  box(GAP, 0, 420, 1250, 0, '#e7dcfb'),
  box(GAP, 780, 420, 470, 0, '#c9a27c'),
  box(GAP, 766, 420, 16, 0, '#ffffff'),
  box(GAP - 24, 0, 48, 500, 0, '#fff3df'),
  box(GAP - 24, 490, 48, 14, 0, '#d9c4a0'),
);
/**
 * As wide as the wall in the backdrop. Odd rows start at 4 and even rows at -14, so the joints are
 * staggered. The two copies stand 150 apart, exactly one picture height, and meet without a gap.
 */
const bricks = draw(
  48,
  150,
  box(0, 0, 48, 150, 0, '#d9c4a0'),
  [4, 40, 76, 112].map((y, i) => [
    box(i % 2 ? 4 : -14, y, 28, 32, 4, '#f0dcb8'),
    box(i % 2 ? 36 : 18, y, 28, 32, 4, '#f0dcb8'),
  ]),
);
const shelf = draw(300, 30, box(0, 0, 300, 20, 6, '#b287d8'), box(0, 14, 300, 12, 4, '#8b62bf'));
const curtain = draw(
  150,
  430,
  faint(0.85, box(0, 0, 150, 430, 6, '#ff9fbd')),
  [18, 48, 78, 108, 138].map((x) => line(`M${x} 4V426`, '#ff7fa8', 6)),
);

/** A door out of anything. */
const doorOf = (colour: string, ...drawing: string[]): Picture =>
  draw(130, 430, box(0, 0, 130, 430, 10, colour), box(10, 10, 110, 410, 8, lighter(colour, 0.35)), drawing);
/**
 * Four copies of a picture, 100 apart, as a pattern for one door. The x centres them on the door's
 * width of 130: a width of 90 starts at 20, the homework's 74 at 28.
 */
const wall = (picture: Picture, width = 90) =>
  [34, 134, 234, 334].map((y) => place(picture, (130 - width) / 2, y - 6, { width }));
const cracks = draw(
  150,
  300,
  path('M70 0L96 70L60 110L110 190L66 300L84 196L34 120L66 70z', '#3b2f4a'),
  line('M60 110L10 90M110 190L146 176M34 120L4 160', '#3b2f4a', 7),
);
const homework = draw(
  110,
  130,
  box(4, 4, 106, 126, 8, '#ffffff'),
  box(0, 0, 100, 126, 8, '#43b96b'),
  box(16, 26, 68, 34, 4, '#ffffff'),
);
/**
 * The space between the rules at y 20 and y 96 is left for the subject and mark, which are a label
 * node on the prop.
 */
const report = draw(
  100,
  130,
  box(3, 5, 97, 125, 6, '#3a1f4d2b'),
  box(0, 0, 97, 125, 6, '#ffffff'),
  line('M14 20h70M14 96h70M14 110h50', '#b9b3c8', 5),
);
const tablet = draw(
  130,
  100,
  box(0, 0, 130, 100, 14, '#3a3350'),
  box(8, 8, 114, 84, 8, '#6b6580'),
  place(icon('low-battery'), 41, 26, { width: 48 }),
);
/**
 * Shared by the door pattern, the carton on the desk and its hidden twin, so the swap after the
 * first drop does not show.
 */
const carton = icon('package');
const web = icon('spider-web');

/**
 * The keys are also the names of the door props, which byName creates hidden inside 门列表. The first
 * four are doors he has to break down; the last two belong to the losing drops.
 */
const doors = {
  作业门: doorOf('#43b96b', ...wall(homework, 74)),
  青菜门: doorOf('#8fce6a', ...wall(icon('broccoli'))),
  平板门: doorOf('#7d8aa8', ...wall(tablet)),
  钢琴门: doorOf('#b287d8', ...wall(icon('musical-keyboard'))),
  纸壳门: doorOf('#d9a05f', ...wall(carton)),
  蛛网门: doorOf('#b9c3d6', ...wall(web)),
} as const;
/**
 * Taken from the table, so a door name that is not in it fails to compile in blocked and brokenBy.
 */
type Door = keyof typeof doors;
/**
 * Used for the boy at the gap and for 进来了, the copy that replaces him indoors, both at size 1.5,
 * so the exchange looks like one person.
 */
const boy: FigureRecord = { look: 'fatBoy', hat: 'crown', mood: 'sly' };

/** The door stands for a moment; then he is through. */
const blocked = <const I extends string, const D extends Door>(item: I, door: D, line: string, mood: Mood) => [
  hide(item),
  putInto(door, '门摆放'),
  show(door),
  finish('yidong'),
  sound('thud'),
  say('baojun', line, mood),
  sound('crash'),
  show('打破门'),
  quake(0.3, 1),
];
/** He is in. */
const brokenBy = <const I extends string, const D extends Door>(item: I, door: D, line: string) => [
  finish('lastNode', item),
  hide(item),
  putInto(door, '门摆放'),
  show(door),
  finish('yidong'),
  say('baojun', line, 'happy'),
  finish('poqiang'),
  sound('crash'),
  hide('baojun', 'baojun胳膊'),
  hide(door),
  show('进来了'),
  moveTo('进来了', { x: 15, y: -230 }, 0.3),
  lose(),
];
/**
 * A duration of 0 makes this a jump, from his starting x of -245 to 5. It is the one step by which
 * the two entries for the carton, and likewise for the web, differ.
 */
const inTheRoom = moveBy('baojun', { x: 250 }, 0);
/**
 * Gives the winning road its first four drags. These drops test no state, so this order is one of
 * several that work; the report card has to come after all four.
 */
const items = ['作业本', '青菜', '平板', '钢琴'] as const;

/**
 * Each blocking item adds two states, for example 3 and 4 for the broccoli, and the hints are
 * keyed by the odd one. The report card and the figure 手办 wait for the same eight states but end
 * in opposite ways, a win and a loss. Before that, both just get a refusal from the sister. The
 * revival lists undo what a loss changed: 进来了 is hidden and returned to x -160, and the boy and
 * the collection are shown again. 普通复活 also puts the second carton and web back on the desk.
 */
export default level15(187, {
  name: '守住我的手办',
  title: '熊孩子来了！堵住门，保住手办',
  hint: [
    ['1', '把作业本拖到门口，堵住他！'],
    ['3', '熊孩子最讨厌吃青菜。'],
    ['5', '没电的平板，也能挡一会儿。'],
    ['7', '搬出钢琴，他一听练琴就腿软。'],
    ['9', '门都破了！把成绩单拖给他。手办千万别给！'],
  ],
  answer: ['作业本、青菜、平板、钢琴都拖到门口', '最后把成绩单拖给他', '纸箱和蜘蛛网挡不住'],
  room: flat,
  music: 'playful',
  script: component(Level_15_187),
  things: {
    墙0: prop(bricks, { x: -45, y: 45 }),
    墙1: prop(bricks, { x: -45, y: 195 }),
    搁板: prop(shelf, { x: 190, y: 280 }),
    手办: prop(icon('ninja'), { x: 100, y: 340, width: 96 }),
    手办二: prop(icon('robot'), { x: 195, y: 340, width: 92 }),
    手办三: prop(icon('t-rex'), { x: 290, y: 340, width: 96 }),
    baojun: person(boy, { x: -245, y: -235, size: 1.5 }),
    baojun胳膊: area({ x: -180, y: -235, width: 10, height: 10 }),
    遮盖暴君: prop(curtain, { x: -70, y: -200, width: 70, height: 430, anchorX: 1 }),
    暴君SayNode: area({ x: -245, y: -60, width: 10, height: 10 }),
    第一道门计数: area({ width: 10, height: 10 }),
    门列表: area({ x: -45, y: -230, width: 10, height: 10 }),
    门摆放: area({ x: -45, y: -230, width: 10, height: 10 }),
    ...byName(Object.keys(doors) as Door[], (door) => prop(doors[door], { inside: '门列表', hidden: true })),
    打破门: prop(cracks, { x: -55, y: -220, hidden: true }),
    门口: area({ x: -90, y: -220, width: 260, height: 470 }),
    姐姐: person({ look: 'schoolgirl', wear: 'hoodie' }, { x: 235, y: -140, size: 1.05 }),
    进来了: person(boy, { x: -160, y: -230, size: 1.5, hidden: true, plays: '欢呼' }),
    妈妈: person('mum', { x: -460, y: -200, size: 1.1, hidden: true }),
    书桌: prop(worktop({ colour: '#b5764a', top: '#f2d0a8' }), { y: -505 }),
    作业本: prop(homework, { x: -325, y: -445, width: 84 }),
    青菜: prop(icon('broccoli'), { x: -232, y: -445, width: 96 }),
    平板: prop(tablet, { x: -135, y: -445, width: 98 }),
    钢琴: prop(icon('musical-keyboard'), { x: -35, y: -445, width: 98 }),
    大纸箱: prop(carton, { x: 65, y: -445, width: 98 }),
    纸箱: prop(carton, { x: 65, y: -445, width: 98, hidden: true }),
    老蛛网: prop(web, { x: 165, y: -445, width: 92 }),
    蛛网: prop(web, { x: 165, y: -445, width: 92, hidden: true }),
    成绩单: prop(
      report,
      { x: 290, y: -445, width: 92 },
      node('字', { y: 2 }, label('数学\n38', { size: 28, color: 0xe0352f })),
    ),
  },
  start: [
    play('baojun', '欢呼'),
    say('baojun', '姐姐！我要玩你的手办！', 'happy'),
    play('baojun', '待机'),
    say('姐姐', '熊孩子来了！快堵门！', 'scared'),
  ],
  touches: {
    姐姐: onTap(say('姐姐', '桌上的东西，拖去堵门！')),
    门口: onTap(sound('knock'), say('baojun', '让我进去！我就摸一下！', 'sly')),
    手办二: onTap(shake('手办二', 0.3, 8), say('姐姐', '别碰！攒了半年才买的！', 'scared')),
    手办三: onTap(shake('手办三', 0.3, 8), say('姐姐', '限量款！全球就一百个！', 'scared')),
  },
  items: {
    作业本: dropped(
      '门口',
      { adds: ['1', '2'] },
      blocked('作业本', '作业门', '作业？！我…我撕！', 'angry'),
      say('姐姐', '破了！再来一扇！', 'scared'),
    ),
    青菜: dropped(
      '门口',
      { adds: ['3', '4'] },
      blocked('青菜', '青菜门', '青菜？呕…我闭眼吃！', 'sad'),
      say('姐姐', '他居然吃完了？！', 'surprised'),
    ),
    平板: dropped(
      '门口',
      { adds: ['5', '6'] },
      blocked('平板', '平板门', '动画片！…怎么没电了？', 'sad'),
      say('姐姐', '他生气了！快快快！', 'scared'),
    ),
    钢琴: dropped(
      '门口',
      { adds: ['7', '8'] },
      blocked('钢琴', '钢琴门', '又练琴？我用脚弹！', 'angry'),
      say('姐姐', '钢琴都破了？他最怕啥？', 'scared'),
    ),
    成绩单: [
      dropped(
        '门口',
        { if: ['1', '2', '3', '4', '5', '6', '7', '8'], adds: ['9'] },
        hide('成绩单'),
        say('姐姐', '弟弟，期末考了几分？', 'sly'),
        win(),
      ),
      dropped('门口', {}, say('姐姐', '这是大招！门全破了再用。', 'sly')),
    ],
    手办: [
      dropped(
        '门口',
        { if: ['1', '2', '3', '4', '5', '6', '7', '8'] },
        hide('手办'),
        say('baojun', '谢谢姐姐！另外两个呢？', 'happy'),
        hide('baojun'),
        show('进来了'),
        moveTo('进来了', { x: 15, y: -230 }, 0.3),
        lose(),
      ),
      dropped('门口', {}, say('姐姐', '不给！一个都不给！', 'angry')),
    ],
    大纸箱: dropped('门口', {}, hide('大纸箱'), show('纸箱'), say('姐姐', '纸的？他打个喷嚏就倒！')),
    纸箱: [
      dropped('门口', { unless: ['1', '3', '5', '7'] }, inTheRoom, brokenBy('纸箱', '纸壳门', '阿嚏！…咦，门呢？')),
      dropped('门口', {}, brokenBy('纸箱', '纸壳门', '阿嚏！…咦，门呢？')),
    ],
    老蛛网: dropped('门口', {}, hide('老蛛网'), show('蛛网'), say('姐姐', '蜘蛛网只能挡苍蝇！')),
    蛛网: [
      dropped('门口', { unless: ['1', '3', '5', '7'] }, inTheRoom, brokenBy('蛛网', '蛛网门', '哇！棉花糖！')),
      dropped('门口', {}, brokenBy('蛛网', '蛛网门', '哇！棉花糖！')),
    ],
  },
  lists: {
    普通复活: [
      hide('进来了'),
      put('进来了', { x: -160, y: -230 }),
      put('纸箱', { x: 65, y: -445 }),
      put('蛛网', { x: 165, y: -445 }),
      show('baojun', 'baojun胳膊', '手办', '手办二', '手办三'),
    ],
    砸门复活: [hide('进来了'), put('进来了', { x: -160, y: -230 }), show('baojun', '手办', '手办二', '手办三')],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9'] },
  won: [
    play('baojun', '惊讶'),
    sound('gasp'),
    wait(0.6),
    say('baojun', '妈！我们快回家吧！', 'scared'),
    play('baojun', '跑'),
    moveBy('baojun', { x: -480 }, 0.7),
    play('姐姐', '欢呼'),
    say('姐姐', '手办保住了！', 'happy'),
    play('姐姐', '待机'),
    show('妈妈'),
    sound('door'),
    moveTo('妈妈', { x: -160, y: -200 }, 0.5),
    say('妈妈', '成绩单掉了。38分是你的？', 'angry'),
    play('姐姐', '惊讶'),
    wait(1),
  ],
  lost: [
    sound('crash'),
    hide('手办', '手办二', '手办三'),
    play('姐姐', '哭'),
    say('进来了', '姐姐，它的头能拔下来！', 'happy'),
    say('姐姐', '那是限量款啊——', 'sad'),
    wait(0.4),
  ],
  revived: [say('姐姐', '幸好是做梦！快堵门！', 'scared')],
  roads: {
    win: [...items.map((item) => drag(item, '门口')), drag('成绩单', '门口')],
    lose: [drag('作业本', '门口'), drag('大纸箱', '门口'), drag('纸箱', '门口')],
  },
});
