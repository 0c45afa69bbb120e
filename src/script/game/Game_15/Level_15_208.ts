/*
 * Runs a game of disguise against a watcher who turns round on a timer. startTimer, timerCallback
 * and look schedule one another in a ring, and isWatch tells whether a touch now loses. Meanwhile
 * clickBtn takes one choice per panel, dresses both figures and opens the next panel, with the
 * paint after the last. isError closes the round: once it is set, the ring and the touch handler
 * stop at their first check, until revive clears it and rebuilds the scene from the states still
 * held.
 */
import { ClipPlayer, register } from '#engine';
import { canvas } from '#script/common/canvas';
import { Tools } from '#script/common/Tools';
import { StoryScript } from '../script/StoryScript';
import { wear, type Look } from '../script/looks';
import { marks } from '../script/marks';
import { switched } from '../script/pose';

/** Seconds for which the watcher looks away, and looks. */
const AWAY = 10;
const LOOKING = 2;

interface Choice {
  look: (who: string) => Look;
  says: string;
  /**
   * Touches on the level stay blocked this long before the next panel opens.
   */
  seconds: number;
}

/**
 * Leaves the figure open, so that one choice can be put on either of them: worn({ 面粉头: '胶带头'
 * })('nvzhu1') fills that slot on nvzhu1 alone.
 */
const worn =
  (slots: Readonly<Record<string, string>>, ...bones: readonly string[]) =>
  (who: string): Look => ({
    wears: { [who]: slots },
    bones: { [who]: switched(true, ...bones) },
  });

/** The third one of each panel is right. */
const choices: Readonly<Record<string, Choice>> = {
  '3_1': { look: worn({}, '面具'), says: '好像只是遮住了人的特征', seconds: 2 },
  '3_2': { look: worn({ 面粉头: '胶带头' }), says: '伤的很重的样子', seconds: 1.3 },
  '3_3': { look: worn({ 面粉头: '面粉头' }), says: '面粉的塑造性很强', seconds: 1.7 },
  '4_1': { look: worn({ 白布: '白布' }), says: '这两个的设定，不是一个宇宙的吧', seconds: 2.4 },
  '4_2': { look: worn({ 白布: '被子裹身上' }), says: '回到了童年', seconds: 1.1 },
  '4_3': { look: worn({ 白布: '护士服' }), says: '有医生就会有护士，这也算是一种同类', seconds: 3 },
  '5_1': { look: worn({ 拿东西手1: '拿东西手1', 尖刀: '长针' }, '长枪'), says: '你看我扎不扎你就完了', seconds: 1.5 },
  '5_2': { look: worn({ 拿东西手1: '拿枪手', 尖刀: '长枪' }, '长枪'), says: '十米之外枪最快，十米之内枪又快又准', seconds: 3.1 },
  '5_3': { look: worn({ 拿东西手1: '拿东西手1', 尖刀: '尖刀' }, '长枪'), says: '稍微有点安全感了', seconds: 1 },
};
const RIGHT = '3';
const PANELS = ['3', '4', '5'];

/** She is seen twice: far away, and close by when it counts. */
const both = ['nvzhu', 'nvzhu1'] as const;
/**
 * The close figure starts at opacity 0 but is dressed along with the far one, so the two match
 * when it is seen.
 */
const onBoth = (look: (who: string) => Look): Look => ({ also: both.map(look) });
const moving: Look = { plays: { nvzhu: 'huxi', nvzhu1: 'dou' } };

/**
 * revive puts this on first and the entries of reached after it, so those win: panel 3 is shown
 * here and hidden again there once state 3 is held.
 */
const asAtFirst: Look = {
  show: ['s1', '人偶扭曲', '3', '油漆'],
  hide: ['人偶', '道具三选一', '4', '5', '恐怖片', '成功', '失败'],
  opacity: { 油漆: 255, 恐怖片: 255, 人偶扭曲: 255, sanjiaotou: 255, nvzhu: 255, sanjiaotou3: 0, nvzhu1: 0 },
  plays: { nvzhu: 'daiji', nvzhu1: 'dou' },
  also: both.map((who) => ({
    bones: { [who]: { 长枪: false, 面具: false, 油漆: false } },
    wears: { [who]: { 拿东西手1: '拿东西手1', 白布: '待机衣服', 面粉头: '正常头' } },
  })),
};

/** What each state had changed. */
const reached: Readonly<Record<string, Look>> = {
  1: { hide: ['c2_2', '人偶'], show: ['人偶扭曲'] },
  2: { hide: ['人偶扭曲'], show: ['道具三选一'], also: [moving] },
  3: { hide: ['3'], show: ['4'], also: [moving], later: onBoth(worn({ 面粉头: '面粉头' })) },
  4: { hide: ['4'], show: ['5'], also: [moving], later: onBoth(worn({ 白布: '护士服' })) },
  5: { hide: ['道具三选一'], also: [moving, onBoth(worn({}, '长枪'))], later: onBoth(worn({ 尖刀: '尖刀' })) },
  6: { hide: ['油漆'], show: ['恐怖片'], also: [onBoth(worn({}, '油漆'))] },
};

/** She disguises herself while the watcher looks away. Whoever moves while he looks is caught. */
export class Level_15_208 extends StoryScript {
  protected override readonly theme = ['恐怖背景音乐', 0.5] as const;
  protected override readonly listsRunOn = () => this.level.viewBg;

  /** It is decided. */
  isError = false;
  /**
   * True from look until the next timerCallback. startTimer also sets it for a moment, because
   * timerCallback does nothing without it.
   */
  isWatch = false;

  override start(): void {
    super.start();
    this.listen(true);
    for (const panel of PANELS) Tools.aginSortArr(this.gN(panel)?.children ?? []);
  }

  /**
   * The layer hangs under the canvas, so the handler has to be taken off before this script goes,
   * or a touch could still reach it.
   */
  override onDestroy(): void {
    this.listen(false);
    super.onDestroy();
  }

  /** The layer over the level takes touches only while the level takes none. */
  private listen(on: boolean): void {
    // Adding and removing must name the same function and target, or the removal finds nothing to
    // match.
    canvas().child('BlockGameLayer')?.[on ? 'on' : 'off']('touch-start', this.updateClick, this);
  }

  protected override finish(payload: string): void {
    if (payload.includes('jishikaishi')) this.startTimer();
    if (payload.includes('updateGame')) this.decide();
    if (payload.includes('reviveGame')) this.revive();
  }

  // The watcher

  startTimer(): void {
    if (this.isError) return;
    this.isWatch = true;
    this.timerCallback();
  }

  /**
   * Clearing isWatch here lets each startTimer open just one span of looking away.
   */
  timerCallback(): void {
    if (!this.isWatch) return;
    this.touches(true);
    this.isWatch = false;
    this.watcher?.resume();
    wear(this, { wears: { sanjiaotou: { 三角头头: '三角头头' } } });
    this.scheduleOnce(() => this.look(), AWAY);
  }

  /**
   * One full turn takes 10 + 2 = 12 seconds. Blocking the level hands touches to the layer, and so
   * to updateClick, until startTimer comes round again.
   */
  private look(): void {
    if (this.isError) return;
    this.touches(false);
    this.watcher?.pause();
    wear(this, { wears: { sanjiaotou: { 三角头头: '三角头扭头' } } });
    this.isWatch = true;
    this.scheduleOnce(() => this.startTimer(), LOOKING);
  }

  private get watcher(): ClipPlayer | null {
    return this.gN('sanjiaotou')?.getComponent(ClipPlayer) ?? null;
  }

  updateClick(): void {
    if (!this.isWatch || this.isError) return;
    this.isError = true;
    this.endBy(false);
  }

  private endBy(isWon: boolean): void {
    this.listen(false);
    // Drops the pending look or startTimer, so the watcher does not go on turning behind the
    // result.
    this.unscheduleAll();
    if (isWon) this.win();
    else this.lose();
  }

  // The disguise

  /** A thing of the panels: "3_1". */
  clickBtn(_event: unknown, chosen: string): void {
    const choice = choices[chosen];
    const [panel = '', nth] = chosen.split('_');
    if (!choice) return;
    this.gNa(panel, false);
    this.touches(false);
    // "4_3" marks panel 4 as right, "4_1" marks it as wrong. The game goes on either way, and the
    // choice counts only later.
    marks.set(this.level, panel, nth === RIGHT);
    wear(this, onBoth(choice.look));
    void this.startLine('nvzhusay', choice.says);
    this.scheduleOnce(() => {
      // After panel 5 the index runs past the list, next is undefined, and the paint is offered
      // instead.
      const next = PANELS[PANELS.indexOf(panel) + 1];
      if (next) this.gNa(next, true);
      else this.offerPaint(true);
      this.touches(true);
    }, choice.seconds);
  }

  /** It comes last: before, it can't be carried. */
  private offerPaint(on: boolean): void {
    const paint = this.gN('油漆');
    if (paint) this.level.setLvItemClick(paint, on);
  }

  private decide(): void {
    if (this.isError) return;
    this.isError = true;
    // isError is already set during these three seconds, so a look that falls due returns at once
    // and a touch can't turn the win into a loss.
    if (this.level.getIsWin()) this.scheduleOnce(() => this.endBy(true), 3);
    else this.endBy(false);
  }

  private revive(): void {
    const { level } = this;
    // Has to come before startTimer, which returns at once while this is set.
    this.isError = false;
    this.listen(true);
    // He still looks up now and then if it was the level's data that lost.
    this.unscheduleAll();
    this.playTheme();
    this.startTimer();
    this.offerPaint(false);
    wear(this, asAtFirst);
    this.touches(true);
    marks.cutFromWrong(level);
    // Keys that are whole numbers are walked in ascending order, so the looks go on as the story
    // went: state 2 shows 道具三选一 and state 5 hides it again.
    for (const [state, look] of Object.entries(reached)) if (this.has(state)) wear(this, look);
    if (this.has('5')) this.offerPaint(true);
  }
}
register({ Level_15_208 });
