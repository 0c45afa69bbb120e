import { Skeleton } from '#engine';
import { rig } from '../../art/figure';
import { component } from '../node';
import { thing, type Place } from './things';

const pointed = 'backhand-index-pointing-up';

const tapping = rig({
  pieces: { 手: { picture: pointed, width: 100 } },
  animations: { 点: { seconds: 0.8, pieces: { 手: { move: [[0, 0, 0], [0.3, 0, 40], [0.8, 0, 0]] } } } },
});

/** Where nobody would think of it: a hand shows that something wants to be tapped, */
export const tappingHand = (place: Place) => thing(place, component(Skeleton, { data: tapping, animation: '点', loop: true }));

/** or how far something else is to be carried, to the right or to the left. */
export const carryingHand = (place: Place, way: number) => {
  const carrying = rig({
    pieces: { 手: { picture: pointed, width: 100 } },
    animations: { 拖: { seconds: 1.3, pieces: { 手: { move: [[0, 0, 0], [0.25, 0, 0], [0.95, way, 0], [1.3, way, 0]] } } } },
  });
  return thing(place, component(Skeleton, { data: carrying, animation: '拖', loop: true }));
};
