/*
 * Runs four floors on which each ghost has a twin, a second figure that takes over when the
 * disguise fails. The table names both figures along with the usual floor data, and the `floor`
 * getter hands the current entry to the rules and methods. On a failure fail() may fade from ghost
 * to twin before the inherited handling, and the event 房间鬼被绑 then plays the twin's tied-up
 * animation. A revive goes through comeBack(), which undoes the swap and resets special items
 * before the floor is played again.
 */
import { register, tween } from '#engine';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

interface GhostFloor extends Floor {
  ghost: string;
  /** Takes the ghost's place when his disguise fails, and how it is tied up. */
  twin: string;
  /**
   * Animation of the twin, not of the ghost, so it must exist on the twin's figure.
   */
  tied: string;
  bubble: string;
}

/**
 * Kept apart from the smoke because both figures lose these four parts, while only the ghost
 * itself gets the three wisps of smoke switched on.
 */
const burnt = { 烧死鬼爆炸头假发: false, 烧死鬼衣服身上: false, 烧死鬼香肠嘴: false, 墨镜: false };
const smoking: Look = {
  bones: { shaosigui: { ...burnt, 烧死鬼烟: true, 烧死鬼烟2: true, 烧死鬼烟3: true }, shaosigui2: burnt },
};
/**
 * Like `smoking`, this is applied at startGame and again in the replay of its floor, so a change
 * here reaches both.
 */
const hungry: Look = { bones: { esigui: { 饿死鬼大肚子: false }, esigui2: { 饿死鬼大肚子: false } } };

/** Four ghosts pass for the living while a bailiff of the underworld goes from door to door. */
export class Level_15_190 extends FloorScript {
  protected readonly floors: Readonly<Record<number, GhostFloor>> = {
    1: {
      door: '一楼门',
      ghost: 'diaosigui',
      twin: 'diaosigui2',
      tied: 'chanzhu',
      bubble: '一楼鬼SayNode',
      says: '话都说不清楚，该怎么明了',
      needs: { has: ['1', '2', '3'] },
      leads: '去二楼',
      again: {
        removes: ['1', '2', '3'],
        show: ['一楼门', '丝巾', '下滑一楼抽屉', '眼镜盒盖子'],
        hide: ['眼镜盒', '眼镜', '刘海卷', '抽屉拉开'],
        later: { wears: { diaosigui: { 吊死鬼丝巾: '吊死鬼绳子', 吊死鬼眼睛突出: '吊死鬼眼睛突出' } } },
      },
    },
    2: {
      door: '二楼门',
      ghost: 'esigui',
      twin: 'esigui2',
      tied: 'shuanzhu',
      bubble: '一楼鬼SayNode',
      says: '好烦啊！谁有力气陪你们检查啊！',
      needs: { has: ['4', '5', '6'] },
      leads: '去三楼',
      again: {
        removes: ['4', '5', '6'],
        show: ['二楼门', '奶粉', '木耳', '洗手台门', '双击洗手池'],
        hide: ['水', '水流'],
        later: { wears: { esigui: { 饿死鬼正常身体: '饿死鬼瘦身体', 饿死鬼头1: '饿死鬼头1' } }, also: [hungry] },
      },
    },
    3: {
      door: '三楼门',
      ghost: 'shaosigui',
      twin: 'shaosigui2',
      tied: 'jingkong',
      bubble: '三楼鬼SayNode',
      says: '热得我人都燥了，真不想理！',
      needs: { has: ['7', '8', '9', '10', '11'] },
      leads: '去四楼',
      again: {
        removes: ['7', '8', '9', '10', '11'],
        show: ['三楼门', '烧死鬼衣服', '爆炸头假发', '墨镜', '马蜂', '下滑三楼抽屉', '窗户打开'],
        hide: ['遥控器', '空调度数', '抽屉拉开三楼'],
        later: smoking,
      },
    },
    4: {
      door: '四楼门',
      ghost: 'nisigui',
      twin: 'nisigui2',
      tied: 'shuanzhu',
      bubble: '四楼鬼SayNode',
      says: '人家才刚洗完澡，真不礼貌！',
      needs: { has: ['12', '13', '14'] },
      again: {
        removes: ['12', '13', '14'],
        show: ['四楼门', '吹风机', '浴巾', '浴室门', '浴室门右滑'],
        later: { wears: { nisigui: { 溺水鬼吹干头: '溺水鬼头发' } }, bones: { nisigui: { 溺水鬼水渍: true } } },
      },
    },
  };

  /**
   * Narrows the type so that ghost, twin, tied and bubble can be used without casts. It is
   * undefined for a floor number outside the table, hence the checks wherever it is read.
   */
  protected override get floor(): GhostFloor | undefined {
    return this.floors[this.louceng];
  }

  protected readonly rules: readonly Rule[] = [
    { is: 'startGame', look: { also: [hungry, smoking] } },
    { is: 'reviveGame', do: () => this.comeBack() },
    { is: 'updateGame', do: () => this.judgeFloor('勾魂') },
    { is: '房间鬼说话', do: () => this.askAtDoor(this.floor?.bubble ?? '') },
    { is: '房间鬼被绑', do: () => this.floor && this.play(this.floor.twin, this.floor.tied) },
  ];

  /** Half a disguise falls off, and the ghost is seen as he is. */
  protected override fail(floor: GhostFloor, failure: string): void {
    // One needed state is enough for the swap: on floor 2 with 4 present and 5 and 6 missing,
    // esigui fades out while esigui2 fades in over the same half second. With none of them there
    // is no disguise to lose, and only the inherited failure runs.
    if (floor.needs.has?.some((state) => this.has(state))) {
      this.fade(floor.ghost, 0);
      this.fade(floor.twin, 255);
    }
    super.fail(floor, failure);
  }

  private fade(name: string, opacity: number): void {
    const node = this.gN(name);
    if (node) tween(node).to(0.5, { opacity }).start();
  }

  private comeBack(): void {
    const { floor } = this;
    if (!floor) return;
    const { ghost, twin } = floor;
    // Reverses what fail() did to the opacities. It names both figures, so it also fits a failure
    // without a swap.
    wear(this, { opacity: { [ghost]: 255, [twin]: 0 }, plays: { [ghost]: 'daiji', [twin]: 'daiji' } });
    // Left alone, these two counters would carry their count from the failed attempt into the new
    // one.
    if (this.louceng === 2) {
      for (const counter of ['第一次变化计数', '第二次变化计数']) {
        const item = this.item(counter);
        if (item) item.countRunTween = 0;
      }
    }
    // On other floors this is false, so the item is neither looked up nor changed.
    const bather = this.louceng === 4 && this.item('四楼鬼');
    if (bather) bather.isClick = true;
    this.playFloorAgain();
  }
}
register({ Level_15_190 });
