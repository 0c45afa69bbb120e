/*
 * Runs a gift-giving scene at a closed door, where whatever is pushed through the window becomes a
 * state bearing its own name. The groom's clothes turn into further gifts: a touch swaps him for a
 * less dressed figure and shows the garment taken off. Tapping the window answers by what has been
 * given, and wins once the seven presents, three garments and the best man are in. Tapping the
 * best man twice loses instead.
 */
import { Level_15_119 } from '../../src/script/game/Game_15/Level_15_119';
import { door } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { balloons, bunting } from '../art/props';
import { room } from '../art/rooms';
import { box, disc } from '../art/shapes';
import { component } from '../kit';
import {
  area, byName, drag, dropped, finish, hide, LAST_DEED, level15, lose, meanwhile, moveHome, moveTo, onKnocks, onTap, onTouch, pause, person, play,
  prop, say, shake, show, sound, tap, tapped, turnTo, wait, win,
} from '../kit/level';

/**
 * Paints the four panels of the gate, which must look like one door. They leave a gap from 52 to
 * 248 across and from 60 to 228 down, through which the man behind can be seen.
 */
const RED = '#c8433a';
/** A door with a small window, through which presents go in. */
const gate = draw(
  300,
  480,
  box(0, 0, 300, 60, [16, 16, 0, 0], RED),
  box(0, 60, 52, 170, 0, RED),
  box(248, 60, 52, 170, 0, RED),
  box(0, 228, 300, 252, 0, RED),
  [[44, 52, 212, 12], [44, 226, 212, 16], [44, 52, 12, 186], [244, 52, 12, 186]].map(([x = 0, y = 0, w = 0, h = 0]) => box(x, y, w, h, 6, '#ffc83d')),
  box(40, 270, 220, 170, 12, '#a8322f'),
  disc(268, 300, 13, '#ffc83d'),
);
/**
 * Same size as the gate, and stretched to the same 350 by 560 at the same spot, so hiding the gate
 * uncovers the party exactly within the doorway.
 */
const party = draw(300, 480, box(0, 0, 300, 480, 16, '#ffe3b5'), place(bunting({ width: 290 }), 5, 24), place(balloons({ width: 100 }), 196, 250), place(icon('birthday-cake'), 10, 300, { width: 110 }));

/**
 * Shared by the four stages of undress, so that he keeps the same face and hair throughout.
 */
const groom = { look: 'man', hair: 'slick', mood: 'calm' } as const;
/**
 * Its second colour is reused for the shirt stage and repeated in the trousers icon, as the main
 * colour is in the coat icon. Change them together, or the garment on the floor no longer looks
 * like the one he wore.
 */
const suit = { ...groom, wear: 'tuxedo', colour: '#3a3350', second: '#f8394b' } as const;
const at = { x: -278, y: -225, size: 0.85 };

/** What they have brought, */
const presents = {
  红包: ['red-envelope', -300, -520],
  大红包: ['money-bag', -195, -530],
  喜糖: ['candy', -90, -520],
  烧鸡: ['poultry-leg', 15, -530],
  喜酒: ['bottle-with-popping-cork', 120, -520],
  捧花: ['bouquet', 225, -530],
  手表: ['watch', 325, -520],
} as const satisfies Record<string, readonly [IconName, number, number]>;
/**
 * In the order written, since none of the names is a number. Hints, props, drop rules, the
 * window's conditions and the winning road all go through this list, so a new present in the table
 * above reaches them by itself.
 */
const brought = Object.keys(presents) as (keyof typeof presents)[];
/** and what else there is. */
const given = [...brought, '西装', '裤子', '皮鞋', '伴郎'] as const;

/**
 * The window's rules go from the full set down to no condition, so clothes given early don't help:
 * with one present missing, the open rule still asks for what lies on the ground. The shoes appear
 * at the third touch, so a win finds the groom as 新郎光脚, who speaks in the ending, and the best man
 * already hidden outside, ready to be shown indoors. The loss turns the door by 80 and shifts it,
 * so the revival undoes both at once, with a time of 0.
 */
export default level15(119, {
  name: '接亲堵门',
  title: '送够了礼，里面才肯开门',
  hint: [
    ...brought.map((name) => [name, '里面的人嫌少！地上的，全塞进小窗。'] as const),
    ['西装', '没礼了？点新郎！脱下来的，也塞进小窗。'],
    ['裤子', '还嫌少？新郎身上，还能再脱。'],
    ['皮鞋', '就剩一双鞋了，也送！'],
    ['伴郎', '最后一份大礼，自己会走路：伴郎！'],
    [LAST_DEED, '他吃撑了！点门进去。'],
  ],
  answer: ['里面的人只嫌少：', '衣服算礼，伴郎也算！'],
  room: room('landing', { furnished: false }),
  music: 'festive',
  script: component(Level_15_119),
  sounds: {
    打发谁呢: { kind: 'speech', text: '打发谁呢？', voice: 'man', mood: 'angry' },
    够了够了: { kind: 'speech', text: '嗝，够了够了', voice: 'man', mood: 'happy' },
  },
  things: {
    屋里: prop(party, { x: -85, y: 60, width: 350, height: 560 }),
    ren: person({ look: 'uncle', hat: 'party', animations: { xiao: 'laugh' } }, { x: -85, y: 56, size: 0.88, also: ['xiao'] }),
    屋里的伴郎: person({ look: 'clerk', hat: 'party', holds: 'shortcake' }, { x: 30, y: -60, size: 0.8, hidden: true }),
    门: prop(gate, { x: -85, y: 60, width: 350, height: 560 }),
    小窗: area({ x: -85, y: 60, width: 350, height: 560, stays: true }),
    对门: prop(door({ width: 170, height: 370 }), { x: 275, y: -35 }),
    对门开着: prop(door({ width: 170, height: 370, open: true }), { x: 275, y: -35, hidden: true }),
    新娘: person({ look: 'beauty', wear: 'wedding', hat: 'veil' }, { x: 265, y: -100, size: 0.8, hidden: true }),
    新郎: person(suit, at),
    新郎衬衫: person({ ...groom, wear: 'shirt', second: suit.second }, { ...at, hidden: true }),
    新郎背心: person({ ...groom, wear: 'vest' }, { ...at, hidden: true }),
    新郎光脚: person({ ...groom, wear: 'swimmer' }, { ...at, hidden: true }),
    伴郎: person({ look: 'clerk', holds: 'party-popper' }, { x: 160, y: -250, size: 0.8 }),
    ...byName(brought, (name) => prop(icon(presents[name][0]), { x: presents[name][1], y: presents[name][2], width: 92 })),
    西装: prop(icon('coat', { recolour: { '#ffdea7': '#4a4163', '#f3c07b': '#3a3350', '#f3ad61': '#3a3350', '#e19747': '#2b2540', '#8c5543': '#f8554b' } }), { x: -230, y: -420, width: 110, hidden: true }),
    裤子: prop(icon('jeans', { recolour: { '#00a6ed': '#f8394b', '#0074ba': '#c2272f' } }), { x: -120, y: -410, width: 110, hidden: true }),
    皮鞋: prop(icon('mans-shoe'), { x: -10, y: -420, width: 100, hidden: true }),
  },
  start: [sound('knock'), say('新郎', '我来接媳妇啦！开门！', 'happy'), say('ren', '空着手就想进来？', 'sly')],
  touches: {
    新郎: onTouch(sound('whoosh'), hide('新郎'), show('新郎衬衫', '西装'), say('新郎衬衫', '西装也行吧？')),
    新郎衬衫: onTouch(sound('whoosh'), hide('新郎衬衫'), show('新郎背心', '裤子'), say('新郎背心', '为了媳妇，豁出去了！')),
    新郎背心: onTouch(sound('whoosh'), hide('新郎背心'), show('新郎光脚', '皮鞋'), say('新郎光脚', '真没有了！', 'sad')),
    新郎光脚: onTap(say('新郎光脚', '再脱就不礼貌了！', 'scared')),
    对门: onTap(sound('knock'), say('ren', '敲人家对门干嘛？', 'sly')),
    伴郎: onKnocks(2, say('伴郎', '要不，我把门撞开？', 'sly'), lose()),
  },
  items: {
    ...byName(given, (name) => [
      dropped('小窗', { adds: [name] }, sound('slide'), hide(name), finish('yuyin')),
      dropped('对门', {}, moveHome(name), say('ren', '往哪儿送呢？给我！', 'angry')),
    ]),
    小窗: [
      tapped({ if: given }, win()),
      tapped({ if: [...brought, '西装', '裤子', '皮鞋'] }, sound('knock'), shake('门', 0.3, 1), say('ren', '旁边那位，也算份礼吧？', 'sly')),
      tapped({ if: brought }, sound('knock'), shake('门', 0.3, 1), say('ren', '没礼了？你身上不还有嘛！', 'sly')),
      tapped({}, sound('knock'), shake('门', 0.3, 1), say('ren', '礼呢？地上的都给我！', 'sly')),
    ],
  },
  states: { other: given },
  won: [
    wait(0.8),
    sound('door'),
    hide('门'),
    show('屋里的伴郎'),
    moveTo('ren', { x: -115, y: -40 }, 0.2),
    say('ren', '这么多礼！快进来吃蛋糕！', 'happy'),
    say('新郎光脚', '我媳妇呢？', 'surprised'),
    say('ren', '啥媳妇？我过生日啊！', 'surprised'),
    sound('door'),
    hide('对门'),
    show('对门开着', '新娘'),
    say('新娘', '老公，我家在对门！', 'angry'),
    play('屋里的伴郎', '大笑'),
    say('新娘', '…你衣服呢？', 'surprised'),
  ],
  lost: [
    say('伴郎', '让开！我练过！', 'angry'),
    moveTo('伴郎', { x: -40, y: -190 }, 0.25),
    sound('crash'),
    meanwhile(turnTo('门', 80, 0.4), moveTo('门', { x: 70, y: -300 }, 0.4)),
    play('伴郎', '头晕'),
    wait(0.5),
    say('ren', '我的新门！赔！', 'angry'),
    say('伴郎', '哥…份子钱先借我。', 'sad'),
  ],
  revived: [
    turnTo('门', 0, 0),
    moveHome('门', 0),
    moveHome('伴郎', 0),
    play('伴郎', '待机'),
    say('ren', '门装好了。礼呢？', 'sly'),
  ],
  roads: {
    win: [...brought.map((name) => drag(name, '小窗')), tap('新郎'), tap('新郎衬衫'), tap('新郎背心'), ...(['西装', '裤子', '皮鞋', '伴郎'] as const).map((name) => drag(name, '小窗')), pause(2), tap('小窗')],
    lose: [tap('伴郎', 2)],
  },
});
