import { Armature, Skeleton, type Component, type ComponentType, type Node } from '#engine';

/** The figure on a node or below it, whichever kind of skeleton it is made of. */
export class Puppet {
  /** Steps of the data mean what hangs on the node, if anything; scripts the skeleton on the node itself. */
  constructor(
    private readonly node: Node,
    private readonly isForScripts = false,
  ) {}

  /** `times` -1 plays as the data say (a skeleton loops). */
  play(animation: string, times = -1, speed = 1): void {
    const armature = this.armature;
    if (armature) {
      armature.play(animation, times || -1);
      armature.speed = speed;
    } else {
      this.playSkeleton(animation, times, speed);
    }
  }

  playSkeleton(animation: string, times = -1, speed = 1): void {
    const skeleton = this.own ?? childrenFirst(this.node, Skeleton);
    if (!skeleton) return;
    skeleton.play(animation, times !== 1);
    this.setPace(times, speed);
  }

  /** Sets how often and how fast the present animation plays. */
  setPace(times = -1, speed = 1): void {
    const armature = this.armature;
    if (armature) {
      armature.times = times;
      armature.speed = speed;
      return;
    }
    const skeleton = this.skeleton;
    if (!skeleton) return;
    skeleton.speed = speed;
    // What a counted play has left must not stop this one.
    skeleton.onComplete = null;
    if (times <= 1) return;
    let passes = 0;
    skeleton.onComplete = () => {
      passes += 1;
      if (passes < times) return;
      skeleton.speed = 0;
      skeleton.loop = false;
      skeleton.onComplete = null;
    };
  }

  /** The animation that the armature plays. */
  get animation(): string | undefined {
    return this.armature?.current;
  }

  setBone(bone: string, on: boolean): void {
    if (this.figure?.hasBone(bone)) this.figure.setBoneActive(bone, on);
  }

  setSlot(slot: string, on: boolean): void {
    const { figure } = this;
    if (figure?.hasSlot(slot)) figure.setSlotActive(slot, on);
    else if (figure instanceof Skeleton) console.log(`${slot}卡槽找不到`);
  }

  setAttachment(slot: string, attachment: string): void {
    const { figure } = this;
    if (figure?.hasSlot(slot)) figure.setAttachment(slot, attachment);
    else if (figure) console.log(`${slot}卡槽找不到`);
  }

  setSkin(skin: string): void {
    const skeleton = this.node.getComponent(Skeleton);
    if (skeleton) skeleton.skin = skin;
    else console.log(`${this.node.name}skeleton骨骼找不到`);
  }

  get figure(): Armature | Skeleton | null {
    return this.armature ?? this.skeleton;
  }

  private get own(): Skeleton | null {
    return this.isForScripts ? this.node.getComponent(Skeleton) : null;
  }

  private get armature(): Armature | null {
    return this.own ? null : childrenFirst(this.node, Armature);
  }

  private get skeleton(): Skeleton | null {
    return this.node.findComponent(Skeleton);
  }
}

export function childrenFirst<T extends Component>(node: Node, type: ComponentType<T>): T | null {
  for (const child of node.children) {
    const found = child.findComponent(type);
    if (found) return found;
  }
  return node.getComponent(type);
}
