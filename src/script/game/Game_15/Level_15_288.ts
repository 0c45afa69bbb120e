import { register } from '#engine';
import type { Side } from '../schemes/LaneRun';
import { half, minus, plus, SumRun, times } from '../schemes/SumRun';
import { wear, type Look } from '../script/looks';

/** A book or a sock spoils nobody's day; a wrong sign leaves more. */
const HARMLESS = 90;

/** The node of her figure. */
const RUNNER = 'nv';

const dress = (slots: Readonly<Record<string, string>>, ...shown: readonly string[]): Look => ({
  wears: { [RUNNER]: { 高跟鞋脚正常白: '拖鞋正常白', 背包胳膊: '待机胳膊白', 礼服: '主妇衣服', 大波浪发型: '主妇头发', ...slots } },
  bones: { [RUNNER]: Object.fromEntries(['珍珠项链', '包包背', '背包小臂白'].map((bone) => [bone, shown.includes(bone)])) },
  [shown.includes('跑车') ? 'show' : 'hide']: ['跑车'],
});

const pretty = { 身体黄: '身体正常白', 黄脸婆脸黄: '漂亮脸' };
const curls = { ...pretty, 大波浪发型: '大波浪发型' };
const gown = { ...curls, 礼服: '礼服' };
const heels = { ...gown, 高跟鞋脚正常白: '高跟鞋脚正常白' };
const bag = { ...heels, 背包胳膊: '背包胳膊' };

/** How she looks down to which number. */
const bands: readonly (readonly [above: number, look: Look])[] = [
  [5000, dress({ 身体黄: '身体黄', 黄脸婆脸黄: '黄脸婆脸黄', 高跟鞋脚正常白: '拖鞋黄', 背包胳膊: '待机胳膊黄' })],
  [4800, dress({ 身体黄: '身体正常白', 黄脸婆脸黄: '黄脸婆脸白' })],
  [4600, dress(pretty)],
  [2000, dress(pretty, '珍珠项链')],
  [1800, dress(curls, '珍珠项链')],
  [1400, dress(gown, '珍珠项链')],
  [650, dress(heels, '珍珠项链')],
  [0, dress(bag, '珍珠项链', '包包背', '背包小臂白')],
  [-Infinity, dress(bag, '珍珠项链', '包包背', '背包小臂白', '跑车')],
];

/** A mother lets off steam: every journey and every right sign brings her anger closer to nothing. */
export class Level_15_288 extends SumRun {
  protected override readonly XuanDui: readonly Side[] = ['Right', 'Left', 'Right', 'Right', 'Right', 'Left', 'Left', 'Left'];
  protected override readonly good = '旅行';
  protected override readonly worth = -20;
  protected override readonly right = [half, minus(100), minus(100), minus(2500), minus(100), minus(300), half, minus(550)];
  protected override readonly wrong = [minus(10), minus(50), plus(100), half, times(2), minus(100), minus(300), half];
  protected override readonly clips = ['成功', '失败'] as const;

  protected override showValue(): void {
    const band = bands.find(([above]) => this.value > above);
    if (band) wear(this, band[1]);
  }

  protected override WinOrOver(): void {
    if (Math.abs(this.value) > HARMLESS) return this.lose();
    this.item('RenQi')?.setLabString('0');
    this.win();
  }
}

register({ Level_15_288 });
