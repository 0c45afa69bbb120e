import type { Armature, Node, Skeleton } from '#engine';
import { StoryScript } from '../script/StoryScript';
import type { Side } from './PickSide';
import { pose, type Pose } from '../script/pose';

const OPTION_TYPE_ENUM = { LEFT: 1, RIGHT: 2 } as const;

/** What changes on her, where she sits and where she stands. */
export interface Dress {
  sit?: Pose;
  stand?: Pose;
}

/** Known from the start, or following from what was put on before. */
type Told = Dress | (() => Dress);

/** Two things are offered; one of them is put on. */
export interface Offer {
  left: string;
  right: string;
  either?: Told;
  onLeft?: Told;
  onRight?: Told;
}

/**
 * She is dressed in turns, each time in one of two things. Each choice is a state, and nobody says whether it was right
 * before the last one is made.
 */
export abstract class Level_15_PickDress extends StoryScript {
  /** Shows the two things: a bone and a slot of the same name for each. */
  optionSpine: Skeleton | null = null;
  sitSpine: Skeleton | null = null;
  standSpine: Skeleton | null = null;
  smoke: Armature | null = null;
  optionNum = 8;

  curNum = 0;
  optionType: 1 | 2 = OPTION_TYPE_ENUM.LEFT;

  protected abstract readonly bones: { left: string; right: string };
  protected abstract readonly offers: readonly Offer[];
  protected abstract readonly initGirl: Dress;

  private buttons: readonly Node[] = [];

  override start(): void {
    super.start();
    const row = this.node.child('bg1');
    this.buttons = ['left', 'right'].flatMap((side) => row?.child(side) ?? []);
    if (this.smoke) this.smoke.onComplete = () => this.smoke && (this.smoke.node.active = false);
    this.putOn(this.initGirl);
    this.begin();
  }

  protected begin(): void {
    this.offer();
  }

  protected offer(): void {
    const offer = this.offers[this.curNum];
    if (!offer) return;
    for (const side of ['left', 'right'] as const) {
      const bone = this.bones[side];
      pose(this.optionSpine, { bones: { [bone]: true }, wears: { [bone]: offer[side] } });
    }
  }

  clickBtnLeft(): void {
    void this.choose('left');
  }

  clickBtnRight(): void {
    void this.choose('right');
  }

  protected async choose(side: Side): Promise<void> {
    void this.narrate(side === 'left' ? '我选左' : '我选右', side);
    this.showButtons(false);
    this.take(side);
    this.curNum += 1;
    this.puff();
    await this.wait(0.3);
    this.dress();
    this.level.addHaveStates([`${this.curNum}${this.optionType}`]);
    if (this.curNum >= this.optionNum) return this.judge();
    this.showButtons(true);
    this.offer();
  }

  /** What was not chosen stays until something else is offered. */
  protected take(side: Side): void {
    this.optionType = side === 'left' ? OPTION_TYPE_ENUM.LEFT : OPTION_TYPE_ENUM.RIGHT;
    pose(this.optionSpine, { bones: { [this.bones[side]]: false } });
  }

  /** Smoke hides how it is put on. */
  protected puff(): void {
    if (!this.smoke) return;
    this.smoke.node.active = true;
    this.smoke.play('Sprite', 1);
  }

  protected dress(): void {
    const offer = this.offers[this.curNum - 1];
    this.putOn(offer?.either);
    this.putOn(this.optionType === OPTION_TYPE_ENUM.LEFT ? offer?.onLeft : offer?.onRight);
  }

  private putOn(told: Told = {}): void {
    const { sit = {}, stand = {} } = typeof told === 'function' ? told() : told;
    pose(this.sitSpine, sit);
    pose(this.standSpine, stand);
  }

  protected showButtons(on: boolean): void {
    for (const each of this.buttons) each.active = on;
  }
}
