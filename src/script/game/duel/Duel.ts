import { Component, Figure, Node, type Skeleton } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { perform } from './cues';
import type { DuelLevel } from './DuelLevel';
import { replyOf, type AnswerOption } from './DuelReply';
import { GAME_STATE_ENUM, type Cue, type DuelRules } from './DuelRules';
import { LevelScript } from '../script/LevelScript';
import { move, type Motion } from '../script/pose';
import { answer } from '../script/rules';
import { clipLength, playLevelClip } from '../speech/sounds';
import { playLine } from '../speech/speech';

/** Seconds in which a second tap on a reply does not cut it short. */
const QUICK_FINGER = 0.5;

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

  private lastClip = '';
  /** Ends the reply that is heard. */
  private cutReply: (() => void) | null = null;

  protected abstract readonly rules: DuelRules;

  get levelPre(): DuelLevel {
    return this.level;
  }

  protected get answers(): AnswerOption[][] {
    return this.levelPre.interJson?.answer ?? [];
  }

  /** Wrong replies that lose the level; without such a number none do. */
  private get hearts(): number {
    return this.levelPre.interJson?.wrongNum ?? Infinity;
  }

  protected lineOf(round: number): string {
    return [this.levelPre.interJson?.questions?.[round] ?? ''].flat()[0] as string;
  }

  override start(): void {
    // Speech tells something, too.
    if (this.rules.clearsLine) this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.clearLine);
    super.start();
    this.levelPre.node.on('touch-start', this.hurry, this);
    this.countLeft();
  }

  protected clearLine(): void {
    if (this.npcTalk) this.npcTalk.active = false;
  }

  protected override finish(payload: string): void {
    const reply = replyOf(payload);
    if (reply) {
      this.isSelect = true;
      this.levelPre.hidePanel();
      this.checkAnswer(reply.round, reply.n - 1);
    } else if (payload === 'initGame') {
      this.cue('opening');
      if (this.rules.opensAfter) this.scheduleOnce(() => this.initGame(), this.rules.opensAfter);
      else this.initGame();
    } else if (payload === 'reviveGame' && this.rules.revive) {
      this.revive();
    } else {
      answer(this.rules.words ?? [], this, payload, null);
    }
  }

  initGame(): void {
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
    this.countLeft();
    this.isSelect = false;
    this.gengxinxuanze = false;
    this.levelPre.enableTouches(true);
    void this.speak(this.lineOf(progress), String(progress + 1));
    if (this.npcSpine) this.play('npcSpine', this.rules.npcTalks ?? 'shuohua');
    this.talkAnim();
  }

  private countLeft(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_GOAL, this.answers.length - this.levelPre.progress);
  }

  private async speak(line: string, clip: string): Promise<void> {
    const seconds = await this.sayLine(line, clip);
    if (this.isSelect) this.endLine();
    else if (this.rules.asksAtOnce) this.npcTalkEnd();
    else if (!this.gengxinxuanze) this.scheduleOnce(this.lineOver, seconds);
  }

  /** Resolves to the line's length once it is heard. */
  protected async sayLine(text: string, clip: string): Promise<number> {
    this.showLine(this.npcTalk, text);
    this.NpcAudioId = await playLevelClip({ resUrl: clip });
    return clipLength(this.NpcAudioId);
  }

  /** The opponent has begun to speak. */
  talkAnim(): void {
    this.cue('line');
  }

  private readonly lineOver = () => this.lineHeard();

  protected lineHeard(): void {
    this.npcTalkEnd();
  }

  /** Whoever has read a line need not hear it out. */
  private hurry(): void {
    if (!this.gengxinxuanze) this.npcTalkEnd();
    else this.cutReply?.();
  }

  /** The replies come out, once a round. */
  npcTalkEnd(): void {
    if (this.gengxinxuanze || this.levelPre.ending.hasBegun) return;
    this.gengxinxuanze = true;
    this.unschedule(this.lineOver);
    if (!this.rules.asksAtOnce) this.endLine();
    // A word of the level may have taken the bubble away.
    this.showLine(this.npcTalk, this.lineOf(this.levelPre.progress));
    this.updateOption();
    if (this.npcSpine) this.play('npcSpine', 'daiji');
    this.levelPre.enableTouches(true);
    this.cue('asking');
  }

  protected endLine(): void {
    if (this.NpcAudioId !== undefined) AudioManager.stopAudio(this.NpcAudioId);
  }

  updateOption(): void {
    const options = this.answers[this.levelPre.progress] ?? [];
    // In some rounds the picture waits for a touch, not for words.
    if (options.length > 0) void this.levelPre.ask(options.map(([option]) => option));
  }

  checkAnswer(question: number, index: number): void {
    const option = this.answers[question]?.[index];
    if (!option) return;
    const [words, isTrue, clip, spoken] = option;
    const isRight = isTrue || this.isHelped(question);
    this.endLine();
    if (this.rules.holdsReply) {
      this.levelPre.enableTouches(false);
      if (question === 0) this.levelPre.clearTipInfo();
    }
    void this.reply(spoken || words, isRight, question, clip);
    this.play('mainSpine', this.rules.heroTalks ?? 'shuohua');
    this.cue('reply');
    if (this.rules.chimes && isRight && clip === '1') void playLine({ resUrl: 'xuandui' });
  }

  /** A play switch makes every reply right. */
  protected isHelped(_round: number): boolean {
    return false;
  }

  protected async reply(text: string, isRight: boolean, question: number, clip: string): Promise<void> {
    const seconds = await this.sayReply(text, `${question + 1}${clip}`);
    const pause = this.getDelayTime(isRight);
    await this.hear(seconds);
    this.judge(isRight, clip);
    await this.wait(pause);
    this.updateGame();
  }

  private async hear(seconds: number): Promise<void> {
    const glance = Math.min(seconds, QUICK_FINGER);
    await this.wait(glance);
    await new Promise<void>((resolve) => {
      this.cutReply = resolve;
      this.scheduleOnce(resolve, seconds - glance);
    });
    this.cutReply = null;
    if (this.MainAudioId !== undefined) AudioManager.stopAudio(this.MainAudioId);
  }

  protected async sayReply(text: string, clip: string): Promise<number> {
    this.showLine(this.mainTalk, text);
    this.MainAudioId = await playLevelClip({ resUrl: clip });
    return clipLength(this.MainAudioId);
  }

  protected judge(isRight: boolean, clip: string): void {
    this.lastClip = clip;
    if (!isRight) this.wrongNum += 1;
    this.levelPre.progress += 1;
    this.updateGameState();
    if (this.rules.holdsReply) this.levelPre.enableTouches(true);
    this.closeBubbles();
    if (isRight) {
      this.rightAnim();
      return;
    }
    if (!this.rules.keepsHearts) this.subHp();
    this.tellRight(this.levelPre.progress - 1);
    this.wrongAnim(clip);
  }

  private closeBubbles(): void {
    for (const bubble of [this.mainTalk, this.npcTalk]) if (bubble) bubble.active = false;
  }

  /** Whoever was wrong learns what would have been right. */
  private tellRight(round: number): void {
    const right = this.answers[round]?.find(([, isRight]) => isRight);
    if (right) this.levelPre.remark(`刚才该选「${right[0]}」`);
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

  wrongAnim(_clip: string): void {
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

  updateGame(): void {
    // Something in the picture may have ended the level meanwhile.
    if (this.levelPre.ending.hasBegun) return;
    if (this.gameState === GAME_STATE_ENUM.WIN) this.end('winGame', true);
    else if (this.gameState === GAME_STATE_ENUM.FAIL) this.end(this.rules.lostBy?.[this.lastClip] ?? 'overGame', false);
    else {
      this.resetAnim();
      this.startGame();
    }
  }

  /** Nothing of the round is in the way of the last scene, and the countdown does not go on. */
  override end(list: string, isWin: boolean): void {
    this.closeBubbles();
    this.levelPre.hidePanel();
    EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
    this.levelPre.runEnding(list, isWin, this.node);
  }

  /** Hearts go from the last one on. */
  subHp(): void {
    const left = this.hearts - this.wrongNum;
    this.hpNode?.children.forEach((heart, i) => Tools.setSpriteState(heart, i < left ? 0 : 1));
  }

  /** The lost round is asked again, with one wrong reply forgiven. */
  protected revive(): void {
    this.levelPre.progress = Math.max(0, this.levelPre.progress - 1);
    this.wrongNum = Math.max(0, this.wrongNum - 1);
    this.subHp();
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
    figure.node.active = true;
    figure.speed = 1;
    move(figure, motion);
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
