import type { Vec2 } from '#engine';
import { holds, type Condition } from './conditions';
import type { StoryLevel } from '../story/StoryLevel';
import type { StoryScript } from './StoryScript';

/** Whoever wears looks, in any mode that tells stories. */
type Script = StoryScript<StoryLevel>;

/** Told, or following from the story so far. */
type Told<T> = T | ((script: Script) => T);
type Name = Told<string>;
type ByName<T> = Readonly<Record<string, T>>;

/**
 * How things look and stand: a start layout, a costume, a stage put back after a revive. What is told here changes at
 * once and together; lists run last.
 */
export interface Look {
  if?: Condition;
  show?: readonly Name[];
  hide?: readonly Name[];
  /** A place, the thing's own place at the start, or another thing's place. */
  place?: ByName<Vec2 | 'initPos' | (string & {})>;
  scale?: ByName<number>;
  /** From 0 to 255. */
  opacity?: ByName<number>;
  /** Animations. */
  plays?: ByName<Name>;
  /** Bones that are shown or hidden, and what slots wear. */
  bones?: ByName<ByName<Told<boolean>>>;
  wears?: ByName<ByName<Name>>;
  /** States that are reached or taken back. */
  adds?: readonly Name[];
  removes?: readonly Name[];
  /** Further looks, each under its own condition. */
  also?: readonly Look[];
  /** Lists of the level data that run now. */
  runs?: readonly Name[];
  /** What changes one step of the game later. */
  later?: Look;
}

/** Depends on a state of the story. */
export const by =
  <T>(state: string, reached: T, otherwise: T) =>
  (script: Script): T =>
    script.has(state) ? reached : otherwise;

/** Conditions and computed names are read before anything changes. */
export function wear(script: Script, look: Look): void {
  const parts = chosen(script, look);
  const changes = parts.flatMap((part) => changesOf(script, part));
  const lists = parts.flatMap((part) => named(script, part.runs));
  for (const change of changes) change();
  for (const list of lists) script.run(list);
  for (const { later } of parts) if (later) script.scheduleOnce(() => wear(script, later));
}

function chosen(script: Script, look: Look): Look[] {
  if (!holds(look.if, script.level)) return [];
  return [look, ...(look.also ?? []).flatMap((part) => chosen(script, part))];
}

const read = <T extends string | boolean>(script: Script, told: Told<T>): T =>
  typeof told === 'function' ? told(script) : told;
const named = (script: Script, names: readonly Name[] = []) => names.map((name) => read(script, name));

function changesOf(script: Script, look: Look): (() => void)[] {
  const { level } = script;
  const adds = named(script, look.adds);
  const removes = named(script, look.removes);
  return [
    ...named(script, look.hide).map((name) => () => script.gNa(name, false)),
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
        return () => script.item(name)?.setAttachment(slot, attachment);
      }),
    ),
    ...Object.entries(look.bones ?? {}).flatMap(([name, bones]) =>
      Object.entries(bones).map(([bone, on]) => {
        const isShown = read(script, on);
        return () => script.item(name)?.setBoneActive(bone, isShown);
      }),
    ),
    ...Object.entries(look.plays ?? {}).map(([name, animation]) => {
      const played = read(script, animation);
      return () => script.play(name, played);
    }),
    () => void (removes.length > 0 && level.removeStates(removes)),
    () => void (adds.length > 0 && level.addHaveStates(adds)),
  ];
}

function put(script: Script, name: string, place: Vec2 | string): void {
  const node = script.gN(name);
  if (!node?.parent) return;
  if (typeof place !== 'string') node.position = place;
  else if (place === 'initPos') node.position = script.item(name)!.initPos;
  else {
    const other = script.gN(place);
    if (other) node.position = node.parent.toLocal(other.toWorld());
  }
}
