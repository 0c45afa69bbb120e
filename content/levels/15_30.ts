/*
 * Fills a boat that has six seats, by dragging animals aboard from the shore. Two tables, the
 * useful ones and the pests, supply the props on the shore, their twins in the boat, the touches,
 * the drops and the states. A drop adds the state of the passenger, swaps the shore prop for its
 * twin and moves the count kept on the captain, who warns at five and casts off at six. A pest who
 * is aboard can be tapped to send it back, which takes its state and its place in the count away
 * again. Winning needs the states of the six useful ones.
 */
import { Level_15_30 } from '../../src/script/game/Game_15/Level_15_30';
import { icon, type IconName } from '../art/icons';
import { cloud } from '../art/landscape';
import { fishbowl } from '../art/mealtime';
import { compose, draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  type Acts, area, byName, checkWin, countTo, drag, dropped, fadeTo, finish, hide, jumpBy, level15, lift, meanwhile, moveBy, moveHome,
  moveTo, onTap, person, play, popUp, prop, regrets, run, say, shake, show, sound, turnTo, used, wait,
} from '../kit/level';

/**
 * The mast stands at 210, the middle of the 420, and runs down behind the roof, which is painted
 * after it. The darker strip comes last so that it lies on the wall as the shadow of the eaves.
 */
const cabin = draw(
  420,
  250,
  line('M210 4V70', '#8a5440', 10),
  path('M214 8L286 30L214 52z', '#f8394b'),
  path('M20 96L50 50H370L400 96z', '#c5543d'),
  box(50, 92, 320, 158, 10, '#f2c78a'),
  box(50, 92, 320, 16, 0, '#dca767'),
);
/**
 * Later shapes cover earlier ones, so the portholes have to come after the plank lines: the upper
 * line at 112 runs right through their centres. They stand 160 apart around 330, the middle of the
 * 660.
 */
const hull = draw(
  660,
  230,
  path('M4 10Q40 34 90 34H570Q620 34 656 10Q640 150 560 226H100Q20 150 4 10z', '#a5663f'),
  path('M4 10Q40 34 90 34H570Q620 34 656 10L650 52Q610 66 560 66H100Q50 66 10 52z', '#c98a4f'),
  line('M34 112H626M62 166H598', '#8a5133', 7),
  [170, 330, 490].map((x) => [disc(x, 112, 26, '#ffd98a'), disc(x, 112, 17, '#4a2f3a')]),
);
/**
 * Eight half waves of 95 make 760, a little more than the 750 of the scene, so no gap shows at the
 * sides. T mirrors the last control point, which makes crest and trough take turns. The pale shape
 * shares its upper edge with the blue one above it and shows just along the bottom, where it
 * reaches 16 further down.
 */
const sea = draw(
  760,
  180,
  path('M0 30Q48 4 95 30T190 30T285 30T380 30T475 30T570 30T665 30T760 30V166Q600 186 380 166T0 166z', '#fff6e6'),
  path('M0 30Q48 4 95 30T190 30T285 30T380 30T475 30T570 30T665 30T760 30V150Q600 170 380 150T0 150z', '#3fa4e0'),
  path('M0 74Q48 50 95 74T190 74T285 74T380 74T475 74T570 74T665 74T760 74V136Q600 156 380 136T0 136z', '#2f8ccb'),
);
/**
 * Used for both mosquitoes. The one furthest right begins at 190 and is 66 wide, so it ends at
 * 256, inside the 260.
 */
const swarm = draw(
  260,
  150,
  [[10, 20], [80, 0], [150, 26], [40, 78], [120, 84], [190, 70]].map(([x, y]) => place(icon('mosquito'), x!, y!, { width: 66 })),
);
/**
 * The dark hole comes first and the water over it; the water runs to 130, the lower edge of the
 * picture, so that it seems to pour on.
 */
const leak = draw(
  150,
  130,
  path('M20 40L46 18L70 30L104 12L130 44L112 78L78 70L44 84z', '#3a2230'),
  path('M46 50Q76 34 104 50Q120 90 112 130H40Q34 90 46 50z', '#7fd0f7'),
);
/**
 * The cc at the end of the colours is an opacity of 204 out of 255, or 80 percent, so whatever is
 * behind the cloud still shows through.
 */
const stench = draw(
  300,
  170,
  path('M40 140Q0 130 16 92Q20 62 60 66Q70 18 126 28Q170 0 204 40Q258 34 262 80Q300 96 276 130Q260 148 220 142Q150 168 40 140z', '#a8dc4acc'),
  line('M90 60q14 14 0 28t0 28M150 50q14 14 0 28t0 28M210 60q14 14 0 28t0 28', '#6f9a2acc', 9),
);

/** Out of the bowl, over the roof and down on the deck. */
const flood = draw(
  220,
  190,
  path('M4 30Q30 -8 84 8Q176 24 184 92L192 160H84Q84 92 62 72Q40 56 14 62Q-4 50 4 30Z', '#3fa4e0'),
  line('M34 26Q96 12 130 62Q146 90 148 150M74 44Q104 62 108 150', '#8fd6f7', 9),
  [[76, 156, 20], [106, 166, 22], [140, 164, 24], [174, 162, 22], [202, 158, 15]].map(([x, y, size]) => disc(x!, y!, size!, '#eafaff')),
);
/** She took her time. */
const madeUp = draw(
  260,
  300,
  place(icon('t-rex'), 0, 40, { width: 260 }),
  place(icon('ribbon'), 64, 6, { width: 84 }),
  oval(84, 106, 15, 11, '#ff8fb0'),
  place(icon('kiss-mark'), 2, 86, { width: 42 }),
  place(icon('lipstick'), 18, 140, { width: 36 }),
);

/** Who makes himself useful at sea, where he sits, and what he promises. */
const useful = {
  奶牛: ['cow', -235, '我管早上的牛奶！'],
  绵羊: ['ewe', -140, '我管给大家织毛衣！'],
  公鸡: ['rooster', -45, '我管叫大家起床！'],
  小狗: ['service-dog', 45, '我管看着这条船！'],
  小猪: ['pig', 140, '我管吃光剩饭！'],
  兔子: ['rabbit', 235, '我管…可爱！'],
} as const satisfies Record<string, readonly [IconName, number, string]>;
/** Who ruins the voyage, and how: that comes out on the open sea. */
const pests = {
  蚊先生: ['mosquito', 'lose1', '我就咬一小口…', [-110, 205]],
  蚊太太: ['mosquito', 'lose2', '我们俩去度蜜月！', [110, 205]],
  河狸: ['beaver', 'lose3', '木头船？闻着真香！', [-285, 74]],
  臭鼬: ['skunk', 'lose4', '我一紧张就…噗！', [285, 74]],
  大鱼: ['fish', 'lose10', '坐船？我自带海水！', [108, 284]],
} as const satisfies Record<string, readonly [IconName, string, string, readonly [number, number]]>;
/** What becomes of each at sea. */
const troubles = {
  蚊先生: prop(swarm, { inside: '麻烦', x: -150, y: 215, width: 240, hidden: true }),
  蚊太太: prop(swarm, { inside: '麻烦', x: 150, y: 215, width: 240, hidden: true }),
  河狸: prop(leak, { inside: '麻烦', x: -190, y: -30, width: 150, hidden: true }),
  臭鼬: prop(stench, { inside: '麻烦', x: 190, y: 160, width: 300, hidden: true }),
  大鱼: prop(flood, { inside: '麻烦', x: 185, y: 175, width: 220, hidden: true }),
};
/** He has brought the sea along. */
const bowl = compose([{ picture: fishbowl(), x: 0, y: 0 }, { picture: icon('fish', { size: 104 }), x: 33, y: 42 }], { width: 170, height: 160 });

/** What the captain has to say about it. */
const regret = regrets({
  speaker: '船长',
  voice: 'grandpa',
  mood: 'scared',
  lines: [
    { haveSates: ['lose1', 'lose2'], info: '两只蚊子，生了一船！' },
    { haveSates: ['lose3'], info: '河狸把船底啃穿了！' },
    { haveSates: ['lose4'], info: '臭鼬一放屁，谁掌舵啊！' },
    { haveSates: ['lose10'], info: '鱼把大海带上船了！' },
    { info: '蚊子咬得我掌不住舵！' },
  ],
});

type Guest = keyof typeof useful;
type Pest = keyof typeof pests;
/**
 * The states a passenger can add: a useful one adds its own name, a pest its lose state, so 河狸
 * adds lose3. The regrets look for these same lose states.
 */
type Boarded = Guest | (typeof pests)[Pest][1];
/**
 * Object.keys gives plain strings, hence the cast. The order is that of the table, and the byName
 * callbacks rely on it when they go back from an index to a name.
 */
const guests = Object.keys(useful) as Guest[];
const nuisances = Object.keys(pests) as Pest[];

/**
 * Places on the shore in three loose rows. A newcomer to either table needs an entry here too, or
 * waiting() will not compile.
 */
const queue = { 奶牛: [-290, -255], 蚊先生: [-155, -240], 小狗: [-30, -265], 河狸: [105, -255], 兔子: [265, -260], 绵羊: [-225, -395], 臭鼬: [-80, -400], 公鸡: [70, -400], 大鱼: [215, -395], 蚊太太: [-120, -530], 小猪: [60, -535] } as const;
/**
 * The two mosquitoes share one icon, so 蚊太太 is mirrored. Both are found by the 蚊 in their names
 * and drawn 92 wide, the others 122.
 */
const waiting = (name: Guest | Pest, picture: IconName) =>
  prop(icon(picture, { flip: name === '蚊太太' }), { x: queue[name][0], y: queue[name][1], width: /蚊/.test(name) ? 92 : 122 });

/**
 * Names the twin in the boat: 小猪 on the shore is 船上小猪 on deck. The const type parameter keeps the
 * exact name in the type, so a misspelt one is caught when compiling.
 */
const aboard = <const N extends Guest | Pest>(name: N) => `船上${name}` as const;
type Deck = Guest | Pest | `船上${Guest | Pest}` | `${Pest}惹祸` | '船' | '船长' | '海';
/**
 * The twin has been in the boat from the start, hidden, so nothing is carried over: the one on the
 * shore is used up and the twin pops up. The boat rocks in the meantime without holding up the
 * steps that follow.
 */
const comesAboard = (name: Guest | Pest): Acts<Deck, never, never> => [
  sound('steps'),
  used(name),
  meanwhile(popUp(aboard(name)), shake('船', 0.3, 2)),
];
/**
 * The count is shared with the pests, so the sixth passenger of either kind starts 开船. The 0 keeps
 * the second countTo from counting the same passenger again. In the losing road the beaver and
 * five useful ones make six; the state of 兔子 is then missing, and checkWin() cannot pass.
 */
const boards = (name: Guest, state: Boarded) =>
  dropped<'船', Boarded, Deck, '快开船' | '开船'>('船', { adds: [state] }, comesAboard(name), countTo(5, '船长', '快开船'), countTo(6, '船长', '开船', 0), checkWin());
/** Whoever lets a pest aboard hears at once what it is up to. */
const sneaksAboard = (name: Pest, state: Boarded) => {
  // His words find their place beside him when he is there in full.
  const arrives = [comesAboard(name), show(`${name}惹祸` as const), wait(0.3), say(aboard(name), pests[name][2], 'sly')];
  // 破船 has the size of 船 and lies within it, but stays hidden until a revive; from then on a pest
  // dropped there casts off at once, whatever the count. On the whole boat a pest is counted like
  // any other passenger, without checkWin() because its state is not one of those to win. A
  // mosquito is counted a second time on 海, apart from the captain's count, so that the first one
  // sets off 一只蚊子.
  return [
    // After a revive the next one is one too many.
    dropped<'破船', Boarded, Deck, '开船'>('破船', { adds: [state] }, arrives, run('开船')),
    dropped<'船', Boarded, Deck, '快开船' | '开船' | '一只蚊子'>(
      '船',
      { adds: [state] },
      arrives,
      /蚊/.test(name) ? [finish('checkPeople'), countTo(1, '海', '一只蚊子')] : [],
      countTo(5, '船长', '快开船'),
      countTo(6, '船长', '开船', 0),
    ),
  ];
};
/**
 * Takes one off the captain's count, so that the seat of a pest sent ashore is free again.
 */
const leaves = countTo(-1, '船长', '快开船', -1);

/**
 * Boarding already shows a pest's mischief, but that sits inside 麻烦, which is hidden, so nothing
 * is seen before the lost scene shows the holder. Then just the mischief of those still aboard
 * appears. The lost scene tilts the boat by -9 and sinks it by 80; revived sets both back in no
 * time, lifts the five lose states and hides the pests with their mischief, while the useful ones
 * keep their seats.
 */
export default level15(30, {
  name: '大船只剩六个座',
  title: '大水来了！挑六位乘客上船',
  hint: '点一点，听它们上船想干嘛。爱咬的、啃木头的、放臭屁的、自带海水的，都别让上船！',
  answer: ['能帮忙的上船，会捣蛋的留下。', '兔子啥也不会，可它可爱呀！'],
  room: room('beach', { furnished: false, time: 'evening' }),
  music: 'playful',
  script: component(Level_15_30),
  data: { talkInfos: regret.talks },
  sounds: regret.sounds,
  things: {
    乌云: prop(cloud({ width: 330, colour: '#8a86a8' }), { x: -190, y: 500 }),
    乌云2: prop(cloud({ width: 280, colour: '#9d98b8' }), { x: 200, y: 450 }),
    船: area({ y: 70, width: 640, height: 330 }),
    破船: area({ inside: '船', width: 640, height: 330, hidden: true }),
    船舱: prop(cabin, { inside: '船', y: 165 }),
    船长: person({ look: 'hermit', hat: 'straw', holds: 'ship' }, { inside: '船', y: 165, size: 0.62 }),
    ...byName(guests.map(aboard), (_, i) =>
      prop(icon(useful[guests[i]!][0]), { inside: '船', x: useful[guests[i]!][1], y: 62, width: 104, hidden: true })),
    ...byName(nuisances.map(aboard), (_, i) => {
      // Leaves out the state and the words, which the drops and touches use. The fish gets its
      // bowl at a width of 100, the others their icon at 84.
      const [picture, , , [x, y]] = pests[nuisances[i]!];
      return prop(picture === 'fish' ? bowl : icon(picture), { inside: '船', x, y, width: picture === 'fish' ? 100 : 84, hidden: true, topic: true });
    }),
    船壳: prop(hull, { inside: '船', y: -60 }),
    麻烦: area({ inside: '船', width: 1, height: 1, hidden: true }),
    ...byName(nuisances.map((name) => `${name}惹祸` as const), (_, i) => troubles[nuisances[i]!]),
    海: prop(sea, { y: -138 }),
    ...byName(guests, (name) => waiting(name, useful[name][0])),
    ...byName(nuisances, (name) => waiting(name, pests[name][0])),
    恐龙: prop(madeUp, { x: 520, y: -310, width: 260, voice: 'monster' }),
    ...regret.things,
  },
  start: [say('船长', '大水来了！只剩六个座！', 'scared')],
  touches: {
    船长: onTap(say('船长', '上回带了两只蚊子…别提了。', 'sad')),
    ...byName(guests, (name) => onTap(say(name, useful[name][2], 'happy'))),
    ...byName(nuisances, (name) => onTap(say(name, pests[name][2], 'sly'))),
    // Whoever has come aboard by mistake leaves again.
    ...byName(nuisances.map(aboard), (_, i) => {
      // The touches go by the twins' names, so the index leads back: 船上河狸 is the third, and the
      // third pest is 河狸. Its tap lifts lose3, lowers the count, hides twin and mischief together
      // and brings the beaver back on the shore. Useful passengers have no such touch and stay
      // aboard.
      const name = nuisances[i]!;
      return onTap(lift(pests[name][1]), leaves, sound('steps'), hide(aboard(name), `${name}惹祸`), popUp(name), say(name, '哼，下去就下去！', 'angry'));
    }),
  },
  lists: {
    快开船: [say('船长', '马上开船！上错的赶紧下！', 'scared')],
    // The script casts off with whoever is aboard when it has heard that six times;
    开船: Array.from({ length: 6 }, () => finish('updateWin15_30')),
    // and with a pair of mosquitoes at once.
    一只蚊子: [say('船长', '蚊子？！千万别凑成一对！', 'scared')],
  },
  items: {
    ...byName(guests, (name) => boards(name, name)),
    ...byName(nuisances, (name) => sneaksAboard(name, pests[name][1])),
  },
  states: { win: guests, other: nuisances.map((name) => pests[name][1]) },
  won: [
    play('船长', '欢呼'),
    say('船长', '一只蚊子都没有，开船！', 'happy'),
    sound('splash'),
    meanwhile(moveBy('船', { x: -40, y: 20 }, 2.5)),
    meanwhile(nuisances.map((name) => fadeTo(name, 0))),
    wait(0.6),
    moveTo('恐龙', { x: 190, y: -310 }, 0.8),
    say('恐龙', '等等！我就化了个妆！', 'scared'),
    play('船长', '惊讶'),
    say('船长', '恐龙是这么没的？！', 'surprised'),
  ],
  lost: [
    say('船长', '说走就走，开船！', 'happy'),
    sound('crash'),
    show('麻烦'),
    play('船长', '惊讶'),
    shake('船', 0.8, 5),
    // The guilty ones, if they are aboard.
    meanwhile(nuisances.map((name) => jumpBy(aboard(name), { x: 0, y: 0, height: 60 }, 0.5))),
    regret.told,
    play('船长', '惊讶'),
    sound('bubbles'),
    meanwhile(turnTo('船', -9, 1.2)),
    moveBy('船', { y: -80 }, 1.2),
  ],
  revived: [
    show('破船'),
    nuisances.flatMap((name) => [lift(pests[name][1]), hide(aboard(name), `${name}惹祸`)]),
    hide('麻烦'),
    turnTo('船', 0, 0),
    moveHome('船', 0),
    play('船长', '待机'),
    say('船长', '捣蛋的都下去！再上错就沉了！', 'angry'),
  ],
  roads: { win: guests.map((name) => drag(name, '船')), lose: [drag('河狸', '船'), ...guests.slice(0, 5).map((name) => drag(name, '船'))] },
});
