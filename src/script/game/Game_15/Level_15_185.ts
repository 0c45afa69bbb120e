/*
 * Lets a maid rise through the ranks of diweiArray and derives her face, robe and hair from the
 * rank reached. The event 升级 calls rise() until the rank is 皇后, and showRank() runs at the start
 * and after a revive so that the picture fits the rank. The flag huangdichuxian decides whether a
 * revive puts the emperor back to AWAY.
 */
import { register } from '#engine';
import type { Look } from '../script/looks';
import { RankScript } from '../schemes/RankScript';
import type { Rule } from '../script/RuleScript';

const FACES = ['奴婢、官女子、答应、贵人脸', '妃子、贵妃脸', '皇贵妃皇后脸'] as const;
/** Where the emperor is while nobody has made him curious. */
const AWAY = { x: 645, y: -268 };

/** A woman of our days makes up a maid of old, who rises with every stroke. */
export class Level_15_185 extends RankScript {
  protected readonly diweiArray = ['奴婢', '官女子', '答应', '贵人', '妃子', '贵妃', '皇贵妃', '皇后'];
  protected override readonly theme = ['古风旋律', 0.3] as const;
  huangdichuxian = false;

  protected readonly costume: Look = {
    wears: { gudainv: { 大白脸: () => this.face(), 皇后: this.rank, 皇后帽子: () => `${this.rank()}发型` } },
  };

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: {
        plays: { huangdi: 'daiji' },
        also: [{ if: () => !this.huangdichuxian, place: { huangdi: AWAY } }],
      },
      do: () => {
        this.showRank();
        this.goOn({
          hide: ['失败场景'],
          wears: { xiandainv: { 待机胳膊: '待机胳膊' } },
          bones: { xiandainv: { 花瓶: false } },
        });
      },
    },
    { on: '升级', if: () => this.rank() !== '皇后', do: () => this.rise() },
    { on: '皇帝出现', look: { adds: ['皇帝出现'] }, do: () => void (this.huangdichuxian = true) },
    this.remembering,
  ];

  override start(): void {
    super.start();
    this.showRank();
  }

  private face(): string {
    // The bounds follow the order of diweiArray and must change with it: at 5 (贵妃) the first test
    // fails, 5 < 6 holds, and FACES[1] is taken.
    return FACES[this.diwei < 4 ? 0 : this.diwei < 6 ? 1 : 2];
  }
}
register({ Level_15_185 });
