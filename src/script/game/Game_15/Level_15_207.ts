import { register, tween, type Node } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { react, take, type Outcome } from '../schemes/reaction';
import { RestoreScript } from '../schemes/RestoreScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/** What the crowd is confronted with, and how one of them gives himself away. */
export interface Slip extends Outcome {
  /** A sound of his. */
  clip?: string;
  /** Seconds until somebody has something to say. */
  after?: number;
  /** What he lets slip, with the clip of it if that has another name, and her conclusion. */
  him?: string;
  voice?: string;
  her?: string;
  /** Seconds until she breaks in. */
  breaksIn?: number;
  /** What changes when somebody begins to speak, and when he goes. */
  now?: Look;
  then?: Look;
}

const DONE = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];
const SECONDS_LEFT = 7;
const WAY = 1000;
const SHOCK = '电击';

export const slips = {
  算数: { him: '阿巴阿巴', voice: '3488.阿巴阿巴', her: '伪人有着精密的计算技术' },
  太阳下山: { him: '再不回去宿管锁门了' },
  企划书: { him: '怎么到哪都逃不过上班，烦死了' },
  烂苹果: { clip: '放屁', fails: { plays: { once: 'fangpi', seconds: 0.5, then: 'daiji' } }, him: '早知道去隔壁剧组吃盒饭了' },
  录音机播放: { fails: { plays: 'diantou' }, after: 3.5, now: { hide: ['录音机'] }, her: '研究表明，节奏感这种东西伪人没有' },
  憋气: { fails: { plays: 'zhixi_dou' }, passes: { plays: 'zhixi' }, after: 2.4, him: '你们慢慢玩吧' },
  瑜伽: { passes: { plays: 'yujia' }, after: 1, him: '这把高端局，溜了溜了' },
  扯木板: { fails: { plays: 'che_dou' }, passes: { plays: { once: 'che' } }, him: '我不想被叫细狗呜呜呜' },
  吹气: { fails: { plays: 'duzi' }, passes: { plays: 'fuji' }, after: 1, now: { plays: { nv: 'daiji' } }, him: '一块腹肌也是腹肌好吧' },
  电视: { him: '一百八一！！', breaksIn: 2, her: '研究表明，伪人不教这个', then: { hide: ['电视关', '电视开'] } },
} satisfies Record<string, Slip>;

/** Extras play monsters that look like people, and one of them is a real one. Whoever shows a human side may go home. */
export class Level_15_207 extends RestoreScript {
  protected override readonly theme = ['恐怖背景音乐', 0.5] as const;
  protected override readonly listsRunOn = () => this.level.node;

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.revive() },
    this.remembering,
    { on: 'lastNode', do: () => this.unschedule(this.ifWin) },
    ...Object.entries<Slip>(slips).map(([word, slip]): Rule => ({ on: word, do: () => void this.present(slip) })),
    { on: '触电', do: () => void this.electrocute() },
  ];

  override start(): void {
    super.start();
    // A bubble is found by its name.
    for (const each of [this.members, this.bubbles]) each.forEach((node, i) => (node.name += i));
    this.init();
  }

  /** Those who are still there, */
  private get members(): readonly Node[] {
    return this.gN('伪人群体')?.children ?? [];
  }

  /** and in the same order what they say. */
  private get bubbles(): readonly Node[] {
    return this.gN('伪人气泡')?.children ?? [];
  }

  init(): void {
    for (const member of this.members) react(member, { plays: 'daiji' });
    wear(this, { plays: { nv: 'daiji' }, bones: { nv: { 电棒: true } }, place: { nv: 'initPos' }, hide: ['失败'] });
  }

  private draw(): Node | undefined {
    return this.members[this.getRandomNumber(0, this.members.length)];
  }

  getRandomNumber(from: number, to: number): number {
    return from + Math.floor(Math.random() * (to - from));
  }

  private async present({ clip, after, him, voice, her, breaksIn, now = {}, then = {}, ...outcome }: Slip): Promise<void> {
    const member = this.draw();
    if (!member) return this.touches(true);
    if (clip) void this.sound(clip);
    take(outcome, this.members, (each) => each === member);
    if (after) await this.wait(after);
    wear(this, now);
    if (him) {
      const seconds = await this.speak(member, him, voice);
      await this.wait(breaksIn ?? seconds);
    }
    if (her) await this.say('女SayNode', her);
    wear(this, then);
    this.weirenxiaoshi(this.members.indexOf(member));
  }

  private async speak(member: Node, line: string, voice = line): Promise<number> {
    const bubble = this.bubbles[this.members.indexOf(member)];
    return bubble ? this.startLine(bubble.name, line, voice) : 0;
  }

  /** He walks off, and what he says goes with him. */
  weirenxiaoshi(i: number): void {
    const [member, bubble] = [this.members[i], this.bubbles[i]];
    const [gone, silent] = [this.gN('伪人群体消失'), this.gN('伪人气泡消失')];
    if (!member || !gone || !silent) return;
    tween(member)
      .by(1, { x: member.x < 0 ? -WAY : WAY })
      .call(() => {
        if (bubble) Tools.setNodeParent(bubble, silent);
        Tools.setNodeParent(member, gone);
        this.scheduleOnce(() => {
          this.init();
          this.touches(true);
          this.hurry();
        });
      })
      .start();
  }

  private async electrocute(): Promise<void> {
    const victim = this.draw();
    if (!victim) return;
    react(victim, { plays: 'dian' });
    const id = await AudioManager.playAudio(SHOCK, 1, BUNDLE_TYPE_ENUM.LEVEL);
    if (id !== undefined) AudioManager.setAudioLoop(id, true);
    await this.wait(1.25);
    AudioManager.stopAudioForName(SHOCK);
    await this.wait(await this.speak(victim, '我要去投诉你'));
    this.lose('overGame');
  }

  private revive(): void {
    this.init();
    this.hurry();
    this.gNa('伪人群体', true);
    this.goOn();
  }

  /** The last one will not wait to be caught. */
  private hurry(): void {
    this.unschedule(this.ifWin);
    if (!this.has(...DONE)) return;
    this.gNa('小电网', true);
    this.scheduleOnce(this.ifWin, SECONDS_LEFT);
  }

  readonly ifWin = (): void => {
    if (!this.level.getIsWin()) this.lose('overGameAni1');
  };
}
register({ Level_15_207 });
