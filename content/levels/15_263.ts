/*
 * Builds a night shop level where ten ghosts want three things in turn: power, the network
 * password and noodles. Letting go of the power strip reaches state 1, the password given to the
 * first ghost adds state 2, and with both set the noodles win the level when given to the smallest
 * ghost. Drops made too early get a spoken hint instead. Garlic is the way to lose: the first
 * throw at the small ghost warns and the second ends the level. The ghosts come from one table
 * whose order fixes their names, and the rules rely on those names.
 */
import { Graphics } from '#engine';
import { Level_15_263 } from '../../src/script/game/Game_15/Level_15_263';
import type { FigureRecord } from '../art/figure';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, drag, dropped, fadeTo, finish, freely, hide, level15, lose, meanwhile, moveHome, moveTo, onPress, onRelease,
  onTap, person, play, popUp, prop, quake, reach, say, show, sound, tapped, thing, wait, win, type Thing,
  WARNED,
} from '../kit/level';

/**
 * Three holes at x 40, 100 and 160, each with two slits set evenly about its middle: for 100 they
 * cover 90 to 96 and 104 to 110. The same picture serves for the strip that is dragged and for the
 * one left with the ghosts, both 160 wide, so the swap on release doesn't show.
 */
const strip = draw(200, 80, box(0, 8, 200, 72, 20, '#b8b0c6'), box(0, 0, 200, 72, 20, '#ffffff'), [40, 100, 160].map((x) => [disc(x, 36, 22, '#e3e6f0'), box(x - 10, 24, 6, 22, 3, '#3b2f4a'), box(x + 4, 24, 6, 22, 3, '#3b2f4a')]));
/**
 * Hung at 20, 140 inside 插座处, the point where both cords begin and where Xian has its origin. Move
 * one and the others must follow.
 */
const socket = draw(70, 70, box(0, 4, 70, 66, 14, '#c9c2d6'), box(0, 0, 70, 66, 14, '#ffffff'), disc(35, 32, 18, '#3b2f4a'));
/** To where the strip lies, and to where the ghosts have it. */
const coil = draw(60, 220, line('M40 5C60 90 -5 110 15 215', '#ffffff', 5));
/**
 * Its ends are drawn to fit its place. Centred on 195, 52, the start at 20, 5 falls on about 20,
 * 140, where the wall socket is, and the end at 385, 90 falls on about 385, 54, where the strip
 * comes to rest. A change of size or place needs both ends worked out again.
 */
const stretched = draw(390, 185, line('M20 5C40 190 260 200 385 90', '#ffffff', 5));
/**
 * A tenth of the 750 by 1250 it is shown at, which does no harm to a flat colour. Being
 * see-through, it tints the scene and doesn't cover it; the garlic rule shows it just before
 * losing.
 */
const glare = draw(75, 125, faint(0.55, box(0, 0, 75, 125, 0, '#b0101f')));
/**
 * The upper part holds the signal bars, leaving room below for the word, which is a label of its
 * own on the prop and not part of this picture.
 */
const password = draw(170, 120, box(0, 6, 170, 114, 14, '#c99a1e'), box(0, 0, 170, 112, 14, '#ffe066'), place(icon('antenna-bars'), 55, 12, { width: 60 }));
/**
 * Five notes piled from the bottom up: y goes 130, 104, 78, 52, 26 while x swings between 20 and
 * 36, so the pile looks untidy. Later notes cover the earlier ones.
 */
const wages = draw(300, 200, [0, 1, 2, 3, 4].map((i) => place(banknote({ colour: '#ffc83d' }), 20 + (i % 2) * 16, 130 - i * 26, { width: 250 })));

/**
 * The place in this list is the ghost's number: the first becomes Gui_1, who does most of the
 * talking, and the tenth becomes Gui_10, the child who takes the noodles. Reordering the rows
 * would hand those parts to others, so add or move with care.
 */
const ghosts: readonly (FigureRecord & { x: number; y: number; size: number })[] = [
  { look: 'ghost', x: 40, y: 60, size: 0.95 },
  { look: 'jiangshi', x: 190, y: 40, size: 0.8 },
  { look: 'ghost', nth: 1, x: 310, y: 70, size: 0.7 },
  { look: 'zombie', x: 300, y: -130, size: 0.8 },
  { look: 'angel', skin: 'pale', x: -70, y: 150, size: 0.6 },
  { look: 'jiangshi', nth: 1, x: 110, y: 210, size: 0.6 },
  { look: 'zombie', nth: 1, x: 240, y: 230, size: 0.6 },
  { look: 'ghost', nth: 2, x: -300, y: 210, size: 0.6 },
  { look: 'witch', x: 170, y: -150, size: 0.8 },
  { look: 'toddler', skin: '#cfe6ee', wear: 'pyjamas', x: 30, y: -260, size: 1 },
];
/**
 * Lets the compiler check names such as Gui_10. It has to agree with the length of the table
 * above, because the cast below hides a mismatch.
 */
type Nth = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;
/**
 * Names are given before sorting, so drawing order doesn't change who is who. The greatest y comes
 * first: Gui_7 at 230, then Gui_6 and Gui_8 at 210, and Gui_10 at -260 last, in front of the rest.
 * All start at opacity 0; the opening finishes ChuXian before the first one speaks.
 */
const haunting = Object.fromEntries(
  ghosts
    .map(({ x, y, size, ...who }, i) => [`Gui_${i + 1}`, person({ ...who, voice: i === 9 ? 'boy' : 'ghost' }, { x, y, size, opacity: 0 })] as const)
    // Who stands further back is drawn first.
    .sort(([, a], [, b]) => b.place.y! - a.place.y!),
) as Record<`Gui_${Nth}`, Thing>;
/**
 * Counts in name order, not drawing order. The script's list of ghosts and the fading at dawn both
 * use it.
 */
const numbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Who leaves the talking to the first one. */
const others = ['Gui_2', 'Gui_3', 'Gui_4', 'Gui_5', 'Gui_6', 'Gui_7', 'Gui_8', 'Gui_9'] as const;

/**
 * In each list the rule with the most conditions stands first and the bare one last, as its
 * fallback. Noodles for Gui_10 need states 1 and 2, otherwise he complains. Garlic dropped on him
 * first sets WARNED and goes home, so that it can be thrown again; the second time WARNED matches
 * and the level is lost. Pressing the strip hides the short cord, and releasing it swaps in the
 * fixed strip with the long cord before state 1 is reached.
 */
export default level15(263, {
  name: '夜班来了一屋鬼',
  title: '夜班来了一屋鬼，招待好他们',
  hint: '鬼不吓人，是手机没电！插座给他们，再给无线网密码，最后泡面给小鬼。别扔大蒜！',
  answer: ['鬼不吓人，是没电没网。', '肚子也饿了！'],
  room: room('shop', { time: 'night' }),
  music: 'sneaky',
  script: component(Level_15_263, { GuiGuaNode: numbers.map((nth) => ref(`Gui_${nth}`)) }),
  tile: { Gui_1: true, Gui_2: true, Gui_3: true, Gui_4: true, Gui_5: true, Gui_6: true, Gui_7: true, Gui_8: true, Gui_9: true },
  things: {
    白天: prop(room('shop'), { opacity: 0 }),
    失败背景: prop(glare, { width: 750, height: 1250, hidden: true }),
    ...haunting,
    店员: person({ look: 'shopkeeper' }, { x: -240, y: -80, size: 1.05 }),
    柜台: prop(counter({ width: 260, height: 190 }), { x: -245, y: -255 }),
    插座处: area({ x: -265, y: -410, width: 1, height: 1 }),
    墙插: prop(socket, { inside: '插座处', x: 20, y: 140 }),
    短线: prop(coil, { inside: '插座处', x: 10, y: 35 }),
    长线: prop(stretched, { inside: '插座处', x: 195, y: 52, hidden: true }),
    Xian: thing({ inside: '插座处', x: 20, y: 140 }, component(Graphics, { stroke: 0xffffff, lineWidth: 5 })),
    插座: prop(strip, { inside: '插座处', x: -5, y: -100, width: 160 }),
    插着: prop(strip, { inside: '插座处', x: 385, y: 50, width: 160, hidden: true }),
    密码: prop(password, { x: -85, y: -510, width: 130 }, node('字', { y: -26, color: 0x8a5a12 }, label('密码', { size: 30 }))),
    泡面: prop(icon('steaming-bowl'), { x: 90, y: -510, width: 130 }),
    大蒜: prop(icon('garlic'), { x: 265, y: -510, width: 120 }),
    钱堆: prop(wages, { x: -185, y: -112, width: 150, hidden: true }),
    店长: person('boss', { x: -560, y: -60, size: 1.1 }),
  },
  start: [say('店员', '凌晨三点，没客人了吧…'), sound('wind'), finish('ChuXian'), wait(0.5), play('店员', '发抖'), say('Gui_1', '有——电——吗——？')],
  touches: {
    Gui_2: onTap(say('Gui_2', '我一蹦一蹦来的，累！')),
    Gui_4: onTap(say('Gui_4', '有脑花味的吗？')),
    Gui_9: onTap(say('Gui_9', '扫帚停门口，不罚款吧？', 'sly')),
    Gui_10: onTap(say('Gui_10', '阿姨，我饿！', 'sad')),
    插座: [
      freely(onPress(hide('短线'))),
      onRelease(
        finish('QingLi'),
        moveTo('插座', { x: 385, y: 50 }, 0.3),
        // Theirs now: this one doesn't follow the finger.
        hide('插座'),
        show('插着', '长线'),
        reach('1'),
        sound('magic'),
        play('店员', '待机'),
        say('Gui_1', '活过来了！…不对，我是鬼。', 'happy'),
      ),
    ],
  },
  items: {
    店员: [
      tapped({ if: ['1', '2'] }, say('店员', '那个小的…好像饿了？', 'scared')),
      tapped({ if: ['1'] }, say('店员', '有电了，还缺啥？网？', 'scared')),
      tapped({}, say('店员', '他们…好像在找插座？', 'scared')),
    ],
    Gui_1: [
      tapped({ if: ['1', '2'] }, say('Gui_1', '嘘，刷视频呢！', 'happy')),
      tapped({ if: ['1'] }, say('Gui_1', '有电没网，等于没活！', 'sad')),
      tapped({}, say('Gui_1', '手机就剩一格电了…', 'sad')),
    ],
    密码: [
      dropped('Gui_1', { if: ['1'], adds: ['2'] }, hide('密码'), sound('right'), play('Gui_2', '开心'), play('Gui_4', '开心'), say('Gui_1', '连上了！谁也别吵！', 'happy')),
      dropped('Gui_1', {}, say('Gui_1', '手机没电，先要插座！', 'sad')),
      ...([...others, 'Gui_10'] as const).map((ghost) => dropped(ghost, {}, say('Gui_1', '密码？给我给我！', 'happy'))),
    ],
    泡面: [
      dropped('Gui_10', { if: ['1', '2'] }, hide('泡面'), play('Gui_10', '吃'), sound('bubbles'), say('Gui_10', '真香！阿姨是好人！', 'happy'), win()),
      dropped('Gui_10', {}, say('Gui_10', '饿死事小，断网事大！', 'angry')),
      dropped('店员', {}, say('店员', '上班不能偷吃…', 'sad')),
      ...(['Gui_1', ...others] as const).map((ghost) => dropped(ghost, {}, say('Gui_1', '给小的吃，我怕胖。'))),
    ],
    大蒜: [
      dropped('Gui_10', { if: [WARNED], adds: ['-10'] }, hide('大蒜', 'Gui_10'), sound('thunder'), show('失败背景'), lose()),
      dropped('Gui_10', { adds: [WARNED] }, moveHome('大蒜', 0.2), say('Gui_1', '小朋友你也砸？再砸试试！', 'angry')),
      ...(['Gui_1', ...others] as const).map((ghost) => dropped(ghost, {}, say('Gui_1', '大蒜？有饺子吗？', 'happy'))),
    ],
  },
  states: { other: ['1', '2', '-10', WARNED] },
  won: [
    sound('bell'),
    meanwhile(fadeTo('白天', 255, 0.8)),
    say('Gui_1', '天亮了，结账！不用找！', 'happy'),
    popUp('钱堆'),
    meanwhile(...numbers.map((nth) => fadeTo(`Gui_${nth}`, 0, 0.6))),
    wait(0.6),
    moveTo('店长', { x: 60, y: -60 }, 0.6),
    say('店长', '一晚上，卖了一个亿？！', 'surprised'),
    play('店员', '害羞'),
    say('店员', '老板…是冥币。', 'sad'),
    play('店长', '晕倒', 1.3),
  ],
  lost: [play('店员', '发抖'), say('Gui_1', '拿大蒜砸小孩！差评！', 'angry'), quake(0.6, 2), wait(0.3)],
  revived: [show('大蒜'), play('店员', '待机'), say('Gui_1', '道歉了？那再给次机会。')],
  roads: {
    win: [drag('插座', 'Gui_1'), drag('密码', 'Gui_1'), drag('泡面', 'Gui_10')],
    lose: [drag('大蒜', 'Gui_10'), drag('大蒜', 'Gui_10')],
  },
});
