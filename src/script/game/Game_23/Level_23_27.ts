/*
 * Runs a duel in which a right reply shortens the opponent's bar and a wrong one the hero's. The
 * bars are for show: HealthBar moves them, and no outcome here depends on them. After the
 * inherited cues rightAnim and wrongAnim take a step off; HuiXue gives the opponent one back at
 * progress 3, and revive gives the hero one. For a wrong reply judge lowers wrongNum before the
 * inherited judging.
 */
import { Label, ProgressBar, register, type Node, type Skeleton } from '#engine';
import { perform } from '../duel/cues';
import type { Cue, DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** What a reply takes from a bar: seven empty it. */
const STEP = 0.143;
/** Before this round somebody stands by the opponent, */
const HELPED = 3;
/** with these words, */
export const HELP = '大哥说得对！';
/** which heal him and strike the hero. */
const heal: readonly Cue[] = [
  { says: { bubble: 'NanTalk', text: HELP, clip: 'Nan' }, plays: { NanSpine: 'shuohua', npcSpine: 'dese' } },
  {
    after: 1.8,
    hide: ['NanTalk'],
    show: ['huixue', 'dian_nv'],
    sounds: { '23_27_Dian': 1 },
    plays: { NanSpine: 'daiji', npcSpine: 'daiji', huixue: 'animation1', dian_nv: { once: 'newAnimation' }, mainSpine: 'dian' },
  },
  { after: 1.08, hide: ['huixue'], plays: { mainSpine: 'daiji' } },
];

/** Fought with two bars of strength, which only show how it stands. In the end a phone is needed. */
export class Level_23_27 extends DeadlineDuel {
  /**
   * The heal cues name this skeleton and the bubble below by the same strings.
   */
  NanSpine: Skeleton | null = null;
  NanTalk: Node | null = null;
  /** Counts the rounds. */
  JinDu: Node | null = null;

  /**
   * The entries of story come first, so whatever is written after them replaces an entry of the
   * same name as a whole, without merging the lists.
   */
  protected readonly rules: DuelRules = {
    ...story,
    holds: 'reply',
    keepsHearts: true,
    won: 'overGame',
    hero: { talks: 'daiji_sh', rests: 'daiji' },
    pause: { right: 1.5, wrong: 0.7 },
    heard: [{ round: 6, frees: ['手机待机'] }],
    right: [
      {
        sounds: { '23_27_Dian': 1 },
        show: ['dian_hanzi'],
        plays: { dian_hanzi: { once: 'newAnimation' }, npcSpine: 'leipi' },
      },
      { after: 0.6, plays: { npcSpine: 'daiji' } },
    ],
    wrong: [
      { sounds: { '23_27_Dian': 1 }, show: ['dian_nv'], plays: { dian_nv: { once: 'newAnimation' }, mainSpine: 'dian' } },
      { after: 0.6, plays: { mainSpine: 'daiji' } },
    ],
    revive: [
      {
        hide: ['失败男主手'],
        show: ['NvZhu_Bar', 'HanZi_Bar'],
        plays: { mainSpine: 'daiji', NanSpine: 'daiji', npcSpine: 'daiji' },
        place: { 凳子3: { x: 0, y: -86.596 } },
      },
    ],
    words: this.deeds,
  };

  override startGame(): void {
    // Progress counts from 0 and the label from 1: progress 0 shows "1".
    const count = this.JinDu?.findComponent(Label);
    if (count) count.text = `${this.levelPre.progress + 1}`;
    super.startGame();
  }

  /** No wrong reply counts. */
  protected override judge(isRight: boolean, suffix: string): void {
    if (!isRight) this.wrongNum -= 1;
    super.judge(isRight, suffix);
  }

  override rightAnim(): void {
    super.rightAnim();
    this.HealthBar('HanZi_Bar');
  }

  override wrongAnim(suffix: string): void {
    super.wrongAnim(suffix);
    this.HealthBar('NvZhu_Bar');
  }

  /**
   * Takes a step off unless told otherwise. Seven steps of 0.143 make 1.001, just enough for a bar
   * that starts at 1. A bar that isn't found is passed over.
   */
  private HealthBar(name: string, by = -STEP): void {
    const bar = this.gN(name)?.findComponent(ProgressBar);
    if (bar) bar.progress += by;
  }

  override updateGame(suffix: string): void {
    if (this.levelPre.progress === HELPED) void this.HuiXue(suffix);
    else super.updateGame(suffix);
  }

  private async HuiXue(suffix: string): Promise<void> {
    // The bar grows only after the whole list has played, and the next round waits for both.
    await perform(this, heal, HELPED);
    this.HealthBar('HanZi_Bar', STEP);
    await this.wait(0.3);
    // The duel may have ended during the waits, and then no further round may start.
    if (!this.isOver) super.updateGame(suffix);
  }

  protected override revive(): void {
    this.HealthBar('NvZhu_Bar', STEP);
    super.revive();
  }
}

register({ Level_23_27 });
