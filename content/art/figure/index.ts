export { only, type Actions } from './Doll';
export { couple } from './couple';
export { figure, type Actor, type Extra, type FigureRecord } from './figure';
export { rig, type Piece, type Play, type SimplePlay } from './rig';
export { beasts, type BeastName } from './beasts';
export { looks, type LookName, type Looks } from './looks';
export { recipes, usual, type RecipeName } from './motions';
export type { BeastBone, PersonBone } from './bones';
