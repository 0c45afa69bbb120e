import { Level_15_76 } from '../../src/script/game/Game_15/Level_15_76';
import { bed, door, television, window } from '../art/furniture';
import { icon } from '../art/icons';
import { shelf } from '../art/mealtime';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval } from '../art/shapes';
import { component } from '../kit';
import {
  checkWin, drag, dropped, hide, level15, lose, moveHome, onPress, onRelease, onTap, person, play, popUp, prop, freely, say,
  show, sound, tap, wait, type Acts,
} from '../kit/level';

const SKIN = '#ffd7c2';
const sleeve = draw(40, 300, box(4, 0, 32, 300, 16, SKIN), box(2, 0, 36, 90, 16, '#7fb2ee'));
const leg = draw(50, 300, box(4, 0, 42, 300, 20, '#7fb2ee'));
const fist = draw(84, 84, disc(42, 44, 34, '#f0b79c'), disc(42, 40, 34, SKIN), line('M28 34V50M42 30V50M56 34V50', '#e39f84', 5));
const foot = draw(110, 70, oval(56, 42, 50, 24, '#f0b79c'), oval(54, 36, 50, 24, SKIN), [16, 32, 48, 64].map((x, i) => disc(x, 18 + i, 9, SKIN)));

/** Hands pull at these, feet push those: each is done once. */
const reaches = <const H extends '拉手' | '拉脚', const T extends string, const S extends string, const N extends string>(
  limb: H,
  thing: T,
  state: S,
  ...acts: Acts<N, never, never>[]
) => dropped<T, S, H | T | N>(thing, { unless: [state], adds: [state] }, moveHome(limb, 0), acts, checkWin());

/** What the other limb is for. */
const tooFar = <const H extends '拉手' | '拉脚', const T extends string>(limb: H, things: readonly T[], why: string) =>
  things.map((thing) => dropped<T, never, H | T | '懒哥'>(thing, {}, moveHome(limb, 0), say('懒哥', why)));

export default level15(76, {
  name: '懒人不下床',
  title: '不下床，把屋里全收拾好',
  hint: '他的手和脚想多长就多长！拖着手去关灯、关电视、拉窗帘、按闹钟，拖着脚去踢门、踢球、踢正垃圾桶。',
  answer: ['手：台灯、电视、窗户、闹钟', '脚：门、足球、垃圾桶'],
  room: room('bedroom', { furnished: false, time: 'evening' }),
  music: 'sneaky',
  script: component(Level_15_76),
  things: {
    窗: prop(window({ width: 256, height: 300, sky: 'night' }), { x: -5, y: 262 }),
    拉好的窗: prop(window({ width: 256, height: 300, sky: 'night', curtains: '#5b6fb5' }), { x: -5, y: 262, hidden: true }),
    架子: prop(shelf(240), { x: -245, y: 220 }),
    小架子: prop(shelf(120), { x: -300, y: 28, width: 120 }),
    电视: prop(television({ width: 230, height: 160 }), { x: -245, y: 320 }),
    雪花: prop(icon('clapper-board'), { x: -245, y: 332, width: 90 }),
    门: prop(door({ width: 170, height: 360, open: true }), { x: 280, y: 50 }),
    关上的门: prop(door({ width: 170, height: 360 }), { x: 280, y: 50, hidden: true }),
    灯绳: prop(draw(10, 120, box(3, 0, 4, 120, 2, '#6b5a7d')), { x: 230, y: 568 }),
    灯: prop(icon('light-bulb'), { x: 230, y: 470, width: 100, angle: 180 }),
    闹钟: prop(icon('alarm-clock'), { x: -300, y: 90, width: 100 }),
    足球: prop(icon('soccer-ball'), { x: -270, y: -520, width: 100 }),
    垃圾桶: prop(icon('wastebasket'), { x: 265, y: -520, width: 120, angle: 98 }),
    立好的桶: prop(icon('wastebasket'), { x: 285, y: -500, width: 120, hidden: true }),
    床: prop(bed({ width: 560 }), { x: -60, y: -250 }),
    拉长: prop(leg, { x: 110, y: -195, width: 44, height: 120, anchorY: 1, hidden: true }),
    懒哥: person({ look: 'man', wear: 'pyjamas' }, { x: -60, y: -185, angle: 84, plays: '待机' }),
    臂1: prop(sleeve, { x: -160, y: -170, width: 34, height: 120, anchorY: 1, hidden: true }),
    臂2: prop(sleeve, { x: -120, y: -190, width: 34, height: 120, anchorY: 1, hidden: true }),
    拉手: prop(fist, { x: -130, y: -95, width: 84 }),
    拉脚: prop(foot, { x: 175, y: -160, width: 100 }),
    水杯: prop(icon('glass-of-milk'), { x: 20, y: -520, width: 84 }),
    黑: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#14123a')), { width: 750, height: 1250, opacity: 80, hidden: true }),
  },
  start: [say('懒哥', '手脚够长，绝不下床！', 'sad')],
  touches: {
    拉手: [freely(onPress(show('臂1', '臂2'))), freely(onRelease(hide('臂1', '臂2')))],
    拉脚: [freely(onPress(show('拉长'))), freely(onRelease(hide('拉长')))],
    水杯: onTap(say('懒哥', '睡前不喝水，会想上厕所。')),
    懒哥: onTap(say('懒哥', '别戳，戳也不下床。')),
  },
  items: {
    拉手: [
      reaches('拉手', '灯', '1', sound('click'), hide('灯'), show('黑')),
      reaches('拉手', '电视', '2', sound('click'), hide('雪花')),
      reaches('拉手', '窗', '3', sound('slide'), hide('窗'), show('拉好的窗')),
      reaches('拉手', '闹钟', '4', sound('slap'), hide('闹钟')),
      ...tooFar('拉手', ['门', '足球', '垃圾桶'], '这种活，用脚踢！'),
      ...tooFar('拉手', ['水杯'], '喝了会想上厕所。'),
    ],
    拉脚: [
      reaches('拉脚', '门', '5', sound('door'), hide('门'), popUp('关上的门')),
      reaches('拉脚', '足球', '6', sound('thud'), hide('足球')),
      reaches('拉脚', '垃圾桶', '7', sound('thud'), hide('垃圾桶'), popUp('立好的桶')),
      ...tooFar('拉脚', ['灯', '电视', '窗', '闹钟'], '高处的归手管！'),
    ],
    水杯: dropped('懒哥', {}, hide('水杯'), sound('bubbles'), lose()),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7'] },
  won: [
    say('懒哥', '完美！没下床！', 'happy'),
    play('懒哥', '睡觉', 1),
    play('懒哥', '惊讶'),
    say('懒哥', '…想上厕所。', 'sad'),
    wait(0.6),
    show('拉长'),
    say('懒哥', '腿，你先去，我随后。', 'sly'),
  ],
  lost: [say('懒哥', '完了，得去厕所…', 'sad'), play('懒哥', '哭'), wait(0.8)],
  revived: [play('懒哥', '待机'), say('懒哥', '憋住了！继续！'), moveHome('拉手', 0)],
  roads: {
    win: [
      ...['灯', '电视', '窗', '闹钟'].map((thing) => drag('拉手', thing)),
      ...['门', '足球', '垃圾桶'].map((thing) => drag('拉脚', thing)),
    ],
    lose: [tap('懒哥'), drag('水杯', '懒哥')],
  },
});
