import { register, type Node } from '#engine';
import { Screen } from './Screen';

/** Covers the screen while a level loads. */
export class LoadGameUI extends Screen {
  bg!: Node;
}

register({ LoadGameUI });
