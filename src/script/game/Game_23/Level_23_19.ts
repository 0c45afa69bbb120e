/*
 * Runs a duel that talk alone cannot win: the rules send its ends to 'overGame' lists, and only
 * dropping renwu on one of two women ends it with 'winGame'. Each round startGame places the first
 * bubble and showAdded the second, both by the current progress. From round 5 updateOption makes
 * renwu draggable, once.
 */
import { register } from '#engine';
import { hang } from '../duel/bubble';
import { carry } from '../duel/carry';
import type { DuelRules } from '../duel/DuelRules';
import { nodesOverlap } from '../picture/overlap';
import { PairDuel } from './PairDuel';

/** The round in which both lean in, with their bubbles. */
const NEAR = 3;
/** From the replies of this round on somebody else can be offered. */
const OFFERED = 5;
const HOME = { x: 8, y: -78 };

/** Two want the hero, whatever he says. Only somebody else in his place saves him. */
export class Level_23_19 extends PairDuel {
  /**
   * Keeps later rounds from handing renwu to carry a second time.
   */
  private isOffered = false;

  /**
   * Getting through all rounds ends in 'overGame3' just as losing does; replies with the suffix
   * '.2' or '.3' have endings of their own.
   */
  protected readonly rules: DuelRules = {
    skips: true,
    clipsByText: true,
    holds: 'round',
    npc: {},
    hero: {},
    money: 'never',
    pause: 2,
    won: 'overGame3',
    lost: 'overGame3',
    lostBy: { '.2': 'overGame1', '.3': 'overGame2' },
    right: [{ sounds: { xuandui: 1 } }],
    revive: [
      {
        music: { 偏悬疑bgm: 0.5 },
        hide: ['左医院底图', 'huo', 'huo2', 'huo3'],
        wears: {
          mainSpine: { 男主精神病呼吸: '男主西装待机' },
          npcSpine: { 妈妈待机: '妈妈待机', 医生待机: '新娘待机' },
          npcSpine2: { 爸爸待机: '爸爸待机' },
        },
        bones: { mainSpine: { 男主道士惊讶脸: false }, npcSpine2: { 待机头: true, 换头: false } },
      },
    ],
  };

  /**
   * Done every round, so round 4 or a repeated round gets the right place back.
   */
  override startGame(): void {
    this.lean(this.levelPre.progress === NEAR);
    super.startGame();
  }

  /**
   * The mirrored -0.9 goes to hang; the height is set apart and stays positive, or the bubble
   * would stand on its head.
   */
  private lean(isNear: boolean): void {
    hang(this.npcTalk, isNear ? { x: -351, y: 357 } : { x: -207, y: 415 }, isNear ? -0.9 : 1);
    if (this.npcTalk) this.npcTalk.scaleY = isNear ? 0.9 : 1;
  }

  /**
   * The bubble is moved before the base shows it.
   */
  protected override showAdded(): void {
    hang(this.npcTalk2, this.levelPre.progress === NEAR ? { x: 30, y: 420 } : { x: 200, y: 400 }, -1);
    super.showAdded();
  }

  /**
   * The replies still come as usual; the drag is an extra way out beside them.
   */
  override updateOption(): void {
    super.updateOption();
    if (this.levelPre.progress < OFFERED || this.isOffered || !this.renwu) return;
    this.isOffered = true;
    carry(this.renwu, { home: HOME, comes: true, layers: [15, 8], drop: () => this.offer() });
  }

  /**
   * A drop that touches neither woman returns false and changes nothing, so it can be tried again.
   */
  private offer(): boolean {
    if (!['左女', '右女'].some((woman) => nodesOverlap(this.renwu, this.gN(woman)))) return false;
    this.levelPre.hidePanel();
    this.end('winGame', true);
    this.lean(true);
    this.levelPre.progress += 1;
    return true;
  }
}

register({ Level_23_19 });
