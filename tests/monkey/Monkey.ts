import type { Node, Vec2 } from '#engine';
import type { LevelCard } from '../../content/kit/level';
import type { Road } from '../../content/kit/level/road';
import type { LevelManager } from '../../src/script/manager/LevelManager';
import type { UIManager } from '../../src/script/manager/UIManager';
import { Game } from '../harness/Game';

/** Game seconds for which the same may keep the player from the level, whatever he touches. */
const PATIENCE = 40;
/** Game seconds that screens may take to come and go. */
const CHANGE = 2;
/** Popups that may lie over another, and over which. */
const OVER_POPUPS: Readonly<Record<string, string>> = { TipUI: 'OverUI', addShortcutUI: 'WinUI' };
/** Two fingers may open several of these at once. */
const FROM_THE_LEVEL = ['PauseUI', 'BackUI', 'TipUI'];

const chance = (part: number) => Math.random() < part;
const between = (low: number, high: number) => low + Math.random() * (high - low);
const oneOf = <T>(all: readonly T[]) => all[Math.floor(Math.random() * all.length)];

/** For how long the same has held. */
class Spell {
  private what = '';
  private since = 0;

  lasts(what: string, now: number): number {
    if (what !== this.what) this.since = now;
    this.what = what;
    return what ? now - this.since : 0;
  }
}

/** Touches a level at random, in the same way for the same seed, until something is wrong. */
export class Monkey {
  private readonly faults = new Set<string>();
  private readonly deeds: string[] = [];
  private touches = 0;
  /** Game seconds. */
  private time = 0;
  private readonly disorder = new Spell();
  private readonly hindrance = new Spell();
  private attempt: Node | null = null;
  /** How often it reaches for the buttons over the level; the calm ones see its time run out. */
  private readonly restlessness = oneOf([0.02, 0.002])!;

  private constructor(
    private readonly game: Game,
    private readonly level: LevelCard,
    private readonly levels: LevelManager,
    private readonly screens: UIManager,
  ) {}

  /** Returns what went wrong, or nothing. */
  static async play(level: LevelCard, seed: number, touches: number): Promise<string> {
    const game = await Game.start({ seed });
    const { UIManager } = await import('../../src/script/manager/UIManager');
    const { LevelManager } = await import('../../src/script/manager/LevelManager');
    const monkey = new Monkey(game, level, LevelManager.ins, UIManager.ins);
    const giveBack = catchErrors((error) => monkey.faults.add(textOf(error)));
    try {
      await monkey.run(touches);
    } catch (error) {
      monkey.faults.add(textOf(error));
    }
    giveBack();
    if (monkey.faults.size === 0) return '';
    return `${[...monkey.faults].join('\n')}\nafter ${monkey.touches} touches, the last: ${monkey.deeds.slice(-8).join(', ')}`;
  }

  private async run(touches: number): Promise<void> {
    await this.game.open(this.level.row);
    while (this.touches < touches && this.faults.size === 0) {
      const inTheWay = this.whatIsInTheWay();
      if (this.hindrance.lasts(inTheWay, this.time) > PATIENCE) this.faults.add(`${inTheWay} for ${PATIENCE} s`);
      if (this.screensIn('LoadLayer').length > 0) await this.tick(0.25);
      else if (!this.isAtHome) await this.comeBack();
      else if (this.popups.length > 0) await this.answerScreen();
      else if (this.place !== this.attempt) await this.arrive();
      else if (inTheWay && chance(0.8)) await this.tick(0.25);
      else if (chance(this.restlessness)) await this.tapButton(this.find('GameCommonLayer'));
      else await this.touch();
    }
  }

  private async tick(seconds = 0): Promise<void> {
    await this.game.tick(seconds);
    this.time += Math.max(1 / 60, seconds);
    this.look();
  }

  private async tickFor(seconds: number): Promise<void> {
    for (const end = this.time + seconds; this.time < end; ) await this.tick(0.25);
  }

  // Places

  private find(name: string): Node {
    return this.game.find(name)!;
  }

  private screensIn(layer: string): Node[] {
    return this.find(layer).children.filter((node) => node.isValid);
  }

  private get popups(): Node[] {
    return this.screensIn('PopLayer');
  }

  /** The level, or the menu. */
  private get place(): Node | null {
    return this.screensIn('UILayer').at(-1) ?? null;
  }

  private get isAtHome(): boolean {
    const { type, lv } = this.level.row;
    const now = this.levels.curLvInfo;
    return this.place?.name === `LevelPre_${type}` && now?.type === type && now.lv === lv;
  }

  /** It has left the level: nothing of that may open elsewhere. */
  private async comeBack(): Promise<void> {
    this.deeds.push(`is at ${this.place?.name}`);
    await this.tickFor(4);
    this.screens.goHome();
    await this.game.open(this.level.row);
  }

  /** Nothing of an earlier attempt may end this one. */
  private async arrive(): Promise<void> {
    this.deeds.push('begins');
    this.attempt = this.place;
    for (let i = 0; i < 12 && this.popups.length === 0; i++) await this.tick(0.25);
    const [popup] = this.popups;
    if (popup && popup.name !== 'TipUI_KB') this.faults.add(`${popup.name} opens before anything is touched`);
    else if (chance(0.6)) await this.goAlong(chance(0.7) ? this.level.roads.win : (this.level.roads.lose ?? []));
  }

  /** Chance alone rarely comes deep into a story, so it goes a part of the road, and plays about on the way. */
  private async goAlong(road: Road): Promise<void> {
    const part = road.slice(0, Math.floor(between(1, road.length + 1)));
    const distraction = oneOf([0, 0.3])!;
    this.deeds.push(`goes ${part.length} steps of ${road.length}`);
    try {
      for (const step of part) {
        await this.game.play([step]);
        if (chance(distraction)) await this.touch();
      }
    } catch {
      this.deeds.push('is lost');
    }
  }

  private look(): void {
    for (const line of this.game.logs.splice(0)) if (/找不到|Error|has no animation/.test(line)) this.faults.add(line);
    const what = this.screensInDisorder();
    if (this.disorder.lasts(what, this.time) > CHANGE) this.faults.add(what);
  }

  /** Screens that lie where they don't belong. */
  private screensInDisorder(): string {
    const places = this.screensIn('UILayer').map(({ name }) => name);
    const popups = this.popups.map(({ name }) => name);
    if (places.length > 1) return `${places.join(' and ')} are open at once`;
    const [place = 'nothing'] = places;
    const areFromLevel = popups.every((name) => FROM_THE_LEVEL.includes(name));
    const isFitting = (name: string, i: number) =>
      place.startsWith('LevelPre_') ? i === 0 || areFromLevel || OVER_POPUPS[name] === popups[i - 1] : name === 'recommendUI';
    return popups.every(isFitting) ? '' : `${popups.join(' and ')} lie over ${place}`;
  }

  // What can be touched

  private nodesIn(node: Node, takes: (node: Node) => boolean): Node[] {
    if (!node.isValid || !node.shown) return [];
    return [...(takes(node) ? [node] : []), ...node.children.flatMap((child) => this.nodesIn(child, takes))];
  }

  /** What answers touches, apart from the picture that moves under the finger. */
  private get things(): Node[] {
    const { place } = this;
    const isOff = (node: Node) => {
      const items = node.components.filter((part) => 'levelBase' in part && 'isClick' in part);
      return items.length > 0 && items.every((item) => !(item as { isClick?: boolean }).isClick);
    };
    const answers = (node: Node) => node.touches.any && !node.isStill && node !== place && node.name !== 'huaPre' && !isOff(node);
    return place ? this.nodesIn(place, answers) : [];
  }

  /** What keeps the player from touching anything in the level. */
  private whatIsInTheWay(): string {
    const screen = this.screensIn('LoadLayer')[0] ?? this.popups.at(-1);
    if (screen) return `${screen.name} stays`;
    const blocker = ['BlockLayer', 'BlockGameLayer'].find((name) => this.find(name).active);
    if (blocker) return `${blocker} takes all touches`;
    if (this.place?.isStill) return 'The level stands still';
    return this.things.length > 0 ? '' : 'Nothing answers touches';
  }

  // Touching

  private spotIn(node: Node): Vec2 {
    const { x, y, width, height } = node.box;
    return node.toWorld({ x: x + width * between(0.2, 0.8), y: y + height * between(0.2, 0.8) });
  }

  private anySpot(): Vec2 {
    const { width, height } = this.game.engine.view.visible;
    return { x: between(-width, width) / 2, y: between(-height, height) / 2 };
  }

  private async touch(): Promise<void> {
    const { things } = this;
    const aim = () => {
      const thing = chance(0.7) ? oneOf(things) : undefined;
      return { name: thing?.name ?? 'somewhere', spot: thing ? this.spotIn(thing) : this.anySpot() };
    };
    const strokes = Array.from({ length: chance(0.2) ? 2 : 1 }, () => {
      const path = chance(0.5) ? [aim()] : Array.from({ length: chance(0.8) ? 2 : 6 }, aim);
      return { path, steps: Math.round(between(1, 8)), from: Math.round(between(0, 6)) };
    });
    this.touches += strokes.length;
    this.deeds.push(strokes.map(({ path }) => path.map(({ name }) => name).join('>')).join(' & '));
    await this.draw(strokes.map(({ path, steps, from }) => ({ path: path.map(({ spot }) => spot), steps, from })));
    if (chance(0.3)) await this.tickFor(between(0, 1));
    if (chance(0.01)) await this.tickFor(between(3, 15));
  }

  /** Each finger goes down after some steps, along its path, and up again. */
  private async draw(strokes: { path: Vec2[]; steps: number; from: number }[]): Promise<void> {
    const { fingers } = this.game.engine;
    const ends = strokes.map(({ path, steps, from }) => from + path.length * steps);
    for (let now = 0; now <= Math.max(...ends); now++) {
      strokes.forEach(({ path, steps, from }, finger) => {
        const at = (now - from) / steps;
        const spot = path[Math.min(Math.max(0, Math.floor(at)), path.length - 1)]!;
        const next = path[Math.floor(at) + 1] ?? spot;
        const part = at - Math.floor(at);
        const place = { x: spot.x + (next.x - spot.x) * part, y: spot.y + (next.y - spot.y) * part };
        if (now === from) fingers.down(finger, place);
        else if (now === ends[finger]) fingers.up(finger, spot);
        else if (now > from && now < ends[finger]!) fingers.move(finger, place);
      });
      await this.tick();
    }
  }

  private async tapButton(screen: Node): Promise<void> {
    const button = oneOf(this.nodesIn(screen, (node) => node.getComponent(this.game.engine.Button)?.interactable === true));
    if (!button) return this.tick(0.25);
    this.deeds.push(`${screen.name}.${button.name}`);
    await this.draw([{ path: [this.spotIn(button)], steps: 3, from: 0 }]);
  }

  private async answerScreen(): Promise<void> {
    await this.tickFor(chance(0.7) ? 0.5 : between(0, 5));
    const popup = this.popups.at(-1);
    if (popup) await this.tapButton(popup);
  }
}

const textOf = (error: unknown) => (error instanceof Error ? (error.stack ?? error.message).split('\n', 6).join('\n') : String(error));

/** The engine lets a script's error go on its way; the test runner would not know whose it is. Returns what ends that. */
function catchErrors(take: (error: unknown) => void): () => void {
  const kinds = ['uncaughtException', 'unhandledRejection'];
  const others = kinds.map((kind) => process.rawListeners(kind) as (() => void)[]);
  for (const kind of kinds) process.removeAllListeners(kind).on(kind, take);
  return () => {
    kinds.forEach((kind, i) => {
      process.removeAllListeners(kind);
      for (const other of others[i]!) process.on(kind, other);
    });
  };
}
