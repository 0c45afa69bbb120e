/*
 * Pops a mark onto a picture and destroys it after 0.2 + 0.6 + 0.2 = 1 second; the promise
 * resolves once the tween has started, not when it ends.
 */
import { instantiate, Prefab, tween, type Node, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { ResManager } from '#script/manager/ResManager';

/** A tick or a cross over the picture, for a moment. */
export async function stamp(picture: Node, isRight: boolean, place: Vec2): Promise<void> {
  try {
    const template = await ResManager.ins.loadRes(`prefab/node/${isRight ? 'tick' : 'cross'}`, Prefab, BUNDLE_TYPE_ENUM.GAME);
    // The picture can be destroyed while the prefab loads.
    if (!picture.isValid) return;
    const mark = instantiate(template);
    mark.position = place;
    mark.scale = 0;
    mark.zIndex = 100;
    mark.parent = picture;
    tween(mark)
      .to(0.2, { scale: 1 }, 'backOut')
      .delay(0.6)
      .to(0.2, { opacity: 0 })
      .call(() => mark.destroy())
      .start();
  } catch (error) {
    // A failed load costs only the mark: the promise still resolves.
    console.error(error);
  }
}
