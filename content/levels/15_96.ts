/*
 * Runs a level in which two children collect New Year money from their parents and from hiding
 * places around the room. Picking up a loose note, giving a present to the right parent or rubbing
 * the father's shoulders each reports `record` steps, while the parents' rewards also name which
 * pile pays which child. The script component receives the four piles and the ledger by reference.
 * Tapping the ledger wins, and reaching twice for the mother's pile loses.
 */
import { Level_15_96 } from '../../src/script/game/Game_15/Level_15_96';
import { sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { banknote, lantern, sheet } from '../art/props';
import { compose } from '../art/picture';
import { room } from '../art/rooms';
import { component, node, ref, sprite, type NodeSource } from '../kit';
import {
  area, caption, drag, dropped, finish, hide, level15, lose, meanwhile, moveHome, moveOver, moveTo, onKnocks, onRub,
  onTake, onTap, person, play, popUp, prop, rub, say, shake, sound, tap, thing, wait, win,
} from '../kit/level';

/**
 * Builds one note for a fan. In `purse` the notes run from x -12, y 0, angle -12 to x 13, y 30,
 * angle 13. In `savings` they spread from x -34 to 34 and start inactive, so the children's piles
 * look empty at first. Both parents use the same `purse` list and both children the same
 * `savings`, so a change here shows in two places.
 */
const bill = (name: string, place: { x: number; y: number; angle: number; active?: boolean }): NodeSource =>
  node(name, place, sprite(banknote({ width: 92 })));

/** Six bills in somebody's hand. */
const purse = Array.from({ length: 6 }, (_, i) => bill(`张${i}`, { x: i * 5 - 12, y: i * 6, angle: i * 5 - 12 }));
/** Where three of them land. */
const savings = ['1', '2', '3'].map((name, i) => bill(name, { x: (i - 1) * 34, y: i * 12, angle: (i - 1) * 14, active: false }));

/**
 * The icon is 66 wide on a sheet of 110, so x 22 centres it.
 */
const certificate = compose([sheet({ width: 110, height: 90, lined: false }), { picture: icon('hundred-points'), x: 22, y: 10, width: 66, height: 66 }]);
const drawing = compose([sheet({ width: 110, height: 90, lined: false }), { picture: icon('artist-palette'), x: 22, y: 10, width: 66, height: 66 }]);

/**
 * Makes one `record` step per note earned, and none for 0. The level can report 11 in total: three
 * loose notes at 1 each, plus 2 each for the certificate, the drawing, the tea and the shoulder
 * rub. Adding or removing a reward changes that total.
 */
const records = (times: number) => Array.from({ length: times }, () => finish('record'));
/**
 * The note flies to the sister before it is hidden, since hiding it first would lose the flight.
 * The `const` type parameter keeps the exact name for the steps that use it.
 */
const found = <const N extends string>(name: N) =>
  onTake(sound('coin'), moveOver(name, '妹妹', 0.35), hide(name), records(1), say('妹妹', '找到一张！', 'happy'));

/**
 * The 肩膀 area lies over the father, so touches on him are written there, and hiding it after the
 * rub keeps that reward from being paid twice. A present given to the wrong parent just goes home,
 * adding no state. In `won`, the brother's pile moves under `meanwhile` and the sister's is waited
 * for, both taking 0.7, so they reach the mother's position together before being hidden.
 */
export default level15(96, {
  name: '压岁钱去哪了',
  title: '帮兄妹俩攒压岁钱',
  hint: '卷子和画给妈妈，茶给爸爸，\n再来回揉揉他的肩膀。\n地上、沙发、灯笼边还有钱，\n攒齐了，点账本！',
  answer: ['礼送对了人，红包才大。', '一张不落，账本才出来。'],
  room: room('livingRoom', { furnished: false, accent: '#e0353f', seed: 2 }),
  music: 'festive',
  script: component(Level_15_96, {
    leftMoney: ref('哥哥的钱'),
    rightMoney: ref('妹妹的钱'),
    momMoney: ref('妈妈的钱'),
    dadMoney: ref('爸爸的钱'),
    area: ref('账本'),
  }),
  things: {
    灯笼: prop(lantern({ width: 110, lit: true }), { x: -300, y: 430 }),
    灯笼2: prop(lantern({ width: 110, lit: true }), { x: 300, y: 430 }),
    灯笼里的钱: prop(banknote({ width: 66 }), { x: 322, y: 352, angle: 62 }),
    沙发: prop(sofa({ width: 560, colour: '#e8685f' }), { y: -140 }),
    沙发缝的钱: prop(banknote({ width: 70 }), { x: 8, y: -150, angle: 78 }),
    地上的钱: prop(banknote({ width: 70 }), { x: -318, y: -560, angle: -20 }),
    妈妈: person('mum', { x: -155, y: -60 }),
    爸爸: person('dad', { x: 155, y: -60 }),
    肩膀: area({ x: 155, y: -20, width: 200, height: 250 }),
    妈妈的钱: thing({ x: -72, y: -135, width: 120, height: 80 }, purse),
    爸爸的钱: thing({ x: 228, y: -135, width: 120, height: 80 }, purse),
    哥哥: person('boy', { x: -230, y: -370 }),
    妹妹: person('girl', { x: 230, y: -370 }),
    哥哥的钱: thing({ x: -120, y: -520, width: 160, height: 90 }, savings),
    妹妹的钱: thing({ x: 120, y: -520, width: 160, height: 90 }, savings),
    奖状: prop(certificate, { x: -70, y: -330 }),
    画: prop(drawing, { x: 70, y: -330 }),
    茶: prop(icon('teacup-without-handle'), { x: 0, y: -430, width: 92 }),
    账本: prop(icon('ledger'), { x: 0, y: 395, width: 170, hidden: true }, caption('压岁钱账本', 112, 40, 0xc5283d)),
    红包: prop(icon('red-envelope'), { x: 0, y: -330, width: 220, hidden: true }),
  },
  start: [say('哥哥', '新年快乐，红包拿来！', 'happy'), say('妈妈', '嘴真甜，有什么表示呀？', 'happy')],
  touches: {
    地上的钱: found('地上的钱'),
    沙发缝的钱: found('沙发缝的钱'),
    灯笼里的钱: found('灯笼里的钱'),
    肩膀: [
      onTap(say('爸爸', '对，就那儿！来回多揉揉！', 'happy')),
      onRub(0.4, play('爸爸', '开心'), finish('dad2Right'), sound('coin'), records(2), hide('肩膀'), say('爸爸', '舒服！拿去买糖！', 'happy')),
    ],
    妈妈: onTap(say('妈妈', '光嘴甜不行，拿点真本事！', 'sly')),
    爸爸的钱: onTap(say('爸爸', '别动，你妈数过的！', 'scared')),
    哥哥: onTap(say('哥哥', '沙发缝里好像有钱！')),
    妹妹: onTap(say('妹妹', '灯笼上夹着一张！')),
    妈妈的钱: onKnocks(2, say('妈妈', '手往哪儿伸呢？', 'angry'), say('妈妈', '还敢伸？全部没收！', 'angry'), lose()),
    账本: onTap(say('妈妈', '都攒齐了？来，记个账！', 'sly'), win()),
  },
  items: {
    奖状: [
      dropped('妈妈', { adds: ['奖状'] }, hide('奖状'), finish('mom2Left'), sound('coin'), records(2), say('妈妈', '一百分？奖励哥哥！', 'happy')),
      dropped('爸爸', {}, moveHome('奖状'), say('爸爸', '给你妈看，她管奖励！')),
    ],
    画: [
      dropped('妈妈', { adds: ['画'] }, hide('画'), finish('mom2Right'), sound('coin'), records(2), say('妈妈', '把我画得真瘦，赏！', 'happy')),
      dropped('爸爸', {}, moveHome('画'), say('爸爸', '画的是你妈吧？给她！')),
    ],
    茶: [
      dropped('爸爸', { adds: ['茶'] }, hide('茶'), finish('dad2Left'), sound('coin'), records(2), say('爸爸', '懂事！哎哟，肩膀真酸…', 'happy')),
      dropped('妈妈', {}, moveHome('茶'), say('妈妈', '我不渴，端给你爸！')),
    ],
  },
  states: { other: ['奖状', '画', '茶'] },
  won: [
    sound('magic'),
    say('妈妈', '都记账上了，妈妈帮你们存着。', 'sly'),
    meanwhile(moveTo('哥哥的钱', { x: -155, y: -60 }, 0.7)),
    moveTo('妹妹的钱', { x: -155, y: -60 }, 0.7),
    hide('哥哥的钱', '妹妹的钱'),
    meanwhile(play('妈妈', '得意'), play('哥哥', '哭')),
    play('妹妹', '哭', 0.8),
    popUp('红包'),
    say('爸爸', '别哭，我的…也归她存。', 'sad'),
    shake('红包'),
    wait(0.4),
  ],
  lost: [play('哥哥', '哭'), say('哥哥', '压岁钱又泡汤了…', 'sad')],
  roads: {
    lose: [tap('妈妈的钱'), tap('妈妈的钱')],
    win: [tap('地上的钱'), tap('沙发缝的钱'), tap('灯笼里的钱'), drag('奖状', '妈妈'), drag('画', '妈妈'), drag('茶', '爸爸'), rub('肩膀'), tap('账本')],
  },
});
