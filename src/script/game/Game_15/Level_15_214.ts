/*
 * Leads a worker down from the roof through four numbered floors, each described by one entry of a
 * table. The rules turn events into steps: the roof is left through a mask check, a floor opens
 * with its colleague's line, and a judged floor ends either in a walk out or in a loss. Everything
 * reads the current entry through `louceng`, so that number must be right before a floor is
 * opened, judged or left. Most steps are asynchronous and wait for their own animation or line
 * before the next begins.
 */
import { ClipPlayer, register, tween, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/**
 * Both sounds are stopped by name, so the start and the stop must use the same constant.
 */
const KEYS = '敲击键盘';
const STEPS = '走路声';

/** A floor of the office, and the colleague who lets nobody go home. */
interface Office extends Floor {
  scene: string;
  says: string;
  bubble: string;
  /** How things stand before he speaks, as he begins, and when he has spoken. */
  opens?: Look;
  speaks?: Look;
  watches?: Look;
  passed: Look;
  /** What he still says to somebody who may go. */
  allows?: string;
  /**
   * Legs walked one after another, each with its own duration.
   */
  way: readonly (Vec2 & { seconds: number })[];
  /** How he stops somebody; he may jump into the way first. */
  stops: { look: Look; sound?: string; leaps?: Look; bubble: string; says: string };
  /** Where the worker stands one floor below. */
  below?: string;
}

/**
 * Floors 1 to 3 share this single leg; floor 4 has its own two.
 */
const OUT = [{ x: 430, y: -236, seconds: 1 }] as const;
/** As far as somebody gets who is seen. */
const SEEN_AFTER = 183;

const emptyHanded: Look = {
  plays: { xiao: 'daiji' },
  bones: { xiao: { 怀里文件: false, '工作证 带上': false } },
  later: { wears: { xiao: { 报东西胳膊: '待机胳膊' } } },
};
/**
 * Used when a floor below the first is played again: `what` is the thing in his arms there, 怀里文件
 * on floor 2 and 咸鱼玩偶 on floors 3 and 4.
 */
const carrying = (what: string): Look => ({
  plays: { xiao: 'daiji' },
  bones: { xiao: { 怀里文件: true, '工作证 带上': true } },
  later: { wears: { xiao: { 报东西胳膊: '报东西胳膊', 怀里文件: what } } },
});
const backInPlace: Look = { place: { xiao: 'initPos' } };
/**
 * Shared by the stops of floors 3 and 4. Their `again` looks must hide 屋子变暗, or a second try would
 * begin in the dark.
 */
const caughtInTheDark: Look = { hide: ['关灯'], show: ['屋子变暗'], plays: { xiao: 'dou' } };

/** It is time to go home, and a colleague stands on every floor between the roof and the street. */
export class Level_15_214 extends FloorScript {
  /** The roof comes first. */
  override louceng = 0;
  protected override readonly theme = ['恐怖背景音乐', 0.2] as const;
  protected override readonly button = '按钮';

  /**
   * Keyed by `louceng`, which counts downwards through the house: 1 is 四楼 and 4 is 一楼. In each
   * entry `again.removes` names the same states as `needs.has`, so a replayed floor has to be
   * earned anew; change both together.
   */
  protected readonly floors: Readonly<Record<number, Office>> = {
    1: {
      scene: '四楼',
      needs: { has: ['2', '3'] },
      says: '工作做完了吗，不准走！',
      bubble: '四楼SayNode',
      opens: { plays: { laoban: 'sao' } },
      passed: { adds: ['11'] },
      allows: '当牛马就要有牛马的觉悟！',
      way: OUT,
      stops: { look: { plays: { xiao: 'dou', laoban: 'ting' } }, bubble: '四楼SayNode', says: '我让你走了吗？' },
      below: '三楼位置',
      again: {
        show: ['一沓资料', '工作证工位'],
        hide: ['工作证点击', '扔文件'],
        removes: ['2', '3'],
        plays: { laoban: 'sao' },
        also: [backInPlace, emptyHanded],
      },
    },
    2: {
      scene: '三楼',
      needs: { has: ['4', '5'] },
      says: '你怎么跟我比，卷死你！  卷死你！',
      bubble: '三楼SayNode',
      opens: { plays: { juwang: 'qiao' } },
      speaks: { show: ['扔文件'] },
      passed: { adds: ['12'] },
      way: OUT,
      stops: { look: { plays: { xiao: 'dou', juwang: 'zhua' } }, bubble: '三楼SayNode', says: '没人能卷得过我！' },
      below: '二楼位置',
      again: {
        show: ['扔文件', '左亮屏', '右亮屏', '椅子', '屏幕点击1', '屏幕点击2'],
        hide: ['左黑屏', '右黑屏', '咸鱼玩偶', '椅子移开'],
        removes: ['4', '5'],
        plays: { juwang: 'qiao' },
        also: [backInPlace, carrying('怀里文件')],
      },
    },
    3: {
      scene: '二楼',
      needs: { has: ['6', '7'] },
      says: '我的话就是老板的话，你们都得听我的！',
      bubble: '二楼SayNode',
      opens: { wears: { tiangou: { 正面头: '正面头' } } },
      watches: { plays: { tiangou: 'zou' }, wears: { tiangou: { 正面头: '侧面头' } } },
      passed: { adds: ['13'] },
      way: OUT,
      stops: {
        look: { plays: { tiangou: 'daiji' }, scale: { tiangou: 1 }, later: { wears: { tiangou: { 正面头: '正面头 红眼' } } }, also: [caughtInTheDark] },
        leaps: { place: { 舔狗碰撞: { x: -120, y: -160 } } },
        bubble: '二楼瞬移SayNode',
        says: '你竟敢不把我放在眼里！',
      },
      below: '一楼位置',
      again: {
        hide: ['关灯', '屋子变暗', '舔狗水杯'],
        removes: ['6', '7'],
        plays: { tiangou: 'daiji' },
        place: { 舔狗碰撞: 'initPos' },
        later: { wears: { tiangou: { 正面头: '正面头' } } },
        also: [backInPlace, carrying('咸鱼玩偶')],
      },
    },
    4: {
      scene: '一楼',
      needs: { has: ['8', '9'] },
      says: '没人能逃过我的监视！',
      bubble: '一楼SayNode',
      watches: { show: ['上滑口袋'] },
      passed: { adds: ['14'] },
      // Below the eye of the camera.
      way: [
        { x: 500, y: -615, seconds: 1 },
        { x: 500, y: -236, seconds: 0.7 },
      ],
      stops: {
        look: { plays: { baoan: 'zhi' }, bones: { baoan: { 显示器红光: true } }, also: [caughtInTheDark] },
        sound: '警报声',
        leaps: { place: { baoan: { x: 151, y: -540 } } },
        bubble: '一楼瞬移SayNode',
        says: '发现你了哦！',
      },
      again: {
        show: ['下滑抽屉', '电线', '闸机门', '上滑口袋'],
        hide: ['拉开抽屉', '剪刀', '剪断电线', '上滑闸机门', '闸机卡', '屋子变暗'],
        removes: ['8', '9'],
        place: { baoan: 'initPos' },
        plays: { baoan: 'qiao' },
        bones: { baoan: { 显示器红光: true } },
        also: [backInPlace, carrying('咸鱼玩偶')],
      },
    },
  };

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      // A loss on the roof leaves `louceng` at 0, which is how the two revivals are told apart.
      do: () => this.playFloorAgain(this.louceng === 0 ? 'fuhuoTiantai' : 'fuhuo'),
    },
    { is: 'startGame', look: { hide: ['上滑口袋'], bones: { baoan: { 剪断电线: false } } } },
    { is: 'updateGame', do: () => (this.louceng === 0 ? void this.leaveRoof() : this.judgeFloor('overGame')) },
    { is: '场景切换', do: () => this.goDown() },
    { is: '开场', do: () => this.kaichang() },
    { is: '开门', do: () => this.offerButton() },
    this.typing,
  ];

  /** The smell of overtime fills the house: nobody comes through it without a mask. */
  private async leaveRoof(): Promise<void> {
    // Hidden before the first wait, so that the roof cannot be left twice during the fade.
    this.gNa(this.button, false);
    await this.fadeBlack(255);
    // Read once and used on both sides of the second fade, so the branch taken in the dark and the
    // one taken in the light agree.
    const isProtected = this.has('1');
    wear(this, { hide: ['天台'], show: ['duqi'] });
    if (isProtected) {
      // Must be set before `kaichang`, since `open` finds no entry for 0 and would return without
      // a word.
      this.louceng = 1;
      wear(this, { adds: ['10'], also: [emptyHanded] });
    } else {
      this.play('xiao', 'dou_2');
      this.lose('overGameAni0');
    }
    await this.fadeBlack(0);
    if (isProtected) this.kaichang();
    else void this.sound('男中毒');
  }

  private async fadeBlack(opacity: number): Promise<void> {
    const black = this.gN('黑屏转场');
    if (black) tween(black).to(0.5, { opacity }).start();
    // As long as the tween, so the caller goes on when the screen has reached its opacity. The
    // wait also holds when the node is missing.
    await this.wait(0.5);
  }

  /** He arrives on a floor, and is told that he must stay. */
  kaichang(): void {
    this.scheduleOnce(() => void this.open());
  }

  private async open(): Promise<void> {
    const office = this.floors[this.louceng];
    // Neither the roof (0) nor the street (5) has an entry.
    if (!office) return;
    const { opens = {}, speaks, watches, bubble, says } = office;
    wear(this, { also: [backInPlace, opens] });
    // Gives back the length of the line once it has started, which lets `speaks` be worn while he
    // talks and `watches` only after that length has passed.
    const length = await this.startLine(bubble, says);
    if (speaks) wear(this, speaks);
    await this.wait(length);
    if (watches) wear(this, watches);
    if (this.louceng === 2) void this.type();
    // He paces until `stop` halts him, which is why both places ask for floor 3.
    if (this.louceng === 3) this.walker?.play('来回走');
    this.offerButton();
  }

  /** His item remembers where he stood before he first walked. */
  private get walker(): ClipPlayer | null {
    return this.item('舔狗碰撞')?.node.getComponent(ClipPlayer) ?? null;
  }

  private async type(): Promise<void> {
    const id = await AudioManager.playAudio(KEYS, 1, BUNDLE_TYPE_ENUM.LEVEL);
    // The loop has no end of its own; `judgeFloor` silences it by name. Without an id there is
    // nothing to loop.
    if (id !== undefined) AudioManager.setAudioLoop(id, true);
  }

  protected override judgeFloor(failure: string): void {
    // Called on every floor, though only floor 2 starts the typing, and before the verdict so that
    // it does not run on under the walk.
    AudioManager.stopAudioForName(KEYS);
    super.judgeFloor(failure);
  }

  protected override pass(office: Office): void {
    void this.walkOut(office);
  }

  /**
   * The order matters: the states of `passed` are added first, then comes the line, which only
   * floor 1 has, and the next scene is run when the walk is over.
   */
  private async walkOut({ passed, allows, bubble, way }: Office): Promise<void> {
    wear(this, passed);
    if (allows) await this.say(bubble, allows);
    await this.walk(way);
    this.run('下一层');
  }

  protected override fail(office: Office, failure: string): void {
    void this.stop(office, failure);
  }

  private async stop({ stops }: Office, failure: string): Promise<void> {
    // His present place is the base of the short walk: from x = 100 he gets to 283 at the same
    // height. Without the node the walk merely takes its second.
    const { x = 0, y = 0 } = this.gN('xiao') ?? {};
    await this.walk([{ x: x + SEEN_AFTER, y, seconds: 1 }]);
    if (this.louceng === 3) this.walker?.stop();
    if (stops.sound) void this.sound(stops.sound);
    wear(this, stops.look);
    // Only floors 3 and 4 have a leap. The second of waiting leaves the dark of `stops.look`
    // standing before he turns up elsewhere.
    if (stops.leaps) {
      await this.wait(1);
      wear(this, stops.leaps);
    }
    // The loss waits until he has finished speaking.
    await this.say(stops.bubble, stops.says);
    this.lose(failure);
  }

  private async walk(way: Office['way']): Promise<void> {
    const worker = this.gN('xiao');
    void this.sound(STEPS);
    // `seconds` is split off so that the tween gets only coordinates. Each leg is waited for
    // before the next starts; floor 4 takes 1 + 0.7 = 1.7 seconds, with the steps sounding
    // throughout.
    for (const { seconds, ...place } of way) {
      if (worker) tween(worker).to(seconds, place).start();
      await this.wait(seconds);
    }
    AudioManager.stopAudioForName(STEPS);
  }

  /** One floor down; from the last one into the street. */
  private goDown(): void {
    const office = this.floors[this.louceng];
    if (office) {
      const [worker, place] = [this.gN('xiao'), office.below && this.gN(office.below)];
      // The worker changes parent before the old scene is hidden; `open` then puts him back to his
      // initial position there.
      if (worker && place) Tools.setNodeParent(worker, place);
      this.gNa(office.scene, false);
      // An entry without `below` is the last floor, so a new floor at the bottom means giving
      // floor 4 a `below`.
      if (!office.below) {
        this.gNa('duqi', false);
        this.win();
      }
    }
    // Counted up last, because the lines above still need the floor that is being left. After
    // floor 4 it becomes 5.
    this.louceng += 1;
  }
}
register({ Level_15_214 });
