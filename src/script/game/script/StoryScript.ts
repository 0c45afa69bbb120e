import type { LevelPre_15 } from '../Game_15/LevelPre_15';
import type { StoryLevel } from '../story/StoryLevel';
import { LevelScript } from './LevelScript';

/** The script of a level that is decided by the story's states. */
export abstract class StoryScript<L extends StoryLevel = LevelPre_15> extends LevelScript<L> {
  has(...states: readonly string[]): boolean {
    return this.level.isHaveStates(states);
  }

  /** The controller decides by the states that were reached. */
  judge(): void {
    this.level.updateIsWin();
  }

  // Speech

  /** A line in a bubble; resolves to its length in seconds as soon as it is heard. */
  async startLine(bubble: string, str: string, clip = str, volume = 1): Promise<number> {
    const line = { node: bubble, str, audio: { resUrl: clip, value: volume } };
    return (await this.level.sayNodeQipaoTween(line)) ?? 0;
  }

  /** A line in a bubble; resolves when it is over. */
  async say(bubble: string, str: string, clip = str): Promise<void> {
    await this.wait(await this.startLine(bubble, str, clip));
  }

  /** A line in the subtitle bar; resolves when it is over. */
  async narrate(str: string, clip = str): Promise<void> {
    await this.wait(await this.level.sayLine({ str, audio: { resUrl: clip, value: 1 } }));
  }
}
