/*
 * Builds the curtain shown while a level loads, with a figure, a word and three hopping dots, and
 * the toast for short messages. The dots are described once in DOTS, from which both their nodes
 * and their tracks in the looping clip are made.
 */
import { ClipPlayer, InputBlocker, Skeleton } from '#engine';
import { LoadGameUI } from '../../src/script/ui/LoadGameUI';
import { figure, only } from '../art/figure';
import { loadingDot, loadingWord } from '../art/logo';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { box, disc, down, faint, oval } from '../art/shapes';
import { clip, component, label, node, ref, sprite } from '../kit';
import { EVERYWHERE, WHITE } from './parts';

/**
 * Centres from 12.5 to 387.5, which fill 400 evenly; they serve as columns too.
 */
const ROWS = Array.from({ length: 16 }, (_, row) => 12.5 + row * 25);

/**
 * Every second row is shifted by half a step: 12.5 stays, while 37.5 leaves a rest above 25 and
 * moves by 12.5.
 */
const curtain = draw(
  400,
  400,
  box(0, 0, 400, 400, 0, down('#ffb347', '#ff8a3c')),
  faint(0.1, ROWS.flatMap((y) => ROWS.map((x) => disc(x + (y % 50 > 25 ? 12.5 : 0), y, 5, '#ffffff')))),
);

/**
 * The hops start at 0.1, 0.3 and 0.5 and take 0.4 each, so the last ends at 0.9 and the loop of
 * 1.2 rests before it begins again.
 */
const DOTS = [0, 1, 2].map((number) => ({ name: `dot${number}`, x: 212 + number * 52, starts: 0.1 + number * 0.2 }));

/** One dot after the other. */
const hop = clip(
  'hop',
  Object.fromEntries(
    DOTS.map(({ name, x, starts }) => [
      name,
      { position: [[starts, [x, -40]], [starts + 0.2, [x, -4], 'quadOut'], [starts + 0.4, [x, -40], 'quadIn']] },
    ]),
  ),
  { loop: true, seconds: 1.2 },
);

/** Covers everything while a level loads. */
export const loadGameUI = node(
  'LoadGameUI',
  EVERYWHERE,
  component(LoadGameUI, { bg: ref('bg') }),
  component(InputBlocker),
  node('bg', EVERYWHERE, sprite(curtain, { sizeMode: 'custom' })),
  node('spot', { y: -88 }, sprite(draw(420, 70, oval(210, 35, 208, 33, '#ffd98a')))),
  node('figure', { y: -90, scale: 1.3 }, component(Skeleton, { data: only(figure({ look: 'boy' }), ['待机']), animation: '待机' })),
  node(
    'words',
    { x: -62, y: -240 },
    component(ClipPlayer, { clips: [hop], auto: 'hop' }),
    node('word', {}, sprite(loadingWord)),
    DOTS.map(({ name, x }) => node(name, { x, y: -40 }, sprite(loadingDot))),
  ),
);

/**
 * Long messages shrink to fit 510, which keeps 25 free at either end of the toast.
 */
export const toast = node('toast', {}, sprite(art.toast({ width: 560 })), node('words', { width: 510, height: 70, color: WHITE }, label('', { size: 34, overflow: 'shrink' })));
