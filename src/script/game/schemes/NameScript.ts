import { Layout, type Node, type TouchEvent, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import { RuleScript } from '../script/RuleScript';

const IN_HAND = 0.8;

/** Where a tile waits. */
export interface Home {
  parent: Node;
  position: Vec2;
}

/** Names are put together from tiles on a sheet of paper. The third wrong one loses. */
export abstract class NameScript extends RuleScript {
  protected override readonly listsRunOn = () => this.level.node;

  /** The hearts, from "2" to "0". */
  hp: Node | null = null;
  /** What people say, and their tiles. */
  dialogue: Node | null = null;
  paper: Node | null = null;

  progress = 0;
  hpValue = 3;

  /** The sizes of tiles where they wait and where they are written. */
  protected abstract readonly sizes: { home: number; paper: number };
  private readonly homes = new Map<Node, Home>();
  /** A name is written and answered; until then nobody else lets the player touch. */
  private isChecking = false;

  protected abstract get wanted(): string;
  /** The hand writes for a while. */
  protected abstract write(): Promise<void>;
  protected abstract right(): Promise<void>;
  protected abstract wrong(): Promise<void>;

  // Tiles

  protected addDragEvent(tile: Node): void {
    this.homes.set(tile, { parent: tile.parent!, position: tile.position });
    const follow = ({ location }: TouchEvent) => void (tile.position = this.node.toLocal(location));
    tile.on('touch-start', (event) => {
      tile.parent = this.node;
      tile.scale = IN_HAND;
      follow(event);
    });
    tile.on('touch-move', follow);
    for (const end of ['touch-end', 'touch-cancel'] as const) tile.on(end, ({ location }) => this.letGo(tile, location));
  }

  /** All that is written on, in the order of reading. */
  protected get lines(): readonly Node[] {
    return this.paper ? [this.paper] : [];
  }

  /** The line that takes a tile there. */
  protected lineAt(place: Vec2): Node | null {
    return this.isOn(this.paper?.parent, place) ? this.paper : null;
  }

  protected isOn(area: Node | null | undefined, place: Vec2): boolean {
    return Boolean(area?.box.contains(area.toLocal(place)));
  }

  /** At the right end a tile is written behind the others, anywhere else on the paper before them. */
  private letGo(tile: Node, place: Vec2): void {
    const line = this.lineAt(place);
    if (line) {
      tile.parent = line;
      tile.scale = this.sizes.paper;
      tile.y = 0;
      if (!this.isOn(this.gN('paperRight'), place)) tile.siblingIndex = 0;
    } else this.goHome(tile);
    this.updatePaper();
  }

  /** Where the tile lies when it is not written with. */
  protected homeOf(tile: Node): Home | undefined {
    return this.homes.get(tile);
  }

  private goHome(tile: Node): void {
    Object.assign(tile, { ...this.homeOf(tile), scale: this.sizes.home });
  }

  /** A line is as long as what is written on it, and no longer than the paper. */
  private updatePaper(): void {
    for (const line of this.lines) {
      const gap = line.getComponent(Layout)?.spacing ?? 0;
      const written = line.children.reduce((sum, { width }) => sum + width + gap, 0);
      line.width = Math.min(Math.max(0, written - gap), line.parent?.width ?? Infinity);
    }
  }

  protected resetPaper(): void {
    for (const line of this.lines) for (const tile of [...line.children].reverse()) this.goHome(tile);
    this.updatePaper();
  }

  // Writing

  async clickHand(): Promise<void> {
    if (!this.paper?.children.length) return;
    this.isChecking = true;
    this.touches(false);
    void this.sound('写字');
    await this.write();
    // Further tiles of a character have a 1 in their names.
    const written = this.lines.flatMap(({ children }) => children.map(({ name }) => name.replaceAll('1', ''))).join('');
    await (written === this.wanted ? this.right() : this.wrong());
    this.isChecking = false;
    this.letWrite();
  }

  protected letWrite(): void {
    if (this.isValid && !this.isChecking) this.touches(true);
  }

  /** Resolves when it is over. */
  protected async listen(clip: string): Promise<void> {
    await this.wait((await this.sound(clip)) + 0.2);
  }

  /** One heart less, and with the last one the level. */
  protected loseHeart(): void {
    this.hpValue -= 1;
    const heart = this.hp?.child(`${this.hpValue}`);
    if (heart) Tools.setSpriteState(heart, 1);
    if (this.hpValue <= 0) this.playJsonAnim('overGameAni', false);
  }

  protected playJsonAnim(list: string, isWin: boolean): void {
    this.stopTime();
    this.end(list, isWin);
  }
}
