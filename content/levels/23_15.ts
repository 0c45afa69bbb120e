/*
 * Has a tenant win back a deposit by finding the hole in each of the landlady's seven claims. Six
 * are settled by words; at the seventh her hand covers the rest of the contract, and either the
 * right reply or a finger on the hand wins. Both ways run the uncovered list, which slides the
 * hand off and shows that the sentence goes on. The updateMoeny list sends a banknote across to
 * the tenant and then signals updateMoeny_300.
 */
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { Level_23_15 } from '../../src/script/game/Game_23/Level_23_15';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  finish, hide, meanwhile, moveBy, moveTo, onSwipe, onTap, play, prop, put, say, shake, show, sound, swipe, win,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * The sheet ends at 324 by 182 and the shade at 330 by 190, so a rim of 6 shows on the right and 8
 * below. The pins sit 18 in from both sides of the sheet, not of the picture: 324 - 18 = 306.
 */
const paper = draw(
  330,
  190,
  box(4, 6, 326, 184, 8, '#c9b58f'),
  box(0, 0, 324, 182, 8, '#fffbe8'),
  line('M24 82H300M24 160H300', '#e6dcc0', 3),
  disc(18, 18, 9, '#e8505f'),
  disc(306, 18, 9, '#e8505f'),
);
/** Hers, as the sleeve tells. It may be drawn down, so an arrow says so. */
const hand = compose(
  [
    { picture: icon('raised-back-of-hand-light', { size: 150 }), x: 0, y: 0 },
    { picture: draw(74, 40, box(0, 0, 74, 40, 12, '#7350a3'), box(0, 0, 74, 32, 12, '#8b62bf')), x: 38, y: 132 },
    { picture: icon('down-arrow', { size: 58 }), x: 46, y: 176 },
  ],
  { width: 150, height: 234 },
);

/**
 * Start of a banknote's flight, on the landlady's side. The flight ends at x 160, next to the
 * tenant, and the note is hidden there, so the list has to put it back here before the next show.
 */
const FROM = { x: -150, y: -80 };
/**
 * Colour of the half that can be read from the start. The covered half has its own red, so it
 * stands out once it appears.
 */
const ink = { color: 0x4a3b52 };

/**
 * Shared by the duel and the road, which takes the second entry of the first six rounds as the
 * right reply. The contract round has to stay last: its index 6 is what the hint is keyed to, and
 * slice(0, 6) stops just before it so that the swipe can finish.
 */
const rounds: readonly Round[] = [
  ['墙上有个钉子眼，扣一百！', ['那是您挂日历钉的', '那是您自己挂日历钉的。'], '扣吧，我怕您', '我拿米饭糊上'],
  ['地板上有脚印，扣两百！', ['您刚踩的，还热乎呢', '您刚踩的，还热乎着呢。'], '是隔壁飘来的', '我以后倒立走'],
  ['灯泡都暗了，扣三百！', ['您墨镜还戴着呢', '您墨镜还戴着呢。'], '我给它加点油', '我也觉得有点黑'],
  ['空气都用旧了，扣五百！', ['我养了花，您得找钱', '我还养了花，您得找我钱。'], '我以后少喘两口', '我只用鼻孔吸的'],
  ['蟑螂还少了一只，赔！', ['它搬您家去了', '它嫌您租金贵，搬您家去了。'], '我再养一只还您', '是它先动手的'],
  ['房子舍不得你，扣感情费！', ['那它先付我陪聊费', '行，那它先付我三年陪聊费。'], '呜，我也舍不得', '那我不搬了'],
  ['看合同！白纸黑字：押金不退！', ['您手拿开，下面还有字', '您手拿开，下面还有字！'], '我不识字', '那我再租十年'],
];
/** Whose hand goes, by a finger or by words. */
const uncovered = [
  sound('slide'),
  moveBy('下滑左手', { y: -260 }, 0.3),
  hide('下滑左手'),
  show('后半句'),
  shake('合同', 0.4, 4),
  play('对手', '惊讶'),
  say('主角', '“押金不退……才怪！”', 'happy'),
  say('对手', '谁打的这份合同？！', 'angry'),
  say('主角', '您孙子，收了我两根雪糕。', 'sly'),
  play('对手', '哭'),
  play('主角', '大笑', 0.9),
];

/**
 * 前半句 starts empty, since its text is handed over as content with a typing speed. 后半句 is a thing
 * of its own on a bare 2 by 2 picture, so that it can stay hidden while the contract is in view.
 * The hand wins on a tap or on a downward swipe of 60; the road pulls it by -140 in y, well past
 * that.
 */
export default duel23(15, {
  name: '押金不退',
  title: '退租了，把押金要回来',
  hint: '她说扣钱，就找她话里的漏洞。',
  hints: { 6: '她那只手在合同上挡着什么？\n拉下来看看！' },
  room: room('bedroom', { time: 'day', wall: '#f6e3c8', accent: '#6fbf9a', seed: 4 }),
  music: 'playful',
  script: Level_23_15,
  fields: { textLabel: ref('前半句'), typingSpeed: 3, content: '租房合同：押金不退' },
  things: {
    合同: prop(
      paper,
      { x: 0, y: 430 },
      component(MoneyItem),
      node('前半句', { y: 38, width: 290, height: 60, ...ink }, label('', { size: 32, overflow: 'shrink' })),
    ),
    后半句: prop(draw(2, 2), { x: 0, y: 395, hidden: true }, node('字', { color: 0xe0304a }, label('……才怪！', { size: 46 }))),
    对手: duelist({ look: 'auntie', glasses: 'sun', colour: '#8b62bf', holds: { left: 'key' }, mood: 'sly' }, -205),
    主角: duelist({ look: 'man', hair: 'crew', wear: 'hoodie', colour: '#ff9f5a', holds: { left: 'luggage' } }, 205),
    钞票: prop(banknote({ width: 120 }), { ...FROM, hidden: true, zIndex: 8 }),
    下滑左手: prop(hand, { x: 10, y: 350, hidden: true, zIndex: 40 }),
  },
  touches: { 下滑左手: [onTap(win()), onSwipe('Down', 60, win())] },
  data: { moneyTitleStr: '押金', moneyUnit: '元' },
  rounds,
  lists: {
    updateMoeny: [
      play('对手', '生气'),
      put('钞票', FROM),
      show('钞票'),
      moveTo('钞票', { x: 160, y: -90 }, 0.5),
      hide('钞票'),
      meanwhile(sound('coin')),
      finish('updateMoeny_300'),
      play('主角', '得意', 1.1),
      play('主角', '待机'),
    ],
  },
  won: uncovered,
  lost: [
    say('对手', '三句没驳倒我，押金归我！', 'happy'),
    play('主角', '哭'),
    say('主角', '连箱子都扣下了……', 'sad'),
  ],
  roads: { win: [...rounds.slice(0, 6).map(([, right]) => pick(right)), swipe('下滑左手', 0, -140)] },
});
