type Side = 'Left' | 'Right';
type HeadBone = 'head' | 'hair' | 'hat' | 'face' | 'eyes' | 'brows' | 'mouth' | 'sign1' | 'sign2' | 'sign3';

/** Left and right are the viewer's. A person's left limbs are mirrored: what turns both arms the same way lifts both. */
export type PersonBone =
  | 'root'
  | 'body'
  | 'hips'
  | 'skirt'
  | 'torso'
  | 'cape'
  | `${'hip' | 'thigh' | 'shin' | 'foot' | 'shoulder' | 'arm' | 'forearm' | 'hand'}${Side}`
  | HeadBone;

/** Beasts stand on all fours, seen from the side: their arms are the front legs, or wings. Left ones are near. */
export type BeastBone =
  'root' | 'body' | 'hips' | 'torso' | 'tail' | 'neck' | `${'thigh' | 'shoulder' | 'arm'}${Side}` | HeadBone;
