/*
 * Describes a duel with an automatic phone service, fought from the hero's living room. A big
 * phone on the left shows first the order, then the agent, and at the end a real person, all laid
 * over one another at the same place. Five rounds are won by talking, and the last step is to pull
 * out the plug, whose touch leads straight to `win`. Two further lists hold the bad endings, and
 * both close with gameOver.
 */
import { Level_23_20 } from '../../src/script/game/Game_23/Level_23_20';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc } from '../art/shapes';
import { label, node } from '../kit';
import {
  area, bone, freely, gameOver, hide, meanwhile, onTake, onTap, play, popUp, prop, say, shake, show, sound, tap, tell, wait, win,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/** Whoever talks on the phone is seen in it. */
const phone = draw(
  340,
  640,
  box(0, 0, 340, 640, 44, '#2b2238'),
  box(16, 44, 308, 540, 14, '#cfe6ff'),
  box(16, 470, 308, 114, 14, '#9fc4ee'),
  box(130, 18, 80, 10, 5, '#5b4a78'),
  disc(170, 612, 14, '#5b4a78'),
);
/**
 * The middle of the big phone; the agent, the order picture, the plug and the real person all take
 * their x from it. The order's own y of -9 makes it fit: its top lies at -9 + 295 = 286, which is
 * 44 below the phone's top at 10 + 320 = 330, just where the screen begins. So its button at (154,
 * 568) lands on the phone's at (170, 612). Whoever changes y here must shift the order and IN_IT
 * too.
 */
const WINDOW = { x: -195, y: 10 };
/** With both feet on the floor of the screen. */
const IN_IT = { size: 0.86, y: -46 };
/** Before the video call it shows what he wants his money back for. */
const order = compose([
  { picture: draw(308, 590, box(0, 500, 308, 90, 0, '#2b2238'), disc(154, 568, 14, '#5b4a78'), box(0, 0, 308, 540, 14, '#fff3dc'), box(24, 60, 260, 260, 20, '#ffffff'), box(54, 350, 200, 66, 33, '#f8394b')), x: 0, y: 0 },
  { picture: icon('package', { size: 190 }), x: 59, y: 95 },
]);
/**
 * The pegs stand 16 from either end, and they begin at 18 under a board 20 thick, so that no gap
 * shows. The telephone shares the shelf's x of 272, and the two should be moved together.
 */
const shelf = draw(170, 30, box(0, 0, 170, 20, 6, '#c98d52'), box(16, 18, 12, 12, 2, '#a8703e'), box(142, 18, 12, 12, 2, '#a8703e'));
/** What the machine lives on. */
const plug = compose([
  { picture: icon('electric-plug', { size: 150 }), x: 0, y: 80 },
  { picture: icon('backhand-index-pointing-down', { size: 90 }), x: 30, y: 0 },
], { width: 150, height: 230 });
/**
 * Spread into both the agent and the real person, so that they wear the same outfit and differ in
 * look and colour. `as const` keeps the two words as literals, which a plain object would widen to
 * strings.
 */
const headset = { hat: 'headphones', wear: 'shirt' } as const;

/**
 * The second element is the right reply, the two after it are wrong. The way to win in `roads`
 * uses the right replies of the first five rounds and then taps the plug, so the sixth is not
 * settled by its replies.
 */
const rounds: readonly Round[] = [
  ['您好！退款请按一，不退请按二。', ['我按井号，转人工', '我按井号！转人工！'], '我按一！按了！', '能按回车吗？'],
  ['请说出，您要什么服务。', ['人！活的！会喘气的！', '要人！活的！会喘气的！'], '我要退款！', '陪我聊聊天'],
  ['您前面，还有999位。', ['他们都是我，我先来', '他们都是我！让我先来！'], '那我再等等……', '我插个队行吗？'],
  ['我是真人小美，哔——', ['小美，“哔”是谁？', '小美，那个“哔”，是谁？'], '小美声音真好听', '太好了，是真人！'],
  ['系统……不，我很抱歉。', ['那你选出所有红绿灯', '那请你，选出所有的红绿灯！'], '没关系，爱你哦', '你老板是谁？'],
  ['验证失败！别拔我插头！', ['好，我不拔', '好好好，我不拔。'], '行，那你转人工', '算了，不退了'],
];

/**
 * Hung on all three ans2 keys, so the third round opens the video call whichever reply was chosen.
 * The order has zIndex 3 and covers the agent; two seconds later it goes, and she is seen behind
 * it.
 */
const video = [wait(2), hide('来电画面')];

/**
 * `start` switches off the bones 利世 and 利世手, and with them the robot's face and arm that hang on
 * them, so she looks human at first. The real person stands at the same x, size and height as the
 * agent; `won` hides the agent before it shows her, or the two would overlap. Tapping the order
 * costs nothing but a buzz and a shake. overGame2 begins by hiding the plug, which would otherwise
 * stay in the picture during the ending. The animation name daiji_2 is mapped to the figure's
 * `proud`.
 */
export default duel23(20, {
  name: '请转人工',
  title: '转到真正的人工客服',
  hint: '别跟着它的按键走！它说自己是人，就想办法让它露馅。',
  hints: { 5: '嘴上说不赢它：拔掉它的插头！' },
  answer: ['最后拔掉机器人的插头。'],
  room: room('livingRoom', { accent: '#5aa9e6', seed: 7, furnished: false }),
  music: ['恐怖背景音乐', 'playful', 0.4],
  script: Level_23_20,
  lives: 1,
  things: {
    架子: prop(shelf, { x: 272, y: 118 }),
    电话: prop(icon('telephone'), { x: 272, y: 186, width: 130 }),
    手机: prop(phone, WINDOW),
    对手: duelist(
      {
        look: 'secretary', ...headset, colour: '#fbf4fa',
        animations: { daiji_2: 'proud' },
        bones: { 利世: { on: 'head' }, 利世手: { on: 'handLeft' } },
        slots: {
          机器脸: { on: '利世', picture: icon('robot'), y: 78, width: 200 },
          机器手: { on: '利世手', picture: icon('mechanical-arm'), y: -10, width: 110 },
        },
      },
      WINDOW.x,
      IN_IT,
    ),
    来电画面: prop(order, { x: WINDOW.x, y: -9, zIndex: 3 }, node('字', { y: -88, color: 0xffffff }, label('退款', { size: 40 }))),
    利世完整: prop(plug, { x: WINDOW.x + 150, y: -165, hidden: true, zIndex: 12 }),
    真人: duelist({ look: 'mum', ...headset, colour: '#ff9f5a' }, WINDOW.x, { ...IN_IT, hidden: true }),
    主角: duelist({ look: 'man', hair: 'spiky', wear: 'tshirt', colour: '#7bc47f' }, 80),
    壁虎失败: prop(icon('lizard'), { x: 110, y: 150, width: 130, hidden: true, zIndex: 12 }),
    利世失败: prop(icon('robot'), { x: 0, y: 60, width: 560, hidden: true, zIndex: 40 }),
    上面: area({ y: -105, width: 10, height: 10, zIndex: 30 }),
    // The script brings it to whoever seems to speak: the telephone or the picture in it.
    npcSayNode: prop(
      speechBubble({ width: 286, height: 200 }),
      { x: 258, y: 472, scale: 0.8, inside: '上面', hidden: true },
      node('sayLab', { y: 12, width: 246, height: 140, color: 0x3b2f4a }, label('', { size: 42, overflow: 'shrink' })),
    ),
    // Beside the telephone, not over it.
    mainSayNode: prop(
      speechBubble({ width: 306, height: 162, tail: 30 }),
      { x: 48, y: 274, hidden: true, zIndex: 30 },
      node('sayLab', { y: 11, width: 262, height: 106, color: 0x3b2f4a }, label('', { size: 36, overflow: 'shrink' })),
    ),
    包裹: prop(icon('package'), { x: 235, y: -225, width: 130 }),
  },
  sounds: { 喘息: { kind: 'music', mood: 'elegant' } },
  start: [bone('对手', '利世', false), bone('对手', '利世手', false)],
  touches: {
    利世完整: onTake(win()),
    // If it were that easy, he need not call.
    来电画面: freely(onTap(sound('wrong'), shake('来电画面', 0.3, 3))),
  },
  rounds,
  lists: {
    ans2_1: video,
    ans2_2: video,
    ans2_3: video,
    overGame1: [
      play('主角', '哭'),
      say('对手', '请听完，三小时的音乐。', 'happy'),
      popUp('壁虎失败'),
      tell('三小时后，壁虎都听睡着了。'),
      gameOver(),
    ],
    overGame2: [
      hide('利世完整'),
      say('对手', '感谢来电，请打五星！', 'happy'),
      play('主角', '生气', 0.5),
      meanwhile(sound('alarm')),
      popUp('利世失败'),
      tell('嘟——通话已结束，退款已取消。'),
      gameOver(),
    ],
  },
  won: [
    hide('对手', '来电画面', '利世完整'),
    meanwhile(sound('magic')),
    show('真人'),
    say('真人', '您好，真人客服……儿子？！', 'surprised'),
    play('主角', '惊讶'),
    say('主角', '妈？！', 'scared'),
    play('真人', '生气'),
    say('真人', '又乱买东西！退什么退！', 'angry'),
    play('主角', '哭', 0.9),
  ],
  lost: [],
  revived: [play('主角', 'daiji')],
  roads: {
    win: [...rounds.slice(0, 5).map(([, right]) => pick(right)), tap('利世完整')],
    lose: [pick(rounds[0]![2])],
  },
});
