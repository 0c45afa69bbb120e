export { figure, type Extra, type FigureRecord } from './figure';
export { looks, type LookName, type Looks } from './looks';
export { recipes, usual, type RecipeName } from './motions';
export type { BeastBone, PersonBone } from './bones';
