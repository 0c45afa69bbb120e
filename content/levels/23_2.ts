/*
 * Describes a five-round duel with a client who keeps asking for the impossible, played before a
 * poster on an easel. Each right reply adds one more picture to the poster, while a wrong one
 * shakes the patience bar. The script class gets its nodes by reference: the bar's fill, five
 * small hearts, five big ones and a sound. ledDuel is handed functions for the question's heading
 * and for right and wrong replies, and these weave the step `next` into their own lists.
 */
import { Sprite } from '#engine';
import { Level_23_2 } from '../../src/script/game/Game_23/Level_23_2';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { asset, component, label, node, ref, sprite } from '../kit';
import { finish, hide, lose, meanwhile, play, playOnce, popUp, prop, say, shake, show, sound, thing, wait } from '../kit/level';
import { duelist, heap } from '../kit/level/duelCast';
import { ledDuel } from '../kit/level/ledDuel';

/**
 * The legs are drawn first, so that the board hides their upper ends. The white sheet measures 234
 * by 212, the same as `night`, which can therefore cover it completely; change one size and the
 * other must follow.
 */
const easel = draw(
  270,
  330,
  line('M70 200L40 322M200 200L230 322', '#a8703e', 14),
  box(6, 6, 258, 236, 12, '#c98d52'),
  box(18, 18, 234, 212, 6, '#ffffff'),
);
/**
 * Five waves over a dark sheet, 36 apart: 26, 62, 98, 134 and 170. The rows mix text and numbers,
 * so TypeScript sees each element as either, and the colour needs the cast before `line` accepts
 * it.
 */
const night = draw(234, 212, box(0, 0, 234, 212, 6, '#2b2540'), [
  ['#f8554b', 26],
  ['#ffb02e', 62],
  ['#43c94b', 98],
  ['#35a5f5', 134],
  ['#b26be0', 170],
].map(([colour, y]) => line(`M10 ${y}q54 -22 108 0t108 0`, colour as string, 7)));
/**
 * The white disc is 7 smaller in radius than the pink one, which leaves a rim. A face 52 wide at x
 * 14 has its middle at 14 + 26 = 40, the centre of the disc.
 */
const inside = compose([
  { picture: draw(80, 80, disc(40, 40, 40, '#ff7f9c'), disc(40, 40, 33, '#ffffff')), x: 0, y: 0 },
  { picture: icon('cat-face', { size: 52 }), x: 14, y: 13 },
]);
/**
 * The grey box lies 8 to the right and 12 down as the sheet's shadow, and both end at 158, just
 * inside the 160 square. `heap` makes the pile from this one print.
 */
const print = compose([
  { picture: draw(160, 160, box(8, 12, 150, 146, 6, '#d9d5df'), box(0, 0, 150, 146, 6, '#ffffff')), x: 0, y: 0 },
  { picture: icon('cat-face', { size: 90 }), x: 30, y: 26 },
]);

/**
 * These numbers build the names 心1 to 心5 and 大心1 to 大心5 twice, once for the script's references
 * and once for the things themselves, so both sides agree. The row is centred by (n - 3) * 66,
 * which runs from -132 to 132; with another count, the 3 would have to change as well.
 */
const SLOTS = [1, 2, 3, 4, 5] as const;
/** The poster's sheet, above the ground. */
const SHEET = { x: 0, y: -86 };
/** What each wish adds to the poster. */
const wishes = ['小猫', '彩色的黑', '皇冠', '音乐', '火箭'] as const;

/**
 * The order of `rounds` and of `wishes` belongs together, as the third right reply earns the
 * crown, the third wish. 猫 is not among the wishes, so hiding them at the end leaves the plain
 * cat, the first version that the client then prefers. The bar's fill starts at range 1, full, and
 * is 318 wide in a bar of 330, which leaves 6 at each end. The sound 爱心 must keep its name,
 * because the script's Audio asks for it.
 */
export default ledDuel(2, {
  name: '五彩斑斓的黑',
  title: '让甲方满意地点头',
  hint: '别讲道理，也别说做不到：照着他的话，给个更离谱的办法。',
  room: room('office'),
  music: 'playful',
  script: component(Level_23_2, {
    sliderSpr: ref('耐心/fill', Sprite),
    Xin: SLOTS.map((n) => ref(`心${n}`)),
    Da_Xin: SLOTS.map((n) => ref(`大心${n}`)),
    Audio: asset('audio/爱心'),
  }),
  things: {
    画架: prop(easel, { x: 0, y: -130 }),
    彩色的黑: prop(night, { ...SHEET, hidden: true }),
    猫: prop(icon('cat-face'), { ...SHEET, width: 150 }),
    小猫: prop(inside, { x: 46, y: -128, width: 66, hidden: true }),
    皇冠: prop(icon('crown'), { x: 0, y: -14, width: 80, hidden: true }),
    音乐: prop(icon('musical-notes', { recolour: { '#402a32': '#ffd84a' } }), { x: -78, y: -40, width: 60, hidden: true }),
    火箭: prop(icon('rocket'), { x: 80, y: -130, width: 66, hidden: true }),
    // Behind him: when he faints, his face is to be seen.
    印刷品: prop(heap(print), { x: 225, y: -145, width: 330, hidden: true }),
    对手: duelist({ look: 'richLady', mood: 'thinking', holds: { left: 'handbag' } }, -245),
    主角: duelist({ look: 'man', hair: 'curly', glasses: 'round', wear: 'checked', colour: '#5aa9e6' }, 245),
    耐心: thing(
      { y: 500, width: 330, height: 40 },
      sprite(progressBar({ width: 330 })),
      node('fill', { y: 1 }, sprite(progressFill({ width: 318, colour: '#ff7f9c' }), { fill: { kind: 'horizontal', start: 0, range: 1 } })),
      node('字', { y: -41, color: 0xffffff }, label('甲方的耐心', { size: 28, outline: { color: 0x5b4372, width: 4 } })),
    ),
    ...Object.fromEntries(
      SLOTS.flatMap((n) => [
        [`心${n}`, prop(icon('red-heart'), { x: (n - 3) * 66, y: 566, width: 54, opacity: 70 })],
        [`大心${n}`, prop(icon('red-heart'), { x: 0, y: 230, width: 540, scale: 0.7, hidden: true, zIndex: 40 })],
      ]),
    ),
  },
  sounds: { 爱心: { kind: 'tone', name: 'pop' } },
  rounds: [
    ['把猫放大，同时缩小一点！', ['行，大猫里藏只小猫', '没问题，肚子里藏只小猫。'], '您说的是人话吗？', '这个真做不到'],
    ['颜色嘛，要五彩斑斓的黑！', ['关灯，什么颜色都黑', '把灯一关，什么颜色都是黑的。'], '那叫花，不叫黑', '黑就是黑呀'],
    ['要高端大气，还要接地气！', ['给它戴皇冠，蹲地上', '给它戴顶皇冠，蹲在地上。'], '您先挑一个', '那我把它埋土里'],
    ['感觉不对，再来点感觉！', '配上音乐，感觉就来了', '什么感觉？', '我有感觉，想辞职'],
    ['我不着急，明早给我就行。', ['好，我慢慢地火速办', '好，我今晚慢慢地火速办。'], '明早我还没醒呢', '到底急不急？'],
  ],
  // Rounds count from 1 here: the first is headed 第1稿, and `right` below takes wishes[round - 1].
  // The picture pops up in `meanwhile`, so that it does not hold up the client's joy. In both
  // lists `next` comes last, once the two figures are idle again.
  asks: (round) => `第${round}稿`,
  right: (round, next) => [
    finish(`XianShiXin_${round}`),
    play('主角', '得意'),
    meanwhile(popUp(wishes[round - 1]!)),
    play('对手', '开心', 1.2),
    finish('TouMing'),
    play('对手', '待机'),
    play('主角', '待机'),
    next,
  ],
  // The number of the round does not matter here, as every mistake is answered alike. Without the
  // two idle poses before `next`, the client would still look angry and the hero would still
  // tremble when the game goes on.
  wrong: (_round, next) => [
    play('对手', '生气'),
    play('主角', '发抖'),
    shake('耐心', 0.5),
    finish('StatLab'),
    wait(0.7),
    play('对手', '待机'),
    play('主角', '待机'),
    next,
  ],
  lists: { ShiBai: [lose()] },
  won: [
    play('对手', '思考', 0.7),
    say('对手', '嗯……还是第一版好。'),
    sound('whoosh'),
    hide(...wishes),
    play('主角', '得意'),
    say('主角', '就等这句！我印好了一万张。', 'sly'),
    sound('thud'),
    show('印刷品'),
    say('对手', '太好了！猫能换成狗吗？', 'happy'),
    playOnce('主角', '晕倒', 1.2),
  ],
  lost: [say('对手', '净跟我讲道理！我侄子也会画。'), play('主角', '惊讶', 0.6), say('对手', '他上幼儿园大班。', 'happy'), play('主角', '哭', 0.8)],
});
