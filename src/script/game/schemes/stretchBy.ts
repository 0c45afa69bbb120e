import type { Node, TouchEvent, Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import type { StoryScript } from '../script/StoryScript';

/** How far each side of a picture is turned from pointing to the right. */
const SIDES = { down: 90, up: -90, left: 180 };
type Side = keyof typeof SIDES;

/** Arms or ropes reach from their anchors to the finger that pulls their handle, with that side of their pictures. */
export function stretchBy(script: StoryScript, handle: string, limbs: readonly string[], side: Side = 'down'): void {
  const pull = ({ location }: TouchEvent) => {
    for (const name of limbs) {
      const limb = script.gN(name);
      if (limb) stretch(limb, location, side);
    }
  };
  for (const touch of ['touch-start', 'touch-move'] as const) script.gN(handle)?.on(touch, pull, script);
}

function stretch(limb: Node, finger: Vec2, side: Side): void {
  if (!limb.parent) return;
  const goal = limb.parent.toLocal(finger);
  const length = Tools.getDistance(limb.position, goal);
  limb.angle = Tools.getAngleForPos(limb.position, goal) + SIDES[side];
  if (side === 'left') limb.width = length / limb.scaleX;
  else limb.height = length / limb.scaleY;
}
