import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { change } from '../script/looks';
import { Level_23_Base } from './Level_23_Base';

const corridor = (n: number) => `密室玩家2 走廊视频0${n}`;
const FAILURE = '密室玩家03 失败画面';
const music = { 'bgm(1)': 0.5 };

/** An escape with talk. Then a way out is to be found: a monitor shows the corridor, and only the first leads out. */
export class Level_23_17 extends Level_23_Base {
  /** A revive goes on with the talk, not with the way out. */
  private panduan = true;

  protected readonly rules: DuelRules = {
    opensAfter: 1,
    npc: { rests: 'daiji' },
    hero: {},
    clearsLine: true,
    pause: { right: 1, wrong: 0.2, rounds: { 8: 5.5 } },
    rest: [{ show: ['mainSpine'], idles: { mainSpine: 'pa', npcSpine: 'animation' } }],
    revive: [{ music, hide: [FAILURE] }],
    words: [
      { is: 'jiguoSB', do: () => void (this.panduan = false) },
      { is: 'Panduan', do: () => this.checkWay() },
    ],
  };

  private checkWay(): void {
    if (!this.gN(corridor(1))?.active) this.end('overGame', false);
  }

  protected override revive(): void {
    if (this.panduan) {
      super.revive();
      return;
    }
    for (const [clip, volume] of Object.entries(music)) this.music(clip, volume);
    change(this, [{ hide: [corridor(1), corridor(2), corridor(3), FAILURE, '微信', '抖音'], runs: ['chongfu'] }]);
    // The loss has taken the replies of an open question away.
    if (this.levelPre.progress < this.answers.length) this.startGame();
  }
}

register({ Level_23_17 });
