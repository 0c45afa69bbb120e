import { register, stopTweens, tween } from '#engine';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';
import { stretchBy } from '../schemes/stretchBy';

const STEPS = '巨人走路声';
const MASK = '兵长遮罩';
const LAYER = '兵长楼层';
const HERO = 'bingzhang';
/** Where he comes in from, and where he stops. */
const ENTERS = 800;
const STANDS = 395;

/** A floor of the doll's house, with the giant that looks into it. */
interface Storey extends Floor {
  scene: string;
  giant: string;
  /** How it sees him, and what it says. */
  sees: string;
  plays: string;
  says: string;
  passed?: string;
  /** How far he gets before he falls. */
  falls: number;
}

const again = (removes: readonly string[], show: readonly string[], hide: readonly string[]): Look => ({ removes, show, hide });

/** A toy soldier climbs down a doll's house while giants look into it. */
export class Level_15_246 extends FloorScript {
  override louceng = 4;

  protected override readonly theme = null;
  protected readonly floors: Readonly<Record<number, Storey>> = {
    4: {
      scene: '四楼',
      door: '四楼门',
      giant: '四楼巨人',
      sees: '四楼巨人看',
      plays: 'shou_z',
      says: '想往哪儿跑？',
      needs: { has: ['1', '2'] },
      passed: '14',
      falls: 400,
      again: again(['1', '2'], ['四楼门', '四楼巨人', '长木板', '侧翻桌子'], ['四楼巨人看', '长木板垫', '侧翻桌子挡']),
    },
    3: {
      scene: '三楼',
      door: '三楼门',
      giant: '三楼巨人',
      sees: '三楼巨人看',
      plays: 'kai_z',
      says: '找到你了喵！',
      needs: { has: ['3', '4'] },
      passed: '13',
      falls: 500,
      again: again(['3', '4'], ['三楼门', '三楼巨人', '梳妆镜', '凹陷处桌子'], ['三楼巨人看', '梳妆镜墙壁', '凹陷处桌子完整']),
    },
    2: {
      scene: '二楼',
      door: '二楼门',
      giant: '二楼巨人',
      sees: '二楼巨人看',
      plays: 'e_z',
      says: '你跑不掉的！',
      needs: { has: ['5', '6'] },
      passed: '12',
      falls: 500,
      again: again(['5', '6'], ['二楼门', '二楼巨人', '书架', '积木'], ['二楼巨人看', '书架门关', '二楼木板']),
    },
    1: {
      scene: '一楼',
      door: '一楼门',
      giant: '一楼巨人',
      sees: '一楼巨人看',
      plays: 'che_z',
      says: '这儿还有一个！',
      needs: { has: ['7', '8'], any: ['9', '11'] },
      falls: 0,
      again: again(['7', '8', '9', '10', '11'], ['一楼门', '一楼巨人', '铁锹', '碎石', '右滑窗帘', '气球', '遥控车'], ['一楼巨人看', '窗帘拉上']),
    },
  };

  protected readonly rules: readonly Rule<this>[] = [
    { is: 'reviveGame', do: () => this.revive() },
    { is: 'updateGame', do: () => this.openDoor() },
    { is: '楼层初始', do: () => this.beginFloor() },
    this.typing,
    { on: 'jurenkan', do: () => void this.beSeen() },
  ];

  override start(): void {
    super.start();
    stretchBy(this, '灯', ['挂着灯']);
    stretchBy(this, '电线', ['裸漏电线']);
  }

  private get storey(): Storey | undefined {
    return this.floors[this.louceng];
  }

  /** He is drawn on the floor that is played, and above all while he climbs. */
  private moveTo(layer: string): void {
    const [mask, place] = [this.gN(MASK), this.gN(layer)];
    if (mask && place) Tools.setNodeParent(mask, place);
  }

  private beginFloor(): void {
    if (this.storey) this.moveTo(this.storey.scene);
    this.offerButton();
  }

  private openDoor(): void {
    if (this.louceng === 1 && !['9', '11'].some((state) => this.has(state))) {
      void this.startLine('兵长SayNode', '太高了，跳不下去！');
      return this.touches(true);
    }
    AudioManager.stopAudioForName(STEPS);
    this.moveTo(LAYER);
    this.judgeFloor('overGame');
  }

  protected override pass(storey: Storey): void {
    if (!storey.passed) return this.end(this.has('9') ? 'winGameAni1' : 'winGameAni2', true);
    wear(this, { adds: [storey.passed] });
    void this.getThrough(storey.scene, this.louceng === 3);
    this.louceng -= 1;
  }

  protected override fail(storey: Storey): void {
    const [hidden] = storey.needs.has ?? [];
    if (hidden && !this.has(hidden)) void this.beSeen();
    else void this.fall(storey);
  }

  /** On the third floor a cat's paw comes first. */
  private async getThrough(scene: string, blocks: boolean): Promise<void> {
    const hero = this.gN(HERO);
    if (!hero) return;
    if (blocks) {
      this.play(HERO, 'dang', 1);
      await this.wait(0.5);
    }
    this.play(HERO, 'tui');
    tween(hero).by(1, { x: -1200 }).start();
    await this.wait(1);
    this.gNa(scene, false);
    // The floors below stay hidden until he gets there, or fingers would reach through the one at hand
    if (this.storey) this.gNa(this.storey.scene, true);
    this.run('爬楼');
    await this.wait(2);
    hero.x = ENTERS;
    tween(hero)
      .to(0.5, { x: STANDS })
      .call(() => this.play(HERO, 'daiji'))
      .start();
  }

  private async beSeen(): Promise<void> {
    const { storey } = this;
    if (!storey) return;
    AudioManager.stopAudioForName(STEPS);
    void this.narrate(storey.says);
    wear(this, { hide: [storey.giant], show: [storey.sees] });
    this.play(storey.sees, storey.plays, 1);
    await this.wait(1.7);
    this.lose();
  }

  private async fall({ falls }: Storey): Promise<void> {
    const hero = this.gN(HERO);
    if (!hero) return;
    this.play(HERO, 'tui');
    tween(hero).by(1, { x: -falls }).by(0.5, { y: -800 }).start();
    await this.wait(1);
    void this.sound('惨叫声');
    this.lose();
  }

  private revive(): void {
    const hero = this.gN(HERO);
    if (hero) stopTweens(hero);
    wear(this, { hide: ['失败'], plays: { [HERO]: 'daiji' }, place: { [HERO]: 'initPos' } });
    this.startTime();
    this.playFloorAgain();
  }
}
register({ Level_15_246 });
