/*
 * Builds a level in which seven guests must each be dragged onto the one thing that scares them.
 * The `guests` table feeds the figures, the speech sounds, the props and the drop rules, mostly
 * through `each`, so their names stay in step. The first tap on 小鬼 sets 状态; until then a guest
 * dropped on a prop is just sent home. After that his own prop makes him run and another one makes
 * him laugh, and both cases report to Level_15_238 with `finish`. Neither `win` nor `lose` is
 * called here, so the script settles the result.
 */
import { Level_15_238 } from '../../src/script/game/Game_15/Level_15_238';
import { figure, type FigureRecord } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { component, label, node } from '../kit';
import {
  again, area, deal, dropped, finish, freely, handOver, hide, letGo, level15, moveBy, moveHome, moveTo, onTap, onTouch, part, person,
  play, prop, say, smallInHand, sound, tap, tapped, tell, wait, wear,
} from '../kit/level';

interface Guest {
  /**
   * Goes to `person` for the drawing and to `figure` for the voice of the `says` line, so a new
   * look can also change how the guest sounds.
   */
  look: FigureRecord;
  /** How they introduce themselves, */
  says: string;
  /** and what scares them. */
  fear: IconName;
  /** What they say to anything else: the next try is less of a guess. */
  laughs: string;
  screams: string;
}

/**
 * A key is the guest's thing, his entry in `items` and, with 吓 in front, his prop. `says` doubles
 * as the key of his speech sound, so two guests with the same line would share one entry. `as
 * const satisfies` checks the shape and still keeps the literal keys for `Name`.
 */
const guests = {
  跳舞: { look: { look: 'beauty', hair: 'bun', wear: 'dress' }, says: '我是专业舞蹈生！', fear: 'birthday-cake', laughs: '就这？我只怕过生日！', screams: '三千大卡！别过来！' },
  药师: { look: { look: 'student', glasses: 'round', wear: 'tang' }, says: '我是中医药大学学生会主席！', fear: 'cup-with-straw', laughs: '就这？我只怕喝凉的！', screams: '冰的？伤胃——！' },
  画画: { look: { look: 'girl', hat: 'beanie', wear: 'overalls' }, says: '我是未来的大画家！', fear: 'robot', laughs: '就这？我只怕机器画画！', screams: '一秒画一百张！' },
  武术: { look: { look: 'man', wear: 'tang', colour: '#ffffff', hat: 'headband' }, says: '我是全国武术冠军！', fear: 'thong-sandal', laughs: '就这？我只怕我妈！', screams: '妈！我错了！' },
  心理学: { look: { look: 'clerk', wear: 'cardigan' }, says: '我是未来的心理学家！', fear: 'ring', laughs: '就这？我只怕催婚！', screams: '别问我对象！' },
  地质: { look: { look: 'uncle', hat: 'helmet', wear: 'builder' }, says: '我们搞地质的，看过地球的前世今生！', fear: 'house', laughs: '就这？我只怕看房价！', screams: '一平米八万？！' },
  乒乓: { look: { look: 'sportsman', holds: 'ping-pong' }, says: '我是打乒乓球的，要为国争光！', fear: 'soccer-ball', laughs: '就这？我只怕踢球！', screams: '足球？我不会！' },
} as const satisfies Record<string, Guest>;
type Name = keyof typeof guests;
const names = Object.keys(guests) as Name[];
/**
 * `called` turns a name into the key and `make` gives the value, so `each(scare, …)` yields 吓跳舞,
 * 吓药师 and so on. Object.fromEntries forgets the literal keys, and the cast puts them back.
 */
const each = <K extends string, R>(called: (name: Name) => K, make: (name: Name, i: number) => R) =>
  Object.fromEntries(names.map((name, i) => [called(name), make(name, i)])) as Record<K, R>;
const scare = <const N extends Name>(name: N) => `吓${name}` as const;
/** So that the answers do not stand in the order of the guests. */
const order: readonly Name[] = ['武术', '心理学', '跳舞', '乒乓', '药师', '地质', '画画'];

/**
 * Four props stand at y -420 and three at y -550. 跳舞 is at 2 in `order`, so x is -270 + 360 = 90;
 * 药师 is at 4, so x is -180 in the second row. A guest left out of `order` would count as -1 and
 * land at x -450, so a new one has to be added there too.
 */
const placeOf = (name: Name) => {
  const nth = order.indexOf(name);
  return nth < 4 ? { x: -270 + nth * 180, y: -420 } : { x: -180 + (nth - 4) * 180, y: -550 };
};

/** He is taken to what scares him; the rest he laughs at. */
const rulesOf = (name: Name) => [
  ...names.map((other) => dropped(scare(other), { unless: ['状态'] }, letGo(name), moveHome(name, 0.2), handOver(finish('拖不动')))),
  dropped<`吓${Name}`, never, Name | `吓${Name}` | '小鬼'>(
    scare(name),
    {},
    hide(scare(name)),
    sound('gasp'),
    letGo(name),
    moveHome(name, 0.2),
    play('小鬼', '大笑'),
    say(name, guests[name].screams, 'scared'),
    play(name, '跑'),
    moveBy(name, { x: 420 }, 0.5),
    play('小鬼', '待机'),
    finish('人消失'),
    handOver(finish('人出现')),
  ),
  ...names.map((other) =>
    dropped<`吓${Name}`, never, Name | `吓${Name}` | '小鬼'>(scare(other), {}, letGo(name), moveHome(name, 0.2), sound('boing'), say(name, guests[name].laughs, 'happy'), handOver(finish('第几次'))),
  ),
  dropped('小鬼', {}, letGo(name), moveHome(name, 0.2), say('小鬼', '他不怕我，得用他怕的东西！', 'sad')),
  dropped('地方', {}, letGo(name), moveHome(name, 0.2)),
];

/**
 * In `rulesOf` the laughing rules cover all seven props, the guest's own among them, so his scream
 * has to be listed before them. Drops on 小鬼 or 地方 send him home without a `finish`. Both roads tap
 * 小鬼 first to get 状态; the lose road then gives each guest the next one's prop, and % takes the
 * last, 乒乓 at 6, round to 吓跳舞.
 */
export default level15(238, {
  name: '小鬼实习记',
  title: '帮实习小鬼吓跑七位客人',
  hint: '先点小鬼变身，再把客人拖到他怕的东西上！跳舞的怕蛋糕，学武的怕拖鞋，学中医的怕冰饮，打乒乓的怕足球…',
  answer: ['每个人都有一样最怕的。', '学武的，也怕妈妈的拖鞋！'],
  room: room('underworld'),
  music: 'sneaky',
  data: { downTimeNum: 150 },
  script: component(Level_15_238),
  sounds: Object.fromEntries([
    ['小鬼：等等！我还没变身！', { kind: 'speech', text: '等等！我还没变身！', voice: 'ghost', mood: 'scared' }],
    ...names.map((name) => [guests[name].says, { kind: 'speech', text: guests[name].says, voice: figure(guests[name].look).voice, mood: 'happy' }]),
  ]),
  tile: { 拖动Node: [150, -80], 跳舞: [0, 0] },
  things: {
    招牌: prop(signboard({ width: 420, colour: '#7a2f4a' }), { y: 350 }, node('字', { y: 4 }, label('地府鬼屋', { size: 50, color: 0xffffff }))),
    地方: area({ width: 3000, height: 4000 }),
    拖动Node: area({ x: 450, y: -80, width: 10, height: 10, opacity: 0 }),
    ...each((name) => name, (name) => person(guests[name].look, { inside: '拖动Node', x: -280, size: 1.15 })),
    小鬼: person({ look: 'ghost', mood: 'sad', slots: { 鬼脸: { on: 'head', picture: icon('ogre'), y: 66, width: 206, shown: false } } }, { x: -230, y: -90, size: 1 }),
    ...each(scare, (name) => prop(icon(guests[name].fear), { ...placeOf(name), width: 108 })),
  },
  start: [
    say('小鬼', '第一天上班！点我，我变身！', 'happy'),
    finish('重置位置'),
    handOver(finish('人出现')),
  ],
  // People know what to carry where, but not who.
  touches: {
    ...each(scare, () => freely(again(onTouch(sound('pop'), say('小鬼', '他怕啥，就把他拖过去！'))))),
    ...each((name) => name, (name) => [smallInHand(name, 0.3), onTap(letGo(name), say(name, guests[name].says, 'happy'))]),
  },
  items: {
    小鬼: [
      tapped({ if: ['状态'] }, say('小鬼', '他最怕什么呢？', 'surprised')),
      tapped({ adds: ['状态'] }, sound('magic'), wear('小鬼', '鬼脸', '鬼脸'), say('小鬼', '变身！我凶不凶？', 'happy')),
    ],
    ...each((name) => name, rulesOf),
  },
  states: { other: ['状态'] },
  won: [
    play('小鬼', '欢呼'),
    say('小鬼', '全吓跑啦！我能转正了！', 'happy'),
    sound('phone'),
    part('小鬼', '鬼脸', false),
    play('小鬼', '惊讶'),
    tell('阎王：小鬼，今晚全员加班！'),
    moveTo('小鬼', { x: 60, y: -90 }, 0.5),
    play('小鬼', '晕倒', 1.4),
  ],
  lost: [part('小鬼', '鬼脸', false), play('小鬼', '哭'), say('小鬼', '客人都不怕我，实习黄了…', 'sad'), wait(0.4)],
  roads: {
    win: [tap('小鬼'), deal(each((name) => name, scare))],
    lose: [tap('小鬼'), deal(each((name) => name, (_, i) => scare(names[(i + 1) % names.length]!)))],
  },
});
