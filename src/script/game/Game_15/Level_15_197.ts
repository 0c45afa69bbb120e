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
/** How long she can stand against it, and how long after she has said that she can't any more. */
const STANDS = 20;
const LAST_STAND = 4;

/** The way leads up to the horizon, so she grows smaller. */
const spotOf = (step: number) => ({ x: -500 + 80 * step, y: -650 + 92 * step, scaleX: 1 - 0.09 * step, scaleY: 1 - 0.09 * step });
const bubbleSpotOf = (step: number) => ({ x: 18.306 + 40 * step, y: 220.773 + (step <= 2 ? 46 : 23) * step });

const idle: Look = {
  bones: { nv: { 待机前胳膊: true, 护目镜: false } },
  wears: { nv: { 晴天娃娃: '待机后胳膊', 头顶: '空' } },
  plays: { nv: 'daiji' },
};

/** Somebody walks through every weather that there is. */
export class Level_15_197 extends RestoreScript {
  /** The step that she has reached, and its weather. */
  tianqiNum = 0;

  protected readonly rules: readonly Rule<this>[] = [
    { is: 'reviveGame', do: () => this.revive() },
    this.remembering,
    { is: 'tianqibianhua', do: () => this.tianqibianhua() },
    { is: 'suku', do: () => this.complain() },
    { is: 'renyidong', do: () => this.renyidong() },
    { is: 'baoshu', do: () => this.baoshu() },
    { is: 'clearTween', do: () => this.holdStill() },
  ];

  private get holder(): Node | null {
    return this.gN('女主位置');
  }

  private holdStill(): void {
    if (this.holder) stopTweens(this.holder);
  }

  tianqibianhua(): void {
    this.blow();
    this.complain();
  }

  /** She says what she suffers from, and so what would help. */
  private complain(): void {
    this.run(`诉苦${this.tianqiNum}`);
  }

  /** The weather blows against her, and she drifts back. */
  private blow(): void {
    const { holder, tianqiNum: step } = this;
    const [layer, weather] = [this.gN(step === TORNADO ? '天气前节点' : '天气后节点'), this.gN('天气')];
    if (weathers[step]) void this.sound(weathers[step], 0.5);
    if (!holder || !layer) return;
    Tools.setNodeParent(holder, layer);
    weather?.children.forEach((each, i) => (each.active = i === step));
    tween(holder)
      .to(STANDS, spotOf(step - 1))
      .call(() => this.run('撑不住'))
      .delay(LAST_STAND)
      .call(() => this.chuifei())
      .start();
  }

  private chuifei(): void {
    const { holder } = this;
    if (!holder) return;
    this.touches(false);
    void this.sound('被吹飞');
    tween(holder).by(0.5, { angle: 45 }).start();
    tween(holder).by(1, { x: -800, y: 200 }).start();
    tween(holder)
      .to(1, { scaleX: 1, scaleY: 1 })
      .call(() => this.lose())
      .start();
  }

  /** She clings to something, and is a step further when it is over. */
  baoshu(): void {
    const { holder } = this;
    const step = this.advance();
    this.item('nv')?.playArmtureAni('bao_1', 1);
    if (!holder) return;
    stopTweens(holder);
    tween(holder)
      .to(0.6, spotOf(step))
      .call(() => this.play('nv', 'bao_2'))
      .delay(1.5)
      .call(() => {
        wear(this, idle);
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
    stopTweens(holder);
    tween(holder)
      .to(2, spotOf(step))
      .call(() => this.arrive(step))
      .start();
  }

  private advance(): number {
    this.tianqiNum += 1;
    this.placeBubble();
    return this.tianqiNum;
  }

  private placeBubble(): void {
    wear(this, { hide: ['女SayNode'], place: { 女SayNode: bubbleSpotOf(this.tianqiNum) } });
  }

  private arrive(step: number): void {
    wear(this, idle);
    if (step === GOAL) return this.win();
    this.touches(true);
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
    this.blow();
    wear(this, idle);
    this.goOn();
  }
}
register({ Level_15_197 });
