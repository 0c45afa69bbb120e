import { register, type Label } from '#engine';
import { Tools } from '#script/common/Tools';
import { DuelLevel } from '../duel/DuelLevel';
import { SubtitleBar } from '../speech/speech';
import { Level_23_Base } from './Level_23_Base';

/** Seconds until the game replies by itself, where the player has switched that on. */
const AUTO_ANSWER_AFTER = 3;
/** Seconds that the panel takes to leave. */
const LEAVING = 0.5;

/** The controller of mode 23: a duel of words. */
export class LevelPre_23 extends DuelLevel {
  /** The words on the buttons. */
  lbQ: Label[] = [];

  protected readonly bar = new SubtitleBar(
    this,
    () => this.tipLabNode,
    { silence: 3, readsTime: true, fade: 0.5, mayStay: true, setting: 'follows' },
    this.voice,
  );

  ask(options: readonly string[]): void {
    this.lbQ.forEach((label, i) => {
      if (options[i]) label.text = options[i];
    });
    this.content.active = true;
    this.playQuestionAnim();
  }

  hidePanel(): void {
    this.playQuestionAnim(false);
  }

  playQuestionAnim(show = true): void {
    this.isAsking = show;
    this.unschedule(this.putAway);
    // One that was set for the last round must not answer this one.
    this.unschedule(this.answerItself);
    this.playPanel(show ? 'question' : 'questionOut');
    if (!show) this.scheduleOnce(this.putAway, LEAVING);
    else if (this.huaNode?.findComponent(Level_23_Base)?.autoAnswer) this.scheduleOnce(this.answerItself, AUTO_ANSWER_AFTER);
  }

  private readonly answerItself = () => {
    if (!this.ending.hasBegun) this.pick(Tools.random(1, 3));
  };

  private readonly putAway = () => void (this.content.active = false);
}

register({ LevelPre_23 });
