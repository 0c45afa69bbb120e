import { register, tween } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { SideGates, type Side } from '../schemes/SideGates';
import { switched, type Pose } from '../script/pose';

const LAST = 8;
const MIDDLE = { x: 0, y: -210 };

const ARMS = '衬衫下胳膊';
const GRIME = '肌肉胳膊脏';
const HAIR = '待机头秃头';
const SHIRT = '胖衬衫';
const TROUSERS = '胖裤子';

/** What he says to an answer, with the clip's name but for its ending. */
const lines: Readonly<Record<string, string>> = {
  '5': '好香',
  '6': '人靠衣装',
  '7': '年轻十岁',
  '-1': '我的老腰啊',
  '-3': '有点虚脱了',
  '-4': '不适合我',
  '-6': '人靠衣装',
  '-7': '疼死我了',
};

type Has = (state: string) => boolean;

/** What each answer makes of him; some of it depends on what he has done before. */
const changes: Readonly<Record<string, (has: Has) => Pose>> = {
  '1': () => ({ wears: { [GRIME]: '稍微有点肌肉脏', [ARMS]: '稍微有点肌肉' } }),
  '2': () => ({ wears: { [ARMS]: '待机胳膊' }, bones: { [GRIME]: true, 待机头胡子: false, 瘦腋毛: false, 瘦腿毛: false } }),
  '3': () => ({
    wears: {
      肌肉裤子脏: '肌肉裤子脏',
      [GRIME]: '肌肉胳膊脏',
      肌肉身体: '肌肉身体',
      [TROUSERS]: '肌肉裤子',
      [ARMS]: '肌肉胳膊',
      胖腋毛: '瘦腋毛',
      胖腿毛: '瘦腿毛',
    },
  }),
  '4': () => ({ wears: { [HAIR]: '待机头帅气发型' } }),
  '5': () => ({ bones: { 待机身体脏: false, 待机裤子脏: false, [GRIME]: false } }),
  '6': (has) => ({ wears: { [SHIRT]: has('3') ? '瘦衬衫' : '胖衬衫', [TROUSERS]: has('3') ? '瘦裤子' : '胖裤子' }, bones: { 瘦花衬衫: true } }),
  '7': (has) => {
    const head = has('3') ? '帅气头' : '帅气大头';
    return { wears: { [HAIR]: `${head}${has('4') ? '发型' : '泡面头'}`, 待机头光头: `${head}光头` } };
  },
  '8': (has) => ({
    wears: { 胖胳膊花纹玫瑰花钱: `${has('3') ? '瘦' : '胖'}胳膊${has('6') ? '' : '花纹'}玫瑰花钱` },
    bones: { [ARMS]: false, 待机胳膊: true },
  }),
  '-1': () => ({ wears: { [ARMS]: '扶腰胳膊' }, bones: { [GRIME]: false } }),
  '-2': () => ({ wears: { [ARMS]: '待机胳膊' }, bones: { [GRIME]: true, 待机头胡子: false } }),
  '-3': () => ({ bones: { 待机头脸颊凹陷: true } }),
  '-4': () => ({ wears: { [HAIR]: '待机头泡面头' } }),
  '-5': () => ({ bones: { 香味: true } }),
  '-6': (has) => ({ wears: { [SHIRT]: has('3') ? '瘦花衬衫' : '胖花衬衫' }, bones: { 瘦花衬衫: true } }),
  '-7': () => ({ wears: { 帅气头红印: '帅气大头红印' }, bones: { 帅气头红印: true } }),
};

/** Somebody who has let himself go gets ready to tell a girl that he likes her. */
export class Level_15_281 extends SideGates {
  /** The flowers are wrapped in money. */
  hecheng = false;

  /** The last window has no side: there its two things belong together. */
  protected override readonly ZhengQue: readonly (Side | 'hecheng')[] = ['Right', 'Left', 'Right', 'Right', 'Left', 'Right', 'Right', 'hecheng'];
  protected override readonly near = { x: -8, y: -90, scale: 1.25 };

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('合成')) this.hecheng = true;
  }

  override pauseAni(): void {
    AudioManager.stopBG();
    super.pauseAni();
  }

  override resumeAni(): void {
    this.playMusic();
    super.resumeAni();
  }

  private playMusic(): void {
    this.music('整体背景音乐_01', 0.25);
  }

  /** Before the last one he stands still, and has his hands free. */
  protected override present(window: number): void {
    super.present(window);
    const hero = this.item('XiaoJiang')!;
    hero.isClick = window !== LAST;
    if (hero.isClick) return;
    tween(hero.node).to(0.2, MIDDLE).start();
    this.touches(true);
  }

  protected override isRight(window: number): boolean {
    return this.hecheng || super.isRight(window);
  }

  protected override correct(window: number): void {
    this.record(window, true);
    this.touches(false);
    void this.makeOver(window).then((seconds) => this.goOn(seconds + 0.5));
  }

  /** A complaint goes on while the next window comes. */
  protected override mistake(window: number): void {
    const hasChosen = this.FangXiang !== 'centre';
    this.record(window, false);
    void this.makeOver(-window);
    if (hasChosen) this.touches(false);
    this.xueliang();
    if (this.xuetiao === 0) this.lose();
    else void this.goOn(0.5);
    if (hasChosen) void this.wait(0.5).then(() => this.gNa('nanSayNode', false));
  }

  /** He says what he thinks of it, and has changed; resolves to the length of his line. */
  private async makeOver(answer: number): Promise<number> {
    const line = lines[answer];
    const seconds = line ? await this.sound(`${line}_01`) : 0;
    if (line) this.level.showTipNodeLab(line, seconds);
    this.change(answer);
    return seconds;
  }

  private change(answer: number): void {
    const change = changes[answer];
    if (change) this.dress(change((state) => this.has(state)));
  }

  /** A miss at the last window stays on record. */
  protected override forget(window: number): void {
    if (window < LAST) super.forget(window);
  }

  protected override restore(window: number): void {
    this.playMusic();
    this.refill();
    this.hecheng = false;
    for (const name of ['钱', '玫瑰花']) this.gNa(name, true);
    this.gNa('玫瑰花钱', false);
    this.run('chushi');
    this.dress({
      bones: switched(true, '待机头胡子', '瘦腋毛', '瘦腿毛', '待机身体脏', '待机裤子脏', GRIME, ARMS),
      wears: { [GRIME]: '待机胳膊脏', [ARMS]: '待机胳膊' },
    });
    this.scheduleOnce(() => {
      for (let i = 1; i < window; i++) this.change(i);
    });
  }
}

register({ Level_15_281 });
