import type { Level } from './kit/level';
import sheSaysFine from './levels/14_1';
import zodiacBonus from './levels/14_2';
import wakeGrandpa from './levels/15_1';
import firstDate from './levels/15_2';
import midnightDance from './levels/15_3';
import secretSavings from './levels/18_1';
import haggle from './levels/23_6';

/** The levels in the order in which they are played. */
export const catalogue: readonly Level[] = [wakeGrandpa, firstDate, midnightDance, sheSaysFine, zodiacBonus, secretSavings, haggle];
