import { files } from '../assets/files';
import { audio } from '../audio/audio';
import type { Platform } from '../platform/Platform';
import { Heartbeat } from './Heartbeat';
import { Stage } from './Stage';

/** Lets the game be seen and heard on a platform, and run at its pace. */
export async function start(platform: Platform): Promise<void> {
  files.source = platform.files;
  audio.output = platform.sound;
  const stage = new Stage();
  await stage.open(platform.canvas);
  new Heartbeat(platform, () => stage.draw()).start();
}
