/*
 * Pins down the order of events within one step of the game loop, and the rules of tweens and of
 * copying that rest on it. `Witness` writes its life-cycle calls into the shared `log`, and the
 * tests compare that log after a counted number of steps, sixty to the second. `witness` builds a
 * node with such a component and hangs it into the scene, which is what sets off loading. Scene
 * and log are emptied before each test.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { clock, Component, copy, loop, Node, register, scene, stopTweens, tween } from '#engine';
import { arrival } from '../../src/engine/time/arrivals';

let log: string[];

/** Says what happens to it. */
class Witness extends Component {
  says = '';
  partner: Node | null = null;
  /**
   * Runs inside the next update and is then cleared, which lets a test start work from within a
   * step instead of between two.
   */
  onFirstUpdate: (() => void) | null = null;

  override onLoad() {
    log.push(`${this.node.name} load`);
  }
  override onEnable() {
    log.push(`${this.node.name} enable`);
  }
  override start() {
    log.push(`${this.node.name} start`);
  }
  override update() {
    this.onFirstUpdate?.();
    this.onFirstUpdate = null;
  }
  override onDisable() {
    log.push(`${this.node.name} disable`);
  }
  override onDestroy() {
    log.push(`${this.node.name} destroy`);
  }
}
register({ Witness });

function witness(name: string, parent: Node | null = null): Witness {
  const node = new Node(name);
  // The component is added before the node gets its parent, so its hooks have to wait until the
  // node joins the scene. Without a parent they stay silent.
  const component = node.addComponent(Witness);
  node.parent = parent;
  return component;
}

async function steps(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await loop.step();
}

beforeEach(() => {
  for (const child of [...scene.children]) child.parent = null;
  log = [];
});

describe('a step of the game', () => {
  it('runs updates, tweens, timers, removals and continuations in that order, cold and cached', async () => {
    const run = async (load: () => Promise<unknown>) => {
      log = [];
      const a = witness('a', scene);
      const b = witness('b', scene);
      // Gets the starts out of the way, so that what follows the dash comes from the update alone.
      await steps(1);
      log.push('-');
      a.onFirstUpdate = () => {
        log.push('update');
        // Set before the tween but expected after it: the order in the log must come from the
        // phases of the step, not from the order of these calls.
        a.scheduleOnce(() => log.push('timer'));
        clock.after(0, () => log.push('free timer'));
        tween(a.node).call(() => log.push('tween')).start();
        void a.wait(0).then(() => log.push('waited'));
        // `arrival` holds a finished load back until its place in the step; without it a cached
        // load could continue earlier than a cold one.
        void arrival(load()).then(() => {
          log.push('loaded');
          b.node.destroy();
          // A destroyed node is invalid at once but can still be found: it leaves the tree later,
          // and only then come its disable and destroy.
          log.push(`b ${b.isValid ? 'alive' : 'gone'}, ${scene.find('b') ? 'found' : 'lost'}`);
        });
      };
      await steps(2);
      // Copied before the node is destroyed, so its farewell lines stay out of the comparison and
      // the second run begins with an empty scene.
      const seen = [...log];
      a.node.destroy();
      await steps(1);
      return seen;
    };
    const cached = await run(() => Promise.resolve());
    // Resolves only in a later turn of the event loop, as a real load would, while the cached one
    // is settled from the start.
    const cold = await run(() => new Promise((resolve) => setImmediate(resolve)));
    expect(cached).toEqual([
      ...['a load', 'a enable', 'b load', 'b enable', 'a start', 'b start', '-', 'update'],
      ...['tween', 'timer', 'free timer', 'waited', 'loaded', 'b gone, found', 'b disable', 'b destroy'],
    ]);
    expect(cold).toEqual(cached);
  });

  it('loads parents first and lets them hide a child before it loads', async () => {
    class Strict extends Component {
      override onLoad() {
        // The parent's `onLoad` must come before the children's: a child hidden here is skipped
        // entirely.
        this.node.child('hidden')!.active = false;
      }
    }
    const parent = new Node('parent');
    parent.addComponent(Strict);
    witness('hidden', parent);
    witness('child', parent);
    parent.parent = scene;
    await steps(1);
    expect(log).toEqual(['child load', 'child enable', 'child start']);
    parent.child('hidden')!.active = true;
    // Showing the node loads and enables it on the spot; its start still waits for a step.
    expect(log.slice(3)).toEqual(['hidden load', 'hidden enable']);
  });

  it('keeps components running when their node moves inside the tree', async () => {
    const { node } = witness('mover', scene);
    const home = scene.addChild(new Node('home'));
    home.setPosition(100, 50);
    home.scale = 2;
    log = [];
    node.moveTo(home);
    expect(log).toEqual([]);
    // The node keeps its place in the world. Under a parent at (100, 50) with scale 2 its own
    // position has to become (-50, -25).
    expect(node.toWorld()).toEqual({ x: 0, y: 0 });
  });

  it('fires timers in the order in which they fall due, and holds those of hidden nodes', async () => {
    const a = witness('a', scene);
    log = [];
    a.scheduleOnce(() => log.push('late'), 0.05);
    a.scheduleOnce(() => log.push('first'), 0.02);
    // Falls due at the same moment as 'first', though on the free clock, so the two kinds of timer
    // have to share one order.
    clock.after(20, () => log.push('second'));
    const tick = () => log.push('tick');
    a.schedule(tick, 0.1);
    // Scheduling the same function again must not add a second timer: a single tick is expected at
    // the end.
    a.schedule(tick, 0.1);
    await steps(4);
    expect(log.filter((line) => !line.startsWith('a'))).toEqual(['first', 'second', 'late']);
    a.node.active = false;
    await steps(60);
    expect(log).not.toContain('tick');
    a.node.active = true;
    // Four steps before the hiding and four after it make eight, enough for one tick of six steps.
    // The sixty in between do not count.
    await steps(4);
    expect(log.filter((line) => line === 'tick')).toHaveLength(1);
  });
});

describe('tweens', () => {
  const at = (node: Node) => Math.round(node.x * 1000) / 1000;

  it('carry left-over time along and land exactly', async () => {
    const node = scene.addChild(new Node());
    let ends = 0;
    tween(node)
      .repeat(30, tween().by(0.02, { x: 0.1 }))
      .call(() => (ends = node.x))
      .to(0.1, { x: 7 })
      .start();
    await steps(35);
    expect(ends).toBe(0);
    await steps(1);
    expect(ends).toBeCloseTo(3);
    await steps(6);
    expect(node.x).toBe(7);
  });

  it('read their start values together when they begin in one step', async () => {
    const node = scene.addChild(new Node());
    tween(node).delay(0.1).to(0.1, { x: 60 }).start();
    tween(node).delay(0.1).by(0.1, { x: 12 }).start();
    await steps(12);
    // Both begin from 0. The second writes last and gives 0 + 12; had it read its start after the
    // first had moved, the result would be larger.
    expect(at(node)).toBe(12);
  });

  it('wait while their node is hidden; what falls due with the hiding still runs', async () => {
    const node = scene.addChild(new Node());
    log = [];
    // The call right after `hide` belongs to the same moment and runs; the one behind the delay
    // waits until the node is shown.
    tween(node).hide().call(() => log.push('with it')).delay(0.01).call(() => log.push('later')).start();
    tween(node).delay(0.02).call(() => log.push('other')).start();
    await steps(5);
    // Started on a hidden node that already holds waiting tweens, so it waits with them. Further
    // down, where none are waiting, a new one runs at once.
    tween(node).call(() => log.push('new')).start();
    await steps(5);
    expect(log).toEqual(['with it']);
    node.active = true;
    await steps(5);
    expect(log.sort()).toEqual(['later', 'new', 'other', 'with it']);

    node.active = false;
    tween(node).call(() => log.push('on a hidden node that holds none')).start();
    await steps(1);
    expect(log).toHaveLength(5);
  });

  it('run side by side, end with their node, and make one pass a step when endless and timeless', async () => {
    const node = scene.addChild(new Node());
    let passes = 0;
    tween(node).forever(tween().call(() => (passes += 1))).start();
    tween(node)
      .parallel(tween().to(0.1, { x: 10 }), tween().to(0.2, { y: 20 }))
      .set({ angle: 90 })
      .start();
    await steps(6);
    // Halfway: x has arrived after 0.1 s and y is at 10 of 20. The angle is still 0, because the
    // parallel part lasts as long as its longest branch.
    expect([node.x, at({ x: node.y } as Node), node.angle, passes]).toEqual([10, 10, 0, 6]);
    await steps(6);
    expect([node.y, node.angle]).toEqual([20, 90]);
    tween(node)
      .call(() => {
        // Stopping from inside a callback lets that callback finish but not the next one. It ends
        // the endless tween too, which had its pass in this step already: 12 and 1 make 13.
        stopTweens(node);
        log.push('finished its callback');
      })
      .call(() => log.push('never'))
      .start();
    await steps(3);
    expect(log.at(-1)).toBe('finished its callback');
    expect(passes).toBe(13);
  });
});

it('copies a live node with its inner references and without its past', async () => {
  const root = witness('root', scene);
  const inner = witness('inner', root.node);
  root.partner = inner.node;
  root.says = 'hello';
  root.bound = ['partner', 'says'];
  root.node.on('touch-start', () => undefined);
  tween(root.node).by(1, { x: 5 }).start();
  await steps(3);
  const twin = copy(root.node);
  const copied = twin.getComponent(Witness)!;
  // A reference to a node inside the copied branch must point to the copy's own child, not to the
  // original's.
  expect(copied.partner).toBe(twin.children[0]);
  expect([copied.says, copied.started, twin.touches.any]).toEqual(['hello', false, false]);
  // The tween had moved the original a little by now. The copy keeps that position but must not go
  // on moving.
  const x = twin.x;
  twin.parent = scene;
  await steps(2);
  expect(twin.x).toBe(x);
});
