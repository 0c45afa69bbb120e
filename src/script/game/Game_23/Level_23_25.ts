import { register, type Node, type Skeleton } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Visitors } from '../duel/Visitors';
import { Level_23_Base } from './Level_23_Base';

/** Questions to each of those who come. */
const EACH = 3;

/** An interview: the hero asks, and whoever has come answers. */
export class Level_23_25 extends Level_23_Base {
  /** Who comes, in order; they wait where they come in. */
  NodeAniArr: Skeleton[] = [];
  /** Where they stand. */
  place: Node | null = null;

  /** The first one with a wrong question. */
  overNum: number | null = null;
  /** Who has come in. */
  private RenShu = -1;
  private visitors!: Visitors;

  protected readonly rules: DuelRules = {
    opensAfter: 0.5,
    asksAtOnce: true,
    pause: 2.2,
    fairRounds: [7],
    right: [{ sounds: { xuandui: 1 }, plays: { mainSpine: 'daiji' } }],
    wrong: [{ sounds: { 电击: 0.3 }, plays: { mainSpine: 'daiji' } }],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
    revive: [],
  };

  override onLoad(): void {
    this.visitors = new Visitors(this.NodeAniArr, this.place);
  }

  override startGame(): void {
    const person = Math.floor(this.levelPre.progress / EACH);
    if (person === this.RenShu) {
      super.startGame();
      return;
    }
    if (this.RenShu >= 0) this.visitors.leave(this.RenShu, 1);
    this.RenShu = person;
    this.npcSpine = this.NodeAniArr[person] ?? null;
    this.visitors.enter(person, () => super.startGame());
  }

  protected override judge(isRight: boolean, clip: string): void {
    super.judge(isRight, clip);
    const question = this.levelPre.progress - 1;
    if (!isRight) this.overNum ??= this.RenShu;
    const answer = this.answers[question]?.find(([, , suffix]) => suffix === clip)?.[4];
    if (!answer) return;
    this.play('npcSpine', isRight ? 'shuohua' : 'cuo');
    void this.sayLine(answer, `${question + 1}${clip}答`);
  }

  /** Whoever has heard one wrong question too many walks out. */
  override end(list: string, isWin: boolean): void {
    if (!isWin) this.visitors.leave(this.RenShu, -1);
    super.end(list, isWin);
  }

  /** It goes on with the first one who was asked wrongly. */
  protected override revive(): void {
    this.levelPre.progress = (this.overNum ?? this.RenShu) * EACH + 1;
    this.wrongNum = 1;
    this.overNum = null;
    this.RenShu = -1;
    this.visitors.goBack();
    super.revive();
  }
}

register({ Level_23_25 });
