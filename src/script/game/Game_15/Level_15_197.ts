import { register, stopTweens, tween, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { wear, type Look } from '../script/looks';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

/** One weather for each step of her way; the last two are silent. */
const weathers = ['刮风', '沙尘暴', '龙卷风', '下雨', '雷电', '下雨', '下冰雹'];
const GOAL = 9;
/** The only one that blows behind her. */
const TORNADO = 2;
/** Seconds for which she can stand against it. */
const STANDS = 15;

const STEP = { x: 80, y: 92, scaleX: -0.09, scaleY: -0.09 };
/** The way leads up to the horizon, so she grows smaller. */
const spotOf = (step: number) => ({
  x: -500 + STEP.x * step,
  y: -650 + STEP.y * step,
  scaleX: 1 + STEP.scaleX * step,
  scaleY: 1 + STEP.scaleY * step,
});
const bubbleSpotOf = (step: number) => ({ x: 18.306 + 40 * step, y: 220.773 + (step <= 2 ? 46 : 23) * step });

const idle: Look = {
  bones: { nv: { 待机前胳膊: true, 护目镜: false } },
  wears: { nv: { 晴天娃娃: '待机后胳膊' } },
  plays: { nv: 'daiji' },
};

/** Somebody walks through every weather that there is. */
export class Level_15_197 extends RestoreScript {
  /** The step that she has reached, and its weather. */
  tianqiNum = 0;
  private isDrifting = false;

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.revive() },
    this.remembering,
    { is: 'tianqibianhua', do: () => this.tianqibianhua() },
    { is: 'chuifei', do: () => this.chuifei() },
    { is: 'renyidong', do: () => this.renyidong() },
    { is: 'baoshu', do: () => this.baoshu() },
    { is: 'clearTween', do: () => this.holdStill() },
  ];

  private get holder(): Node | null {
    return this.gN('女主位置');
  }

  private holdStill(): void {
    this.isDrifting = false;
    if (this.holder) stopTweens(this.holder);
  }

  /** The weather blows against her, and she drifts back. */
  tianqibianhua(): void {
    const { holder, tianqiNum: step } = this;
    const [layer, weather] = [this.gN(step === TORNADO ? '天气前节点' : '天气后节点'), this.gN('天气')];
    if (weathers[step]) void this.sound(weathers[step], 0.5);
    if (!holder || !layer) return;
    Tools.setNodeParent(holder, layer);
    weather?.children.forEach((each, i) => (each.active = i === step));
    this.isDrifting = true;
    tween(holder)
      .by(STANDS, { x: -STEP.x, y: -STEP.y, scaleX: -STEP.scaleX, scaleY: -STEP.scaleY })
      .call(() => void this.cry(holder))
      .start();
  }

  /** Until her cry is over she can still be saved. */
  private async cry(holder: Node): Promise<void> {
    const length = await this.sound('坚持不住了啊！！！');
    if (!this.isDrifting) return;
    tween(holder)
      .delay(length)
      .call(() => this.chuifei())
      .start();
  }

  chuifei(): void {
    const { holder } = this;
    if (!holder) return;
    void this.sound('被吹飞');
    tween(holder).by(0.5, { angle: 45 }).start();
    tween(holder).by(1, { x: -800, y: 200 }).start();
    tween(holder)
      .to(1, { scaleX: 1, scaleY: 1 })
      .call(() => this.lose('overGame'))
      .start();
  }

  /** She clings to something, and is a step further. */
  baoshu(): void {
    const { holder } = this;
    const step = this.advance();
    this.play('nv', 'bao_1', 1);
    if (!holder) return;
    Object.assign(holder, spotOf(step));
    tween(holder)
      .delay(0.6)
      .call(() => this.play('nv', 'bao_2'))
      .delay(1.5)
      .call(() => {
        this.touches(true);
        this.changeWeather();
      })
      .start();
  }

  renyidong(): void {
    const { holder } = this;
    const step = this.advance();
    this.play('nv', 'zou');
    if (!holder) return;
    this.holdStill();
    tween(holder)
      .to(2, spotOf(step))
      .call(() => this.arrive(step))
      .start();
  }

  private advance(): number {
    this.tianqiNum += 1;
    this.placeBubble();
    // She may have been on her way through the air.
    if (this.holder) this.holder.angle = 0;
    return this.tianqiNum;
  }

  private placeBubble(): void {
    wear(this, { hide: ['女SayNode'], place: { 女SayNode: bubbleSpotOf(this.tianqiNum) } });
  }

  private arrive(step: number): void {
    this.touches(true);
    wear(this, idle);
    if (step === GOAL) return this.win();
    this.changeWeather();
    if (step < GOAL - 1) return;
    this.gNa('风扇草', false);
    AudioManager.stopAudioForName('风扇草吹走');
  }

  private changeWeather(): void {
    for (const clip of weathers) AudioManager.stopAudioForName(clip);
    this.tianqibianhua();
  }

  /** She stands again where she was blown away. */
  private revive(): void {
    const { holder } = this;
    this.holdStill();
    if (holder) Object.assign(holder, spotOf(this.tianqiNum), { angle: 0 });
    this.placeBubble();
    this.tianqibianhua();
    wear(this, idle);
    this.goOn();
  }
}
register({ Level_15_197 });
