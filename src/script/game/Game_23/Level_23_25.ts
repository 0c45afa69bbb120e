/*
 * Runs an interview in which up to four people come in one after another and answer three
 * questions each. startGame either lets the next one in or opens the next question; checkAnswer
 * starts ask, which shows the question, marks it, poses the person through react and ends in goOn.
 * From there it returns to startGame, or sendOff runs a list of the level for that person. A wrong
 * question is only noted, and the message updateIsWinGame turns the notes into a win or a loss.
 */
import { register, type Node, type Skeleton } from '#engine';
import { UIManager } from '#script/manager/UIManager';
import type { AnswerOption } from '../duel/DuelReply';
import type { DuelRules } from '../duel/DuelRules';
import { enter, Marks, rest, sendOut } from '../duel/Visitors';
import type { Motion } from '../script/pose';
import { clipLength, playLevelClip } from '../speech/sounds';
import { DeadlineDuel } from './DeadlineDuel';

/** Questions to each of those who come. */
const EACH = 3;
/**
 * Four people at three questions each. Progress counts from 0, so the last question is ALL - 1 =
 * 11.
 */
const ALL = 12;
/** Speaks with two voices. */
const THIRD = 2;
/**
 * Talking poses by place in NodeAniArr; introduce gives everyone his own, so a fifth person would
 * need a fifth entry.
 */
const talks = ['daiji_sh', 'daiji_sh', 'daiji_sh_nv', 'daiji_sh'] as const;
/** How the third one answers: by the reply's suffix, in his last round and before. */
const moods: Readonly<Record<string, readonly [pose: string, bubble: 'npcTalk' | 'npc2Talk']>>[] = [
  { '.1': ['nan_kan_sh', 'npcTalk'], '.2': ['daiji_sh_nan', 'npc2Talk'], '.3': ['daiji_sh_nv', 'npcTalk'] },
  { '.1': ['shengqi_sh_nan', 'npc2Talk'], '.2': ['daiji_sh_nv', 'npcTalk'], '.3': ['daiji_sh_nv', 'npcTalk'] },
];

/** An interview: the hero asks three questions, and whoever has come answers. No wrong one ends it before all were heard. */
export class Level_23_25 extends DeadlineDuel {
  /** Who comes, in order. */
  NodeAniArr: Skeleton[] = [];
  npc2Talk: Node | null = null;

  /** Nothing was asked wrongly. */
  private IsOver = true;
  /** Questions to the one who is here, */
  private IsJiShu = 0;
  /**
   * Place in NodeAniArr of whoever is here. When a question opens, progress is RenShu * EACH +
   * IsJiShu: the second question to person 2 is 2 * 3 + 1 = 7.
   */
  private RenShu = 0;
  /** who has still to come in. */
  private JinRu = true;
  /** The first one with a wrong question. */
  private overNum: number | null = null;
  /** Whoever came last. */
  private seen = 0;
  private readonly finishStateArr = new Marks();

  protected readonly rules: DuelRules = {
    opensAfter: 1,
    raisesBar: true,
    clipsByText: true,
    fairRounds: [7],
    npc: {},
    hero: {},
    pause: 0,
    revive: [{ show: ['奶茶'], hide: ['蝙蝠玩具'] }],
    words: [
      ...this.deeds,
      { is: 'updateIsWinGame', do: () => this.end(this.IsOver ? 'winGame' : 'overGame', this.IsOver) },
      { is: 'yincangxuanxiang', do: () => this.run(this.finishStateArr.hasAll(['9', '10']) ? 'Dui_3_2' : 'Dui_3') },
      { is: 'startGame', do: () => this.startGame() },
      { is: '看资料', do: () => this.showOwn('资料') },
    ],
  };

  override initGame(): void {
    super.initGame();
    this.anger(false);
  }

  private anger(on: boolean): void {
    this.NodeAniArr[1]?.setBoneActive('生气', on);
  }

  /** What belongs to whoever is here. */
  private showOwn(name: string): void {
    this.gN(name)?.children.forEach((node, i) => (node.active = i === this.RenShu));
  }

  override startGame(): void {
    const cover = this.gN('奶茶遮罩');
    // The cover is off only for the very last question, the third one to person 3.
    if (cover) cover.active = this.levelPre.progress !== ALL - 1 || this.RenShu !== 3;
    if (this.JinRu) this.enter();
    else {
      this.begin();
      this.npcTalkEnd();
    }
  }

  private begin(): void {
    this.isSelect = false;
    this.gengxinxuanze = false;
  }

  private enter(): void {
    const person = this.NodeAniArr[this.RenShu];
    if (!person) return;
    // Kept apart from RenShu, which sendOff raises to 4 after the last person, where nobody
    // stands. A revival without a wrong question needs the one who was really here.
    this.seen = this.RenShu;
    this.showOwn('桌子');
    enter(person, () => void this.introduce());
  }

  private async introduce(): Promise<void> {
    // Cleared at once, so that the next startGame opens a question instead of bringing him in
    // again.
    this.JinRu = false;
    this.begin();
    // Opening lines go by person here, not by progress.
    const [line = ''] = this.linesOf(this.RenShu);
    const seconds = await this.sayLine(line, line);
    this.NodeAniArr.forEach((person, i) => person.play(talks[i]!));
    await this.wait(seconds);
    this.npcTalkEnd();
    rest(this.NodeAniArr);
  }

  override npcTalkEnd(): void {
    // A line that ends late must not close the bubbles of a reply already under way; begin clears
    // the flag for the next question.
    if (this.gengxinxuanze) return;
    super.npcTalkEnd();
    this.closeBubbles();
    this.endLine();
  }

  protected override closeBubbles(): void {
    super.closeBubbles();
    if (this.npc2Talk) this.npc2Talk.active = false;
  }

  override checkAnswer(question: number, index: number): void {
    const option = this.answers[question]?.[index];
    if (!option) return;
    // Clicks stay off through the question and its answer until goOn allows them again, so no
    // second question can start meanwhile.
    UIManager.ins.enabledClick(false);
    if (question === 0) this.levelPre.clearTipInfo();
    this.endLine();
    const isRight = option[1] || this.isHelped(question);
    if (isRight) this.mark(true);
    void this.ask(option, isRight);
    this.run('资料');
  }

  private async ask([words, , suffix, spoken, answer = '']: AnswerOption, isRight: boolean): Promise<void> {
    const str = spoken || words;
    await this.wait(await this.levelPre.showTipInfo({ str, audio: { resUrl: str, value: 1 } }));
    if (this.isOver) return;
    // Counting and marking come before react, which needs both: it takes IsJiShu 3 for the last
    // question and looks up the marks to see whether he is pleased.
    this.IsJiShu += 1;
    if (!isRight) {
      this.IsOver = false;
      // Keeps the first person with a wrong question; later ones don't replace him, since revive
      // has to go back to the earliest.
      this.overNum ??= this.RenShu;
    }
    this.finishStateArr.mark(this.levelPre.progress, isRight);
    this.react(isRight, suffix, answer);
    this.NpcAudioId = await playLevelClip({ resUrl: answer });
    await this.wait(clipLength(this.NpcAudioId));
    if (!this.isOver) this.goOn();
  }

  private react(isRight: boolean, suffix: string, answer: string): void {
    const isPleased = this.IsJiShu === EACH && this.IsWinArr(this.RenShu);
    let [pose, bubble]: readonly [Motion, 'npcTalk' | 'npc2Talk'] = ['daiji_sh', 'npcTalk'];
    if (this.RenShu === THIRD) {
      // The second table is for his third question, the first for the two before. A suffix that is
      // in neither leaves pose and bubble as they were.
      const mood = moods[this.IsJiShu === EACH ? 1 : 0]![suffix];
      if (!mood) return;
      [pose, bubble] = mood;
      if (isPleased && suffix === '.1') pose = 'weiren';
    } else if (isRight) {
      pose = isPleased ? 'weiren' : this.RenShu === 3 ? 'daiji_sh' : 'shengqi_sh';
    }
    if (this.RenShu === 1) this.anger(isRight);
    this.NodeAniArr[this.RenShu]?.play(pose);
    this.showLine(this[bubble], answer);
  }

  /** All questions to this person were right. */
  private IsWinArr(person: number): boolean {
    // The marks are named from 1 on: person 2 needs '7', '8' and '9'.
    return this.finishStateArr.hasAll([1, 2, 3].map((n) => `${person * EACH + n}`));
  }

  private goOn(): void {
    this.closeBubbles();
    if (this.RenShu === 1) this.anger(false);
    this.NodeAniArr[this.RenShu]?.play('daiji');
    this.levelPre.progress += 1;
    UIManager.ins.enabledClick(true);
    if (this.IsJiShu < EACH) this.startGame();
    else this.sendOff(this.RenShu);
  }

  /** The level data lead on to the next one, or to the end. */
  private sendOff(person: number): void {
    // All three are set for the next person before the list runs, because the list may send
    // startGame. That is why the one who leaves comes in as a parameter: person 2 gets Dui_2 if
    // all his questions were right, else Cuo_2.
    this.RenShu += 1;
    this.IsJiShu = 0;
    this.JinRu = true;
    const isPleased = this.IsWinArr(person);
    if (isPleased) this.NodeAniArr[person]?.play('weiren');
    this.run(`${isPleased ? 'Dui_' : 'Cuo_'}${person}`);
  }

  override end(list: string, isWin: boolean): void {
    super.end(list, isWin);
    this.finishStateArr.lookBack(this.levelPre);
  }

  /** It goes on with the first one who was asked wrongly. */
  protected override revive(): void {
    // Goes back to that person's first question: with overNum 1 progress becomes 3, and the marks
    // from there on are forgotten while those of person 0 stay.
    this.RenShu = this.overNum ?? this.seen;
    this.levelPre.progress = this.RenShu * EACH;
    this.finishStateArr.forgetFrom(this.levelPre.progress);
    this.cue('revive');
    rest(this.NodeAniArr);
    sendOut(this.NodeAniArr, this.gN('baoan'));
    this.IsJiShu = 0;
    this.JinRu = true;
    this.overNum = null;
    // True again, because everyone before overNum was asked rightly and the rest will be asked
    // anew.
    this.IsOver = true;
    this.startGame();
  }
}

register({ Level_23_25 });
