/*
 * Plays a donkey chase: story messages change bones, clothes and animations, and speed messages
 * drive clouds and ground separately. Whether 骑驴 has been reached decides much of it: which
 * animation a spur plays, which hint appears, whether lines are spoken and where the sword
 * returns. Both bad endings, being left behind and undressing, run through the same delayed fail.
 */
import { Label, register, Skeleton, stopTweens, tween, type Node } from '#engine';
import { by, wear, type Look } from '../script/looks';
import { switched } from '../script/pose';
import type { Rule } from '../script/RuleScript';
import { SpeedRace } from '../schemes/SpeedRace';

const DUNG = ['驴粪蛋1', '驴粪蛋2', '驴粪蛋3'];
const HOOVES = ['腿1蹄', '腿2蹄', '腿3蹄', '腿4蹄'];
const MOUNTED = '骑驴';
const HINTS = ['加速提示1', '加速提示2'];
const HINT_SECONDS = 2;

/** Where the sword goes back to: beside the cart, or to whoever rides, slowly or fast. */
const SWORD = { onFoot: { x: 115.62, y: -35.127 }, riding: { x: 360.501, y: 217.827 }, racing: { x: 284.935, y: 206.917 } };

/**
 * One flag sets both drawings of the tail against each other, so the raised and the hanging one
 * are never switched on together; the dung goes with the raised one.
 */
const tail = (isUp: boolean): Look => ({ bones: { qilv: { ...switched(isUp, ...DUNG, '尾巴翘起来'), 尾巴下垂: !isUp } } });

/**
 * The bell has two cases that exclude each other: with 镇魂铃 reached, its bone is hidden and the
 * light is moved; without it, the click area 1 is exchanged for 2.
 */
const mounting: Look = {
  plays: { qilv: by('光', 'guangzhong', 'zhong') },
  show: ['鞭子2', 'tuoguang1'],
  hide: ['鞭子1', 'sao_ske', 'sao'],
  also: [
    { if: { has: ['镇魂铃'] }, bones: { qilv: { 镇魂铃: false } }, place: { guang_ske: { x: 207.356, y: -356.192 } } },
    { if: { lacks: ['镇魂铃'] }, show: ['镇魂铃2Click'], hide: ['镇魂铃1Click'] },
  ],
};

/** Somebody flees on a donkey through a night with a red moon. */
export class level_15_54 extends SpeedRace {
  Yundonghua: Node | null = null;
  Didonghua: Node | null = null;

  protected override readonly listsRunOn = () => this.level.viewBg;
  /**
   * Two rules listen for 骑驴: the second moves daomao to its riding place only if that node is
   * active at that moment.
   */
  protected readonly rules: readonly Rule[] = [
    { on: 'initAni', look: tail(false) },
    { on: '上滑驴尾巴', look: { ...tail(true), show: ['da_ske'] } },
    { on: 'startGame', do: () => void this.open() },
    { on: 'pao', look: { plays: { sao_ske: 'pao_2', qiang_ske: 'tiao' } } },
    { on: MOUNTED, look: mounting },
    { on: MOUNTED, if: () => Boolean(this.level.getNodeForName('daomao')?.active), look: { place: { daomao: { x: 417.62, y: 204.233 } } } },
    { on: '加速', do: () => this.spur() },
    {
      on: '剪驴蹄',
      look: { wears: { qilv: Object.fromEntries(HOOVES.map((hoof) => [hoof, hoof])) } },
      do: () => this.shout('该修驴蹄子了，难怪提不起速！'),
    },
    { on: '脱皮衣', do: () => void this.undress() },
    this.speedRule('speed54yun_', () => this.drive(this.Yundonghua, '云动画_54')),
    this.speedRule('speed54di_', () => this.driveGround()),
    { on: '提速提示_', do: ({ rest }) => this.hint(HINTS[this.isMounted ? 1 : 0]!, `+${rest}`) },
    { on: '减速提示_', do: ({ rest }) => this.hint('减速提示', `-${rest}`) },
    { on: 'if驴跑走', if: { lacks: [MOUNTED] }, do: () => void this.leaveWithoutHer() },
    { on: '摘眼罩', do: () => this.shout('不想变僵驴就给我赶紧跑！！', '不想变僵驴就给我赶紧跑！') },
    { on: '卸掉板车', do: () => this.shout('这玩意儿没用了，快扔掉！') },
    { on: '剑归位', if: { lacks: ['修驴蹄'] }, do: () => this.putSwordBack() },
  ];

  private get isMounted(): boolean {
    return this.has(MOUNTED);
  }

  /** Only from the donkey's back. */
  private shout(line: string, clip = line): void {
    if (this.isMounted) void this.narrate(line, clip);
  }

  private async open(): Promise<void> {
    this.item('che_ske')?.playArmtureAni('fei_1', 1, 0.5);
    await this.wait(0.5);
    this.play('yue_ske', 'bianhong', 1);
    void this.sound('红月光效');
    this.fade('红光', 255);
    this.fade('光照', 150);
    await this.wait(2);
    void this.sound('踢开棺材');
    // The fade-in took one second of the two just waited, so the two tweens on this node don't
    // overlap.
    this.fade('红光', 0);
    this.gNa('光照', false);
    await this.wait(0.5);
    wear(this, { bones: { che_ske: { 盖子弹起: false } } });
  }

  private fade(name: string, opacity: number): void {
    const node = this.gN(name);
    if (node) tween(node).to(1, { opacity }).start();
  }

  private spur(): void {
    // Matters only when mounted: on foot the donkey plays lv_zhong whatever has been taken off,
    // and its face stays as it is.
    const ridden = this.has('脱皮衣') ? 'guang_pai' : 'pai';
    this.play('qilv', this.isMounted ? ridden : 'lv_zhong');
    if (this.isMounted) wear(this, { wears: { qilv: { 正常表情: '龇牙笑表情' } } });
  }

  /** Hills, stones and trees sway the faster, too. */
  private driveGround(): void {
    this.drive(this.Didonghua, '地动画_54');
    for (const name of ['shan', 'shi', 'shu']) {
      const figure = this.gN(name)?.getComponent(Skeleton);
      // The 0.3 keeps the figures moving even at speed 0; at speed 30 they run at 1.3.
      if (figure) figure.speed = this.speed / 30 + 0.3;
    }
  }

  /** A new hint takes the place of the last one. */
  private hint(name: string, text: string): void {
    // The two speed-up hints share one place, so both are cleared first. The slow-down hint is not
    // in the list: it leaves them alone and may be seen beside them.
    if (HINTS.includes(name)) for (const each of HINTS) this.gNa(each, false);
    const node = this.gN(name);
    const label = node?.findComponent(Label);
    if (!node || !label) return;
    label.text = text;
    node.active = true;
    // Without this an older countdown would go on: a hint renewed after 1.5 seconds would vanish
    // half a second later instead of staying its full two.
    stopTweens(node);
    tween(node)
      .delay(HINT_SECONDS)
      .hide()
      .start();
  }

  private async leaveWithoutHer(): Promise<void> {
    const donkey = this.gN('lvche');
    if (donkey) tween(donkey).to(3, { x: 1000, y: 0 }).start();
    void this.narrate('你等等我啊，我还没上去呢！');
    await this.fail();
  }

  /** The dead man smells her. */
  private async undress(): Promise<void> {
    wear(this, { plays: { qilv: by('加速', 'guang_pai', 'guang_zhong') }, bones: { qilv: switched(false, ...DUNG) }, hide: ['da_ske'] });
    const hunter = this.gN('qiang_ske');
    if (hunter) tween(hunter).by(3, { x: 500 }).start();
    void this.narrate('嘿嘿嘿~小姐姐我来了~');
    await this.fail();
  }

  /**
   * The three seconds match the tweens that both callers have just started, so the donkey or the
   * hunter finishes its way before the level is lost.
   */
  private async fail(): Promise<void> {
    await this.wait(3);
    this.lose('overGame');
  }

  /** What one sees of it then is drawn with its place. */
  private putSwordBack(): void {
    const sword = this.gN('剑');
    if (!sword) return;
    // 加速 counts only for a rider; on foot the sword goes back beside the cart in either case.
    const riding = this.has('加速') ? SWORD.racing : SWORD.riding;
    tween(sword).to(0.1, this.isMounted ? riding : SWORD.onFoot).start();
    // Set at once, not after the tween, so the sword's way back is not seen.
    sword.opacity = 0;
  }
}
register({ level_15_54 });
