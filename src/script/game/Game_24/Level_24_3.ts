import { register, tween, type Node, type Skeleton } from '#engine';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';
import { Level_24_Base } from './Level_24_Base';

/** How far somebody goes who leaves. */
const AWAY = 1000;

/** A counter: one visitor after another wants something certified. Nobody loses hearts, but one mistake is too many. */
export class Level_24_3 extends Level_24_Base {
  /** The visitors, in order; they wait where they come in. */
  NodeAniArr: Skeleton[] = [];
  baoan: Node | null = null;
  /** Where a visitor stands. */
  place: Node | null = null;

  /** The first visitor who was sent off wrongly. */
  overNum: number | null = null;
  private entrance = 0;

  protected readonly rules: DuelRules = {
    pause: { right: 2.6, wrong: 3 },
    asksAtOnce: true,
    right: [{ sounds: { xuandui: 1 } }],
    rest: [{ plays: { mainSpine: 'daiji' } }],
    revive: [],
  };

  override onLoad(): void {
    super.onLoad();
    this.entrance = this.NodeAniArr[0]?.node.x ?? 0;
  }

  /** The next one walks in. */
  override startGame(): void {
    this.npcSpine = this.NodeAniArr[this.levelPre.progress] ?? null;
    const visitor = this.npcSpine?.node;
    if (!visitor || !this.place) return;
    this.stage.play('npcSpine', 'zou');
    tween(visitor)
      .to(0.8, { x: this.place.x })
      .call(() => super.startGame())
      .start();
  }

  override rightAnim(): void {
    super.rightAnim();
    this.levelPre.runList(`办成${this.levelPre.progress}`);
    this.scheduleOnce(() => this.leave(1), 1.9);
  }

  override wrongAnim(): void {
    this.overNum ??= this.levelPre.progress - 1;
    this.levelPre.runList('没办成');
    const guard = this.baoan;
    if (guard && this.place) tween(guard).to(0.6, { x: this.place.x - 130 }).delay(0.9).by(0.9, { x: -AWAY }).start();
    this.scheduleOnce(() => this.leave(-1), 1.5);
  }

  private leave(way: 1 | -1): void {
    const visitor = this.npcSpine?.node;
    if (!visitor) return;
    this.stage.play('npcSpine', 'zou');
    tween(visitor).by(0.9, { x: AWAY * way }).start();
  }

  override updateGame(): void {
    if (this.gameState === GAME_STATE_ENUM.WIN && this.overNum !== null) this.end('overGame', false);
    else super.updateGame();
  }

  /** It goes on with the one who was sent off first. */
  protected override revive(): void {
    this.levelPre.progress = (this.overNum ?? this.levelPre.progress - 1) + 1;
    this.overNum = null;
    for (const { node } of this.NodeAniArr) node.x = this.entrance;
    super.revive();
  }
}

register({ Level_24_3 });
