import { ClipPlayer, type Component, type Node, type Prefab } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { replyOf, replyWord, type DuelJson } from './DuelReply';
import { floatTip } from '../speech/FloatingTip';
import { LevelBase } from '../LevelBase';
import type { FinishPayload, SayInfo, SubtitleInfo } from '../LvJson';
import { PictureView } from '../picture/PictureView';
import { answer, type Reply } from '../script/rules';
import { sayInBubble, Voice, type SubtitleBar } from '../speech/speech';

/** Steps that open the result screen. */
const ENDS = ['win', 'openWin', 'over'];

/** The controller of spoken duels: offers the replies of each round and hands on the one that the player picks. */
export abstract class DuelLevel extends LevelBase {
  viewBg!: Node;
  maskNode!: Node;
  /** The panel with the replies. */
  content!: Node;
  /** The subtitle bar, and the template of floating tips. */
  tipLabNode: Node | null = null;
  /** Counts the rounds, from 0 on. */
  progress = 0;

  declare interJson: DuelJson | null;

  /** A reply is waited for; only the first one counts. */
  protected isAsking = false;
  protected readonly voice = new Voice();

  /** Puts on the panel what can be replied, and shows it. */
  abstract ask(options: readonly string[]): void | Promise<void>;
  abstract hidePanel(): void;

  init(prefab: Prefab): void {
    this.picture = new PictureView(prefab, this.maskNode);
    this.picture.fit();
  }

  /** What the player does in the picture may end the duel in the middle of a line: nothing of it goes on then. */
  override runList(name: string, node?: Node | null): boolean {
    if (this.decides(name)) {
      this.ending.hasBegun = true;
      this.hidePanel();
      EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
    }
    return super.runList(name, node);
  }

  decides(list: string): boolean {
    return this.getInterTwForName(list)?.interTween?.some(({ type }) => ENDS.includes(type)) ?? false;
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
    if (this.isAsking) this.reply(n);
  }

  protected reply(n: number): void {
    this.isAsking = false;
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, replyWord(this.progress, n));
  }

  protected playPanel(clip: string): void {
    this.content.getComponent(ClipPlayer)?.play(clip);
  }

  // Payloads

  finishTween(payload: FinishPayload, sender: Component | null): void {
    if (typeof payload === 'string') {
      answer(this.payloads, payload, sender);
      return;
    }
    if (payload.sayInfo) void this.sayNodeTween(payload.sayInfo, Boolean(payload.isShow));
    if (payload.str) void this.showTipInfo(payload);
  }

  private readonly payloads: readonly Reply[] = [
    { on: 'setQuestion', do: () => this.nextQuestion(), ends: true },
    { on: 'ans', do: ({ payload }) => this.answer(payload), ends: true },
    { on: 'hidecontent', do: () => this.hidePanel(), ends: true },
    { on: 'tip_', do: ({ rest: text }) => this.showTipLab(text) },
  ];

  /** In duels that the data lead, their lists ask for each question. */
  private nextQuestion(): void {
    this.progress += 1;
    const options = this.interJson?.questions?.[this.progress] ?? [];
    void this.ask([options].flat().map((option) => (typeof option === 'string' ? option : option[0])));
  }

  /** The data may have a list for each reply. Even if it ends the duel, the reply is judged as well. */
  private answer(payload: string): void {
    this.hidePanel();
    const reply = replyOf(payload);
    if (reply?.round === this.progress) super.runList(`ans${reply.round}_${reply.n}`, this.huaNode);
  }

  // Speech

  protected abstract readonly bar: SubtitleBar;

  get lastAudio(): string | null {
    return this.voice.lastClip;
  }

  /** Resolves to the seconds that the line takes. */
  showTipInfo(line: SubtitleInfo): Promise<number> {
    return this.bar.say(line);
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
