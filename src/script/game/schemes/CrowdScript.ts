import { tween, type Component, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { react, take, type Outcome } from './reaction';
import { RestoreScript } from './RestoreScript';
import type { Pose } from '../script/pose';
import type { Rule } from '../script/RuleScript';

/** Something that a crowd is confronted with. Chance decides who gives himself away. */
export interface Clue extends Outcome {
  /** How many do: one, unless told. */
  leavers?: number;
  /** A sound of the crowd. */
  clip?: string;
  /** Seconds until the crowd reacts, and from then on until somebody has something to say. */
  before?: number;
  after?: number;
  /** They are gone before anybody says it. */
  hurries?: boolean;
}

const WAY = 1000;

/** A crowd of people who look alike. Each clue sends some away, until the right one is left. */
export abstract class CrowdScript<C extends Clue = Clue> extends RestoreScript {
  protected abstract readonly crowd: string;
  /** By the words that name them. */
  protected abstract readonly clues: Readonly<Record<string, C>>;
  /** How everybody stands between two clues. */
  protected abstract readonly calm: Pose;
  /** Whoever is further from the middle has left. */
  protected readonly edge: number = 800;

  protected abstract comment(clue: C, leavers: readonly Node[]): Promise<void>;

  protected readonly always: readonly Rule[] = [this.remembering, { is: 'reviveGame', do: () => this.revive() }];
  protected readonly rules: readonly Rule[] = this.always;

  override start(): void {
    super.start();
    this.init();
  }

  /** Who has left still belongs to it, unseen. */
  protected get members(): readonly Node[] {
    return this.gN(this.crowd)?.children ?? [];
  }

  /** Between two clues, and after a revive: whoever is left may be the right one. */
  init(): void {
    for (const member of this.members) react(member, this.calm);
    if (this.level.getIsWin()) this.judge();
  }

  protected override finish(payload: string, sender: Component | null): void {
    super.finish(payload, sender);
    for (const [word, clue] of Object.entries(this.clues)) if (payload.includes(word)) void this.present(clue);
  }

  private async present(clue: C): Promise<void> {
    const leavers = this.draw(clue.leavers);
    if (clue.before) await this.wait(clue.before);
    if (clue.clip) void this.sound(clue.clip, 0.5);
    take(clue, this.members, (member) => leavers.includes(member));
    if (clue.hurries) void this.wait(0.5).then(() => this.likai(leavers));
    if (clue.after) await this.wait(clue.after);
    await this.comment(clue, leavers);
    if (!clue.hurries) await this.likai(leavers);
    this.goOnPlaying();
  }

  /** She who looks for him says what she makes of it. */
  protected async conclude(line: string): Promise<void> {
    this.play('nv', 'shuohua');
    await this.say('女SayNode', line);
    this.play('nv', 'daiji');
  }

  /** Any of those who are still there. */
  protected draw(count = 1): readonly Node[] {
    const present = this.members.filter(({ x }) => Math.abs(x) <= this.edge);
    Tools.aginSortArr(present);
    return present.slice(0, count);
  }

  /** They are off, each on his side. */
  protected async likai(leavers: readonly Node[]): Promise<void> {
    for (const member of leavers) tween(member).by(1, { x: member.x < 0 ? -WAY : WAY }).start();
    await this.wait(1);
  }

  protected goOnPlaying(): void {
    this.init();
    this.touches(true);
  }

  /** Nobody who has left comes back. */
  protected revive(): void {
    this.init();
    this.gNa(this.crowd, true);
    this.goOn();
  }
}
