/*
 * Leads a ginseng root from a string at the foot of a mountain to a hot bath on its peak. Cutting
 * the string adds state 1, feeding the goat adds 9, and the ladder, which needs 1, adds 8. The
 * goat and the ladder can be dealt with in either order, and whichever comes second brings the
 * line about having reached the peak. The towel works only with both 8 and 9, adds the last state
 * and wins. Tapping the sleeping old man twice loses at any point before that.
 */
import { Level_15_110 } from '../../src/script/game/Game_15/Level_15_110';
import { icon } from '../art/icons';
import { bush } from '../art/landscape';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  drag, dropped, fadeTo, hide, jumpBy, level15, lose, meanwhile, moveHome, moveTo, onKnocks, onTap, person, play, popUp, prop,
  say, shake, show, sound, tap, tapped, wait, win,
} from '../kit/level';

/**
 * Arms, legs and body share this colour, so the thick limb strokes run into the body without a
 * visible joint.
 */
const ROOT = '#e8b878';
/**
 * Darker than the body, for the creases that are drawn on top of it and would vanish in the same
 * colour.
 */
const BARK = '#c98f4f';
/** A root with arms, legs and ambitions. */
const ginseng = draw(
  130,
  180,
  line('M65 44V14M65 24L38 10M65 24L92 10', '#4f9a3f', 7),
  [[34, 10], [96, 10], [65, 6]].map(([x = 0, y = 0]) => oval(x, y + 4, 15, 8, '#6cc04f')),
  [[56, 20], [74, 20], [65, 30]].map(([x = 0, y = 0]) => disc(x, y, 7, '#f0353f')),
  line('M36 86Q14 92 8 116M94 86Q116 92 122 116', ROOT, 13),
  line('M54 134Q46 156 32 174M76 134Q84 156 98 174', ROOT, 15),
  path('M65 38Q104 40 102 88Q98 142 65 146Q32 142 28 88Q26 40 65 38z', ROOT),
  line('M36 110q10 6 20 3M80 122q8 2 14 -3M40 60q6 -4 12 -3', BARK, 4),
  [50, 80].map((x) => [disc(x, 80, 8, '#3b2f4a'), disc(x - 2, 77, 3, '#ffffff')]),
  path('M54 98Q65 114 76 98z', '#a8432f'),
  [38, 92].map((x) => oval(x, 94, 7, 5, '#ff9a7a')),
);
/**
 * A loose end and two nearly parallel strands. It is a thing of its own, laid near the root's
 * position, so that cutting can hide it and leave the root untouched.
 */
const redString = draw(150, 120, line('M6 100Q40 70 70 92', '#e0352f', 7), line('M34 66Q76 84 118 66M34 80Q76 98 118 80', '#e0352f', 8));
/** The peak, with a bath on it. */
const peak = draw(
  460,
  420,
  path('M30 420L70 40Q80 10 120 14H460V420z', '#b9977f'),
  path('M150 420L176 60H240L206 420z', '#a78570'),
  path('M330 420L340 70H400L372 420z', '#a78570'),
  path('M62 46Q74 0 124 4H460V44Q420 62 390 44Q350 64 310 46Q262 66 220 46Q170 64 130 48Q90 60 62 46z', '#7cc05a'),
);
/**
 * Painted from back to front: basin, rim, water, ripples. Rim and water share the centre 105, 42,
 * so the difference in radius, 97 against 82 across and 26 against 19 down, leaves an edge 15 wide
 * at the sides and 7 at the front.
 */
const pool = draw(210, 120, path('M10 40H200Q196 112 150 116H60Q14 112 10 40z', '#5a4a5c'), oval(105, 42, 97, 26, '#7b6a7f'), oval(105, 42, 82, 19, '#ffe2a0'), line('M50 42q10 -7 20 0t20 0M120 46q10 -7 20 0', '#fff4d6', 4));
/**
 * Each wisp climbs 80 units, from 94 to 14. The t command mirrors the first bend, which gives an S
 * without a second control point. The alpha b0, about 69 percent, lets the scenery show through.
 */
const steam = draw(150, 100, line('M30 94q-16 -20 0 -40t0 -40M75 94q-16 -20 0 -40t0 -40M120 94q-16 -20 0 -40t0 -40', '#ffffffb0', 10));
/**
 * The stripe can have square corners because it ends at 58, above the point at 60 where the
 * towel's lower corners start to round.
 */
const towel = draw(120, 80, box(4, 8, 112, 64, 12, '#ffffff'), box(4, 46, 112, 12, 0, '#5aa9e6'));
/**
 * Four rings, each a dark disc with a pale one on top. Every pair has both numbers, so the
 * defaults of 0 are never used. The picture stays hidden until the old man has walked up in the
 * winning scene.
 */
const scallion = draw(120, 50, [[14, 20], [44, 34], [74, 16], [102, 32]].map(([x = 0, y = 0]) => [disc(x, y, 10, '#5fb84a'), disc(x, y, 4, '#e6f7c8')]));

/**
 * With 1 and 8 held but not 9, the ladder's second rule has already answered with the hungry goat,
 * and the cabbage then finds its 8 rule and finishes the climb. Refused ladders and towels are
 * sent home so they can be tried again. Losing fades the string to 0 rather than hiding it, and
 * reviving fades it back to 255: a string that was cut earlier is hidden separately and so does
 * not return, as it would with show. The root itself may be shown outright, because before a loss
 * it is still in view. While the old man walks, the wait of 0.7 matches his move.
 */
export default level15(110, {
  name: '走上人参巅峰',
  title: '帮小人参，走上人参巅峰',
  hint: [
    ['1', '红绳拴着他呢！用剪刀剪断。别吵醒挖参的爷爷！'],
    ['9', '山下的羊想吃他！白菜给羊。'],
    ['8', '山太陡，把梯子搬到悬崖上。'],
    ['泡澡', '到顶了！泡澡得带毛巾，拖给他。'],
  ],
  room: room('mountain', { furnished: false }),
  music: 'playful',
  script: component(Level_15_110),
  things: {
    蒸汽: prop(steam, { x: 105, y: 150 }),
    巅峰: prop(peak, { x: 165, y: -180 }),
    鸡: person('chicken', { x: 105, y: 95, size: 0.95 }),
    温泉: prop(pool, { x: 105, y: 10 }),
    葱花: prop(scallion, { x: 105, y: 44, hidden: true }),
    泡澡的人参: prop(ginseng, { x: 155, y: 95, width: 100, hidden: true, voice: 'boy' }),
    悬崖: prop(draw(120, 330, box(0, 0, 120, 330, 20, '#ffffff02')), { x: 15, y: -175 }),
    架好的梯子: prop(icon('ladder'), { x: 15, y: -170, height: 380, width: 190, hidden: true }),
    羊: prop(icon('goat', { flip: true }), { x: -65, y: -250, width: 170, voice: 'duck' }),
    爷爷: person({ look: 'farmer', age: 'old', hairColour: 'white', beard: 'full', voice: 'grandpa' }, { x: -265, y: -50, size: 0.85, plays: '睡觉' }),
    呼噜: prop(icon('zzz'), { x: -215, y: 140, width: 80 }),
    灌木: prop(bush({ width: 150 }), { x: -315, y: -225 }),
    人参: prop(ginseng, { x: -215, y: -325, width: 110, voice: 'boy' }),
    抓到的人参: prop(ginseng, { x: -190, y: -60, width: 100, hidden: true, voice: 'boy' }),
    红绳: prop(redString, { x: -235, y: -340 }),
    剪刀: prop(icon('scissors'), { x: -60, y: -530, width: 100 }),
    白菜: prop(icon('leafy-green'), { x: 60, y: -530, width: 110 }),
    梯子: prop(icon('ladder'), { x: 190, y: -520, width: 120 }),
    毛巾: prop(towel, { x: 310, y: -530, width: 100 }),
    大碗: prop(icon('bowl-with-spoon'), { x: -130, y: 40, width: 110, hidden: true }),
  },
  start: [say('人参', '别人走上人生巅峰…', 'sad'), say('人参', '我也要走上人参巅峰！', 'happy')],
  touches: {
    鸡: onTap(say('鸡', '快来泡啊！水温刚好！', 'happy')),
    爷爷: onKnocks(2, [shake('呼噜', 0.3), say('爷爷', '呼…人参…别跑…'), say('人参', '嘘！别吵醒他！', 'scared')], lose()),
  },
  items: {
    人参: [
      tapped({ if: ['8', '9'] }, say('人参', '泡澡没毛巾，多害羞呀！')),
      tapped({}, say('人参', '我的目标，是山顶那个温泉！', 'happy')),
    ],
    羊: [tapped({ if: ['9'] }, say('羊', '咩～饱了。', 'happy')), tapped({}, say('羊', '咩～人参，大补！', 'sly'))],
    剪刀: [
      dropped('人参', { adds: ['1'] }, sound('cut'), hide('剪刀', '红绳'), jumpBy('人参', { x: 0, y: 0, height: 60 }, 0.4), say('人参', '自由了！', 'happy')),
      dropped('爷爷', {}, say('爷爷', '呼…别剪我胡子…')),
      dropped('羊', {}, say('羊', '咩！大冷天剪毛？', 'angry')),
    ],
    白菜: [
      dropped('羊', { if: ['8'], adds: ['9'] }, sound('pop'), hide('白菜'), moveTo('羊', { x: -130, y: -120 }, 0.4), sound('magic'), say('人参', '这就是人参巅峰！', 'happy')),
      dropped('羊', { adds: ['9'] }, sound('pop'), hide('白菜'), moveTo('羊', { x: -130, y: -120 }, 0.4), say('羊', '咩～有菜谁吃人参啊。', 'happy')),
    ],
    梯子: [
      dropped('悬崖', { if: ['1', '9'], adds: ['8'] }, sound('thud'), hide('梯子'), show('架好的梯子'), wait(0.2), sound('magic'), say('人参', '这就是人参巅峰！', 'happy')),
      dropped('悬崖', { if: ['1'], adds: ['8'] }, sound('thud'), hide('梯子'), show('架好的梯子'), say('人参', '可那只羊盯着我流口水！', 'scared')),
      dropped('悬崖', {}, moveHome('梯子'), say('人参', '我还拴着呢！', 'sad')),
    ],
    毛巾: [
      dropped('人参', { if: ['8', '9'], adds: ['泡澡'] }, hide('毛巾', '人参'), sound('splash'), popUp('泡澡的人参'), win()),
      dropped('人参', {}, moveHome('毛巾'), say('人参', '到山顶再泡澡！')),
    ],
  },
  states: { other: ['1', '8', '9', '泡澡'] },
  won: [
    say('泡澡的人参', '有温泉，有朋友，圆满了！', 'happy'),
    say('鸡', '是啊，就是越泡越香。'),
    play('爷爷', '待机'),
    hide('呼噜'),
    meanwhile(moveTo('爷爷', { x: -25, y: 20 }, 0.7)),
    wait(0.7),
    show('葱花'),
    sound('drop'),
    say('鸡', '咦？池子里怎么有葱花？', 'surprised'),
    popUp('大碗'),
    say('爷爷', '你们泡你们的，我尝一口。', 'happy'),
  ],
  lost: [
    hide('呼噜'),
    play('爷爷', '惊讶', 0.5),
    say('爷爷', '人参！可找着你了！', 'happy'),
    fadeTo('红绳', 0, 0),
    hide('人参'),
    popUp('抓到的人参'),
    play('爷爷', '大笑'),
    say('爷爷', '你的人参，我包了！', 'happy'),
    say('抓到的人参', '我的人生啊…', 'sad'),
  ],
  revived: [hide('抓到的人参'), fadeTo('红绳', 255, 0), show('人参'), play('爷爷', '睡觉'), show('呼噜'), say('人参', '他又睡着了，快！', 'scared')],
  roads: {
    win: [drag('剪刀', '人参'), drag('白菜', '羊'), drag('梯子', '悬崖'), drag('毛巾', '人参')],
    lose: [tap('爷爷', 2)],
  },
});
