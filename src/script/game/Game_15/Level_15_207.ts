import { register, type Component, type Node } from '#engine';
import { SpeechBubble } from '../widgets/SpeechBubble';
import { CrowdScript, type Clue } from '../schemes/CrowdScript';
import { switched } from '../script/pose';
import { react } from '../schemes/reaction';

export interface Slip extends Clue {
  /** What he lets slip, and her conclusion. */
  him?: string;
  her?: string;
  /** Seconds until she breaks in. */
  breaksIn?: number;
  /** What stands there meanwhile. */
  things?: readonly string[];
}

const DONE = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];
const SECONDS_LEFT = 7;
const NET = '小电网';
const BUBBLE = '伪人气泡';

export const slips = {
  算数: { him: '阿巴阿巴', her: '伪人有着精密的计算技术' },
  太阳下山: { him: '再不回去宿管锁门了' },
  企划书: { him: '怎么到哪都逃不过上班，烦死了' },
  烂苹果: { clip: '放屁', fails: { plays: 'fangpi' }, him: '早知道去隔壁剧组吃盒饭了' },
  录音机播放: { fails: { plays: 'diantou' }, after: 3.5, her: '研究表明，节奏感这种东西伪人没有', things: ['录音机'] },
  憋气: { fails: { plays: 'zhixi_dou' }, passes: { plays: 'zhixi' }, after: 2.4, him: '你们慢慢玩吧' },
  瑜伽: { passes: { plays: 'yujia' }, after: 1, him: '这把高端局，溜了溜了' },
  扯木板: { fails: { plays: 'che_dou' }, passes: { plays: { once: 'che' } }, him: '我不想被叫细狗呜呜呜' },
  吹气: { fails: { plays: 'duzi', bones: switched(true, '肚子') }, passes: { plays: 'fuji', bones: switched(true, '腹肌') }, after: 1, him: '一块腹肌也是腹肌好吧' },
  电视: { him: '一百八一！！', breaksIn: 2, her: '研究表明，伪人不教这个', things: ['电视关', '电视开'] },
} satisfies Record<string, Slip>;

/** Extras play monsters that look like people, and one of them is a real one. Whoever shows a human side may go home. */
export class Level_15_207 extends CrowdScript<Slip> {
  protected readonly crowd = '伪人群体';
  protected readonly calm = { plays: 'daiji', bones: switched(false, '肚子', '腹肌') };
  protected readonly clues = slips;

  protected override finish(payload: string, sender: Component | null): void {
    super.finish(payload, sender);
    if (payload.includes('lastNode')) this.unschedule(this.ifWin);
    if (payload.includes('触电')) void this.electrocute();
  }

  protected override async comment({ him, her, breaksIn, things = [] }: Slip, [leaver]: readonly Node[]): Promise<void> {
    if (him && leaver) {
      const seconds = await this.speak(leaver, him);
      await this.wait(breaksIn ?? seconds);
    }
    if (her) await this.conclude(her);
    for (const thing of things) this.gNa(thing, false);
  }

  /** They share a bubble. */
  private speak(member: Node, line: string): Promise<number> {
    const bubble = this.gN(BUBBLE)?.getComponent(SpeechBubble);
    if (bubble) bubble.speaker = member;
    return this.startLine(BUBBLE, line);
  }

  private async electrocute(): Promise<void> {
    const [victim] = this.draw();
    if (!victim) return;
    react(victim, { plays: 'dian' });
    void this.sound('电击');
    await this.wait(1.25);
    await this.wait(await this.speak(victim, '我要去投诉你'));
    this.lose('overGame');
  }

  protected override goOnPlaying(): void {
    super.goOnPlaying();
    this.hurry();
  }

  protected override revive(): void {
    super.revive();
    this.hurry();
  }

  /** The last one will not wait to be caught. */
  private hurry(): void {
    if (!this.level.isHaveStates(DONE)) return;
    this.gNa(NET, true);
    this.scheduleOnce(this.ifWin, SECONDS_LEFT);
  }

  private readonly ifWin = (): void => {
    if (!this.level.getIsWin()) this.lose('overGameAni1');
  };
}
register({ Level_15_207 });
