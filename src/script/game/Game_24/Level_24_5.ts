/*
 * Supplies the looks and reactions for an outing whose course DateDuel controls. A picked item
 * changes her appearance through receive, and make-up also switches the idle and talking clips
 * that DateDuel asks for. Right replies and the final win share leap, which speaks the chant in
 * two voices and then plays the jump in slow motion.
 */
import { register } from '#engine';
import { pose, type Pose } from '../script/pose';
import { DateDuel } from './DateDuel';

/** What both call out together. */
export const CHANT = '咱们的城，就是美！';
export const SCREAM = '啊！';
export const quarrel = { she: '你根本不懂我！自己逛！', he: '我知道错了！', goes: 'shengqi', stays: 'shibai' };
/** Their voices. */
export const HER = '【女】';
export const HIM = '【男】';
/** How slow the great moment is. */
const SLOW = 0.43;
const MADE_UP = 'danzhuang';

/** What she wears or holds from then on. */
const looks: Readonly<Record<string, Pose>> = {
  冰咖啡: { bones: { 三明治: true }, wears: { 冰美式: '冰美式' } },
  法式长裙: { wears: { 黑裙子: '黑裙子' } },
  三明治: { wears: { 冰美式: '三明治' } },
  斜挎包: { bones: { 链子: true, 黄包: true } },
};

/** An outing for which she dresses up: what pleases her ends in a leap in slow motion. */
export class Level_24_5 extends DateDuel {
  /** She has put on make-up. */
  private DanZhuang = false;

  protected override readonly cards = { picture: 'img/道具框', width: 244, height: 242 };
  protected readonly quarrel = quarrel;

  /**
   * DateDuel reads this at each return to rest, so the make-up lasts through later questions.
   */
  protected override get rests(): string {
    return this.DanZhuang ? MADE_UP : super.rests;
  }
  protected override get talks(): string {
    return this.DanZhuang ? `${MADE_UP}_sh` : super.talks;
  }

  /**
   * An item without an entry in `looks` changes nothing.
   */
  protected receive(picked: string): void {
    pose(this.npcSpine, looks[picked] ?? {});
    if (picked !== '淡妆') return;
    this.DanZhuang = true;
    this.play('npcSpine', this.rests);
  }

  /**
   * Runs after receive, so on a wrong reply the angry clip replaces the idle one started there.
   */
  protected listen(isRight: boolean): void {
    if (!isRight) this.play('npcSpine', 'shengqi');
  }

  override async rightAnim(): Promise<void> {
    await this.leap();
    this.play('npcSpine', this.rests);
  }

  protected async winGame(): Promise<void> {
    await this.leap();
    this.play('npcSpine', MADE_UP);
    this.end('winGame', true);
  }

  private async leap(): Promise<void> {
    // This bubble is closed by hand below, whereas the one from `says` goes by itself.
    this.showLine(this.mainTalk, CHANT);
    void this.sound(`${CHANT}${HIM}`, 1.5);
    const seconds = await this.says('npcSayNode', CHANT, `${CHANT}${HER}`);
    this.play('npcSpine', this.talks);
    this.play('mainSpine', 'shuohua');
    await this.wait(seconds);
    if (this.mainTalk) this.mainTalk.active = false;
    this.play('npcSpine', 'chenggong');
    this.play('mainSpine', 'chengong');
    await this.wait(0.72);
    this.gNa('A', true);
    for (const voice of [HER, HIM]) void this.sound(`${SCREAM}${voice}`, 1.5);
    this.pace(SLOW);
    // Only the figures slow down, not the wait: in 0.417 seconds their clips advance about 0.417 ×
    // 0.43 = 0.18 seconds.
    await this.wait(0.417);
    // The speed stays on the skeletons until it is set again, so without this later clips would be
    // slow too.
    this.pace(1);
    this.gNa('A', false);
    this.play('mainSpine', 'daiji');
  }

  private pace(speed: number): void {
    for (const figure of [this.mainSpine, this.npcSpine]) if (figure) figure.speed = speed;
  }
}

register({ Level_24_5 });
