/*
 * Plays a descent from floor 4 to floor 1, with whatever differs between the floors kept as data.
 * beginFloor puts the hero into the scene of his floor and offers the button; openDoor lifts him
 * above the house and asks for the inherited judgement, which pass and fail carry out. pass starts
 * the climb and lowers louceng, the key by which storey finds the current entry. fail lets him
 * fall or be seen, and revive puts him back before the floor is played again.
 */
import { register, tween } from '#engine';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { stretchBy } from '../schemes/stretchBy';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

const STEPS = '巨人走路声';
const MASK = '兵长遮罩';
const LAYER = '兵长楼层';
const HERO = 'bingzhang';
/** Where he comes in from, and where he stops. */
const ENTERS = 800;
const STANDS = 395;

/** A floor of the doll's house, with the giant behind its door. */
interface Storey extends Floor {
  scene: string;
  /**
   * Hidden when the hero is caught, as the node named in sees takes its place and plays the
   * animation in plays.
   */
  giant: string;
  /** How it sees him, and what it says. */
  sees: string;
  plays: string;
  says: string;
  passed?: string;
  /** Where a swing over the hole takes him, if he has to swing. */
  lands?: number;
  /** How far he gets before he falls, */
  falls?: number;
  /** and what breaks under him then: the first one that lies there. */
  makeshifts?: readonly { state: string; breaks: Look; clip?: string }[];
  /** What the player can push until it stands right. */
  pushed?: string;
}

/** A toy soldier climbs down a doll's house while giants look into it. */
export class Level_15_246 extends FloorScript {
  override louceng = 4;

  protected override readonly theme = null;
  /**
   * The order inside needs.has matters: fail takes the first state for the one that hides him. On
   * floor 4, '1' without '2' means a fall, but '2' without '1' means he is seen.
   */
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
      again: {
        removes: ['1', '2'],
        show: ['四楼门', '四楼巨人', '长木板', '侧翻桌子'],
        hide: ['四楼巨人看', '长木板垫', '侧翻桌子挡'],
      },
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
      lands: -444,
      falls: 500,
      makeshifts: [
        { state: '桌子垫洞', breaks: { show: ['破桌子碎裂'], hide: ['破桌子放'] } },
        { state: '镜子垫洞', breaks: { show: ['梳妆镜凹槽碎'], hide: ['梳妆镜凹槽'] }, clip: '玻璃碎裂声' },
      ],
      again: {
        removes: ['3', '4', '桌子垫洞', '镜子垫洞', '镜子挡墙'],
        show: ['三楼门', '三楼巨人', '梳妆镜', '凹陷处桌子', 'deng', '灯'],
        hide: [
          ...['三楼巨人看', '凹陷处桌子完整', '破桌子放', '破桌子碎裂', '破桌子墙壁'],
          ...['梳妆镜墙壁', '梳妆镜凹槽', '梳妆镜凹槽碎'],
        ],
      },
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
      pushed: '书架',
      again: {
        removes: ['5', '6'],
        show: ['二楼门', '二楼巨人', 'dian', '电线', '书架门关', '双击柜门'],
        hide: ['二楼巨人看', '二楼木板', '斧子', '书架门开'],
        place: { 书架: 'initPos' },
      },
    },
    1: {
      scene: '一楼',
      door: '一楼门',
      giant: '一楼巨人',
      sees: '一楼巨人看',
      plays: 'che_z',
      says: '这儿还有一个！',
      needs: { has: ['7', '8'] },
      again: {
        removes: ['7', '8', '9', '10', '11'],
        show: ['一楼门', '一楼巨人', '铁锹', '碎石', '右滑窗帘', '窗帘系上', '窗户打开'],
        hide: ['一楼巨人看', '窗帘拉上', '窗帘吹起来', '窗户关闭'],
      },
    },
  };

  protected readonly rules: readonly Rule[] = [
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

  /** He is drawn on the floor that is played, and above the house while he runs and climbs. */
  private moveTo(layer: string): void {
    const [mask, place] = [this.gN(MASK), this.gN(layer)];
    if (mask && place) Tools.setNodeParent(mask, place);
  }

  private beginFloor(): void {
    if (this.storey) this.moveTo(this.storey.scene);
    this.offerButton();
  }

  private openDoor(): void {
    // The ground floor needs '9' or '11' before it is judged at all. With neither he only says
    // that the door is blocked, and the player may go on trying.
    if (this.louceng === 1 && !['9', '11'].some((state) => this.has(state))) {
      void this.startLine('兵长SayNode', '门口堵死了，过不去！');
      return this.touches(true);
    }
    AudioManager.stopAudioForName(STEPS);
    // pass and fail move him far sideways or down, so he has to leave the layer of the scene
    // first.
    this.moveTo(LAYER);
    this.judgeFloor('overGame');
  }

  protected override pass(storey: Storey): void {
    // A storey without passed is the last one. With '9' the first ending plays, even if '11' is
    // there too; with '11' alone it is the second.
    if (!storey.passed) return this.end(this.has('9') ? 'winGameAni1' : 'winGameAni2', true);
    wear(this, { adds: [storey.passed] });
    void this.getThrough(storey);
    // getThrough is still running, but it holds the storey it was given, so the number may drop at
    // once.
    this.louceng -= 1;
  }

  /** Nobody falls on the ground floor: there he is seen whatever is missing. */
  protected override fail(storey: Storey, failure: string): void {
    const [hidden] = storey.needs.has ?? [];
    if (storey.falls && hidden && this.has(hidden)) void this.fall(storey, storey.falls, failure);
    else void this.beSeen();
  }

  private async getThrough({ lands }: Storey): Promise<void> {
    const hero = this.gN(HERO);
    if (!hero) return;
    if (lands !== undefined) {
      this.play(HERO, 'dang', 1);
      await this.wait(0.5);
      // The swing is an animation on the spot; after it he is set down beyond the hole in one
      // step.
      hero.x = lands;
    }
    this.play(HERO, 'tui');
    // From 395 the plain way ends at -805; after a swing to -444 the shorter one ends at -1044.
    tween(hero)
      .by(1, { x: lands === undefined ? -1200 : -600 })
      .start();
    await this.wait(1);
    this.run('爬楼');
    await this.wait(2);
    // He reappears on the right and walks in. Without a swing he stands there after 1 + 2 + 0.5 =
    // 3.5 seconds, with one after 4.
    hero.x = ENTERS;
    tween(hero)
      .to(0.5, { x: STANDS })
      .call(() => this.play(HERO, 'daiji'))
      .start();
  }

  private async beSeen(): Promise<void> {
    const { storey } = this;
    if (!storey) return;
    // jurenkan comes here without passing openDoor, so the steps have to be stopped here as well.
    AudioManager.stopAudioForName(STEPS);
    void this.narrate(storey.says);
    wear(this, { hide: [storey.giant], show: [storey.sees] });
    this.play(storey.sees, storey.plays, 1);
    await this.wait(1.7);
    this.lose();
  }

  private async fall({ makeshifts = [] }: Storey, way: number, failure: string): Promise<void> {
    const hero = this.gN(HERO);
    if (!hero) return;
    this.play(HERO, 'tui');
    tween(hero).by(1, { x: -way }).by(0.5, { y: -800 }).start();
    await this.wait(1);
    // One second is the sideways part of the tween, so this happens just as he starts to drop. If
    // both table and mirror lie on floor 3, only the table breaks, and without a clip.
    const makeshift = makeshifts.find(({ state }) => this.has(state));
    if (makeshift) wear(this, makeshift.breaks);
    if (makeshift?.clip) void this.sound(makeshift.clip);
    void this.sound('惨叫声');
    this.lose(failure);
  }

  private revive(): void {
    this.startTime();
    // A fall leaves him up to 800 below his floor, hence the return to initPos.
    wear(this, { hide: ['失败'], plays: { [HERO]: 'daiji' }, place: { [HERO]: 'initPos' } });
    const pushed = this.storey?.pushed && this.item(this.storey.pushed);
    if (pushed) pushed.isClick = true;
    this.playFloorAgain();
  }
}
register({ Level_15_246 });
