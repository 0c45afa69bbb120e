import { audio } from '#engine';
import { Hold } from './Hold';

/** The music is silent, and plays on afterwards. */
export const silence = new Hold((isOn) => (isOn ? audio.pauseMusic() : audio.resumeMusic()));

/** After a video, for which some hosts stop the music unasked. Under a screen that wants it silent it stays so. */
export function resumeMusic(): void {
  // Or it would count as playing, and nothing would start.
  audio.pauseMusic();
  if (!silence.isOn) audio.resumeMusic();
}
