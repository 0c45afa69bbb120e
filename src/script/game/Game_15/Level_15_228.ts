/*
 * Tests a row of men who look alike, one mark at a time, and sends away those who fail. The
 * payload 'end' leads to test(), which picks an entry by its number and gives it to runTest() of
 * the base class. Each entry names its speaker, those who leave, the poses of both groups, and the
 * line with its clip and length. Apart from the tests, the script draws a cord in each frame.
 */
import { Graphics, register, type Skeleton } from '#engine';
import { Cord } from '../schemes/Cord';
import { LineupScript, testOf, type Test } from '../schemes/LineupScript';
import { switched, type Pose } from '../script/pose';
import { fieldOf, type Rule } from '../script/RuleScript';

/**
 * Turns several bones on or off together: bones(false, '裤子') is a pose with that one bone hidden.
 */
const bones = (on: boolean, ...names: string[]): Pose => ({ bones: switched(on, ...names) });

/**
 * Test 2 takes these off to bare the tattoos and puts the same list back on afterwards, so both
 * steps stay in agreement.
 */
const CLOTHES = ['外套', '帽子戴起来', '待机胳膊左外套', '待机胳膊右外套'];

/** Thirteen men claim to be the same hero. His two companions know his marks. */
export class Level_15_228 extends LineupScript {
  /** The fat companion and the thin one. */
  PangZi: Skeleton | null = null;
  /**
   * Both companions may be null until they are set from outside; the tests pass on whatever is
   * there at the time.
   */
  ShouZi: Skeleton | null = null;

  private cord: Cord | null = null;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'ChuShiHua',
      // The state the tests start from: test 5 shows 手套正常 and 胳膊举起来 and hides them again at its
      // end, and test 6 shows 皱纹白 on those who fail.
      do: () =>
        this.everybody({
          ...bones(false, '胳膊举起来', '手套正常', '皱纹白'),
          wears: { 待机表情紫: '待机表情白', 身体白: '身体白' },
        }),
    },
    { on: 'armatureAni', do: ({ payload }) => this.everybody({ plays: { once: fieldOf(payload, 1) } }) },
    { on: 'LvTiActive', do: ({ payload }) => this.everybody({ shows: { [fieldOf(payload, 1)]: true } }) },
    {
      on: 'reviveGame',
      look: { show: ['Bg_2'], hide: ['OverBG'] },
      do: () => {
        this.touches(true);
        this.everybody({ plays: 'daiji', shows: { lvti: false } });
      },
    },
    { on: 'end', do: ({ payload }) => this.test(payload) },
  ];

  override start(): void {
    super.start();
    const thing = this.gN('TuoDong_Ge');
    const graphics = this.gN('Xian')?.getComponent(Graphics);
    // Without the node or its Graphics, cord stays null and update() draws nothing.
    if (thing && graphics) this.cord = new Cord(thing, graphics, { x: 280, y: -110 });
  }

  override update(): void {
    super.update();
    this.cord?.draw();
  }

  private test(payload: string): void {
    // A payload whose number has no entry, or that gives NaN, finds undefined here and ends in the
    // warning.
    const test = this.tests[Number(testOf(payload))];
    if (test) this.runTest(test, payload);
    else console.warn(`没有这个case:${testOf(payload)}`);
  }

  /**
   * A getter, so that PangZi and ShouZi are read at each test; a plain field would keep the null
   * they have when the object is made.
   */
  private get tests(): Readonly<Record<number, Test>> {
    const fat = { speaker: this.PangZi, bubble: 'Pangsay' };
    const thin = { speaker: this.ShouZi, bubble: 'Shousay' };
    // The leavers of the eight tests make twelve different names out of N_1 to N_13, and N_11 is
    // in none of them. A test that undresses or moves bones for everybody in 'all' turns them back
    // in 'afterwards', so the next test finds the usual clothes; a new test needs the same pair.
    return {
      1: {
        ...fat,
        leavers: ['N_1'],
        fails: { wears: { 待机表情紫: '大笑表情白' } },
        passes: { wears: { 待机表情紫: '待机表情白' } },
        says: '猴哥最不怕痒！走你！',
        clip: '15_228_1',
        seconds: 3.8,
      },
      2: {
        ...thin,
        leavers: ['N_2', 'N_13'],
        all: bones(false, ...CLOTHES),
        fails: bones(false, '身体纹身', '待机胳膊左纹身', '待机胳膊右纹身'),
        says: '大师兄有纹身，你俩没有！',
        clip: '15_228_2',
        seconds: 3.2,
        afterwards: bones(true, ...CLOTHES),
      },
      3: {
        ...fat,
        leavers: ['N_3'],
        all: bones(false, '裤子'),
        fails: { wears: { 小鸡内裤: '内裤' } },
        passes: { wears: { 小鸡内裤: '小鸡内裤' } },
        says: '猴哥只穿小鸡内裤！',
        clip: '15_228_3',
        seconds: 2.8,
        afterwards: bones(true, '裤子'),
      },
      4: {
        ...fat,
        leavers: ['N_4', 'N_9', 'N_12'],
        all: bones(false, '帽子戴起来'),
        fails: bones(false, '刘海'),
        says: '哟，刘海是粘在帽子上的？',
        clip: '15_228_4',
        seconds: 4.5,
        afterwards: bones(true, '帽子戴起来'),
      },
      5: {
        ...thin,
        leavers: ['N_5'],
        all: { bones: { 手套正常: true, 待机胳膊左: false, 待机胳膊左外套: false, 胳膊举起来: true } },
        fails: { wears: { 手套露手指: '手套正常' } },
        passes: { wears: { 手套露手指: '手套露手指' } },
        says: '大师兄的手套露手指！',
        clip: '15_228_5',
        seconds: 3,
        afterwards: { bones: { 手套正常: false, 胳膊举起来: false, 待机胳膊左: true, 待机胳膊左外套: true } },
      },
      6: {
        ...thin,
        leavers: ['N_6'],
        fails: bones(true, '皱纹白'),
        says: '妆花了？老大爷，回家吧！',
        clip: '15_228_6',
        seconds: 3.1,
      },
      7: {
        ...fat,
        leavers: ['N_7'],
        fails: { wears: { 身体白: '身体紫' } },
        says: '猴哥百毒不侵，你都紫了！',
        clip: '15_228_7',
        seconds: 3.8,
        then: { shows: { 蜘蛛: false } },
      },
      8: {
        ...thin,
        leavers: ['N_8', 'N_10'],
        fails: { plays: 'baibudong' },
        passes: { plays: { once: 'bai' } },
        says: '金箍棒都举不动？散了吧！',
        clip: '15_228_8',
        seconds: 3,
        then: { plays: 'daiji' },
      },
    };
  }
}
register({ Level_15_228 });
