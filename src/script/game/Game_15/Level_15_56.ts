/*
 * Lets two pictures appear once enough of their states are there: two of three for 画7, both for
 * 画8.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Two of three colours make the one picture, both parts the other. */
export class Level_15_56 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    {
      on: '画7',
      do: () => {
        // Counted one by one, since any pair will do: 7_1 and 7_3 leave two names, a single colour
        // only one.
        if (['7_1', '7_2', '7_3'].filter((colour) => this.has(colour)).length >= 2) this.uncover('d7');
      },
      ends: true,
    },
    { on: '画8', if: { has: ['8_1', '8_2'] }, do: () => this.uncover('d8') },
  ];

  private uncover(picture: string): void {
    void this.sound('xuandui');
    const node = this.gN(picture);
    if (node) node.opacity = 255;
  }
}
register({ Level_15_56 });
