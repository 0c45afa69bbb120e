import { register, tween } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Somebody who wants to be let in. */
interface Caller {
  who: string;
  isImpostor?: true;
  /** What must be found out about him, where the camera helps, and what it is worth to treat him as he deserves. */
  clues: readonly string[];
  filmed?: string;
  right: string;
  begins?: Look;
  /** How he looks when he is let in, */
  welcomed?: Look;
  /** and what he says at the locked door, when he is let in, and when he is taken away. */
  knocks?: string;
  enters?: string;
  protests: string;
  caught?: Look;
  /** Once he is seen through he says and does something else. */
  seenThrough?: Pick<Caller, 'enters' | 'caught'> & { protests?: string };
}

const WAY = 800;
const ESCORT = 'niunaigong';
const ESCORT_WAITS = { x: 712, y: -214.901 };
const BUBBLE = '伪人SayNode';

/** What spoils the night. */
const UNPROVEN = '判断条件缺少';
const IMPOSTOR_INSIDE = '清洁工进入';
const WRONG_ARREST = '住户抓捕错误';

/** The door of a shelter: whoever knocks is let in or taken away, and the whole night is judged. */
export class Level_15_220 extends RuleScript {
  /** Whose turn it is, from 1 on. */
  louceng = 1;
  isSuomen = true;

  private readonly callers: readonly Caller[] = [
    {
      who: 'heiyanmou',
      clues: ['1_1', '1_2'],
      right: '1_3',
      begins: { wears: { heiyanmou: { '剑 拔出': '剑' } }, plays: { heiyanmou: 'daiji' }, show: ['上滑刀鞘'] },
      knocks: '听说这里有我的同类',
      welcomed: { wears: { heiyanmou: { '剑 拔出': '剑' } } },
      protests: '你们竟敢耍我！',
      caught: { wears: { heiyanmou: { '剑 拔出': '剑' } }, plays: { heiyanmou: 'shengqi' } },
    },
    {
      who: 'xiaochou',
      isImpostor: true,
      clues: ['2_1', '2_2'],
      right: '2_3',
      protests: '你凭什么抓我？！',
      seenThrough: { protests: '这是刚长出来的一张新脸~', caught: { plays: { xiaochou: 'haipa' } } },
    },
    {
      who: 'pengke',
      isImpostor: true,
      clues: ['3_1', '3_2'],
      right: '3_3',
      begins: { bones: { pengke: { 害怕美瞳: true } }, wears: { pengke: { 空洞黑脸: '朋克男待机表情' } } },
      knocks: '他跟我说这里比较安全~',
      enters: '这的安保真不错！',
      protests: '等等，你听我解释！',
      caught: { plays: { pengke: 'haipa' } },
    },
    {
      who: 'jiemei',
      clues: ['4_1', '4_2'],
      filmed: '4_2',
      right: '4_3',
      begins: {
        bones: { jiemei: { 颈带: false, 痣: false, 绷带: true } },
        show: ['下滑绷带'],
        hide: ['脖子判断'],
      },
      knocks: '猜猜我是谁~',
      protests: '有没有搞错？！',
      caught: { plays: { jiemei: 'shengqi' } },
      seenThrough: { enters: '猜对咯！' },
    },
    {
      who: 'louhu',
      clues: ['5_2', '5_3'],
      filmed: '5_3',
      right: '5_4',
      begins: {
        wears: { louhu: { 开衣服: '关衣服', 放下胳膊: '放下胳膊' } },
        bones: { louhu: { 冒兜: true, 小手2: false, 小手1: false } },
        plays: { louhu: 'animation' },
        show: ['上滑兜帽', '双击肚子'],
      },
      knocks: '搞快点！',
      enters: '算你识相！',
      protests: '你眼瞎啊！',
    },
  ];

  /** Whoever has just come in is safe when the door is locked while the next one is on his way. */
  private readonly lockedBehind: Readonly<Record<number, string>> = { 2: '1_4', 5: '4_4', 6: '5_5' };

  protected readonly rules: readonly Rule[] = [
    { is: 'initGame', do: () => this.init() },
    { is: '人物切换', do: () => void this.showSwitch() },
    { is: '看监控', do: () => this.note(this.caller?.filmed) },
    { is: '开锁', do: () => this.unlock() },
    { is: '关锁', do: () => this.lock() },
    { is: '抓捕', do: () => void this.arrest() },
  ];

  private get caller(): Caller | undefined {
    return this.callers[this.louceng - 1];
  }

  private get isSeenThrough(): boolean {
    return this.level.isHaveStates([...(this.caller?.clues ?? [])]);
  }

  private note(state?: string): void {
    if (state) this.level.addHaveStates([state]);
  }

  // The next one

  private init(): void {
    if (this.caller?.begins) wear(this, this.caller.begins);
  }

  private async showSwitch(): Promise<void> {
    this.init();
    const { caller } = this;
    if (!caller) return;
    await this.walk(caller.who, WAY);
    // Nobody waits in front of an open door.
    if (!this.isSuomen) {
      this.note(caller.isImpostor ? IMPOSTOR_INSIDE : UNPROVEN);
      return this.enter();
    }
    this.touches(false);
    if (caller.knocks) await this.say(BUBBLE, caller.knocks);
    this.touches(true);
  }

  private async walk(who: string, way: number): Promise<void> {
    const node = this.gN(who);
    if (node) tween(node).by(1, { x: way }).start();
    await this.wait(1);
  }

  // The buttons

  private press(then: string): void {
    void this.sound('摁按钮');
    this.scheduleOnce(() => void this.sound(then), 0.3);
    wear(this, { hide: ['点击喷头1', '点击喷头2'] });
  }

  private unlock(): void {
    this.press('门打开');
    this.isSuomen = false;
    void this.enter();
  }

  private lock(): void {
    this.press('门上锁');
    if (!this.isSuomen) this.note(this.lockedBehind[this.louceng]);
    this.isSuomen = true;
  }

  private async enter(): Promise<void> {
    const { caller, isSeenThrough } = this;
    if (!caller) return;
    if (caller.welcomed) wear(this, caller.welcomed);
    const line = (isSeenThrough && caller.seenThrough?.enters) || caller.enters;
    this.note(caller.isImpostor ? IMPOSTOR_INSIDE : isSeenThrough ? caller.right : UNPROVEN);
    if (line) await this.say(BUBBLE, line);
    await this.walk(caller.who, WAY);
    await this.wait(0.5);
    this.gNa('红按钮遮挡', false);
    this.louceng += 1;
    if (this.caller) return this.showSwitch();
    this.touches(true);
    await this.wait(1);
    this.panduan();
  }

  private async arrest(): Promise<void> {
    this.press('警报声');
    const { caller, isSeenThrough } = this;
    if (!caller) return;
    const { protests, caught } = { ...caller, ...(isSeenThrough && caller.seenThrough) };
    if (caught) wear(this, caught);
    void this.startLine(BUBBLE, protests);
    await this.wait(2);
    await this.walk(ESCORT, -650);
    await this.wait(0.1);
    void this.walk(caller.who, -WAY);
    await this.walk(ESCORT, -WAY);
    wear(this, { place: { [ESCORT]: ESCORT_WAITS } });
    this.note(!caller.isImpostor ? WRONG_ARREST : this.isSeenThrough ? caller.right : UNPROVEN);
    this.louceng += 1;
    if (this.caller) return this.showSwitch();
    this.panduan();
  }

  private panduan(): void {
    if (this.level.getIsWin()) this.win();
    else this.lose(this.has(IMPOSTOR_INSIDE) ? 'overGameAni1' : 'overGameAni2');
  }
}
register({ Level_15_220 });
