/*
 * Poses a figure for one moment and lists the pictures to draw. Changes to the skin, the time or a
 * script's switches only mark the pose as stale and report it; the work is done when `pictures` is
 * next read, so several changes in a row cost one pose. Bones and slots are addressed by their
 * numbers in SkeletonData.
 */
import type { Rect } from '../math';
import { Bone } from './Bone';
import type { RigAnimation, SkeletonData } from './SkeletonData';
import { Slot, type PosedPicture } from './Slot';

/** A figure's bones and pictures at one moment of an animation, with what scripts have changed on it. */
export class Rig {
  private readonly bones: readonly Bone[];
  private readonly slots: readonly Slot[];
  private readonly setupOrder: readonly number[];
  private readonly posed: PosedPicture[] = [];
  private animation: RigAnimation | null = null;
  private time = 0;
  private skinName = 'default';
  private isStale = true;

  /** `changed` is called when the figure looks different from now on. */
  constructor(
    private readonly data: SkeletonData,
    private readonly changed: () => void,
  ) {
    const bones: Bone[] = [];
    // Parents come first in the data, so the parent's Bone exists by now. A root has parent -1,
    // which finds nothing and becomes null.
    for (const bone of data.bones) bones.push(new Bone(bone, bones[bone.parent] ?? null));
    this.bones = bones;
    this.slots = data.slots.map((slot) => new Slot(slot, bones[slot.bone]!));
    this.setupOrder = data.slots.map((_, number) => number);
  }

  /** From back to front. The list and its entries are used again for the next pose. */
  get pictures(): readonly PosedPicture[] {
    if (this.isStale) this.pose();
    return this.posed;
  }

  boxOf(slotName: string): Rect | null {
    const slot = this.slots.find((each) => each.data.name === slotName);
    // Reading `pictures` first brings a stale pose up to date before the box is taken.
    return slot?.isIn(this.pictures) ? slot.box : null;
  }

  set skin(name: string) {
    this.skinName = name || 'default';
    // An unknown skin is only warned about. The name stays, and lookups fall back to the default
    // skin.
    if (!this.data.hasSkin(this.skinName)) this.miss('skin', name);
    for (const slot of this.slots) slot.forget();
    this.touch();
  }

  /** Slots that the old or the new animation changes begin afresh; on the others a script's changes stand. */
  begin(animation: RigAnimation): void {
    for (const each of [this.animation, animation]) {
      for (const { slot } of each?.attachments ?? []) this.slots[slot]!.reset();
    }
    this.animation = animation;
    this.time = 0;
    this.touch();
  }

  showAt(time: number): void {
    // A finished animation is shown at the same time step after step; this spares it the redraw.
    if (time === this.time) return;
    this.time = time;
    this.touch();
  }

  hasBone(name: string): boolean {
    return this.bones.some((bone) => bone.data.name === name);
  }

  hasSlot(name: string): boolean {
    return this.slots.some((slot) => slot.data.name === name);
  }

  /** Switches a bone with all that hangs on it. */
  setBoneActive(name: string, on: boolean): boolean {
    const bone = this.bones.find((each) => each.data.name === name);
    if (!bone) return this.miss('bone', name);
    // Bone.rest() does not touch this, so it holds until it is switched again, whatever plays.
    bone.isOn = on;
    this.touch();
    return true;
  }

  setSlotActive(name: string, on: boolean): boolean {
    const slot = this.slots.find((each) => each.data.name === name);
    if (!slot) return this.miss('slot', name);
    slot.isOn = on;
    this.touch();
    return true;
  }

  /** Null empties the slot. */
  setAttachment(slotName: string, name: string | null): boolean {
    const number = this.slots.findIndex((each) => each.data.name === slotName);
    if (number < 0) return this.miss('slot', slotName);
    // A name that neither the skin nor the default skin knows leaves the slot as it was. The
    // result is still true, as it only tells whether the slot exists.
    if (name !== null && !this.data.attachment(this.skinName, number, name)) {
      this.miss(`attachment in the slot "${slotName}"`, name);
    } else {
      this.slots[number]!.chosen = name;
      this.touch();
    }
    return true;
  }

  private miss(kind: string, name: string): false {
    console.warn(`Skeleton "${this.data.name}" has no ${kind} called "${name}"`);
    return false;
  }

  private touch(): void {
    // Marked before the call, so a listener that reads `pictures` at once gets the new pose.
    this.isStale = true;
    this.changed();
  }

  private pose(): void {
    this.isStale = false;
    const { animation, time } = this;
    // Each pose starts from the drawn values, so nothing adds up from one pose to the next.
    for (const bone of this.bones) bone.rest();
    for (const slot of this.slots) slot.rest();
    if (animation) {
      for (const { bone, part, curve } of animation.moves) {
        const value = curve.at(time);
        // Setup scale 2 with a curve value of 1.5 gives 3, while rotation 30 with 10 gives 40.
        if (part === 'scaleX' || part === 'scaleY') this.bones[bone]![part] *= value;
        else this.bones[bone]![part] += value;
      }
      for (const { slot, names } of animation.attachments) {
        const name = names.at(time);
        // Null is a value of its own that empties the slot, so only undefined is passed over.
        if (name !== undefined) this.slots[slot]!.keyed = name;
      }
      for (const { slot, channels } of animation.colors) {
        // Colours replace the slot's own, unlike the moves above.
        for (let i = 0; i < 4; i++) this.slots[slot]!.color[i] = channels[i]!.at(time);
      }
    }
    // Needs all moves applied, and runs in the list's order so that parents are placed first.
    for (const bone of this.bones) bone.place();

    let count = 0;
    for (const number of animation?.order?.at(time) ?? this.setupOrder) {
      const slot = this.slots[number]!;
      const attachment = slot.bone.isShown && slot.isOn ? slot.attachment(this.data, this.skinName, number) : null;
      if (attachment) this.posed[count++] = slot.draw(attachment);
    }
    // Cuts off what a longer pose left behind: after five pictures, a pose with three drops the
    // last two.
    this.posed.length = count;
  }
}
