import { register, type Skeleton } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { playLevelClip } from '../speech/sounds';
import { change } from '../script/looks';
import { Level_23_Base } from './Level_23_Base';

/** How far to each side the machine goes, and how far in each frame. */
const REACH = 390;
const STEP = 3;
/** After so many rounds nothing is covered any more. */
const UNCOVERED = 7;

/** A machine sweeps to and fro over two who shout every reply together. */
export class Level_23_21 extends Level_23_Base {
  npc2Spine: Skeleton | null = null;
  /** The machine goes to the right, to the left, or stands. */
  private m: 0 | 1 | 2 = 0;

  protected readonly rules: DuelRules = {
    skips: true,
    clearsLine: true,
    chimes: 'first',
    fairRounds: [7],
    npc: { rests: 'daiji' },
    hero: { talks: 'gaohu' },
    pause: { right: 1, wrong: 0.2, rounds: { 8: 5.5 } },
    reply: [{ plays: { npc2Spine: 'gaohu' } }, { after: 0.01, wears: { npc2Spine: { 弯腰1: '高呼1身体' } } }],
    rest: [{ show: ['mainSpine'] }],
    revive: [{ place: { 机器臂: { x: -44.557, y: 73.206 } }, show: ['nvzongcai1'], hide: ['nvzongcai'] }],
    words: [{ is: 'jieshu', do: () => void (this.m = 2) }],
  };

  /** The other two voices of the choir. */
  protected override sayReply(text: string, clip: string): Promise<number> {
    for (const voice of ['f', 'n']) void playLevelClip({ resUrl: `${clip}${voice}` });
    return super.sayReply(text, clip);
  }

  /** Whatever follows, they bow first. */
  override updateGame(suffix: string): void {
    change(this, [{ plays: { mainSpine: 'wanyao', npc2Spine: 'wanyao' } }]);
    this.scheduleOnce(() => change(this, [{ wears: { npc2Spine: { 弯腰1: '弯腰1' } } }]), 0.01);
    if (this.levelPre.progress >= UNCOVERED) change(this, [{ hide: ['zhedang'] }]);
    super.updateGame(suffix);
  }

  protected override revive(): void {
    this.m = 0;
    super.revive();
  }

  override update(): void {
    const machine = this.m !== 2 && this.levelPre.getChildForName('机器');
    if (!machine) return;
    machine.x += this.m === 0 ? STEP : -STEP;
    if (machine.x >= REACH) this.m = 1;
    else if (machine.x <= -REACH) this.m = 0;
  }
}

register({ Level_23_21 });
