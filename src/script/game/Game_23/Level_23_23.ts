/*
 * Runs a duel of replies before two watching classmates, mostly as a table of cues held in rules.
 * Messages of the level come in through the words list, where one gives the snacks away and
 * another types a text out. The gift settles the question in place of a chosen answer, so it sets
 * the same flags and goes on through the inherited reply. At progress 3 updateGame hands over to
 * the entrance list.
 */
import { Label, register, type Armature, type Node, type Skeleton } from '#engine';
import { GAME_STATE_ENUM, type Cue, type DuelRules } from '../duel/DuelRules';
import { typeText } from '../speech/typing';
import { Level_23_Base } from './Level_23_Base';

/** Before this round somebody comes in. */
const ENTRANCE = 3;
/** What he says when he gives his snacks away. */
export const GIVEN = '老师，这些是给大家的！';

/**
 * The two skeletons keep the face under different keys, so one face name is written under both.
 */
const faces = (face: string): Cue['wears'] => ({ npc2Spine: { 待机表情: face }, npc3Spine: { 嘲笑表情: face } });
const calm = { plays: { mainSpine: 'daiji', npcSpine: { then: 'daiji' } }, wears: faces('待机表情') };

/** Two classmates watch. What is hidden in the bag may be given away instead of a reply. */
export class Level_23_23 extends Level_23_Base {
  lightSkeMain1: Armature | null = null;
  lightSkeMain2: Armature | null = null;
  npc3Spine: Skeleton | null = null;
  npc2Spine: Skeleton | null = null;
  textLabel: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';
  private isTyped = false;

  /**
   * The revive entries set the props by round, and the function takes the rounds without an entry
   * of their own: at 3 the snacks are hidden and the cover is back. A new numbered entry must also
   * join its [2, 4], or both would apply.
   */
  protected readonly rules: DuelRules = {
    opensAfter: 0.5,
    skips: true,
    raisesBar: true,
    endsOpening: true,
    clipsByText: true,
    chimes: 'always',
    fairRounds: [7],
    npc: { talks: 'daiji_sh', rests: 'daiji' },
    hero: { talks: 'daiji_sh', rests: 'daiji' },
    pause: { right: 1, wrong: 0.2 },
    won: 'overGame',
    heard: [
      { round: 2, show: ['零食上滑'] },
      { round: 4, hide: ['棒球棍遮挡'] },
    ],
    right: [
      {
        sounds: { xuandui: 1, 电击: 1 },
        show: ['lightSkeMain1'],
        plays: { lightSkeMain1: 'newAnimation', mainSpine: 'deyi', npcSpine: 'dain' },
        wears: faces('沮丧表情'),
      },
      { after: 1, hide: ['lightSkeMain1'], ...calm },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        show: ['lightSkeMain2'],
        plays: { lightSkeMain2: 'newAnimation', mainSpine: 'deyi2', npcSpine: 'deyi' },
        wears: faces('嘲笑表情'),
      },
      { after: 1, hide: ['lightSkeMain2'], ...calm },
    ],
    rest: [{ show: ['mainSpine'] }],
    revive: [
      { round: 2, show: ['零食角', '零食上滑'], hide: ['零食'] },
      { round: 4, hide: ['棒球棍遮挡'] },
      { round: (round) => ![2, 4].includes(round), hide: ['零食上滑', '零食'], show: ['棒球棍遮挡'] },
    ],
    words: [
      { on: '零食捐出', do: () => this.give() },
      this.hidesReplies,
      { on: '提示字', do: () => this.typewriterEffect() },
    ],
  };

  /** That counts as a right reply. */
  private give(): void {
    // Once a choice is made or the duel is over the gift does nothing, so one question can't be
    // settled twice.
    if (this.isSelect || this.isOver) return;
    this.isSelect = true;
    this.gengxinxuanze = true;
    // Without this a pending lineOver would still fire while the gift is being answered.
    this.unschedule(this.lineOver);
    this.levelPre.hidePanel();
    this.endLine();
    this.mark(true);
    this.play('mainSpine', 'daiji_sh');
    void this.reply(GIVEN, GIVEN, true, '');
  }

  private typewriterEffect(): void {
    const label = this.textLabel?.getComponent(Label);
    if (!label || this.isTyped) return;
    // Set only when a label was found, so an early message can be repeated; after that the text is
    // typed once.
    this.isTyped = true;
    typeText(this, label, this.content, this.typingSpeed);
  }

  /** The list of the entrance asks for the next round itself. */
  override updateGame(suffix: string): void {
    // A duel that is no longer running takes the inherited way even at progress 3, so the entrance
    // can't hold up its end.
    if (this.levelPre.progress !== ENTRANCE || this.gameState !== GAME_STATE_ENUM.RUNNING) {
      super.updateGame(suffix);
      return;
    }
    this.resetAnim();
    this.run('出现');
  }
}

register({ Level_23_23 });
