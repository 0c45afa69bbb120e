import { ClipPlayer, InputBlocker } from '#engine';
import { LoadGameUI } from '../../src/script/ui/LoadGameUI';
import { icon } from '../art/icons';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { box, disc, down, faint } from '../art/shapes';
import { clip, component, label, node, sprite } from '../kit';
import { EVERYWHERE, SCREEN, WHITE } from './parts';

const curtain = draw(
  400,
  400,
  box(0, 0, 400, 400, 0, down('#ffb347', '#ff8a3c')),
  faint(0.12, [0, 1, 2, 3].flatMap((row) => [0, 1, 2, 3].map((column) => disc(50 + column * 100, 50 + row * 100, 26, '#ffffff')))),
);

const hop = clip(
  'hop',
  { star: { position: [[0, [0, 60]], [0.35, [0, 130], 'quadOut'], [0.7, [0, 60], 'quadIn']] } },
  { loop: true },
);

/** Covers everything while a level loads. */
export const loadGameUI = node(
  'LoadGameUI',
  SCREEN,
  component(LoadGameUI),
  node('cover', EVERYWHERE, component(InputBlocker), sprite(curtain, { sizeMode: 'custom' })),
  node('stage', {}, component(ClipPlayer, { clips: [hop], auto: 'hop' }), node('star', { y: 60 }, sprite(icon('performing-arts', { size: 200 })))),
  node('words', { y: -120, color: WHITE }, label('好戏马上开场…', { size: 50, outline: { color: 0xa8480a, width: 8 } })),
);

export const toast = node('toast', {}, sprite(art.toast({ width: 560 })), node('words', { width: 510, height: 70, color: WHITE }, label('', { size: 34, overflow: 'shrink' })));
