import { register, type Skeleton } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { playLevelClip } from '../speech/sounds';
import { Level_23_Base } from './Level_23_Base';

/** How far to each side the machine goes, and how fast. */
const REACH = 260;
const SPEED = 180;

/** A machine sweeps to and fro over two who shout every reply together. */
export class Level_23_21 extends Level_23_Base {
  npc2Spine: Skeleton | null = null;
  /** 1 to the right, -1 to the left, 0 when it is over. */
  private way = 1;

  protected readonly rules: DuelRules = {
    skips: true,
    clearsLine: true,
    chimes: 'first',
    fairRounds: [7],
    pause: { right: 1, wrong: 0.6 },
    hero: { talks: 'gaohu' },
    reply: [{ plays: { npc2Spine: 'gaohu' } }],
    right: [{ plays: { mainSpine: 'wanyao', npc2Spine: 'wanyao', npcSpine: 'xiao' } }],
    wrong: [{ plays: { mainSpine: 'wanyao', npc2Spine: 'wanyao', npcSpine: 'tui' } }],
    rest: [{ plays: { mainSpine: 'daiji', npc2Spine: 'daiji' } }],
    revive: [],
    words: [
      { is: 'jieshu', do: () => void (this.way = 0) },
      { is: 'reviveGame', do: () => void (this.way = 1) },
    ],
  };

  /** The other two voices of the choir. */
  protected override sayReply(text: string, clip: string): Promise<number> {
    for (const voice of ['f', 'n']) void playLevelClip({ resUrl: `${clip}${voice}` });
    return super.sayReply(text, clip);
  }

  override update(dt: number): void {
    const machine = this.way !== 0 && this.levelPre.getChildForName('机器');
    if (!machine) return;
    machine.x += this.way * SPEED * dt;
    if (Math.abs(machine.x) >= REACH) this.way = machine.x > 0 ? -1 : 1;
  }
}

register({ Level_23_21 });
