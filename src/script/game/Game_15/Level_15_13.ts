import { register, type Node, type Skeleton, type Vec2 } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** An old man blows his carer away whenever she comes near. */
export class Level_15_13 extends StoryScript {
  hugong: Node | null = null;
  laotou: Skeleton | null = null;
  initPos: Vec2 = { x: 0, y: 0 };

  override onLoad(): void {
    if (this.hugong) this.initPos = this.hugong.position;
  }

  override start(): void {
    super.start();
    this.hugong?.on('touch-end', this.letGo, this);
  }

  /** The items have acted on this touch already. */
  private letGo(): void {
    const { hugong, laotou } = this;
    if (!hugong) return;
    laotou?.play('chui', false);
    if (this.has('护工喂饭')) hugong.active = false;
    else Object.assign(hugong, { opacity: 0, position: this.initPos });
  }
}
register({ Level_15_13 });
