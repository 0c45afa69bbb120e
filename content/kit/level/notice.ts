import { draw, type Picture } from '../../art/picture';
import { box } from '../../art/shapes';
import { ref } from '../node';
import { label } from '../widgets';
import { prop, thing, type Place } from './things';

const board = draw(470, 120, box(0, 6, 470, 114, 16, '#b9855a'), box(0, 0, 470, 112, 16, '#fff8ea'));

interface Writing {
  paper?: Picture;
  size?: number;
  color?: number;
  /** Letters a second. */
  speed?: number;
}

/** A notice that the level's script writes letter by letter: its things, and the script's own fields for it. */
export const notice = (text: string, place: Place, { paper = board, size = 34, color = 0x4b2f3f, speed = 9 }: Writing = {}) => ({
  things: { 告示: prop(paper, place), 告示字: thing({ inside: '告示', y: 4, color }, label('', { size })) },
  fields: { textLabel: ref('告示字'), typingSpeed: speed, content: text },
});
