/*
 * Sends ten callers to a woman's door, one per round, each with an offer she has to turn against
 * him. The callers are built from one table, dressed with the extra slots the script switches, and
 * placed in a row inside a shared container that the script receives as nanCollect. Their order
 * ties everything together: the caller's name, his line and her replies are all found by the same
 * position. The outcome of a reply is passed on by finish(), and the tenth caller is treated
 * differently because he ends the level.
 */
import { Skeleton } from '#engine';
import { Level_23_4, provocations } from '../../src/script/game/Game_23/Level_23_4';
import { rig, type FigureRecord } from '../art/figure';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import { area, finish, hide, meanwhile, moveBy, play, popUp, prop, put, say, shake, show, sound, turnTo, thing, wait, type Thing } from '../kit/level';
import { duelist, hearts } from '../kit/level/duelCast';
import { ledDuel } from '../kit/level/ledDuel';

/**
 * Four rows, 34 apart, each with a point to the left, a point to the right and a stud in the
 * middle. The tips lie at y 32, 66, 100 and 134, within the head of the mace.
 */
const spikes = [0, 1, 2, 3].flatMap((row) => [
  path(`M22 ${row * 34 + 22}L2 ${row * 34 + 32}L22 ${row * 34 + 42}z`, '#9aa3bd'),
  path(`M78 ${row * 34 + 22}L98 ${row * 34 + 32}L78 ${row * 34 + 42}z`, '#9aa3bd'),
  disc(50, row * 34 + 32, 8, '#e3e8f5'),
]);
/**
 * Later shapes cover earlier ones, so spikes have to come after the head's box: the studs at x 50
 * lie inside it and would vanish beneath it.
 */
const mace = draw(100, 330, line('M50 150V318', '#a8703e', 20), spikes, box(18, 6, 64, 160, 30, '#6c7390'), spikes);
/**
 * The red panel is inset by 8 on each side, which gives 134 by 154 and leaves a yellow border. The
 * wording isn't part of the picture; 传单 adds it as a label.
 */
const flyer = draw(150, 170, box(0, 0, 150, 170, 8, '#ffd54a'), box(8, 8, 134, 154, 6, '#f8394b'));
/**
 * The hand covers the flyer's lower right corner. Its offset plus its size, 70 + 110 and 90 + 110,
 * gives exactly the 180 by 200 canvas, so moving or enlarging it means enlarging the canvas too.
 */
const hand = compose(
  [
    { picture: flyer, x: 0, y: 0 },
    { picture: icon('raised-hand', { size: 110 }), x: 70, y: 90 },
  ],
  { width: 180, height: 200 },
);

/**
 * The order is the order of the rounds: entry 0 becomes caller 1 and speaks lines[0]. The courier
 * has to stay tenth, because the last replies and the won scene are about his parcel.
 */
const visitors: readonly FigureRecord[] = [
  { look: 'sportsman' },
  { look: 'waiter', hair: 'mohawk', hairColour: 'ginger' },
  { look: 'clerk' },
  { look: 'richMan' },
  { look: 'doctor' },
  { look: 'hermit' },
  { look: 'man', wear: 'suit', colour: '#3f9a8a', holds: 'luggage' },
  { look: 'thief' },
  { look: 'uncle', holds: 'egg' },
  { look: 'courier', holds: 'package' },
];
/**
 * Decides which round is the last and where the mirrored slot numbers start. Nth is written out by
 * hand, so another visitor needs a new member there too.
 */
const COUNT = visitors.length;
/**
 * Where the first caller stands. Each next one is 187 further right, so the second is at 292 and
 * the tenth at 1788.
 */
const FIRST = 105;
type Nth = '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9' | '10';
/**
 * A radius of 22 on a radius of 28 leaves a white ring 6 wide.
 */
const badge = (colour: string) => draw(56, 56, disc(28, 28, 28, '#ffffff'), disc(28, 28, 22, colour));
/**
 * Picked by nth % 5, so caller 1 gets the second colour, caller 5 the first, and callers 1 and 6
 * match. Through coloured(), caller 1 carries his badge under both 衣服颜色变1 and 衣服颜色变10.
 */
const badges = ['#f04848', '#ffb02e', '#43c94b', '#35a5f5', '#b26be0'];
/** The script counts the colours from the last man on at first, and gives each his own later: he looks alike in both. */
const coloured = <P>(nth: number, slot: string, picture: P) => ({ [`${slot}${nth}`]: picture, [`${slot}${COUNT + 1 - nth}`]: picture });
/** Whoever has sold something is decorated for it; until then he sweats. */
const salesman = (nth: number) =>
  ({
    bones: { 成功贱笑: { on: 'head' }, 闭嘴: { on: 'head' } },
    slots: {
      衣服变颜色10: {
        on: 'torso',
        pictures: { ...coloured(nth, '衣服颜色变', badge(badges[nth % badges.length]!)), [`衣服变颜色${nth}`]: icon('rosette') },
        x: 36,
        y: 74,
        width: 46,
      },
      鞋子改颜色10: { on: 'footRight', pictures: { ...coloured(nth, '鞋子颜色变', nothing), [`鞋子改颜色${nth}`]: icon('sparkles') }, width: 60 },
      正面身体: { on: 'torso', pictures: { 共用身体: nothing, 共用身体_0: icon('1st-place-medal') }, y: 50, width: 80 },
      汗: { on: '成功贱笑', picture: icon('droplet'), x: -84, y: 110, width: 26 },
      汗二: { on: '闭嘴', picture: icon('droplet'), x: 90, y: 90, width: 22 },
    },
  }) satisfies Partial<FigureRecord<'成功贱笑' | '闭嘴'>>;

/**
 * Things are named from '1', matching the round number that rival turns into a name.
 * Object.fromEntries only knows string keys, so the cast restores the ten names for type checking.
 */
const queue = Object.fromEntries(
  visitors.map((who, i): [string, Thing] => [
    `${i + 1}`,
    duelist({ ...who, ...salesman(i + 1), animations: { fei: 'dizzy', xiao: 'laugh' } }, FIRST + i * 187, {
      size: 0.94,
      inside: '男主合集',
      also: ['xiao', 'fei'],
    }),
  ]),
) as Record<Nth, Thing>;

/**
 * One slap: the hand draws back from 40 to 60 degrees in 0.4 seconds, whips to -25 in 0.15 and
 * returns to 40. It ends where it began, so it can be played again without a jump.
 */
const arm = rig({
  pieces: { 手: { picture: hand, width: 168 } },
  animations: { da: { seconds: 0.8, once: true, pieces: { 手: { turn: [[0, 40], [0.4, 60], [0.55, -25, 'in'], [0.8, 40]] } } } },
});

/**
 * The opening line is added here, so provocations[0] belongs to caller 2 and to replies[1]. There
 * may not be more lines than replies: spreading an undefined entry into the round would throw.
 */
const lines = ['游泳健身，了解一下？', ...provocations];
/** The right one first. */
const replies = [
  ['我下楼都打车', '多少钱？我办！', '先免费练三年？'],
  ['你先给自己剪剪', '那我洗三次！', '能给猫办吗？'],
  ['万一我活太久呢？', '你别吓我！', '那我买两份'],
  ['昨天也是最后一套', '快快快，我要了！', '先买房，再生娃'],
  ['你刚喝的，就是这水', '天哪，我喝了十年！', '快，装三台！'],
  ['刚啃完烤红薯，蹭的', '大师救我！', '粉底盖得住吗？'],
  ['箱子留下，卡你带走', '我要粉色的！', '开十张，送十个？'],
  ['税从奖金里扣吧', '税往哪儿交？', '我终于转运了！'],
  ['我家鸡会下，不用扫', '我全家都来扫', '能送只鸡吗？'],
  ['等等，这是真快递！', '不买！不办！不扫！', '看棒！'],
] as const;

/**
 * The mace is turned back to 40 degrees only after it is hidden, so every swing starts alike and
 * the reset isn't seen. The won scene needs it upright, and therefore turns it to 0 before popUp.
 */
export default ledDuel(4, {
  name: '门口十个推销员',
  title: '把推销员一个个打发走',
  hint: '别接他的话茬，反过来将他一军。最后那位，先看清手里拿着什么。',
  room: room('landing'),
  music: 'playful',
  script: component(Level_23_4, { nanCollect: ref('男主合集'), HpNode: ref('血条') }),
  hero: '女主',
  // The opponent changes with every round, so this is a function and not a fixed name: round 3
  // gives '3', a key of queue.
  rival: (round) => `${round}` as Nth,
  bubbles: { hero: 'nvSayNode', rival: 'nanSayNode' },
  things: {
    血条: hearts(3),
    男主合集: area({ width: 10, height: 10 }),
    ...queue,
    女主: duelist(
      { look: 'woman', hair: 'bun', wear: 'pyjamas', colour: '#ffb3c7', mood: 'sly', animations: { beida: 'dizzy', da: 'angry' } },
      -225,
      { also: ['beida', 'da', 'daiji'] },
    ),
    棒: prop(mace, { x: -120, y: -150, height: 300, anchorY: 0.1, angle: 40, hidden: true, zIndex: 9 }),
    胳膊: thing({ x: -75, y: 20, width: 140, height: 160, hidden: true, zIndex: 9 }, component(Skeleton, { data: arm, animation: '待机', loop: true })),
    传单: prop(
      flyer,
      { x: -225, y: 36, angle: 8, hidden: true, zIndex: 10 },
      node('字', { color: 0xffffff }, label('办卡', { size: 56 })),
    ),
    传单二: prop(flyer, { x: -265, y: -110, angle: -14, width: 110, hidden: true, zIndex: 10 }),
    传单三: prop(flyer, { x: -185, y: -140, angle: 22, width: 110, hidden: true, zIndex: 10 }),
  },
  // Ten take their time.
  data: { downTimeNum: 240 },
  rounds: lines.map((line, i) => [line, ...replies[i]!]),
  // Only the opening line has a list of its own; null stands for the other rounds.
  asks: (round) => (round === 1 ? '挑衅1' : null),
  // Rounds 1 to 9 finish with her winning animation, while the tenth goes straight to the verdict.
  right: (round) => [finish(round < COUNT ? '女胜利动画' : '判断胜利')],
  // His winning animation comes in any round. After the tenth, 3.2 seconds pass before the verdict
  // is asked for.
  wrong: (round) => [finish('男胜利动画'), ...(round < COUNT ? [] : [wait(3.2), finish('判断胜利')])],
  lists: {
    狼牙棒: [show('棒'), sound('whoosh'), turnTo('棒', -75, 0.4), sound('crash'), wait(0.25), hide('棒'), turnTo('棒', 40, 0), play('女主', 'daiji')],
    巴掌: [sound('slap'), show('传单'), shake('传单', 0.4), wait(1), hide('传单')],
  },
  won: [
    play('女主', '惊讶', 0.5),
    say('女主', '我的新棒子，终于到了！', 'happy'),
    put('棒', { x: -85, y: -285 }),
    meanwhile(turnTo('棒', 0, 0)),
    popUp('棒'),
    play('女主', '开心'),
    say('10', '姐，给、给个好评？', 'scared'),
    say('女主', '好评？先试试手感。', 'sly'),
    play('10', '跑'),
    meanwhile(sound('steps')),
    moveBy('10', { x: 600 }, 0.8),
  ],
  lost: [
    put('传单', { x: -225, y: -130 }),
    put('传单二', { x: -270, y: -200 }),
    put('传单三', { x: -180, y: -225 }),
    show('传单', '传单二', '传单三'),
    play('女主', '哭'),
    say('女主', '一接话茬，就办了三十张卡！', 'sad'),
  ],
});
