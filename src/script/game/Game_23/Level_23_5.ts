import { register, type Armature, type Node, type Skeleton } from '#engine';
import { UIManager } from '#script/manager/UIManager';
import { Duel } from '../duel/Duel';
import { replyOf, type AnswerOption } from '../duel/DuelReply';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';

/** How each line begins and how it may end; the first end is right. */
export const verses = [
  ['床前明月光……下句是啥？', '我饿得发慌', '疑是地上霜', '月亮好圆呀'],
  ['春眠不觉晓……', '迟到罚不少', '处处闻啼鸟', '再睡五分钟'],
  ['白日依山尽……', '加班没有劲', '黄河入海流', '太阳下班了'],
  ['锄禾日当午……', '西瓜两块五', '汗滴禾下土', '好热好热呀'],
  ['离离原上草……', '我头发更少', '一岁一枯荣', '牛说真好吃'],
  ['两个黄鹂鸣翠柳……', '我妈喊我快点走', '一行白鹭上青天', '叽叽喳喳叽叽喳'],
  ['飞流直下三千尺……', '水费单子三张纸', '疑是银河落九天', '哗啦哗啦哗啦啦'],
  ['问君能有几多愁？', '工资不够买块肉', '恰似春水向东流', '没有，我挺开心'],
  ['但使龙城飞将在……', '外卖迟到你别怪', '不教胡马度阴山', '飞将是送快递的'],
] as const;
const table = verses.map(([, ...ends]) => ends.map((text, i): AnswerOption => [text, i === 0, `${i + 1}`]));

/** Where the words lie in his bubble; the last line lies lower. */
const WORDS = { y: 7, last: -7 };

/** One begins a line, and the other ends it. It needs no word of the level to begin, and no switch helps. */
export class Level_23_5 extends Duel {
  blueSpine: Skeleton | null = null;
  pinkSpine: Skeleton | null = null;
  lightSke: Armature | null = null;
  blueTalk: Node | null = null;
  pinkTalk: Node | null = null;

  protected readonly rules: DuelRules = {
    npc: {},
    pause: { right: 1.2, wrong: 3 },
    right: [
      {
        sounds: { xuandui: 1, 笑: 1 },
        plays: { blueSpine: 'daiji', pinkSpine: { once: 'zan', then: 'daiji' } },
        wears: { blueSpine: { 哭哭: '得意' } },
      },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        show: ['lightSke'],
        plays: { lightSke: { once: 'newAnimation' }, blueSpine: { once: 'dianji' }, pinkSpine: 'xiao' },
      },
      { after: 1.15, sounds: { 哭: 1 }, plays: { blueSpine: { then: 'yun' } } },
    ],
    rest: [
      {
        hide: ['lightSke'],
        plays: { blueSpine: 'daiji', pinkSpine: 'daiji' },
        wears: { blueSpine: { 哭哭: '待机眼睛' } },
      },
    ],
  };

  protected override get answers(): AnswerOption[][] {
    return table;
  }

  protected override get hearts(): number {
    return 3;
  }

  protected override linesOf(round: number): readonly string[] {
    return [verses[round]?.[0] ?? ''];
  }

  override start(): void {
    super.start();
    this.mainSpine = this.blueSpine;
    this.mainTalk = this.blueTalk;
    this.npcTalk = this.pinkTalk;
    this.randomOrder();
    this.startGame();
  }

  /**
   * The replies are there at once, but nobody can touch them before the line has ended: nor when a screen that came
   * meanwhile has closed again.
   */
  override startGame(): void {
    const round = this.levelPre.progress;
    UIManager.ins.enabledClick(false);
    this.touches(false);
    this.updateGameState();
    if (this.gameState !== GAME_STATE_ENUM.RUNNING) return super.updateGame('');
    console.log(`当前第${round}题`);
    this.updateOption();
    const words = this.pinkTalk?.find('sayLab');
    if (words) words.y = round < table.length - 1 ? WORDS.y : WORDS.last;
    void this.begin(round);
  }

  /** Counts ahead: the round on offer is the one before. */
  private async begin(round: number): Promise<void> {
    await this.wait(await this.sayLine(this.linesOf(round)[0]!, `${round + 1}`));
    UIManager.ins.enabledClick(true);
    this.touches(true);
    this.levelPre.progress += 1;
  }

  protected override finish(payload: string): void {
    const reply = replyOf(payload);
    if (reply) this.checkAnswer(reply.round - 1, reply.n - 1);
  }

  protected override judge(isRight: boolean, suffix: string): void {
    this.closeBubbles();
    if (isRight) return this.rightAnim();
    this.wrongNum += 1;
    this.subHp();
    this.wrongAnim(suffix);
  }

  override updateGame(): void {
    this.resetAnim();
    this.startGame();
  }
}

register({ Level_23_5 });
