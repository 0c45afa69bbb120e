import { register, type Component, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The names of dishes have come apart: halves change places until they fit together. */
export class Level_15_125 extends RuleScript {
  /** The plates; on each lies what it is, and over that where it comes from. */
  caiweizhi: Node | null = null;
  /** Whole names, in the order of their states. */
  caipin: string[] = [];

  protected readonly rules: readonly Rule[] = [
    { on: 'parentSwitch0_', do: ({ rest, sender }) => this.fetch(0, rest, sender) },
    { on: 'parentSwitch1_', do: ({ rest, sender }) => this.fetch(1, rest, sender) },
    { on: 'destroy', do: ({ sender }) => sender?.node.destroy() },
    { on: 'parentChange_', do: ({ rest, sender }) => this.goTo(rest, sender) },
    { on: 'jiance', do: () => this.serve() },
  ];

  override start(): void {
    super.start();
    for (const half of this.plates.flatMap((plate) => plate.children)) {
      half.on('touch-start', () => half.parent && (half.parent.zIndex = 1));
      for (const end of ['touch-end', 'touch-cancel'] as const) half.on(end, () => this.plates.forEach((plate) => (plate.zIndex = 0)));
    }
  }

  private get plates(): readonly Node[] {
    return this.caiweizhi?.children ?? [];
  }

  /** The half that lies beside the named one comes to the sender's plate, */
  private fetch(place: 0 | 1, beside: string, sender: Component | null): void {
    const half = this.gN(beside)?.parent?.children[place];
    const plate = sender?.node.parent;
    if (!half || !plate) return;
    half.parent = plate;
    half.siblingIndex = place;
  }

  /** and the sender goes to that of the named one. */
  private goTo(beside: string, sender: Component | null): void {
    const plate = this.gN(beside)?.parent;
    if (plate && sender) sender.node.parent = plate;
  }

  private serve(): void {
    for (const plate of [...(this.gN('菜位置')?.children ?? [])]) {
      const [food, from, more] = plate.children.filter(({ isValid }) => isValid);
      if (!food || !from || more) continue;
      const name = from.name + food.name;
      const nth = this.caipin.indexOf(name) + 1;
      const dish = nth > 0 && this.gN(name);
      if (!dish) continue;
      dish.parent = plate;
      dish.active = true;
      food.destroy();
      from.destroy();
      this.tell(`addState_${nth}`);
    }
  }
}
register({ Level_15_125 });
