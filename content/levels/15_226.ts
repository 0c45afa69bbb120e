/*
 * Builds level 226, a stealth game in which four fires under a pot must be put out while the ghost
 * has her back turned. The swipe and take handlers each put out one fire and reach one of the
 * states '1' to '4'. Hidden areas lie over the same four spots and answer with the seen rules
 * instead: the first slip sets 动了, a second one loses, and putting out a fire clears it. A looping
 * clip times her warning mark, while the list 看火 keeps checking for the win beside the touch
 * handlers.
 */
import { ClipPlayer } from '#engine';
import { Level_15_226 } from '../../src/script/game/Game_15/Level_15_226';
import { icon } from '../art/icons';
import { stewPot } from '../art/mealtime';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, inside as inFront, line, oval, path } from '../art/shapes';
import { headOf, nothing } from '../art/wardrobe';
import { clip, component } from '../kit';
import {
  area, bone, checkWin, finish, hide, level15, lift, lose, meanwhile, moveOver, moveTo, onSwipe, onTake, onTap, person,
  play, popUp, prop, reach, run, say, several, shake, show, sound, step, swipe, tap, tapped, wait, wear,
} from '../kit/level';

/**
 * Worn in her 转头 slot under the name 背头, it covers her face while she faces the stove. The slot's
 * other picture is nothing, so wearing 转头 takes the cover away and shows the face; both endings do
 * that, and revived puts 背头 back.
 */
const backOfHead = draw(320, 440, path('M58 150Q54 44 160 42Q266 44 262 150Q262 244 232 262H88Q58 244 58 150z', '#3a3350'), line('M110 70Q90 160 104 250M160 60V254M210 70Q230 160 216 250', '#55496f', 7));
/**
 * At x -290 and 150 wide it spans -365 to -215, which covers the ice at -290. It is listed after
 * 冰块 so that it is drawn in front.
 */
const sliding = draw(150, 190, box(0, 0, 150, 190, 8, '#8fd0b8'), box(12, 12, 126, 166, 8, '#a9e0cb'), box(18, 84, 14, 40, 6, '#4f8f78'));
/**
 * The open cupboard, 310 wide, is about twice the door's width, which leaves room for the door to
 * slide right.
 */
const inside = draw(310, 200, box(0, 0, 310, 200, 12, '#5f4a58'), box(8, 8, 294, 184, 8, '#3a2f44'));
/**
 * Centred at y 258 and 150 high, it covers 183 to 333, the lower part of the 260 high window
 * behind it.
 */
const pane = draw(190, 150, box(0, 0, 190, 150, 6, '#ffffff'), box(10, 10, 170, 130, 4, '#8fb6e8'), line('M40 130L120 20M80 130L150 36', '#c7dcf7', 8));
/**
 * The wind face is drawn low, 172 down from the top, so the closed pane hides it; the cloud, 16
 * down, shows above the pane. Sliding the pane up brings out the wind that blows at fire 2.
 */
const storm = draw(210, 260, box(0, 0, 210, 260, 8, '#f4efe6'), box(12, 12, 186, 236, 4, '#27304f'), place(icon('cloud-with-lightning-and-rain'), 62, 16, { width: 86 }), place(icon('wind-face'), 66, 172, { width: 74 }));
/**
 * Drawn twice, behind the boy as 汤 and in front of him as part of brim, so the two must line up.
 * In brim it is 201 wide on a 250 wide pot; shown at 380 that gives about 306, the width of 汤.
 * Change one of these sizes and the others have to follow.
 */
const soup = draw(330, 70, oval(165, 35, 160, 33, '#7fc7e8'), oval(120, 28, 60, 8, '#b7e4f7'));

/** What of the pot and the water is in front of whoever sits in it. */
const brim = draw(
  250,
  230,
  inFront(box(0, 58, 250, 172, 0, '#000'), place(stewPot(false), 0, 0), place(soup, 24, 33, { width: 201 })),
  line('M100 58Q125 70 150 58', '#b7e4f7', 3),
);
/** Out of the pot, over its brim and down to the fire: he blows. */
const longNeck = draw(
  400,
  760,
  line('M70 340V130C70 -10 300 -10 300 130V640C300 720 236 720 236 660', '#f5c6a2', 32),
  place(headOf({ look: 'boy', mood: 'surprised' }), 126, 490, { width: 220 }),
  place(icon('dashing-away', { flip: true }), 104, 624, { width: 60 }),
);

/**
 * These names serve both as the win states and as the endings of 火1 to 火4, so reach('3') goes with
 * hiding 火3. The fires stand 69 apart at x -213, -144, -75 and -6, centred under the pot at -110.
 */
const fires = ['1', '2', '3', '4'] as const;
/** One fire less. */
const out = <const N extends string>(n: N) => [sound('sizzle'), hide(`火${n}` as const), lift('动了')];
/** She sees it: once she only wonders. */
const seen = [
  tapped({ if: ['动了'] }, lose()),
  tapped({ adds: ['动了'] }, shake('guimama', 0.3, 5), say('guimama', '嗯？别乱动！', 'angry')),
];

/** She wonders for a second before she looks round. */
const wonders = clip('转身', { 察觉: { opacity: [[0, 0], [6.9, 0], [7, 255], [8, 255], [8.1, 0], [11, 0]] } }, { seconds: 11, loop: true });
/**
 * The value must be the name given to the clip in wonders, and the node must be the one that
 * carries its ClipPlayer. It runs at the start and again on revival, after show('察觉'), because the
 * lost scene hid the mark.
 */
const watched = step({ type: 'playAnimation', node: 'guimama', value: '转身' });

/**
 * Each good move ends with out before reach, so the fire is gone and 动了 is cleared by the time its
 * state counts. For the neck, the boy's head bone is switched off while 长脖子 is shown, since that
 * picture has a head of its own; without this he would have two. The win road swipes 50 further
 * than each onSwipe distance, 160 against 110 for the door. The lose road taps 右滑柜门死 twice: the
 * first tap adds 动了, the second finds it set and loses.
 */
export default level15(226, {
  name: '鬼妈妈炖汤',
  title: '趁鬼妈妈没回头，把四处火灭了',
  hint: '她背过身才能动：柜门往右滑，窗户往上推，抽走她兜里的扇子，再把自己的脖子往上拉！',
  answer: ['她背过身才敢动。', '火怕关门，也怕没风！'],
  room: room('kitchen', { time: 'night', furnished: false }),
  music: ['背景音乐', 'tense', 0.5],
  data: { downTimeNum: 120 },
  script: component(Level_15_226),
  things: {
    柜子: prop(inside, { x: -220, y: 330 }),
    冰块: prop(icon('ice'), { x: -290, y: 315, width: 110 }),
    右滑柜门: prop(sliding, { x: -290, y: 330 }),
    风雨: prop(storm, { x: 45, y: 310 }),
    上滑窗户: prop(pane, { x: 45, y: 258 }),
    锅: prop(stewPot(false), { x: -110, y: -275, width: 380 }),
    汤: prop(soup, { x: -110, y: -183, width: 306 }),
    主角: person('boy', { x: -110, y: -95, plays: '发抖' }),
    锅边: prop(brim, { x: -110, y: -275, width: 380 }),
    ...several(fires, '火', (_, i) => prop(icon('fire'), { x: -213 + i * 69, y: -398, width: 82 })),
    大火: prop(icon('fire'), { x: -110, y: -345, width: 300, hidden: true }),
    上滑脖子: area({ x: -110, y: -50, width: 200, height: 240 }),
    guimama: person(
      {
        look: 'ghost',
        wear: 'apron',
        voice: 'woman',
        slots: { 转头: { on: 'head', pictures: { 背头: backOfHead, 转头: nothing } } },
      },
      { x: 215, y: -150 },
      component(ClipPlayer, { clips: [wonders] }),
    ),
    长脖子: prop(longNeck, { x: 20, y: -130, hidden: true }),
    察觉: prop(icon('exclamation-question-mark'), { inside: 'guimama', y: 270, width: 90, opacity: 0 }),
    上滑衣兜: prop(icon('folding-hand-fan'), { x: 215, y: -205, width: 92 }),
    右滑柜门死: area({ x: -220, y: 330, width: 310, height: 200, hidden: true }),
    上滑脖子死: area({ x: -110, y: -50, width: 200, height: 240, hidden: true }),
    上滑衣兜死: area({ x: 215, y: -205, width: 120, height: 120, hidden: true }),
    上滑窗户死: area({ x: 45, y: 310, width: 220, height: 270, hidden: true }),
    失败: prop(headOf({ look: 'ghost', mood: 'angry' }), { y: 100, width: 900, hidden: true, zIndex: 50 }),
    鸭子: prop(icon('duck'), { x: -200, y: -150, width: 120, hidden: true }),
  },
  start: [say('主角', '水越来越烫…她要炖我！', 'scared'), say('主角', '还好，我脖子拉得长…', 'sly'), watched, finish('startKanTimer'), run('看火')],
  // The last fire may go out while she looks round.
  lists: { 看火: [wait(0.5), checkWin(), step({ type: 'repeat', value: -1 })] },
  touches: {
    右滑柜门: onSwipe('Right', 110, sound('whoosh'), moveOver('冰块', '火1', 0.4), hide('冰块'), out('1'), reach('1'), say('主角', '冰块灭一个！', 'happy')),
    上滑窗户: onSwipe('Top', 90, sound('wind'), shake('火2', 0.5, 14), out('2'), reach('2'), say('主角', '风好大，吹灭一个！', 'happy')),
    上滑衣兜: onTake(meanwhile(moveTo('上滑衣兜', { x: 60, y: -380 }, 0.4)), sound('wind'), wait(0.5), hide('上滑衣兜'), out('3'), reach('3'), say('主角', '用她的扇子，扇灭！', 'sly')),
    上滑脖子: [
      onSwipe('Top', 60, hide('上滑脖子'), bone('主角', 'head', false), popUp('长脖子'), sound('wind'), shake('火4', 0.8, 14), out('4'), wait(0.4), hide('长脖子'), bone('主角', 'head', true), reach('4'), say('主角', '脖子长，够得着吹！', 'happy')),
      onTap(say('主角', '脖子再长点，就能吹到火了！', 'scared')),
    ],
    guimama: onTap(say('guimama', '汤…就快好了…')),
    锅: onTap(say('主角', '烫！我脖子一拉就能伸长！', 'scared')),
  },
  items: { 右滑柜门死: seen, 上滑脖子死: seen, 上滑衣兜死: seen, 上滑窗户死: seen },
  states: { win: fires, other: ['动了', '看'] },
  won: [
    finish('miehuo'),
    hide('察觉'),
    wear('guimama', '转头', '转头'),
    play('guimama', '生气'),
    say('guimama', '火怎么全灭了？！', 'angry'),
    say('主角', '别…别炖我！', 'scared'),
    play('guimama', '惊讶', 0.8),
    say('guimama', '炖啥？这是洗澡水！', 'surprised'),
    popUp('鸭子'),
    sound('boing'),
    play('主角', '惊讶', 0.9),
    say('guimama', '凉了也得洗！三年了！', 'angry'),
    play('主角', '哭', 0.8),
  ],
  lost: [finish('stopKanTimer'), hide('察觉'), wear('guimama', '转头', '转头'), say('guimama', '不听话，加把火！', 'angry'), sound('sizzle'), popUp('大火'), wait(0.5), sound('gasp'), popUp('失败'), shake('失败', 0.6, 6), wait(0.6)],
  revived: [hide('大火'), show('察觉'), watched, wear('guimama', '转头', '背头'), say('主角', '再来！等她背过身！', 'scared')],
  roads: {
    win: [swipe('右滑柜门', 160, 0), swipe('上滑窗户', 0, 140), swipe('上滑衣兜', 0, 140), swipe('上滑脖子', 0, 110)],
    lose: [tap('右滑柜门死'), tap('右滑柜门死')],
  },
});
