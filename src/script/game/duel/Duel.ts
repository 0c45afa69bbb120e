import { clamp, Component, Figure, Node, type Skeleton } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { perform } from './cues';
import type { DuelLevel } from './DuelLevel';
import { replyOf, type AnswerOption } from './DuelReply';
import { GAME_STATE_ENUM, type Cue, type DuelRules } from './DuelRules';
import { LevelScript } from '../script/LevelScript';
import { move, type Motion } from '../script/pose';
import { answer } from '../script/rules';
import { clipLength, playLevelClip } from '../speech/sounds';

const npc = { talks: 'shuohua', rests: 'daiji' };
const hero = { talks: 'shuohua' };

/**
 * A spoken duel. Round by round an opponent says a line, the player picks a reply, the hero speaks it and the picture
 * reacts. It sits in the level's picture; a record tells what is special about a level.
 */
export abstract class Duel extends LevelScript<DuelLevel> {
  mainSpine: Skeleton | null = null;
  npcSpine: Skeleton | null = null;
  /** The bubbles of both. */
  mainTalk: Node | null = null;
  npcTalk: Node | null = null;
  /** A row of hearts. */
  hpNode: Node | null = null;

  wrongNum = 0;
  gameState = GAME_STATE_ENUM.RUNNING;
  NpcAudioId: number | undefined;
  MainAudioId: number | undefined;
  /** The player has picked a reply in this round. */
  isSelect = false;
  /** No line is there to be cut short: the replies are out, or no round has begun. */
  gengxinxuanze = true;

  protected abstract readonly rules: DuelRules;

  get levelPre(): DuelLevel {
    return this.level;
  }

  protected get answers(): AnswerOption[][] {
    return this.levelPre.interJson?.answer ?? [];
  }

  /** Something has ended the level. */
  protected get isOver(): boolean {
    return this.levelPre.ending.hasBegun;
  }

  /** Wrong replies that lose the level; without such a number none do. */
  protected get hearts(): number {
    return this.levelPre.interJson?.wrongNum ?? Infinity;
  }

  /** What is said in a round, by one or by two in turn. */
  protected linesOf(round: number): readonly string[] {
    return [this.levelPre.interJson?.questions?.[round] ?? ''].flat() as string[];
  }

  override start(): void {
    // Speech tells something, too.
    if (this.rules.clearsLine) this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.clearLine);
    if (this.rules.skips) this.levelPre.node.on('touch-start', this.npcTalkEnd, this);
    const { tipLabNode } = this.levelPre;
    if (this.rules.raisesBar && tipLabNode) tipLabNode.y += 100;
    super.start();
  }

  private clearLine(): void {
    if (this.npcTalk) this.npcTalk.active = false;
  }

  /** The controller has acted on the payload before. */
  protected override finish(payload: string): void {
    const reply = replyOf(payload);
    if (reply) {
      this.isSelect = true;
      this.checkAnswer(reply.round, reply.n - 1);
    } else if (payload === 'initGame') {
      this.cue('opening');
      if (this.rules.opensAfter) this.scheduleOnce(() => this.initGame(), this.rules.opensAfter);
      else this.initGame();
    } else if (payload === 'reviveGame' && this.rules.revive) {
      this.revive();
    } else {
      answer(this.rules.words ?? [], payload, null);
    }
  }

  initGame(): void {
    this.levelPre.progress += this.rules.countsFrom ?? 0;
    this.levelPre.picture?.fit();
    this.levelPre.content.active = false;
    this.randomOrder();
    this.startGame();
  }

  /** The right reply may be on any button. The level's data are a copy of its own. */
  randomOrder(): void {
    for (const options of this.answers) Tools.aginSortArr(options);
  }

  // A round

  startGame(): void {
    const { progress } = this.levelPre;
    console.log(`当前第${progress}题`);
    this.isSelect = false;
    this.gengxinxuanze = false;
    this.unschedule(this.lineOver);
    this.touches(this.rules.skips === true);
    this.motion('npcSpine', (this.rules.npc ?? npc).talks);
    this.talkAnim();
    void this.speak();
  }

  /** The opponent is about to speak. */
  talkAnim(): void {
    this.cue('line');
  }

  private async speak(): Promise<void> {
    const round = this.levelPre.progress;
    const [line = ''] = this.linesOf(round);
    const seconds = await this.sayLine(line, this.rules.clipsByText ? line : `${this.roundName(round)}`);
    if (round !== this.levelPre.progress) return;
    this.cue('heard');
    // A touch has brought the replies before the line was heard.
    if (this.gengxinxuanze) return;
    if (this.rules.asksAtOnce) this.npcTalkEnd();
    else this.scheduleOnce(this.lineOver, seconds);
  }

  /** What a round's clips are named by. */
  protected roundName(round: number): number {
    return round + 1 - (this.rules.countsFrom ?? 0);
  }

  /** Resolves to the line's length once it is heard. */
  protected async sayLine(text: string, clip: string): Promise<number> {
    this.showLine(this.npcTalk, text);
    this.NpcAudioId = await playLevelClip({ resUrl: clip });
    return clipLength(this.NpcAudioId);
  }

  protected readonly lineOver = () => this.lineHeard();

  protected lineHeard(): void {
    this.npcTalkEnd();
  }

  /** The replies come out, once a round. */
  npcTalkEnd(): void {
    if (this.gengxinxuanze || this.isOver) return;
    this.gengxinxuanze = true;
    this.unschedule(this.lineOver);
    this.updateOption();
    if (this.rules.skips) {
      this.endLine();
      // A word of the level may have taken the bubble away.
      this.showLine(this.npcTalk, this.linesOf(this.levelPre.progress)[0] ?? '');
    }
    this.motion('npcSpine', (this.rules.npc ?? npc).rests);
    this.touches(true);
    this.cue('asking');
  }

  protected endLine(): void {
    if (this.NpcAudioId !== undefined) AudioManager.stopAudio(this.NpcAudioId);
  }

  updateOption(): void {
    void this.levelPre.ask((this.answers[this.levelPre.progress] ?? []).map(([option]) => option));
  }

  checkAnswer(question: number, index: number): void {
    const option = this.answers[question]?.[index];
    if (!option) return;
    const { rules } = this;
    const [words, isTrue, suffix, spoken] = option;
    const isRight = isTrue || this.isHelped(question);
    const text = spoken || words;
    this.endLine();
    if (rules.holds) this.touches(false);
    if (rules.endsOpening && question === 0) this.levelPre.clearTipInfo();
    this.motion('mainSpine', (rules.hero ?? hero).talks);
    this.cue('reply');
    if (isRight && (rules.chimes === 'always' || (rules.chimes && suffix === '1'))) void playLevelClip({ resUrl: 'xuandui' });
    void this.reply(text, rules.clipsByText ? text : `${this.roundName(question)}${suffix}`, isRight, suffix);
  }

  /** A play switch makes every reply right. */
  protected isHelped(_round: number): boolean {
    return false;
  }

  /** Once something has ended the level, a reply counts no more. */
  protected async reply(text: string, clip: string, isRight: boolean, suffix: string): Promise<void> {
    const seconds = await this.sayReply(text, clip);
    const pause = this.getDelayTime(isRight);
    await this.wait(seconds);
    if (this.isOver) return;
    this.judge(isRight, suffix);
    await this.wait(pause);
    const isLost = !isRight && this.rules.lostBy;
    if (!isLost && !this.isOver) this.updateGame(suffix);
  }

  /** Resolves to the reply's length once it is heard. */
  protected async sayReply(text: string, clip: string): Promise<number> {
    this.showLine(this.mainTalk, text);
    this.MainAudioId = await playLevelClip({ resUrl: clip });
    return clipLength(this.MainAudioId);
  }

  protected judge(isRight: boolean, suffix: string): void {
    const { rules } = this;
    this.motion('mainSpine', rules.hero?.rests);
    if (!isRight) this.wrongNum += 1;
    this.levelPre.progress += 1;
    this.updateGameState();
    if (rules.holds === 'reply') this.touches(true);
    this.closeBubbles();
    if (isRight) {
      this.rightAnim();
      return;
    }
    if (rules.lostBy) this.end(rules.lostBy[suffix] ?? this.lostList(suffix), false);
    if (!rules.keepsHearts) this.subHp();
    this.wrongAnim(suffix);
  }

  protected closeBubbles(): void {
    for (const bubble of [this.mainTalk, this.npcTalk]) if (bubble) bubble.active = false;
  }

  /** Asked before the round is counted. */
  getDelayTime(isRight: boolean): number {
    const { pause } = this.rules;
    if (typeof pause === 'number') return pause;
    return pause.rounds?.[this.levelPre.progress] ?? (isRight ? pause.right : pause.wrong);
  }

  rightAnim(): void {
    this.cue('right', 1);
  }

  wrongAnim(_suffix: string): void {
    this.cue('wrong', 1);
  }

  resetAnim(): void {
    this.cue('rest');
  }

  /** Losing comes first. */
  updateGameState(): void {
    if (this.wrongNum >= this.hearts) this.gameState = GAME_STATE_ENUM.FAIL;
    else if (this.levelPre.progress >= this.answers.length) this.gameState = GAME_STATE_ENUM.WIN;
    else this.gameState = GAME_STATE_ENUM.RUNNING;
  }

  /** `suffix` is that of the last reply's clip. */
  updateGame(suffix: string): void {
    if (this.gameState === GAME_STATE_ENUM.WIN) this.end(this.wonList(suffix), true);
    else if (this.gameState === GAME_STATE_ENUM.FAIL) this.end(this.lostList(suffix), false);
    else {
      this.resetAnim();
      this.startGame();
    }
  }

  protected wonList(_suffix: string): string {
    return this.rules.won ?? 'winGame';
  }

  protected lostList(_suffix: string): string {
    return this.rules.lost ?? 'overGame';
  }

  /** Nothing of the round is in the way of the last scene, in which the data may still ask for a deed that decides. */
  override end(list: string, isWin: boolean): void {
    this.closeBubbles();
    const goesOn = !this.isOver && !this.levelPre.decides(list) && this.levelPre.runList(list, this.node);
    if (!goesOn) super.end(list, isWin);
  }

  /** Hearts go from the last one on, and none comes back. */
  subHp(): void {
    const heart = this.hpNode?.children[this.hearts - this.wrongNum];
    if (heart) Tools.setSpriteState(heart, 1);
  }

  /** The lost round is asked again, with one wrong reply forgiven. What ended the last one may have counted it twice. */
  protected revive(): void {
    this.levelPre.progress = clamp(this.levelPre.progress - 1, 0, this.answers.length - 1);
    this.wrongNum -= 1;
    this.cue('revive');
    this.resetAnim();
    this.startGame();
  }

  // The stage

  /** A field of the class, or a thing of the picture. */
  override gN(name: string): Node | null {
    const field = (this as unknown as Record<string, unknown>)[name];
    if (field instanceof Component) return field.node;
    return field instanceof Node ? field : super.gN(name);
  }

  figure(name: string): Figure | null {
    return this.gN(name)?.findComponent(Figure) ?? null;
  }

  override play(name: string, motion: Motion): void {
    const figure = this.figure(name);
    if (!figure) return;
    figure.speed = 1;
    move(figure, motion);
  }

  /** Some duels have nobody there. */
  private motion(who: 'mainSpine' | 'npcSpine', motion: Motion | undefined): void {
    if (this[who] && motion) this.play(who, motion);
  }

  /** `ago` tells how many rounds back the one is that the cues are about. */
  protected cue(moment: Moment, ago = 0): void {
    void perform(this, this.rules[moment], this.levelPre.progress - ago);
  }

  showLine(bubble: Node | null, text: string): void {
    if (!bubble) return;
    bubble.active = true;
    this.levelPre.itemOn(bubble).setLabString(text);
  }
}

type Moment = {
  [K in keyof DuelRules]-?: NonNullable<DuelRules[K]> extends readonly Cue[] ? K : never;
}[keyof DuelRules];
