/*
 * Runs a checkpoint where visitors enter one by one, are introduced, get checked by the player's
 * choice and then leave. startGame brings one in, introduce speaks the line and opens the replies,
 * and checkAnswer hands over to check, which plays the cues, moves `progress` on and sends the
 * visitor off before updateGame continues. `progress` is the shared index into the visitors, their
 * answers, their checks and their starting looks, so these lists must keep the same order. The
 * first wrong check is remembered, because a revive resumes from it.
 */
import { register, tween, type Skeleton } from '#engine';
import type { AnswerOption } from '../duel/DuelReply';
import { GAME_STATE_ENUM, type Cue, type DuelRules } from '../duel/DuelRules';
import { perform } from '../duel/cues';
import { enter, Marks, rest, sendOut } from '../duel/Visitors';
import { pose, type Pose } from '../script/pose';
import { clipLength, playLevelClip } from '../speech/sounds';
import { Level_24_Base } from './Level_24_Base';

/** What whoever checks them says at the end. */
export const PASSED = '通过！玩得开心！';
export const ARRESTED = '没对上，跟保安走！';

/** How far somebody goes who leaves. */
const AWAY = 1000;
const STEELYARD = '秤';

/** As they come in. */
const untouched: readonly Pose[] = [
  { bones: { 痕迹: false } },
  { wears: { 打开脑壳: '正常' } },
  { bones: { 眨眼: false, 190: false, 盒尺打开: false } },
  { bones: { 去掉腹肌: false, 吸铁石: false }, wears: { 小臂: '小臂' } },
  { bones: { 剪掉刘海: true, 耳钉: false } },
  { bones: { 红盖头: true, 遮盖: false }, wears: { 身体: '身体' } },
];

/**
 * Builds a cue aimed at the `visitor` getter, so one table serves whoever stands there. Spreading
 * two `bones` results into one cue would keep only the second.
 */
const bones = (visitor: Readonly<Record<string, boolean>>): Cue => ({ bones: { visitor } });
const wears = (slot: string, attachment: string): Cue => ({ wears: { visitor: { [slot]: attachment } } });
/**
 * The arm alternates between two attachments and ends on 小臂, the one that `untouched` gives this
 * visitor.
 */
const lifts: readonly Cue[] = [
  wears('小臂', '哑铃小臂1'),
  { after: 0.5, ...wears('小臂', '哑铃小臂2') },
  { after: 0.5, ...wears('小臂', '哑铃小臂1') },
  { after: 0.5, ...wears('小臂', '哑铃小臂2') },
  { after: 0.5, ...wears('小臂', '小臂') },
];

/** What a check does to each visitor: the right one, and the wrong ones by their suffix. */
const checks: readonly { right?: readonly Cue[]; wrong?: Readonly<Record<string, readonly Cue[]>> }[] = [
  { right: [{ show: ['马桶搋'] }, { after: 2, hide: ['马桶搋'], ...bones({ 痕迹: true }) }] },
  { right: [wears('打开脑壳', '打开脑壳')] },
  {
    right: [
      { show: ['眼药水'], ...bones({ 眨眼: true }) },
      { after: 1, hide: ['眼药水'], ...bones({ 眨眼: false }) },
      { after: 0.5, ...bones({ 眨眼: true }) },
      { after: 0.5, ...bones({ 眨眼: false }) },
    ],
    wrong: { '.3': [bones({ 190: true, 盒尺打开: true }), { after: 1, ...bones({ 190: false, 盒尺打开: false }) }] },
  },
  { right: [bones({ 吸铁石: true })], wrong: { '.1': lifts, '.2': [bones({ 去掉腹肌: true })], '.3': lifts } },
  { right: [bones({ 剪掉刘海: false })], wrong: { '.2': [bones({ 耳钉: true })] } },
  {
    wrong: {
      '.1': [bones({ 红盖头: false })],
      '.2': [{ ...bones({ 遮盖: true }), ...wears('身体', '举手身体') }, { after: 1 }],
      '.3': [{ show: ['擦脸纸巾'] }, { after: 1, hide: ['擦脸纸巾'] }],
    },
  },
];

/** A checkpoint: six visitors are checked one after another, and a guard leads off whom a wrong check did not help. */
export class Level_24_3 extends Level_24_Base {
  /** Who comes, in order. */
  NodeAniArr: Skeleton[] = [];

  /** Somebody has still to come in. */
  private JinRu = true;
  /** Nobody was checked wrongly, */
  private IsOver = true;
  /** or this one first. */
  private overNum: number | null = null;
  /** Whoever came last. */
  private seen = 0;
  private readonly finishStateArr = new Marks();

  protected override readonly cards = { picture: 'img/框', width: 279, height: 275 };
  protected readonly rules: DuelRules = {
    pause: 0,
    clipsByText: true,
    npc: {},
    hero: {},
    revive: [{ show: [STEELYARD], hide: ['结束画面'], plays: { baoan: 'daiji' } }],
    words: [
      { is: 'startGame', do: () => this.startGame() },
      { is: '看资料', do: () => this.showRecord() },
      { is: 'yincangxuanxiang', do: () => this.putOff() },
      { is: 'updateIsWinGame', do: () => this.end(this.IsOver ? 'winGame' : 'overGame2', this.IsOver) },
    ],
  };

  /** For the checks. */
  get visitor(): Skeleton | null {
    // Null once `progress` has passed the last visitor, which keeps startGame from bringing in
    // anybody.
    return this.NodeAniArr[this.levelPre.progress] ?? null;
  }

  /**
   * Because `cards` is set, the base class deals them asynchronously and may still be loading
   * pictures when freshenUp runs.
   */
  override initGame(): void {
    super.initGame();
    this.freshenUp();
  }

  /**
   * Undoes what earlier checks changed on the visitors. It is needed after a revive as well as at
   * the start; a visitor without an entry stays as it is.
   */
  private freshenUp(): void {
    this.NodeAniArr.forEach((person, i) => pose(person, untouched[i] ?? {}));
  }

  /** What is known of whoever stands here. */
  private showRecord(): void {
    this.gN('信息文件夹1')?.children.forEach((node, i) => (node.active = i === this.levelPre.progress));
  }

  /** The player does something else than reply. */
  private putOff(): void {
    this.pauseTime();
    this.levelPre.hidePanel();
  }

  /**
   * Once introduce has cleared JinRu, a further call leaves the present visitor alone until check
   * sets the flag again.
   */
  override startGame(): void {
    const { progress } = this.levelPre;
    console.log(`当前第${progress}题`);
    this.touches(false);
    if (!this.JinRu || !this.visitor) return;
    this.seen = progress;
    enter(this.visitor, () => void this.introduce());
  }

  private async introduce(): Promise<void> {
    this.JinRu = false;
    const steelyard = this.item(STEELYARD);
    // The steelyard reacts only while the last visitor is here: with six questions, at `progress`
    // 5.
    if (steelyard) steelyard.isClick = this.levelPre.progress === this.answers.length - 1;
    await this.tellLine(this.linesOf(this.levelPre.progress)[0] ?? '');
    if (!this.isOver) this.npcTalkEnd();
  }

  /** In the subtitle bar, until it was heard. */
  private async tellLine(str: string): Promise<void> {
    // The inner await yields the line's length in seconds, and the outer one waits that long.
    await this.wait(await this.levelPre.showTipInfo({ str, audio: { resUrl: str, value: 1 } }));
  }

  override npcTalkEnd(): void {
    this.updateOption();
    this.touches(true);
    rest(this.NodeAniArr);
  }

  /**
   * Replaces the inherited handling entirely. Touches are locked before the check starts, so a
   * second choice can't run alongside it; an unknown option returns earlier and leaves them open.
   */
  override checkAnswer(question: number, index: number): void {
    const option = this.answers[question]?.[index];
    if (!option) return;
    this.touches(false);
    void this.check(question, option);
    this.run('信息文件夹2');
  }

  /**
   * Takes one visitor from the choice to the exit. The variant, such as '.3', picks the cues for a
   * wrong check; a combination without an entry passes undefined to perform and goes on to the
   * spoken reply.
   */
  private async check(question: number, [, isRight, variant, reply]: AnswerOption): Promise<void> {
    if (isRight) this.mark(true);
    this.finishStateArr.mark(question, isRight);
    const { right, wrong } = checks[question] ?? {};
    await perform(this, isRight ? right : wrong?.[variant], question);
    if (reply) await this.hearOut(reply);
    // The level may have ended during the waits above, and then neither the marks for a revive nor
    // `progress` may change any more.
    if (this.isOver) return;
    if (this.npcTalk) this.npcTalk.active = false;
    if (!isRight) this.blame(question);
    // Must come before `progress` moves on, since the getter would then return the next visitor.
    this.visitor?.play('daiji');
    this.levelPre.progress += 1;
    this.updateGameState();
    this.JinRu = true;
    // `progress` already points to the next visitor, so the one leaving is at `progress - 1`.
    // After question 5 of six it is 6, equal to the number of questions, and that visitor passes
    // even if checked wrongly.
    const { progress } = this.levelPre;
    // The last one may always go.
    if (isRight || progress === this.answers.length) await this.letPass(this.NodeAniArr[progress - 1]);
    else await this.leadOff(this.NodeAniArr[progress - 1]);
    if (!this.isOver) this.updateGame(variant);
  }

  private async hearOut(reply: string): Promise<void> {
    this.showLine(this.npcTalk, reply);
    this.NpcAudioId = await playLevelClip({ resUrl: reply });
    // Skeletons name their talking clip differently; the first name found is played, and one with
    // neither keeps its current clip.
    const talk = ['shuohua', 'daiji_sh'].find((name) => this.visitor?.data?.animations.has(name));
    if (talk) this.visitor?.play(talk);
    await this.wait(clipLength(this.NpcAudioId));
  }

  /**
   * Only the first mistake sets overNum: after errors at 2 and 4 it stays 2.
   */
  private blame(question: number): void {
    this.IsOver = false;
    if (this.overNum !== null) return;
    this.overNum = question;
    console.log('错误位置', question);
  }

  private async letPass(person: Skeleton | undefined): Promise<void> {
    await this.tellLine(PASSED);
    if (person) tween(person.node).by(1, { x: AWAY }).start();
    // Lasts as long as the walk, so the next visitor does not enter before this one has gone.
    await this.wait(1);
  }

  private async leadOff(person: Skeleton | undefined): Promise<void> {
    await this.tellLine(ARRESTED);
    const guard = this.gN('baoan');
    // The guard needs 1 second to arrive and pauses for 0.2, so the visitor's delay of 1.2 makes
    // both leave together. Their walk takes another second, which gives the wait of 2.2.
    if (guard) tween(guard).to(1, { x: 150 }).delay(0.2).by(1, { x: -AWAY }).start();
    if (person) tween(person.node).delay(1.2).by(1, { x: -AWAY }).start();
    await this.wait(2.2);
  }

  /** All were checked: what is still to be done takes its time. */
  override updateGame(suffix: string): void {
    if (this.gameState === GAME_STATE_ENUM.WIN) this.pauseTime();
    super.updateGame(suffix);
  }

  /** Replies alone never win. */
  protected override wonList(): string {
    return this.finishStateArr.hasAll(['-6']) ? 'overGame1' : 'overGame2';
  }

  override end(list: string, isWin: boolean): void {
    super.end(list, isWin);
    this.finishStateArr.lookBack(this.levelPre);
  }

  /** It goes on with the first one who was checked wrongly. */
  protected override revive(): void {
    // Without a mistake, as when the level is lost otherwise, it resumes with the visitor who came
    // in last. overNum must be read here, before it is cleared below.
    this.levelPre.progress = this.overNum ?? this.seen;
    this.finishStateArr.forgetFrom(this.levelPre.progress);
    this.cue('revive');
    rest(this.NodeAniArr);
    sendOut(this.NodeAniArr, this.gN('baoan'));
    // Has to be set before startGame, which would otherwise return without letting the visitor in.
    this.JinRu = true;
    this.overNum = null;
    this.IsOver = true;
    this.freshenUp();
    this.startGame();
    this.startTime();
  }
}

register({ Level_24_3 });
