import { tween, type Component, type Node, type Vec2 } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { EventManager } from '#script/manager/EventManager';
import { fieldOf } from '../script/RuleScript';
import { StoryScript } from '../script/StoryScript';

const LAYER = '拖动Node';
const MOVER = 0.2;
const DISPLACED = 0.4;
const VERDICT = 0.5;
const NEXT_TOUCH = 0.42;

/**
 * People on each other's seats. The player drags one onto another's seat, and the two change places. Everybody belongs on
 * the seat that bears his number; a swap that brings nobody home costs an error.
 */
export abstract class SeatSwap extends StoryScript {
  protected override readonly listsRunOn = () => this.level.node;

  /** The seats in their order. */
  LocationNode: Node[] = [];

  /** Seats that also wait for something else to be done. */
  protected readonly tasks: Readonly<Record<string, readonly string[]>> = {};

  private held: { seat: Node; from: Vec2 } | null = null;
  private isSwapping = false;
  private readonly done = new Set<string>();
  private readonly solved = new Set<string>();

  /** Somebody is at home; the seat may still wait for its tasks. */
  protected abstract welcome(seat: string, person: Node, isSolved: boolean): void;

  /** Who can't be moved any more. */
  protected abstract isSettled(person: Node): boolean;

  /** A swap has brought somebody home: onto one of these seats, or onto both. */
  protected greet(_seats: readonly string[]): void {}

  /** Where somebody sits. */
  protected spotOn(_seat: Node, person: Node): Vec2 {
    return this.item(person.name)!.initPos;
  }

  override start(): void {
    this.deal();
    super.start();
  }

  protected override finish(payload: string, sender: Component | null): void {
    if (payload.includes('reviveGame')) this.revive();
    if (payload.includes('lastParent') && sender) this.lift(sender.node);
    if (payload.includes('backParent') && sender) this.putBack(sender.node);
    if (payload.includes('ZhengQue') || payload.includes('Collide')) this.drop(fieldOf(payload, 1), sender);
    if (payload.includes('addNodeState')) this.finishTask(payload.split('-')[1] ?? '');
  }

  // Who sits where

  private get people(): Node[] {
    return this.LocationNode.flatMap((seat) => this.personOn(seat) ?? []);
  }

  private personOn(seat: Node): Node | null {
    return seat.children.find(({ name }) => name.includes('yi')) ?? null;
  }

  protected isHome(person: Node): boolean {
    return person.parent?.name === fieldOf(person.name, 0);
  }

  private deal(): void {
    const { people } = this;
    const seats = [...this.LocationNode];
    do Tools.aginSortArr(seats);
    while (!this.isMixed(seats));
    people.forEach((person, i) => this.sit(person, seats[i]!));
  }

  /** Nobody begins on his own seat. */
  protected isMixed(seats: readonly Node[]): boolean {
    return seats.every((seat, i) => seat !== this.LocationNode[i]);
  }

  protected sit(person: Node, seat: Node): void {
    person.parent = seat;
    person.siblingIndex = 0;
    person.position = this.spotOn(seat, person);
  }

  // Dragging

  private get layer(): Node {
    return this.gN(LAYER)!;
  }

  private lift(person: Node): void {
    const seat = person.parent;
    // One at a time, whatever a second finger takes.
    if (!seat || seat === this.layer || this.layer.children.length > 0 || this.isSettled(person) || this.isSwapping) return;
    this.held = { seat, from: Tools.getToNodePosForNode(person, this.layer) };
    Tools.setNodeParent(person, this.layer);
  }

  private putBack(person: Node): void {
    const { held } = this;
    if (person.parent !== this.layer) {
      this.sit(person, person.parent!);
      return this.letTouch();
    }
    if (!held || this.isSwapping) return;
    this.isSwapping = true;
    this.touches(false);
    tween(person)
      .to(DISPLACED, held.from)
      .call(() => {
        this.sit(person, held.seat);
        // His last task may have been done while he was in the hand.
        this.settleAtHome(held.seat);
        this.isSwapping = false;
        this.letTouch();
      })
      .start();
  }

  private drop(name: string, sender: Component | null): void {
    const person = this.layer.children[0];
    const seat = this.LocationNode.find((each) => each.name === name);
    const other = seat && this.personOn(seat);
    if (!person || this.isSwapping || this.people.some((each) => each === sender?.node)) return;
    if (!other || this.isSettled(other)) this.putBack(person);
    else void this.swap(person, other, seat);
  }

  private async swap(person: Node, other: Node, seat: Node): Promise<void> {
    const { seat: left, from } = this.held!;
    const to = Tools.getToNodePosForNode(other, this.layer);
    this.isSwapping = true;
    this.touches(false);
    Tools.setNodeParent(other, this.layer);
    tween(person).to(MOVER, to).call(() => this.arrive(person, seat)).start();
    tween(other).to(DISPLACED, from).call(() => this.arrive(other, left)).start();
    await this.wait(DISPLACED);
    this.isSwapping = false;
    this.letTouch();
    await this.wait(VERDICT - DISPLACED);
    if ([person, other].some((each) => this.isHome(each))) return this.greet([seat.name, left.name]);
    this.mark(false);
    EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, -1);
  }

  private letTouch(): void {
    void this.wait(NEXT_TOUCH).then(() => this.touches(true));
  }

  // Coming home

  private arrive(person: Node, seat: Node): void {
    this.sit(person, seat);
    if (this.isHome(person)) this.settle(person, seat);
  }

  /** A seat counts once, and not before its tasks are done. */
  private settle(person: Node, seat: Node): void {
    const { name } = seat;
    if (this.solved.has(name)) return;
    const isSolved = (this.tasks[name] ?? []).every((task) => this.done.has(task));
    if (isSolved) {
      this.solved.add(name);
      this.level.addHaveStates([name]);
    }
    this.welcome(name, person, isSolved);
    if (this.solved.size === this.LocationNode.length) this.win();
  }

  /** He stays where he is from now on. */
  protected keep(person: Node): void {
    this.level.setLvItemClick(person, false);
    this.item(person.name)!.isClick = false;
  }

  private finishTask(task: string): void {
    this.done.add(task);
    const seat = this.LocationNode.find(({ name }) => name === fieldOf(task, 0));
    if (seat) this.settleAtHome(seat);
  }

  /** For whoever sits at home without having come there just now. */
  private settleAtHome(seat: Node): void {
    const person = this.personOn(seat);
    if (!person || !this.isHome(person) || this.solved.has(seat.name)) return;
    this.settle(person, seat);
    if (this.solved.has(seat.name)) this.greet([seat.name]);
  }

  private revive(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, 2);
    this.letTouch();
  }
}
