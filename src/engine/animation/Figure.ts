import type { Rect } from '../math';
import { Component } from '../scene/Component';
import { NEARLY, STEP_SECONDS, steps } from '../time/steps';
import { Rig } from './Rig';
import type { RigAnimation, SkeletonData } from './SkeletonData';
import type { PosedPicture } from './Slot';

interface Queued {
  animation: RigAnimation;
  passes: number;
  delay: number;
}

const NOTHING: readonly PosedPicture[] = [];

/** What Skeleton and Armature share: a figure of bones that plays one animation at a time. */
export abstract class Figure extends Component {
  speed = 1;
  /** Called at the end of every pass of an animation. */
  onComplete: (() => void) | null = null;

  private skeleton: SkeletonData | null = null;
  private rig: Rig | null = null;
  private skinName = '';
  private firstAnimation = '';

  private playing: RigAnimation | null = null;
  private startedAt = 0;
  /** Seconds since the present pass began. */
  private time = 0;
  private passesLeft = 0;
  private queued: Queued[] = [];
  private untilNext = 0;

  /** How often `animation` plays. */
  protected abstract get firstPasses(): number;

  get data(): SkeletonData | null {
    return this.skeleton;
  }
  set data(data: SkeletonData | null) {
    if (data === this.skeleton) return;
    this.skeleton = data;
    this.rig = data && new Rig(data, () => this.node.redraw());
    this.playing = null;
    this.queued = [];
    this.node.redraw();
    if (!data) return;
    if (this.skinName) this.skin = this.skinName;
    if (this.firstAnimation) this.animation = this.firstAnimation;
  }

  /** The default skin when empty. */
  get skin(): string {
    return this.skinName;
  }
  set skin(name: string) {
    this.skinName = name;
    if (this.rig) this.rig.skin = name;
  }

  /** What it plays by itself from the start on. */
  get animation(): string {
    return this.firstAnimation;
  }
  set animation(name: string) {
    this.firstAnimation = name;
    if (this.skeleton && name) this.switchTo(name, this.firstPasses);
  }

  /** The animation that plays now, or that has come to its end. */
  get current(): string {
    return this.playing?.name ?? '';
  }

  /** For the renderer, from back to front. The list and its entries are used again in later steps. */
  get pictures(): readonly PosedPicture[] {
    return this.rig?.pictures ?? NOTHING;
  }

  /** Around what a slot shows now, relative to the node's anchor. Null when that is nothing. */
  boxOf(slot: string): Rect | null {
    return this.rig?.boxOf(slot) ?? null;
  }

  hasBone(name: string): boolean {
    return this.rig?.hasBone(name) ?? false;
  }

  hasSlot(name: string): boolean {
    return this.rig?.hasSlot(name) ?? false;
  }

  /** Shows or hides a bone with all that hangs on it. False without such a bone. */
  setBoneActive(bone: string, on: boolean): boolean {
    return this.rig?.setBoneActive(bone, on) ?? false;
  }

  /** Holds until an animation that changes the slot itself begins or gives way. False without such a slot. */
  setSlotActive(slot: string, on: boolean): boolean {
    return this.rig?.setSlotActive(slot, on) ?? false;
  }

  /** Holds as long as `setSlotActive` does. Null empties the slot. False without such a slot. */
  setAttachment(slot: string, name: string | null): boolean {
    return this.rig?.setAttachment(slot, name) ?? false;
  }

  protected switchTo(name: string, passes: number): void {
    const animation = this.animationNamed(name);
    if (!animation) return;
    this.queued = [];
    this.begin(animation, passes);
  }

  /** Follows when the pass is over that plays before it, and `delay` seconds more. */
  protected follow(name: string, passes: number, delay: number): void {
    const animation = this.animationNamed(name);
    if (!animation) return;
    if (!this.playing) return this.begin(animation, passes);
    if (this.queued.length === 0) this.untilNext = passLength(this.playing) - this.time + delay;
    this.queued.push({ animation, passes, delay });
  }

  /** How often the present animation plays from now on, this pass included. One that has ended stays so. */
  protected set passes(count: number) {
    if (!this.playing || this.passesLeft === 0) return;
    this.passesLeft = this.time < passLength(this.playing) ? count : count - 1;
  }

  override lateUpdate(dt: number): void {
    if (!this.playing || this.startedAt === steps.current) return;
    const seconds = dt * this.speed;
    this.advance(seconds);
    this.untilNext -= seconds;
    if (this.queued.length > 0 && this.untilNext < NEARLY) {
      const { animation, passes } = this.queued.shift()!;
      this.begin(animation, passes);
      this.untilNext = passLength(animation) + (this.queued[0]?.delay ?? 0);
    }
    this.rig?.showAt(Math.min(this.time, this.playing?.seconds ?? 0));
  }

  private begin(animation: RigAnimation, passes: number): void {
    this.playing = animation;
    this.startedAt = steps.current;
    this.time = 0;
    this.passesLeft = passes;
    this.rig!.begin(animation);
  }

  private advance(seconds: number): void {
    const length = passLength(this.playing!);
    while (this.passesLeft > 0 && seconds > 0) {
      if (this.time === length) this.time = 0;
      const left = length - this.time;
      if (seconds < left - NEARLY) {
        this.time += seconds;
        return;
      }
      seconds -= left;
      this.time = length;
      this.passesLeft -= 1;
      this.onComplete?.();
      // The listener may have started another animation or frozen this one.
      if (this.startedAt === steps.current || this.speed === 0) return;
    }
  }

  private animationNamed(name: string): RigAnimation | null {
    const animation = this.skeleton?.animations.get(name);
    if (!animation) console.warn(`The figure "${this.node.name}" has no animation called "${name}"`);
    return animation ?? null;
  }
}

/** A still pose passes in one step. */
function passLength(animation: RigAnimation): number {
  return Math.max(animation.seconds, STEP_SECONDS);
}
