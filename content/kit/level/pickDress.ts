import { Armature, Skeleton } from '#engine';
import { rig, type Piece } from '../../art/figure';
import { part } from '../../art/figure/part';
import { cloud } from '../../art/landscape';
import { button as cardOf } from '../../art/panels';
import { place } from '../../art/picture';
import type { Picture } from '../assets';
import { component, ref } from '../node';
import { button, sprite } from '../widgets';
import { wait } from './acts';
import { lines } from './lines';
import { squared } from './slots';
import { thing, type Thing } from './things';
import { onRelease } from './touches';

const CARD = { width: 280, height: 240 };
const APART = 160;

/** Grows out of nothing over somebody, and is gone. */
const puff = rig({
  pieces: { 烟: { picture: cloud({ width: 420 }), y: 0 } },
  animations: {
    Sprite: {
      seconds: 0.7,
      once: true,
      pieces: {
        烟: { size: [[0, 0.3, 0.3], [0.3, 1.2, 1.6, 'out'], [0.7, 1.4, 1.8]], fade: [[0, 1], [0.35, 1], [0.7, 0]] },
      },
    },
  },
});

/** What a level needs whose player dresses somebody in turns: two cards with what is offered, and the smoke over her. */
export function dressUp(
  left: { bone: string; offers: Readonly<Record<string, Picture>> },
  right: { bone: string; offers: Readonly<Record<string, Picture>> },
  her: { x: number; y: number },
  /** Hangs over the cards and makes faces. */
  onlooker: Readonly<Record<string, Piece<never>>> = {},
  /** The cards show only when the script has asked. */
  isAsked = false,
) {
  /** Each fills its card, however small it is on her. */
  const side = ({ bone, offers }: typeof left, x: number) => {
    const pictures = Object.fromEntries(Object.entries(offers).map(([name, picture]) => [name, squared(part(place(picture, 0, 0)))]));
    return [bone, { pictures, x, width: 184 }] as const;
  };
  const offered = rig({ pieces: { ...Object.fromEntries([side(left, -APART), side(right, APART)]), ...onlooker } });
  const face = sprite(cardOf({ ...CARD, colour: '#fff3dc' }));
  const things = {
    bg1: thing({ y: -490, width: 1, height: 1 }),
    left: thing({ inside: 'bg1', x: -APART, ...CARD, hidden: isAsked }, face, button('clickBtnLeft')),
    right: thing({ inside: 'bg1', x: APART, ...CARD, hidden: isAsked }, face, button('clickBtnRight')),
    选项: thing({ y: -482, width: 1, height: 1 }, component(Skeleton, { data: offered, animation: '待机', loop: true })),
    烟: thing(
      { ...her, width: 1, height: 1, hidden: true, zIndex: 40 },
      component(Armature, { data: puff, animation: 'Sprite', times: 1 }),
    ),
  } satisfies Record<string, Thing>;
  /** The next two come at once: whoever taps twice has not seen them yet. */
  const looks = onRelease(wait(0.8));
  return {
    things,
    touches: { left: looks, right: looks },
    fields: { optionSpine: ref('选项', Skeleton), smoke: ref('烟', Armature) },
    sounds: { left: lines('woman', 'happy', '我选左')['我选左']!, right: lines('woman', 'happy', '我选右')['我选右']! },
  };
}
