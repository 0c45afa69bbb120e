import { register, type Skeleton } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { PanelQuiz } from '../schemes/PanelQuiz';
import { wear, type Look } from '../script/looks';
import { marks } from '../script/marks';
import { pose, switched, type Pose } from '../script/pose';
import type { Rule } from '../script/RuleScript';

/** What she complains about before each panel, and how long until it comes. */
export const laments: readonly (readonly [says: string, seconds: number])[] = [
  ['先得变回人形！', 1.1],
  ['毛太多！粘掉最快！', 1.4],
  ['比老公还胖！谁来吸走？', 2],
  ['哪有灰脸的人！抹点啥？', 1.3],
  ['嘴太长！多吹吹能短！', 1.2],
  ['耳朵得藏！要像真头发！', 1.2],
];
export const moonLine = '月光还照着我！嗷呜——';

/** By now the moon shines on her, unless the curtains are drawn. */
const MOONLIT = 3;

/** After the panels: the level marks that her tail is hidden. */
const TAIL = laments.length + 1;

const [BODY, FACE, HEAD, EARS] = ['瘦半狼半人身体', '白狼女脸', '瘦狼女头', '耳朵发箍'];
const [WEALS, MASK, BALL_ARM] = ['身上红痕', '瘦口罩', '半狼半人身体拍球胳膊'];

/** How she looks may depend on what she has become. */
type Costume = (her: Level_15_255) => Pose;

interface Change {
  says: string;
  /** Until her next worry. */
  seconds: number;
  look: Costume;
  /** Panels that the look depends on. */
  after?: readonly number[];
}

/** The good answer to each panel, and the makeshift. */
export const changes: Readonly<Record<string, Change>> = {
  '1_1': { says: '吓出人手了！', seconds: 1.2, look: () => ({ wears: { [BODY]: '人类身体' } }) },
  '1_2': { says: '中药太慢…', seconds: 1.2, look: () => ({ wears: { [BODY]: '半狼半人身体' } }) },
  '2_1': { says: '胶带一撕，真干净！', seconds: 2.7, look: () => ({ bones: { 瘦身上毛毛: false } }) },
  '2_2': {
    says: '血的教训！',
    seconds: 1.1,
    look: () => ({ bones: { 瘦身上毛毛: false, 身上红痕: true }, wears: { [WEALS]: '身上红痕' } }),
  },
  '3_1': {
    says: '硬核抽脂！',
    seconds: 1,
    look: ({ shape, isSore }) => ({
      wears: {
        ...{ [BODY]: `瘦${shape}`, [HEAD]: '瘦狼女头', [EARS]: '瘦狼女耳朵', [FACE]: '瘦狼女脸' },
        ...(isSore && { [WEALS]: '瘦身上红痕' }),
      },
    }),
    after: [1],
  },
  '3_2': { says: '勒紧显瘦…', seconds: 1, look: () => ({ bones: { 绷带勒住肉: true } }) },
  '4_1': {
    says: '一白遮丑！',
    seconds: 1,
    look: ({ shape, slim }) => ({ wears: { [FACE]: `${slim}白狼女脸`, [BODY]: `${slim}白${shape}` } }),
    after: [1, 3],
  },
  '4_2': { says: '这是刷墙？', seconds: 1.3, look: ({ slim }) => ({ wears: { [FACE]: `${slim}惨白狼女脸` } }), after: [3] },
  '5_1': {
    says: '越吹嘴越小！',
    seconds: 1.3,
    look: ({ slim, pale }) => ({ wears: { [FACE]: `${slim}${pale}正常脸` } }),
    after: [3, 4],
  },
  '5_2': {
    says: '来不及讲究，先挡上！',
    seconds: 2.2,
    look: ({ slim }) => ({ bones: { 口罩: true }, wears: { [MASK]: `${slim}口罩` } }),
    after: [3],
  },
  '6_1': { says: '这叫生物拟态！', seconds: 1.3, look: () => ({ bones: { 瘦耳朵发箍: false } }) },
  '6_2': { says: '我是小红帽！', seconds: 1, look: ({ slim }) => ({ wears: { [EARS]: `${slim}圣诞帽睡帽` } }), after: [3] },
};

const dressed = (face: string, ears: string, body: string, head: string, bones: Pose['bones'] = {}): Pose => ({
  bones: { ...switched(false, '异味', '口罩', '绷带勒住肉', '身上红痕'), ...bones },
  wears: { [FACE]: face, [EARS]: ears, [BODY]: body, [HEAD]: head },
});
/** How she looks before each panel if all went well until then. */
const before: readonly Pose[] = [
  dressed('狼女脸', '狼女耳朵', '狼女身', '狼女头', { 狼人尾巴: true, 瘦身上毛毛: true }),
  dressed('狼女脸', '狼女耳朵', '人类身体', '狼女头', { 瘦身上毛毛: true }),
  dressed('狼女脸', '狼女耳朵', '人类身体', '狼女头', { 瘦身上毛毛: false }),
  dressed('瘦狼女脸', '瘦狼女耳朵', '瘦人类身体', '瘦狼女头'),
  dressed('瘦白狼女脸', '瘦狼女耳朵', '瘦白人类身体', '瘦狼女头'),
  dressed('瘦白正常脸', '瘦狼女耳朵', '瘦白人类身体', '瘦狼女头', { 狼人尾巴: true }),
];
const nightAgain: Look = {
  show: ['窗外晚上', '月亮', '窗帘拉上', '黑暗蒙版'],
  hide: ['窗外白天', '窗帘拉开', 'weiba', '被子盖女主'],
};

/**
 * A wolf wants to be a wife again before her husband sees her. With a makeshift she goes on, and is found out in the end.
 * The third answer of each panel goes wrong at once.
 */
export class Level_15_255 extends PanelQuiz {
  nvsheng: Skeleton | null = null;
  nansheng: Skeleton | null = null;
  /** The curtains are drawn. */
  chuanglian = false;

  protected readonly rules: readonly Rule[] = [
    { is: '窗帘状态', do: () => void (this.chuanglian = true) },
    { is: 'reviveGame', do: () => void this.changeAgain() },
  ];

  // What she has become stands in the names of what she wears.

  get shape(): string {
    return this.has('1') ? '人类身体' : '半狼半人身体';
  }
  get isSore(): boolean {
    return this.has('-2');
  }
  get slim(): string {
    return this.has('3') ? '瘦' : '';
  }
  get pale(): string {
    return this.has('4') ? '白' : '惨白';
  }

  /** Nothing changes while one of those panels has no answer. */
  private dress(look: Costume, after: readonly number[] = []): void {
    if (after.every((panel) => this.has(`${panel}`) || this.has(`-${panel}`))) pose(this.nvsheng, look(this));
  }

  /** Names the panel and the answer: "2_3". */
  async clickBtnFun(_event: unknown, option: string): Promise<void> {
    const [panel = '', answer] = option.split('_');
    marks.set(this.level, panel, answer === '1');
    const change = changes[option];
    const mishap = this.mishaps[option];
    if (!change && !mishap) return console.warn(`${option}未找到`);
    this.gNa(panel, false);
    if (change) return this.change(Number(panel), change);
    await mishap!();
    this.lose('overGameAni1');
  }

  private async change(panel: number, { says, seconds, look, after }: Change): Promise<void> {
    if (panel <= MOONLIT) this.gNa(`月光${panel}`, true);
    if (panel === MOONLIT) this.touches(false);
    this.dress(look, after);
    this.speak(says);
    await this.wait(seconds);
    if (panel === laments.length) return wear(this, { show: ['weiba', '被子盖女主'] });
    if (panel === MOONLIT && !this.chuanglian) return this.turnBack();
    await this.ask(panel + 1);
    if (panel === MOONLIT) this.touches(true);
  }

  /** The moon makes a wolf of her again. */
  private async turnBack(): Promise<void> {
    pose(this.nvsheng, before[0]!);
    this.speak(moonLine);
    await this.wait(2.7);
    this.lose('overGameAni1');
  }

  private async ask(panel: number): Promise<void> {
    const [says, seconds] = laments[panel - 1]!;
    this.speak(says);
    await this.wait(seconds);
    this.gNa(`${panel}`, true);
  }

  private speak(line: string): void {
    void this.startLine('nvSayNode', line);
  }

  private readonly mishaps: Readonly<Record<string, () => Promise<void>>> = {
    '1_3': async () => {
      pose(this.nvsheng, { bones: switched(false, '狼人尾巴', '瘦身上毛毛'), wears: { [BODY]: '僵硬狼型' } });
      await this.wait(2);
    },
    '2_3': async () => {
      this.gNa('tuizi', true);
      await this.hear('电动刮胡刀', 2.5);
      this.gNa('tuizi', false);
    },
    '3_3': async () => {
      this.nvsheng?.play('paiqiu');
      this.dress(({ shape }) => ({ bones: { 人类身体拍球胳膊: true }, wears: { [BODY]: `${shape}拍球身体` } }), [1]);
      this.scheduleOnce(() => this.dress(({ shape }) => ({ wears: { [BALL_ARM]: `${shape}拍球胳膊` } }), [1]), 0.01);
      await this.hear('打篮球', 2);
      this.nvsheng?.play('daiji');
      this.dress(({ shape }) => ({ bones: { 人类身体拍球胳膊: false }, wears: { [BODY]: shape } }), [1]);
    },
    '4_3': async () => {
      pose(this.nvsheng, { bones: { 异味: true } });
      await this.wait(1.7);
    },
    '5_3': async () => {
      void this.sound('打架音效');
      await this.wait(1.7);
    },
    '6_3': async () => {
      this.dress(({ slim }) => ({ wears: { [EARS]: `${slim}耳朵发箍` } }), [3]);
      await this.wait(1.3);
      void this.sound('弹耳朵');
      await this.wait(0.5);
      this.dress(({ slim }) => ({ wears: { [EARS]: `${slim}狼女耳朵` } }), [3]);
    },
  };

  private async hear(clip: string, seconds: number): Promise<void> {
    void this.sound(clip);
    await this.wait(seconds);
    AudioManager.stopAudioForName(clip);
  }

  /** Back to the first panel that went wrong. What the moon has done is mended at the last one before it. */
  private async changeAgain(): Promise<void> {
    if (this.chuanglian) {
      wear(this, nightAgain);
      pose(this.nvsheng, { bones: { 狼人尾巴: true } });
    }
    const last = this.chuanglian ? TAIL : MOONLIT;
    const wrong = laments.findIndex((_, i) => i < last && this.has(`-${i + 1}`)) + 1;
    const isMoonlit = !this.chuanglian && this.has('1', '2', '3');
    const first = wrong || (isMoonlit ? MOONLIT : 0);
    if (!first) return;
    marks.clearFrom(this.level, first, last);
    pose(this.nvsheng, before[first - 1]!);
    await this.ask(first);
    this.touches(true);
  }
}
register({ Level_15_255 });
