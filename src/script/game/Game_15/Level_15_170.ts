/*
 * Moves a figure one step for each payload with yidong, and sorts the steps by the spot they lead
 * to. A plain step counts towards the way out, while three named spots make a noise and lose the
 * level. Both kinds share the same step tween, and differ in what follows when it lands.
 */
import { Skeleton, register, tween, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** So many quiet steps lead outside. */
const STEPS = 15;
/**
 * Fifteen steps add up to 292.5 across and 825 down.
 */
const STEP = { x: 19.5, y: -55 };
/** Where she ends up when she is caught, and who catches her. */
const CORNER = { x: 340, y: -600 };
const DOORWAY = { x: -340, y: 250 };

/** She sneaks away step by step, and must not tread on anything that makes a noise. */
export class Level_15_170 extends StoryScript {
  nv: Node | null = null;
  huaren: Node | null = null;
  huanggua: Node | null = null;
  huangguaD: Node | null = null;
  siwa: Node | null = null;
  siwaD: Node | null = null;

  /**
   * Counts plain steps that have landed, not those still under way.
   */
  CGcishu = 0;

  protected override finish(payload: string): void {
    if (!payload.includes('yidong')) return;
    // The payload yidong_siwa gives siwa; without a suffix the spot is undefined and the step is a
    // plain one.
    const spot = payload.split('yidong_')[1];
    if (spot === 'bishou') void this.treadOnBlade();
    else if (spot === 'huanggua') void this.tread('黄瓜断了', this.huanggua, this.huangguaD);
    else if (spot === 'siwa') void this.tread('丝袜撕裂', this.siwa, this.siwaD);
    else void this.XingZou();
  }

  private async XingZou(): Promise<void> {
    this.step(() => {
      this.touches(true);
      this.CGcishu += 1;
    });
    // The count rises only after the 0.8 seconds of the tween, so this still sees the steps before
    // this one. With 14 landed, the fifteenth goes on to win.
    if (this.CGcishu < STEPS - 1) {
      await this.whisper('还不够~再来~');
      return;
    }
    await this.whisper('够了够了~我先溜了~');
    this.win();
  }

  /**
   * The callback runs after the landing, and not at all when there is no figure to move.
   */
  private step(then: () => void): void {
    if (!this.nv) return;
    tween(this.nv)
      .by(0.8, STEP)
      .call(() => {
        this.animate(this.nv, 'dou');
        then();
      })
      .start();
  }

  private async treadOnBlade(): Promise<void> {
    this.shibai();
    await this.wait(1);
    void this.sound('踩刀刃');
    await this.whisper('哎呦我的脚~');
    this.caught(1.5);
  }

  private async tread(clip: string, whole: Node | null, broken: Node | null): Promise<void> {
    this.shibai();
    // She lands after 0.8 seconds, so the thing breaks about half a second later.
    await this.wait(1.35);
    if (whole) whole.active = false;
    if (broken) broken.active = true;
    void this.sound(clip);
    this.caught(1.35);
  }

  private shibai(): void {
    // Touches go off on landing; she reaches the corner 1.3 seconds after that.
    this.step(() => {
      this.touches(false);
      tween(this.nv ?? undefined)
        .delay(0.5)
        .to(0.8, CORNER)
        .call(() => this.animate(this.huaren, 'daiji_2'))
        .start();
    });
  }

  private caught(pause: number): void {
    if (this.huaren) this.huaren.position = DOORWAY;
    this.animate(this.huaren, 'daiji_2');
    this.lose();
    this.scheduleOnce(() => void this.whisper('你是当我不存在么~'), pause);
  }

  /** Resolves as soon as the line is heard. */
  private async whisper(line: string): Promise<void> {
    this.level.showTipNodeLab(line, await this.sound(line));
  }

  private animate(node: Node | null, animation: string): void {
    node?.findComponent(Skeleton)?.play(animation);
  }
}
register({ Level_15_170 });
