/*
 * Builds the banner that announces a gift from a viewer and hands it to CreateGift. The labels for
 * name and gift start empty and are passed to Gifts by ref, together with the heads it can show.
 */
import { Label } from '#engine';
import { CreateGift } from '../../src/script/ui/CreateGift';
import { Gifts } from '../../src/script/ui/Gifts';
import { icon, type IconName } from '../art/icons';
import * as art from '../art/panels';
import { component, node, ref, sprite } from '../kit';
import { text, WHITE } from './parts';

/** By kinds, as the script names them. */
const GIFTS: readonly IconName[] = ['red-heart', 'glowing-star', 'lollipop', 'rocket'];
/**
 * The banner itself starts with the cat, drawn at the same size of 72 as these.
 */
const VIEWERS: readonly IconName[] = ['cat-face', 'dog-face', 'panda', 'rabbit-face', 'hamster', 'penguin'];

/**
 * The nodes gift1 to gift4 follow the order of GIFTS, so gift4 is the rocket; reordering that list
 * changes what a number means. They share one place and start hidden, since two shown at once
 * would overlap.
 */
const banner = node(
  'gift',
  { width: 440, height: 92 },
  sprite(art.toast({ width: 440 })),
  component(Gifts, {
    headSprs: VIEWERS.map((name) => icon(name, { size: 72 })),
    head: ref('head'),
    lbName: ref('lbName', Label),
    lbGift: ref('lbGift', Label),
  }),
  node('head', { x: -172 }, sprite(icon('cat-face', { size: 72 }))),
  text('lbName', '', { x: -28, y: 20, width: 200, height: 38, size: 30, align: 'left', color: WHITE }),
  text('verb', '送出', { x: -98, y: -20, width: 60, height: 34, size: 26, align: 'left', color: WHITE }),
  text('lbGift', '', { x: 0, y: -20, width: 130, height: 34, size: 28, align: 'left', color: 0xffd54a }),
  GIFTS.map((name, i) => node(`gift${i + 1}`, { x: 160, active: false }, sprite(icon(name, { size: 84 })))),
);

/** Lies at the right edge of a stream; the banners slide in from there. */
export const gifts = node('gifts', {}, component(CreateGift, { gift: banner }));
