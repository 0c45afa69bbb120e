/*
 * Adds nothing to FindItem but a class registered for mode 2.
 */
import { register } from '#engine';
import { FindItem } from '../find/FindItem';

export class LvItem_2 extends FindItem {}

register({ LvItem_2 });
