import { register, Skeleton, tween, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

interface Reaction {
  plays: string;
  says: string;
  /** Until the ghost goes. */
  seconds: number;
}

const SWORD = '铜钱剑';
/** The front ghost of one queue fades where it stands, */
const fading: Readonly<Record<string, Reaction>> = {
  [SWORD]: { plays: 'piaozou', says: '可恶，谁把这玩意儿丢水里了', seconds: 2.6 },
  书: { plays: 'dushu', says: 'Vocal？！我居然不存在！', seconds: 1.9 },
};
/** or walks off. Another word destroys it. */
const leaving: Readonly<Record<string, Reaction>> = {
  黄符: { plays: 'piaozou', says: '这次算你走运', seconds: 1.4 },
  手机: { plays: 'kanshouji', says: '刷到好多男菩萨，好看爱看~', seconds: 4.1 },
  钱: { plays: 'naqian', says: '谢谢老板，有事您尽管吩咐', seconds: 2.6 },
};
/** These drive a ghost of the longer queue away for good. By their words. */
const shocks: Readonly<Record<string, Reaction>> = {
  衣服: { plays: 'haixiu', says: '讨厌，你怎么可以耍流氓', seconds: 3.5 },
  荷叶: { plays: 'piaozou', says: '这光线也太强了，我没涂防晒啊', seconds: 3.9 },
  尿: { plays: 'zheyang', says: '我嘞个豆，居然是童子尿', seconds: 2.1 },
};
const SURFACE = 180;
const GONE = 800;
const GOES = 0.5;

/** Ghosts hold two people under water until every one of them has been given what it can't resist or bear. */
export class Level_15_270 extends StoryScript {
  protected override readonly theme = ['恐怖关卡背景音乐', 1] as const;

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') {
      this.playTheme();
      this.startTime();
      this.touches(true);
    }
    if (payload.includes('消失')) void this.react(payload[0]!, fading[payload.slice(5)], payload.slice(5) === SWORD);
    if (payload.includes('飘走')) void this.react(payload[0]!, leaving[payload.slice(5)]).then((ghost) => ghost && this.goOut(ghost));
    if (payload.includes('鬼销毁')) this.scheduleOnce(() => this.destroyFront(payload.slice(4)), GOES);
    for (const [word, shock] of Object.entries(shocks)) if (payload.includes(word)) void this.banish(shock);
  }

  /** The first one is at the front. */
  private ghosts(side: string): Node[] {
    return (this.gN(`鬼${side}`)?.children ?? []).filter(({ isValid }) => isValid);
  }

  /** Resolves to the ghost that fades away: whoever is at the front by then. */
  private async react(side: string, reaction?: Reaction, seesSword = false): Promise<Node | null> {
    const front = this.ghosts(side)[0];
    if (!reaction || !front) return null;
    const sword = front.children[0]?.children[0];
    if (seesSword && sword) sword.active = true;
    front.getComponent(Skeleton)?.play(reaction.plays);
    void this.narrate(reaction.says);
    await this.wait(reaction.seconds);
    const ghost = this.ghosts(side)[0] ?? null;
    if (ghost) tween(ghost).to(GOES, { opacity: 0 }).start();
    return ghost;
  }

  private async banish(shock: Reaction): Promise<void> {
    const side = this.ghosts('右').length > this.ghosts('左').length ? '右' : '左';
    const ghost = await this.react(side, shock);
    if (!ghost) return;
    this.goOut(ghost);
    await this.wait(GOES);
    this.destroyFront(side);
  }

  goOut(ghost: Node): void {
    tween(ghost)
      .to(GOES, { x: ghost.x > 0 ? GONE : -GONE })
      .start();
  }

  private destroyFront(side: string): void {
    const front = this.ghosts(side)[0];
    if (!front) return;
    front.destroy();
    if (this.ghosts('左').length + this.ghosts('右').length > 0) return;
    this.gNa(`鬼${side}Node`, false);
    this.scheduleOnce(() => {
      const both = this.gN('人和鬼');
      if (both) tween(both).to(2, { y: SURFACE }).call(() => this.win()).start();
    }, 0.5);
  }
}
register({ Level_15_270 });
