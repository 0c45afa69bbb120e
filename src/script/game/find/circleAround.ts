import { instantiate, Prefab, type Node, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { ResManager } from '#script/manager/ResManager';

/** Circles something in the picture, as large as it is unless a scale is given. Nothing when that can't be loaded. */
export async function circleAround(node: Node, colour: 'Red' | 'Green', scale?: Vec2): Promise<Node | null> {
  try {
    const template = await ResManager.ins.loadRes(`prefab/node/yuan_${colour}`, Prefab, BUNDLE_TYPE_ENUM.GAME);
    if (!node.isValid) return null;
    const circle = instantiate(template);
    circle.position = node.position;
    if (scale) [circle.scaleX, circle.scaleY] = [scale.x, scale.y];
    else circle.setSize(node.width, node.height);
    circle.parent = node.parent;
    return circle;
  } catch (error) {
    console.error(error);
    return null;
  }
}
