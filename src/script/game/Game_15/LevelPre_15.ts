/*
 * Runs a story level whose play arrives as text payloads. init puts up the picture, ties each
 * entry of itemInfos to a node and then lets the picture listen. From there the payload rows
 * switch items, move the score or ask for a judgement. The judging methods all read getIsWin and
 * hand the outcome to runEnding; they differ in when they judge and in what a level not yet won
 * means. Spoken lines go through one SubtitleBar, which can itself lead to a judgement.
 */
import { Label, register, tween, type Component, type Node, type Prefab } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';
import type { LvJson, SubtitleInfo } from '../LvJson';
import type { Reply } from '../script/rules';
import { playLine, SubtitleBar } from '../speech/speech';
import { StoryLevel } from '../story/StoryLevel';
import { LvItem_15, type ItemInfo_15 } from './LvItem_15';

/** Seconds for which a closing line stands that no clip speaks. */
const SILENT_TALK = 3;

type LvJson_15 = LvJson & { itemInfos?: ItemInfo_15[] };

/** The controller of mode 15: a story decided by its states, with items to drag and tap. */
export class LevelPre_15 extends StoryLevel {
  sTitleLab: Label | null = null;
  /**
   * Change it through setScore, which also redraws the title; a bare assignment leaves the old
   * number on the screen.
   */
  cur_score = 0;
  isWin = false;

  /**
   * With declare the type is narrowed without creating a second field, so no initialiser here can
   * overwrite what the base class holds.
   */
  declare interJson: LvJson_15 | null;

  init(prefab: Prefab): void {
    if (this.interJson?.sTitle && this.sTitleLab) {
      this.sTitleLab.node.active = true;
      this.showScore();
    }
    // The order matters: entries name nodes of the picture, so it must be up before initHuaItem
    // looks for them, and the items are set up before the picture listens.
    this.showPicture(prefab);
    this.initHuaItem();
    this.picture?.listen();
  }

  private initHuaItem(): void {
    for (const info of this.interJson?.itemInfos ?? []) {
      const node = this.getChildForName(info.node);
      // An entry whose node is not found is skipped, and the remaining entries are still tied.
      if (!node) continue;
      this.itemOn(node);
      // An item that the picture brings along takes the first entry; further entries get items of their own.
      const unbound = node.components.find((each) => each instanceof LvItem_15 && !each.config) as LvItem_15 | undefined;
      (unbound ?? node.addComponent(LvItem_15)).initItem(info, this);
    }
  }

  protected readonly payloads: readonly Reply[] = [
    ...this.stateRows,
    this.clickRow,
    {
      on: 'switchState',
      do: ({ rest: state, sender }) => this.switchState(state, sender),
      ends: ({ sender }) => !sender?.node.getComponent(LvItem_15),
    },
    { is: 'stopTime', do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME) },
    { on: 'pauseTime', do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME) },
    { is: 'overTalk', do: ({ sender }) => void (sender && this.overShowTalk(sender)) },
    { is: 'updateIsEnd', do: () => this.updateIsEnd() },
    { is: 'updateIsWin', do: () => this.updateIsWin() },
    { is: 'updateWin', do: () => this.updateWin() },
    { on: 'addScore_', do: ({ rest: score }) => this.setScore(this.cur_score + Number(score)) },
    { on: 'SzSTitle_', do: ({ rest: score }) => this.setScore(Number(score)) },
    ...this.stepRows,
  ];

  private switchState(argument: string, sender: Component | null): void {
    const item = sender?.node.getComponent(LvItem_15);
    // The first underscore is dropped and the rest read as a decimal number: '_2' and '2' both
    // give 2. A sender without an item gets a logged error and nothing changes.
    if (item) item.switchState(parseInt(argument.replace('_', ''), 10));
    else console.error(`${sender?.node.name}没有挂载脚本LvItem_15`);
  }

  private setScore(score: number): void {
    // The score given here is absolute. With cur_score at 3, 'addScore_2' passes 5, while
    // 'SzSTitle_2' passes 2.
    this.cur_score = score;
    this.showScore();
  }

  private showScore(): void {
    if (this.sTitleLab) this.sTitleLab.text = `${this.interJson?.sTitle ?? ''}${this.cur_score}`;
  }

  setLvItemClick(node: Node, isClick: boolean): void {
    const item = node.getComponent(LvItem_15);
    if (item) item.isClick = isClick;
    else console.log(`节点${node.name}上没有添加LvItem脚本`);
  }

  // The decision

  /** The final judgement. */
  updateIsWin(): void {
    const isWin = this.getIsWin();
    // This ends the level either way: a win not yet reached counts as lost. Use updateWin to ask
    // without that risk.
    this.runEnding(isWin ? 'winGameAni' : 'overGameAni', isWin);
  }

  updateWin(): void {
    // Not won yet means nothing happens, so this can be asked again after further steps.
    if (this.isWin || !this.getIsWin()) return;
    // The clock stops and the win is noted when no ending has begun; runEnding is called in both
    // cases.
    if (!this.ending.hasBegun) {
      EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
      this.isWin = true;
    }
    this.runEnding('winGameAni', true);
  }

  override revive(node: Node): void {
    // Left at true, the flag would make updateWin return at once after the revive.
    this.isWin = false;
    super.revive(node);
  }

  /** Judges once everything needed and something of the rest is reached. */
  private updateIsEnd(): void {
    // With mustStates 1 and 2 and optionalStates 5 and 6, reaching 1 and 2 still waits; 6 on top
    // of them brings the judgement, which may also be a loss.
    const { mustStates, optionalStates } = this.interJson ?? {};
    if (this.states.hasAll(mustStates) && this.states.hasAny(optionalStates)) this.updateIsWin();
  }

  /** A closing line in the sender's bubble; then the level ends. */
  async overShowTalk(sender: Component): Promise<void> {
    // closingTalk goes before the first entry of talkInfos; with neither, the bubble opens empty
    // and stands for SILENT_TALK seconds.
    const talk = this.closingTalk ?? this.interJson?.talkInfos?.[0];
    const bubble = sender.node;
    bubble.active = true;
    bubble.scale = 0;
    const label = bubble.findComponent(Label);
    if (label) label.text = talk?.info ?? '';
    tween(bubble).to(0.15, { scaleX: 1, scaleY: 1 }, 'backOut').start();
    const seconds = talk?.audio ? await playLine(talk.audio) : 0;
    // Not on the bubble, which may be hidden: the level still ends.
    await this.wait(seconds || SILENT_TALK);
    // Judged after the wait, so states reached while the line is spoken still count.
    const isWin = this.getIsWin();
    this.runEnding(isWin ? 'winGame' : 'overGame', isWin);
  }

  // Subtitles

  private readonly bar = new SubtitleBar(
    this,
    () => this.tipNode,
    {
      silence: 3,
      readsTime: false,
      fade: 0.5,
      mayStay: true,
      setting: 'follows',
      lineOver: () => this.interJson?.sayUpdateIsWin && this.updateIsWin(),
    },
    this.voice,
  );

  sayLine(line: SubtitleInfo): Promise<number> {
    return this.sayNodeTween(line);
  }

  sayNodeTween(line: SubtitleInfo): Promise<number> {
    return this.bar.say(line);
  }

  showTipNodeLab(text: string, seconds: number, line: SubtitleInfo = {}): void {
    this.bar.show(text, seconds, line);
  }
}

register({ LevelPre_15 });
