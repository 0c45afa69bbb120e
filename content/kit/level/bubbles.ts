import { Label, Sprite, type Size } from '#engine';
import { SpeechBubble } from '../../../src/script/game/widgets/SpeechBubble';
import { bubblePaper, bubbleTail } from '../../art/panels';
import { component, node, ref, type NodeSource, type Part } from '../node';
import { thing, type Thing } from './things';

/** For short lines and for long ones. */
const sizes = {
  短: { width: 290, height: 96 },
  中: { width: 370, height: 136 },
  长: { width: 470, height: 178 },
};
export type BubbleSize = keyof typeof sizes;

export function sizeFor(text: string): BubbleSize {
  const length = [...text].length;
  return length <= 6 ? '短' : length <= 14 ? '中' : '长';
}

export const bubbleName = (speaker: string, size: BubbleSize) => `${speaker}的话${size}`;

/** In which somebody says what the sheet tells. */
export const bubbleOf = (speaker: string, size: BubbleSize): NodeSource =>
  node(bubbleName(speaker, size), { ...sizes[size], active: false, zIndex: 100 }, bubbleParts(speaker, sizes[size]));

const tail = { width: 64, height: 46, anchorY: 1 - 14 / 46 };

/** The paper and the words of a bubble that follows a speaker. */
const bubbleParts = (speaker: string, { width, height }: Size, stays = false, says?: string): Part[] => [
  component(SpeechBubble, { speaker: ref(speaker), stays }),
  // The script writes into the first label.
  says ? node('unread', { active: false }, component(Label)) : [],
  node('shade', tail, component(Sprite, { frame: bubbleTail(true) })),
  node('paper', { width, height }, component(Sprite, { frame: bubblePaper({ width, height }) })),
  node('tail', tail, component(Sprite, { frame: bubbleTail() })),
  node(
    'words',
    { y: 5, width: width - 48, height: height - 24, color: 0x3b2f4a },
    component(Label, { fontSize: 38, overflow: 'shrink', ...(says && { text: says }) }),
  ),
];

/**
 * A bubble in which the level's script speaks. One that stays is seen whoever else speaks, until the script hides it. Where
 * the story has better words than the script, the bubble says those.
 */
export const bubble = (speaker: string, size: Size = sizes.中, stays = false, says?: string): Thing =>
  thing({ ...size, hidden: true, zIndex: 100 }, bubbleParts(speaker, size, stays, says));
