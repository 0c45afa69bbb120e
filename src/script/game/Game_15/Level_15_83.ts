import { register, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Ten things that money mends, and three that it does not: then there is somebody at the door. */
export class Level_15_83 extends RuleScript {
  area: Node | null = null;
  num = 0;
  numOther = 0;

  protected readonly rules: readonly Rule<this>[] = [
    { on: 'useMoney', do: (script, { nth }) => void (script.num = nth) },
    { on: 'otherOperation', do: (script, { nth }) => void (script.numOther = nth) },
    { on: 'useMoney', if: ({ num }) => num === 10, once: true, do: (script) => script.run('tweenLast') },
    { on: '', if: ({ num, numOther }) => num === 10 && numOther === 3, do: ({ area }) => void (area && (area.active = true)) },
  ];
}
register({ Level_15_83 });
