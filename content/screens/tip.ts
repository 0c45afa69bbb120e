/*
 * Builds the node tree of a popup that offers a hint and an answer, each behind its own button.
 * The tree and TipUI meet through strings: `fields` finds nodes by the names given here, and the
 * buttons carry the names of their click handlers, so a rename has to be made on both sides. The
 * boxes for the hint and the answer start inactive.
 */
import { Button, Label, Layout, Mask, ScrollView } from '#engine';
import { NOTHING } from '../../src/script/ui/hints';
import { TipUI } from '../../src/script/ui/TipUI';
import { icon } from '../art/icons';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { component, label, node, ref, sprite } from '../kit';
import { at, INK, popup, signButton, text, title, wordButton } from './parts';

/** The answer's box keeps this frame around its view. */
const VIEW = { width: 590, height: 500 };

/**
 * The panel is 655 by 633, which is the view plus 65 and 133. `content` is anchored at its top
 * edge and set 250 up, half the view's height, so a growing column extends downwards. `keyLab`
 * stands beside the view, not in `content`, and starts inactive by itself.
 */
const answerBox = node(
  'keyBox',
  { width: VIEW.width + 65, height: VIEW.height + 133, zIndex: 1, active: false },
  sprite(art.panel({ width: VIEW.width + 65, height: VIEW.height + 133, colour: colours.blue }), { sizeMode: 'custom' }),
  node(
    'view',
    VIEW,
    component(Mask),
    component(ScrollView, { content: ref('content'), vertical: true }),
    node('content', { ...VIEW, anchorY: 1, y: VIEW.height / 2 }, component(Layout, { kind: 'column', spacing: 30 })),
  ),
  node('keyLab', { width: VIEW.width - 40, color: INK, active: false }, label('答案', { size: 38, overflow: 'wrap', align: 'left' })),
  // In front of the hint's own ribbon.
  node('head', { width: 460, height: 118 }, at({ top: -57 }), title('答案', {}, colours.blue)),
  signButton('closeKeyBtn', 'close', 'clickBtnClose', { size: 84, colour: colours.danger }, at({ right: -8, top: -8 })),
);

/**
 * `answerBox` comes after `choices`, so it lies in front of both buttons once it is active.
 */
export const tipUI = popup(
  TipUI,
  'TipUI',
  {
    title: '锦囊妙计',
    height: 626,
    colour: colours.orange,
    close: 'clickBtnClose',
    fields: {
      tipBtn: ref('tipBtn', Button),
      keyBtn: ref('keyBtn', Button),
      tipBox: ref('tipBox'),
      tipLab: ref('tipLab', Label),
      keyBox: ref('keyBox'),
      keyLab: ref('keyLab', Label),
      content: ref('content'),
      closeBtn: ref('closeBtn'),
    },
  },
  node(
    'choices',
    { y: -6 },
    component(Layout, { kind: 'column', spacing: 26 }),
    node('bulb', { width: 130, height: 130 }, sprite(icon('light-bulb', { size: 130 }))),
    wordButton('tipBtn', '看提示', 'clickBtnTip', { width: 420, height: 130, colour: colours.offer, sign: 'hint', video: true }),
    node(
      'tipBox',
      { width: 540, height: 200, active: false },
      sprite(art.well({ width: 540, height: 200 })),
      text('tipLab', NOTHING, { width: 490, height: 170, size: 38 }),
    ),
    wordButton('keyBtn', '看答案', 'clickBtnAnswer', { width: 420, colour: colours.calm, sign: 'film', video: true }),
  ),
  answerBox,
);
