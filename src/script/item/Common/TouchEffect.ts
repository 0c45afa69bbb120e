import { Armature, Component, instantiate, Prefab, register, type Node, type TouchEvent } from '#engine';
import { BUNDLE_TYPE_ENUM } from '../../base/EnumIndex';
import { Tools } from '../../common/Tools';
import { canvas } from '../../common/canvas';
import { AudioManager } from '../../manager/AudioManager';
import { ResManager } from '../../manager/ResManager';

const EFFECT_SECONDS = 0.6;

/** Shows a little burst wherever the player touches, and lets the touch pass on. */
export class TouchEffect extends Component {
  private effect: Prefab | null = null;
  /** Bursts that are over and wait for the next touch. */
  private readonly pool: Node[] = [];

  override onLoad(): void {
    this.node.letsThrough = true;
    this.node.on('touch-start', this.onTouchStart, this);
  }

  override start(): void {
    ResManager.ins
      .loadRes('prefab/node/clickPre', Prefab)
      .then((prefab) => (this.effect = prefab))
      .catch(console.error);
  }

  override onDestroy(): void {
    for (const node of this.pool) node.destroy();
  }

  private onTouchStart(event: TouchEvent): void {
    const isInLevel = (canvas().child('GameCommonLayer')?.children.length ?? 0) > 0;
    if (isInLevel) void AudioManager.playClickAudio('clickAni', 0.25, BUNDLE_TYPE_ENUM.MAIN);
    // Without a choice of the player's it is on.
    if (!this.effect || Tools.getStorage('isCliCkTexiaoBtn') === 'false') return;
    const node = this.pool.pop() ?? instantiate(this.effect);
    node.scale = 0.5;
    node.position = this.node.toLocal(event.location);
    node.parent = this.node;
    node.getComponent(Armature)?.play('animation', 1);
    this.scheduleOnce(() => {
      node.parent = null;
      this.pool.push(node);
    }, EFFECT_SECONDS);
  }
}

register({ TouchEffect });
