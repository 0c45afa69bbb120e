/*
 * The item class of mode 1, which adds nothing to `FindItem`.
 */
import { register } from '#engine';
import { FindItem } from '../find/FindItem';

export class LvItem_1 extends FindItem {}

register({ LvItem_1 });
