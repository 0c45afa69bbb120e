/*
 * Builds a level screen from the common stage and subtitles and adds an outlined title near the
 * top, which starts hidden and empty and reaches LevelPre_15 as a Label.
 */
import { Label } from '#engine';
import { LevelPre_15 } from '../../src/script/game/Game_15/LevelPre_15';
import { component, label, node, ref } from '../kit';
import { stage, subtitles } from './levelParts';
import { INK, SCREEN, WHITE } from './parts';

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
  node('sTitle', { y: 555, color: WHITE, active: false }, label('', { size: 44, outline: { color: INK, width: 7 } })),
  subtitles(),
);
