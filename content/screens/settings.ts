/*
 * Lays out the settings as two boards, one above the other: six cards for sound and effects, and
 * three lines for streamers. Cards and lines share one toggle description, so a tap on any of them
 * ends in the clickSwitch method of SettingUI. Each holds an off and an on picture in the same
 * place, and the toggle's mark is the on picture.
 */
import { Layout, Toggle } from '#engine';
import { SettingUI } from '../../src/script/ui/SettingUI';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import type { SignName } from '../art/signs';
import { click, component, node, ref, sprite, type NodeSource } from '../kit';
import { beside, board, dim, SCREEN, text } from './parts';

/**
 * The mark is looked up by name, so whatever carries this toggle needs a child called on.
 */
const toggle = component(Toggle, { clicks: [click('clickSwitch')], mark: ref('on'), pressScale: 0.95 });

/** A card with a sign: in colour and with its switch to the right while it is on. */
function card(
  name: string,
  sign: SignName,
  words: string,
  colour: string,
  [column, row]: readonly [number, number],
): NodeSource {
  // The on look covers the off look exactly, with the same sizes and places, so hiding on is
  // enough to uncover off.
  const look = (part: string, isOn: boolean) =>
    node(
      part,
      {},
      node('sign', { y: 46 }, sprite(art.roundButton(sign, { size: 92, colour: isOn ? colour : colours.off }))),
      node('switch', { y: -72 }, sprite(art.toggle(isOn, { width: 94, height: 50 }))),
    );
  // Columns 0 to 2 give x -192, 0 and 192; rows 0 and 1 give y 108 and -126. The gaps are 12 both
  // ways. For [2, 1] that is x 192, y -126.
  const place = { x: (column - 1) * 192, y: 108 - row * 234, width: 180, height: 222 };
  // The words come after both looks, so they stay readable in either state.
  return node(
    name,
    place,
    sprite(art.well(place)),
    toggle,
    look('off', false),
    look('on', true),
    text('words', words, { y: -24, size: 32 }),
  );
}

/** A line with a switch at its end. */
function line(name: string, words: string, meaning: string, row: number): NodeSource {
  // One place for both pictures: the switch ends at 281, 9 short of the line's right edge.
  const place = { x: 222, width: 118, height: 62 };
  // The toggle sits on the whole line, so a tap on the words switches it too. Rows 0, 1 and 2 lie
  // at 76, -20 and -116.
  return node(
    name,
    { y: 76 - row * 96, width: 580, height: 90 },
    toggle,
    text('words', words, { x: -67, y: 20, width: 430, height: 42, size: 36, align: 'left' }),
    text('meaning', meaning, { x: -67, y: -20, width: 430, height: 36, size: 27, align: 'left', opacity: 180 }),
    node('off', place, sprite(art.toggle(false, place))),
    node('on', place, sprite(art.toggle(true, place))),
  );
}

/**
 * Put together by hand, since popup makes a single board. The column stacks both boards, 1100 high
 * with the gap, and SettingUI gets live so it can hide the lower one.
 */
export const settingUI = node(
  'settingUI',
  SCREEN,
  component(SettingUI, { live: ref('live') }),
  dim(150, beside),
  node(
    'bg',
    { width: 660 },
    component(Layout, { kind: 'column', spacing: 60 }),
    board(
      'sounds',
      { title: '设置', width: 660, height: 620, colour: colours.blue, close: 'clickBtnClose' },
      card('musicBtn', 'music', '音乐', colours.pink, [0, 0]),
      card('effectBtn', 'sound', '音效', colours.orange, [1, 0]),
      card('vibBtn', 'vibration', '震动', colours.violet, [2, 0]),
      card('dialogueBtn', 'voice', '配音', colours.teal, [0, 1]),
      card('subtitleBtn', 'subtitles', '字幕', colours.calm, [1, 1]),
      card('TexiaoBtn', 'star', '点击特效', colours.offer, [2, 1]),
    ),
    board(
      'live',
      { title: '主播工具', width: 660, height: 420, colour: colours.violet },
      line('liveLevelBtn', '直播列表', '选关时排好节目单，一关接一关', 0),
      line('showLvNameBtn', '显示关卡名', '关卡里写着第几页、叫什么', 1),
      line('WinReGameBtn', '自动重玩', '一关结束后自己重新开始', 2),
    ),
  ),
);
