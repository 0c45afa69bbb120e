import { Label, register, type Node, type Skeleton } from '#engine';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';
import { typeText } from '../speech/typing';
import { Level_23_Base } from './Level_23_Base';

/** Before this round somebody comes in. */
const ENTRANCE = 3;
const GIVEN = '老师，这些是给大家的！';

/** Two classmates watch. What is hidden in the bag may be given away instead of a reply. */
export class Level_23_23 extends Level_23_Base {
  npc2Spine: Skeleton | null = null;
  npc3Spine: Skeleton | null = null;
  textLabel: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';
  private hasEntered = false;

  protected readonly rules: DuelRules = {
    opensAfter: 0.5,
    skips: true,
    endsOpening: true,
    chimes: 'always',
    pause: { right: 1.2, wrong: 1 },
    fairRounds: [7],
    line: [{ round: 2, show: ['零食上滑'] }],
    right: [
      { sounds: { xuandui: 1 }, hide: ['零食上滑'] },
      { plays: { mainSpine: 'deyi', npcSpine: 'cuo', npc2Spine: 'ku', npc3Spine: 'ku' } },
    ],
    wrong: [
      { sounds: { 电击: 1 }, hide: ['零食上滑'] },
      { plays: { mainSpine: 'dian', npcSpine: 'deyi', npc2Spine: 'xiao', npc3Spine: 'xiao' } },
    ],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji', npc2Spine: 'daiji', npc3Spine: 'daiji' } }],
    revive: [],
    words: [
      { on: '零食捐出', do: () => this.give() },
      { on: '提示字', do: () => this.typewriterEffect() },
    ],
  };

  /** That counts as a right reply. */
  private give(): void {
    if (this.isSelect) return;
    this.isSelect = true;
    this.gengxinxuanze = true;
    this.levelPre.hidePanel();
    this.endLine();
    this.play('mainSpine', 'shuohua');
    void this.reply(GIVEN, `${this.roundName(this.levelPre.progress)}.零食`, true, '.零食');
  }

  private typewriterEffect(): void {
    const label = this.textLabel?.getComponent(Label);
    if (label) typeText(this, label, this.content, this.typingSpeed);
  }

  /** The list of the entrance asks for the next round itself. */
  override updateGame(suffix: string): void {
    const isDue = this.levelPre.progress === ENTRANCE && this.gameState === GAME_STATE_ENUM.RUNNING && !this.hasEntered;
    if (!isDue) {
      super.updateGame(suffix);
      return;
    }
    this.hasEntered = true;
    this.resetAnim();
    this.levelPre.runList('出现');
  }
}

register({ Level_23_23 });
