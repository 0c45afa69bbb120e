/*
 * Checks what `held`, `hurry` and `abandon` do to the tweens, timers, waits, clips and touches of
 * a branch of the scene. The tests start such work on nodes under `scene`, turn the loop by a
 * counted number of steps, sixty to the second, and compare the order of the lines in `log`. Scene
 * and log are shared, so both are emptied before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { abandon, ClipPlayer, Component, fingers, FrameClip, hurry, loop, Node, register, scene, tween } from '#engine';

let log: string[];

class Walker extends Component {
  override start() {
    log.push(`${this.node.name} starts`);
  }
  override update() {
    // One unit per update, so `y` tells how many updates the node has had.
    this.node.y += 1;
  }
}
register({ Walker });

async function steps(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await loop.step();
}

const add = (name: string, parent: Node) => parent.addChild(new Node(name));

beforeEach(() => {
  // Loops over a copy, since taking a child out changes the list being walked.
  for (const child of [...scene.children]) child.parent = null;
  log = [];
});

it('holds a branch: nothing in it moves, plays or falls due, and what is started meanwhile waits too', async () => {
  const level = add('level', scene);
  const figure = add('figure', level);
  const walker = figure.addComponent(Walker);
  const clips = figure.addComponent(ClipPlayer, { clips: [new FrameClip('turn', { nodes: { '': { angle: [[0, 0], [1, 60]] } } })] });
  // Starts a tween, a timer and a wait of 0.1 s, which is six steps, so that the three can be seen
  // to stop and go on together.
  const start = (when: string) => {
    tween(figure).by(0.1, { x: 6 }).call(() => log.push(`${when} tween`)).start();
    walker.scheduleOnce(() => log.push(`${when} timer`), 0.1);
    void walker.wait(0.1).then(() => log.push(`${when} wait`));
  };
  await steps(2);
  clips.play('turn');
  start('old');
  // Four of the six steps pass before the hold, which leaves the old work two short of its end.
  await steps(4);
  const state = () => [figure.x, figure.y, figure.angle].map(Math.round);
  const before = state();
  level.held = true;
  start('new');
  // Added under the hold, this one may not even start, while its twin outside does and keeps
  // moving.
  add('newcomer', level).addComponent(Walker);
  const free = add('free', scene).addComponent(Walker);
  await steps(60);
  expect([state(), log, free.node.y > 50]).toEqual([before, ['figure starts', 'free starts'], true]);

  // A hold inside another one outlasts it.
  figure.held = true;
  level.held = false;
  await steps(10);
  // With the outer hold gone the newcomer starts, but the figure is still held by its own and has
  // not moved.
  expect([state(), log.slice(2)]).toEqual([before, ['newcomer starts']]);
  figure.held = false;
  // Three steps cover the two that the old work lacked. The new work was begun under the hold and
  // needs all six, so it comes only within the next four.
  await steps(3);
  expect(log.slice(3)).toEqual(['old tween', 'old timer', 'old wait']);
  await steps(4);
  expect(log.slice(6)).toEqual(['new tween', 'new timer', 'new wait']);
});

it('lets a finger go that was lifted meanwhile, and takes no new one', async () => {
  const thing = add('thing', scene);
  thing.setSize(100, 100);
  for (const type of ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'] as const)
    thing.on(type, () => log.push(type));
  const place = { x: 0, y: 0 };
  fingers.down(1, place);
  await steps(1);
  thing.held = true;
  fingers.move(1, { x: 9, y: 0 });
  // Lifted under the hold: nothing is heard now, and after the hold the touch ends as cancelled,
  // not as a tap. The second finger came and went meanwhile and leaves no trace.
  fingers.up(1, place);
  fingers.down(2, place);
  fingers.up(2, place);
  await steps(2);
  expect(log).toEqual(['touch-start']);
  thing.held = false;
  await steps(2);
  expect(log).toEqual(['touch-start', 'touch-cancel']);
});

it('hurries what comes to an end, in the order of the story; what repeats for ever keeps its pace', async () => {
  const level = add('level', scene);
  const figure = add('figure', level);
  const walker = figure.addComponent(Walker);
  const bird = add('bird', level);
  const room = add('room', level);
  await steps(2);
  // Due times from here: 'first' at 1 s, the hidden room at 1.5, 'second' at 3, and 'third' at 4,
  // since its timer is only set when the two-second tween ends.
  tween(room).hide().delay(1.5).call(() => log.push('in the hidden room')).start();
  tween(bird).forever(tween().by(1, { x: 60 })).start();
  tween(figure).to(2, { x: 9 }).call(() => walker.scheduleOnce(() => log.push('third'), 2)).start();
  walker.scheduleOnce(() => log.push('first'), 1);
  void walker.wait(3).then(() => log.push('second'));
  void walker.wait(90).then(() => log.push('never'));
  await steps(1);
  log = [];
  hurry(level, 3.5);
  // The first hurry reaches about 3.5 s. 'second' is due by then but missing, because code after a
  // promise cannot run before this synchronous stretch ends. The endless tween has moved by its
  // one ordinary step.
  expect([figure.x, [...log], Math.round(bird.x)]).toEqual([9, ['first', 'in the hidden room'], 1]);
  await steps(1);
  hurry(level, 3.5);
  // Drops what is still waiting, here the wait of 90 s, so even the hurry by 100 s below adds
  // nothing to the log.
  abandon(level);
  expect([log, Math.round(bird.x)]).toEqual([['first', 'in the hidden room', 'second', 'third'], 2]);
  hurry(level, 100);
  await steps(2);
  expect(log).toHaveLength(4);
});

it('hurries what a room had begun before it was left, and opens none that nobody has entered', async () => {
  const [left, unseen] = ['left', 'unseen'].map((name) => add(name, scene).addComponent(Walker)) as [Walker, Walker];
  unseen.node.active = false;
  await steps(2);
  unseen.scheduleOnce(() => log.push('opening'));
  void unseen.wait(1).then(() => log.push('greeting'));
  // The inner timer is set only when the outer one fires, so the hurry has to follow work that
  // comes up on its way.
  left.scheduleOnce(() => left.scheduleOnce(() => log.push('farewell'), 1), 1);
  await steps(2);
  // This room has been active before, so its timers are hurried although it is hidden now. The
  // other has never been active: neither the hurry nor the abandoning may touch what waits there.
  left.node.active = false;
  log = [];
  hurry(scene, 30);
  abandon(scene);
  await steps(2);
  expect(log).toEqual(['farewell']);
  unseen.node.active = true;
  // A second is sixty steps; two more leave room for the start and for the continuation.
  await steps(62);
  expect(log).toEqual(['farewell', 'unseen starts', 'opening', 'greeting']);
});
