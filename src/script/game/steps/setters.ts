/*
 * Writes step values straight to the item, its node, its puppet or its level, without a tween.
 * Many missing values fall back to a plain default, such as full opacity, scale 1 or white, while
 * the puppet's part setters and `setSize` skip the step instead.
 */
import { Label, Sprite, view } from '#engine';
import { Tools } from '#script/common/Tools';
import type { StepValues } from '../LvJson';
import { showLevelPicture } from '../pictures';
import type { Performers } from '.';
import { placeOf } from './moves';

type Setters = 'active' | Extract<keyof StepValues, `set${string}`>;

/** A coordinate below 1 is a part of the screen. */
function onScreen(value: number | undefined, whole: number): number {
  // On a screen 750 wide, 0.5 becomes 375 and -0.25 becomes -187.5, but 1 stays a single unit. A
  // missing coordinate is 0.
  return value === undefined ? 0 : Math.abs(value) < 1 ? value * whole : value;
}

/** Steps that set something at once. */
export const getSetNodeTween: Performers<Setters> = {
  setPos(item, { value }) {
    const { width, height } = view.visible;
    const place =
      typeof value === 'string'
        ? placeOf(item, value)
        : { x: onScreen(value?.x, width), y: onScreen(value?.y, height) };
    // A name that leads to no place leaves the item where it is.
    if (place) item.node.position = place;
  },
  setOpa: (item, { value = 255 }) => void (item.node.opacity = value),
  setScale(item, { value }) {
    // Each axis falls back to 1, not to its present scale: a value with only `x` resets `scaleY`.
    item.node.scaleX = value?.x ?? 1;
    item.node.scaleY = value?.y ?? 1;
  },
  setSize: (item, { value }) => value && item.node.setSize(value.w, value.h),
  // Read as hexadecimal with or without the sign: "#ff8000" and "ff8000" both give 16744448.
  setColor: (item, { value = 'ffffff' }) => void (item.node.color = parseInt(value.replace('#', ''), 16)),
  setAngle: (item, { value = 0 }) => void (item.node.angle = value),
  setParent(item, { value = '' }) {
    const parent = item.level?.getNodeForName(value);
    if (parent) Tools.setNodeParent(item.node, parent);
  },
  setZIndex: (item, { value = 0 }) => void (item.node.zIndex = value),
  setLabStr(item, { value = '' }) {
    const label = item.node.findComponent(Label);
    if (label) label.text = String(value);
  },
  // Only a real `true` shows the node; a step without a value hides it. `setClick` and
  // `setAllClick` read their values the same way.
  active: (item, { value }) => void (item.node.active = value === true),
  setBoneActive: (item, { value }) => value && item.puppet.setBone(value.bone, value.active),
  // The slot's name comes in the field `bone`.
  setSlotActive: (item, { value }) => value && item.puppet.setSlot(value.bone, value.active),
  setSpineSkin: (item, { value = '' }) => item.puppet.setSkin(value),
  setSpineAttachment: (item, { value }) => value && item.puppet.setAttachment(value.slot, value.attachment),
  setAttachment: (item, { value }) => value && item.puppet.setAttachment(value.slot, value.attachment),
  setNodeSpr: (item, { value = '' }) => void showLevelPicture(item.node.getComponent(Sprite), value),
  // Without a value the present position becomes the place that "initPos" stands for in `placeOf`.
  setInitPos: (item, { value }) => void (item.initPos = value ?? item.node.position),
  setClick: (item, { value }) => void (item.isClick = value === true),
  setSibIndex: (item, { value = 0 }) => void (item.node.siblingIndex = value),
  setAllClick: (item, { value }) => item.level?.enableTouches(value === true),
};
