export { clip, type Figure, type Picture, type Track } from './assets';
export { bundle, type BundleSource } from './bundle';
export {
  asset,
  component,
  node,
  ref,
  type Fields,
  type NodeProps,
  type NodeSource,
  type Part,
} from './node';
export { snapshot } from './snapshot';
export { button, click, label, sprite } from './widgets';
