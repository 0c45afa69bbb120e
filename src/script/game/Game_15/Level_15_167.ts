/*
 * Leads a queue of eight listeners past one adviser, using just two figures: one in front and one
 * waiting. Asking plays a line, a change sends the front figure off to be dressed anew, and the
 * switch moves the queue up. All three share the progress index, which picks the lines, poses and
 * names. Change eight wins the level instead of calling for the next listener.
 */
import { register, tween, type Node, type Vec2 } from '#engine';
import { wear, type Look } from '../script/looks';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** After seven brothers comes their father. */
const FATHER = 7;
const SEAL = '玉玺';
/** What they are called, from the eldest on. */
const brothers = ['大哥', '二哥', '三哥', '四哥', '五哥', '六哥', '七哥'];
const FAR = 500;
const BEHIND = 200;

const official = (holds: string): Look => ({ plays: { gege: 'guanfu' }, later: { wears: { gege: { 七哥点赞胳膊: holds } } } });
/** What becomes of whom her advice helps. The seventh change fits everybody. */
const changes = (whose: string): Readonly<Record<string, Look>> => ({
  1: { plays: { gege: 'bian_1' } },
  2: official('二哥举炸药胳膊'),
  3: { plays: { gege: 'bian_3' } },
  4: official('四哥点赞胳膊'),
  5: { plays: { gege: 'bian_5' } },
  6: official('六哥举卫生纸胳膊'),
  7: {
    plays: { gege: 'bian_7' },
    later: { wears: { gege: { 七哥待机上半身: `${whose}待机上半身`, 七哥下半身: `${whose}下半身` } } },
  },
  8: { bones: { gege: { [SEAL]: true } } },
});

/** A girl from the future gives her family advice, one after the other. */
export class Level_15_167 extends RuleScript {
  /** Who listens, and who waits behind him. */
  gege: Node | null = null;
  paiduigege: Node | null = null;
  /** What she asks each of them, and what he says when he is somebody else. */
  chuangyueNvSays: string[] = [];
  nanSays: string[] = [];

  /**
   * Index of the listener in front: 0 to 6 are the brothers, 7 is the father.
   */
  progress = 0;
  private waitingPlace: Vec2 = { x: 0, y: 0 };
  /**
   * Set from the start of a change until the next listener stands in front, so that a late end of
   * the question cannot overwrite the new look.
   */
  private isChanging = false;

  protected readonly rules: readonly Rule[] = [
    { on: '穿越女说话', do: () => void this.ask() },
    { on: '变化_', do: ({ payload }) => void this.change(fieldOf(payload, 1)) },
    { on: '哥哥切换', do: () => this.nextOne() },
  ];

  override start(): void {
    super.start();
    if (this.paiduigege) this.waitingPlace = this.paiduigege.position;
  }

  private async ask(): Promise<void> {
    const line = this.chuangyueNvSays[this.progress];
    if (!line) return;
    this.play('meimei', 'shuohua');
    void this.startLine('穿越女SayNode', line, `${line}...`);
    // Kept from before the wait, to tell afterwards whether the same listener is still there.
    const { progress } = this;
    if (progress < FATHER) this.play('gege', `ting_${progress + 1}`);
    else this.stand('gege', progress);
    await this.wait(2.5);
    this.play('meimei', 'daiji');
    // He may have gone to change meanwhile.
    if (progress === this.progress && !this.isChanging) this.stand('gege', progress);
  }

  private async change(nth: string): Promise<void> {
    const { gege } = this;
    // The father has no entry among the brothers, so his name is empty here; only change seven
    // uses it.
    const look = changes(brothers[this.progress] ?? '')[nth];
    if (!gege || !look) return;
    this.isChanging = true;
    const home = gege.position;
    tween(gege).to(0.5, { x: home.x + FAR }).start();
    // As long as the tween, so the look changes when he is 500 to the side.
    await this.wait(0.5);
    wear(this, look);
    tween(gege).to(0.5, home).start();
    await this.wait(0.5);
    await this.say('男SayNode', this.nanSays[Number(nth)] ?? '');
    if (nth === '8') this.win();
    else this.tell('finish_哥哥切换');
  }

  private async nextOne(): Promise<void> {
    const { gege, paiduigege, waitingPlace } = this;
    if (!gege || !paiduigege) return;
    tween(gege).to(0.5, { opacity: 0 }).start();
    tween(paiduigege).to(0.5, gege.position).start();
    // Once the waiting figure has reached the front place, the front figure takes over from it
    // there in the same pose.
    await this.wait(0.5);
    gege.opacity = 255;
    this.progress += 1;
    this.isChanging = false;
    this.stand('gege', this.progress);
    // At progress 6 the waiting figure already shows the father; at 7 nobody is left to wait.
    if (this.progress < FATHER) this.stand('paiduigege', this.progress + 1);
    else paiduigege.opacity = 0;
    // It starts 200 to the right of its place and walks in as the next in line.
    paiduigege.position = { x: waitingPlace.x + BEHIND, y: waitingPlace.y };
    tween(paiduigege).to(0.5, waitingPlace).start();
    await this.wait(0.5);
    this.touches(true);
  }

  private stand(figure: 'gege' | 'paiduigege', nth: number): void {
    // Index 0 plays zhan_1 and index 6 zhan_7, while 7 plays ba with the seal hidden.
    this.play(figure, nth < FATHER ? `zhan_${nth + 1}` : 'ba');
    if (nth === FATHER) this.item(figure)?.setBoneActive(SEAL, false);
  }
}
register({ Level_15_167 });
