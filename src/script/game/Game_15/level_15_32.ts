import { register } from '#engine';
import { StoryScript } from '../script/StoryScript';
import { wear } from '../script/looks';

/** Her gesture for the photograph can be changed once. It may be all that was missing. */
export class level_15_32 extends StoryScript {
  protected override readonly listsRunOn = () => this.level.node;

  on_off = true;

  override start(): void {
    super.start();
    this.gN('女友手臂Col')?.on('touch-start', this.change, this);
  }

  private change(): void {
    if (!this.on_off) return;
    this.on_off = false;
    wear(this, {
      hide: ['女友毛衣比心'],
      show: ['女友毛衣比耶'],
      also: [{ if: { has: ['5'] }, hide: ['外衣比心'], show: ['外衣比耶'] }],
      adds: ['7'],
    });
    this.run('女友手臂音效');
    if (this.level.getIsWin()) this.end('winGame', true);
  }
}
register({ level_15_32 });
