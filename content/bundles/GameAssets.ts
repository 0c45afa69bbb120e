import { bundleNames } from '../../src/script/base/bundleNames';
import { selectGame } from '../../src/script/global';
import { bundle } from '../kit';
import { level1, level2 } from '../screens/findLevel';
import { hud } from '../screens/hud';
import { level14 } from '../screens/level14';
import { level15 } from '../screens/level15';
import { level18 } from '../screens/level18';
import { level23 } from '../screens/level23';
import { level24 } from '../screens/level24';
import { marks } from '../screens/marks';
import * as results from '../screens/results';
import { tipUI } from '../screens/tip';

/** What every level needs: the controllers of the game modes, the bar over them, and the screens of a level. */
export default bundle(bundleNames(selectGame).game, {
  sheets: 'by prefab',
  prefabs: {
    'prefab/level/LevelPre_Common': hud,
    'prefab/level/LevelPre_1': level1,
    'prefab/level/LevelPre_2': level2,
    'prefab/level/LevelPre_14': level14,
    'prefab/level/LevelPre_15': level15,
    'prefab/level/LevelPre_18': level18,
    'prefab/level/LevelPre_23': level23,
    'prefab/level/LevelPre_24': level24,
    'prefab/ui/WinUI': results.winUI,
    'prefab/ui/OverUI': results.overUI,
    'prefab/ui/ReviveUI': results.reviveUI,
    'prefab/ui/PauseUI': results.pauseUI,
    'prefab/ui/BackUI': results.backUI,
    'prefab/ui/TipUI_KB': results.tipUI_KB,
    'prefab/ui/StepUI': results.stepUI,
    'prefab/ui/TimeUI': results.timeUI,
    'prefab/ui/TipUI': tipUI,
    ...marks,
  },
  sounds: {
    'audio/chenggong': { kind: 'tone', name: 'win' },
    'audio/shibai': { kind: 'tone', name: 'fail' },
    'audio/xuandui': { kind: 'tone', name: 'right' },
    'audio/cuowu': { kind: 'tone', name: 'wrong' },
    'audio/电击': { kind: 'tone', name: 'thunder', pitch: 5, seconds: 1 },
    'audio/daojishi': { kind: 'tone', name: 'tick' },
    'audio/game15_tijiao': { kind: 'tone', name: 'pop' },
    'audio/game15_dianji': { kind: 'tone', name: 'drop' },
    'audio/cazuozi': { kind: 'tone', name: 'rub' },
    'audio/tanchu': { kind: 'tone', name: 'whoosh' },
    'audio/快门声': { kind: 'tone', name: 'shutter' },
  },
});
