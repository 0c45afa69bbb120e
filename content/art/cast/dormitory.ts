/*
 * Draws the furniture and small things of a shared bedroom and its shower, mostly with colours or
 * contents handed in by the caller. What lies in or under something is drawn before the thing that
 * covers it: a head before its blanket, laundry before the front of the hamper. The hamper puts
 * its first three pieces in a lower row and later ones above them.
 */
import type { FigureRecord } from '../figure';
import { icon } from '../icons';
import { darker, lighter } from '../palette';
import { draw, place, type Picture } from '../picture';
import { box, disc, line, path } from '../shapes';
import { headOf } from '../wardrobe';

/** Two beds above each other, the lower one with its blanket thrown back. */
export const bunk = (blanket: string, below = lighter(blanket, 0.35)): Picture => {
  const steel = '#7f93b5';
  // The height is a reference line and not the top edge. For 96 the pillow begins at 82, the
  // mattress at 110 and the frame at 142, so moving a bed takes a change of this one number.
  const berth = (y: number, colour: string) => [
    box(16, y + 46, 328, 22, 8, darker(steel, 0.1)),
    box(24, y + 14, 312, 36, 12, '#fdf8f0'),
    box(32, y - 14, 92, 40, 18, '#ffffff'),
    path(`M136 ${y + 16}q10 -22 40 -20H318q20 0 20 24V${y + 44}H136z`, colour),
  ];
  // The posts are drawn after the beds and cover the ends of their frames, which begin at 16 and
  // stop at 344. The ladder follows last and stands in front.
  return draw(
    360,
    470,
    berth(96, blanket),
    berth(330, below),
    [10, 336].map((x) => box(x, 20, 16, 446, 7, steel)),
    line('M262 64V470M316 64V470M262 160H316M262 220H316M262 280H316M262 430H316', lighter(steel, 0.25), 9),
  );
};

/** Whoever lies in a lower bed, up to the ears under its blanket. */
export const tuckedIn = (who: FigureRecord, colour: string): Picture =>
  draw(
    290,
    150,
    place(headOf(who), -28, -28, { width: 200 }),
    path('M74 146Q70 70 130 60Q210 26 262 80Q286 104 286 146z', colour),
    line('M134 88q40 22 76 4M180 120q28 12 56 0', darker(colour, 0.15), 6),
  );

export const nameplate = draw(210, 84, box(0, 0, 210, 84, 14, '#8a5440'), box(7, 7, 196, 70, 10, '#fff4e0'));
export const showerHead = draw(110, 120, line('M92 116V40Q92 16 66 18', '#9aa6bd', 12), path('M26 30Q46 2 72 14L62 56Q30 60 18 48z', '#c3ccdd'), path('M12 50L66 62L60 74L8 60z', '#7f8aa3'));
/** What runs out below the curtain. */
export const puddle = draw(
  260,
  90,
  path('M10 60Q30 30 90 40Q140 22 190 42Q250 44 252 66Q220 90 130 86Q30 90 10 60z', '#9bdcffcc'),
  [[40, 44, 15], [84, 26, 20], [130, 48, 13], [186, 30, 18], [226, 50, 12]].map(([x, y, r]) => [disc(x!, y!, r!, '#ffffffdd'), disc(x! - r! * 0.3, y! - r! * 0.3, r! * 0.3, '#d6f2ff')]),
);
export const curtain = (open = false): Picture => {
  // Folds are 38 wide but 37 apart, so they overlap by 1 and no crack shows between them. Six
  // reach to 227 of 230; open, two are left and end at 79. The duck at 78 needs the closed curtain
  // behind it and is left out otherwise.
  const folds = open ? [0, 1] : [0, 1, 2, 3, 4, 5];
  return draw(
    230,
    460,
    line('M4 10H226', '#9aa6bd', 10),
    folds.map((i) => [box(4 + i * 37, 14, 38, 440, [4, 4, 16, 16], i % 2 ? '#5fb9d9' : '#7fd0ea'), disc(22 + i * 37, 12, 7, '#ffc83d')]),
    !open && place(icon('duck'), 78, 200, { width: 74 }),
  );
};
/** For what must not lie around. */
export const hamper = (load: readonly Picture[] = []): Picture =>
  draw(
    210,
    190,
    load.map((each, i) => place(each, 16 + (i % 3) * 56, i < 3 ? 22 : 0, { width: 74 })),
    path('M10 70H200L182 186H28z', '#e0b070'),
    box(4, 62, 202, 20, 10, '#c98f4a'),
    line('M22 108H188M26 140H184M60 84L68 184M105 84V184M150 84L142 184', '#c98f4a', 5),
  );
