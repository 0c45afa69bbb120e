import { Figure, Label, stopTweens, tween, type Node } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import type { LevelBase } from '../LevelBase';
import type { ArmAniInfo, AudioInfo, SayInfo, SubtitleInfo } from '../LvJson';
import { clipLength } from './sounds';

/** A pause after a subtitle line's clip. */
export const BREATH = 0.2;

/** Speaks one line at a time: a new line stops the clip of the last one. */
export class Voice {
  lastClip: string | null = null;
  private cutShort = () => {};

  /** Somebody else speaks: whoever has not finished goes on with what he did before. */
  takeOver(cutShort: () => void): void {
    this.cutShort();
    this.cutShort = cutShort;
  }

  /** Resolves to the clip's length once it plays; a clip that does not load counts as 0. */
  async speak(clip: AudioInfo): Promise<number> {
    AudioManager.stopAudioForName(this.lastClip);
    this.lastClip = clip.resUrl;
    const length = await playLine(clip);
    // The next line may have begun while this clip was still loading.
    if (this.lastClip !== clip.resUrl) AudioManager.stopAudioForName(clip.resUrl);
    return length;
  }
}

export async function playLine(clip: AudioInfo): Promise<number> {
  return clipLength(await AudioManager.playAudio(clip.resUrl, clip.value ?? 1, BUNDLE_TYPE_ENUM.LEVEL));
}

/** A speaker plays an animation: the node that the record names, or else the bubble's parent. */
export function runArmAni(
  level: LevelBase,
  info: ArmAniInfo | undefined,
  animation?: string,
  bubble?: Node | null,
): void {
  if (!info || !animation) return;
  const speaker = info.node ? level.getNodeForName(info.node) : bubble?.parent;
  if (speaker) level.itemOn(speaker).playArmtureAni(animation);
}

/** Whoever still moves his mouth to a line stops. */
function fallSilent(level: LevelBase, line: SayInfo, bubble: Node): void {
  for (const info of [line.armAni, line.armAni2]) {
    const speaker = info?.node ? level.getNodeForName(info.node) : bubble.parent;
    if (info && speaker?.findComponent(Figure)?.current === info.shuo) runArmAni(level, info, info.daiji, bubble);
  }
}

/** How the subtitle bars of the game modes differ. */
interface BarStyle {
  /** Seconds for which a line without a clip stays. */
  silence: number;
  /** A line without a clip may bring its own time. */
  readsTime: boolean;
  fade: number;
  /** A line may ask that the bar stays. */
  mayStay: boolean;
  /** What the player's subtitle setting does: shows and hides the bar, only hides it, or nothing. */
  setting: 'follows' | 'hides' | 'ignores';
  /** Called each time a line has had its time. */
  lineOver?: () => void;
}

/** Shows spoken lines at the edge of the picture. */
export class SubtitleBar {
  constructor(
    private readonly level: LevelBase,
    /** Bound only after the level was made. */
    private readonly bar: () => Node | null,
    private readonly style: BarStyle,
    private readonly voice = new Voice(),
  ) {}

  /** Resolves to the seconds that the line takes. */
  async say(line: SubtitleInfo): Promise<number> {
    let seconds = this.style.readsTime && line.time ? line.time : this.style.silence;
    if (line.audio) {
      // Whoever still speaks in a bubble is not heard any more.
      this.voice.takeOver(() => {});
      seconds = (await this.voice.speak(line.audio)) + BREATH;
    }
    if (!this.level.isValid) return seconds;
    runArmAni(this.level, line.armAni, line.armAni?.shuo);
    if (line.str) this.show(line.str, seconds, line);
    return seconds;
  }

  /** An empty text keeps the old one. */
  show(text: string, seconds: number, line: SubtitleInfo): void {
    const { style } = this;
    const bar = this.bar();
    if (!bar) return;
    stopTweens(bar);
    if (style.setting === 'follows') bar.active = AudioManager.isSubtitle;
    else if (style.setting === 'hides' && !AudioManager.isSubtitle) bar.active = false;
    const label = bar.findComponent(Label);
    if (label && text) label.text = text;
    const stays = style.mayStay && line.audio?.show;
    const sequence = tween(bar)
      .to(style.fade, { opacity: 255 })
      .delay(seconds)
      .call(() => {
        runArmAni(this.level, line.armAni, line.armAni?.daiji);
        style.lineOver?.();
      });
    if (!stays) sequence.to(style.fade, { opacity: 0 });
    sequence.start();
  }
}

/**
 * A line in a speech bubble of the picture. Resolves to its clip's length, or to nothing without a clip: then the
 * bubble stays and the speakers go on.
 */
export async function sayInBubble(
  level: LevelBase,
  line: SayInfo,
  keep = false,
  voice?: Voice,
): Promise<number | undefined> {
  const bubble = level.getChildForName(line.node);
  if (!bubble) {
    console.error(`找不到节点：${line.node}`);
    return undefined;
  }
  let isCutShort = false;
  if (line.audio) {
    // The end of the line before must not hide this one while its clip still loads.
    stopTweens(bubble);
    voice?.takeOver(() => {
      isCutShort = true;
      fallSilent(level, line, bubble);
    });
  }
  if (line.str && AudioManager.isSubtitle) {
    bubble.active = true;
    level.itemOn(bubble).setLabString(line.str);
  }
  runArmAni(level, line.armAni, line.armAni?.shuo, bubble);
  runArmAni(level, line.armAni2, line.armAni2?.shuo, bubble);
  if (!line.audio) return undefined;

  const seconds = await (voice ? voice.speak(line.audio) : playLine(line.audio));
  if (!bubble.isValid) return seconds;
  stopTweens(bubble);
  tween(bubble)
    .delay(seconds)
    .call(() => {
      if (!keep) bubble.active = false;
      // The speaker has fallen silent already, and may have begun something else.
      if (isCutShort) return;
      runArmAni(level, line.armAni, line.armAni?.daiji, bubble);
      runArmAni(level, line.armAni2, line.armAni2?.daiji, bubble);
    })
    .start();
  return seconds;
}
