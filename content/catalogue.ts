import type { Level } from './kit/level';
import sheSaysFine from './levels/14_1';
import zodiacBonus from './levels/14_2';
import wakeGrandpa from './levels/15_1';
import firstDate from './levels/15_2';
import midnightDance from './levels/15_3';
import monsterFlats from './levels/15_184';
import secretSavings from './levels/18_1';
import haggle from './levels/23_6';
import honestInterview from './levels/23_7';
import catAtThree from './levels/23_8';
import meetTheParents from './levels/23_9';
import newYearAunt from './levels/23_10';
import homeVisit from './levels/23_11';
import unhappyEmpress from './levels/23_12';
import getUpGrandpa from './levels/23_13';
import lieDetector from './levels/23_28';
import shopOfEverything from './levels/24_1';
import loseItAll from './levels/24_2';

/** The levels in the order in which they are played. */
export const catalogue: readonly Level[] = [
  wakeGrandpa,
  firstDate,
  midnightDance,
  sheSaysFine,
  zodiacBonus,
  secretSavings,
  haggle,
  honestInterview,
  catAtThree,
  meetTheParents,
  newYearAunt,
  homeVisit,
  unhappyEmpress,
  getUpGrandpa,
  lieDetector,
  shopOfEverything,
  loseItAll,
  monsterFlats,
];
