import { register, tween } from '#engine';
import { holds, type Condition } from '../script/conditions';
import { wear, type Look } from '../script/looks';
import { switched } from '../script/pose';
import { RuleScript, type Rule } from '../script/RuleScript';

interface Customer {
  /** His figure, and the slot for what he is given; but for the last one a bone that hides it is called the same. */
  name: string;
  hair: string;
  /** The hairstyle that he wants, and what must be done before. */
  wants: string;
  needs?: Condition;
  asks: string;
  pleased: string;
  angry: string;
  /** Keeps his mouth shut while he asks, or while he says what he thinks of it. */
  mumbles?: 'asking' | 'replying';
  right?: Look;
  wrong?: Look;
}

export const CUSTOMERS: readonly Customer[] = [
  {
    name: 'jinmu',
    hair: '金木头发',
    wants: '金木头发',
    asks: '三年没头发，全补上！',
    pleased: '够用到退休了！',
    angry: '就这点？不够掉三天的！',
    right: { bones: { jinmu: { 手: true } } },
    wrong: { bones: { jinmu: { 眼罩: false } } },
  },
  {
    name: 'kakaxi',
    hair: '卡卡西头发',
    wants: '卡卡西头发',
    asks: '照我家贵宾犬烫！',
    pleased: '汪！一模一样！',
    angry: '我家狗都不认识我了！',
    mumbles: 'replying',
  },
  {
    name: 'goujuan',
    hair: '狗卷头发',
    wants: '狗卷头发',
    needs: { has: ['拉下领子'] },
    asks: '相亲，要高十厘米！',
    pleased: '一米八！谁敢不信？',
    angry: '怎么看着更矮了！',
    mumbles: 'asking',
  },
  {
    name: 'lufei',
    hair: '路飞头发',
    wants: '路飞头发',
    asks: '只剪中间，给你半价！',
    pleased: '省一半，真会过！',
    angry: '剪多了！我可不加钱！',
  },
  {
    name: 'wutiaowu',
    hair: '秃头被剪',
    wants: '五条悟头发',
    asks: '就剪一厘米！',
    pleased: '一点没多！',
    angry: '这叫一厘米？！',
  },
];
const LAST = CUSTOMERS.length - 1;

const bones = (name: string, on: boolean, ...names: string[]) => ({ bones: { [name]: switched(on, ...names) } });

/** How all of them come in. */
const AT_FIRST: Look = {
  show: ['下滑衣领', '拖动草帽'],
  hide: ['摘下眼罩'],
  also: [
    bones('jinmu', false, '手', '金木头发'),
    bones('jinmu', true, '眼罩'),
    { ...bones('goujuan', false, '狗卷头发'), wears: { goujuan: { 衣服立领: '衣服立领' } } },
    bones('kakaxi', false, '卡卡西头发'),
    { ...bones('lufei', false, '路飞头发', '草帽背', '草帽带子'), wears: { lufei: { 戴帽子身体: '戴帽子身体' } } },
    bones('lufei', true, '戴草帽'),
    { ...bones('wutiaowu', false, '眼罩'), wears: { wutiaowu: { 秃头被剪: '秃头', 眼罩: '眼罩', 身体: '身体' } } },
  ],
  plays: { ...Object.fromEntries(CUSTOMERS.map(({ name }) => [name, 'daiji'])), lifashi: 'animation' },
};

/** Five customers, one after another, and each gets the hair that he asked for. Or not. */
export class Level_15_256 extends RuleScript {
  /** Who is being served. */
  renwu = 0;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: { show: ['布条', '拖动剪刀'], removes: ['拉下领子', '摘掉草帽', '遮住眼睛', '剪掉头发', '戴假发', '五条悟头发'] },
      do: () => {
        this.startTime();
        wear(this, AT_FIRST);
        this.touches(true);
      },
    },
    { on: 'updateGame', do: () => void this.updateGame() },
    { on: 'initRenwu', do: () => wear(this, AT_FIRST) },
    { on: 'faxing', if: () => this.renwu < LAST, do: ({ sender }) => void this.tryOn(sender?.node.name ?? '') },
    { on: 'faxing', if: () => this.renwu === LAST, do: ({ sender }) => this.tryBlind(sender?.node.name ?? ''), ends: true },
    { on: 'panduanGame', do: () => void this.unveil() },
  ];

  private get customer(): Customer {
    return CUSTOMERS[this.renwu]!;
  }

  /** The next one sits down and says what he wants. */
  async updateGame(): Promise<void> {
    const chair = this.gN('椅子')?.children[this.renwu];
    if (!chair) return;
    const { asks, name, mumbles } = this.customer;
    tween(chair).to(1, { x: 0 }).start();
    await this.wait(1);
    this.play(name, mumbles === 'asking' ? 'daiji' : 'daiji_sh');
    await this.say('客人SayNode', asks);
    this.play(name, 'daiji');
    this.touches(true);
  }

  private async tryOn(hairstyle: string): Promise<void> {
    const { name, hair, wants, needs, right, wrong } = this.customer;
    wear(this, { bones: { [name]: { [hair]: true } }, wears: { [name]: { [hair]: hairstyle } } });
    const isRight = hairstyle === wants && holds(needs, this.level);
    const change = isRight ? right : wrong;
    if (isRight) this.level.addHaveStates([String(this.renwu + 1)]);
    if (change) wear(this, change);
    await this.reply(() => isRight);
  }

  /** The last one does not see what he gets. */
  private tryBlind(hairstyle: string): void {
    const { name, hair, wants } = this.customer;
    wear(this, { show: ['摘下眼罩'], wears: { [name]: { [hair]: hairstyle } }, adds: hairstyle === wants ? ['5'] : [] });
  }

  private async unveil(): Promise<void> {
    wear(this, { wears: { wutiaowu: { 眼罩: '掀开眼罩', 身体: '掀身体' } } });
    await this.reply(() => this.has('五条悟头发'));
  }

  private async reply(isPleased: () => boolean): Promise<void> {
    const { name, pleased, angry, mumbles } = this.customer;
    const talk = mumbles === 'replying' ? '' : '_sh';
    this.play(name, `${isPleased() ? 'daiji' : 'shengqi'}${talk}`);
    if (!isPleased()) this.play('lifashi', 'zhengjing', 1);
    await this.say('客人SayNode', isPleased() ? pleased : angry);
    this.play(name, isPleased() ? 'daiji' : 'shengqi');
    if (isPleased()) await this.likai();
    else this.lose();
  }

  /** He goes, and makes room for the next one. */
  async likai(): Promise<void> {
    if (this.renwu === LAST) return this.win();
    const chair = this.gN('椅子')?.children[this.renwu];
    if (chair) tween(chair).to(1, { x: 1000 }).start();
    await this.wait(1.5);
    this.renwu += 1;
    await this.updateGame();
  }
}
register({ Level_15_256 });
