/*
 * Builds the node trees for the start of the game: the root scene with its stacked layers, the
 * loading screen, the screen of notices and the burst shown for a touch. All but the scene are
 * made once, when the module loads; the scene is a function because its background picture comes
 * from the caller. Components reach nodes through ref by name, so renaming a node means changing
 * the ref as well. Pictures are drawn from their upper left corner with y downwards, while nodes
 * are placed from the middle of their parent with y upwards.
 */
import { Armature, Canvas, InputBlocker, Label, ProgressBar, Sprite } from '#engine';
import { GameScene } from '../../src/script/GameScene';
import { settings } from '../../src/script/base/settings';
import { AdapItem } from '../../src/script/item/Common/AdapItem';
import { TouchEffect } from '../../src/script/item/Common/TouchEffect';
import { LoadUI } from '../../src/script/ui/LoadUI';
import * as art from '../art/panels';
import { logoLine, logoName } from '../art/logo';
import { colours } from '../art/palette';
import { draw, type Picture } from '../art/picture';
import { box, disc } from '../art/shapes';
import { star } from '../art/signs';
import { component, label, node, ref, sprite, type Figure } from '../kit';
import { EVERYWHERE, HEALTH_NOTICE, INK, SCREEN, text, WHITE } from './parts';

/** The layers of the game, from the bottom up; the lowest takes what the levels lay on it. */
export const bootScene = (background: Picture) =>
  node(
    'Canvas',
    SCREEN,
    component(Canvas),
    component(GameScene),
    node('bg', {}, component(AdapItem), sprite(background)),
    node('UILayer', SCREEN),
    node('BlockGameLayer', { ...EVERYWHERE, active: false }, component(InputBlocker)),
    node('GameCommonLayer', SCREEN),
    node('PopLayer', SCREEN),
    node('LoadLayer', SCREEN),
    node('BlockLayer', { ...EVERYWHERE, active: false }, component(InputBlocker)),
    node('TouchEffectLayer', EVERYWHERE, component(TouchEffect)),
  );

/**
 * Used by both loadUI and flashUI, so a change of place here moves it on both screens alike.
 */
const logo = node(
  'logo',
  { y: 260 },
  node('name', {}, sprite(logoName)),
  node('line', { y: -240 }, sprite(logoLine)),
);

/**
 * The fill is 12 smaller than the channel in width and height, 508 by 36 inside 520 by 48, which
 * leaves a rim of 6 all round. The percentage comes after the fill so that it stays readable on
 * top of it.
 */
export const loadUI = node(
  'loadUI',
  SCREEN,
  component(LoadUI, {
    loadingBar: ref('bar', ProgressBar),
    percentLbl: ref('percent', Label),
    descLbl: ref('desc', Label),
  }),
  logo,
  node(
    'bar',
    { y: -430, width: 520, height: 48 },
    component(ProgressBar, { bar: ref('fill', Sprite) }),
    node('channel', {}, sprite(art.progressBar({ width: 520, height: 48 }))),
    node('fill', { y: 1 }, sprite(art.progressFill({ width: 508, height: 36, colour: colours.offer }))),
    node('percent', { y: 2, color: WHITE }, label('0%', { size: 30, outline: { color: INK, width: 5 } })),
  ),
  node('desc', { y: -500, color: WHITE }, label('加载资源中', { size: 34, outline: { color: INK, width: 6 } })),
);

/**
 * The two ways of counting meet here: the coloured field starts at 8 and is 122 high, so its
 * middle is 69 below the top edge, which is 21 above the middle of a card 180 high. That is the y
 * of the rating. The strip left below the field holds the words.
 */
const ageBadge = node(
  'ageBadge',
  { y: -230 },
  sprite(draw(150, 180, box(0, 0, 150, 180, 22, '#ffffff'), box(8, 8, 134, 122, 16, colours.main))),
  text('ageRating', settings.ageRating, { y: 21, width: 126, height: 90, size: 70, color: WHITE }),
  text('words', '适龄提示', { y: -64, size: 28 }),
);

/** What the law wants shown at the start; the texts belong to whoever publishes the game. */
export const flashUI = node(
  'flashUI',
  SCREEN,
  logo,
  settings.ageRating ? ageBadge : null,
  text('notice', HEALTH_NOTICE, { y: -450, size: 27 }),
  text('rightsHolder', settings.rightsHolder, { y: -550, width: 690, height: 40, size: 27 }),
  text('registration', settings.registration, { y: -594, width: 690, height: 40, size: 27 }),
);

const spark = draw(60, 60, `<path d="${star(30, 30, 26, 12)}" fill="${colours.offer}" stroke="#ffffff" stroke-width="5" stroke-linejoin="round"/>`);
const dot = draw(30, 30, disc(15, 15, 12, '#ffffff'));

/** Sparks fly from where the finger was. */
const burst: Figure = (() => {
  // Six directions, 60 degrees apart and turned by 15: 15, 75, 135 and so on to 315. Even numbers
  // carry a spark and odd ones a dot, so the two alternate around the circle.
  const rays = Array.from({ length: 6 }, (_, i) => ({ name: `ray${i}`, angle: i * 60 + 15, picture: i % 2 ? 'dot' : 'spark' }));
  // Timelines are keyed by bone name, so these keys have to equal the names in the list of bones
  // below.
  const bones = Object.fromEntries(
    rays.map(({ name, angle }) => {
      // The end of the flight, 130 from the middle; ray0 at 15 degrees ends near x 126, y 34.
      const [x, y] = [Math.cos((angle * Math.PI) / 180) * 130, Math.sin((angle * Math.PI) / 180) * 130];
      // The curve on the first key shapes the way to the second: a quick start that slows towards
      // the end.
      const fly = { translate: [{ time: 0, x: 0, y: 0, curve: 0.1, c2: 0.7, c3: 0.4, c4: 1 }, { time: 0.45, x, y }] };
      // Grows to full size by 0.12 and is down to nothing at 0.45, the moment the flight ends, so
      // no ray is left standing.
      return [name, { ...fly, scale: [{ time: 0, x: 0.4, y: 0.4 }, { time: 0.12, x: 1, y: 1 }, { time: 0.45, x: 0, y: 0 }] }];
    }),
  );
  // The skin offers both pictures to each slot, and the attachment named in the slot decides which
  // one shows. The names spark and dot must agree in rays, skin and parts.
  return {
    skeleton: {
      skeleton: { spine: '3.8.99' },
      bones: [{ name: 'root' }, ...rays.map(({ name }) => ({ name, parent: 'root' }))],
      slots: rays.map(({ name, picture }) => ({ name, bone: name, attachment: picture })),
      skins: [
        {
          name: 'default',
          attachments: Object.fromEntries(rays.map(({ name }) => [name, { spark: { width: 60, height: 60 }, dot: { width: 30, height: 30 } }])),
        },
      ],
      animations: { animation: { bones } },
    },
    parts: { spark, dot },
  };
})();

export const clickEffect = node('clickPre', {}, component(Armature, { data: burst }));
