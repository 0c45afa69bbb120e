import type { Vec2 } from '../math';
import { Component } from '../scene/Component';
import { Node } from '../scene/Node';
import { easing, type Ease, type EaseName } from './easing';
import { steps } from './steps';
import { Track, type Act } from './Track';
import { endTween, isHeld, runTween, type RunningTween } from './tweens';

type NumbersOf<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };
type Easing = EaseName | (string & {}) | Ease;

interface Jump extends Vec2 {
  height: number;
  jumps?: number;
}

/** First control point, second control point, end point. */
type Curve = readonly [Vec2, Vec2, Vec2];
type Path = (from: Vec2, target: Readonly<Vec2>) => (progress: number) => Vec2;

/**
 * A sequence of movements and calls on a node or a plain object. It is built first and runs from `start` on,
 * beginning with the next step. A tween without a target takes that of the tween it is put into.
 */
export class Tween<T extends object = Node> {
  private readonly acts: Act[] = [];
  private running: RunningTween | null = null;

  constructor(private readonly target?: T) {}

  /** Moves numbers of the target to these values. */
  to(seconds: number, values: NumbersOf<T>, ease?: Easing): this {
    return this.change(seconds, values, ease, (_from, value) => value);
  }

  /** Moves numbers of the target by these values. */
  by(seconds: number, values: NumbersOf<T>, ease?: Easing): this {
    return this.change(seconds, values, ease, (from, value) => from + value);
  }

  set(values: Partial<T>): this {
    return this.act({ kind: 'call', run: (target) => void Object.assign(this.on(target), values) });
  }

  delay(seconds: number): this {
    return this.progress(seconds, () => undefined);
  }

  call(run: () => void): this {
    return this.act({ kind: 'call', run });
  }

  hide(): this {
    return this.act({ kind: 'call', run: (target) => void ((this.on(target) as unknown as Node).active = false) });
  }

  /** Hands the (eased) progress from 0 to 1 to a function in every step, ending with exactly 1. */
  progress(seconds: number, write: (progress: number) => void, ease?: Easing): this {
    return this.act({ kind: 'move', seconds, ease: easing(ease), begin: () => write });
  }

  /** Runs tweens side by side and goes on when the last has ended. */
  parallel(...tweens: Tween<any>[]): this {
    return this.act({ kind: 'parallel', lines: tweens.map((tween) => tween.acts) });
  }

  repeat(times: number, tween: Tween<any>): this {
    return this.act({ kind: 'repeat', times, acts: tween.acts });
  }

  forever(tween: Tween<any>): this {
    return this.repeat(Infinity, tween);
  }

  bezierTo(seconds: number, curve: Curve): this {
    return this.path(seconds, (from) => along(from, curve));
  }

  /** The points are offsets from the start. */
  bezierBy(seconds: number, curve: Curve): this {
    return this.pathBy(seconds, (from) => {
      const [a, b, c] = curve.map((point) => ({ x: from.x + point.x, y: from.y + point.y }));
      return along(from, [a!, b!, c!]);
    });
  }

  jumpTo(seconds: number, jump: Jump): this {
    return this.path(seconds, (from) => hop(from, jump, jump));
  }

  jumpBy(seconds: number, jump: Jump): this {
    return this.pathBy(seconds, (from) => hop(from, { x: from.x + jump.x, y: from.y + jump.y }, jump));
  }

  /**
   * Runs it, on the target's node unless another is given: the tween waits while that is hidden and ends with it. It may be
   * a part of something endless.
   */
  start(owner: Node | null = nodeOf(this.target), isEndless = this.acts.some(lastsForEver)): this {
    const running: RunningTween = { owner, startedAt: steps.current, isEndless, paused: false, stopped: false, tracks: [] };
    running.tracks.push(new Track(running, [...this.acts], this.target ?? owner, () => isHeld(running)));
    this.running = running;
    runTween(running);
    return this;
  }

  /** Does all of it now, without taking time. */
  complete(): void {
    for (const act of this.acts) {
      if (act.kind === 'move') act.begin(this.target)(1);
      else if (act.kind === 'call') act.run(this.target);
    }
  }

  stop(): void {
    if (this.running) endTween(this.running);
  }

  get isRunning(): boolean {
    return this.running !== null && !this.running.stopped;
  }

  /** It runs, and nothing makes it wait. */
  get isActing(): boolean {
    return this.isRunning && !isHeld(this.running!);
  }

  get isEmpty(): boolean {
    return this.acts.length === 0;
  }

  private act(act: Act): this {
    this.acts.push(act);
    return this;
  }

  private on(outer: unknown): T {
    return this.target ?? (outer as T);
  }

  private change(
    seconds: number,
    values: NumbersOf<T>,
    ease: Easing | undefined,
    goal: (from: number, value: number) => number,
  ): this {
    const keys = Object.keys(values).filter((key) => values[key as keyof typeof values] !== undefined);
    const begin = (outer: unknown) => {
      const target = this.on(outer) as Record<string, number>;
      const from = keys.map((key) => target[key]!);
      const to = keys.map((key, i) => goal(from[i]!, (values as Record<string, number>)[key]!));
      return (progress: number) => {
        keys.forEach((key, i) => {
          target[key] = progress === 1 ? to[i]! : from[i]! + (to[i]! - from[i]!) * progress;
        });
      };
    };
    return this.act({ kind: 'move', seconds, ease: easing(ease), begin });
  }

  private path(seconds: number, path: Path): this {
    const begin = (outer: unknown) => {
      const target = this.on(outer) as unknown as Vec2;
      const place = path({ x: target.x, y: target.y }, target);
      return (progress: number) => {
        const { x, y } = place(progress);
        target.x = x;
        target.y = y;
      };
    };
    return this.act({ kind: 'move', seconds, ease: easing(), begin });
  }

  /** A path that goes along when a finger or another jump moves the target meanwhile. */
  private pathBy(seconds: number, path: Path): this {
    return this.path(seconds, (from, target) => {
      const place = path(from, target);
      let last = from;
      let [dx, dy] = [0, 0];
      return (progress) => {
        dx += target.x - last.x;
        dy += target.y - last.y;
        const { x, y } = place(progress);
        return (last = { x: x + dx, y: y + dy });
      };
    });
  }
}

export function tween<T extends object = Node>(target?: T): Tween<T> {
  return new Tween<T>(target);
}

function lastsForEver(act: Act): boolean {
  if (act.kind === 'move') return act.seconds === Infinity;
  if (act.kind === 'repeat') return act.times === Infinity || act.acts.some(lastsForEver);
  return act.kind === 'parallel' && act.lines.flat().some(lastsForEver);
}

function nodeOf(target: unknown): Node | null {
  if (target instanceof Node) return target;
  return target instanceof Component ? target.node : null;
}

function along(from: Vec2, [a, b, end]: Curve): (t: number) => Vec2 {
  const at = (p0: number, p1: number, p2: number, p3: number, t: number) => {
    const u = 1 - t;
    return u * u * u * p0 + 3 * u * u * t * p1 + 3 * u * t * t * p2 + t * t * t * p3;
  };
  return (t) => (t === 1 ? end : { x: at(from.x, a.x, b.x, end.x, t), y: at(from.y, a.y, b.y, end.y, t) });
}

function hop(from: Vec2, to: Vec2, { height, jumps = 1 }: Jump): (t: number) => Vec2 {
  return (t) => {
    if (t === 1) return { x: to.x, y: to.y };
    const f = (t * jumps) % 1;
    return { x: from.x + (to.x - from.x) * t, y: from.y + (to.y - from.y) * t + height * 4 * f * (1 - f) };
  };
}
