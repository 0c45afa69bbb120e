import { Label } from '#engine';
import { LevelPre_15 } from '../../src/script/game/Game_15/LevelPre_15';
import { component, node, ref } from '../kit';
import { stage, subtitles } from './levelParts';
import { SCREEN, text, WHITE } from './parts';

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
