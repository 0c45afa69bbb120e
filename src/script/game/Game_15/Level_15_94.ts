import { register, tween } from '#engine';
import { StoryScript } from '../script/StoryScript';

interface RopePiece {
  length: number;
  /** How much lower it begins than the piece above ends. */
  gap?: number;
  /** How far it hangs to the right. */
  right?: number;
}

const usual = { length: 55 };
const pieces: Readonly<Record<string, RopePiece>> = {
  被子: usual,
  花内裤: { length: 60, right: 1 },
  晾衣绳: usual,
  外套: usual,
  假发: usual,
  栓狗绳: usual,
  狗毛: { length: 60 },
  风筝: usual,
  栅栏: { length: 60, gap: 6 },
  破丝袜: usual,
  软水管: usual,
  蜘蛛丝: usual,
  窗帘: usual,
};
/** So many pieces reach the ground. */
const ENOUGH = 12;

/** A girl hangs on a rope that grows by whatever the neighbours have. */
export class Level_15_94 extends StoryScript {
  /** The length of the lowest piece. */
  shengziPos = 28;

  protected override finish(payload: string): void {
    if (payload.includes('zhizhutusi')) this.spin();
    if (payload.includes('zhizhupa')) this.scheduleOnce(() => this.climb(), 0.5);
    if (payload.includes('shengzi')) this.shengzi(payload.slice('shengzi_'.length));
  }

  /** Ties a piece to the end of the rope. */
  private shengzi(name: string): void {
    const piece = pieces[name];
    const [end, area, rope, girl] = ['绳子移动节点', '绳子区域', `绳子${name}`, 'nv'].map((each) => piece && this.gN(each));
    if (!piece || !end || !area || !rope || !girl) {
      console.error('节点未找到');
      return;
    }
    end.y -= this.shengziPos + (piece.gap ?? 0);
    this.shengziPos = piece.length;
    rope.parent = area;
    rope.setPosition(end.x + (piece.right ?? 0), end.y);
    rope.active = true;
    tween(girl).by(0.5, { y: -piece.length }).start();
    if (this.level.finishStateArr.length === ENOUGH) this.item('nv')?.playArmtureAni('yao', 0, 0);
  }

  /** A spider lets itself down on a thread. */
  private spin(): void {
    this.gNa('丝拖动', true);
    this.gNa('丝', true);
    tween(this.gN('丝') ?? undefined).to(0.5, { height: 196 }).start();
    tween(this.gN('蜘蛛') ?? undefined).to(0.5, { x: 450, y: 369 }).start();
  }

  /** It takes its thread back, with all that hangs on it. */
  private climb(): void {
    const girl = this.gN('nv');
    if (!girl) return;
    girl.angle = 2 * this.level.finishStateArr.length - 55;
    tween(girl).to(1.5, { x: 300, y: 445 }).start();
  }
}
register({ Level_15_94 });
