import { Component, register, tween, type Node, type TouchEvent, type Tween, type Vec2 } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { EventManager } from '#script/manager/EventManager';
import { LevelBase } from './LevelBase';
import type { AudioInfo, InterInfo, InterType, TweenStep } from './LvJson';
import { nodesOverlap } from './picture/overlap';
import { Puppet } from './Puppet';
import { performStep } from './steps';

/** How much a rubbing finger adds with each move. */
const RUB_STEP = 0.02;
/** Taps closer together than this count as one burst. */
const TAP_WINDOW = 0.2;

const AXES = [
  { type: 'touchMoveLeft', axis: 'x', sign: -1 },
  { type: 'touchMoveRight', axis: 'x', sign: 1 },
  { type: 'touchMoveTop', axis: 'y', sign: 1 },
  { type: 'touchMoveDown', axis: 'y', sign: -1 },
] as const;
const USES_MOVES = /^touch(Move|Cuo)/;
const FREE_MOVES: InterType[] = ['touchMove', 'touchMove_Click', 'touchMoveLen', 'touchMoveLenNode'];

/** Makes one node of a level answer touches and play lists of steps. */
export class LvItem extends Component {
  interInfoArr: InterInfo[] = [];
  levelBase: LevelBase | null = null;
  initSibIndex = 0;
  isClick = true;
  touchTime = 0;
  isTouchMove = false;
  isTouchStart = false;
  touchStartPos: Vec2 | null = null;
  clickNum = 0;
  maxClickNum = 0;
  cuoTime = 0;
  countRunTween = 0;
  clickTween: Tween | null = null;

  private home: Vec2 | null = null;
  private ownPuppet: Puppet | null = null;

  /** Not in `onLoad`: scripts use items on nodes that were never shown. */
  get puppet(): Puppet {
    return (this.ownPuppet ??= new Puppet(this.node));
  }

  /** The level's controller; an item that a script has added finds it when it first needs it. */
  get level(): LevelBase | null {
    return (this.levelBase ??= LevelBase.current());
  }

  /** Where drags return to and what "initPos" means in steps: the node's place when it loaded, unless set. */
  get initPos(): Vec2 {
    return (this.home ??= this.node.position);
  }
  set initPos(place: Vec2) {
    this.home = place;
  }

  override onLoad(): void {
    this.home ??= this.node.position;
    this.initSibIndex = this.node.siblingIndex;
  }

  initItem(levelBase: LevelBase): void {
    this.levelBase = levelBase;
  }

  initInterItem(info: InterInfo): void {
    this.interInfoArr.push(info);
    this.node.on('touch-start', this.touchStartBack, this);
    this.node.on('touch-move', this.touchMoveBack, this);
    this.node.on('touch-end', this.touchMoveEndBack, this);
    this.node.on('touch-cancel', this.touchMoveEndBack, this);
  }

  getInterForType(type?: string, partial = false): InterInfo | null {
    const found = this.interInfoArr.find(
      ({ interType }) => !type || interType === type || (partial && interType?.includes(type)),
    );
    return found ?? null;
  }

  /** An entry fires: the level's touches are switched as it says, then its steps run. */
  runNodeInter(info: InterInfo | undefined = this.interInfoArr[0]): void {
    if (!info) return;
    this.level?.enableTouches(info.isAllClick === true);
    this.runTweenInfo(info.interTween ?? []);
  }

  isNodeInterNode(a: Node | null, b: Node | null): boolean {
    return nodesOverlap(a, b);
  }

  override update(dt: number): void {
    this.updateTouchTime(dt);
  }

  // Touch

  touchStartBack(event: TouchEvent): void {
    if (!this.isClick) return;
    this.isTouchMove = false;
    this.isTouchStart = true;
    this.touchStartPos = event.location;
    this.fire('touchStart');
  }

  touchMoveBack(event: TouchEvent): void {
    const start = this.touchStartPos;
    if (!this.isClick || !start || Tools.getDistance(start, event.location) <= TOUCH_MOVE_LEN) return;
    this.isTouchMove = true;
    // The picture below stays where it is.
    if (this.interInfoArr.some(({ interType }) => interType && USES_MOVES.test(interType))) event.press.scrolled = true;

    const rub = this.getInterForType('touchCuoTime');
    if (rub) {
      this.cuoTime += RUB_STEP;
      if (this.cuoTime > (rub.interValue ?? 0)) {
        this.cuoTime = 0;
        this.runNodeInter(rub);
        return;
      }
    }

    const scale = this.node.parent?.worldScale ?? { x: 1, y: 1 };
    const step = { x: event.delta.x / scale.x, y: event.delta.y / scale.y };
    for (const { type, axis, sign } of AXES) {
      if (event.delta[axis] * sign <= 0 || !this.getInterForType(type, true)) continue;
      this.node[axis] += step[axis];
      this.fireFrom(`${type}Len`, Math.abs(event.location[axis] - start[axis]));
    }
    if (FREE_MOVES.some((type) => this.getInterForType(type))) {
      this.node.setPosition(this.node.x + step.x, this.node.y + step.y);
      this.fireFrom('touchMoveLen', Tools.getDistance(start, event.location));
      this.fireFrom('touchMoveLenNode', Tools.getDistance(this.initPos, this.node.position));
    }
  }

  touchMoveEndBack(): void {
    const wasPressed = this.isTouchStart;
    this.isTouchStart = false;
    this.touchTime = 0;
    this.cuoTime = 0;
    if (!this.isClick || !wasPressed) return;
    this.fire('touchEnd');
    const drag = this.getInterForType('touchMove') ?? this.getInterForType('touchMove_Click');
    if (this.isTouchMove) {
      if (drag?.interNode) this.drop(drag, [drag.interNode].flat());
    } else if (this.getInterForType('touchMove_Click')) {
      const tap = this.level?.getInterTwForName(`${this.node.name}_click`);
      if (tap) this.level?.runNodeTween(this.node, tap.interTween ?? []);
    } else {
      this.clickCallBack();
    }
  }

  /** A tap. */
  clickCallBack(): void {
    this.clickNum += 1;
    const burst = this.getInterForType('clickNum');
    if (burst) {
      this.clickTween?.stop();
      this.clickTween = null;
      if (this.clickNum === burst.interValue) this.runNodeInter(burst);
      else this.clickTween = tween(this.node).delay(TAP_WINDOW).call(() => this.endBurst()).start();
      return;
    }
    const counted = this.getInterForType('maxClickNum');
    if (counted) {
      this.maxClickNum += 1;
      if (this.maxClickNum === counted.interValue) {
        this.runNodeInter(counted);
        return;
      }
    }
    this.clickNum = 0;
    this.fire('click');
  }

  /** Taps that did not end with the counted one are a plain one together. */
  private endBurst(): void {
    this.clickTween = null;
    this.clickNum = 0;
    this.fire('click');
  }

  private drop(drag: InterInfo, targets: string[]): void {
    const level = this.level;
    if (targets.some((name) => nodesOverlap(level?.getNodeForName(name) ?? null, this.node))) this.runNodeInter(drag);
    else tween(this.node).to(0.2, this.initPos).start();
  }

  private updateTouchTime(dt: number): void {
    if (!this.isClick) {
      this.touchTime = 0;
      return;
    }
    const press = this.isTouchStart ? this.getInterForType('longTouch') : null;
    if (!press) return;
    this.touchTime += dt;
    if (this.touchTime < (press.interValue ?? 0)) return;
    this.isTouchStart = false;
    this.touchTime = 0;
    this.runNodeInter(press);
  }

  private fire(type: InterType): void {
    const info = this.getInterForType(type);
    if (info) this.runNodeInter(info);
  }

  private fireFrom(type: InterType, distance: number): void {
    const info = this.getInterForType(type);
    if (info && distance >= (info.interValue ?? 0)) this.runNodeInter(info);
  }

  // Steps

  /** An entry that runs once when the level is bound. */
  initItemInfo(info: InterInfo): void {
    this.scheduleOnce(() => {
      if (info.initPos) this.node.position = info.initPos;
      this.initItemAni(info);
    });
  }

  initItemAni(info: InterInfo): void {
    if (info.interTween) this.runTweenInfo(info.interTween);
  }

  /**
   * Runs a list from a step on. That one acts now, the others from the next step of the game on: together, as far as
   * none of them takes time.
   */
  runTweenInfo(list: readonly TweenStep[], index = 0, repeats = 0, isFirst = true): void {
    const step = list[index];
    if (!step) return;
    // Something must run on the node while the step acts: if it hides the node, the list then waits with it.
    const placeholder = tween(this.node).delay(Infinity).start();
    const movement = this.getTweenForInfo(step);
    let next = index + 1;
    if (step.type === 'repeat') {
      const times = Number(step.value);
      if (times === -1) next = 0;
      else if (times > 1) {
        repeats += 1;
        next = repeats === times ? list.length : 0;
      }
    }
    const goOn = () => this.runTweenInfo(list, next, repeats, false);
    const mustWait = isFirst || next === 0 || !movement.isEmpty || !placeholder.isActing;
    const isEndless = list.some(({ type, value }) => type === 'repeat' && Number(value) === -1);
    if (mustWait) movement.call(goOn).start(this.node, isEndless);
    placeholder.stop();
    if (!mustWait) goOn();
  }

  /** Does what a step does at once, and returns the movement that its list waits for. */
  getTweenForInfo(step: TweenStep): Tween {
    if (step.node && step.node !== this.node.name) {
      EventManager.ins.emit(EVENT_NAME_ENUM.RUN_OTHER_TWEEN, step);
      return tween(this.node);
    }
    return performStep(this, step);
  }

  // What controllers and level scripts call directly

  setLabString(text: string): void {
    this.getTweenForInfo({ type: 'setLabStr', value: text });
  }

  playArmtureAni(animation: string, times = -1, speed?: number): void {
    this.puppet.play(animation, times, speed);
  }

  playSpineAni(animation: string, times = -1, speed?: number): void {
    this.puppet.playSkeleton(animation, times, speed);
  }

  getArmtureAni(): string | undefined {
    return this.puppet.animation;
  }

  setBoneActive(bone: string, on: boolean): void {
    this.puppet.setBone(bone, on);
  }

  setAttachment(slot: string, attachment: string): void {
    this.puppet.setAttachment(slot, attachment);
  }

  pauseAnimation(clip?: string): void {
    this.getTweenForInfo({ type: 'pauseAnimation', value: clip });
  }

  resumeAnimation(clip?: string): void {
    this.getTweenForInfo({ type: 'resumeAnimation', value: clip });
  }

  playAudio(audio: AudioInfo): void {
    this.getTweenForInfo({ type: 'audio', value: audio });
  }

  /** Counts up; the list runs when the count is exactly the peak. */
  CountEnFun(counter: string, list: string, increment: number, peak: number): void {
    this.countRunTween += increment;
    console.log(`计数节点《${this.node.name}》：当前计数${this.countRunTween}  峰值：${peak}`);
    if (this.countRunTween === peak) EventManager.ins.emit(EVENT_NAME_ENUM.RUN_NODE_TWEEN, counter, list);
  }
}

register({ LvItem });
