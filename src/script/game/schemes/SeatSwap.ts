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
 * People on each other's seats. The player drags one onto another's seat, and the two change places. Whoever reaches his
 * own seat, which bears his number, stays there; a swap that brings nobody home costs an error.
 */
export abstract class SeatSwap extends StoryScript {
  /** The seats in their order. */
  LocationNode: Node[] = [];

  /** Seats that also wait for something else to be done. */
  protected readonly tasks: Readonly<Record<string, readonly string[]>> = {};

  private held: { seat: Node; from: Vec2 } | null = null;
  private isSwapping = false;
  private readonly done = new Set<string>();
  private readonly solved = new Set<string>();

  /** Somebody has come home; the seat may still wait for its tasks. */
  protected abstract welcome(seat: string, person: Node, isSolved: boolean): void;

  /** Neither of the two belongs where he sits now. */
  protected refuse(_seat: string): void {}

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
    if (payload.includes('ZhengQue') || payload.includes('Collide')) this.drop(fieldOf(payload, 1));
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

  /** Nobody begins on his own seat, and the first person on the last one. */
  private deal(): void {
    const { people, LocationNode: seats } = this;
    const rest = seats.slice(0, -1);
    do Tools.aginSortArr(rest);
    while (rest.some((seat, i) => seat === seats[i + 1]));
    [seats.at(-1)!, ...rest].forEach((seat, i) => this.sit(people[i]!, seat));
  }

  private sit(person: Node, seat: Node): void {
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
    if (!seat || !this.LocationNode.includes(seat) || this.isHome(person) || this.isSwapping) return;
    this.held = { seat, from: Tools.getToNodePosForNode(person, this.layer) };
    Tools.setNodeParent(person, this.layer);
  }

  private putBack(person: Node): void {
    const { held } = this;
    if (this.isSwapping) return;
    if (!held || person.parent !== this.layer) return this.letTouch();
    this.isSwapping = true;
    this.touches(false);
    tween(person)
      .to(DISPLACED, held.from)
      .call(() => {
        this.sit(person, held.seat);
        this.isSwapping = false;
        this.letTouch();
      })
      .start();
  }

  private drop(name: string): void {
    const person = this.layer.children[0];
    const seat = this.LocationNode.find((each) => each.name === name);
    const other = seat && this.personOn(seat);
    if (!person || this.isSwapping) return;
    if (!other || this.isHome(other)) this.putBack(person);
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
    await this.wait(VERDICT);
    this.isSwapping = false;
    if (![person, other].some((each) => this.isHome(each))) {
      this.mark(false);
      this.refuse(seat.name);
      EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, -1);
    }
    this.letTouch();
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
    this.level.setLvItemClick(person, false);
    this.item(person.name)!.isClick = false;
    this.welcome(name, person, isSolved);
    if (!isSolved) return;
    this.solved.add(name);
    this.level.addHaveStates([name]);
    this.mark(true);
    if (this.solved.size === this.LocationNode.length) this.win();
  }

  private finishTask(task: string): void {
    this.done.add(task);
    const seat = this.LocationNode.find(({ name }) => name === fieldOf(task, 0));
    const person = seat && this.personOn(seat);
    if (person && this.isHome(person)) this.settle(person, seat);
  }

  private revive(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, 2);
    this.letTouch();
  }
}
