import { register, Skeleton, tween, type Node, type Vec2 } from '#engine';
import { StoryScript } from '../script/StoryScript';

interface Reaction {
  plays: string;
  says: string;
  /** Until the ghost goes. */
  seconds: number;
}

/** Held out to one queue. Its front ghost fades where it stands, or walks off; another word destroys it. */
const gifts: Readonly<Record<string, Reaction>> = {
  铜钱剑: { plays: 'piaozou', says: '可恶，谁把这玩意儿丢水里了', seconds: 2.6 },
  科学书: { plays: 'dushu', says: 'Vocal？！我居然不存在！', seconds: 1.9 },
  黄符: { plays: 'piaozou', says: '这次算你走运', seconds: 1.4 },
  手机: { plays: 'kanshouji', says: '刷到好多男菩萨，好看爱看~', seconds: 2.8 },
  钱: { plays: 'naqian', says: '谢谢老板，有事您尽管吩咐', seconds: 2.6 },
};
/** These drive a ghost of the longer queue away for good. By their words. */
const shocks: Readonly<Record<string, Reaction & { gift: string }>> = {
  衣服: { gift: '泳裤', plays: 'haixiu', says: '讨厌，你怎么可以耍流氓', seconds: 2.5 },
  荷叶: { gift: '大太阳', plays: 'piaozou', says: '这光线也太强了，我没涂防晒啊', seconds: 2.8 },
  尿: { gift: '童子尿', plays: 'zheyang', says: '我嘞个豆，居然是童子尿', seconds: 2.1 },
};
const SURFACE = 180;
const GONE = 800;

/** Ghosts hold two people under water until every one of them has been given what it can't resist or bear. */
export class Level_15_270 extends StoryScript {
  /** Where each queue stands, its front first. */
  private places: Readonly<Record<string, readonly Vec2[]>> = {};

  override start(): void {
    super.start();
    const placesOf = (side: string) => this.ghosts(side).map(({ position }) => position);
    this.places = { 左: placesOf('左'), 右: placesOf('右') };
  }

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') {
      this.startTime();
      this.touches(true);
    }
    if (payload.includes('消失')) void this.give(payload[0]!, payload.slice(5), false);
    if (payload.includes('飘走')) void this.give(payload[0]!, payload.slice(5), true);
    if (payload.includes('鬼销毁')) void this.wait(0.5).then(() => this.destroyFront(payload.slice(4)));
    for (const [word, shock] of Object.entries(shocks)) if (payload.includes(word)) void this.banish(shock);
  }

  private ghosts(side: string): Node[] {
    return (this.gN(`鬼${side}`)?.children ?? []).filter(({ isValid }) => isValid);
  }

  /** Where nobody is left, the others take it. */
  private sideOf(side: string): string {
    return this.ghosts(side).length > 0 ? side : side === '左' ? '右' : '左';
  }

  private async react(side: string, gift: string, { plays, says, seconds }: Reaction): Promise<Node | undefined> {
    const front = this.ghosts(side)[0];
    front?.getComponent(Skeleton)?.play(plays);
    const held = front?.find(`手里${gift}`);
    if (held) held.active = true;
    void this.narrate(says);
    await this.wait(seconds);
    return this.ghosts(side)[0];
  }

  private async give(named: string, gift: string, walksOff: boolean): Promise<void> {
    const reaction = gifts[gift];
    if (!reaction) return;
    const side = this.sideOf(named);
    const ghost = await this.react(side, gift, reaction);
    if (!ghost) return;
    if (walksOff) this.goOut(ghost);
    tween(ghost).to(0.5, { opacity: 0 }).start();
  }

  private async banish({ gift, ...shock }: (typeof shocks)[string]): Promise<void> {
    const side = this.ghosts('右').length > this.ghosts('左').length ? '右' : '左';
    const ghost = await this.react(side, gift, shock);
    if (!ghost) return;
    this.goOut(ghost);
    tween(ghost)
      .to(0.5, { opacity: 0 })
      .call(() => this.destroyFront(side))
      .start();
  }

  goOut(ghost: Node): void {
    tween(ghost)
      .to(0.5, { x: ghost.x > 0 ? GONE : -GONE })
      .start();
  }

  /** The next one takes over at their feet, and so on. */
  private moveUp(side: string): void {
    const places = this.places[side] ?? [];
    this.ghosts(side).forEach((ghost, i) => void tween(ghost).to(0.5, { ...places[i] }).start());
  }

  private destroyFront(named: string): void {
    const side = this.sideOf(named);
    this.ghosts(side)[0]?.destroy();
    this.moveUp(side);
    if (this.ghosts(side).length === 0) this.gNa(`鬼${side}Node`, false);
    if (this.ghosts('左').length + this.ghosts('右').length > 0) return;
    this.touches(false);
    void this.wait(0.5).then(() => {
      const both = this.gN('人和鬼');
      if (both) tween(both).to(2, { y: SURFACE }).call(() => this.win()).start();
    });
  }
}
register({ Level_15_270 });
