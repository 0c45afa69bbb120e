import { Component, type Node, type Prefab } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';
import { LevelBase } from '../LevelBase';
import type { ArmAniInfo, FinishPayload, SayInfo, SubtitleInfo, TalkInfo } from '../LvJson';
import { answer, type Reply } from '../script/rules';
import { PictureView } from '../picture/PictureView';
import { runArmAni, sayInBubble, Voice } from '../speech/speech';
import { StateSet } from './StateSet';

/** The lists of the data that end a story, and whether it is won then. */
const ENDS: Readonly<Record<string, boolean>> = { winGameAni: true, winGame: true, overGameAni: false, overGame: false };

/** A level that is decided by the set of story states that were reached. */
export abstract class StoryLevel extends LevelBase {
  viewBg!: Node;
  maskNode!: Node;
  tipNode: Node | null = null;

  protected readonly states = new StateSet();
  /** Speaks the bubbles. */
  protected readonly voice = new Voice();

  /** What the words of finish payloads do, in the order in which they are tested. */
  protected abstract readonly payloads: readonly Reply[];

  /** A line in the subtitle bar; resolves to the seconds that it takes. */
  abstract sayLine(payload: SubtitleInfo): Promise<number>;
  abstract setLvItemClick(node: Node, isClick: boolean): void;
  abstract updateIsWin(): void;
  /** Wins if all is done; otherwise the level goes on. */
  abstract updateWin(): void;

  /** The state set. Level scripts read it, cut it and replace it. */
  get finishStateArr(): string[] {
    return this.states.names;
  }
  set finishStateArr(names: string[]) {
    this.states.names = names;
  }

  /** Whoever begins to end the story decides, the data too. */
  override runList(name: string, node?: Node | null): boolean {
    if (name in ENDS && !this.ending.mayPlay(name, ENDS[name]!)) return true;
    return super.runList(name, node);
  }

  protected override askForWin(list: string): void {
    // Where no states are wanted, the list itself has decided.
    if (list && !this.interJson?.winStates?.length) this.runEnding(list, true);
    else this.updateWin();
  }

  protected showPicture(prefab: Prefab): void {
    this.picture = new PictureView(prefab, this.maskNode);
    this.picture.fit();
  }

  finishTween(payload: FinishPayload, sender: Component | null): void {
    if (typeof payload === 'string') {
      answer(this.payloads, payload, sender);
      return;
    }
    if (payload.str) void this.sayLine(payload);
    // Beside a subtitle the bubble has a voice of its own: both are heard.
    if (payload.sayInfo) void sayInBubble(this, payload.sayInfo, payload.isShow, payload.str ? undefined : this.voice);
  }

  /** Rows that all story levels share. */
  protected readonly stateRows: readonly Reply[] = [
    { on: 'addState_', do: ({ rest: state }) => void this.addHaveStates([state]) },
    { on: 'removeState_', do: ({ rest: state }) => void this.removeStates([state]) },
  ];
  protected readonly clickRow: Reply = {
    on: 'setClick_',
    do: ({ rest: flag, sender }) => void (sender && this.setLvItemClick(sender.node, flag === 'true')),
  };
  /** Wrong moves: the first loses the level at zero, the second offers more. */
  protected readonly stepRows: readonly Reply[] = [
    {
      on: 'costStep',
      do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, -1, () => this.runEnding('overGameAni', false)),
    },
    { on: 'TcStep', do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, -1) },
  ];

  // The state set

  isHaveStates(states?: readonly string[] | null): boolean {
    return this.states.hasAll(states);
  }

  isHaveNoStates(states?: string | readonly string[] | null): boolean {
    return this.states.hasNone(states);
  }

  addHaveStates(states: readonly string[]): string[] {
    return this.states.add(states);
  }

  removeStates(states: readonly string[]): string[] {
    return this.states.remove(states);
  }

  getIsWin(): boolean {
    return this.states.equals(this.interJson?.winStates ?? []);
  }

  /** Something was reached that spoils the attempt. */
  getLose(): boolean {
    return this.states.hasAny(this.interJson?.loseStates);
  }

  /** The story has taken a detour. */
  getCharu(): boolean {
    return this.states.hasAny(this.interJson?.charuStates);
  }

  /** What is said at the end, by the states. */
  protected get closingTalk(): TalkInfo | undefined {
    const talks = this.interJson?.talkInfos ?? [];
    return talks.find((talk) => this.isHaveNoStates(talk.state) && this.isHaveStates(talk.haveSates));
  }

  // Speech

  sayNodeQipaoTween(line: SayInfo, keep = false): Promise<number | undefined> {
    return sayInBubble(this, line, keep, this.voice);
  }

  runArmAni(info: ArmAniInfo | undefined, animation: string, node?: Node | null): void {
    runArmAni(this, info, animation, node);
  }
}
