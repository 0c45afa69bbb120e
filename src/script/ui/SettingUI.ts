import { register, Toggle, type Node, type TouchEvent } from '#engine';
import { AdManager } from '../ads/AdManager';
import { isSwitchOn } from '../common/switches';
import { Tools } from '../common/Tools';
import { AudioManager } from '../manager/AudioManager';
import { Screen } from './Screen';

interface Switch {
  isOn: () => boolean;
  set: (on: boolean) => void;
}

const playSwitch = (key: string, off: unknown = false): Switch => ({
  isOn: () => isSwitchOn(key),
  set: (on) => Tools.setStorage(key, on || off),
});

/** By the names of their toggles. */
const switches: Record<string, Switch> = {
  musicBtn: {
    isOn: () => AudioManager.isPlayBG,
    set: (on) => {
      AudioManager.setMusicStorage(on);
      if (on) void AudioManager.playBG('startBgm', 1);
      else AudioManager.stopBG();
    },
  },
  effectBtn: { isOn: () => AudioManager.isPlayAudio, set: (on) => AudioManager.setAudioStorage(on) },
  vibBtn: { isOn: () => AudioManager.isVib, set: (on) => AudioManager.setVibStorage(on) },
  subtitleBtn: { isOn: () => AudioManager.isSubtitle, set: (on) => AudioManager.setSubtitleStorage(on) },
  dialogueBtn: { isOn: () => AudioManager.isDialogue, set: (on) => AudioManager.setDialogueStorage(on) },
  // Without a choice of the player's it is on.
  TexiaoBtn: {
    ...playSwitch('isCliCkTexiaoBtn', 'false'),
    isOn: () => Tools.getStorage('isCliCkTexiaoBtn') !== 'false',
  },
  WinReGameBtn: playSwitch('isWinReGameBtn', null),
  liveLevelBtn: playSwitch('setLiveLvActive'),
  showLvNameBtn: playSwitch('setShowLvNameActive'),
};

/** What the player hears and sees; for streamers there is a little more. */
export class SettingUI extends Screen {
  /** The switches for streamers. */
  live!: Node;

  override start(): void {
    for (const toggle of this.node.findComponents(Toggle)) toggle.isOn = switches[toggle.node.name]!.isOn();
    AdManager.isLiveLevelBtn((isShown) => (this.live.active = isShown));
  }

  /** The click comes last: it tells that sounds are on, and stays away when they are off. */
  clickSwitch({ currentTarget }: TouchEvent): void {
    switches[currentTarget.name]!.set(currentTarget.getComponent(Toggle)!.isOn);
    AudioManager.playClick();
  }
}

register({ SettingUI });
