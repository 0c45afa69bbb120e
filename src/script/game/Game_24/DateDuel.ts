import { tween } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { StateSet } from '../story/StateSet';
import { Level_24_Base } from './Level_24_Base';

/** From one place to the next. */
const PLACE = 1300;
/** Where she stands. */
const BESIDE_HIM = 279.039;

/** How she leaves him: both lines, and what they play meanwhile. */
interface Quarrel {
  she: string;
  he: string;
  goes: string;
  stays: string;
}

/** He takes her from place to place, and at each she wishes for something. Words please her, but do not win her. */
export abstract class DateDuel extends Level_24_Base {
  /** The next question comes at another place. */
  private JinRu = false;
  private readonly finishStateArr = new StateSet();

  protected readonly rules: DuelRules = {
    pause: 0,
    clipsByText: true,
    npc: {},
    holds: 'round',
    won: 'overGame',
    revive: [],
    words: [
      { is: 'startGame', do: () => this.startGame() },
      { is: 'yincangxuanxiang', do: () => this.putOff() },
      { is: 'winGame', do: () => void this.winGame() },
    ],
  };
  protected abstract readonly quarrel: Quarrel;

  /** What she plays when nothing happens, and when she speaks. */
  protected get rests(): string {
    return 'daiji';
  }
  protected get talks(): string {
    return 'daiji_sh';
  }

  /** She gets what he has picked. */
  protected abstract receive(picked: string): void;
  /** Her face while he explains it. */
  protected abstract listen(isRight: boolean): void;
  /** She is won, as the level data have said. */
  protected abstract winGame(): Promise<void>;

  /** The player does something else than reply. */
  private putOff(): void {
    this.pauseTime();
    this.mark(true);
    this.levelPre.hidePanel();
  }

  override resetAnim(): void {
    this.gNa('npcSpine', true);
    this.play('npcSpine', this.rests);
    this.play('mainSpine', 'daiji');
    if (this.npcSpine) this.npcSpine.node.x = BESIDE_HIM;
  }

  override startGame(): void {
    this.resetAnim();
    this.touches(false);
    const places = this.gN('背景');
    if (!this.JinRu || !places) {
      super.startGame();
      return;
    }
    this.JinRu = false;
    tween(places)
      .by(1, { x: PLACE })
      .call(() => super.startGame())
      .start();
  }

  override talkAnim(): void {
    this.play('npcSpine', this.talks);
  }

  protected override sayLine(text: string): Promise<number> {
    return this.says('npcSayNode', text);
  }

  /** In a bubble that goes by itself; resolves to the line's length once it is heard. */
  protected async says(bubble: string, text: string, clip = text): Promise<number> {
    return (await this.levelPre.sayNodeTween({ node: bubble, str: text, audio: { resUrl: clip, value: 1 } })) ?? 0;
  }

  override npcTalkEnd(): void {
    this.play('npcSpine', this.rests);
    super.npcTalkEnd();
  }

  protected override async reply(text: string, clip: string, isRight: boolean, suffix: string): Promise<void> {
    const seconds = await this.sayReply(text, clip);
    this.receive(this.picked);
    if (!isRight) this.wrongNum += 1;
    this.listen(isRight);
    await this.wait(seconds);
    if (this.isOver) return;
    this.closeBubbles();
    this.play('mainSpine', 'daiji');
    if (isRight) {
      this.mark(true);
      this.finishStateArr.add([`${this.levelPre.progress + 1}`]);
    } else {
      this.subHp();
    }
    const reaction = isRight ? this.rightAnim() : this.wrongAnim();
    this.levelPre.progress += 1;
    this.updateGameState();
    this.JinRu = true;
    await reaction;
    if (!this.isOver) this.updateGame(suffix);
  }

  abstract override rightAnim(): Promise<void>;

  /** The data may still ask for a deed, which takes its time. */
  override end(list: string, isWin: boolean): void {
    this.pauseTime();
    super.end(list, isWin);
  }

  /** She walks off, and he calls after her. */
  override async wrongAnim(): Promise<void> {
    const { she, he, goes, stays } = this.quarrel;
    const seconds = await this.says('npcSayNode', she);
    this.play('npcSpine', 'shengqi_sh');
    await this.wait(seconds);
    void this.says('mainSayNode', he);
    this.play('npcSpine', goes);
    this.play('mainSpine', stays);
    if (this.npcSpine) tween(this.npcSpine.node).by(1.5, { x: -1050 }).start();
    await this.wait(1.5);
  }

  /** The lost question comes again at the same place. */
  protected override revive(): void {
    this.JinRu = false;
    super.revive();
    this.startTime();
  }
}
