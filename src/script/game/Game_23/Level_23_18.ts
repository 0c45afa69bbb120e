import { register, tween } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { change } from '../script/looks';
import { Level_23_Base } from './Level_23_Base';

/** The round in which the story takes one of two ways. */
const FORK = 3;

/** A haunted flat. Two replies are right at the fork, and each has an ending of its own; a talisman has a third. */
export class Level_23_18 extends Level_23_Base {
  /** The second way was taken. */
  private xuan = false;
  /** The talisman has worked, and nothing takes that back. */
  private tianjiajieju = false;

  protected readonly rules: DuelRules = {
    skips: true,
    clearsLine: true,
    chimes: 'first',
    npc: { rests: 'daiji' },
    hero: {},
    pause: { right: 1, wrong: 0.2, rounds: { 8: 5.5 } },
    rest: [{ show: ['mainSpine'] }],
    revive: [
      {
        music: { 恐怖背景音乐: 0.5 },
        plays: { mainSpine: 'daiji' },
        hide: ['符', '符 拷贝', 'pengzhuang', '上划', '000'],
        place: { '符 拷贝': { x: 330, y: 90 }, 上划: { x: 328, y: 95 } },
        slides: { gzs: { x: 385, seconds: 0 } },
      },
    ],
    words: [
      { is: 'Panduan', do: () => this.banish() },
      { is: 'jieguoSB', do: () => !this.tianjiajieju && this.end('overGame', false) },
      // The list of the last win may ask for it.
      { is: 'shishiba', do: () => this.run(this.xuan ? 'winGame3' : 'winGame2') },
    ],
  };

  private banish(): void {
    this.tianjiajieju = true;
    this.end('winGame1', true);
  }

  protected override judge(isRight: boolean, suffix: string): void {
    super.judge(isRight, suffix);
    if (!isRight || this.levelPre.progress !== FORK + 1) return;
    if (suffix === '2') this.xuan = true;
    if (suffix !== '1') return;
    this.xuan = false;
    const woman = this.gN('nvren');
    if (woman) tween(woman).to(0.5, { x: 900, y: 0 }).start();
  }

  /** All hearts count again, and whoever took the second way chooses once more. */
  protected override revive(): void {
    // Taken back below, like the lost round.
    this.wrongNum = 1;
    if (this.xuan) this.levelPre.progress = FORK + 1;
    else {
      change(this, [{ plays: { npcSpine: 'daiji' }, place: { nan: { x: -330, y: -440 } }, bones: { npcSpine: { 关门: false } }, show: ['开门'] }]);
    }
    this.xuan = false;
    super.revive();
  }
}

register({ Level_23_18 });
