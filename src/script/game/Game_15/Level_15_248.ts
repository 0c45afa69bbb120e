import { register } from '#engine';
import type { StoryScript } from '../script/StoryScript';
import { RuleScript, type Rule } from '../script/RuleScript';

const kit = (nth: number | '') => ['头', '腿', '手', '身体'].map((part) => `${part}${nth}`);
const DANCER = kit('');
const GIRL = kit(2);
const MACHINE = kit(3);

const robot = (plays: string) => ({ hide: ['三蹦子变身'], show: ['jiqiren'], plays: { jiqiren: plays } });
const ending = (list: string) => ({ do: (script: StoryScript) => script.run(list, script.level.node), ends: true });

/** A tricycle turns into whatever its four parts make of it. */
export class Level_15_248 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { on: 'Wan', if: { has: DANCER }, look: robot('ft') },
    {
      on: 'Wan',
      if: { has: GIRL },
      look: { hide: ['三蹦子变身'], show: ['shaonv'], bones: { shaonv: { 头: false, 头张嘴: false } } },
    },
    { on: 'Wan', if: { has: MACHINE }, look: robot('bxjg') },
    { on: 'anMoWan', if: { has: [...GIRL, '汽油'] }, ...ending('QieHuiYiNv') },
    { on: 'anMoWan', if: { has: GIRL }, ...ending('QieHuiYiNvShiBai') },
    { on: 'anMoWan', if: { has: DANCER }, ...ending('QieHuiYiJiQi') },
    { on: 'anMoWan', if: { has: MACHINE }, ...ending('QieHuiYiJiQi') },
    { on: 'anMoWan', ...ending('QieHuiYi') },
  ];
}
register({ Level_15_248 });
