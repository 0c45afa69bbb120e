import { register, tween, type Node, type Skeleton } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Visitors } from '../duel/Visitors';
import { Level_24_Base } from './Level_24_Base';

/** A counter: one visitor after another wants something certified, and a guard leads off who gets nothing. */
export class Level_24_3 extends Level_24_Base {
  /** The visitors, in order; they wait where they come in. */
  NodeAniArr: Skeleton[] = [];
  baoan: Node | null = null;
  /** Where a visitor stands. */
  place: Node | null = null;

  /** The first visitor who was sent off wrongly. */
  overNum: number | null = null;
  private visitors!: Visitors;

  protected readonly rules: DuelRules = {
    pause: { right: 2.6, wrong: 3 },
    asksAtOnce: true,
    right: [{ sounds: { xuandui: 1 } }],
    rest: [{ plays: { mainSpine: 'daiji' } }],
    revive: [],
  };

  override onLoad(): void {
    this.visitors = new Visitors(this.NodeAniArr, this.place);
  }

  override startGame(): void {
    const { progress } = this.levelPre;
    this.npcSpine = this.NodeAniArr[progress] ?? null;
    this.visitors.enter(progress, () => super.startGame());
  }

  override rightAnim(): void {
    super.rightAnim();
    const visitor = this.levelPre.progress - 1;
    this.levelPre.runList(`办成${visitor + 1}`);
    this.scheduleOnce(() => this.visitors.leave(visitor, 1), 1.9);
  }

  override wrongAnim(): void {
    const visitor = this.levelPre.progress - 1;
    this.overNum ??= visitor;
    this.levelPre.runList('没办成');
    const guard = this.baoan;
    if (guard && this.place) {
      const home = guard.x;
      tween(guard).to(0.6, { x: this.place.x - 130 }).delay(0.9).to(0.9, { x: home }).start();
    }
    this.scheduleOnce(() => this.visitors.leave(visitor, -1), 1.5);
  }

  /** It goes on with the one who was sent off first. */
  protected override revive(): void {
    this.levelPre.progress = (this.overNum ?? this.levelPre.progress - 1) + 1;
    this.wrongNum = 1;
    this.overNum = null;
    this.visitors.goBack();
    super.revive();
  }
}

register({ Level_24_3 });
