import { register, type Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Somebody changes his whole outfit when the story says so. */
export class Level_15_98 extends RuleScript {
  babaSpine: Skeleton | null = null;

  protected readonly rules: readonly Rule[] = ['1号套装', '2号套装'].map((outfit) => ({
    on: outfit,
    do: () => {
      if (this.babaSpine) this.babaSpine.skin = outfit;
    },
  }));
}
register({ Level_15_98 });
