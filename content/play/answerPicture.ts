import { deedsOf, type Deed } from './deeds';
import type { Moment } from './filmRoad';
import { inList } from './inList';
import { inScene } from './inScene';
import type { Block } from './style';

/** The way to win in one picture: marked in the scene, or as a list where that would be a tangle. */
export function answerPicture(moments: readonly Moment[], isDealt = false): Block | null {
  const deeds = deedsOf(moments);
  if (deeds.length === 0) return null;
  return (isDealt ? null : inRooms(deeds)) ?? inList(deeds);
}

/** Two rooms lie above each other; more would leave no room for words. */
function inRooms(deeds: readonly Deed[]): Block | null {
  const rooms = new Map<string, Deed[]>();
  for (const deed of deeds) rooms.set(deed.moment.room, [...(rooms.get(deed.moment.room) ?? []), deed]);
  if (rooms.size > 2) return null;
  const blocks = [...rooms.values()].map((each) => inScene(each, rooms.size));
  const [first, second] = blocks;
  if (!first || blocks.includes(null)) return null;
  if (!second) return first;
  const gap = 10;
  const [width, height] = [Math.max(first.width, second.width), first.height + gap + second.height];
  const below = `<g transform="translate(0 ${first.height + gap})">${second.drawing}</g>`;
  return { width, height, drawing: `<rect width="${width}" height="${height}" fill="#fff"/>${first.drawing}${below}` };
}
