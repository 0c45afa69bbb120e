/*
 * Each answer at a window becomes a pose: change looks up the entry for that window in a table of
 * functions and dresses the figure in the result. Some entries depend on earlier answers, so
 * change first gathers these from the recorded states into a Self. Both outcomes therefore record
 * before they change anything, and then go on to the next window. A restore starts from the
 * initial look and replays the right answer of every earlier window.
 */
import { register } from '#engine';
import { SideGates, type Side } from '../schemes/SideGates';
import { switched, type Pose } from '../script/pose';

const BODY = '胖身体正常白';
const TOP = '针织衫瘦';
const APRON = '围裙胖';
const SHOES = '高跟鞋脚正常白';
const FACE = '脸正常白';
const FEATURES = '海报素颜待机五官';
const HAIR = '温柔发型';
const TROUSERS = '短裤瘦';
const PROP = '板砖正常白瘦';

/** What the answers so far have made of her. */
interface Self {
  isSlim: boolean;
  skin: '正常白' | '橘红';
  /** Her face was washed. */
  isBare: boolean;
}

/**
 * Clothes and props end in 瘦 or 壮, whereas the body pictures say 肌肉 for the second shape, so this
 * ending does not fit the BODY slot.
 */
const size = ({ isSlim }: Self) => (isSlim ? '瘦' : '壮');

/** What each window changes, by its answer. */
const changes: readonly ((isRight: boolean, self: Self) => Pose)[] = [
  (isRight) => {
    // This local size hides the function above: at the first window the answer itself decides the
    // shape.
    const size = isRight ? '瘦' : '壮';
    return { wears: { [BODY]: isRight ? '瘦身体惨白' : '肌肉身体惨白', [TOP]: `护士服${size}`, [APRON]: `围裙${size}` } };
  },
  (isRight, { isSlim }) => {
    // A slim figure with a wrong answer gets 瘦身体橘红 and 高跟鞋脚橘红.
    const skin = isRight ? '正常白' : '橘红';
    return { wears: { [BODY]: `${isSlim ? '瘦' : '肌肉'}身体${skin}`, [SHOES]: `高跟鞋脚${skin}` } };
  },
  (isRight, { skin }): Pose =>
    isRight
      ? { wears: { [FACE]: `脸${skin}`, [FEATURES]: '女主素颜' }, bones: { 女主素颜: true } }
      : { wears: { [FEATURES]: '海报素颜待机五官' }, bones: { 脸惨白: false, 海报: true, 女主素颜: true } },
  (isRight, { isBare, skin }) => ({
    wears: { [FEATURES]: isBare ? `女主${isRight ? '御姐' : '淡'}妆${skin}` : `海报${isRight ? '浓' : '淡'}妆待机五官` },
  }),
  (isRight) => ({ wears: { [HAIR]: isRight ? '大波浪发型' : '温柔发型' }, bones: { 护士帽子: false, 大波浪发型: true } }),
  (isRight, self) => ({ wears: { [TOP]: `${isRight ? '吊带皮夹克' : '针织衫'}${size(self)}` } }),
  (isRight, self): Pose =>
    isRight && !self.isSlim
      ? { wears: { [SHOES]: '短裤壮' }, bones: { 围裙壮: false } }
      : {
          wears: { [TROUSERS]: `${isRight ? '短裤' : '牛仔裤'}${size(self)}` },
          bones: { 高跟鞋脚惨白: false, 围裙壮: false, 短裤瘦: true },
        },
  (isRight, self) => ({ wears: { [PROP]: `${isRight ? '板砖' : '大刀'}${self.skin}${size(self)}` }, bones: { 板砖惨白壮: true } }),
];

/** A pale night nurse wants to look like the woman on the poster. */
export class Level_15_279 extends SideGates {
  /**
   * One side for each entry of changes, in the same order; both lists have eight.
   */
  protected override readonly ZhengQue: readonly Side[] = ['Left', 'Left', 'Right', 'Right', 'Left', 'Right', 'Left', 'Right'];

  protected override readonly near = { x: 0, y: -90, scale: 1.17 };

  protected override correct(window: number): void {
    this.record(window, true);
    this.touches(false);
    this.change(window, true);
    void this.goOn(0);
  }

  protected override mistake(window: number): void {
    this.record(window, false);
    this.change(window, false);
    // Without a chosen side, the touches are left as they are.
    if (this.FangXiang !== 'centre') this.touches(false);
    void this.goOn(0.5);
  }

  private change(window: number, isRight: boolean): void {
    // A state that is absent counts as the worse outcome. With '1' recorded but not '2', a right
    // answer at window 8 gives 板砖橘红瘦.
    const self: Self = { isSlim: this.has('1'), skin: this.has('2') ? '正常白' : '橘红', isBare: this.has('3') };
    this.dress(changes[window - 1]!(isRight, self));
  }

  protected override restore(window: number): void {
    this.run('chushi');
    // Answers at windows 3, 5 and 7 can switch these bones off, so they have to be on again before
    // the replay.
    this.dress({ bones: switched(true, '脸惨白', '围裙壮', '护士帽子', '高跟鞋脚惨白') });
    this.scheduleOnce(() => {
      // Runs from the oldest window up, because later answers overwrite earlier ones: window 6
      // replaces the top that window 1 put on.
      for (let i = 1; i < window; i++) this.change(i, true);
      if (window === this.windows) this.dress({ bones: { 板砖惨白壮: false } });
    });
  }
}

register({ Level_15_279 });
