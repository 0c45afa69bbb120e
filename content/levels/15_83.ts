/*
 * Builds a level in which ten banknotes turn a shabby home into a grand one. Each note dropped on
 * something worn goes through `buys`, which tells the script that money was spent, puts the new
 * thing in place of the old and records the old one's name as a state. Three further troubles, the
 * web, the flower and the cat, take something from the floor instead and call `otherOperation`.
 * The last state comes from the knock at the door, an area hidden at first and handed to the
 * script, whose tap records 开门 and then calls `updateWin`.
 */
import { Level_15_83 } from '../../src/script/game/Game_15/Level_15_83';
import { moneyDui_25 } from '../../src/script/game/widgets/moneyDui_25';
import { cupboard, door, painting, stool, television, washingMachine, window } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { compose, draw, place, type Picture } from '../art/picture';
import { banknote, throne } from '../art/props';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, drag, dropped, finish, hide, jumpBy, level15, lose, meanwhile, moveBy, moveHome, moveTo, onTap, person, pile,
  play, playOnce, popUp, prop, reach, risky, say, shake, show, sound, step, tap, tapped, thing, turnTo, wait, WARNED, type Acts,
} from '../kit/level';

/**
 * The room itself stays like this to the end, even after the win. What improves is the props in
 * front of it, so a new repair needs a pair of things and no second room.
 */
const shabby = room('livingRoom', { furnished: false, wall: '#d8cdb4', floor: '#b89878' });
/**
 * Five rays leave the point 130, 140, and a closed ring of thinner lines crosses them, like glass
 * hit by a stone. Whoever moves the point must move it in all five, since each ray repeats it. The
 * empty space around the lines lets the window show through.
 */
const splinters = draw(
  262,
  300,
  line('M130 140L40 40M130 140L220 34M130 140L240 180M130 140L156 256M130 140L24 190', '#ffffff', 5),
  line('M86 90L182 82L200 168L146 210L72 172Z', '#ffffff', 4),
);
/**
 * Both layers are 262 by 300, so the cracks fall on the panes without any offset; resize one and
 * the other must follow. The mended window is a little larger, 280 by 310, and shares the same
 * centre, so the swap in `buys` does not seem to shift the wall.
 */
const brokenWindow = compose([window({ width: 262, height: 300 }), splinters]);
/**
 * One jagged line with two branches, which start at 92, 70 and 58, 46. Both are corners of the
 * main line, so a corner that moves must take its branch along or the crack falls apart. At 170 it
 * is taller than the painting that replaces it, which is 150, so the painting could not cover it:
 * `buys` has to hide it, as its default change does.
 */
const crack = draw(150, 170, line('M84 4L58 46L92 70L50 112L78 130L60 166M92 70L128 92L120 118M58 46L24 58', '#8d7a5e', 7));
/** From the ceiling. */
const hung = (picture: Picture, width: number, angle = 0) =>
  draw(width, width + 190, line(`M${width / 2} 0V200`, '#8d7a5e', 5), place(picture, 0, 190, { width, angle }));

/** What the money sinks into, note by note, says that there is more; it is so low that the last note still looks out. */
const moneyBox = draw(
  150,
  88,
  box(0, 0, 150, 88, 12, '#a9743f'),
  [22, 54].map((y) => box(8, y, 134, 27, 4, '#d9a05f')),
  box(0, 0, 150, 18, 8, '#eebd80'),
  place(icon('coin'), 42, 17, { width: 66 }),
);

/** One note mends something. */
const buys = <const O extends string, const N extends string>(old: O, fresh: N, words: string, change: Acts<O, never, never> = hide(old)) =>
  dropped<O, O, O | N | '妈妈'>(
    old,
    { adds: [old] },
    finish('threeMoney'),
    finish('useMoney'),
    change,
    sound('coin'),
    popUp(fresh),
    play('妈妈', '开心'),
    say('妈妈', words, 'happy'),
  );

/**
 * The pile holds ten notes and there are ten `buys`, so another purchase needs another note. Mum
 * passes her own change to `buys`, because the default would hide her, and the rule that refuses
 * her a second note must stay ahead of it. 敲门声 has the place and size of 门 and lies above it by
 * `zIndex`; without that a tap would meet the refusal of 门. The cheerful line is written twice, as
 * the speech in `sounds` and as `str` in `tweenLast`, and the two should agree. `revived` shows
 * the notes that the slot machine took.
 */
export default level15(83, {
  name: '钞能力',
  title: '旧家大变样，让妈妈开心',
  hint: '哪儿破旧，就把钞票拍在哪儿，妈妈也算！蜘蛛网、蔫掉的花和小猫不爱钱，看看地上有什么。',
  answer: ['十张钞票，一张也别剩', '家里一变样，就有人来敲门'],
  room: shabby,
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_83, { area: ref('敲门声') }),
  sounds: { 妈妈开心: { kind: 'speech', text: '这才像个家嘛！', voice: 'woman', mood: 'happy' } },
  things: {
    蜘蛛网: prop(icon('spider-web'), { x: 320, y: 330, width: 110 }),
    窗: prop(brokenWindow, { x: -190, y: 255 }),
    新窗: prop(window({ width: 280, height: 310, curtains: '#f8698d' }), { x: -190, y: 255, hidden: true }),
    墙缝: prop(crack, { x: 45, y: 250 }),
    名画: prop(painting({ width: 190, height: 150, colour: '#ffbf2e', seed: 3 }), { x: 45, y: 250, hidden: true }),
    灯泡: prop(hung(icon('light-bulb'), 84, 180), { x: 195, y: 500 }),
    迪斯科球: prop(hung(icon('mirror-ball'), 150), { x: 195, y: 480, hidden: true }),
    门: prop(door({ width: 190, height: 390 }), { x: 265, y: 40 }),
    门洞: prop(door({ width: 190, height: 390, open: true }), { x: 265, y: 40, hidden: true }),
    房东: person('richLady', { x: 255, y: -60, hidden: true }),
    柜子: prop(cupboard({ width: 300, height: 170 }), { x: -10, y: -95 }),
    收音机: prop(icon('radio'), { x: -70, y: 38, width: 110 }),
    大电视: prop(television({ width: 200 }), { x: -65, y: 55, hidden: true }),
    咸菜坛: prop(icon('amphora'), { x: 85, y: 38, width: 100 }),
    大龙虾: prop(icon('lobster'), { x: 88, y: 45, width: 120, hidden: true }),
    蔫花: prop(icon('wilted-flower'), { x: -305, y: -385, width: 110 }),
    鲜花: prop(icon('hibiscus'), { x: -300, y: -385, width: 130, hidden: true }),
    板凳: prop(stool({ width: 120 }), { x: -10, y: -290 }),
    宝座: prop(throne({ width: 180 }), { x: -10, y: -245, hidden: true }),
    妈妈: person('mum', { x: -190, y: -230, scaleX: -1, plays: '难过' }),
    皇冠: prop(icon('crown'), { inside: '妈妈', y: 205, width: 110, hidden: true }),
    木盆: prop(icon('bucket'), { x: 135, y: -270, width: 110 }),
    洗衣机: prop(washingMachine({ width: 140 }), { x: 140, y: -255, hidden: true }),
    小猫: person('cat', { x: 285, y: -265, scaleX: -1, size: 0.8, plays: '难过' }),
    拖鞋: prop(icon('thong-sandal'), { x: 55, y: -430, width: 90 }),
    高跟鞋: prop(icon('high-heeled-shoe'), { x: 55, y: -425, width: 110, hidden: true }),
    滑板车: prop(icon('kick-scooter'), { x: 250, y: -430, width: 130 }),
    跑车: prop(icon('racing-car'), { x: 245, y: -392, width: 215, hidden: true }),
    老虎机: prop(icon('slot-machine'), { x: -295, y: -540, width: 130 }),
    钱: thing({ x: -90, y: -525, width: 120, height: 90 }, pile('手里的钱', banknote({ width: 120 }), 10, moneyDui_25)),
    钱箱: prop(moneyBox, { x: -90, y: -585 }),
    扫帚: prop(icon('broom'), { x: 50, y: -550, width: 110 }),
    水: prop(icon('pouring-liquid'), { x: 165, y: -550, width: 100 }),
    鱼: prop(icon('fish'), { x: 285, y: -555, width: 100 }),
    敲门声: area({ x: 265, y: 40, width: 190, height: 390, hidden: true, zIndex: 50 }),
    咚咚: prop(
      speechBubble({ width: 260, height: 150, kind: 'shout', tail: 70 }),
      { inside: '敲门声', x: -80, y: 250 },
      node('咚咚字', { y: 14, color: 0xf8394b }, label('咚咚咚！', { size: 40 })),
    ),
    手里的钱: area({ x: 900, width: 110, height: 60 }),
  },
  lists: {
    tweenLast: [
      hide('钱'),
      wait(3),
      step({ type: 'finish', value: { str: '这才像个家嘛！', audio: { resUrl: '妈妈开心', value: 1 } } }),
    ],
  },
  start: [say('妈妈', '这破家，看着就来气！', 'sad')],
  touches: {
    敲门声: onTap(hide('咚咚'), reach('开门'), finish('updateWin')),
    妈妈: onTap(say('妈妈', '别戳我，戳钱去！')),
    门: onTap(say('妈妈', '家里这么乱，别开门！', 'sad')),
  },
  items: {
    小猫: [tapped({ if: ['小猫'] }, say('小猫', '喵～吃撑了！', 'happy')), tapped({}, say('小猫', '喵…有鱼吗？', 'sad'))],
    手里的钱: [
      buys('窗', '新窗', '哇，不漏风了！'),
      buys('墙缝', '名画', '裂缝变名画啦！'),
      buys('灯泡', '迪斯科球', '好闪！想跳舞！'),
      buys('收音机', '大电视', '追剧，追剧！'),
      buys('咸菜坛', '大龙虾', '咸菜成精了？！'),
      buys('木盆', '洗衣机', '我的手解放了！'),
      buys('板凳', '宝座', '坐着剥蒜真气派！'),
      buys('滑板车', '跑车', '买菜就开它！'),
      buys('拖鞋', '高跟鞋', '倒垃圾专用鞋！'),
      // She stays where she is, and would take the note that something else needs.
      dropped('妈妈', { if: ['妈妈'] }, say('妈妈', '朕有皇冠了，给家里花！', 'happy')),
      buys('妈妈', '皇冠', '朕要跳广场舞！', play('妈妈', '得意')),
      dropped('小猫', {}, say('小猫', '喵？这不能吃！', 'angry')),
      dropped('蜘蛛网', {}, say('妈妈', '拿钱扫蜘蛛网？败家！', 'angry')),
      dropped('蔫花', {}, say('妈妈', '花要喝水，不喝钱！')),
      dropped('门', {}, say('妈妈', '门还没坏，省着点！')),
      dropped('柜子', {}, say('妈妈', '柜子是外婆给的，不换！')),
      ...risky('手里的钱', '老虎机', ['妈妈', '十赌九输，别去！'], hide('钱'), sound('slide'), shake('老虎机', 0.8, 10), lose()),
    ],
    扫帚: dropped('蜘蛛网', { adds: ['蜘蛛网'] }, finish('otherOperation'), hide('蜘蛛网'), sound('whoosh'), moveHome('扫帚')),
    水: dropped('蔫花', { adds: ['蔫花'] }, finish('otherOperation'), hide('蔫花'), sound('splash'), popUp('鲜花'), moveHome('水')),
    鱼: dropped('小猫', { adds: ['小猫'] }, finish('otherOperation'), hide('鱼'), play('小猫', '喜欢'), say('小猫', '喵呜！还是你懂我！', 'happy')),
  },
  states: {
    win: ['窗', '墙缝', '灯泡', '收音机', '咸菜坛', '木盆', '板凳', '滑板车', '拖鞋', '妈妈', '蜘蛛网', '蔫花', '小猫', '开门'],
    other: [WARNED],
  },
  won: [
    // Who opens at once does not hear mum talk over the visitor.
    step({ type: 'stop', node: 'huaPre', value: 'stop' }),
    sound('door'),
    hide('门'),
    show('门洞', '房东'),
    say('房东', '哟，装修得真漂亮！', 'happy'),
    say('房东', '那房租，涨三倍！', 'sly'),
    play('妈妈', '惊讶'),
    sound('gong'),
    turnTo('皇冠', -50),
    say('妈妈', '这房子…是租的？！', 'surprised'),
    // With her feet inside the picture, and the crown beside her head.
    meanwhile(moveBy('妈妈', { x: 50, y: 45 }, 0.6), moveTo('皇冠', { x: -270, y: -150 }, 0.9)),
    playOnce('妈妈', '晕倒', 1.8),
  ],
  lost: [
    sound('fall'),
    say('妈妈', '钱呢？全输光了？！', 'angry'),
    play('妈妈', '哭'),
    play('小猫', '哭', 1),
  ],
  revived: [
    sound('coin'),
    jumpBy('老虎机', { x: 0, y: 0, height: 40 }),
    show('钱'),
    play('妈妈', '待机'),
    play('小猫', '待机'),
    say('妈妈', '还好吐出来了！', 'happy'),
  ],
  roads: {
    win: [
      drag('扫帚', '蜘蛛网'),
      drag('水', '蔫花'),
      drag('鱼', '小猫'),
      drag('钱', '窗'),
      drag('钱', '墙缝'),
      drag('钱', '灯泡'),
      drag('钱', '收音机'),
      drag('钱', '咸菜坛'),
      drag('钱', '木盆'),
      drag('钱', '板凳'),
      drag('钱', '滑板车'),
      drag('钱', '拖鞋'),
      drag('钱', '妈妈'),
      tap('敲门声'),
    ],
    lose: [drag('钱', '老虎机'), drag('钱', '老虎机')],
  },
});
