import { Armature, Canvas, InputBlocker, Label, ProgressBar, Sprite } from '#engine';
import { GameScene } from '../../src/script/GameScene';
import { AdapItem } from '../../src/script/item/Common/AdapItem';
import { TouchEffect } from '../../src/script/item/Common/TouchEffect';
import { LoadUI } from '../../src/script/ui/LoadUI';
import * as art from '../art/panels';
import { icon } from '../art/icons';
import { colours } from '../art/palette';
import { draw, type Picture } from '../art/picture';
import { disc } from '../art/shapes';
import { star } from '../art/signs';
import { component, label, node, ref, sprite, type Figure } from '../kit';
import { EVERYWHERE, INK, SCREEN, text, WHITE } from './parts';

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

const logo = node(
  'logo',
  { y: 330 },
  node('mask', { x: -150, y: 150, angle: 14 }, sprite(icon('performing-arts', { size: 190 }))),
  node('bulb', { x: 160, y: 150, angle: -10 }, sprite(icon('light-bulb', { size: 150 }))),
  node('name', { color: WHITE }, label('脑洞小剧场', { size: 116, outline: { color: INK, width: 16 } })),
  node('line', { y: -100, color: WHITE }, label('戳一戳，笑一笑', { size: 42, outline: { color: INK, width: 8 } })),
);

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

/** What the law wants shown at the start; the texts belong to whoever publishes the game. */
export const flashUI = node(
  'flashUI',
  SCREEN,
  logo,
  text('notice', '抵制不良游戏，拒绝盗版游戏。\n注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。\n合理安排时间，享受健康生活。', { y: -520, size: 32, color: WHITE }),
);

const spark = draw(60, 60, `<path d="${star(30, 30, 26, 12)}" fill="${colours.offer}" stroke="#ffffff" stroke-width="5" stroke-linejoin="round"/>`);
const dot = draw(30, 30, disc(15, 15, 12, '#ffffff'));

/** Sparks fly from where the finger was. */
const burst: Figure = (() => {
  const rays = Array.from({ length: 6 }, (_, i) => ({ name: `ray${i}`, angle: i * 60 + 15, picture: i % 2 ? 'dot' : 'spark' }));
  const bones = Object.fromEntries(
    rays.map(({ name, angle }) => {
      const [x, y] = [Math.cos((angle * Math.PI) / 180) * 130, Math.sin((angle * Math.PI) / 180) * 130];
      const fly = { translate: [{ time: 0, x: 0, y: 0, curve: 0.1, c2: 0.7, c3: 0.4, c4: 1 }, { time: 0.45, x, y }] };
      return [name, { ...fly, scale: [{ time: 0, x: 0.4, y: 0.4 }, { time: 0.12, x: 1, y: 1 }, { time: 0.45, x: 0, y: 0 }] }];
    }),
  );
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
