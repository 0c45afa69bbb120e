import { Asset } from '../assets/Asset';
import { classNamed, type ComponentClass } from './classes';
import type { Component } from './Component';
import { Node } from './Node';

/** Child numbers from the prefab's root down; an empty list is the root. */
type NodePath = readonly number[];

export type PrefabValue =
  | string
  | number
  | boolean
  | null
  | { $node: NodePath }
  | { $component: string; at: NodePath }
  /** The path of an asset, in the prefab's own bundle or as "bundle:path". */
  | { $asset: string }
  | readonly PrefabValue[]
  | { readonly [key: string]: PrefabValue };

export interface ComponentData {
  type: string;
  enabled?: boolean;
  fields?: Record<string, PrefabValue>;
}

/** Fields of a node that differ from those of a new one. */
export interface NodeData {
  name: string;
  active?: boolean;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  opacity?: number;
  color?: number;
  zIndex?: number;
  components?: ComponentData[];
  children?: NodeData[];
}

export class Prefab extends Asset {
  constructor(
    name: string,
    readonly root: NodeData,
    /** The assets that its fields name, loaded before the prefab is handed out. */
    readonly assets: ReadonlyMap<string, Asset>,
  ) {
    super(name);
  }
}

const NODE_FIELDS = [
  'x',
  'y',
  'angle',
  'scaleX',
  'scaleY',
  'width',
  'height',
  'anchorX',
  'anchorY',
  'opacity',
  'color',
  'zIndex',
] as const;

/** A new tree from a prefab. Nothing of it runs before it gets a parent. */
export function instantiate(prefab: Prefab): Node {
  const bindings: (() => void)[] = [];
  const root = build(prefab.root, bindings, (value) => resolve(value, root, prefab));
  for (const bind of bindings) bind();
  return root;
}

function build(data: NodeData, bindings: (() => void)[], read: (value: PrefabValue) => unknown): Node {
  const node = new Node(data.name);
  for (const field of NODE_FIELDS) if (data[field] !== undefined) node[field] = data[field];
  for (const child of data.children ?? []) node.addChild(build(child, bindings, read));
  if (data.active === false) node.active = false;
  for (const { type, enabled, fields = {} } of data.components ?? []) {
    const component = node.addComponent(type);
    if (enabled === false) component.enabled = false;
    component.bound = Object.keys(fields);
    bindings.push(() => {
      for (const [name, value] of Object.entries(fields)) setField(component, name, read(value));
    });
  }
  return node;
}

function setField(component: Component, name: string, value: unknown): void {
  (component as unknown as Record<string, unknown>)[name] = value;
}

function resolve(value: PrefabValue, root: Node, prefab: Prefab): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (isList(value)) return value.map((each) => resolve(each, root, prefab));
  if ('$node' in value) return nodeAtPath(root, value.$node as NodePath);
  if ('$component' in value) {
    return nodeAtPath(root, value.at as NodePath).getComponent(value.$component as string);
  }
  if ('$asset' in value) return prefab.assets.get(value.$asset as string) ?? null;
  return Object.fromEntries(Object.entries(value).map(([key, each]) => [key, resolve(each, root, prefab)]));
}

function isList(value: object): value is readonly PrefabValue[] {
  return Array.isArray(value);
}

function nodeAtPath(root: Node, path: NodePath): Node {
  return path.reduce((node, index) => node.children[index]!, root);
}

/**
 * A copy of a live node with all below it: the same looks and bound fields, references inside the copied tree
 * pointing into the copy. Run-time state, listeners and tweens stay with the original.
 */
export function copy(original: Node): Node {
  const twins = new Map<unknown, unknown>();
  const root = twin(original, twins);
  for (const [from, to] of twins) {
    if (from instanceof Node) continue;
    const source = from as Component;
    const target = to as Component;
    target.bound = source.bound;
    for (const name of fieldsOf(source)) {
      setField(target, name, translate((source as unknown as Record<string, unknown>)[name], twins));
    }
  }
  // A sprite that gets its picture takes its size, but the original may have another one by now.
  for (const [from, to] of twins) if (from instanceof Node) (to as Node).setSize(from.width, from.height);
  return root;
}

function twin(original: Node, twins: Map<unknown, unknown>): Node {
  const node = new Node(original.name);
  twins.set(original, node);
  for (const field of NODE_FIELDS) node[field] = original[field];
  for (const child of original.children) node.addChild(twin(child, twins));
  node.active = original.active;
  for (const component of original.components) {
    if (component.removed) continue;
    const added = node.addComponent(component.constructor as ComponentClass);
    if (!component.enabled) added.enabled = false;
    twins.set(component, added);
  }
  return node;
}

/** The fields that make up a component's looks: its class's own list, and what the prefab bound. */
function fieldsOf(component: Component): readonly string[] {
  const own = (component.constructor as { fields?: readonly string[] }).fields ?? [];
  return [...new Set([...own, ...component.bound])];
}

function translate(value: unknown, twins: Map<unknown, unknown>): unknown {
  if (twins.has(value)) return twins.get(value);
  if (Array.isArray(value)) return value.map((each) => translate(each, twins));
  if (value !== null && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype) {
    return Object.fromEntries(Object.entries(value).map(([key, each]) => [key, translate(each, twins)]));
  }
  return value;
}

/** What a prefab may set on a component of that class; null for an unknown class. */
export function bindableFields(type: string): readonly string[] | null {
  const known = classNamed(type);
  return known ? settableFields(new known()) : null;
}

function settableFields(component: Component): readonly string[] {
  const names = new Set(Object.keys(component));
  for (let type = Object.getPrototypeOf(component); type?.constructor !== Object; type = Object.getPrototypeOf(type)) {
    for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(type))) {
      if ((property as PropertyDescriptor).set) names.add(name);
    }
  }
  return [...names];
}
