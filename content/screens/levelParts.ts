import { Layout, Mask, ScrollView } from '#engine';
import { SlotBar } from '../../src/script/game/story/SlotBar';
import { colours, darker, lighter } from '../art/palette';
import * as art from '../art/panels';
import { draw, type Picture } from '../art/picture';
import { box, down } from '../art/shapes';
import { LOW_PICTURE, PICTURE } from '../kit/level/level';
import { component, label, node, ref, sprite, type NodeSource } from '../kit';
import { INK, WHITE } from './parts';

// What the screens of several game modes have.

const PICTURE_AT = { y: -15 };

/** The node on which the lists of a level run, with the mask that holds its picture. */
export const stage = (size = PICTURE, place = PICTURE_AT): NodeSource =>
  node('viewBg', { ...place, ...size }, node('maskNode', size, component(Mask)));

/** Spoken lines, as the caption of the picture. */
export const subtitles = (y = 480): NodeSource =>
  node(
    'tipNode',
    { y, width: 690, height: 96, opacity: 0 },
    sprite(art.subtitleBar()),
    node('words', { width: 640, height: 80, color: WHITE }, label('', { size: 36, overflow: 'shrink' })),
  );

/** Some modes have a bar of slots between the picture and the buttons; the picture is lower by as much. */
export const BAR = PICTURE.height - LOW_PICTURE.height;
export const LOW_PICTURE_AT = { y: PICTURE_AT.y + BAR / 2 };
export const lowStage = stage(LOW_PICTURE, LOW_PICTURE_AT);
export const lowSubtitles = subtitles(-410);

const WINDOW = { width: 690, height: BAR - 12 };

/** A shelf with the slots that the controller puts on it; they are so far apart. */
export function slotBar(spacing: number): NodeSource {
  const shelf = draw(
    750,
    BAR,
    box(0, 0, 750, BAR, 0, '#b8703e'),
    box(0, 0, 750, BAR - 8, 0, down('#f0b26e', '#dd9550')),
    box(0, 0, 750, 8, 0, '#ffd9a0'),
  );
  return node(
    'daandi',
    { y: PICTURE_AT.y - PICTURE.height / 2 + BAR / 2 },
    sprite(shelf),
    node(
      'ScrollView',
      WINDOW,
      component(Mask),
      component(ScrollView, { content: ref('downContent'), horizontal: true, vertical: false }),
      node(
        'downContent',
        { x: -WINDOW.width / 2, height: WINDOW.height, anchorX: 0 },
        component(Layout, { kind: 'row', spacing }),
        component(SlotBar),
      ),
    ),
  );
}

export const SLOT = { width: 132, height: BAR - 16 };

/** What the thing in a slot is called. */
export const slotCaption = (y: number): NodeSource =>
  node(
    'itemLab',
    { y, width: SLOT.width, height: 34, color: WHITE, active: false },
    label('', { size: 27, overflow: 'shrink', outline: { color: INK, width: 5 } }),
  );

/** The ground of a slot. */
export function slotGround(width: number, height: number, colour: string = colours.paper): Picture {
  return draw(
    width,
    height,
    box(0, 0, width, height, 22, darker(colour, 0.3)),
    box(0, 0, width, height - 5, 22, down(lighter(colour, 0.5), colour)),
  );
}

/** Marks a chosen slot. */
export const slotFrame = (width: number, height: number, colour: string): Picture =>
  draw(
    width,
    height,
    `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" rx="20" fill="none" stroke="${colour}" stroke-width="8"/>`,
  );
