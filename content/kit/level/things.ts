import { Skeleton, Sprite } from '#engine';
import type { VoiceName } from '../../../src/engine/audio/recipes';
import { Topic } from '../../../src/script/game/widgets/Topic';
import { figure, only, type Actor, type BeastName, type FigureRecord, type LookName } from '../../art/figure';
import type { Figure, Picture } from '../assets';
import { component, node, type NodeProps, type NodeSource, type Part } from '../node';
import { label } from '../widgets';

/** Where a thing is, from the middle of the picture, and how it looks at the start. */
export interface Place extends NodeProps {
  /** The thing that it lies in and moves with. */
  inside?: string;
  hidden?: boolean;
  /** Lines are about it: bubbles keep off it, as off a face. */
  topic?: boolean;
  /** A finger lifts an item over its neighbours; this one stays behind them. */
  stays?: boolean;
  /** Of somebody who speaks there and is no figure of his own. */
  voice?: VoiceName;
}

/** Something in a level's picture. Its name is its key among the level's things. */
export interface Thing {
  readonly kind: 'thing';
  readonly place: Place;
  readonly parts: readonly Part[];
  /** Somebody who can speak and play animations. */
  readonly figure?: { readonly data: Figure; readonly voice: VoiceName; readonly plays: string; readonly also?: readonly string[] };
}

export type Things = Readonly<Record<string, Thing>>;

/** Anything made of parts: components and nodes inside. */
export function thing(place: Place, ...parts: Part[]): Thing {
  return { kind: 'thing', place, parts };
}

/** A picture; with a width or a height alone it keeps its shape. */
export function prop(picture: Picture, place: Place, ...parts: Part[]): Thing {
  const ratio = picture.width / picture.height;
  const width = place.width ?? (place.height ? place.height * ratio : picture.width);
  const height = place.height ?? width / ratio;
  return thing({ ...place, width, height }, component(Sprite, { frame: picture, sizeMode: 'custom' }), ...parts);
}

interface Person extends Place {
  /** 1 is as people of that age are. */
  size?: number;
  /** The animation at the start. */
  plays?: string;
  /** What a script lets him play, beside what the sheet tells. */
  also?: readonly string[];
}

/** Somebody, by the middle of the body; with `anchorY: 0` by the feet. */
export function person<const B extends string = never>(
  who: LookName | BeastName | FigureRecord<B> | Actor,
  { size = 1, plays = '待机', also, ...place }: Person,
  ...parts: Part[]
): Thing {
  const actor = isMade(who) ? who : figure<B>({ ...(typeof who === 'string' ? { look: who } : who), scale: size });
  const { width, height, voice } = actor;
  const data = raised(actor, -(place.height ?? height) * (place.anchorY ?? 0.5));
  const skeleton = component(Skeleton, { data, animation: plays, loop: true });
  return { ...thing({ width, height, ...place }, skeleton, ...parts), figure: { data, voice, plays, also } };
}

const isMade = (who: string | object): who is Actor => typeof who === 'object' && 'skeleton' in who;

/** Figures stand on their origin; things turn and meet others around their middle. */
function raised(made: Figure, by: number): Figure {
  const [root, ...bones] = made.skeleton.bones;
  const moved = { ...root!, y: (root!.y ?? 0) + by };
  return { ...made, skeleton: { ...made.skeleton, bones: [moved, ...bones] } };
}

/** The same one, who can play these animations only. */
export function limited(somebody: Thing, isPlayed: (animation: string) => boolean): Thing {
  const limit = (part: Part): Part => {
    if (!part || !('kind' in part) || part.kind !== 'component' || part.type !== Skeleton) return part;
    const data = part.fields.data as Actor;
    return { ...part, fields: { ...part.fields, data: only(data, Object.keys(data.skeleton.animations ?? {}).filter(isPlayed)) } };
  };
  return { ...somebody, parts: somebody.parts.map(limit) };
}

/** A place that nothing marks: for dropping things and for touches on the background. */
export function area(place: Place & { width: number; height: number }, ...parts: Part[]): Thing {
  return thing(place, ...parts);
}

/** A thing for each name, called like it with something before. */
export function several<const K extends string, const P extends string>(
  names: readonly K[],
  before: P,
  make: (name: K, i: number) => Thing,
): Record<`${P}${K}`, Thing> {
  return Object.fromEntries(names.map((name, i) => [before + name, make(name, i)])) as Record<`${P}${K}`, Thing>;
}

/** Words in the picture. */
export function words(text: string, { size = 40, ...place }: Place & { size?: number }): Thing {
  return thing(place, label(text, { size }));
}

/** What a thing is called or wants, in outlined letters over or under its middle. */
export const caption = (text: string, y = 0, size = 32, edge = 0x7a2230): NodeSource =>
  node('字', { y, color: 0xffffff }, label(text, { size, outline: { color: edge, width: Math.round(size * 0.16 + 2) } }));

/** The things as nodes, each in the one that it lies inside of. */
export function nodesOf(things: Things): NodeSource[] {
  const build = (name: string): NodeSource => {
    const { place, parts } = things[name]!;
    const { inside: _inside, voice: _voice, topic, hidden, stays, ...props } = place;
    const made = node(name, { ...props, ...(hidden && { active: false }) }, ...parts, topic && component(Topic), insideOf(name));
    return stays ? node(`${name}的位置`, {}, made) : made;
  };
  const insideOf = (parent?: string) =>
    Object.keys(things)
      .filter((name) => things[name]!.place.inside === parent)
      .map(build);
  for (const [name, { place }] of Object.entries(things)) {
    if (place.inside && !things[place.inside]) throw new Error(`"${name}" lies inside "${place.inside}", which is no thing`);
  }
  return insideOf(undefined);
}
