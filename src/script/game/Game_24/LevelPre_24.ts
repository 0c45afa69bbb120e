import { register, type Sprite } from '#engine';
import { DuelLevel } from '../duel/DuelLevel';
import type { SubtitleInfo } from '../LvJson';
import { showLevelPicture } from '../pictures';
import { SubtitleBar } from '../speech/speech';

const STYLE = { fade: 0.5, mayStay: true, setting: 'follows' } as const;

/** The controller of mode 24: a duel in which the player replies with pictures. */
export class LevelPre_24 extends DuelLevel {
  /** The pictures on the buttons, each in a cell of its own. */
  lbQ: Sprite[] = [];

  protected readonly bar = new SubtitleBar(this, () => this.tipLabNode, { ...STYLE, silence: 0, readsTime: true }, this.voice);
  private readonly spokenBar = new SubtitleBar(this, () => this.tipLabNode, { ...STYLE, silence: 3, readsTime: false });

  /** The panel's clip brings the cells in. */
  async ask(options: readonly string[]): Promise<void> {
    for (const [i, option] of options.entries()) {
      const sprite = this.lbQ[i];
      if (!sprite) continue;
      await showLevelPicture(sprite, `spr/${option}`);
      if (!this.isValid) return;
      sprite.node.parent!.active = false;
    }
    this.content.active = true;
    this.playQuestionAnim();
  }

  hidePanel(): void {
    this.isAsking = false;
    this.content.active = false;
  }

  playQuestionAnim(): void {
    this.isAsking = true;
    this.playPanel('questionOld');
  }

  /** A line in the subtitle bar that ends the one before it. */
  sayNodeTweenZimu(line: SubtitleInfo): Promise<number> {
    return this.spokenBar.say(line);
  }
}

register({ LevelPre_24 });
