import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NEARLY, steps } from '../time/steps';
import { Sprite } from '../widgets/Sprite';
import { FrameClip, type NodeMoves } from './FrameClip';

/** How far a clip has come. Its speed may change at any time; 0 freezes it. */
class ClipState {
  time = 0;
  speed = 1;
  isPlaying = false;

  constructor(readonly clip: FrameClip) {}

  get name(): string {
    return this.clip.name;
  }

  get length(): number {
    return this.clip.seconds;
  }
}

/** Plays frame clips on its node and on the nodes below, one at a time. */
export class ClipPlayer extends Component {
  static fields = ['clips', 'auto'];

  clips: FrameClip[] = [];
  /** Plays by itself when the node is first shown. */
  auto = '';
  /** Called once for every play that comes to its end by itself. */
  onFinish: ((name: string) => void) | null = null;

  private readonly states = new Map<FrameClip, ClipState>();
  /** The clip that plays or is paused, and the nodes that it moves. */
  private current: ClipState | null = null;
  /** Stands where it was stopped. */
  private last: ClipState | null = null;
  private moved: { node: Node; moves: NodeMoves }[] = [];
  private startedAt = 0;
  private shownTime = NaN;

  override onLoad(): void {
    if (this.auto && !this.current) this.play(this.auto);
  }

  /** Without a name: the `auto` clip, or the first. */
  play(name = this.auto || this.clips[0]?.name || '', from = 0): ClipState {
    const state = this.state(name);
    if (!state) {
      console.warn(`"${this.node.name}" has no clip called "${name}"`);
      return new ClipState(new FrameClip(name, { nodes: {} }));
    }
    this.stop();
    state.time = Math.min(Math.max(from, 0), state.length);
    state.isPlaying = true;
    this.current = this.last = state;
    this.startedAt = steps.current;
    this.shownTime = NaN;
    this.moved = state.clip.nodes.flatMap((moves) => {
      const node = this.nodeAt(moves.path);
      if (!node) console.warn(`The clip "${name}" finds no "${moves.path}" below "${this.node.name}"`);
      return node ? [{ node, moves }] : [];
    });
    return state;
  }

  /** How far the clip has come that plays or was played last. */
  get reached(): number {
    return this.last?.time ?? 0;
  }

  pause(name?: string): void {
    if (this.isCurrent(name)) this.current!.isPlaying = false;
  }

  resume(name?: string): void {
    if (this.isCurrent(name)) this.current!.isPlaying = true;
  }

  /** Leaves everything where it stands. */
  stop(name?: string): void {
    if (!this.isCurrent(name)) return;
    this.current!.isPlaying = false;
    this.current = null;
  }

  state(name: string): ClipState | null {
    const clip = this.clips.find((each) => each.name === name);
    if (!clip) return null;
    let state = this.states.get(clip);
    if (!state) this.states.set(clip, (state = new ClipState(clip)));
    return state;
  }

  override lateUpdate(dt: number): void {
    const state = this.current;
    if (!state?.isPlaying) return;
    const isOver = this.startedAt !== steps.current && advance(state, dt);
    if (state.time !== this.shownTime) this.show(state.time);
    if (!isOver) return;
    this.stop();
    this.onFinish?.(state.name);
  }

  private isCurrent(name: string | undefined): boolean {
    return this.current !== null && (name === undefined || name === this.current.name);
  }

  private show(time: number): void {
    this.shownTime = time;
    for (const { node, moves } of this.moved) {
      for (const [part, curve] of moves.numbers) node[part] = curve.at(time);
      const picture = moves.pictures?.at(time);
      const sprite = picture && node.getComponent(Sprite);
      if (sprite) sprite.frame = picture;
      const active = moves.active?.at(time);
      if (active !== undefined) node.active = active;
    }
  }

  private nodeAt(path: string): Node | null {
    let node: Node | null = this.node;
    if (path) for (const name of path.split('/')) node = node?.child(name) ?? null;
    return node;
  }
}
register({ ClipPlayer });

/** Returns whether the clip has come to its end. */
function advance(state: ClipState, dt: number): boolean {
  const { length, speed } = state;
  if (speed === 0) return false;
  const time = state.time + dt * speed;
  if (state.clip.loop && length > 0) {
    state.time = time - length * Math.floor(time / length);
    return false;
  }
  const isOver = speed < 0 ? time < NEARLY : time > length - NEARLY;
  state.time = isOver ? (speed < 0 ? 0 : length) : time;
  return isOver;
}
