import { register, type Node, type Vec2 } from '#engine';
import { wear } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Beside his wife, and for the kiss before her. */
const BESIDE = { x: -305, y: 0 };
const BEFORE = { x: 240, y: -85 };
/** What is seen of him only from the front. */
const FRONT = ['正脸', '表情', '大哥狗皮帽子正面'];

/** A photograph before the guests leave. First she must have forgiven him. */
export class Level_15_66 extends RuleScript {
  isqin = false;

  protected readonly rules: readonly Rule[] = [
    // Her bag hangs from the arm that she has raised.
    { if: () => this.has('4') && this.gN('t5')?.active === true, once: true, look: { place: { t5: { x: 430, y: -95 } } } },
    { if: () => !this.isqin && this.has('1', '2', '3', '6', '7'), do: () => this.offerKiss() },
    {
      on: '滑动大嫂',
      look: {
        hide: ['大嫂花棉袄生气', '大嫂生气状态兔子包'],
        show: ['大嫂花棉袄比耶'],
        also: [
          { if: { has: ['5'] }, hide: ['大嫂比耶状态兔子包'] },
          { if: { lacks: ['5'] }, show: ['大嫂比耶状态兔子包'] },
        ],
      },
    },
    {
      on: '滑动大哥',
      look: {
        hide: ['大哥害羞表情'],
        show: ['大哥开心表情'],
        also: [
          { if: { has: ['2'] }, hide: ['大哥军大衣捂脸'], show: ['大哥军大衣比耶'] },
          { if: { lacks: ['2'] }, hide: ['大哥普通衣服捂脸'], show: ['大哥普通衣服比耶'] },
        ],
      },
    },
    { on: '亲大嫂', do: () => this.kiss() },
  ];

  /** He can be taken again, and she can be kissed. */
  private offerKiss(): void {
    this.gN('大哥')?.setSize(200, 600);
    this.gNa('s10', true);
  }

  private kiss(): void {
    this.bring(this.gN('huaPre'), BEFORE);
    wear(this, { hide: FRONT, show: ['侧脸'] });
    if (this.has('9')) {
      this.isqin = true;
      wear(this, { hide: ['大哥络腮胡侧面', '大嫂生气表情', 's10'], show: ['大嫂开心表情'], adds: ['10'] });
      void this.narrate('媳妇儿，别生气了奥，最稀罕你了', '10_2');
      this.tell('updateMoeny_10');
    } else void this.narrate('别给我整这死出嗷！', '10_1');
    this.scheduleOnce(() => {
      this.bring(this.gN('背景'), BESIDE, 2);
      wear(this, { hide: ['侧脸'], show: FRONT });
    }, 2);
  }

  private bring(to: Node | null, place: Vec2, zIndex?: number): void {
    const husband = this.gN('大哥');
    if (!husband || !to) return;
    husband.parent = to;
    husband.position = place;
    if (zIndex !== undefined) husband.zIndex = zIndex;
  }
}
register({ Level_15_66 });
