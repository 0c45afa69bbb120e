import { register } from '#engine';
import { DateDuel } from './DateDuel';

/** What she says when she is pleased. */
export const PLEASED = '还是你懂我！';
export const quarrel = { she: '讨厌！不跟你逛了！', he: '你怎么啦？', goes: 'bei', stays: 'ku' };
const PRESENT = '榴莲';
/** Too large for her hand. */
const unwieldy = ['瑜伽球', '海鲜拼盘'];

/** A date with presents: a kiss for the right one. */
export class Level_24_4 extends DateDuel {
  protected override readonly cards = { picture: 'img/框', width: 244, height: 242 };
  protected readonly quarrel = quarrel;

  override resetAnim(): void {
    super.resetAnim();
    this.npcSpine?.setBoneActive(PRESENT, false);
  }

  protected receive(picked: string): void {
    if (unwieldy.includes(picked)) return;
    this.npcSpine?.setBoneActive(PRESENT, true);
    this.npcSpine?.setAttachment(PRESENT, picked);
  }

  protected listen(isRight: boolean): void {
    this.play('npcSpine', isRight ? 'kaixin' : 'shengqi');
  }

  override async rightAnim(): Promise<void> {
    const seconds = await this.says('npcSayNode', PLEASED);
    this.play('npcSpine', 'kaixin_sh');
    await this.wait(seconds);
    // Both are seen in one picture.
    this.gNa('npcSpine', false);
    this.play('mainSpine', 'qinqin');
    void this.sound('亲');
    await this.wait(1);
  }

  protected async winGame(): Promise<void> {
    this.receive('苹果切片');
    await this.rightAnim();
    this.end('winGame', true);
  }
}

register({ Level_24_4 });
