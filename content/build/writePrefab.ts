/*
 * Turns a tree of sheet nodes into plain prefab data. First the tree is copied with links to
 * parents and paths of indexes, because references and clicks are looked up from a node upwards.
 * Then one writer walks down through nodes, components and their values, replacing references with
 * paths and assets with keys. It gathers those keys for the prefab's list, while faults go to the
 * shared contents and the walk carries on.
 */
import {
  bindableFields,
  Button,
  nameOfClass,
  Node,
  type Component,
  type ComponentClass,
  type ComponentData,
  type NodeData,
  type PrefabValue,
} from '#engine';
import type { AssetEntry } from '../../src/engine/assets/BundleIndex';
import { levelOf } from '../../src/script/levelOf';
import type { AssetRef, ClickSource, ComponentRef, ComponentSource, NodeRef, NodeSource } from '../kit/node';
import type { Clip, Figure, Picture } from '../kit/assets';
import type { Contents } from './Contents';

/** A node of the prefab, with its place in the tree. */
interface Placed {
  source: NodeSource;
  /**
   * Child indexes from the root, whose own path is empty: [0, 2] is the third child of the first
   * child.
   */
  path: number[];
  above: Placed | null;
  inside: Placed[];
}

function place(source: NodeSource, path: number[] = [], above: Placed | null = null): Placed {
  const placed: Placed = { source, path, above, inside: [] };
  // Children point back to this object, so it must exist before they are made.
  placed.inside = source.children.map((child, i) => place(child, [...path, i], placed));
  return placed;
}

/** Turns the tree of a sheet into the data of a prefab and checks every name in it against the real classes. */
export function writePrefab(root: NodeSource, path: string, contents: Contents): AssetEntry & { type: 'prefab' } {
  const writer = new PrefabWriter(path, contents);
  // The root has to be written before the set is copied, since writing is what fills it.
  return { type: 'prefab', root: writer.write(place(root)), assets: [...writer.assets] };
}

class PrefabWriter {
  readonly assets = new Set<string>();
  /** Where the sheet is being read, for the faults. */
  private here = '';

  constructor(
    private readonly path: string,
    private readonly contents: Contents,
  ) {}

  /**
   * Children are written in the sheet's order, because the paths in references count on their
   * indexes.
   */
  write(placed: Placed): NodeData {
    const { name, props, components, children } = placed.source;
    const data: NodeData = { name, ...changed(props) };
    if (components.length > 0) data.components = components.map((component) => this.component(component, placed));
    if (children.length > 0) data.children = placed.inside.map((child) => this.write(child));
    return data;
  }

  /**
   * Noting faults instead of throwing lets one run report several.
   */
  private fault(text: string): void {
    this.contents.faults.push(`${this.path}: ${this.here}: ${text}`);
  }

  private component({ type, fields }: ComponentSource, placed: Placed): ComponentData {
    const name = nameOfClass(type);
    this.here = `${namesDownTo(placed)}, ${name ?? type.name}`;
    if (!name) {
      this.fault('this class is not registered');
      return { type: type.name };
    }
    const level = levelOf(name);
    if (level && level !== this.contents.name) this.fault(`this script only comes with ${level}: copy it, too`);
    // Whether a component is enabled is no field of its class, and is written only when false.
    const { enabled, ...set } = fields;
    const known = bindableFields(name)!;
    const written: Record<string, PrefabValue> = {};
    for (const [field, value] of inOrder(set, type)) {
      if (value === undefined) continue;
      if (!known.includes(field)) this.fault(`it has no field "${field}"`);
      written[field] = this.value(value, placed);
    }
    return {
      type: name,
      ...(enabled === false && { enabled }),
      ...(Object.keys(written).length > 0 && { fields: written }),
    };
  }

  /**
   * References and clicks are picked out by kind before assets are tried. What is left is a plain
   * object, whose parts are written by the same rules, however deep they lie.
   */
  private value(value: unknown, placed: Placed): PrefabValue {
    if (typeof value !== 'object' || value === null) return value as PrefabValue;
    if (Array.isArray(value)) return value.map((each) => this.value(each, placed));
    const content = value as { kind?: string } & Record<string, unknown>;
    if (content.kind === 'ref') return this.reference(value as NodeRef, placed);
    if (content.kind === 'click') return this.click(value as unknown as ClickSource, placed);
    const asset = this.asset(content);
    if (asset !== null) {
      this.assets.add(asset);
      return { $asset: asset };
    }
    return Object.fromEntries(Object.entries(content).map(([key, each]) => [key, this.value(each, placed)]));
  }

  /**
   * Gives the asset's key, or null for a plain object. Pictures and figures are known by a
   * property instead of a kind, so a plain object must not have one called "svg" or "skeleton".
   */
  private asset(content: Record<string, unknown>): string | null {
    if (content.kind === 'asset') {
      const { path } = content as unknown as AssetRef<never>;
      this.contents.wanted.set(path, `${this.path}: ${this.here}`);
      return path;
    }
    if (content.kind === 'clip') return this.contents.clip(content as unknown as Clip);
    if (content.kind === 'node') return this.contents.prefab(content as unknown as NodeSource);
    if ('svg' in content) return this.contents.picture(content as unknown as Picture);
    if ('skeleton' in content) return this.contents.skeleton(content as unknown as Figure);
    return null;
  }

  /**
   * Exactly one node must match; with none or several, a fault is noted and null is written.
   */
  private reference(wanted: NodeRef | ComponentRef<Component>, from: Placed): PrefabValue {
    const found = nearest(wanted.name.split('/'), from);
    if (found.length !== 1) {
      const fault = found.length === 0 ? 'there is no node' : `${found.length} nodes match: write the path to`;
      this.fault(`${fault} "${wanted.name}"`);
      return null;
    }
    const [target] = found as [Placed];
    if (!('type' in wanted)) return { $node: target.path };
    return this.pointTo(wanted.type, target);
  }

  /**
   * A component of a derived class will do, but the name written is that of the class asked for.
   */
  private pointTo(type: ComponentClass, { source, path }: Placed): PrefabValue {
    const carried = source.components.find((component) => isA(component.type, type));
    if (!carried) this.fault(`"${source.name}" carries no ${nameOfClass(type) ?? type.name}`);
    return { $component: nameOfClass(type) ?? type.name, at: path };
  }

  /** A click goes to the nearest component above that has the method, unless the sheet names one. */
  private click({ method, text, on }: ClickSource, from: Placed): PrefabValue {
    const said = { method, ...(text !== undefined && { text }) };
    if (on) {
      if (!hasMethod(on.type, method)) this.fault(`${on.type.name} has no method "${method}"`);
      return { component: this.reference(on, from), ...said };
    }
    // The search starts at the node itself, and the first fitting component in the sheet's order
    // wins.
    for (let above: Placed | null = from; above; above = above.above) {
      const owner = above.source.components.find(({ type }) => !isButton(type) && hasMethod(type, method));
      if (owner) return { component: this.pointTo(owner.type, above), ...said };
    }
    this.fault(`no component on this node or above it has the method "${method}"`);
    return null;
  }
}

/** A class lists its fields in the order in which they want to be set. */
function inOrder(fields: ComponentSource['fields'], type: ComponentClass): [string, unknown][] {
  // Fields that the class does not list get -1 and come first, in the sheet's order: with a, b
  // listed, the fields b, x, a become x, a, b.
  const order = (type as { fields?: readonly string[] }).fields ?? [];
  return Object.entries(fields).sort(([a], [b]) => order.indexOf(a) - order.indexOf(b));
}

/**
 * Every comparison uses this one node, so it must stay as new.
 */
const plain = new Node() as unknown as Record<string, unknown>;

/** What differs from a new node. */
function changed({ scale, ...props }: NodeSource['props']): Partial<NodeData> {
  // A single axis wins over the common scale: scale 2 with scaleY 3 gives 2 and 3.
  const all = { ...(scale !== undefined && { scaleX: scale, scaleY: scale }), ...props };
  return Object.fromEntries(Object.entries(all).filter(([key, value]) => value !== undefined && value !== plain[key]));
}

/** The matches in the smallest part of the tree around a node that has any. */
function nearest(names: readonly string[], from: Placed): Placed[] {
  // From a node at [0, 1] this looks through that node and all below it, then through [0], then
  // through the root. Close matches thus hide distant ones of the same name.
  for (let part: Placed | null = from; part; part = part.above) {
    const found = everyNode(part).filter((placed) => endsWith(placed, names));
    if (found.length > 0) return found;
  }
  return [];
}

function everyNode(placed: Placed): Placed[] {
  return [placed, ...placed.inside.flatMap(everyNode)];
}

/**
 * Compares from the last name upwards: "a/b" fits a node b whose parent is a, wherever a stands.
 * Running out of parents is no match. The names are copied because reverse changes an array in
 * place.
 */
function endsWith(placed: Placed, names: readonly string[]): boolean {
  let node: Placed | null = placed;
  for (const name of [...names].reverse()) {
    if (node?.source.name !== name) return false;
    node = node.above;
  }
  return true;
}

function namesDownTo({ source, above }: Placed): string {
  return above ? `${namesDownTo(above)}/${source.name}` : source.name;
}

function isA(type: ComponentClass, wanted: ComponentClass): boolean {
  // A class's own prototype is no instance of it, hence the separate test for equality.
  return type === wanted || type.prototype instanceof wanted;
}

/** A button has a method "click" too, but never calls itself. */
const isButton = (type: ComponentClass) => type === Button || type.prototype instanceof Button;

/**
 * Inherited methods count, but functions that are only set on an instance are not seen.
 */
function hasMethod(type: ComponentClass, method: string): boolean {
  return typeof (type.prototype as unknown as Record<string, unknown>)[method] === 'function';
}
