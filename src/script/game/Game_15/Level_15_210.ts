/*
 * Lets things be placed one after another, with this.count as the index into their list. A use
 * with the result '1' shows the thing's mark on the ground, and decide turns the level's own
 * verdict into a win or a loss.
 */
import { register } from '#engine';
import { wear } from '../script/looks';
import { RevealScript } from '../schemes/RevealScript';

const things = [
  ...['香料', '人淡如菊', '猫薄荷', '青梅竹马buff', '条头糕', '刺绣', '纯元周边', '歌声', '牡丹衣服'],
  ...['卫嬿婉', '凌云彻', '晋中公公', '五阿哥', 'Tessaly皇后', '华妃'],
] as const;
/** Who may come in, from either side. */
const guests = ['皇后', '皇上', '华妃', '五阿哥', '晋中公公', '凌云彻', '卫嬿婉'] as const;
const MARK = '地上';

/**
 * One starting place per guest and side: outside('左', -500) puts 左皇后 at x -500, y -250.
 */
const outside = (side: '左' | '右', x: number) => Object.fromEntries(guests.map((guest) => [side + guest, { x, y: -250 }]));

/** Two ladies gather what they like around them, people too. */
export class Level_15_210 extends RevealScript {
  protected override readonly listsRunOn = () => this.level.viewBg;

  protected override onUse(result: string): void {
    const mark = this.level.getNodeForName(`${things[this.count]}${MARK}`);
    if (mark && result === '1') mark.active = true;
  }

  protected override reveal(): void {
    this.touches(false);
    // Touches stay off until the inherited reveal calls back.
    super.reveal(() => this.touches(true));
  }

  protected override decide(): void {
    if (this.level.getIsWin()) this.win();
    else this.lose();
  }

  protected restore(): void {
    wear(this, {
      hide: ['场景1'],
      bones: { zuoren: { 猫薄荷: false }, youren: { 刺绣: false } },
      wears: { zuoren: { 待机表情: '待机表情' } },
      place: { 成功皇后: { x: -800, y: -600 }, ...outside('左', -500), ...outside('右', 500) },
    });
  }

  protected override onRewound(): void {
    // Marks before the current index are left alone: at count 2, those of 香料 and 人淡如菊 stay.
    this.hideMarks(things.slice(this.count), MARK);
  }
}
register({ Level_15_210 });
