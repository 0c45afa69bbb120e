import { Node } from './Node';

/** The root of everything that is shown. Its origin is the middle of the screen. */
export const scene = new Node('Scene');
scene.shown = true;
