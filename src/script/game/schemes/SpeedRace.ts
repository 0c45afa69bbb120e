import { ClipPlayer, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A race: the scenery runs past the faster, the more the player does for it. */
export abstract class SpeedRace extends RuleScript {
  speed = 0.1;

  /** After that word comes a number: by so many tenths, or smaller shares, the race gets faster. */
  protected speedRule(word: string, apply: () => void, share = 10): Rule {
    return {
      on: word,
      do: ({ rest }) => {
        this.speed += (parseFloat(rest) || 0) / share;
        apply();
      },
    };
  }

  /** A clip of scenery runs at the race's speed. */
  protected drive(scenery: Node | null, clip: string): void {
    const state = scenery?.getComponent(ClipPlayer)?.state(clip);
    if (state) state.speed = this.speed;
  }
}
