import type { AudioClip } from '../../audio/AudioClip';
import { samplesOf } from '../../audio/synthesise';
import type { HostApi } from './HostApi';
import { waveFile } from './waveFile';

/** The lines of a level and more; some 15 MB of the phone's room. */
const MOST = 100;

interface Written {
  path: string;
  isThere: Promise<void>;
}

/** Hosts play files only: a sound that the game makes itself is written into the host's folder for such files. */
export class SoundFiles {
  /** The oldest come first. */
  private readonly files = new Map<AudioClip, Written>();

  constructor(private readonly host: HostApi) {}

  /** Answers the file's path. A new file takes the place of the oldest that is not heard. */
  async pathOf(clip: AudioClip, heard: ReadonlySet<AudioClip>): Promise<string> {
    if (clip.url) return clip.url;
    let file = this.files.get(clip);
    if (!file) {
      const path = this.takePath(heard);
      file = { path, isThere: this.write(clip, path) };
      this.files.set(clip, file);
      file.isThere.catch(() => this.files.delete(clip));
    }
    await file.isThere;
    return file.path;
  }

  private takePath(heard: ReadonlySet<AudioClip>): string {
    const old = this.files.size < MOST ? undefined : [...this.files].find(([clip]) => !heard.has(clip));
    if (!old) return `${this.host.env.USER_DATA_PATH}/sound-${this.files.size}.wav`;
    const [clip, { path }] = old;
    this.files.delete(clip);
    return path;
  }

  private async write(clip: AudioClip, path: string): Promise<void> {
    this.host.getFileSystemManager().writeFileSync(path, waveFile(await samplesOf(clip.recipe!)));
  }
}
