/*
 * Shows the chosen pot and lets the man react by how many he has had, not by which pot it is. ladu
 * counts the servings and picks an entry of heats, whose delay leads either to the next touch or
 * to the win.
 */
import { register, type Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

interface Heat {
  /** The last pot that feels like this. */
  upTo: number;
  says: string;
  talks: string;
  seconds: number;
  /**
   * The animation he settles into; an entry without it wins the game.
   */
  then?: string;
}

/**
 * Must ascend, as the first fitting entry is taken. Infinity makes sure that one always fits.
 */
const heats: readonly Heat[] = [
  { upTo: 3, says: '这点辣度瞧不起谁呢！', talks: 'la1_shuohua', seconds: 1.8, then: 'la_1' },
  { upTo: 6, says: '有点感觉了！', talks: 'la2_shuohua', seconds: 1.2, then: 'la_2' },
  { upTo: 10, says: '我可没觉得被辣到了！', talks: 'la3_shuohua', seconds: 1.6, then: 'la_3' },
  { upTo: Infinity, says: '太棒啦！这就是我想要的！', talks: 'la_4', seconds: 1 },
];

/** Each pot is hotter than the last, and he never admits it. */
export class Level_15_139 extends RuleScript {
  nan: Skeleton | null = null;
  ladu = 1;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: 'guodi_', do: ({ rest }) => this.serve(rest) },
  ];

  private serve(pot: string): void {
    for (const each of this.gN('锅')?.children ?? []) each.active = each.name === pot;
    // Servings 1 to 3 get the first entry, 4 the second, 7 the third, and 11 wins.
    const { says, talks, seconds, then } = heats.find(({ upTo }) => this.ladu <= upTo)!;
    this.nan?.play(talks);
    void this.narrate(says);
    this.scheduleOnce(() => {
      if (!then) return this.win();
      this.nan?.play(then);
      this.touches(true);
    }, seconds);
    this.ladu += 1;
  }
}
register({ Level_15_139 });
