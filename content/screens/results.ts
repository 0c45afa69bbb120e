/*
 * Lays out the popups that interrupt or end a level: won, lost, revive, pause, leave, a warning
 * before a scary level, and running out of tries or time. None of them sets close or light, so
 * there is no cross and no closing by a tap beside the board; the player leaves through one of the
 * buttons. Each button names a method of the popup's component, and just winUI and overUI hand
 * nodes to theirs. Button groups that two popups have in common are built once, in leave and
 * offer.
 */
import { Label } from '#engine';
import { BackUI } from '../../src/script/ui/BackUI';
import { OverUI } from '../../src/script/ui/OverUI';
import { PauseUI } from '../../src/script/ui/PauseUI';
import { ReviveUI } from '../../src/script/ui/ReviveUI';
import { StepUI } from '../../src/script/ui/StepUI';
import { TimeUI } from '../../src/script/ui/TimeUI';
import { TipUI_KB } from '../../src/script/ui/TipUI_KB';
import { WinUI } from '../../src/script/ui/WinUI';
import { icon, type IconName } from '../art/icons';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { node, ref, sprite } from '../kit';
import { popup, row, signButton, text, wordButton } from './parts';

/**
 * Without a size the picture is 220 wide; popups with less room above their message pass 200.
 */
const emblem = (name: IconName, place: { y: number; size?: number }) =>
  node('emblem', { y: place.y }, sprite(icon(name, { size: place.size ?? 220 })));

/**
 * The label behind winLab is the node called message, so its words are a first text that WinUI can
 * replace. The lower buttons stand in a row: once shareBtn is hidden, returnBtn moves to the
 * middle.
 */
export const winUI = popup(
  WinUI,
  'WinUI',
  {
    title: '过关啦！',
    height: 760,
    colour: colours.orange,
    fields: { winLab: ref('message', Label), nextBtn: ref('nextBtn'), shareBtn: ref('shareBtn') },
  },
  emblem('party-popper', { y: 190, size: 240 }),
  text('message', '你可真是个小机灵鬼！', { y: 10, width: 520, height: 110, size: 42 }),
  wordButton('nextBtn', '下一关', 'clickBtnNext', { y: -112, width: 420, height: 130, size: 54 }),
  row(
    { y: -248, spacing: 84 },
    signButton('returnBtn', 'home', 'clickBtnReturn', { text: '选关' }),
    signButton('shareBtn', 'share', 'clickBtnShare', { colour: colours.offer, text: '分享' }),
  ),
);

/**
 * The hint button carries its video badge as a child, sprVideo, up and to the right of the centre,
 * so it can be hidden apart from the button. OverUI gets tipBtn and reaches the badge through it.
 */
export const overUI = popup(
  OverUI,
  'OverUI',
  { title: '哎呀，翻车了', height: 850, colour: colours.violet, fields: { tipBtn: ref('tipBtn') } },
  emblem('face-with-spiral-eyes', { y: 245 }),
  text('message', '别灰心，换个思路再来！', { y: 97, width: 520, height: 60 }),
  wordButton('againBtn', '再来一次', 'clickBtnAginGame', { y: -12, width: 420, height: 130, size: 54 }),
  wordButton('passBtn', '跳过本关', 'clickBtnPass', { y: -156, width: 420, colour: colours.offer, sign: 'skip', video: true }),
  row(
    { y: -280, spacing: 84 },
    signButton('returnBtn', 'home', 'clickBtnReturn', { text: '选关' }),
    signButton(
      'tipBtn',
      'hint',
      'clickBtnTip',
      { colour: colours.offer, text: '提示' },
      node('spr', {}),
      node('sprVideo', { x: 38, y: 36 }, sprite(art.videoBadge(44))),
    ),
  ),
);

/**
 * A sign takes room from the words: at 420 by 130 their box shrinks from 370 to 251 and moves 39
 * to the right. The grey button's colour has no entry in EDGES, so its words get the violet edge.
 */
export const reviveUI = popup(
  ReviveUI,
  'ReviveUI',
  { title: '差一点点！', height: 680, colour: colours.violet },
  emblem('face-holding-back-tears', { y: 160 }),
  text('message', '要不要复活，再试一次？', { y: 10, width: 520, height: 60 }),
  wordButton('reviveBtn', '复活', 'clickBtnRevive', { y: -100, width: 420, height: 130, size: 54, colour: colours.offer, sign: 'heart', video: true }),
  wordButton('overBtn', '不了', 'clickBtnOver', { y: -240, width: 260, height: 96, colour: colours.off }),
);

/**
 * Shared by pauseUI and backUI, so a change here shows in both, and both components need
 * clickBtnClose, clickBtnHome and clickBtnPass.
 */
const leave = [
  wordButton('closeBtn', '继续', 'clickBtnClose', { y: 120, width: 420, height: 130, size: 54 }),
  wordButton('homeBtn', '回到选关', 'clickBtnHome', { y: -25, width: 420, colour: colours.calm, sign: 'home' }),
  wordButton('passBtn', '跳过本关', 'clickBtnPass', { y: -165, width: 420, colour: colours.offer, sign: 'skip', video: true }),
];

export const pauseUI = popup(PauseUI, 'PauseUI', { title: '歇一会儿', height: 600, colour: colours.blue }, leave);

/**
 * The wrapper lifts the shared buttons by 75. The lowest then ends at -148, which leaves 24 above
 * the button for asking a friend.
 */
export const backUI = popup(
  BackUI,
  'BackUI',
  { title: '要走了吗？', height: 760, colour: colours.blue },
  node('choices', { y: 75 }, leave),
  wordButton('qiuzhuhaoyou', '求助好友', 'clickBtnShare', { y: -230, width: 420, colour: colours.calm, sign: 'share' }),
);

/**
 * Two buttons 250 wide at -140 and 140 leave a gap of 30 between yes and no.
 */
export const tipUI_KB = popup(
  TipUI_KB,
  'TipUI_KB',
  { title: '胆小慎入', height: 640, colour: colours.violet },
  emblem('ghost', { y: 150 }),
  text('message', '这一关有点吓人，\n你准备好了吗？', { y: -20, width: 520, height: 110 }),
  wordButton('yesBtn', '我不怕', 'clickBtnYes', { x: 140, y: -190, width: 250 }),
  wordButton('noBtn', '溜了溜了', 'clickBtnNo', { x: -140, y: -190, width: 250, colour: colours.off }),
);

/**
 * The amounts in the words are plain text and set nothing, so they have to agree with what the
 * named method grants. Both popups also need clickBtnReturn.
 */
const offer = (sign: 'addTime' | 'addSteps', method: string, words: string) => [
  wordButton('addBtn', words, method, { y: -90, width: 440, height: 130, size: 50, colour: colours.offer, sign, video: true }),
  wordButton('returnBtn', '重新开始', 'clickBtnReturn', { y: -230, width: 300, height: 100, colour: colours.calm }),
];

export const stepUI = popup(
  StepUI,
  'StepUI',
  { title: '次数用光啦', height: 660, colour: colours.violet },
  emblem('footprints', { y: 150, size: 200 }),
  text('message', '再给你两次犯错的机会？', { y: 10, width: 520, height: 60 }),
  offer('addSteps', 'clickBtnAddStep', '加2次'),
);

/**
 * Has the same places as stepUI, so the two look alike when one follows the other.
 */
export const timeUI = popup(
  TimeUI,
  'TimeUI',
  { title: '时间到！', height: 660, colour: colours.violet },
  emblem('hourglass-done', { y: 150, size: 200 }),
  text('message', '再来60秒？', { y: 10, width: 520, height: 60 }),
  offer('addTime', 'clickBtnAddTime', '加60秒'),
);
