/*
 * Puts a head on a doll from a set of looks. headJoints makes the bones, and the two drawing
 * functions hang pictures on them by name: one draws what falls behind, the other the skull, face,
 * front hair and hat. Both settle hat and hair through the same helper, so back and front agree in
 * shape and colour. Mouths, eyes, brows and signs go in as whole tables of parts, and the mood
 * names the face parts that show at first.
 */
import { darker, mix } from '../palette';
import { move, type Shape } from '../shapes';
import type { VoiceName } from '../../../src/engine/audio/recipes';
import type { Limbs } from './BodyMotion';
import type { Doll } from './Doll';
import { beards, brows, eyes, glasses, INK, marks, moods, mouths } from './face';
import { hairColours, hairOf, underHat } from './hair';
import { hatOf } from './hats';
import { skins, type AgeName, type Looks } from './looks';
import { part } from './part';
import { signs } from './signs';
import { beak, skullOf } from './skulls';

/** Somebody whose bones and pictures hang on a doll. */
export interface Body {
  limbs: Limbs;
  voice: VoiceName;
  /** How big he is drawn. */
  size: number;
  width: number;
  height: number;
}

/**
 * Six fields are sure to be filled in and are read here without a fallback; the others may still
 * be missing or null.
 */
export type Dressed = Required<Pick<Looks, 'age' | 'build' | 'head' | 'hair' | 'wear' | 'mood'>> & Looks;

/** How big body and head are. Faces of the young sit lower and have bigger eyes. */
export const ages: Record<AgeName, { body: number; head: number; face: number; eyes: number }> = {
  baby: { body: 0.46, head: 0.8, face: -10, eyes: 1.14 },
  child: { body: 0.66, head: 0.94, face: -6, eyes: 1.1 },
  teen: { body: 0.86, head: 0.98, face: -3, eyes: 1.05 },
  adult: { body: 1, head: 1, face: 0, eyes: 1 },
  old: { body: 0.9, head: 1, face: -2, eyes: 0.92 },
};

/**
 * A name that is not in the table comes back as it is, which lets a colour like '#a8cf8e' through
 * beside names like 'tan'.
 */
const named = (table: Readonly<Record<string, string>>, name: string) => table[name] ?? name;

/**
 * A skin in the looks wins, then the skull's own colour, then fair.
 */
export const skinOf = ({ skin, head }: Dressed) => (skin ? named(skins, skin) : (skullOf(head).colour ?? skins.fair));

/** Every drawing of a table as a part. */
export function each<D extends (...args: never[]) => Shape>(
  table: Readonly<Record<string, D>>,
  draw: (drawing: D, name: string) => Shape,
) {
  return Object.fromEntries(Object.entries(table).map(([name, drawing]) => [name, part(draw(drawing, name))]));
}

const SIGNS = ['sign1', 'sign2', 'sign3'];
/**
 * Sets the height of the hair bone and also shifts the back pictures hung on it, so both must use
 * the same number.
 */
const HAIR = 110;
const HAT = 140;

export function headJoints(
  doll: Doll,
  neck: string,
  x: number,
  y: number,
  scale: number,
  { age, head }: Dressed,
): void {
  // A baby's face bone sits at 68 - 10 = 58, an adult's at 68.
  const { face, eyes } = ages[age];
  doll
    .bone('head', neck, x, y, { scaleX: scale, scaleY: scale })
    .bone('hair', 'head', 0, HAIR)
    .bone('hat', 'head', 0, HAT)
    .bone('face', 'head', 0, 68 + face)
    .bone('eyes', 'face', 0, 0, { scaleX: eyes, scaleY: eyes })
    .bone('brows', 'face', 0, 28)
    .bone('mouth', 'face', 0, -(skullOf(head).mouth ?? 42));
  for (const sign of SIGNS) doll.bone(sign, 'head', 0, 80);
}

interface Colours {
  main: string;
  /** Ribbons in the hair have it too. */
  second: string;
}

/**
 * A hat that is not open swaps the hair for what underHat gives. The hat's colour comes from the
 * looks, else from the hat, else from the clothes.
 */
function headgear({ hat: name, hatColour, hair, hairColour = 'black' }: Dressed, { main }: Colours) {
  const hat = name ? hatOf(name) : null;
  return {
    hat,
    hatColour: hatColour ?? hat?.colour ?? main,
    hair: hairOf(hat && !hat.open ? underHat(hair) : hair),
    hairColour: named(hairColours, hairColour),
  };
}

/** Long hair and veils fall behind the body. */
export function drawBehindHead(doll: Doll, looks: Dressed, cloth: Colours): void {
  const { hat, hatColour, hair, hairColour } = headgear(looks, cloth);
  doll.draw('hatBack', 'hair', hat?.back && move(0, HAIR, hat.back(hatColour)));
  doll.draw('hairBack', 'hair', hair.back && move(0, HAIR, hair.back(hairColour, cloth.second)));
}

export function drawHead(doll: Doll, looks: Dressed, cloth: Colours): void {
  const { hat, hatColour, hair, hairColour } = headgear(looks, cloth);
  const skull = skullOf(looks.head);
  const skin = skinOf(looks);
  doll.draw('head', 'head', skull.skull(skin));
  doll.draw('face', 'face', [skull.face(skin), (looks.marks ?? []).map((mark) => marks[mark]())]);
  doll.draw('beard', 'face', looks.beard && beards[looks.beard](hairColour, skin));

  const [eye, brow, mouth] = moods[looks.mood];
  const browColour = skull.colour ? mix(skin, INK, 0.62) : darker(hairColour, 0.1);
  // A broad head or a beard gives brows of 8, otherwise 5.5; a beard of null counts as none.
  const thick = looks.head === 'broad' || looks.beard ? 8 : 5.5;
  // With a beak the table keeps the names of the mouths but gets the beak's pictures, so a mood
  // still finds its mouth by name.
  doll.choice(
    'mouth',
    'mouth',
    each(mouths, (draw, name) => (skull.beak ? beak(skull.beak, name) : draw())),
    mouth,
  );
  doll.choice(
    'eyes',
    'eyes',
    each(eyes, (draw) => draw()),
    eye,
  );
  doll.choice(
    'brows',
    'brows',
    each(brows, (draw) => draw(browColour, thick)),
    brow,
  );
  doll.draw('hair', 'head', hair.front?.(hairColour, cloth.second));
  doll.draw('glasses', 'face', looks.glasses && glasses[looks.glasses]());
  doll.draw('hat', 'hat', hat && move(0, HAT, hat.front(hatColour)));
  for (const sign of SIGNS)
    doll.choice(
      sign,
      sign,
      each(signs, (draw) => draw()),
      null,
    );
}
