import { AudioManager } from '#script/manager/AudioManager';
import { RuleScript } from '../script/RuleScript';

/** An inspector is on his way to a dormitory in which something can be heard that he must not hear. */
export abstract class DormScript extends RuleScript {
  audioNum = 0;
  /** The clip that plays from the start. */
  protected abstract readonly noise: string;

  override start(): void {
    super.start();
    this.music(this.noise);
  }

  protected silence(): void {
    this.audioNum = 1;
    AudioManager.stopBG();
  }

  protected isShown(name: string): boolean {
    return this.gN(name)?.active === true;
  }

  /** What the inspector says, whoever else he finds. */
  protected accuse(isSomebodyInBed: boolean): void {
    if (isSomebodyInBed) void this.narrate('躲被窝里那个，你哪个宿舍的？', '1');
    else void this.narrate('有哪个宿舍像你们这样啊', '2');
  }
}
