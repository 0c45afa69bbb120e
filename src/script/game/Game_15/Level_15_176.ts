/*
 * Decides the end of the level from the states gathered so far. Entries without their state are
 * broken into and lose the level; with all three secured, water decides between winning and
 * losing. The looks are data, and state 10 switches between two variants of her figure.
 */
import { register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A way into her flat, for as long as nobody has seen to it. */
interface Entry {
  /**
   * Holding this state keeps the entry shut.
   */
  state: string;
  opens: Look;
  crash: string;
  /** Seconds until it breaks. */
  after?: number;
  voice: string;
  in?: Look;
}

const entries: readonly Entry[] = [
  { state: '1', opens: { hide: ['大门普通'] }, crash: '木门', voice: '我进来咯？ (女)' },
  {
    state: '2',
    opens: { plays: { zhuang: 'animation' } },
    crash: '玻璃',
    after: 0.7,
    voice: '我进来咯？',
    in: {
      plays: { zhuang: 'piao' },
      later: { wears: { zhuang: { 玻璃完整: '玻璃破碎' } }, bones: { zhuang: { 加固窗户: false } } },
    },
  },
  { state: '3', opens: { hide: ['墙裂缝破'], show: ['墙底部'] }, crash: '墙', voice: '我进来咯？ (老头)' },
];
const WATER = '4';

const armed = { has: ['10'] };
const armour: Look = { if: armed, wears: { nvzhu: { 待机身体: '铠甲身体' } } };
/**
 * Without state 10 the arms with the pot are hidden; with it the armour applies instead.
 */
const dropsPot: Look = { if: { lacks: ['10'] }, bones: { nvzhu: { 顶锅胳膊后: false, 顶锅胳膊前: false } } };
const weak: Look = { plays: { nvzhu: 'xuruo' }, later: { also: [armour, dropsPot] } };
const terrified: Look = {
  plays: { nvzhu: 'jingkong' },
  later: { also: [armour, { if: armed, bones: { nvzhu: { 抱腿胳膊后: false, 抱腿胳膊前: false } } }, dropsPot] },
};

/** She locks herself in for three days. What she has not thought of ends it. */
export class Level_15_176 extends RuleScript {
  protected readonly rules: readonly Rule[] = [{ on: 'WinOrLoseGame', do: () => this.WinOrLoseGame() }];

  private WinOrLoseGame(): void {
    // Water counts only when this list is empty: with 1 and 3 but not 2, the window alone is
    // enough to lose.
    const open = entries.filter(({ state }) => !this.has(state));
    if (open.length > 0) this.breakIn(open);
    else if (this.has(WATER)) return this.win();
    else {
      wear(this, weak);
      void this.say('nvSayNode', '没有水，活不过三天。');
    }
    this.lose();
  }

  private breakIn(open: readonly Entry[]): void {
    wear(this, { show: ['qiqiu_1'] });
    // Not awaited, so all open entries break at the same time and the loss follows without waiting
    // for them.
    for (const entry of open) void this.enter(entry);
    wear(this, terrified);
    this.scheduleOnce(() => this.level.showTipNodeLab('我进来咯？', 2, { str: '我进来咯？' }), 1);
  }

  private async enter({ opens, crash, after = 0, voice, in: inside }: Entry): Promise<void> {
    wear(this, opens);
    // The window crashes after 0.7 seconds and its voice comes at 1.7; the others crash at once
    // and speak after 1.
    if (after) await this.wait(after);
    void this.sound(crash);
    await this.wait(1);
    if (inside) wear(this, inside);
    void this.sound(voice);
  }
}
register({ Level_15_176 });
