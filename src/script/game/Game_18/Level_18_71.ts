/*
 * Runs a race in which two rivals keep a steady pace at first and then change it at random
 * moments. After the calm start `chase` keeps itself going: each timer changes one rival and sets
 * the next timer.
 */
import { ClipPlayer, register, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { SpeedRace } from '../schemes/SpeedRace';

/** Seconds until the rivals begin to change their pace. */
const CALM = 10;

/** Two others follow. Nobody knows when they speed up. */
export class Level_18_71 extends SpeedRace {
  bgNode: Node | null = null;
  houChe1: Node | null = null;
  houChe2: Node | null = null;
  override speed = 0.3;

  protected readonly rules = [this.speedRule('speed71_', () => this.drive(this.bgNode, 'bg'), 1000)];

  override start(): void {
    super.start();
    this.bgNode?.getComponent(ClipPlayer)?.play('bg');
    this.drive(this.bgNode, 'bg');
    this.scheduleOnce(() => this.chase(), CALM);
  }

  private chase(): void {
    // The next wait is drawn when this one is over, so one change is pending at a time.
    this.scheduleOnce(() => {
      if (Tools.random(1, 2) === 2) this.hurry(this.houChe1, 'houChe1');
      else this.hurry(this.houChe2, 'houChe2');
      this.chase();
    }, Tools.random(1, 10));
  }

  private hurry(rival: Node | null, clip: string): void {
    const state = rival?.getComponent(ClipPlayer)?.state(clip);
    // The pace lies from 0.5 to just under 1, so a draw of 0.4 gives 0.7; a rival may also become
    // slower than before.
    if (state) state.speed = 0.5 + Math.random() / 2;
  }
}
register({ Level_18_71 });
