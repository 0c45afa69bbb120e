import { Label, Mask } from '#engine';
import { LevelPre_15 } from '../../src/script/game/Game_15/LevelPre_15';
import { PICTURE } from '../kit/level/level';
import * as art from '../art/panels';
import { component, label, node, ref, sprite, type NodeSource } from '../kit';
import { PICTURE_AT } from './hud';
import { SCREEN, text, WHITE } from './parts';

/** What every controller has: the node on which its lists run, with the mask that holds the picture. */
export const stage = (size = PICTURE, place = PICTURE_AT): NodeSource =>
  node('viewBg', { ...place, ...size }, node('maskNode', size, component(Mask)));

/** Spoken lines, as the caption of the picture. */
export const subtitles = (y = 480): NodeSource =>
  node(
    'tipNode',
    { y, width: 690, height: 96, opacity: 0 },
    sprite(art.subtitleBar()),
    node('words', { width: 640, height: 80, color: WHITE }, label('', { size: 36, overflow: 'shrink' })),
  );

export const level15 = node(
  'LevelPre_15',
  SCREEN,
  component(LevelPre_15, {
    viewBg: ref('viewBg'),
    maskNode: ref('maskNode'),
    tipNode: ref('tipNode'),
    sTitleLab: ref('sTitle', Label),
  }),
  stage(),
  text('sTitle', '', { y: 555, size: 36, color: WHITE, active: false }),
  subtitles(),
);
