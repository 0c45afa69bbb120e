/*
 * Plays a list of cues on one duel: `perform` takes them strictly in order, waits as each asks,
 * drops those meant for another round or game state, and hands the rest to `change`. Names in a
 * cue resolve through `node`, and one that leads nowhere is logged while the rest of the cue goes
 * on. Sounds and slides are started without waiting for them, whereas waits and spoken lines hold
 * up the cues that follow.
 */
import { Component, Figure, Node, Skeleton, tween, type Armature } from '#engine';
import type { Duel } from './Duel';
import type { Cue, Pose } from './DuelRules';
import { playLevelClip } from '../speech/sounds';
import { playLine } from '../speech/speech';

/** What a figure plays when nothing happens. */
const IDLE = 'daiji';

/** Does on a duel's stage what the cues tell. */
export class DuelStage {
  constructor(private readonly duel: Duel) {}

  /** `round` is the one that is played; it tells which cues are meant. */
  async perform(cues: readonly Cue[] = [], round: number): Promise<void> {
    // Length of the last spoken line. After a line of 3 seconds, `afterLine: 0.5` waits 3.5;
    // `after` wins where both are given.
    let line = 0;
    for (const cue of cues) {
      const seconds = cue.after ?? (cue.afterLine === undefined ? 0 : line + cue.afterLine);
      if (seconds > 0) await this.duel.wait(seconds);
      // The wait is already over here, so a skipped cue still delays the later ones, and
      // `gameState` counts as it stands after the wait.
      if (cue.round !== undefined && cue.round !== round) continue;
      if (cue.when && !cue.when.includes(this.duel.gameState)) continue;
      this.change(cue);
      if (cue.says) line = await this.say(cue.says);
    }
  }

  private change(cue: Cue): void {
    if (cue.runs) this.duel.levelPre.runList(cue.runs, this.duel.node);
    for (const [clip, volume] of each(cue.sounds)) void playLevelClip({ resUrl: clip, value: volume });
    for (const name of cue.hides ?? []) this.with(name, (node) => (node.active = false));
    // Shows follow hides, so a name in both lists ends up visible.
    for (const name of cue.shows ?? []) this.with(name, (node) => (node.active = true));
    for (const [name, pose] of each(cue.plays)) this.play(name, pose);
    for (const [name, animation] of each(cue.idles)) {
      const current = this.figure(name)?.current;
      if (current === animation || current === IDLE) this.with(name, (node) => (node.active = true));
      else this.play(name, animation);
    }
    // `abs` keeps the size and makes repeats harmless: -0.5 with side 1 gives 0.5, and stays so.
    for (const [name, side] of each(cue.faces)) this.with(name, (node) => (node.scaleX = Math.abs(node.scaleX) * side));
    for (const [name, place] of each(cue.places)) this.with(name, (node) => (node.position = place));
    for (const [name, { seconds, ...place }] of each(cue.slides)) {
      this.with(name, (node) => tween(node).to(seconds, place).start());
    }
  }

  play(name: string, pose: Pose): void {
    const figure = this.figure(name);
    if (!figure) return;
    figure.node.active = true;
    // Speed is set on each play, so an earlier pose's speed doesn't linger.
    figure.speed = typeof pose === 'object' && 'speed' in pose ? pose.speed : 1;
    if (typeof pose === 'string') begin(figure, pose, true);
    else if ('loop' in pose) begin(figure, pose.loop, true);
    else {
      // `once` may be one name or a list: `['a', 'b']` with `then: 'c'` begins a, then queues b
      // and c. Figures other than skeletons play just the first.
      const [first = '', ...more] = [pose.once].flat();
      begin(figure, first, false);
      if (!(figure instanceof Skeleton)) return;
      for (const next of more) figure.queue(next, false);
      if (pose.then) figure.queue(pose.then);
    }
  }

  /** Resolves to the line's length once it is heard. */
  private say({ bubble, text, clip = text }: NonNullable<Cue['says']>): Promise<number> {
    this.with(bubble, (node) => this.duel.showLine(node, text));
    return playLine({ resUrl: clip, value: 1 });
  }

  private with(name: string, change: (node: Node) => void): void {
    const node = this.node(name);
    if (node) change(node);
    else console.error(`找不到节点：${name}`);
  }

  private node(name: string): Node | null {
    // Cue names are plain data, hence the cast. A field of the duel takes precedence over a child
    // of the same name.
    const field = (this.duel as unknown as Record<string, unknown>)[name];
    if (field instanceof Component) return field.node;
    return field instanceof Node ? field : this.duel.levelPre.getChildForName(name);
  }

  private figure(name: string): Figure | null {
    const figure = this.node(name)?.findComponent(Figure) ?? null;
    if (!figure) console.error(`找不到节点：${name}`);
    return figure;
  }
}

function begin(figure: Figure, animation: string, goesOn: boolean): void {
  if (figure instanceof Skeleton) figure.play(animation, goesOn);
  else (figure as Armature).play(animation, goesOn ? Infinity : 1);
}

const each = <T>(record: Readonly<Record<string, T>> = {}) => Object.entries(record);
