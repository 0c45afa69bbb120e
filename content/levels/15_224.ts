/*
 * Seats ten guests who each start on another's chair, in pairs, so that one swap puts two of them
 * right. `guests` gives each his look, the object at his chair and his line, and `things` turns
 * that into chairs, figures and marks. A guest dropped on his own chair is handed to the
 * Level_15_224 script for the swap, while a drop on an unrelated chair costs a step. The level is
 * won when all ten names are present as states.
 */
import { Level_15_224 } from '../../src/script/game/Game_15/Level_15_224';
import { Level_15_224_zuoyou } from '../../src/script/game/Game_15/Level_15_224_zuoyou';
import type { FigureRecord, LookName } from '../art/figure';
import { chair } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc } from '../art/shapes';
import { component, node, sprite } from '../kit';
import {
  area, bubble, drag, dropped, fadeTo, finish, freely, handOver, hide, level15, lines, meanwhile, onPress, onRelease, onTap,
  person, play, popUp, prop, say, show, sound, untilSaid, wait, type Thing, type Things,
} from '../kit/level';

/** In the order of their own chairs: who it is, what stands at his chair, and how he speaks. */
const guests = {
  学生: ['graduate', 'backpack', 'boy', '别以为我是大学生就好糊弄！'],
  健身教练: [{ look: 'sportsman', build: 'strong' }, 'flexed-biceps', 'man', '我的肌肉是合格的纪念品。'],
  小丑: [{ look: 'man', hair: 'afro', hairColour: '#f8394b', hat: 'party', wear: 'checked' }, 'balloon', 'boy', '我永远都是您最忠实的信徒。'],
  保安: ['policeman', 'flashlight', 'man', '我还是愿意相信，大家都是好孩子。'],
  女巫: ['witch', 'crystal-ball', 'granny', '女巫说，今晚是个平安夜。'],
  修女: [{ look: 'woman', hat: 'scarf', hatColour: '#3a3650', wear: 'gown', colour: '#3a3650' }, 'candle', 'woman', '愿主庇佑你。'],
  舞蹈家: [{ look: 'beauty', hair: 'bun', wear: 'sundress', colour: '#ff9fbd' }, 'ballet-shoes', 'girl', '我想要一个不会亲吻我的观众。'],
  艺术家: [{ look: 'man', hat: 'beanie', beard: 'goatee', wear: 'rags' }, 'artist-palette', 'man', '艺术家？我只是个没有钱的流浪汉罢了。'],
  猎人: [{ look: 'man', hat: 'ushanka', beard: 'full', wear: 'vest' }, 'water-pistol', 'grandpa', '我的枪很准，你要试一试吗？'],
  翻译: [{ look: 'secretary', hat: 'headphones' }, 'globe-showing-asia-australia', 'woman', '我会多国语言。'],
} as const satisfies Record<string, readonly [LookName | FigureRecord, IconName, Parameters<typeof lines>[0], string]>;
type Name = keyof typeof guests;
const names = Object.keys(guests) as Name[];

/** Two of them sit on each other's chairs, one above and one below. */
const partner = (i: number) => (i < 5 ? 5 + ((i + 1) % 5) : (i - 5 + 4) % 5);
/**
 * Runs from -2 to 2 in both rows. `partner` shifts by one column between the rows: guest 0 pairs
 * with 5 + 1 = 6, and guest 6 leads back to (1 + 4) % 5 = 0, so the relation holds both ways.
 */
const column = (i: number) => (i % 5) - 2;
/**
 * Place of the guest's own chair, not of where he sits at first. Index 0 gives x -290, y 130 and
 * index 9 gives x 290, y -225.
 */
const spot = (i: number) => ({ x: column(i) * 145, y: i < 5 ? 130 : -225 });
/**
 * The middle column counts as 0, together with the two on the left. A guest carries the side of
 * his own chair, even while he sits on his partner's.
 */
const side = (i: number) => component(Level_15_224_zuoyou, { zuoyou: column(i) > 0 ? 1 : 0 });

/**
 * The cast names just the three kinds of keys that the steps below refer to; the objects, check
 * marks and bubbles are in the result as well.
 */
const things = Object.fromEntries(
  names.flatMap((name, i): [string, Thing][] => {
    const { x, y } = spot(i);
    const [who, thing] = guests[name];
    // Made before the list, because the area that gets dragged takes its width and height from the
    // figure inside it.
    const looks = person(who, { inside: name, size: 0.5, also: ['惊讶'] });
    const { width = 100, height = 210 } = looks.place;
    return [
      [`${name}椅子`, prop(chair({ colour: '#8a5ad0' }), { x, y, width: 104 }, side(i))],
      [name, area({ inside: `${names[partner(i)]!}椅子`, y: 42, width, height }, side(i))],
      [`${name}像`, looks],
      [`${name}的东西`, prop(icon(thing), { x, y: y - 116, width: 86 })],
      [`${name}对勾`, prop(icon('check-mark-button'), { x: x + 48, y: y - 96, width: 40, hidden: true })],
      [`${name}SayNode`, bubble(`${name}像`, { width: 430, height: 122 })],
    ];
  }),
) as Things as Record<Name | `${Name}椅子` | `${Name}像`, Thing>;

/**
 * `lost` waits for this exact text before it shows the dark picture, and `sounds` gives it a
 * voice, so both use the one constant.
 */
const REMARK = '看来有人不太清楚自己的位置啊。';
/**
 * Object.fromEntries forgets which keys it was given, so the cast restores them. The index is
 * passed on because `items` needs it to find the partner.
 */
const each = <R>(make: (name: Name, i: number) => R) => Object.fromEntries(names.map((name, i) => [name, make(name, i)])) as Record<Name, R>;
/** Steps for the second row, and for the host behind it. */
const steps = draw(
  750,
  430,
  box(270, 0, 210, 200, 10, '#8a4a3a'),
  box(262, 0, 226, 26, 10, '#d98a5a'),
  box(0, 178, 750, 252, 0, '#8a4a3a'),
  box(0, 170, 750, 130, 0, '#d98a5a'),
  box(0, 292, 750, 14, 0, '#f0b07a'),
);
/**
 * Covers the whole scene while the host and the cake are hidden and the wolf is put in the host's
 * place. The swap has to happen between the two fades, or it would be seen.
 */
const night = draw(750, 1250, box(0, 0, 750, 1250, 0, '#1c1838'));
const glint = draw(150, 60, disc(34, 30, 24, '#ffd84a'), disc(116, 30, 24, '#ffd84a'), disc(38, 30, 10, '#1c1838'), disc(112, 30, 10, '#1c1838'));
const surprised = names.map((name) => meanwhile(play(`${name}像`, '惊讶')));

/**
 * Each guest has eight wrong chairs: ten less his own and his partner's, where he sits at first.
 * Dropped back there he falls through to 外面, which costs nothing. The winning road needs only the
 * first five guests, as their partners are the other five. The losing road drags one guest to a
 * wrong chair four times, matching `totalStep`.
 */
export default level15(224, {
  name: '天黑请闭眼',
  title: '玩游戏前，让大家坐对座位',
  hint: '椅子前放着谁的东西，就是谁的座位！拖着人坐过去，原来坐那儿的会换过来。',
  answer: ['什么人，用什么东西；', '换一次，两个人都坐对'],
  room: room('stage'),
  music: 'sneaky',
  data: { downTimeNum: 180, totalStep: 4 },
  script: component(Level_15_224),
  sounds: {
    ...Object.assign({}, ...names.map((name) => lines(guests[name][2], 'calm', guests[name][3]))),
    ...lines('man', 'sly', REMARK),
  },
  things: {
    台阶: prop(steps, { y: 45 }),
    主持人: person({ look: 'man', hat: 'top', wear: 'tuxedo', beard: 'handlebar' }, { x: 0, y: 400, size: 0.62 }),
    狼人: person({ look: 'man', head: 'wolf', wear: 'tuxedo' }, { x: 0, y: 400, size: 0.62, hidden: true }, node('奶油', { y: 10, width: 60, height: 60 }, sprite(icon('shortcake', { size: 60 })))),
    蛋糕: prop(icon('birthday-cake'), { x: 0, y: -510, width: 150 }),
    外面: area({ width: 3000, height: 4000 }),
    ...things,
    拖动Node: area({ width: 10, height: 10, zIndex: 20 }),
    天黑: prop(night, { hidden: true, opacity: 0, zIndex: 60 }),
    眼睛: prop(glint, { y: 430, width: 110, hidden: true, zIndex: 61 }),
    失败底图: prop(draw(750, 1250, box(0, 0, 750, 1250, 0, '#1c1838cc'), place(icon('zzz'), 275, 500, { width: 200 })), { hidden: true, zIndex: 50 }),
    主持人SayNode: bubble('主持人', { width: 430, height: 122 }),
  },
  start: [say('主持人', '坐对了，就开始切蛋糕！', 'happy')],
  touches: {
    ...each((name) => [
      freely(onPress(finish('lastParent', name))),
      // Who sits right already is not lifted, and nothing follows then.
      onRelease(wait(0), handOver(finish('backParent', name))),
    ]),
    主持人: onTap(say('主持人', '椅子前的东西是谁的？', 'sly')),
    蛋糕: onTap(say('主持人', '不许偷吃！咕噜…', 'sly')),
  },
  items: each((name, i) => [
    dropped(`${name}椅子`, {}, handOver(finish(`switch_${name}_${name}椅子`, name))),
    ...names
      .filter((other) => other !== name && other !== names[partner(i)])
      .map((other) => dropped(`${other}椅子`, {}, sound('wrong'), finish('costStep'))),
    // Anywhere else he goes back by himself.
    dropped('外面', {}),
  ]),
  states: { win: names },
  won: [
    say('主持人', '都坐好了？天黑请闭眼！', 'happy'),
    show('天黑'),
    fadeTo('天黑', 255, 0.6),
    hide('主持人', '蛋糕'),
    popUp('眼睛'),
    sound('bubbles'),
    wait(0.9),
    hide('眼睛'),
    show('狼人'),
    fadeTo('天黑', 0, 0.5),
    surprised,
    sound('gasp'),
    wait(0.5),
    say('狼人', '嗝…我是好人！真的！', 'sly'),
    wait(0.5),
  ],
  lost: [untilSaid(REMARK), show('失败底图'), say('主持人', '椅子前的东西都不看？散场！', 'angry')],
  revived: [say('主持人', '好吧，再给两次机会！')],
  roads: {
    win: names.slice(0, 5).map((name) => drag(name, `${name}椅子`)),
    lose: [0, 1, 2, 3].map(() => drag('学生', '猎人椅子')),
  },
});
