/*
 * Sets up a spelling game in which eight animal pupils say their names and the player drags
 * character tiles onto a sheet of paper, then taps the writing hand. One table of pupils feeds the
 * figures, the speech bubbles with their tiles, the recordings and the winning road, tied together
 * by the pupil's name and his number from 1 to 8. The script is given the hearts, the bubble area
 * and the row on the paper to work with. At the end the teacher turns out to be a snake.
 */
import { Layout, Skeleton } from '#engine';
import { Level_15_166 } from '../../src/script/game/Game_15/Level_15_166';
import type { VoiceName } from '../../src/engine/audio/recipes';
import { rig, type FigureRecord } from '../art/figure';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { sheet } from '../art/props';
import { room } from '../art/rooms';
import { box, path } from '../art/shapes';
import { button, component, label, node, ref, sprite } from '../kit';
import {
  area, caption, drag, freely, goOn, hide, level15, lines, onTap, pause, person, play, popUp, prop, put, say, shake, sound, tap,
  thing, wait,
  type Thing,
} from '../kit/level';

interface Pupil {
  /**
   * Never null or undefined, so a pupil cannot be entered without an animal's head.
   */
  head: NonNullable<FigureRecord['head']>;
  voice: VoiceName;
  /** How he tells his name, and what he answers. */
  says: string;
  /**
   * Both spoken and written: it is recorded in a happy voice as right1, right2 and so on, and
   * stands in the bubble as 正确1, 正确2.
   */
  glad: string;
  /**
   * The angry counterpart, recorded as error1 and written as 错误1, with the same number.
   */
  cross: string;
  /** His tiles; a second one of a character has a 1 behind it. */
  tiles: readonly string[];
}

/**
 * The tiles hold the characters of the name, shuffled, and one decoy that sounds alike: 狼 beside
 * 郎, or 大 beside 达. Three characters make four tiles, four make five. Using satisfies keeps the
 * exact names as keys, which Name depends on.
 */
const pupils = {
  郎来了: { head: 'wolf', voice: 'man', says: '我姓郎，大家见我就喊…', glad: '别跑呀，我吃素！', cross: '听清楚，我姓啥？', tiles: ['了', '狼', '来', '郎'] },
  朱一群: { head: 'pig', voice: 'pig', says: '我姓朱，一个顶一群！', glad: '哼哼，对！', cross: '哼！没吃饱？', tiles: ['猪', '群', '朱', '一'] },
  杨咩咩: { head: 'sheep', voice: 'girl', says: '我姓杨，我咋叫就叫啥。', glad: '咩咩！', cross: '咩？？', tiles: ['咩', '羊', '杨', '咩1'] },
  侯上树: { head: 'monkey', voice: 'boy', says: '我姓侯，没事就上树。', glad: '下课树上见！', cross: '上错树啦！', tiles: ['树', '侯', '猴', '上'] },
  胡吃素: { head: 'tiger', voice: 'monster', says: '我姓胡，改吃素了。', glad: '同桌，别抖。', cross: '气得我想吃肉！', tiles: ['素', '虎', '吃', '胡'] },
  涂白白: { head: 'rabbit', voice: 'girl', says: '我姓涂，白了又白。', glad: '天生的，没抹粉！', cross: '我急了会咬人！', tiles: ['白', '兔', '白1', '涂'] },
  姬下蛋: { head: 'chicken', voice: 'duck', says: '我姓姬，每天下一个…', glad: '送你一个！', cross: '咯咯哒！错！', tiles: ['蛋', '鸡', '下', '姬'] },
  公孙胖达: { head: 'panda', voice: 'boy', says: '复姓公孙，胖胖的，到达的达。', glad: '国宝也得上学。', cross: '我要找园长！', tiles: ['达', '孙', '大', '胖', '公'] },
} satisfies Record<string, Pupil>;
type Name = keyof typeof pupils;
/**
 * The order of the table decides the seat and the number of a pupil: the first is 1 in the sounds
 * and in the bubbles. Moving an entry renumbers those behind it.
 */
const NAMES = Object.keys(pupils) as Name[];

/**
 * The keys are animation names and the values are the figure kit's own movements. The same four
 * keys are asked for again under also, so the two lists have to agree.
 */
const who = (name: Name): FigureRecord => ({ look: 'pupil', head: pupils[name].head, animations: { zhan: 'wave', xiao: 'laugh', shengqi: 'angry', zuo: 'sit' } });
const BUBBLE = { width: 700, height: 250 };
/** How far its tail goes up: to the feet of the lower row, or past them to the upper one. */
const TAIL = { upper: 236, lower: 34 };
/**
 * Four to a row, 178 apart: x is -268, -90, 88 and 266. The first four stand in the upper row at
 * 300, the others at 110.
 */
const spot = (i: number) => ({ x: (i % 4) * 178 - 268, y: i < 4 ? 300 : 110 });
/** A speech bubble below who speaks. */
const bubble = (i: number) => {
  const up = i < 4 ? TAIL.upper : TAIL.lower;
  // From the scene's middle to the picture's left edge: the first pupil at -268 has his tail at
  // 350 - 268 = 82.
  const x = BUBBLE.width / 2 + spot(i).x;
  // The tail starts 10 below the top of the white box, so the two overlap and no seam shows.
  const top = up + 12;
  // Between two heads of the lower row, and inside the picture.
  const side = i === 3 ? -1 : 1;
  // For the upper row the tail swings sideways to pass the heads below. For the fourth pupil x is
  // 616, and 616 + 108 = 724 would leave the 700 wide picture, so his bends to the left.
  const tail =
    i < 4
      ? `M${x + side * 72} ${top}C${x + side * 88} ${top - 120} ${x + side * 88} ${top - 190} ${x + side * 34} 4C${x + side * 108} ${top - 180} ${x + side * 106} ${top - 110} ${x + side * 108} ${top}z`
      : `M${x - 8} ${top}L${x + 10} 4L${x + 36} ${top}z`;
  // The height grows by twice the tail, which leaves the box at one distance from the middle: its
  // centre is at up + 107, the picture's at up + 125. Long and short tails can therefore share the
  // same text positions.
  return draw(BUBBLE.width, BUBBLE.height + 2 * up, box(4, up + 8, 692, 210, 44, '#d1cae1'), path(tail, '#ffffff'), box(4, up + 2, 692, 210, 44, '#ffffff'));
};

const people = Object.fromEntries(
  NAMES.map((name, i) => [
    `人${name}`,
    person(who(name), { ...spot(i), size: 0.62, also: ['zhan', 'xiao', 'shengqi', 'zuo'] }),
  ]),
) as Record<`人${Name}`, Thing>;

const SIDE = 92;
const card = draw(SIDE, SIDE, box(2, 5, SIDE - 4, SIDE - 5, 14, '#6fb04c'), box(2, 0, SIDE - 4, SIDE - 7, 14, '#f4ffe6'));
/**
 * The node keeps the full name and the label drops the 1: 咩1 is a node of its own but reads 咩.
 * Without the mark the two tiles would share one name.
 */
const tile = (name: string, x: number) => node(name, { x, y: -94, width: SIDE, height: SIDE }, sprite(card), node('字', { y: 4, color: 0x2f4a2a }, label(name.replace('1', ''), { size: 62 })));
const text = (words: string, y: number) => [node('话', { y, width: 640, height: 80, color: 0x3b2f4a }, label(words, { size: 44, overflow: 'shrink' }))];
/** His tiles come first: the script takes all that lies in there for one. */
const entries = Object.fromEntries(
  NAMES.map((name, i) => {
    const { says, tiles, glad, cross } = pupils[name];
    // The key is the pupil's plain name, while his figure has 人 in front. Tiles are 112 apart
    // around the middle, so four stand at -168, -56, 56 and 168, and five still fit in the bubble.
    // Both replies start inactive.
    return [
      name,
      thing(
        { inside: '对话', width: BUBBLE.width, height: bubble(i).height, hidden: true },
        sprite(bubble(i)),
        node(`${i + 1}`, { y: 66, width: 640, height: 70, color: 0x3b2f4a }, label(says, { size: 44, overflow: 'shrink' }), tiles.map((each, k) => tile(each, (k - (tiles.length - 1) / 2) * 112))),
        node(`正确${i + 1}`, { active: false }, text(glad, 16)),
        node(`错误${i + 1}`, { active: false }, text(cross, 16)),
      ),
    ];
  }),
) as Record<Name, Thing>;

/** The pupils stand on it in two rows. */
const steps = draw(740, 370, box(10, 0, 720, 190, 14, '#c98a55'), box(10, 0, 720, 26, 12, '#f0c48f'), box(0, 186, 740, 184, 14, '#b8794a'), box(0, 186, 740, 26, 12, '#e3ab6a'));

/**
 * The drop area paperRight covers the right 440 of these 640: the paper and the area both end at x
 * 280.
 */
const PAPER = { width: 640, height: 190 };
/**
 * The stroke ends where it began, at 0, 0, so it can repeat without a jump.
 */
const hand = rig({
  pieces: { 手: { picture: icon('writing-hand-light'), width: 150 } },
  animations: { xie: { seconds: 0.5, pieces: { 手: { move: [[0, 0, 0], [0.12, -50, 14], [0.25, -20, -10], [0.38, -60, 10], [0.5, 0, 0]] } } }, daiji: 'breathe' },
});
const spelled = (...tiles: string[]) => [...tiles.map((each) => drag(each, 'paperRight')), tap('shou'), pause(2.5)];

export default level15(166, {
  name: '动物小学报到',
  title: '听它说，写对新同学的名字',
  hint: '它们的姓都跟自己同音：狼姓郎，猪姓朱，羊姓杨。把字按顺序拖到纸上，再点写字的手。',
  answer: ['姓和动物念起来一样。', '听声音写，别看长相！'],
  room: room('classroom', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 300 },
  script: component(Level_15_166, { hp: ref('爱心'), dialogue: ref('对话'), paper: ref('行') }),
  sounds: {
    写字: { kind: 'tone', name: 'rub', seconds: 1.2 },
    ...Object.fromEntries(
      NAMES.flatMap((name, i) => {
        const { voice, says, glad, cross } = pupils[name];
        // lines() gives back a record keyed by the spoken text, so the text itself is used to take
        // the sound out.
        return [[`${i + 1}`, lines(voice, 'calm', says)[says]!], [`right${i + 1}`, lines(voice, 'happy', glad)[glad]!], [`error${i + 1}`, lines(voice, 'angry', cross)[cross]!]];
      }),
    ),
  },
  things: {
    台阶: prop(steps, { y: 25 }),
    爱心: area({ x: -66, y: 470, width: 200, height: 60 }, ['0', '1', '2'].map((name, i) => node(name, { x: i * 66, width: 56, height: 56 }, sprite(icon('red-heart'))))),
    ...people,
    对话: area({ y: -110, ...BUBBLE }),
    ...entries,
    纸: prop(draw(PAPER.width, PAPER.height, place(sheet({ ...PAPER, lined: false }), 0, 0)), { x: -40, y: -400 }),
    paperRight: area({ x: 60, y: -400, width: 440, height: PAPER.height }),
    行: area({ inside: '纸', width: 0, height: SIDE }, component(Layout, { spacing: 52, resizes: false })),
    shou: thing({ x: 290, y: -520, width: 150, height: 150 }, component(Skeleton, { data: hand, animation: 'daiji', loop: true }), button('clickHand'), caption('写', -66, 44, 0x2f6fb0)),
    佘老师: prop(icon('snake'), { x: 150, y: -400, width: 330, hidden: true }),
    老师: area({ x: 220, y: -480, width: 150, height: 120, voice: 'woman' }),
  },
  start: [say('老师', '把字拖到纸上，我来写。'), goOn(), say('老师', '新同学报到！说说叫啥？', 'happy')],
  touches: Object.fromEntries(NAMES.map((name) => [`人${name}`, freely(onTap(sound('boing'), shake(`人${name}`, 0.3, 5)))])),
  won: [wait(1.5), sound('bell'), say('老师', '都坐好！我是班主任。', 'happy'), sound('magic'), hide('shou'), popUp('佘老师'), put('老师', { x: 235, y: -310 }), say('老师', '我姓佘，念“蛇”。', 'sly'), ...NAMES.map((name) => play(`人${name}`, '发抖')), sound('boing'), wait(1.4)],
  lost: [wait(1), put('老师', { x: 220, y: -410 }), say('老师', '都写错…狼姓郎，猪姓朱呀！', 'sad')],
  roads: {
    win: NAMES.flatMap((name) => {
      const seen = new Set<string>();
      // The second time a character turns up it takes the tile with the 1: 杨咩咩 becomes 杨, 咩, 咩1.
      // This works for two of a kind; a third would ask for 咩1 again.
      return spelled(...[...name].map((each) => (seen.has(each) ? `${each}1` : (seen.add(each), each))));
    }),
    lose: [...spelled('狼'), ...spelled('狼'), ...spelled('狼')],
  },
});
