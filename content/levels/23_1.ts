/*
 * Runs a quiz duel at a gate, where a courier must answer a guard's eight questions in the lofty
 * style he wants. Each round is a row with the question, the answer that suits the hint, and two
 * plainer ones. The callbacks below turn each result into a short reaction and then an event for
 * the script. Three lives are given, and the two endings either raise the bar or leave the courier
 * doubting himself.
 */
import { Level_23_1 } from '../../src/script/game/Game_23/Level_23_1';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, path } from '../art/shapes';
import { component, ref } from '../kit';
import { finish, moveTo, onTap, part, play, popUp, prop, say, shake, sound, turnTo } from '../kit/level';
import { duelist } from '../kit/level/duelCast';
import { ledDuel } from '../kit/level/ledDuel';

/**
 * The last stripe ends at 446, just before the yellow tip. The level anchors the bar at 0.03 of
 * its width, about 14 from the left end, so turning it by 78 lifts the far end as a gate does.
 */
const bar = draw(
  470,
  40,
  box(0, 4, 470, 32, 16, '#ffffff'),
  [0, 1, 2, 3, 4].map((i) => box(i * 96 + 14, 4, 48, 32, 4, '#f04848')),
  disc(456, 20, 13, '#ffd54a'),
);
/**
 * Stands at the same x as the bar's pivot, so the bar seems hinged to it.
 */
const post = draw(74, 190, box(8, 0, 58, 190, 14, '#ffb02e'), box(8, 130, 58, 26, 0, '#3b2f4a'), disc(37, 34, 14, '#f04848'));

/** What is left of the ice. */
const melted = draw(
  130,
  150,
  path('M14 20H116L100 142a12 12 0 0 1 -12 8H42a12 12 0 0 1 -12 -8z', '#e6f4ff'),
  path('M20 62H110L99 138a10 10 0 0 1 -10 7H41a10 10 0 0 1 -10 -7z', '#7fd0ff'),
  box(8, 10, 114, 16, 8, '#ffffff'),
  disc(52, 92, 7, '#c9ecff'),
  disc(78, 116, 5, '#c9ecff'),
);

/**
 * On winning, the bar opens first; then the ice in the courier's left hand is switched off as the
 * melted cup pops up, so the two never show together.
 */
export default ledDuel(1, {
  name: '保安的灵魂三问',
  title: '答对保安，把外卖送进去',
  hint: '他不要老实话，他要听深奥的：答得越玄越好。',
  room: room('park', { time: 'day' }),
  music: 'playful',
  script: component(Level_23_1, { xinNode: ref('hpNode') }),
  lives: 3,
  things: {
    对手: duelist({ look: 'grandpa', hat: 'police', wear: 'police', mood: 'thinking' }, -215),
    栏杆: prop(bar, { x: -100, y: -150, anchorX: 0.03 }),
    柱子: prop(post, { x: -100, y: -210 }),
    主角: duelist({ look: 'courier', holds: { left: { picture: 'shaved-ice', width: 84, turn: 180 } } }, 205),
    水: prop(melted, { x: 40, y: -250, hidden: true, zIndex: 6 }),
  },
  touches: { 栏杆: onTap(sound('knock'), shake('栏杆', 0.3, 3)) },
  rounds: [
    ['站住！你是谁？', '昨天的我，还是今天的我？', '送外卖的', '你猜，猜中有奖'],
    ['你从哪里来？', '从无中来，路过面馆', '从后门来', '从我妈那儿来'],
    ['要到哪里去？', '到有人饿的地方去', '五号楼，谢谢', '回家，不送了'],
    ['这道门，你为何要进？', '不进来，怎么出去？', '因为它开着', '那我翻墙'],
    ['手里拿的，是什么？', '是等待，加了冰', '一碗冰粉', '您闻闻？'],
    ['冰化了，还是冰吗？', '它没化，是想开了', '化了您赔', '再冻一下'],
    ['那么，时间又是什么？', '您多问一句，我少颗星', '三点半', '是金子，借我点'],
    ['最后一问：谁在等你？', '有缘人，姓王，住门卫室', '我妈，等我吃饭', '五号楼的，都饿了'],
  ],
  // Round 3 gives question_3.
  asks: (round) => `question_${round}`,
  // The event comes last, so both reactions have been queued ahead of it.
  right: () => [play('对手', '惊讶'), play('主角', '得意', 0.9), play('对手', '点头', 0.6), finish('answer_cor')],
  // The courier goes back to his idle pose before the event, so the shock does not carry over into
  // the next question.
  wrong: () => [say('对手', '俗！太俗！', 'angry'), play('主角', '惊讶', 1.1), play('主角', '待机'), finish('answer_err')],
  won: [
    play('对手', '思考', 0.6),
    say('对手', '姓王？门卫室？那是我！', 'surprised'),
    sound('slide'),
    turnTo('栏杆', 78, 0.5),
    part('主角', 'heldLeft', false),
    popUp('水'),
    say('对手', '我的冰粉，怎么成水了？', 'sad'),
    say('主角', '它想开了。', 'sly'),
    play('对手', '哭', 1),
  ],
  lost: [
    say('对手', '我问哲学，你唠家常？', 'sad'),
    play('主角', '思考'),
    moveTo('主角', { x: 150, y: -80 }, 0.4),
    say('主角', '我是谁？我在哪儿？', 'sad'),
  ],
});
