/*
 * Runs a queue in which each round's guest is replaced by the next figure walking up. resetAnim
 * hides the old guest and moves the queue forward, and startGame puts the question once that walk
 * is done. The rules table holds the reactions to a reply, and Level_24_Base chooses among them.
 */
import { register, stopTweens, tween, type Armature, type Node } from '#engine';
import type { Cue, DuelRules } from '../duel/DuelRules';
import type { Motion } from '../script/pose';
import { Level_24_Base } from './Level_24_Base';

/** The queue: where the next one comes in, and how far each goes at a time. */
const ENTRANCE = -792.753;
const STEP = 300;
/** Nobody follows the guest of this round. */
const LAST = 7;

const calm = (npcSpine: Motion): Cue => ({
  after: 1.8,
  hide: ['lightSkeMain1', 'lightSkeMain2', 'npcTalk'],
  plays: { mainSpine: 'daiji', npcSpine },
});
/** She first laughs or scolds to the end. */
const later = calm({ then: 'daiji' });

/** Somebody comes up from the queue with each question. */
export class Level_24_1 extends Level_24_Base {
  lightSkeMain1: Armature | null = null;
  lightSkeMain2: Armature | null = null;
  zhan: Node | null = null;

  /**
   * The base class's wrongAnim runs `wrong` for the suffix '2' and `wrong2` for any other.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    asksAtOnce: true,
    line: [{ plays: { mainSpine: 'daiji' } }],
    right: [
      {
        sounds: { xuandui: 1, 电击: 0.2 },
        show: ['lightSkeMain2'],
        plays: { lightSkeMain2: 'newAnimation', mainSpine: 'xiao', npcSpine: 'dian' },
        says: { bubble: 'npcTalk', text: '这也行？！' },
      },
      calm('daiji'),
    ],
    wrong: [
      {
        sounds: { 电击: 0.2 },
        show: ['lightSkeMain1'],
        plays: { lightSkeMain1: 'newAnimation', mainSpine: 'dian', npcSpine: 'xiao' },
        says: { bubble: 'npcTalk', text: '哈哈，没有吧？' },
      },
      later,
    ],
    wrong2: [
      {
        sounds: { 电击: 0.2 },
        show: ['lightSkeMain1'],
        plays: { lightSkeMain1: { once: 'newAnimation' }, mainSpine: 'dian', npcSpine: 'shengqi' },
        says: { bubble: 'npcTalk', text: '你逗我玩呢？' },
      },
      later,
    ],
    rest: [
      {
        hide: ['lightSkeMain1', 'lightSkeMain2'],
        show: ['mainSpine'],
        idles: { mainSpine: 'daiji', npcSpine: 'daiji' },
      },
    ],
    words: [{ on: 'removeWidget', do: () => void this.releasePanel() }],
  };

  /**
   * The delay of 1 second equals the first walk in resetAnim, so the question starts as the guest
   * becomes visible.
   */
  override startGame(): void {
    this.resetAnim();
    this.scheduleOnce(() => super.startGame(), 1);
  }

  override resetAnim(): void {
    super.resetAnim();
    const guest = this.npcSpine?.node;
    const next = this.zhan;
    if (!guest || !next) return;
    guest.opacity = 0;
    // The walk is made of relative moves: one still running would add to the new one and leave
    // zhan off its mark.
    stopTweens(next);
    // After the first 300, zhan jumps back to -792.753 while the guest reappears, then walks on to
    // -492.753 and waits there for the next round.
    const steps = tween(next)
      .by(1, { x: STEP })
      .call(() => {
        guest.opacity = 255;
        next.x = ENTRANCE;
      });
    if (this.levelPre.progress < LAST) steps.by(1, { x: STEP });
    steps.start();
  }
}

register({ Level_24_1 });
