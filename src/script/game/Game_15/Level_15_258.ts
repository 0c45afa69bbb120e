/*
 * Runs a level timed against a singer who alternates between song and rest. The opening starts the
 * cycle, and its two phases flip changxi, which the rules and the final check read. A 唱戏停否 event
 * during a rest fails the level, and so does ending it then, even with all states gathered.
 * Winning or failing stops the cycle and all audio; a revive starts the cycle afresh.
 */
import { register, stopTweens, type Node, type Skeleton, type Tween } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { holds, type Condition } from '../script/conditions';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';
import { watch } from '../schemes/watch';

const SONG = '唱戏bgm';
const SILENCE = ['1', '2', '3', '4', '5', '墙胶水', '窗胶水'];
const ALL = [...SILENCE, '6', '7'];

/** Upstairs somebody sings. Her pauses are when she hears what the neighbour does about it. */
export class Level_15_258 extends RestoreScript {
  nv: Skeleton | null = null;
  changxi = false;

  private hasBegun = false;
  private singing: Tween | null = null;
  private way = 1;

  protected readonly rules: readonly Rule[] = [
    { on: 'Start说话', do: () => void this.open() },
    { on: 'WinOrOver', do: () => this.goToSleep() },
    this.remembering,
    { on: '唱戏停否', if: () => !this.changxi, do: () => this.fail('overGameAni1') },
    // She does not stop because somebody could not sleep.
    { is: 'reviveGame', do: () => this.sing() },
  ];

  private get singer(): Node | null {
    return this.gN('huadan');
  }

  override update(): void {
    super.update();
    const { singer } = this;
    if (!singer) return;
    singer.x += this.way;
    // The direction is set, not flipped, so overshooting a bound cannot make her jitter: from 420
    // the next update takes her to 419.
    if (singer.x >= 420) this.way = -1;
    if (singer.x <= 80) this.way = 1;
  }

  private async open(): Promise<void> {
    if (this.hasBegun) return this.touches(true);
    // Raised before the wait, so a second start during the 4.8 seconds does not replay the
    // opening.
    this.hasBegun = true;
    this.touches(false);
    this.nv?.play('daiji_sh');
    void this.startLine('nvSayNode', '又唱！明天还要上班呢…');
    await this.wait(4.8);
    this.sing();
    this.nv?.play('dou');
    this.touches(true);
  }

  /** She sings and rests in turns until the level ends. */
  private sing(): void {
    const { singer } = this;
    if (!singer) return;
    // A revive may find an older cycle still here; two at once would both switch changxi and the
    // song.
    this.singing?.stop();
    this.play('huadan', 'zou');
    this.singing = watch(singer, { lasts: [26, 26], begin: () => this.chang() }, { lasts: [5, 5], begin: () => this.buchang() });
  }

  chang(): void {
    this.changxi = true;
    void AudioManager.playAudio(SONG, 0.5, BUNDLE_TYPE_ENUM.LEVEL);
  }

  buchang(): void {
    this.changxi = false;
    AudioManager.stopAudioForName(SONG);
  }

  /**
   * SILENCE is checked before '6', so lacking both '3' and '6' ends in overGameAni3.
   */
  private goToSleep(): void {
    const has = (condition: Condition) => holds(condition, this.level);
    if (has({ has: ALL })) {
      if (!this.changxi) return this.fail('overGameAni1');
      this.silence();
      this.win();
    } else if (!has({ has: SILENCE })) this.fail('overGameAni3');
    else if (!has({ has: ['6'] })) this.fail('overGameAni2');
  }

  private fail(list: string): void {
    if (this.lastNode) stopTweens(this.lastNode);
    this.silence();
    this.lose(list);
  }

  private silence(): void {
    // The cycle goes first, so that no new phase can start the song again once the audio has
    // stopped.
    this.singing?.stop();
    AudioManager.stopAllAudio();
  }
}
register({ Level_15_258 });
