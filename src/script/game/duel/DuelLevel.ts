import { ClipPlayer, type Component, type Node, type Prefab } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { replyOf, replyWord, type DuelJson } from './DuelReply';
import { floatTip } from '../speech/FloatingTip';
import { LevelBase } from '../LevelBase';
import type { FinishPayload, SayInfo, SubtitleInfo } from '../LvJson';
import { answer, type Reply } from '../script/rules';
import { PictureView } from '../picture/PictureView';
import { sayInBubble, SubtitleBar, Voice, type BarStyle } from '../speech/speech';

const REMARK_SECONDS = 3;

/** The controller of spoken duels: offers the replies of each round and hands on the one that the player picks. */
export abstract class DuelLevel extends LevelBase {
  viewBg!: Node;
  maskNode!: Node;
  /** The panel with the replies. */
  content!: Node;
  /** The subtitle bar, and the template of floating tips. */
  tipLabNode: Node | null = null;
  /** A remark about the last answer, where the replies were. */
  remarkNode: Node | null = null;
  /** Counts the rounds, from 0 on. */
  progress = 0;

  declare interJson: DuelJson | null;

  /** A reply is waited for; only the first one counts. */
  protected isAsking = false;
  protected abstract readonly barStyle: BarStyle;
  private readonly voice = new Voice();
  private subtitles: SubtitleBar | null = null;
  private remarks: SubtitleBar | null = null;

  /** Puts on the panel what can be replied, and shows it. */
  abstract ask(options: readonly string[]): void | Promise<void>;
  abstract hidePanel(): void;

  init(prefab: Prefab): void {
    this.picture = new PictureView(prefab, this.maskNode);
    this.picture.fit();
  }

  // The replies

  clickA1(): void {
    this.pick(1);
  }

  clickA2(): void {
    this.pick(2);
  }

  clickA3(): void {
    this.pick(3);
  }

  protected pick(n: number): void {
    if (!this.isAsking) return;
    this.isAsking = false;
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, replyWord(this.progress, n));
  }

  protected playPanel(clip: string): void {
    this.content.getComponent(ClipPlayer)?.play(clip);
  }

  // Payloads

  finishTween(payload: FinishPayload, sender: Component | null): void {
    if (typeof payload === 'string') {
      answer(this.payloads, this, payload, sender);
      return;
    }
    if (payload.sayInfo) void this.sayNodeTween(payload.sayInfo, Boolean(payload.isShow));
    if (payload.str) void this.showTipInfo(payload);
  }

  private readonly payloads: readonly Reply[] = [
    { on: 'setQuestion', do: () => this.nextQuestion() },
    { on: 'ans', do: (_, { rest: numbers }) => this.answer(`ans${numbers}`) },
    { on: 'hidecontent', do: () => this.hidePanel() },
    { on: 'tip_', do: (_, { rest: text }) => this.showTipLab(text) },
  ];

  /** In duels that the data lead, their lists ask for each question. */
  private nextQuestion(): void {
    this.progress += 1;
    const questions = this.interJson?.questions ?? {};
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_GOAL, Object.keys(questions).length + 1 - this.progress);
    const options = questions[this.progress] ?? [];
    void this.ask([options].flat().map((option) => (typeof option === 'string' ? option : option[0])));
  }

  /** The data may have a list for each reply. */
  private answer(payload: string): void {
    const reply = replyOf(payload);
    if (!reply) return;
    this.hidePanel();
    if (reply.round === this.progress) this.runList(`ans${reply.round}_${reply.n}`, this.huaNode);
  }

  // Speech

  private get bar(): SubtitleBar {
    return (this.subtitles ??= new SubtitleBar(this, this.tipLabNode, this.barStyle, this.voice));
  }

  get lastAudio(): string | null {
    return this.voice.lastClip;
  }

  /** Resolves to the seconds that the line takes. */
  showTipInfo(line: SubtitleInfo): Promise<number> {
    return this.bar.say(line);
  }

  /** It leaves the place to the next replies. */
  remark(text: string): void {
    this.remarks ??= new SubtitleBar(this, this.remarkNode, this.barStyle);
    this.remarks.show(text, REMARK_SECONDS, {});
  }

  protected endRemark(): void {
    this.remarks?.hide();
  }

  /** Ends the subtitle line, in the bar and in the ear. */
  clearTipInfo(): void {
    if (this.tipLabNode) this.tipLabNode.active = false;
    AudioManager.stopAudioForName(this.lastAudio);
  }

  showTipLab(text: string): void {
    floatTip(this, this.tipLabNode, text);
  }

  sayNodeTween(line: SayInfo, keep = false): Promise<number | undefined> {
    return sayInBubble(this, line, keep);
  }
}
