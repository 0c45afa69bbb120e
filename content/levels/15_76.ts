/*
 * Lays out a level in which eight closed doors are opened by different gestures, so that a
 * delivery can reach a man who will not leave his bed. A touch or a drop removes whatever bars a
 * door, `opened` swaps the shut picture for the open one, and the door's digit is recorded as a
 * state: by `reach` after a touch, by `adds` after a drop. `checkWin` closes each of these chains.
 * The digits in DOORS are also the win states, so pictures, locks and ending hang on one list.
 */
import { Level_15_76 } from '../../src/script/game/Game_15/Level_15_76';
import { bed } from '../art/furniture';
import { icon } from '../art/icons';
import { darker } from '../art/palette';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  byName, checkWin, drag, dropped, freely, goOn, hide, level15, lose, meanwhile, moveHome, moveTo, onKnocks, onPress,
  onRelease, onSwipe, onTap, onTouch, person, play, popUp, prop, put, reach, risky, say, shake, show, sound, step,
  swipe, tap, turnTo, wait, WARNED, type Acts, type Thing,
} from '../kit/level';

/**
 * Shared by the sleeve, the fist and the foot, so the loose limbs keep one tone.
 */
const SKIN = '#ffd7c2';
/**
 * Serves both 臂1 and 臂2, hidden until the fist is pressed. They start at 46 by 422 and 39 by 383,
 * and `rests` gets the same numbers on release. Change a size in `things` and its `rests` call
 * must follow, or the arm comes back at another length.
 */
const sleeve = draw(40, 300, box(4, 0, 32, 300, 16, SKIN), box(2, 0, 36, 90, 16, '#7fb2ee'));
/**
 * Used at 117 by 524, the size `rests` restores. With anchorY 1 it hangs from its top edge, so a
 * change of height moves the far end and not the end at the body.
 */
const leg = draw(50, 300, box(4, 0, 42, 300, 20, '#7fb2ee'));
/** How the long one lies beside him. */
const resting = draw(128, 44, box(0, 2, 124, 40, 20, '#86c1f9'), box(100, 2, 16, 40, 6, '#f4f8ff'));
/**
 * Two discs of one radius, the paler 4 higher, leave a rim of shade below. `revived` puts the fist
 * back at 20, -135, its starting place in `things`, so the two must change together.
 */
const fist = draw(84, 84, disc(42, 44, 34, '#f0b79c'), disc(42, 40, 34, SKIN), line('M28 34V50M42 30V50M56 34V50', '#e39f84', 5));
const foot = draw(110, 70, oval(56, 42, 50, 24, '#f0b79c'), oval(54, 36, 50, 24, SKIN), [16, 32, 48, 64].map((x, i) => disc(x, 18 + i, 9, SKIN)));

/** Eight doors in two rows lie between him and his dinner. */
const DOORS = ['1', '2', '3', '4', '5', '6', '7', '8'] as const;
/**
 * Ties the digit in a thing's name to the digit kept as a state. `lock` and `opened` accept
 * nothing else, so a ninth door fails to compile until DOORS has it.
 */
type Door = (typeof DOORS)[number];
/**
 * Read by position alongside DOORS, so it needs eight entries or more. The `!` in `doorOf`
 * silences the compiler, and a shorter list would hand `shut` an undefined colour.
 */
const COLOURS = ['#e0784f', '#5b8fd6', '#7a6fc0', '#4fa88a', '#d65f7f', '#c99a3c', '#6a7f9a', '#9a6548'];
/**
 * Takes a zero-based index, one less than the digit on the door. Four columns 178 apart are
 * centred on x 0: index 0 gives -1.5 * 178 = -267, and index 6, door 7, gives 89 in the lower row.
 * `lock` subtracts the one itself, while the dog and the 没锁 sign pass 5 and 7 for doors 6 and 8.
 */
const at = (i: number) => ({ x: ((i % 4) - 1.5) * 178, y: i < 4 ? 330 : 80 });
/**
 * Frame and panels are darkened from the one colour given. The inner box ends at 9 + 211 = 220,
 * the bottom edge, so the frame shows at the top and sides but not along the floor.
 */
const shut = (colour: string) =>
  draw(150, 220, box(0, 0, 150, 220, 10, darker(colour, 0.35)), box(9, 9, 132, 211, 6, colour), box(24, 24, 102, 60, 6, darker(colour, 0.12)), box(24, 150, 102, 56, 6, darker(colour, 0.12)));
const ajar = draw(150, 220, box(0, 0, 150, 220, 10, '#5c4a66'), box(9, 9, 132, 211, 6, '#fff0c4'), box(9, 9, 26, 211, 4, '#b8874f'));
/**
 * `slice(1)` drops the leading 门 and leaves the digit for the label: 门3 shows 3. A longer prefix
 * would need a longer cut.
 */
const doorOf = (name: `门${Door}`, i: number) => prop(shut(COLOURS[i]!), at(i), node('号', { y: 78, color: 0xffffff }, label(name.slice(1), { size: 34 })));

/**
 * `fill="none"` leaves the ring open, so the door shows between the spokes. Half the stroke lies
 * outside the radius: 38 + 6.5 = 44.5, which still fits the 50 available.
 */
const valve = draw(100, 100, '<circle cx="50" cy="50" r="38" fill="none" stroke="#d63a45" stroke-width="13"/>', line('M50 14V86M14 50H86', '#d63a45', 10), disc(50, 50, 13, '#ffc83d'));
const scanner = draw(100, 90, box(0, 0, 100, 90, 14, '#2c3350'), box(8, 8, 84, 74, 8, '#3fe0c0'), place(icon('footprints'), 22, 17, { width: 56 }));
/**
 * The knob sits at the left end, which suits the swipe to the right that opens it.
 */
const bolt = draw(110, 40, box(0, 10, 110, 20, 8, '#8a92aa'), disc(24, 20, 17, '#5c6480'));
const keypad = draw(80, 96, box(0, 0, 80, 96, 10, '#3b3550'), [0, 1, 2].map((row) => [0, 1, 2].map((column) => disc(18 + column * 22, 22 + row * 26, 8, '#bfe9ff'))));
const web = icon('spider-web');

/**
 * Hangs a lock 12 below the middle of its door. For door 5 the index is 4, so x is -267 and y is
 * 80 - 12 = 68.
 */
const lock = (picture: Picture, door: Door, width = 84) => {
  const { x, y } = at(Number(door) - 1);
  return prop(picture, { x, y: y - 12, width });
};
/** The lock is gone, and the door stands open. */
const opened = <const L extends string>(name: L, door: Door, ...acts: Acts<N, never, never>[]) => [
  hide(name),
  acts,
  sound('door'),
  hide(`门${door}`),
  popUp(`开${door}`),
];
/**
 * The things that extra acts handed to `opened` may name. An act on anything else there needs its
 * name added here first.
 */
type N = '懒哥' | '看门狗' | '骨头' | '钥匙';

/** What the other limb is for. */
const tooFar = <const H extends '拉手' | '拉脚', const T extends string>(limb: H, thing: T, why: string) =>
  dropped<T, never, H | T | '懒哥'>(thing, {}, moveHome(limb, 0), say('懒哥', why));

/** Let go of, a limb is as long as it was. */
const rests = <const L extends '拉长' | '臂1' | '臂2'>(limb: L, w: number, h: number) => [hide(limb), turnTo(limb, 0, 0), step({ type: 'setSize', node: limb, value: { w, h } })];

/**
 * Fist and foot go home after use instead of vanishing, so their drops on the valve and the
 * scanner carry `unless`, which keeps a door from opening twice. Key and bone are hidden once used
 * and do without it. `lacks` leaves the right arm, forearm, hand and foot off the man, because
 * separate props play those parts. The milk goes through `risky`, with WARNED among the states:
 * the losing road drags it twice, the first time for the warning.
 */
export default level15(76, {
  name: '懒人不下床',
  title: '不下床，打开八道门拿外卖',
  hint: '手脚想多长就多长！手拖到红阀门，脚拖到脚印。钥匙开锁，骨头给狗，其余的点一点、拉一拉。',
  answer: ['躺着够不着，就把手脚伸长。', '八号门写着已锁？自己画的！'],
  room: room('bedroom', { furnished: false, time: 'evening' }),
  music: 'sneaky',
  data: { downTimeNum: 120 },
  script: component(Level_15_76),
  things: {
    墙: prop(draw(750, 540, box(0, 0, 750, 540, 0, '#dcc8ea'), box(0, 526, 750, 14, 0, '#c4abd8')), { y: 205 }),
    ...byName(DOORS.map((nth) => `开${nth}` as const), (_, i): Thing => prop(ajar, { ...at(i), hidden: true })),
    ...byName(DOORS.map((nth) => `门${nth}` as const), doorOf),
    挂锁: lock(icon('locked'), '1', 76),
    保险阀: lock(valve, '2', 96),
    脚印扫描: lock(scanner, '3', 96),
    密码锁: lock(keypad, '4', 70),
    插销: lock(bolt, '5', 110),
    看门狗: person('dog', { x: at(5).x, y: at(5).y - 50, size: 0.5 }),
    蛛网: lock(web, '7', 130),
    没锁: prop(draw(110, 50, box(0, 0, 110, 50, 10, '#fff6e8')), { x: at(7).x, y: at(7).y - 12 }, node('字', { color: 0xc5283d }, label('已锁', { size: 34 }))),
    床: prop(bed({ width: 560 }), { x: -60, y: -250 }),
    拉长: prop(leg, { x: 110, y: -195, width: 117, height: 524, scale: 0.4, anchorY: 1, hidden: true }),
    懒哥: person({ look: 'man', wear: 'pyjamas', lacks: /^(arm|forearm|hand|foot)Right$/ }, { x: -60, y: -185, angle: 84, plays: '待机' }),
    搁着的臂: prop(resting, { x: -34, y: -136, angle: -4 }),
    臂1: prop(sleeve, { x: -86, y: -132, width: 46, height: 422, scale: 0.7, anchorY: 1, hidden: true }),
    臂2: prop(sleeve, { x: -82, y: -136, width: 39, height: 383, scale: 0.7, anchorY: 1, hidden: true }),
    拉手: prop(fist, { x: 20, y: -135, width: 84 }),
    拉脚: prop(foot, { x: 146, y: -160, width: 88, angle: -78 }),
    钥匙: prop(icon('key'), { x: -250, y: -540, width: 96 }),
    骨头: prop(icon('bone'), { x: -70, y: -540, width: 100 }),
    水杯: prop(icon('glass-of-milk'), { x: 120, y: -540, width: 84 }),
    外卖员: person({ look: 'man', wear: 'vest', colour: '#ffc83d', hat: 'cap', holds: 'takeout-box' }, { x: 480, y: -190 }),
  },
  start: [say('外卖员', '外卖到了！门怎么这么多？', 'surprised'), say('懒哥', '手脚够长，绝不下床！', 'sly')],
  touches: {
    拉手: [freely(onPress(hide('搁着的臂'), show('臂1', '臂2'))), freely(onRelease(rests('臂1', 46, 422), rests('臂2', 39, 383), show('搁着的臂')))],
    拉脚: [freely(onPress(show('拉长'))), freely(onRelease(rests('拉长', 117, 524)))],
    密码锁: onKnocks(3, [sound('click'), say('懒哥', '密码？就三个零。')], opened('密码锁', '4'), reach('4'), checkWin()),
    插销: onSwipe('Right', 40, opened('插销', '5'), reach('5'), checkWin()),
    蛛网: onTouch(opened('蛛网', '7', goOn(), say('懒哥', '我多久没出门了？', 'surprised')), reach('7'), checkWin()),
    没锁: onTouch(opened('没锁', '8', goOn(), say('懒哥', '哦，牌子是我画的。', 'happy')), reach('8'), checkWin()),
    挂锁: onTap(shake('挂锁', 0.3, 10), say('懒哥', '要用钥匙的！')),
    保险阀: onTap(say('懒哥', '把我的手拉过去，转开它！', 'sly')),
    脚印扫描: onTap(say('懒哥', '它要看脚，不看手！')),
    水杯: onTap(say('懒哥', '不能喝，喝了得下床！')),
    懒哥: onTap(say('懒哥', '别戳，戳也不下床。')),
    看门狗: onTap(sound('boing'), say('懒哥', '它要先吃饭。')),
  },
  items: {
    钥匙: dropped('挂锁', { adds: ['1'] }, hide('钥匙'), opened('挂锁', '1'), checkWin()),
    拉手: [
      dropped('保险阀', { unless: ['2'], adds: ['2'] }, moveHome('拉手', 0), meanwhile(shake('保险阀', 0.3, 40)), opened('保险阀', '2'), checkWin()),
      tooFar('拉手', '脚印扫描', '它只认脚！'),
      tooFar('拉手', '密码锁', '拳头太大！点三下就行。'),
      tooFar('拉手', '插销', '插销？往右一拨就开。'),
    ],
    拉脚: [
      dropped('脚印扫描', { unless: ['3'], adds: ['3'] }, moveHome('拉脚', 0), sound('magic'), opened('脚印扫描', '3'), checkWin()),
      tooFar('拉脚', '保险阀', '阀门得用手转！'),
      tooFar('拉脚', '密码锁', '脚丫子可按不准密码！'),
      tooFar('拉脚', '插销', '插销？往右一拨就开。'),
    ],
    骨头: [
      dropped('看门狗', { adds: ['6'] }, hide('骨头'), play('看门狗', '喜欢', 0.5), opened('看门狗', '6'), checkWin()),
      dropped('懒哥', {}, say('懒哥', '我等的是外卖！', 'angry')),
    ],
    水杯: risky('水杯', '懒哥', ['懒哥', '别！喝了得下床上厕所！'], hide('水杯'), sound('bubbles'), lose()),
  },
  states: { win: DOORS, other: [WARNED] },
  won: [
    play('外卖员', '跑'),
    moveTo('外卖员', { x: 225, y: -190 }, 1),
    play('外卖员', '待机'),
    say('外卖员', '八道门！您的外卖！', 'happy'),
    say('懒哥', '放我嘴里就行。', 'sly'),
    say('外卖员', '得下床，签个字。'),
    play('懒哥', '惊讶', 0.8),
    say('懒哥', '…那退了吧。', 'sad'),
    DOORS.map((nth) => [hide(`开${nth}`), show(`门${nth}`)]),
    sound('thud'),
    play('外卖员', '晕倒', 1.2),
  ],
  lost: [say('懒哥', '完了，得下床上厕所…', 'sad'), play('懒哥', '哭'), wait(0.8)],
  revived: [play('懒哥', '待机'), say('懒哥', '憋住了！继续！'), put('拉手', { x: 20, y: -135 })],
  roads: {
    win: [
      drag('钥匙', '挂锁'),
      drag('拉手', '保险阀'),
      drag('拉脚', '脚印扫描'),
      tap('密码锁', 3),
      swipe('插销', 70, 0),
      drag('骨头', '看门狗'),
      tap('蛛网'),
      tap('没锁'),
    ],
    lose: [tap('懒哥'), drag('水杯', '懒哥'), drag('水杯', '懒哥')],
  },
});
