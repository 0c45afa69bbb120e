/*
 * Builds a new bubble from a prefab for each call and gives it a single tween for its whole life,
 * from growing to being destroyed. The same `time` sets how long it stays and how long its typing
 * may take.
 */
import { instantiate, Label, Prefab, tween, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { ResManager } from '#script/manager/ResManager';
import type { LvItem } from '../LvItem';

interface Talk {
  value?: string;
  time?: number;
  timeScale?: number;
  pos?: Vec2;
}

/** A speech bubble pops up beside the item, types its line and pops away. The item's child "talkPos" is its place. */
export async function showTalk(item: LvItem, talk: Talk, bubble = 1): Promise<void> {
  const anchor = item.node.child('talkPos');
  const parent = item.node.parent;
  if (!AudioManager.isSubtitle || !anchor || !parent) return;
  // This moves the anchor itself, so a later talk without `pos` starts from here too.
  if (talk.pos) anchor.position = talk.pos;
  try {
    const prefab = await ResManager.ins.loadRes(`prefab/node/talkNode_${bubble}`, Prefab, BUNDLE_TYPE_ENUM.GAME);
    if (!item.isValid) return;
    const node = instantiate(prefab);
    const label = node.findComponent(Label);
    if (label) label.text = '';
    // Converted into the parent's space, because the bubble becomes a sibling of the item.
    node.position = Tools.getToNodePosForNode(anchor, parent);
    node.scale = 0;
    // `timeScale` carries the bubble's angle here.
    node.angle = talk.timeScale ?? node.angle;
    node.parent = parent;
    const time = talk.time ?? 0;
    // Growing counts towards `time`: with 3, typing is given 1.5, the wait is 2.8 and shrinking
    // starts at 3.
    tween(node)
      .to(0.2, { scaleX: 1, scaleY: 1 }, 'backOut')
      .call(() => label && ActionTools._ins.doLabStrAni(label, talk.value ?? '', Math.max(0, time - 1.5)))
      .delay(Math.max(0, time - 0.2))
      .to(0.2, { scaleX: 0, scaleY: 0 }, 'backIn')
      .call(() => node.destroy())
      .start();
  } catch (error) {
    console.error(error);
  }
}
