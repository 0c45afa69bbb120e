import { InputBlocker } from '#engine';
import type { FigureRecord } from '../../art/figure';
import { icon, type IconName } from '../../art/icons';
import { ribbon } from '../../art/panels';
import type { Picture } from '../assets';
import { component, node } from '../node';
import { button, label, sprite } from '../widgets';
import { finish, flatten, handOver, hide, letTouch, lift, meanwhile, moveHome, moveTo, show, wait, type Acts } from './acts';
import { byName } from './byName';
import { tap, type RoadStep } from './road';
import { person, prop, thing, type Thing } from './things';
import { tapped, type Rule } from './touches';
import { READ } from './turns';

type Side = 'left' | 'right';
type Nth = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;

const names = { left: '选左边', right: '选右边' } as const;

/** Until the buttons have come up. */
const FADE = 0.4;

/** Which of the two it is, after what is seen and heard. */
type Which<N extends string, L extends string> = readonly [Side, ...(readonly Acts<N, L, never>[])];

/**
 * What a level needs for questions of the kind "which of the two is it?". Each begins with a thing that the player takes
 * and that flies to the two, and can be put again when it was answered wrongly. Where whoever is picked answers, he may
 * be picked while the last line can still be read.
 */
export function picks<const T extends string, const N extends string = never, const L extends string = never>(
  questions: Readonly<Record<T, Which<N, L>>>,
  { x = 50, y = -170, answers = false } = {},
) {
  const all = Object.entries<Which<N, L>>(questions).map(([name, [side, ...acts]], i) => ({ name: name as T, side, acts, nth: i + 1 }));
  const lists = all.flatMap(({ name, side, acts, nth }): [string, readonly Acts<N | T, L, never>[]][] => [
    [`HuiDiao_${nth}`, [letTouch(false), moveTo(name, { x, y }, 0.3), hide(name), moveHome(name, 0), ...(answers ? withLastLine(acts) : acts), finish(`AnNiu_${side}`)]],
    [`FuHuo_-${nth}`, [lift(`-${nth}`) as Acts<never, never, never>, show(name)]],
  ]);
  const road = (choose: (side: Side) => Side) =>
    all.flatMap(({ name, side }): RoadStep<string>[] => [tap(name), tap(names[choose(side)])]);
  const items = all.map(({ name, nth }) => [name, tapped({}, handOver(finish(`DaTi_${nth}`)))] as const);
  return {
    states: { win: all.map(({ nth }) => `${nth}`), other: all.map(({ nth }) => `-${nth}`) },
    items: Object.fromEntries(items) as Record<T, Rule<never, never, never>>,
    lists: Object.fromEntries(lists) as Record<`HuiDiao_${Nth}` | `FuHuo_-${Nth}`, readonly Acts<N | T, L, never>[]>,
    roads: { win: road((side) => side), lose: road((side) => (side === 'left' ? 'right' : 'left')) },
  };
}

/** Beside the last line the buttons already come up: whoever hurries has still had time to read it. */
function withLastLine<N extends string, L extends string>(acts: readonly Acts<N, L, never>[]): readonly Acts<N, L, never>[] {
  const all = flatten<N, L, never>(acts);
  const line = all.at(-1);
  return line?.spoken ? [all.slice(0, -1), meanwhile(line), wait(READ - FADE)] : all;
}

interface Chooser {
  asks: string;
  /** What hangs over each of the two. */
  mark: Picture;
  left: number;
  right: number;
  y?: number;
  markY?: number;
}

/** The buttons over the two. */
export const chooser = ({ asks, mark, left, right, y = -140, markY = 220 }: Chooser): Thing =>
  thing(
    { width: 750, height: 1250, opacity: 0, hidden: true, zIndex: 90 },
    component(InputBlocker),
    (['left', 'right'] as const).map((side) =>
      node(
        names[side],
        { x: side === 'left' ? left : right, y, width: 240, height: 560 },
        button('ClickButt', { text: side }),
        node('mark', { y: markY }, sprite(mark)),
      ),
    ),
    node('谁', { y: 482 }, sprite(ribbon({ width: 640 })), node('words', { y: 8, color: 0xffffff }, label(asks, { size: 44 }))),
  );

/** The things of the questions, side by side. */
export const inRow = <const T extends string>(
  pictures: Readonly<Record<T, IconName | Picture>>,
  { y = -488, width = 84, apart = 90 } = {},
) => {
  const all = Object.entries<IconName | Picture>(pictures);
  const placed = all.map(([name, picture], i) => {
    const drawn = typeof picture === 'string' ? icon(picture) : picture;
    return [name, prop(drawn, { x: (i - (all.length - 1) / 2) * apart, y, width })] as const;
  });
  return Object.fromEntries(placed) as Record<T, Thing>;
};

export const rowOfEight = ['第1个', '第2个', '第3个', '第4个', '第5个', '第6个', '第7个', '第8个'] as const;

/** Those who were picked, out of sight at first. */
export const eight = <const B extends string = never>(who: FigureRecord<B>, place: Parameters<typeof person>[1], apart = 80) => {
  return byName(rowOfEight, (_, i) => person(who, { x: (i - 3.5) * apart, ...place }));
};
