import { Label, Sprite, type Size } from '#engine';
import { SpeechBubble } from '../../../src/script/game/widgets/SpeechBubble';
import { speechBubble } from '../../art/panels';
import { component, node, ref, type Part } from '../node';
import { thing, type Thing } from './things';

/** The paper and the words of a bubble that follows a speaker. */
export const bubbleParts = (speaker: string, { width, height }: Size): Part[] => [
  component(SpeechBubble, { speaker: ref(speaker) }),
  node('paper', { width, height }, component(Sprite, { frame: speechBubble({ width, height, tail: -width / 4 }) })),
  node(
    'words',
    { y: 10, width: width - 48, height: height - 52, color: 0x3b2f4a },
    component(Label, { fontSize: 38, overflow: 'shrink' }),
  ),
];

/** A bubble in which the level's script speaks. */
export const bubble = (speaker: string, size: Size = { width: 370, height: 164 }): Thing =>
  thing({ ...size, hidden: true, zIndex: 100 }, bubbleParts(speaker, size));
