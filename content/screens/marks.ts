/*
 * Draws the small pictures that are laid over a level: speech bubbles, rings, a cross, a white
 * sheet and an outlined chat line. The marks table maps an asset path to a finished node tree, so
 * the path is the key a picture is found by. The trees are built once, while the module loads,
 * with ring and talk making the kinds that differ in colour or shape.
 */
import { Label } from '#engine';
import { ErrorItem } from '../../src/script/item/ErrorItem';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { line } from '../art/shapes';
import { component, label, node, sprite, type NodeSource } from '../kit';
import { EVERYWHERE, INK, WHITE } from './parts';

/**
 * The outline is about 421 long (mean radius 67) and the dash covers 400, so the coloured ring
 * stays open by about 21. The white ring below is 18 wide against 11, which leaves a white edge of
 * 3.5 on either side.
 */
const ring = (colour: string) =>
  draw(
    160,
    160,
    `<ellipse cx="80" cy="80" rx="68" ry="66" fill="none" stroke="#ffffff" stroke-width="18"/>`,
    `<ellipse cx="80" cy="80" rx="68" ry="66" fill="none" stroke="${colour}" stroke-width="11" stroke-linecap="round" stroke-dasharray="400 26"/>`,
  );

/** Marks a miss. */
export const crossPicture = draw(
  100,
  100,
  line('M22 22 L78 78 M78 22 L22 78', '#ffffff', 26),
  line('M22 22 L78 78 M78 22 L22 78', colours.red, 16),
);

/**
 * With anchorY 0 a bubble is placed by its bottom edge. The words count from there too: centred at
 * 84 and 96 high, they reach from 36 to 132 of the 150.
 */
const talk = (number: number, kind: 'talk' | 'shout' | 'think' | 'whisper'): NodeSource =>
  node(
    `talkNode_${number}`,
    { width: 320, height: 150, anchorY: 0 },
    sprite(art.speechBubble({ width: 320, height: 150, kind }), { sizeMode: 'custom' }),
    node('words', { y: 84, width: 270, height: 96, color: INK }, component(Label, { fontSize: 34, overflow: 'shrink' })),
  );

/** Small things that the level engine puts into pictures. */
export const marks: Record<string, NodeSource> = {
  'prefab/node/talkNode_1': talk(1, 'talk'),
  'prefab/node/talkNode_2': talk(2, 'shout'),
  'prefab/node/talkNode_3': talk(3, 'think'),
  'prefab/node/talkNode_4': talk(4, 'whisper'),
  'prefab/node/yuan_Red': node('yuan_Red', {}, sprite(ring(colours.red), { sizeMode: 'custom' })),
  'prefab/node/yuan_Green': node('yuan_Green', {}, sprite(ring(colours.main), { sizeMode: 'custom' })),
  'prefab/node/error': node('error', {}, component(ErrorItem), sprite(crossPicture)),
  'prefab/node/快门动画': node('快门动画', { ...EVERYWHERE }, sprite(draw(8, 8, '<rect width="8" height="8" fill="#fff"/>'), { sizeMode: 'custom' })),
  'prefab/node/bChat': node('bChat', {}, node('lbChat', { color: WHITE }, label('', { size: 36, outline: { color: INK, width: 5 } }))),
};
