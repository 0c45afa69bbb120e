/*
 * Every change of the running number is turned into a complete look by finding the first band
 * whose limit lies below it. The poses are built once, each from the same housewife defaults with
 * some slots replaced. The run is won only if it ends at exactly 0.
 */
import { register } from '#engine';
import type { Side } from '../schemes/LaneRun';
import { half, minus, plus, SumRun, times } from '../schemes/SumRun';
import { pose, switched, type Pose } from '../script/pose';

/**
 * The given slots come last and so replace the defaults, and the jewellery and bag are switched
 * off before those in shown go on. A look thus does not depend on the one before it, and the
 * number may move either way.
 */
const dress = (slots: Readonly<Record<string, string>>, ...shown: readonly string[]): Pose => ({
  wears: { 高跟鞋脚正常白: '拖鞋正常白', 背包胳膊: '待机胳膊白', 礼服: '主妇衣服', 大波浪发型: '主妇头发', ...slots },
  bones: { ...switched(false, '珍珠项链', '包包背', '背包小臂白'), ...switched(true, ...shown) },
});

/**
 * Each of the sets below extends the one before, so a change here reaches all of them.
 */
const pretty = { 身体黄: '身体正常白', 黄脸婆脸黄: '漂亮脸' };
const curls = { ...pretty, 大波浪发型: '大波浪发型' };
const gown = { ...curls, 礼服: '礼服' };
const heels = { ...gown, 高跟鞋脚正常白: '高跟鞋脚正常白' };
const rich = dress({ ...heels, 背包胳膊: '背包胳膊' }, '珍珠项链', '包包背', '背包小臂白');

/** How she looks down to which number. */
const bands: readonly (readonly [above: number, look: Pose])[] = [
  [5000, dress({ 身体黄: '身体黄', 黄脸婆脸黄: '黄脸婆脸黄', 高跟鞋脚正常白: '拖鞋黄', 背包胳膊: '待机胳膊黄' })],
  [4800, dress({ 身体黄: '身体正常白', 黄脸婆脸黄: '黄脸婆脸白' })],
  [4600, dress(pretty)],
  [2000, dress(pretty, '珍珠项链')],
  [1800, dress(curls, '珍珠项链')],
  [1400, dress(gown, '珍珠项链')],
  [650, dress(heels, '珍珠项链')],
  [0, rich],
  [-Infinity, rich],
];

/** A mother lets off steam: every journey and every right sign brings her anger closer to nothing. */
export class Level_15_288 extends SumRun {
  protected override readonly XuanDui: readonly Side[] = ['Right', 'Left', 'Right', 'Right', 'Right', 'Left', 'Left', 'Left'];
  protected override readonly good = '旅行';
  protected override readonly worth = -20;
  /**
   * Matched by position with wrong and XuanDui: the fourth sign takes off 2500 if right and halves
   * the number if wrong.
   */
  protected override readonly right = [half, minus(100), minus(100), minus(2500), minus(100), minus(300), half, minus(550)];
  protected override readonly wrong = [minus(10), minus(50), plus(100), half, times(2), minus(100), minus(300), half];
  protected override readonly clips = ['成功', '失败'] as const;

  protected override showValue(value: number): void {
    // The limits are exclusive: 5000 already belongs to the second band and 4800 to the third.
    const band = bands.findIndex(([above]) => value > above);
    // The -Infinity band catches zero and every finite number below it, so only a value such as
    // NaN ends here.
    if (band < 0) return;
    console.warn('变身', band);
    pose(this.RenWu, bands[band]![1]);
    // The last two bands share one look; the car is what sets 0 and below apart.
    this.gNa('跑车', band === bands.length - 1);
  }

  protected override WinOrOver(): void {
    // A number below zero loses, even with IsWin.
    if (this.IsWin && this.RenQi.text === '0') this.win();
    else this.lose();
  }
}

register({ Level_15_288 });
