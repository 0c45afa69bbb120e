/*
 * Gathers example pictures by group, each group a record from a name to a picture. A reader picks
 * a group and calls its pictures(), which runs the drawing functions of the other modules. Signs,
 * furniture, landscape, props and rooms are listed from the keys of their own modules, so a new
 * one turns up here by itself. Panels, emblems and backdrops are written out by hand, so a new one
 * has to be added.
 */
import * as backdrops from './backdrops';
import * as emblems from './emblems';
import { furniture } from './furniture';
import { landscape } from './landscape';
import { indoors } from './indoors';
import { outdoors } from './outdoors';
import * as panels from './panels';
import type { Picture } from './picture';
import { props } from './props';
import { room, type RoomKind } from './rooms';
import { sign, signNames } from './signs';
import { colours } from './palette';

interface Group {
  /**
   * Set from 0.36 for rooms up to 0.7 for boards; signs, buttons, controls, bubbles and emblems
   * leave it out, so a reader must cope with undefined.
   */
  scale?: number;
  ground?: string;
  /**
   * A function, so that loading the module draws none of the samples; each call draws them anew.
   */
  pictures: () => Record<string, Picture>;
}

/**
 * The type parameter keeps the literal names, so the callback can use a name as a key of colours
 * or as a SignName without a cast. A name given twice keeps only its last picture.
 */
const named = <T extends string>(names: readonly T[], picture: (name: T) => Picture) =>
  Object.fromEntries(names.map((name) => [name, picture(name)]));

/** One of everything, for contact sheets and for the test that all can be drawn. */
export const samples: Record<string, Group> = {
  signs: { ground: colours.main, pictures: () => named(signNames, (name) => sign(name, { size: 110 })) },
  buttons: {
    // The round buttons take their look from plain string comparison: "music" sorts before "n" and
    // gets the offer colour, "next" sorts after it and gets calm, and "vibration", "video" and
    // "voice" sort after "v" and get the video option too.
    pictures: () => ({
      ...named(['main', 'offer', 'calm', 'danger', 'off'] as const, (name) => panels.button({ colour: colours[name] })),
      offerButton: panels.button({ colour: colours.offer, video: true }),
      playButton: panels.button({ width: 380, height: 134, sign: 'play' }),
      left: panels.button({ sign: 'hint', signAt: 'left', colour: colours.offer, video: true }),
      small: panels.button({ width: 180, height: 76, colour: colours.calm }),
      ...named(signNames, (name) =>
        panels.roundButton(name, { colour: name > 'n' ? colours.calm : colours.offer, video: name > 'v' }),
      ),
      close: panels.closeButton(),
      page: panels.pageArrow(),
      back: panels.pageArrow({ flip: true }),
    }),
  },
  controls: {
    pictures: () => ({
      on: panels.toggle(true),
      off: panels.toggle(false),
      field: panels.textField(),
      bar: panels.progressBar(),
      fill: panels.progressFill(),
      amber: panels.progressFill({ colour: colours.offer }),
      head: panels.sliderHead(),
      capsule: panels.capsule(),
      clock: panels.capsule({ sign: 'addTime' }),
      steps: panels.capsule({ sign: 'addSteps', colour: colours.orange }),
      subtitle: panels.subtitleBar(),
      toast: panels.toast(),
      tile: panels.tile(),
      blueTile: panels.tile({ colour: colours.calm }),
      videoBadge: panels.videoBadge(),
    }),
  },
  bubbles: {
    pictures: () => ({
      short: panels.speechBubble({ width: 270, height: 120, tail: -60 }),
      middle: panels.speechBubble({ width: 360, height: 160, tail: 40 }),
      long: panels.speechBubble({ width: 460, height: 200 }),
      shout: panels.speechBubble({ width: 360, height: 160, kind: 'shout', tail: -50 }),
      longShout: panels.speechBubble({ width: 460, height: 200, kind: 'shout', tail: 50 }),
      think: panels.speechBubble({ width: 360, height: 160, kind: 'think', tail: 50 }),
      longThink: panels.speechBubble({ width: 460, height: 200, kind: 'think', tail: -50 }),
      whisper: panels.speechBubble({ width: 360, height: 160, kind: 'whisper', tail: 50 }),
      shortShout: panels.speechBubble({ width: 270, height: 120, kind: 'shout', tail: -60 }),
      shortThink: panels.speechBubble({ width: 270, height: 120, kind: 'think', tail: -60 }),
    }),
  },
  boards: {
    scale: 0.7,
    pictures: () => ({
      panel: panels.panel({ width: 600, height: 420 }),
      ribbon: panels.ribbon(),
      wide: panels.ribbon({ width: 600, height: 100, colour: colours.violet }),
      well: panels.well({ width: 420, height: 200 }),
    }),
  },
  emblems: {
    pictures: () => ({
      rainCloud: emblems.rainCloud(),
      rays: emblems.rays({ size: 300 }),
      lock: emblems.lock(),
      star: emblems.starBadge(),
      noStar: emblems.starBadge(false),
      stamp: emblems.stamp(),
      wheel: emblems.wheel({ size: 420 }),
      pointer: emblems.pointer(),
      ring: emblems.ring(),
    }),
  },
  backdrops: {
    scale: 0.44,
    pictures: () => ({
      pattern: backdrops.pattern(),
      sunburst: backdrops.sunburst(),
      openStage: backdrops.openStage(),
    }),
  },
  furniture: {
    scale: 0.55,
    // Pieces are called without arguments, so each needs defaults for its options. The variants
    // after the spread need names of their own: a key such as window would replace the plain
    // piece.
    pictures: () => ({
      ...Object.fromEntries(Object.entries(furniture).map(([name, piece]) => [name, piece()])),
      nightWindow: furniture.window({ sky: 'night', curtains: '#f7a072' }),
      openDoor: furniture.door({ open: true }),
      lamp: furniture.floorLamp({ lit: true }),
    }),
  },
  landscape: {
    scale: 0.55,
    pictures: () => ({
      ...Object.fromEntries(Object.entries(landscape).map(([name, piece]) => [name, piece()])),
      litTower: landscape.tower({ lit: true, colour: '#4f5a96' }),
      litLamp: landscape.streetLamp({ lit: true }),
    }),
  },
  props: {
    scale: 0.5,
    // The open lift and chest have other names than their pieces, so both states are shown.
    pictures: () => ({
      ...Object.fromEntries(Object.entries(props).map(([name, piece]) => [name, piece()])),
      openLift: props.liftDoors({ open: true }),
      openChest: props.prizeChest({ open: true }),
    }),
  },
  indoors: { scale: 0.36, pictures: () => named(Object.keys(indoors) as RoomKind[], (kind) => room(kind)) },
  outdoors: { scale: 0.36, pictures: () => named(Object.keys(outdoors) as RoomKind[], (kind) => room(kind)) },
};
