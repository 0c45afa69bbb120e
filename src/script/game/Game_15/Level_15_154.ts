/*
 * Turns the dishes chosen in a quiz into attachments of one standing figure. Each table maps a
 * state to a part of an attachment name, and events from the story pick the moment to apply it.
 * Face, build and legs need the skin as a suffix, so the name is put together from two tables.
 */
import { register } from '#engine';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

type Foods = Readonly<Record<string, string>>;
const faces: Foods = { '2草莓': '尖脸', '2豆腐': '方脸', '2秋葵': '帅脸' };
const features: Foods = { '3象拔蚌': '黑皮脸大鼻子', '3香肠': '黑皮脸香肠嘴', '3葡萄': '黑皮脸帅脸' };
const skins: Foods = { '4剥壳鸡蛋': '正常', '4醋': '黑皮', '4酸奶': '白皮' };
const figures: Foods = { '5带鱼': '瘦', '5巧克力': '腹肌', '5冬瓜': '胖' };
const legs: Foods = { '6鸡腿': '鸡爪', '6萝卜': '胖腿' };

/** A man becomes what he eats: six dishes before his date. */
export class Level_15_154 extends QuizScript {
  protected override readonly breath = 1;

  protected readonly rules: readonly Rule[] = [
    this.answering,
    { on: '白皮', do: () => this.colourFace('白皮') },
    { on: '正常皮', do: () => this.colourFace('正常') },
    {
      on: '黑皮',
      do: () => {
        // These names already contain the skin, so unlike the face they get no suffix.
        const [feature] = this.eaten(features);
        if (feature) this.standSpine?.setAttachment('初始五官', feature);
        this.colourFace('黑皮');
      },
    },
    { on: '身材', do: () => this.shape('初始', figures) },
    { on: '腿', do: () => this.shape('短腿初始', legs) },
  ];

  override start(): void {
    super.start();
    this.scheduleOnce(() => void this.updateOption(), 2.5);
  }

  protected override speak(question: string): void {
    void this.narrate(question, String(this.xuanxiangIndex + 1));
  }

  /** What came of the dishes that he has had. */
  private eaten(foods: Foods): string[] {
    // Only dishes whose state is held give a name, so a dish missing from the table changes
    // nothing.
    return Object.keys(foods).flatMap((food) => (this.has(food) ? [foods[food]!] : []));
  }

  private colourFace(skin: string): void {
    // With 2豆腐 eaten and 黑皮 as skin, the attachment is 方脸黑皮.
    for (const face of this.eaten(faces)) this.standSpine?.setAttachment('初始圆脸', face + skin);
  }

  /** Nothing grows before the skin is settled. */
  private shape(slot: string, foods: Foods): void {
    const [skin] = this.eaten(skins);
    // With 4醋 and 5冬瓜 this sets 胖黑皮; without a skin dish the slot stays as it is.
    if (skin) for (const shape of this.eaten(foods)) this.standSpine?.setAttachment(slot, shape + skin);
  }
}
register({ Level_15_154 });
