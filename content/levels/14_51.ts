/*
 * Describes a game of rock, paper, scissors against a crab, which the player wins with 姜醋. The
 * table hands holds for each of five hands what lies in the bar, what the crab makes of it, where
 * that appears and what he says; things, sounds, data and bar are built from it by way of names.
 * Playing a hand shuts all five slots and finishes a signal numbered by its place in the table.
 * After a loss, revived opens the slots again.
 */
import { game14_Lv51 } from '../../src/script/game/Game_14/game14_Lv51';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, drag, dropped, finish, handOver, hide, jumpBy, jumpTo, level14, lift, LOW_PICTURE, meanwhile, moveHome, moveTo, onTap, person, play, popUp,
  prop, say, several, shake, show, slot, sound, wait, WARNED, type Slot, type Thing,
} from '../kit/level';

const dish = draw(200, 120, oval(100, 74, 96, 42, '#d9cfe6'), oval(100, 66, 96, 42, '#ffffff'), oval(100, 66, 74, 29, '#7a2f1c'), oval(92, 60, 54, 16, '#9c4426'),
  [[60, 62, 20], [96, 54, -30], [130, 66, 40], [84, 76, 70], [116, 78, 10]].map(([x, y, by]) => line(`M${x} ${y}l${by! / 3 + 12} ${by! / 8}`, '#ffd76a', 8)));
const cloth = draw(150, 130, path('M16 20Q44 6 74 20T136 18L140 108Q108 122 76 108T12 112z', '#f0709a'), path('M12 84l2 28Q44 94 76 108T140 108l-1 -26Q108 96 76 82T12 84z', '#d85582'), [34, 66, 98].flatMap((y, row) => [40, 78, 116].map((x) => disc(x - row * 4, y, 7, '#ffe3ea'))));
const sparks = draw(300, 140, place(icon('rock'), 90, 20, { width: 120 }), [[70, 60, -26, -20], [74, 90, -34, 6], [230, 60, 26, -20], [226, 90, 34, 6]].map(([x, y, by, up]) => line(`M${x} ${y}l${by} ${up}`, '#ffc83d', 9)));
const trunks = draw(200, 120, path('M8 4H192L200 104Q150 124 112 108L100 66L88 108Q50 124 0 104z', '#fff3f6'), path('M14 10H186L193 99Q150 116 118 103L104 46H96L82 103Q50 116 7 99z', '#f0709a'), [[36, 40], [78, 34], [122, 34], [164, 40], [28, 82], [66, 78], [134, 78], [172, 82]].map(([x, y]) => disc(x!, y!, 8, '#ffffff')), line('M14 14H186', '#ffffff', 9));
/**
 * The second pair starts at x 310 and is 110 wide, so it ends at 420, the edge of the sheet, as a
 * mirror image of the first.
 */
const twoPairs = draw(420, 130, place(icon('scissors'), 0, 10, { width: 110, angle: -30 }), place(icon('scissors'), 310, 10, { width: 110, angle: 30, flip: true }));
/**
 * The same icon in other colours, so the shape stays put when 白螃蟹 takes the place of 螃蟹 on a win.
 */
const pale = icon('crab', { recolour: { '#f8312f': '#f4e9f2', '#ca0b4a': '#cbb6cc', '#ff6723': '#ffffff' } });

/** What the crab makes of each hand, and what he says. */
const hands = {
  石头: { picture: icon('rock'), shows: sparks, at: { y: 40, width: 250 }, says: '石头？正好磨钳子！' },
  布: { picture: cloth, shows: trunks, at: { y: -45, width: 190 }, says: '布？剪条裤衩，谢了！' },
  姜醋: { picture: dish, shows: dish, at: { x: -150, y: -110, width: 170 }, says: '姜…姜醋？！别过来！' },
  剪刀: { picture: icon('scissors'), shows: twoPairs, at: { y: 90, width: 380 }, says: '剪刀？我有两把！' },
  红包: { picture: icon('red-envelope'), shows: icon('red-envelope'), at: { x: 165, y: 95, width: 110, angle: 15 }, says: '贿赂我？红包没收！' },
} as const satisfies Record<string, { picture: Picture; shows: Picture; at: object; says: string }>;
type Hand = keyof typeof hands;
/**
 * The order of the table counts: 姜醋 is third, so it finishes finish_3 and its words are third in
 * sayInfo. Moving an entry shifts both together.
 */
const names = Object.keys(hands) as Hand[];
const others = names.filter((name) => name !== '姜醋');
/**
 * Object.fromEntries knows its keys just as strings, hence the cast; it holds because make runs
 * once for each name.
 */
const each = <T>(make: (name: Hand, i: number) => T) => Object.fromEntries(names.map((name, i) => [name, make(name, i)])) as Record<Hand, T>;
/**
 * Both crabs and the five small areas share this point. The pictures 出… lie in those areas, so at
 * is measured from the crab's middle: the sparks with y 40 appear at -140 + 40 = -100.
 */
const CRAB = { x: 120, y: -140 };

/**
 * When play goes on after a loss, revived hides 出… for the four in others and brings back 另一只,
 * which lost had moved to the crab's side. It need not lift WARNED, because plays did so when the
 * hand was played.
 */
export default level14(51, {
  name: '和螃蟹猜拳',
  title: '和螃蟹猜拳，把拖鞋赢回来',
  hint: '石头剪刀布，它天天练，赢不了！想一想：螃蟹上了饭桌，旁边总摆着什么？',
  answer: ['出拳吓不倒它；', '闻见蘸料，它就想起蒸锅'],
  room: room('beach', LOW_PICTURE),
  music: 'playful',
  script: component(game14_Lv51),
  data: { initStates: others, sayInfo: names.map((name) => hands[name].says) },
  sounds: Object.fromEntries(names.map((name) => [name, { kind: 'speech', text: hands[name].says, voice: 'monster', mood: name === '姜醋' ? 'scared' : 'sly' }])),
  things: {
    小明: person({ look: 'boy', wear: 'swimmer' }, { x: -220, y: -140, size: 1.1 }),
    螃蟹: prop(icon('crab'), { ...CRAB, width: 330, voice: 'monster' }),
    白螃蟹: prop(pale, { ...CRAB, width: 330, hidden: true, voice: 'monster' }),
    拖鞋: prop(icon('thong-sandal'), { x: 290, y: -300, width: 110 }),
    另一只: prop(icon('thong-sandal', { flip: true }), { x: -180, y: -335, width: 90 }),
    ...each((): Thing => area({ ...CRAB, width: 10, height: 10, hidden: true })),
    ...several(names, '出', (name) => prop(hands[name].shows, { ...hands[name].at, inside: name })),
    白旗: prop(icon('white-flag'), { x: 250, y: 40, width: 130, hidden: true }),
  },
  states: { win: names, other: [WARNED] },
  start: [say('小明', '还我拖鞋！', 'angry'), say('螃蟹', '猜拳赢了我再说！', 'sly')],
  bar: each((name, i): Slot => {
    // One hand decides: the others rest until there is another try.
    const plays = [names.map((each) => finish('setClick_false', each)), lift(WARNED), sound('whoosh'), handOver(finish(`finish_${i + 1}`))];
    // The warning belongs to no single hand: once 石头 has been warned of, 布 is played at once. For
    // 姜醋 both rules run plays, so it goes through with or without a warning. As plays lifts
    // WARNED, a new try begins with a warning again.
    return slot<string, never, typeof WARNED>(
      hands[name].picture,
      dropped('螃蟹', { if: [WARNED] }, ...plays),
      name === '姜醋'
        ? dropped('螃蟹', {}, ...plays)
        : dropped('螃蟹', { adds: [WARNED] }, say('螃蟹', '真出这个？输了，鞋全归我！', 'sly')),
      dropped('小明', {}, say('小明', '出给它，不是给我！')),
    );
  }) as Record<Hand, Slot<never, never, typeof WARNED>>,
  touches: {
    螃蟹: onTap(shake('螃蟹', 0.3, 6), say('螃蟹', '全沙滩没人赢过我！', 'sly')),
    小明: onTap(say('小明', '沙子好烫！', 'scared')),
    拖鞋: onTap(say('螃蟹', '别动！那是赌注！', 'angry')),
  },
  won: [
    hide('螃蟹'),
    show('白螃蟹'),
    popUp('白旗'),
    shake('白螃蟹', 0.5, 6),
    say('白螃蟹', '我认输！鞋还你！', 'scared'),
    hide('白旗'),
    sound('whoosh'),
    meanwhile(moveTo('白螃蟹', { x: 640, y: -140 }, 0.7)),
    moveTo('拖鞋', { x: -90, y: -335 }, 0.5),
    play('小明', '大笑'),
    say('小明', '其实我海鲜过敏。', 'sly'),
    wait(0.6),
  ],
  lost: [
    jumpTo('另一只', { x: 190, y: -320, height: 120 }, 0.5),
    say('螃蟹', '另一只也归我！', 'happy'),
    play('小明', '惊讶'),
    sound('boing'),
    jumpBy('小明', { x: 0, y: 0, height: 70 }, 0.35),
    meanwhile(say('小明', '烫烫烫烫烫！', 'scared')),
    [1, 2, 3, 4].map(() => jumpBy('小明', { x: 0, y: 0, height: 50 }, 0.3)),
    say('螃蟹', '出拳我没输过，就怕上饭桌！', 'sly'),
  ],
  revived: [names.map((name) => finish('setClick_true', name)), others.map((name) => hide(`出${name}`)), moveHome('另一只', 0), play('小明', '待机'), say('螃蟹', '不服？再来一把！', 'sly')],
  roads: { win: [drag('姜醋', '螃蟹')], lose: [drag('石头', '螃蟹'), drag('石头', '螃蟹')] },
});
