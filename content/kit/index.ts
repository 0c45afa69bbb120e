export { clip, type Clip, type Figure, type Picture, type Track } from './assets';
export { bundle, type BundleSource } from './bundle';
export {
  asset,
  component,
  node,
  ref,
  type AssetRef,
  type ComponentRef,
  type ComponentSource,
  type Fields,
  type NodeProps,
  type NodeRef,
  type NodeSource,
  type Part,
} from './node';
export { snapshot, type Cast } from './snapshot';
export { button, click, label, sprite } from './widgets';
