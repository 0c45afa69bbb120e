import {
  Sprite,
  type Asset,
  type Click,
  type Component,
  type ComponentClass,
  type FrameClip,
  type Node,
  type NodeData,
  type Prefab,
  type SkeletonData,
  type SpriteFrame,
} from '#engine';
import type { Clip, Figure, Picture } from './assets';

/** Place, size and looks of a node; what is left out is as on a new node. */
export interface NodeProps extends Omit<NodeData, 'name' | 'components' | 'children'> {
  /** Both scales at once. */
  scale?: number;
}

export interface NodeSource {
  readonly kind: 'node';
  readonly name: string;
  readonly props: NodeProps;
  readonly components: readonly ComponentSource[];
  readonly children: readonly NodeSource[];
}

export interface ComponentSource {
  readonly kind: 'component';
  readonly type: ComponentClass;
  readonly fields: Readonly<Record<string, unknown>>;
  /** What the component asks of its node, where the sheet says nothing else: a sprite the size of its picture. */
  readonly props?: NodeProps;
}

/** A component or a child; lists and left-out parts make it easy to write them by rule. */
export type Part = ComponentSource | NodeSource | readonly Part[] | null | undefined | false;

/** A thing of the scene with what it carries and what lies in it, in drawing order. */
export function node(name: string, props: NodeProps, ...parts: Part[]): NodeSource {
  const all = (parts.flat(9) as Part[]).filter((part): part is ComponentSource | NodeSource => Boolean(part));
  const components = all.filter((part) => part.kind === 'component');
  const children = all.filter((part) => part.kind === 'node');
  const wishes = Object.assign({}, ...components.map((component) => component.props)) as NodeProps;
  const isSized = props.width !== undefined || props.height !== undefined;
  return {
    kind: 'node',
    name,
    props: { ...wishes, ...(isSized && sizeOf(props, wishes)), ...defined(props) },
    components: isSized ? components.map(stretched) : components,
    children,
  };
}

/** With a width or a height alone a picture keeps its shape. */
function sizeOf({ width, height }: NodeProps, { width: own = 0, height: ownHeight = 0 }: NodeProps): NodeProps {
  const ratio = own / ownHeight || 0;
  return { width: width ?? height! * ratio, height: height ?? (ratio && width! / ratio) };
}

/** A node with a size of its own keeps it, whatever its sprite shows. */
function stretched(component: ComponentSource): ComponentSource {
  if (component.type !== Sprite) return component;
  return { ...component, fields: { sizeMode: 'custom', ...component.fields } };
}

function defined<T extends object>(values: T): T {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as T;
}

/** Points to a node of the same prefab, by its name or by a path like "panel/title". */
export interface NodeRef {
  readonly kind: 'ref';
  readonly name: string;
}

export interface ComponentRef<T extends Component> extends NodeRef {
  readonly type: ComponentClass<T>;
}

export function ref(name: string): NodeRef;
export function ref<T extends Component>(name: string, type: ComponentClass<T>): ComponentRef<T>;
export function ref(name: string, type?: ComponentClass): NodeRef {
  return type ? ({ kind: 'ref', name, type } as NodeRef) : { kind: 'ref', name };
}

/** Calls a method when a button is clicked. */
export interface ClickSource {
  readonly kind: 'click';
  readonly method: string;
  readonly text?: string;
  readonly on?: ComponentRef<Component>;
}

/** Points to an asset by its path in the same bundle, or as "bundle:path" in one that is loaded before this one. */
export interface AssetRef<T extends Asset> {
  readonly kind: 'asset';
  readonly path: string;
  readonly type?: T;
}

export function asset<T extends Asset>(path: string): AssetRef<T> {
  return { kind: 'asset', path };
}

/** How a sheet writes the value of a component's field. */
type Value<V> = V extends Node
  ? NodeRef
  : V extends Component
    ? ComponentRef<V>
    : V extends Asset
      ? AssetRef<V> | Content<V>
      : V extends Click
        ? ClickSource
        : V extends readonly (infer Each)[]
          ? readonly Value<Each>[]
          : V extends object
            ? { [K in keyof V]: Value<V[K]> }
            : V;

/** Assets can be given as they are; the build finds them a place in the bundle. */
type Content<V extends Asset> = V extends SpriteFrame
  ? Picture
  : V extends Prefab
    ? NodeSource
    : V extends SkeletonData
      ? Figure
      : V extends FrameClip
        ? Clip
        : never;

type Method = (...args: never[]) => unknown;

/** What a sheet may set on a component: its public fields, without those that every component has. */
export type Fields<T extends Component> = {
  [K in keyof T as K extends keyof Component ? never : NonNullable<T[K]> extends Method ? never : K]?: Value<T[K]>;
} & { enabled?: boolean };

export function component<T extends Component>(type: ComponentClass<T>, fields: Fields<T> = {}): ComponentSource {
  return { kind: 'component', type, fields };
}
