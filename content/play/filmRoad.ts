import * as engine from '#engine';
import { Figure, Rect, type FileSource, type Node, type Vec2 } from '#engine';
import { UIManager } from '../../src/script/manager/UIManager';
import type { AnswerStyle, LevelCard } from '../kit/level';
import type { Look, Road, RoadStep } from '../kit/level/road';
import { boundsOf, drawScene } from './drawScene';
import { SteppingPlayer } from './SteppingPlayer';

/** An upright box in a drawing: (x, y) is its middle, with y down. */
export interface Spot {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Something that a road names, as it is shown at some moment. */
export interface Seen extends Spot {
  /** The same for the same node. */
  id: number;
  /** Of a person. */
  face?: Spot;
}

/** Something that is touched, or where it goes. */
export interface Shown extends Seen {
  name: string;
  /** Alone, where it is. Empty for a place that nothing marks. */
  drawing: string;
  /** The part of it by which one knows it: of a person the face. */
  card: Spot;
}

/** What the player sees when he is to do something. */
export interface Moment {
  do: 'tap' | 'press' | 'hold' | 'rub' | 'drag' | 'swipe' | 'pinch';
  on: Shown;
  to?: Shown;
  times: number;
  /** Which way a swipe or a pinch goes. */
  way: Vec2;
  /** It may come in any order. */
  isDealt: boolean;
  scene: string;
  /** What the scene shows: the picture, and the bar below it where something of the road lies there. */
  area: Spot;
  /** The large pictures that are shown: a room, a page, a floor. */
  room: string;
  /** All that the road names and is shown now. */
  things: Record<string, Seen>;
  /** What no mark may hide. */
  faces: readonly Spot[];
}

interface Touch {
  do: Moment['do'];
  on: Look | Node;
  to?: Look;
  times?: number;
  x?: number;
  y?: number;
  by?: number;
}

function keyOf(look: Look | Node): string {
  if (typeof look === 'string') return look;
  return 'shows' in look ? look.shows : `${look.parent?.name}/${look.siblingIndex}`;
}

/** Seconds in which things are unwrapped. */
const GLANCE = 0.6;
const END = 'WinUI';

/** Goes a road without a page, and looks before each touch. */
class Filmer extends SteppingPlayer {
  readonly moments: Moment[] = [];
  private readonly ids = new Map<Node, number>();
  private names: readonly Look[] = [];
  private isDealing = false;

  /** Opens a level in the same way whatever was played before. */
  override async open(level: LevelCard['row']): Promise<void> {
    this.setClock();
    if (!isUp) {
      await this.boot();
      await this.choose();
      isUp = true;
    }
    // An offer may still come up over the selection: it goes with the next try.
    for (let tries = 0; tries < 3 && this.screen !== 'LevelUI'; tries++) {
      UIManager.ins.goHome();
      await this.tick(0.1);
    }
    this.setClock();
    seedChance();
    await super.open(level);
  }

  async film(road: Road, shows: AnswerStyle['shows']): Promise<void> {
    this.names = road.flatMap(looksIn);
    /** What has just come up, with a right side and a wrong one. */
    let sign = '';
    for (const step of road) {
      if (step.do !== 'wait' && step.do !== 'dodge') await this.nextOf([step], END);
      if (this.screen === END) return;
      if (step.do === 'dodge') sign = step.until;
      else if (step.do === 'meet') this.look({ do: 'drag', on: step.who, to: step.what });
      else if (step.do === 'press') this.look({ do: 'press', on: step.button });
      else if (step.do === 'tap' && sign) this.look({ do: 'tap', on: this.sideOf(sign, keyOf(step.on)) });
      else if ('on' in step) {
        await this.unwrapped(step.on);
        const shown = shows[keyOf(step.on)];
        if (shown) this.look({ do: 'tap', on: shown }, true);
        else if (Object.keys(shows).length === 0) this.look(step);
      }
      this.isDealing = step.do === 'deal';
      await this.play([step], END);
      this.isDealing = false;
    }
  }

  override async drag(what: Look | Node, to: Look | Node | Vec2, after?: number): Promise<void> {
    if (this.isDealing) {
      await this.tick(GLANCE);
      this.look({ do: 'drag', on: what as string, to: to as string });
    }
    return super.drag(what, to, after);
  }

  /** What a sign offers on the side of a lane. */
  private sideOf(sign: string, lane: string): Node {
    const offers = [...this.find(sign)!.children].sort((a, b) => a.x - b.x);
    return offers.at(lane.startsWith('左') ? 0 : -1)!;
  }

  /** Things come up in a box, or fly in. */
  private async unwrapped(look: Look): Promise<void> {
    if (!(keyOf(look) in (this.moments.at(-1)?.things ?? {}))) await this.tick(GLANCE);
  }

  private look(step: Touch, isWhole = false): void {
    const picture = this.find('huaPre')!;
    const shown = (look?: Look | Node) => {
      const [node] = look === undefined ? [] : this.seen(look);
      return node && this.show(node, keyOf(look!), picture, isWhole);
    };
    const on = shown(step.on);
    // Who touches the whole picture touches it anywhere.
    const isAnywhere = step.do === 'tap' && on && on.width >= picture.width && on.height >= picture.height;
    if (!on || isAnywhere) return;
    const seen = this.names.flatMap((look): [string, Seen][] => {
      const [node] = this.seen(look);
      return node ? [[keyOf(look), this.at(node, picture)]] : [];
    });
    const { x = 0, y = 0, by = 0 } = step;
    const to = shown(step.to);
    const isLow = [on, to].some((thing) => thing && thing.y > picture.height / 2);
    const bottom = Math.max(picture.height / 2, ...[on, to].map((thing) => (thing && isLow ? thing.y + thing.height / 2 + 20 : 0)));
    const area = { x: 0, y: (bottom - picture.height / 2) / 2, width: picture.width, height: bottom + picture.height / 2 };
    this.moments.push({
      do: step.do,
      on,
      to,
      times: step.times ?? 1,
      way: { x: x + by, y: -y },
      isDealt: this.isDealing,
      scene: this.draw(isLow ? this.find(this.screen)! : picture, area, picture),
      area,
      room: roomIn(picture),
      things: Object.fromEntries(seen),
      faces: facesIn(picture, picture),
    });
  }

  private at(node: Node, picture: Node): Seen {
    if (!this.ids.has(node)) this.ids.set(node, this.ids.size);
    const [face] = facesIn(node, picture);
    const box = node.width ? node.worldBox : (boundsOf(node) ?? node.worldBox);
    return { id: this.ids.get(node)!, ...spotIn(picture, box), ...(face && { face }) };
  }

  private show(node: Node, name: string, picture: Node, isWhole: boolean): Shown {
    const seen = this.at(node, picture);
    const bounds = boundsOf(node);
    const isPerson = !isWhole && seen.face && Math.max(seen.width, seen.height) > 150;
    const whole = bounds ? spotIn(picture, bounds) : seen;
    const card = isPerson ? squareAround(seen.face!) : whole;
    return { name, ...seen, card, drawing: this.draw(node, card, picture) };
  }

  /** A part of what a node shows, around the picture's middle. */
  private draw(node: Node, { x, y, width, height }: Spot, picture: Node): string {
    const corner = (right: number, up: number) => picture.toWorld({ x: x + right * width, y: -y + up * height });
    const drawn = drawScene(node, Rect.around([corner(-0.5, -0.5), corner(0.5, 0.5)]));
    if (node === picture || !drawn) return drawn;
    const [at, right, up] = [{ x: 0, y: 0 }, { x: 1, y: 0 }, { x: 0, y: 1 }].map((point) => picture.toLocal(node.toWorld(point)));
    const matrix = [right!.x - at!.x, at!.y - right!.y, at!.x - up!.x, up!.y - at!.y, at!.x, -at!.y];
    return `<g transform="matrix(${matrix.map((value) => Math.round(value * 1000) / 1000).join(' ')})">${drawn}</g>`;
  }
}

function looksIn(step: RoadStep): Look[] {
  if (step.do === 'meet') return [step.who, step.what];
  const { on, to } = step as { on?: Look; to?: Look };
  return step.do === 'deal' ? [] : [on, to].flatMap((look) => look ?? []);
}

function facesIn(node: Node, picture: Node): Spot[] {
  return node.findComponents(Figure).flatMap((figure) => {
    const box = figure.node.shown && figure.node.opacity > 0 && figure.boxOf('head');
    return box ? [spotIn(picture, worldBoxOf(figure.node, box))] : [];
  });
}

const worldBoxOf = (node: Node, { x, y, width, height }: Rect) =>
  Rect.around([x, x + width].flatMap((px) => [y, y + height].map((py) => node.toWorld({ x: px, y: py }))));

function spotIn(picture: Node, { x, y, width, height }: Rect): Spot {
  const [low, high] = [picture.toLocal({ x, y }), picture.toLocal({ x: x + width, y: y + height })];
  return { x: (low.x + high.x) / 2, y: -(low.y + high.y) / 2, width: high.x - low.x, height: high.y - low.y };
}

function squareAround({ x, y, width, height }: Spot): Spot {
  const side = Math.max(width, height) * 1.3;
  return { x, y, width: side, height: side };
}

function roomIn(picture: Node): string {
  const isLarge = ({ shown, opacity, width, height }: Node) =>
    shown && opacity > 0 && width >= picture.width * 0.8 && height >= picture.height * 0.4;
  return picture.findComponents(engine.Sprite).flatMap(({ node, frame }) => (frame && isLarge(node) ? node.name : [])).join(' ');
}

/** The same things happen by chance whenever a road is filmed. */
function seedChance(): void {
  let last = 282475249;
  Math.random = () => (last = (last * 16807) % 2147483647) / 2147483647;
}

/** The game knows but one scene: it starts once, and then goes from level to level. */
let isUp = false;

/** Plays a level's winning road, and fails where that breaks off. */
export async function filmRoad(
  files: FileSource,
  row: LevelCard['row'],
  road: Road,
  shows: AnswerStyle['shows'] = {},
): Promise<readonly Moment[]> {
  engine.files.source = files;
  const filmer = new Filmer(engine);
  await filmer.open(row);
  await filmer.film(road, shows);
  return filmer.moments;
}
