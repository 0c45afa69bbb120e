/*
 * The 'end' event carries the number of a test, which selects a row of trials; test turns that row
 * into poses and hands it to runTest. The comment step then sends the leaver away, puts the others
 * back to idle and reports success. The flag pang decides whether animations are taken from the
 * coat or the sweater set. Test 9 has no row: it plays a closing scene and loses.
 */
import { register } from '#engine';
import { LineupScript, testOf, type Test } from '../schemes/LineupScript';
import type { Pose } from '../script/pose';
import { fieldOf, type Rule } from '../script/RuleScript';

/** What a test makes them do, in a coat or in a sweater. */
interface Trial {
  leaver: string;
  /**
   * Left out when the leaver has no move of his own, as in test 1.
   */
  odd?: string;
  others: string;
  once?: boolean;
  speaker: 'nanSay' | 'nvSay';
  says: string;
  seconds: number;
  /**
   * Seconds before the leaver is sent away; 0.5 if not given.
   */
  after?: number;
  volume?: number;
}

const trials: Readonly<Record<number, Trial>> = {
  1: { leaver: 'N_8', others: 'yilaguan', speaker: 'nanSay', says: '咱儿子见着易拉罐都走不动道', seconds: 2.3 },
  2: { leaver: 'N_2', others: 'jingxia', speaker: 'nvSay', says: '不感到震惊的不是我儿子', seconds: 1.8 },
  3: { leaver: 'N_3', odd: '59', others: '100', speaker: 'nvSay', says: '我儿子可是学霸', seconds: 1.2, after: 1 },
  4: { leaver: 'N_4', odd: 'shuijiao', others: 'kanshu', speaker: 'nanSay', says: '不认真读书的不是', seconds: 1.8 },
  5: { leaver: 'N_5', odd: 'daiji', others: 'kaixin', speaker: 'nvSay', says: '我儿子看到优惠券就两眼放光', seconds: 2.4 },
  6: { leaver: 'N_6', odd: 'kanbu', others: 'kan', once: true, speaker: 'nanSay', says: '我儿子会劈柴', seconds: 1.2, after: 0.8, volume: 2 },
  7: { leaver: 'N_7', odd: 'pang', others: 'daiji', speaker: 'nanSay', says: '他打小穷养，怎么可能长那么胖', seconds: 2.6 },
  8: { leaver: 'N_1', odd: 'banpi', others: 'picha', speaker: 'nanSay', says: '我儿子可是练体育的好苗子', seconds: 2.6 },
};
const CHOPS = 6;
const TAKES_OFF_COATS = 7;
const SHOWS_SPLITS = 8;
const LOWERED = -100;
const IS_SEEN = 9;
/** From somebody's leaving until the others stand still again; after the first two tests they are quicker. */
const settle = (nth: number) => (nth <= 2 ? 0.5 : 0.6);

/** Parents who have played poor for years look for their son among boys who look alike. */
export class Level_15_285 extends LineupScript {
  /** The boys have taken off their coats. */
  pang = false;

  protected override readonly gone = 1200;

  protected readonly rules: readonly Rule[] = [
    { on: 'armatureAni', do: ({ payload }) => this.everybody({ plays: { once: fieldOf(payload, 1) } }) },
    { on: 'LvTiActive', do: ({ payload }) => this.everybody({ shows: { [fieldOf(payload, 1)]: true } }) },
    { on: '变胖', do: () => void (this.pang = true) },
    {
      on: 'reviveGame',
      // The idle pose follows pang, so boys who have taken off their coats stay in sweaters after
      // a revive.
      do: () => {
        this.touches(true);
        this.everybody(this.does('daiji'));
      },
    },
    { on: 'end', do: ({ payload }) => this.test(Number(testOf(payload)), payload) },
  ];

  /**
   * The default for isInCoat is read at each call, so it follows pang as it is then. does('kanbu',
   * true, true) gives { plays: { once: 'waitao_kanbu' } }.
   */
  private does(what: string, isInCoat = !this.pang, once = false): Pose {
    const animation = `${isInCoat ? 'waitao' : 'maoyi'}_${what}`;
    return { plays: once ? { once: animation } : animation };
  }

  private test(nth: number, payload: string): void {
    if (nth === IS_SEEN) return void this.beSeen();
    const trial = trials[nth];
    // An unknown number ends here, before any sound or pose has changed.
    if (!trial) return console.warn(`没有这个case:${nth}`);
    const { leaver, odd, others, once, speaker, says } = trial;
    // Test 7 uses the sweater set even if pang has not been set yet.
    const isInCoat = nth !== TAKES_OFF_COATS && !this.pang;
    const does = (what: string) => this.does(what, isInCoat, once);
    if (nth === 1) void this.sound('易拉罐掉地');
    if (nth === 2) void this.sound('男孩惊讶');
    if (nth === CHOPS) this.scheduleOnce(() => void this.sound('劈柴'), 0.3);
    // One sound for each boy, all started together.
    if (nth === TAKES_OFF_COATS) for (const _ of this.nodeArr) void this.sound('脱下外套', 0.7);
    if (nth === SHOWS_SPLITS) this.lowerDoll(LOWERED);
    // The keys after the spread replace those of the trial: speaker becomes null and its value
    // moves to bubble. 'pang' is played without a coat or sweater prefix, so test 7 has 'pang' for
    // the leaver and 'maoyi_daiji' for the others.
    const test: Test = {
      ...trial,
      leavers: [leaver],
      fails: odd === 'pang' ? { plays: odd } : odd ? does(odd) : {},
      passes: does(others),
      speaker: null,
      bubble: speaker,
      clip: says,
      then: this.does('daiji', isInCoat),
    };
    this.runTest(test, payload);
  }

  protected override async comment(test: Test, payload: string): Promise<void> {
    // Test 3 waits 1 second here, test 1 the default 0.5.
    await this.wait(test.after ?? 0.5);
    await this.sendAway(test);
    const nth = Number(testOf(payload));
    await this.wait(settle(nth));
    this.everybody(test.then);
    // Undoes the lowering that test did at the start of test 8.
    if (nth === SHOWS_SPLITS) this.lowerDoll(0);
    this.touches(true);
    // Comes last, when the boys are idle again and touches are back on.
    this.getSuccess(payload);
  }

  /** A doll shows how it is done. */
  private lowerDoll(y: number): void {
    const doll = this.gN('小娃娃');
    if (doll) doll.y = y;
  }

  /**
   * The scene runs on fixed waits: the close-up goes after 1.5 seconds, the line starts at 2.2 and
   * the loss follows at 5.4. Touches stay off throughout.
   */
  private async beSeen(): Promise<void> {
    this.touches(false);
    this.everybody(this.does('shengqi'));
    await this.wait(1.5);
    this.gNa('镜头特写', false);
    await this.wait(0.7);
    void this.startLine('erziSay', '原来你们一直在监视我！');
    await this.wait(3.2);
    this.lose();
  }
}
register({ Level_15_285 });
