import { bundleNames } from '../../src/script/base/bundleNames';
import { selectGame } from '../../src/script/global';
import { logoLine, logoName } from '../art/logo';
import { bundle } from '../kit';
import type { ListedLevel } from '../kit/level';
import { gifts } from '../screens/gifts';
import { loadGameUI, toast } from '../screens/home';
import { agreeUI, privacyUI } from '../screens/legal';
import { addShortcutUI, douyinPropUI, lockLvUI, recommendUI } from '../screens/offers';
import { levelTile, levelUI } from '../screens/selection';
import { settingUI } from '../screens/settings';
import { signUI } from '../screens/signIn';
import { startUI } from '../screens/start';

/** The start screen's pictures of the logo, for each host that may want one of its own. */
const logos = Object.fromEntries(
  ['common', 'oppomini', 'ksgame', 'wechatgame'].flatMap((folder) => [
    [`texture/logo/${folder}/1`, logoName],
    [`texture/logo/${folder}/2`, logoLine],
  ]),
);

const { home, homeExtra } = bundleNames(selectGame);

/** The menus, the catalogue and the logo. A game type that plays with another one's menus finds its own part here too. */
export default (levels: readonly ListedLevel[]) =>
  bundle(home, {
    aliases: homeExtra ? [homeExtra] : [],
    sheets: 'by prefab',
    prefabs: {
      'prefab/ui/startUI': startUI,
      'prefab/ui/settingUI': settingUI,
      'prefab/ui/LevelUI': levelUI,
      'prefab/ui/LockLvUI': lockLvUI,
      'prefab/ui/recommendUI': recommendUI,
      'prefab/ui/signUI': signUI,
      'prefab/ui/douyinPropUI': douyinPropUI,
      'prefab/ui/addShortcutUI': addShortcutUI,
      'prefab/ui/agreeUI': agreeUI,
      'prefab/ui/privacyUI': privacyUI,
      'prefab/ui/LoadGameUI': loadGameUI,
      'prefab/node/lvItem': levelTile,
      'prefab/node/gifts': gifts,
      'prefab/toast': toast,
    },
    pictures: logos,
    json: { 'json/LvInfos': levels.map((level) => level.row) },
    sounds: {
      'audio/startBgm': { kind: 'music', mood: 'playful' },
      'audio/xuanzhong': { kind: 'tone', name: 'click' },
    },
  });
