/*
 * Sets up a night-time duel of nine spoken rounds in a graveyard, the last of which is met with a
 * deed instead of words. The round table feeds both the duel and the scripted winning road, so the
 * two stay in step. For the deed, a tap on YinXiang runs dare and pops up 播放, and taking 播放 runs
 * dared. The won steps then swap the pointed-at speaker for the plain one and fill the scene with
 * dancers.
 */
import { Level_23_24 } from '../../src/script/game/Game_23/Level_23_24';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, oval } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import {
  gameOver, hide, meanwhile, moveBy, onTake, onTap, play, playMusic, popUp, prop, say, scaleTo, shake, show, sound, tap,
  tell,
} from '../kit/level';
import { dare, dared, duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * Two cones at y 62 and 152; the index widens the lower one, so the outer radius goes from 34 to
 * 48. The discs run from large to small because later shapes are painted over earlier ones.
 */
const speaker = draw(
  170,
  230,
  box(0, 0, 170, 230, 22, '#3b2f4a'),
  box(10, 10, 150, 210, 16, '#5b4a78'),
  [62, 152].flatMap((y, i) => [disc(85, y, 34 + i * 14, '#2b2238'), disc(85, y, 22 + i * 10, '#8b76b8'), disc(85, y, 10, '#2b2238')]),
);
/**
 * The finger is 76 wide at x 47, so its middle is at 85, half of the speaker's 170. The speaker
 * starts 60 down and ends at 290, the full height.
 */
const loudspeaker = compose([
  { picture: speaker, x: 0, y: 60 },
  { picture: icon('backhand-index-pointing-down', { size: 76 }), x: 47, y: 0 },
], { width: 170, height: 290 });
/** Her feet do not touch the ground. */
const shadow = draw(190, 34, oval(95, 17, 95, 17, '#1b163f66'));
/**
 * These names must match keys under things. The won steps bring them in one after the other in
 * this order.
 */
const dancers = ['左边的', '右边的'] as const;
/** Who has talked makes room for them. */
const aside = (way: -1 | 1) => ({ x: way * 62 });

/**
 * The reply right after the question is the correct one; the winning road picks it by that
 * position.
 */
const rounds: readonly Round[] = [
  ['小伙子……进来坐坐？', ['奶奶好，您吃了吗？', '奶奶好！您吃了吗？'], '鬼、鬼啊！', '导航，重新规划！'],
  ['我脚不着地，你不怕？', ['省鞋，真会过日子', '省鞋呀！您真会过日子。'], '怕，怕得要命', '您踩着滑板？'],
  ['唉，我这儿好久没人来了。', ['那我帮您拔拔草', '那我帮您拔拔草吧。'], '换我也不来', '停车倒是方便'],
  ['你看我这脸，白不白？', ['白！您用什么粉？', '真白！您用的什么粉？'], '关灯都看得见', '跟纸似的'],
  ['夜里凉，进来躺会儿？', ['您躺，我给您盖被子', '您躺着，我给您盖好被子。'], '挤得下吗？', '有窗户吗？'],
  ['我有句话，憋了十年……', ['您说，我听着呢', '您慢慢说，我听着呢。'], '继续憋着吧', '托梦告诉我'],
  ['我当年，可是领舞的！', ['难怪，气质这么好', '难怪呀，气质这么好。'], '跳大神那种？', '奶奶别吹牛'],
  ['可惜，这儿没有音乐……', ['音乐？我车上就有', '音乐？我车上就有音箱！'], '您听风声吧', '安静点不好吗'],
  ['快快快，我的腿痒了！', '马上，马上就响！', '那您先挠挠', '要不改天再跳？'],
];

/**
 * The index 8 is the ninth round, counted from zero. It appears in hints, deeds and the slice of
 * the winning road, so adding or removing a round means changing these together. The shadow shares
 * x -205 with 对手 and gets the same aside step, ending with her at -267, or it would be left
 * behind.
 */
export default duel23(24, {
  name: '导航到了坟地',
  title: '陪鬼奶奶聊到她开心',
  hint: '别把她当鬼，就当是楼下的奶奶。最后她想要的，不是话。',
  hints: { 8: '打开地上的音箱，再按播放！' },
  answer: ['最后打开音箱，按播放！'],
  deeds: [8],
  room: room('graveyard', { time: 'night', seed: 2 }),
  music: 'tense',
  script: Level_23_24,
  things: {
    ai: prop(icon('mobile-phone'), { x: 122, y: -158, width: 72, hidden: true, opacity: 0, angle: 12, zIndex: 12 }),
    左边的: duelist({ look: 'ghost', hair: 'perm', hairColour: 'white' }, -85, { size: 0.8, hidden: true }),
    右边的: duelist({ look: 'jiangshi' }, 100, { size: 0.8, hidden: true }),
    对手: duelist({ look: 'granny', skin: '#eaf1fb', marks: ['wrinkles'], voice: 'granny', colour: '#b9a5e8', mood: 'sly' }, -205, { y: -32 }),
    影子: prop(shadow, { x: -205, y: -292 }),
    主角: duelist({ look: 'man', wear: 'checked', colour: '#6fb7a0', mood: 'scared' }, 200),
    音箱: prop(speaker, { x: 10, y: -199, width: 170, hidden: true, zIndex: 11 }),
    YinXiang: prop(loudspeaker, { x: 10, y: -170, hidden: true, zIndex: 12 }),
    播放: prop(icon('play-button'), { x: 10, y: -60, width: 130, hidden: true, zIndex: 13 }),
    失败突脸背景图: prop(headOf({ look: 'granny', skin: '#eaf1fb', mood: 'angry' }), { x: 0, y: 20, width: 620, hidden: true, zIndex: 50 }),
  },
  start: [tell('导航：您已到达目的地。')],
  touches: {
    YinXiang: onTap(dare, meanwhile(sound('click')), shake('YinXiang', 0.3), popUp('播放')),
    播放: onTake(dared),
  },
  rounds,
  lists: {
    overGame2: [
      sound('gasp'),
      show('失败突脸背景图'),
      scaleTo('失败突脸背景图', 1.25, 0.3),
      tell('鬼奶奶：现在的年轻人，一点礼貌都没有！'),
      gameOver(),
    ],
  },
  won: [
    hide('YinXiang', '播放'),
    show('音箱'),
    playMusic('广场舞', 0.5),
    play('对手', '跳舞', 0.9),
    say('对手', '姐妹们，起来啦！', 'happy'),
    meanwhile(moveBy('对手', aside(-1), 0.3), moveBy('影子', aside(-1), 0.3), moveBy('主角', aside(1), 0.3)),
    ...dancers.map((name) => [meanwhile(popUp(name)), play(name, '跳舞')]),
    play('主角', '惊讶', 0.8),
    play('主角', '跳舞', 0.9),
    say('对手', '明晚七点，别迟到！', 'happy'),
  ],
  lost: [play('对手', '生气'), say('对手', '不陪我聊，也不陪我跳！', 'angry'), play('主角', '发抖', 0.8)],
  undone: [hide('播放')],
  revived: [play('对手', 'daiji')],
  sounds: { 广场舞: { kind: 'music', mood: 'festive' } },
  roads: { win: [...rounds.slice(0, 8).map(([, right]) => pick(right)), tap('YinXiang'), tap('播放')] },
});
