import { audio, stopTweens, tween, type Label, type Node, type Tween } from '#engine';
import { Tools } from './Tools';

const ROLL_SECONDS = 0.02;

/** Animations that levels, counters and screens share. */
export class ActionTools {
  private static instance = new ActionTools();

  static get _ins(): ActionTools {
    return this.instance;
  }

  private readonly typing = new WeakMap<Label, Tween>();
  private readonly rocking = new WeakMap<Node, { rock: Tween; rest: number }>();

  /** Rolls the number in a label to the goal. Everything else that moves the label's node ends. */
  gunNumLabAni(label: Label, goal: number, mostSteps = 30, start = 0): void {
    stopTweens(label.node);
    let value = start || parseFloat(label.text) || 0;
    const way = goal - value;
    if (way === 0) return;
    const steps = Math.min(mostSteps, Math.ceil(Math.abs(way)));
    const step = Math.floor(Math.abs(way) > mostSteps ? way / mostSteps : Math.sign(way));
    let left = steps;
    const write = () => {
      left -= 1;
      value += step;
      label.text = String(left === 0 ? goal : Math.floor(value));
    };
    tween(label.node).repeat(steps, tween().call(write).delay(ROLL_SECONDS)).start();
  }

  /** Writes a text letter by letter. */
  doLabStrAni(label: Label, text: string, seconds: number): void {
    this.typing.get(label)?.stop();
    const type = (progress: number) => (label.text = text.slice(0, Math.round(progress * text.length)));
    this.typing.set(label, tween(label.node).progress(seconds, type).start());
  }

  /** Rocks a node around the angle that it has: once, or for ever with a pause in between. */
  shakeAni(node: Node, isForever: boolean, angle: number, seconds: number, pause = 0): void {
    // Tapped again while it still rocks, it must not come to rest askew.
    const last = this.rocking.get(node);
    const rest = last?.rock.isRunning ? last.rest : node.angle;
    const shake = tween(node)
      .to(seconds / 4, { angle: rest + angle })
      .to(seconds / 2, { angle: rest - angle })
      .to(seconds / 4, { angle: rest });
    if (isForever) tween(node).forever(shake.delay(pause)).start();
    else this.rocking.set(node, { rock: shake.start(), rest });
  }

  /** The tween still needs a node to run on. */
  audioValueTween(id: number, goal: number, seconds: number): Tween {
    const from = audio.volume(id);
    return tween().progress(seconds, (progress) => audio.setVolume(id, from + (goal - from) * progress));
  }

  /** Moves a node in from that far away. */
  moveByOutInit(node: Node, seconds: number, dx: number, dy: number): void {
    const { x, y } = node;
    node.setPosition(x + dx, y + dy);
    tween(node).to(seconds, { x, y }).start();
  }

  returnRanNum(min: number, max: number): number {
    return Tools.random(min, max);
  }
}
