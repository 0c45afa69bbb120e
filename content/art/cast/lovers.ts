import { figure, type FigureRecord } from '../figure';
import type { Part } from '../figure/part';
import { draw } from '../picture';
import { line, path } from '../shapes';
import { limbs } from '../wardrobe';

/** Couples whose arms and legs are things of their own, for a gesture that only the two of them know. */

const LEGS = /^(shin|foot|thigh|seat|skirt)/;
const GOWN = /^(seat|skirt)/;
const FEET = /^(shin|foot|thigh)/;
const ARMS = /^(arm|forearm|hand)/;
const outer = /^(arm|forearm|hand)Left/;
const inner = /^(arm|forearm|hand)Right/;

/** A limb from the middle of its figure. */
export interface Limb extends Part {
  hidden?: true;
}
type Limbs = Readonly<Record<string, Limb>>;

interface Ways {
  /** The inner arm as long as the right one has not come, and how it is held; or both arms. */
  waits: readonly [name: string, pose: string];
  both?: boolean;
}

function held(who: FigureRecord, { waits: [name, pose], both }: Ways): Limbs {
  const { height } = figure(who);
  const limb = (parts: RegExp, at: string): Limb => {
    const made = limbs(who, parts, at);
    return { ...made, y: made.y - height / 2 };
  };
  return {
    ...(both ? { 下垂胳膊: { ...limb(outer, '难过'), hidden: true } } : { 胳膊: limb(outer, '待机') }),
    [name]: limb(both ? ARMS : inner, pose),
    比心胳膊: { ...limb(inner, '挥手'), hidden: true },
  };
}

/** He sits or stands, whichever his seat is for. Who tucks his feet in sits without them. */
export function him(who: FigureRecord, { tucks = false, ...ways }: Ways & { tucks?: boolean }): { lacks: RegExp; seated: Limbs; standing: Limbs; arms: Limbs } {
  const { height } = figure(who);
  const chest = (pose: string) => limbs(who, /^torso/, pose).y;
  const legs = (parts: RegExp, pose: string): Limb => {
    const made = limbs(who, parts, pose);
    return { ...made, y: made.y - height / 2 + chest('待机') - chest(pose) };
  };
  return {
    lacks: /^(shin|foot|thigh|seat|skirt|arm|forearm|hand|held)/,
    seated: tucks ? { 裤腿坐姿: { ...legs(FEET, '坐'), hidden: true }, 袍子: legs(GOWN, '坐') } : { 腿: legs(LEGS, '坐') },
    standing: { 站: legs(LEGS, '待机') },
    arms: held(who, ways),
  };
}

export const her = (who: FigureRecord, ways: Ways): { lacks: RegExp; arms: Limbs } => ({ lacks: /^(arm|forearm|hand|held)/, arms: held(who, ways) });

export const fringe = draw(90, 44, path('M4 4Q45 -4 86 4Q84 40 72 40Q70 24 60 36Q52 24 45 38Q38 24 30 36Q20 24 18 40Q6 40 4 4z', '#3b2a34'));
export const blownFringe = draw(90, 50, path('M10 48Q0 10 14 2Q22 20 30 10Q34 0 46 4Q44 18 56 8Q66 0 78 8Q66 30 82 48z', '#3b2a34'));
export const stitches = draw(54, 22, line('M4 11H50M12 3V19M22 3V19M32 3V19M42 3V19', '#8a3040', 4));
