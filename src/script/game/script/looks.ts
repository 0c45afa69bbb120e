import type { Vec2 } from '#engine';
import { holds, type Condition } from './conditions';
import type { LevelScript } from './LevelScript';
import type { Motion } from './pose';
import type { StoryLevel } from '../story/StoryLevel';
import type { StoryScript } from './StoryScript';

/** Whoever wears looks, in any mode that tells stories. */
type Story = StoryScript<StoryLevel>;

/** Told, or following from how things stand. */
type Told<T, S> = T | ((script: S) => T);
type ByName<T> = Readonly<Record<string, T>>;

/** What changes at once and together in a picture, by the names of its things. Lists run last. */
export interface Change<S = LevelScript> {
  show?: readonly Told<string, S>[];
  hide?: readonly Told<string, S>[];
  /** A place, the thing's own place at the start, or another thing's place. */
  place?: ByName<Vec2 | 'initPos' | (string & {})>;
  scale?: ByName<number>;
  /** From 0 to 255. */
  opacity?: ByName<number>;
  /** Animations. */
  plays?: ByName<Told<Motion, S>>;
  /** Bones that are shown or hidden, and what slots wear. */
  bones?: ByName<ByName<Told<boolean, S>>>;
  wears?: ByName<ByName<Told<string, S>>>;
  /** Lists of the level data that run now. */
  runs?: readonly Told<string, S>[];
}

/** How things look and stand in a story: a start layout, a costume, a stage put back after a revive. */
export interface Look extends Change<Story> {
  if?: Condition;
  /** States that are reached or taken back. */
  adds?: readonly Told<string, Story>[];
  removes?: readonly Told<string, Story>[];
  /** Further looks, each under its own condition. */
  also?: readonly Look[];
  /** What changes one step of the game later. */
  later?: Look;
}

/** Depends on a state of the story. */
export const by =
  <T>(state: string, reached: T, otherwise: T) =>
  (script: Story): T =>
    script.has(state) ? reached : otherwise;

/** Conditions and computed names are read before anything changes. */
export function wear(script: Story, look: Look): void {
  const parts = chosen(script, look);
  const removes = parts.flatMap((part) => named(script, part.removes));
  const adds = parts.flatMap((part) => named(script, part.adds));
  change(script, parts, () => {
    if (removes.length > 0) script.level.removeStates(removes);
    if (adds.length > 0) script.level.addHaveStates(adds);
  });
  for (const { later } of parts) if (later) script.scheduleOnce(() => wear(script, later));
}

function chosen(script: Story, look: Look): Look[] {
  if (!holds(look.if, script.level)) return [];
  return [look, ...(look.also ?? []).flatMap((part) => chosen(script, part))];
}

/** Makes it come true; `meanwhile` is done before the lists run. */
export function change<S extends LevelScript>(script: S, changes: readonly Change<S>[], meanwhile?: () => void): void {
  const acts = changes.flatMap((each) => actsOf(script, each));
  const lists = changes.flatMap((each) => named(script, each.runs));
  for (const act of acts) act();
  meanwhile?.();
  for (const list of lists) script.run(list);
}

const read = <T extends string | boolean | object, S>(script: S, told: Told<T, S>): T =>
  typeof told === 'function' ? (told as (script: S) => T)(script) : told;
const named = <S>(script: S, names: readonly Told<string, S>[] = []) => names.map((name) => read(script, name));

function actsOf<S extends LevelScript>(script: S, look: Change<S>): (() => void)[] {
  return [
    ...named(script, look.show).map((name) => () => script.gNa(name, true)),
    ...Object.entries(look.place ?? {}).map(([name, place]) => () => put(script, name, place)),
    ...Object.entries(look.scale ?? {}).map(([name, scale]) => () => {
      const node = script.gN(name);
      if (node) node.scale = scale;
    }),
    ...Object.entries(look.opacity ?? {}).map(([name, opacity]) => () => {
      const node = script.gN(name);
      if (node) node.opacity = opacity;
    }),
    ...Object.entries(look.wears ?? {}).flatMap(([name, slots]) =>
      Object.entries(slots).map(([slot, what]) => {
        const attachment = read(script, what);
        return () => script.puppet(name)?.setAttachment(slot, attachment);
      }),
    ),
    ...Object.entries(look.bones ?? {}).flatMap(([name, bones]) =>
      Object.entries(bones).map(([bone, on]) => {
        const isShown = read(script, on);
        return () => script.puppet(name)?.setBone(bone, isShown);
      }),
    ),
    ...Object.entries(look.plays ?? {}).map(([name, animation]) => {
      const played = read(script, animation);
      return () => script.play(name, played);
    }),
    // Last: who plays may be shown by it.
    ...named(script, look.hide).map((name) => () => script.gNa(name, false)),
  ];
}

function put(script: LevelScript, name: string, place: Vec2 | string): void {
  const node = script.gN(name);
  if (!node?.parent) return;
  if (typeof place !== 'string') node.position = place;
  else if (place === 'initPos') node.position = script.item(name)!.initPos;
  else {
    const other = script.gN(place);
    if (other) node.position = node.parent.toLocal(other.toWorld());
  }
}
