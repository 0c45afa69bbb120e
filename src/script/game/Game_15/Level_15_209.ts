import { register, tween } from '#engine';
import { Tools } from '#script/common/Tools';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

const PAGES = 6;
/** What the glass holds after each pouring. */
const MIXED = ['番茄酱', '辣椒酱', '伏特加'] as const;

/** How each room is before the cook has touched anything. */
const rooms = {
  1: {
    show: ['一楼门', '右滑柜子', '右滑浴室门', '猫咪', '猫屎', '生菜', '黄芥末酱', '浴室门'],
    hide: ['上滑野猪手', '柜子里', '面包', '面包完整', '排骨', '猪肋排车上', '猪肋排车上完整', '兔子车上'],
  },
  2: {
    show: ['二楼门', '右滑洗手间门', '洗手间门', '小番茄', '葡萄', '魔术帽正'],
    hide: ['五个番茄', '红酒', '魔术帽反', '魔术帽加水', '魔术帽葡萄', '魔术帽番茄晃', '魔术帽红酒晃', '魔术帽头上'],
    plays: { tu: 'daiji' },
  },
  3: {
    show: ['三楼门', '番茄', '上滑沙发', '右滑厨房门', '厨房门', '挂着辣椒', '拖动鹿角'],
    hide: ['鹿头番茄', '鹿角', '番茄汁', '辣椒酱', '伏特加'],
    bones: { lu: { 鹿角: true } },
  },
} satisfies Readonly<Record<number, Look>>;
const hatless: Look = { bones: { tu: { 魔术帽带: false } } };

/** A floor of the hotel, and the guest who is hungry there. */
interface Guest extends Floor {
  room: string;
  /** Opens when the cook has heard the order. */
  entrance: string;
  who: string;
  bubble: string;
  /** What he orders, and the clip of it. */
  orders: readonly [text: string, clip: string];
  praises: string;
  /** Reached with the praise; the last guest's leads to the win. */
  served?: string;
  /** What he leaves for the cook. */
  tips?: Look;
  complains: string;
  /** How he looks when he complains. */
  cross?: string;
}

/** Room service with an empty kitchen: the cook finds everything in the rooms of his guests. */
export class Level_15_209 extends FloorScript {
  protected override readonly theme = ['恐怖背景音乐', 1] as const;
  protected override readonly button = '按钮';

  /** The page of the recipe book, from 1 on. */
  caipu = 1;
  /** How much is in the drink. */
  jiu = 0;

  protected readonly floors: Readonly<Record<number, Guest>> = {
    1: {
      room: '一楼',
      entrance: '一楼门',
      who: 'yezhu',
      bubble: '一楼客人SayNode',
      orders: ['给我个三明治。', '给我个三明治'],
      needs: { has: ['1', '2', '3', '4'] },
      praises: '手艺不错！',
      served: '5',
      tips: { show: ['上滑野猪手'] },
      complains: '噢，你的手艺真是太差劲了！',
      again: { removes: ['1', '2', '3', '4', '5'], also: [rooms[1]] },
    },
    2: {
      room: '二楼',
      entrance: '二楼门',
      who: 'tu',
      bubble: '二楼客人SayNode',
      orders: ['我想吃一点肉，你知道的，魔术师非常耗费体力！', '我想吃一点肉，你知道的，魔术师非常耗费体力！'],
      needs: { has: ['6', '7', '8', '9', '10'] },
      praises: '我吃的很饱，谢谢你。',
      served: '11',
      complains: '这不能满足我的需求！',
      cross: 'shengqi',
      again: {
        show: ['猪肋排车上', '拖动水'],
        hide: ['猪肋排车上完整', '兔子车上'],
        removes: ['6', '7', '8', '9', '10', '11', '-1'],
        also: [rooms[2]],
      },
    },
    3: {
      room: '三楼',
      entrance: '三楼门',
      who: 'lu',
      bubble: '三楼客人SayNode',
      orders: ['给我来一杯血腥玛丽。', '给我来一杯血腥玛丽。'],
      needs: { has: ['12', '13', '14', '15'] },
      praises: '嗯，不错的调酒...不过...',
      complains: '怎么，调酒都不会吗？糟糕的酒店',
      cross: 'shengqi',
      again: {
        show: ['兔子车上'],
        hide: ['猪肋排车上', '猪肋排车上完整'],
        removes: ['12', '13', '14', '15'],
        also: [rooms[3]],
      },
    },
  };

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      look: { hide: ['突脸'], also: [hatless] },
      do: () => {
        this.moveCook('蛤蟆最外图层');
        if (this.louceng === 2) this.allowTrick(false);
        if (this.louceng === 3) this.jiu = 0;
        this.playFloorAgain();
      },
    },
    {
      is: 'startGame',
      look: { also: [hatless, ...Object.values(rooms)] },
      do: () => {
        this.allowTrick(false);
        this.jiu = 0;
      },
    },
    { is: '加酒', do: () => this.pour() },
    { is: 'updateGame', do: () => this.judgeFloor('overGame') },
    { is: '客房服务', do: () => void this.serve() },
  ];

  /** The hat does no tricks for a hungry magician. */
  private allowTrick(on: boolean): void {
    const hat = this.gN('魔术帽正');
    if (hat) this.level.setLvItemClick(hat, on);
  }

  private moveCook(to: string): void {
    const [cook, place] = [this.gN('hama'), this.gN(to)];
    if (cook && place) Tools.setNodeParent(cook, place);
  }

  // A guest

  /** The cook knocks, hears what is wanted, and is in. */
  private async serve(): Promise<void> {
    const guest = this.floors[this.louceng];
    if (!guest) return;
    this.play('hama', 'qiaomen_sh');
    await this.say('厨师SayNode', '你好，客房服务，请问您晚餐吃点什么？');
    this.play('hama', 'daiji');
    this.play(guest.who, 'daiji_sh');
    const length = await this.startLine(guest.bubble, ...guest.orders);
    this.gNa(guest.entrance, false);
    this.moveCook(guest.room);
    await this.wait(length);
    this.play(guest.who, 'daiji');
    this.offerButton();
  }

  protected override pass(guest: Guest): void {
    void this.thank(guest);
  }

  private async thank(guest: Guest): Promise<void> {
    const { served, tips, praises } = guest;
    if (served) this.level.addHaveStates([served]);
    if (this.louceng === 2) this.allowTrick(true);
    await this.hear(guest, praises, 'daiji');
    if (!served) return this.win();
    if (tips) wear(this, tips);
    this.louceng += 1;
    this.touches(true);
  }

  protected override fail(guest: Guest, failure: string): void {
    void this.hear(guest, guest.complains, guest.cross ?? 'daiji').then(() => this.lose(failure));
  }

  private async hear({ who, bubble }: Guest, line: string, mood: string): Promise<void> {
    this.play(who, `${mood}_sh`);
    await this.say(bubble, line);
    this.play(who, mood);
  }

  private pour(): void {
    this.jiu = Math.min(this.jiu + 1, MIXED.length);
    wear(this, { wears: { hama: { 伏特加: MIXED[this.jiu - 1]! } }, plays: { hama: 'chao' } });
  }

  // The recipe book

  openCaipu(): void {
    const book = this.gN('菜谱');
    if (!book) return;
    this.touches(false);
    book.active = true;
    this.showPage();
    book.scale = 0;
    tween(book)
      .to(0.3, { scaleX: 1, scaleY: 1 })
      .call(() => this.touches(true))
      .start();
  }

  caipuAdd(): void {
    this.turnPage(1);
  }

  caipuDel(): void {
    this.turnPage(-1);
  }

  private turnPage(by: number): void {
    this.caipu = ((this.caipu - 1 + by + PAGES) % PAGES) + 1;
    this.showPage();
  }

  private showPage(): void {
    for (const page of this.gN('菜谱列表')?.children ?? []) page.active = page.name === `菜谱${this.caipu}`;
  }
}
register({ Level_15_209 });
