/** The JSON of a Spine 3.8 export, as far as it is read. Angles in degrees, y up, times in seconds. */
export interface SkeletonFile {
  bones: BoneEntry[];
  slots?: SlotEntry[];
  /** A list since 3.8; older exports bring an object by skin name. */
  skins?: SkinEntry[] | Record<string, SkinAttachments>;
  animations?: Record<string, AnimationEntry>;
  [unread: string]: unknown;
}

export type Inherits = 'normal' | 'onlyTranslation' | 'noRotationOrReflection' | 'noScale' | 'noScaleOrReflection';

export interface BoneEntry {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  shearX?: number;
  shearY?: number;
  transform?: Inherits;
  [unread: string]: unknown;
}

export type Blend = 'normal' | 'additive' | 'multiply' | 'screen';

export interface SlotEntry {
  name: string;
  bone: string;
  /** rrggbbaa */
  color?: string;
  attachment?: string | null;
  blend?: Blend;
  [unread: string]: unknown;
}

export interface SkinEntry {
  name: string;
  attachments?: SkinAttachments;
  [unread: string]: unknown;
}

/** By slot, then by the name that slots and animations use. */
export type SkinAttachments = Record<string, Record<string, AttachmentEntry>>;

export interface AttachmentEntry {
  type?: string;
  name?: string;
  /** The picture, when it is not called like the attachment. */
  path?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  width?: number;
  height?: number;
  color?: string;
  [unread: string]: unknown;
}

/** How the value changes from this key to the next: linear, at once, or along a Bezier curve. */
export interface KeyEntry {
  time?: number;
  curve?: 'stepped' | number;
  c2?: number;
  c3?: number;
  c4?: number;
}

export interface PointKey extends KeyEntry {
  x?: number;
  y?: number;
}

export interface AnimationEntry {
  bones?: Record<
    string,
    {
      rotate?: (KeyEntry & { angle?: number })[];
      translate?: PointKey[];
      scale?: PointKey[];
      shear?: PointKey[];
    }
  >;
  slots?: Record<
    string,
    {
      attachment?: { time?: number; name: string | null }[];
      color?: (KeyEntry & { color: string })[];
      [unread: string]: unknown;
    }
  >;
  drawOrder?: { time?: number; offsets?: { slot: string; offset: number }[] }[];
  /** Not part of an export: how often an armature plays it by itself. Endless when absent or 0. */
  times?: number;
  [unread: string]: unknown;
}
