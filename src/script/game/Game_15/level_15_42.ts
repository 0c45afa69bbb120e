/*
 * Runs a cycling race in which story messages change the old man's bones, clothes and animation
 * while speed messages drive the scenery. The race is broken off by loseChain, which stops the
 * scenery, sets the speed to zero and takes money away. After that letHerRun sets it going again
 * and settles the ending by whether the knee pads are on.
 */
import { register, tween, type Node } from '#engine';
import { MoneyItem } from '../widgets/MoneyItem';
import { wear, type Look } from '../script/looks';
import { switched } from '../script/pose';
import type { Rule } from '../script/RuleScript';
import { SpeedRace } from '../schemes/SpeedRace';

const CLIP = '背景动画_42';
const SCENERY = 'bg动画';

const KNEE_PADS = ['护膝上_0', '护膝下_0', '右护膝', '护膝', '护膝上', '护膝下'];
/** The wife sits behind him. */
const WIFE = ['身子4', '包袱', '胸'];
const him = (isShown: boolean, ...bones: string[]): Look => ({ bones: { 爷爷: switched(isShown, ...bones) } });
const glowing: Look = { ...him(true, '光'), plays: { 爷爷: 'zhan' } };
const calm: Look = { ...him(false, '光'), plays: { 爷爷: 'daiji' } };
const muscles: Look = {
  wears: { 爷爷: { 穿衣右大臂: '右大臂', 穿衣右小臂: '右小臂', 穿衣左大臂: '左大臂', 穿衣左小臂: '左小臂', 穿衣手: '光胳膊手', 左手: '左手' } },
};

/** What the race has brought him is gone, with the share of each thing that he had tuned. */
const LOST = 230;
/**
 * A share counts only if its state has been reached: with the tyres pumped but no oil, the loss is
 * 230 + 10 = 240, with both it is 260. The matching adds are then recorded as states.
 */
const tuned = [
  { state: '轮胎打气', share: 10, adds: '清零打气' },
  { state: '润滑车轮', share: 20, adds: '清零润滑' },
];

/** An old man on a bicycle with his wife on the back, until the chain comes off. */
export class level_15_42 extends SpeedRace {
  donghua: Node | null = null;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: 'initAni', look: { ...him(false, '脚臭气3', '唇印', '光', ...KNEE_PADS), wears: { 爷爷: { 后轱辘: '瘪轱辘' } } } },
    { on: '超级赛亚人模式', look: glowing },
    { on: '关闭赛亚人模式', look: calm },
    { on: '打开爷爷护膝', look: him(true, ...KNEE_PADS) },
    { on: '爷爷展现肌肉', look: muscles },
    { on: '隐藏自行车奶奶', look: him(false, ...WIFE) },
    { on: '打开自行车奶奶', look: him(true, ...WIFE) },
    { on: '掉链子', do: () => void this.loseChain() },
    { on: '暴走老奶奶模式', do: () => void this.letHerRun() },
    this.speedRule('speed42_', () => this.drive(this.donghua, CLIP)),
  ];

  private async loseChain(): Promise<void> {
    // Stays active through both waits, about five seconds, and is put away as the very last step.
    this.gNa('屏蔽', true);
    await this.wait(4);
    void this.narrate('Vocal，怎么关键时候掉链子？！');
    wear(this, calm);
    wear(this, { ...him(false, '左手'), show: ['拖自行车Col'] });
    wear(this, him(true, '链条断'));
    this.item('爷爷')?.playArmtureAni('duan', -1, 0);
    this.item(SCENERY)?.pauseAnimation(CLIP);
    const both = this.gN('爷爷合集');
    if (both) tween(both).to(1, { x: 0, y: 0 }).start();
    void this.sound('刹车_01');
    // Here letHerRun picks up: it adds 1 to this zero, so the scenery starts again slowly unless a
    // speed message has come in between.
    this.speed = 0;
    const parts = tuned.filter(({ state }) => this.has(state));
    this.tell(`updateMoeny_${-parts.reduce((sum, { share }) => sum + share, LOST)}`);
    this.level.addHaveStates(parts.map(({ adds }) => adds));
    await this.wait(1);
    this.gNa('屏蔽', false);
  }

  /** She gets off and pulls. Without his knee pads he does not survive that. */
  private async letHerRun(): Promise<void> {
    // Read once at the start, so that the placing of the figures and the ending three seconds
    // later follow the same answer. With pads the whole group 爷爷合集 is moved, without them 爷爷
    // alone.
    const isPadded = this.has('戴上护膝');
    void this.narrate('这是逼我放大招啊，Show time！');
    this.speed += 1;
    this.drive(this.donghua, CLIP);
    wear(this, { ...him(false, ...WIFE), show: ['暴走老奶奶'], place: isPadded ? { 爷爷合集: { x: -229, y: 0 } } : { 爷爷: { x: -303.517, y: -328.815 } } });
    wear(this, him(true, '光'));
    this.item('爷爷')?.playArmtureAni('duan', -1, 10);
    this.item(SCENERY)?.resumeAnimation(CLIP);
    if (isPadded) return this.getComponent(MoneyItem)?.runIsWinTween();
    await this.wait(3);
    void this.narrate('Vocal，你这也太快了！我还没准备好！', '窝叩，你这也太快了！我还没准备好！');
    this.lose();
  }
}
register({ level_15_42 });
