import { catalogue } from '../catalogue';
import { bundle } from '../kit';
import { loadGameUI, toast } from '../screens/home';
import { levelTile, levelUI } from '../screens/selection';

/** The menus. */
export default bundle('HomeAssets_Velmora', {
  sheets: 'by prefab',
  prefabs: {
    'prefab/ui/LevelUI': levelUI,
    'prefab/ui/LoadGameUI': loadGameUI,
    'prefab/node/lvItem': levelTile,
    'prefab/toast': toast,
  },
  json: { 'json/LvInfos': catalogue.map((level) => level.row) },
  sounds: {
    'audio/startBgm': { kind: 'music', mood: 'playful' },
    'audio/xuanzhong': { kind: 'tone', name: 'click' },
  },
});
