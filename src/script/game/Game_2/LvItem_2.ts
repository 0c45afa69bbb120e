import { register } from '#engine';
import { FindItem } from '../FindItem';

export class LvItem_2 extends FindItem {}

register({ LvItem_2 });
