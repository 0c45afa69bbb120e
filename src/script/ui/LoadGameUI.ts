import { register } from '#engine';
import { Screen } from './Screen';

/** Covers the screen while a level loads. */
export class LoadGameUI extends Screen {}

register({ LoadGameUI });
