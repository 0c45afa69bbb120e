import { register, tween } from '#engine';
import type { Reply } from '../script/rules';
import { LedDuel } from '../duel/LedDuel';

const QUESTIONS = 7;
/** Seconds from the last heart's loss to the end. */
const FAREWELL = 2;

/** A mother asks, and her child has three hearts to lose. */
export class Level_23_3 extends LedDuel {
  HP = 3;
  /** The next question, from 1 on. */
  ifHPindex = 1;

  protected readonly words: readonly Reply[] = [
    { on: 'ifHP', do: () => this.ifHp() },
    { on: 'DeHp', do: () => this.DeHp() },
    { on: 'audioMaMa_', do: ({ rest: seconds }) => this.Ylspine('妈妈', Number(seconds)) },
    { on: 'audioBaoBao_', do: ({ rest: seconds }) => this.Ylspine('宝宝', Number(seconds)) },
    { on: 'ifwin', do: () => void (this.HP > 0 && this.run('判断胜利')) },
  ];

  private ifHp(): void {
    if (this.HP === 0 || this.ifHPindex > QUESTIONS) return;
    this.run(`获取问题_${this.ifHPindex}`);
    this.ifHPindex += 1;
  }

  private DeHp(): void {
    if (this.HP === 0) return;
    this.HP -= 1;
    this.greyHeart(this.gN('血条'), this.HP);
    this.run('妈妈胜利');
    if (this.HP === 0) this.scheduleOnce(() => this.end('overGame', false), FAREWELL);
  }

  /** Nobody interrupts the two: touches come back when the mother has spoken. */
  private Ylspine(name: string, seconds: number): void {
    const speaker = this.gN(name);
    if (!speaker) return;
    this.touches(false);
    const talk = tween(speaker)
      .delay(0.1)
      .call(() => this.play(name, 'shuohua'))
      .delay(seconds)
      .call(() => this.play(name, 'daiji'))
      .delay(0.5);
    if (name === '妈妈') {
      talk.call(() => {
        console.log('妈妈 说话结束');
        this.touches(true);
      });
    }
    talk.start();
  }
}

register({ Level_23_3 });
