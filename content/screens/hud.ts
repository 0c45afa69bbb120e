/*
 * Builds what lies over a level while it is played: the task, the counters, the bars, the row of
 * help buttons, the hints for idle players and the covers that block input. The pieces are made
 * first and then set into one tree, whose root component LevelPre_Common gets refs to the parts it
 * works with. Several counters and bars are laid out for the same spot, so they are alternatives
 * and not a set to be shown together. Order in the tree is also order of stacking, with later
 * nodes on top.
 */
import { InputBlocker, Label, Sprite, ProgressBar } from '#engine';
import { LevelPre_Common } from '../../src/script/game/LevelPre_Common';
import { GoalItem } from '../../src/script/item/GoalItem';
import { ProgressItem } from '../../src/script/item/ProgressItem';
import { SliderItem } from '../../src/script/item/SliderItem';
import { StepItem } from '../../src/script/item/StepItem';
import { TimeItem } from '../../src/script/item/TimeItem';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { box } from '../art/shapes';
import { component, label, node, ref, sprite, type Part } from '../kit';
import { at, EVERYWHERE, INK, row, SCREEN, signButton, text, WHITE, wordButton } from './parts';

const caption = (words: string, x: number) => text('caption', words, { x, size: 26 });

/**
 * The ref gives a path and not just num, because the counters for time, steps and goal each have a
 * child of that name.
 */
const timer = node(
  'timeItem',
  { x: -255, y: 662 },
  sprite(art.capsule({ width: 200 })),
  component(TimeItem, { time: ref('timeItem/num', Label) }),
  caption('时间：', -48),
  text('num', '00:00', { x: 34, y: 4, size: 38 }),
);

/**
 * Reaches from 20 to 310 across, while the goal reaches from -125 to 175, so the two would overlap
 * if both were shown. The timer ends at -155 and goes with either.
 */
const steps = node(
  'stepItem',
  { x: 165, y: 662 },
  sprite(art.capsule({ width: 290 })),
  component(StepItem, { stepLab: ref('stepItem/num', Label) }),
  caption('剩余错误次数：', -26),
  text('num', '0', { x: 100, y: 4, size: 40, color: 0xe0304a }),
);

/**
 * The goal is told by a picture or by a word: spr and title take nearly the same place, and title
 * starts hidden. Whoever shows one has to hide the other.
 */
const goal = node(
  'goalItem',
  { x: 25, y: 662 },
  sprite(art.capsule({ width: 300, sign: 'flag', colour: colours.offer })),
  component(GoalItem, {
    spr: ref('goalItem/spr', Sprite),
    title: ref('goalItem/title', Label),
    unit: ref('goalItem/unit', Label),
    num: ref('goalItem/num', Label),
  }),
  node('spr', { x: -50, y: 4, width: 90, height: 44 }, component(Sprite, { sizeMode: 'custom' })),
  text('title', '', { x: -35, y: 4, size: 28, width: 110, height: 44, active: false }),
  text('num', '0', { x: 56, y: 4, size: 38, color: 0xe0304a }),
  text('unit', '', { x: 115, y: 4, size: 28 }),
);

/** What is given rides on the filled part. */
const bar = (width: number, colour: string, ...riders: Part[]) => [
  node('channel', {}, sprite(art.progressBar({ width }))),
  node('fill', { x: -width / 2 + 6, y: 1, anchorX: 0 }, sprite(art.progressFill({ width: width - 12, colour })), riders),
];

/**
 * Starts full. The fill is anchored at its left end and is 420 - 12 = 408 wide, so a head at x 408
 * sits exactly on its right end. As a child of the fill, the head is placed from that left end and
 * not from the middle of the bar.
 */
const slider = node(
  'timeSlider',
  { x: 40, y: 566 },
  component(SliderItem, { progressBar: ref('timeSlider/bar', ProgressBar), head: ref('timeSlider/bar/fill/head', Sprite) }),
  node('caption', { x: -290, color: WHITE }, label('满意度：', { size: 30, outline: { color: INK, width: 4 } })),
  node(
    'bar',
    { width: 420, height: 40 },
    component(ProgressBar, { bar: ref('timeSlider/bar/fill', Sprite), progress: 1 }),
    bar(420, colours.pink, node('head', { x: 408, y: 2 }, sprite(art.sliderHead()))),
  ),
);

/**
 * Stands at the same height as the slider, so a level has room for one of them. It starts without
 * a set progress, and its bar has no rider.
 */
const progress = node(
  'progressItem',
  { x: 0, y: 566 },
  component(ProgressItem),
  node('title', { x: -250, color: WHITE }, label('进度：', { size: 30, outline: { color: INK, width: 4 } })),
  node('progressBar', { x: 40, width: 420, height: 40 }, component(ProgressBar, { bar: ref('progressItem/progressBar/fill', Sprite) }), bar(420, colours.main)),
);

/**
 * Shared by tipBtn and tipStepBtn, so that one can take the place of the other without a change in
 * size or look. They differ in the video badge: tipBtn has it as a node of its own, which the
 * controller can reach by ref.
 */
const bigHint = { size: 116, y: 10, colour: colours.offer, text: '提示' };

/** For somebody who has touched nothing for a while. */
const guide = (name: string, words: string, tail = 0) =>
  node(name, { y: -590, active: false }, sprite(art.speechBubble({ width: 300, height: 110, tail })), text('words', words, { y: 12, size: 32 }));

/**
 * The covers come last because they must lie over the buttons: blockPanel is a small square
 * stretched over everything, and mask, 4000 each way, takes the touches on a screen of any shape.
 * Both start hidden; a mask left active would make every button below it dead. The guides are 300
 * wide around the middle and commitBtn begins at 250 - 100 = 150, so they fit side by side above
 * the row.
 */
export const hud = node(
  'LevelPre_Common',
  SCREEN,
  component(LevelPre_Common, {
    mask: ref('mask'),
    title: ref('taskWords', Label),
    timeItem: ref('timeItem', TimeItem),
    timeBtn: ref('timeBtn'),
    timeSlider: ref('timeSlider', SliderItem),
    progressItem: ref('progressItem', ProgressItem),
    stepItem: ref('stepItem', StepItem),
    stepBtn: ref('stepBtn'),
    goalItem: ref('goalItem', GoalItem),
    blockPanel: ref('blockPanel'),
    commitBtn: ref('commitBtn'),
    shareBtn: ref('shareBtn'),
    tipVideoIcon: ref('tipVideoIcon'),
    lbLvName: ref('lbLvName'),
    lbLvNameBg: ref('lbLvNameBg'),
  }),
  node('task', { y: 742 }, sprite(art.ribbon({ width: 500, height: 112, colour: colours.red })), node('taskWords', { y: 12, width: 380, height: 66, color: WHITE }, label('', { size: 40, overflow: 'shrink', outline: { color: 0x8a1038, width: 5 } }))),
  signButton('returnBtn', 'back', 'clickBtnReturn', { x: -318, y: 742, size: 88 }),
  signButton('pauseBtn', 'pause', 'clickBtnPause', { x: 318, y: 742, size: 88 }),
  timer,
  steps,
  goal,
  slider,
  progress,
  // Between the counters and what levels have at the top: hearts, bars, subtitles.
  node('lbLvNameBg', { y: 609, width: 460, height: 38 }, sprite(art.subtitleBar({ width: 460, height: 38 }))),
  node('lbLvName', { y: 609, color: WHITE }, label('', { size: 26 })),

  row(
    { y: -715, height: 130, spacing: 26 },
    signButton('passBtn', 'skip', 'clickBtnPass', { text: '跳过', video: true }),
    signButton('timeBtn', 'addTime', 'clickBtnAddTime', { text: '加时', video: true }),
    signButton('tipBtn', 'hint', 'clickBtnTip', bigHint, node('tipVideoIcon', { x: 44, y: 42 }, sprite(art.videoBadge(50)))),
    signButton('tipStepBtn', 'hint', 'clickBtnStepTip', { ...bigHint, video: true, active: false }),
    signButton('stepBtn', 'addSteps', 'clickBtnAddStep', { text: '加次数', video: true }),
    signButton('shareBtn', 'share', 'clickBtnShare', { text: '求助' }),
  ),
  wordButton('commitBtn', '提交', 'clickBtnCommit', { x: 250, y: -590, width: 200, height: 92, size: 38 }),

  guide('guideTip1', '卡住了？点提示！', 95),
  guide('guideTip2', '别发呆，动动手指！'),
  node('blockPanel', { ...EVERYWHERE, active: false }, sprite(draw(8, 8, box(0, 0, 8, 8, 0, '#ff9f42')), { sizeMode: 'custom' })),
  node('mask', { width: 4000, height: 4000, active: false }, component(InputBlocker)),
  at({ middleX: 0, middleY: 0 }),
);
