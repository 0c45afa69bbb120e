/*
 * Checks how figures of bones and clips of keys turn time into pictures and node values. The
 * helpers build a puppet or a door in code, put it into the scene and move the loop on; 60 steps
 * make up 1 in the time of the keys. The tests then read poses from pictures, which lie in drawing
 * order, or values from the nodes. The scene is shared, so it is emptied before each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  Armature,
  ClipPlayer,
  copy,
  FrameClip,
  loop,
  Node,
  scene,
  Skeleton,
  SkeletonData,
  Sprite,
  type FrameClipData,
  type PosedPicture,
  type SkeletonFile,
  type SpriteFrame,
} from '#engine';

const picture = (name: string) => ({ name, width: 10, height: 10 }) as SpriteFrame;
const pictures = new Map(['fist', 'palm', 'hat', 'cap', 'smile', 'mouth/open'].map((path) => [path, picture(path)]));

/** A head with a hat and a mouth, and a hand on an arm. */
const puppet: SkeletonFile = {
  bones: [
    { name: 'root' },
    { name: 'arm', parent: 'root', x: 100, rotation: 90 },
    { name: 'hand', parent: 'arm', x: 50 },
    { name: 'head', parent: 'root', y: 200 },
  ],
  slots: [
    { name: 'hand', bone: 'hand', attachment: 'fist' },
    { name: 'mouth', bone: 'head', attachment: 'smile' },
    { name: 'hat', bone: 'head', attachment: 'hat' },
  ],
  skins: [
    {
      name: 'default',
      attachments: {
        hand: { fist: { x: 20, width: 30, height: 10 }, palm: {} },
        mouth: { smile: {}, open: { path: 'mouth/open' } },
        hat: { hat: {}, cap: {} },
      },
    },
  ],
  animations: {
    idle: { bones: { head: { translate: [{ y: 0 }, { time: 1, y: 10 }] } } },
    talk: {
      slots: { mouth: { attachment: [{ name: 'open' }, { time: 0.25, name: 'smile' }] } },
      bones: { head: { rotate: [{}, { time: 0.5 }] } },
    },
    nod: { bones: { head: { rotate: [{}, { time: 0.1, angle: 5 }] } }, times: 2 },
  },
};

const dataOf = (file: SkeletonFile) => new SkeletonData('puppet', file, pictures);

function skeleton(file = puppet, fields: Partial<Skeleton> = {}): Skeleton {
  const node = new Node('figure');
  const figure = node.addComponent(Skeleton, { data: dataOf(file), ...fields });
  node.parent = scene;
  return figure;
}

/**
 * Here a and c tell where the picture's x axis goes, b and d the same for y. Adding 0 turns -0
 * into 0, which toEqual would otherwise tell apart.
 */
const matrixOf = ({ a, b, c, d }: PosedPicture) => [a, b, c, d].map((each) => Math.round(each * 1000) / 1000 + 0);

const looks = (figure: Skeleton | Armature) => figure.pictures.map(({ frame }) => frame.name);

async function steps(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await loop.step();
}

beforeEach(() => {
  // Taking a child out changes scene.children, so the loop runs over a copy.
  for (const child of [...scene.children]) child.parent = null;
});

describe('a figure of bones', () => {
  it('puts its pictures where the bones carry them', () => {
    const [fist] = skeleton().pictures;
    // The arm points up: the hand's bone lies at (100, 50), the picture 20 further, three times as wide as drawn.
    expect(fist!.x).toBeCloseTo(100);
    expect(fist!.y).toBeCloseTo(70);
    // Turned by 90 degrees, the x axis points up, and a width of 30 for a picture of 10 makes c 3.
    // The height stays at 10, so b is -1.
    expect(matrixOf(fist!)).toEqual([0, -1, 3, 0]);
  });

  it.each([
    ['normal', [0, 1, 2, 0]],
    ['onlyTranslation', [1, 0, 0, 1]],
    ['noRotationOrReflection', [1, 0, 0, 2]],
    ['noScale', [0, 1, 1, 0]],
    ['noScaleOrReflection', [0, -1, 1, 0]],
  ] as const)('lets a bone take over from a turned, stretched and mirrored one: %s', (transform, matrix) => {
    // The root sends x to (0, 2) and y to (1, 0), which taken over whole is [0, 1, 2, 0]. Without
    // scale both lengths become 1; without reflection as well, y flips to (-1, 0), which gives [0,
    // -1, 1, 0].
    const { pictures: [picture] } = skeleton({
      bones: [
        { name: 'root', rotation: 90, scaleX: 2, scaleY: -1 },
        { name: 'child', parent: 'root', transform },
      ],
      slots: [{ name: 'hand', bone: 'child', attachment: 'palm' }],
      skins: { default: { hand: { palm: {} } } },
    });
    expect(matrixOf(picture!)).toEqual(matrix);
  });

  it('follows keys that are stepped, curved, turned the short way round, coloured and reordered', async () => {
    const figure = skeleton({
      ...puppet,
      animations: {
        all: {
          bones: {
            hand: { translate: [{ curve: 'stepped' }, { time: 0.5, x: 10 }, { time: 1, x: 10 }] },
            head: {
              translate: [{ curve: 0.42, c2: 0, c3: 0.58, c4: 1 }, { time: 1, x: 100 }],
              rotate: [{ angle: 170 }, { time: 1, angle: -170 }],
            },
          },
          slots: { hat: { color: [{ color: 'ffffffff' }, { time: 1, color: 'ff000000' }] } },
          drawOrder: [{ time: 0.5, offsets: [{ slot: 'hand', offset: 2 }] }],
        },
      },
    });
    figure.play('all');
    await steps(15);
    // The time is 0.25. The stepped hand has not moved, and the curve has covered about 0.129 of
    // the 100 on x. A quarter of the way from opaque white to clear red gives ffbfbf and an alpha
    // of 0.75.
    const [hand, , hat] = figure.pictures;
    expect(looks(figure)).toEqual(['fist', 'smile', 'hat']);
    expect(hand!.y).toBeCloseTo(70);
    expect(hat!.x).toBeCloseTo(12.9, 0);
    expect([hat!.color, hat!.alpha]).toEqual([0xffbfbf, expect.closeTo(0.75, 1)]);
    await steps(15);
    // At 0.5 the hand jumps by 10 and moves two places up in the drawing order. The short way from
    // 170 to -170 is 20 degrees, so its middle is 180 and a is -1; the long way would pass through
    // 0 instead.
    expect(looks(figure)).toEqual(['smile', 'hat', 'fist']);
    expect(figure.pictures[0]!.a).toBeCloseTo(-1);
    expect(figure.pictures[2]!.y).toBeCloseTo(80);
  });

  it('keeps what a script has put on until an animation changes that slot', async () => {
    const figure = skeleton(puppet, { animation: 'idle' });
    figure.setAttachment('hat', 'cap');
    figure.setAttachment('mouth', 'open');
    figure.setBoneActive('arm', false);
    expect(looks(figure)).toEqual(['mouth/open', 'cap']);
    figure.play('talk');
    // Far enough to pass the key at 0.25 that puts the smile on. No key of talk touches the hat,
    // so the cap stays.
    await steps(20);
    expect(looks(figure)).toEqual(['smile', 'cap']);
    // The old animation changes the mouth. It lets go of it in the call, so what is set next stands.
    figure.setSlotActive('mouth', false);
    // The mouth that was just hidden is back as soon as this call returns, without a step of the
    // loop.
    figure.play('idle');
    expect(looks(figure)).toEqual(['smile', 'cap']);
    figure.setAttachment('mouth', 'open');
    await steps(5);
    expect(looks(figure)).toEqual(['mouth/open', 'cap']);
    figure.setBoneActive('arm', true);
    figure.setAttachment('hat', null);
    expect(looks(figure)).toEqual(['fist', 'mouth/open']);
  });

  it('tells the end of every pass, goes on with what is queued, and can be frozen there', async () => {
    const figure = skeleton();
    const passes: string[] = [];
    figure.onComplete = () => passes.push(figure.current);
    figure.play('talk');
    figure.queue('idle', false, 0.5);
    // One pass of talk takes 0.5, so two of them fit in before idle takes over. Queued without
    // looping, idle ends once after 1 and leaves the head at 200 + 10.
    await steps(61);
    expect(passes).toEqual(['talk', 'talk']);
    expect(figure.current).toBe('idle');
    await steps(100);
    expect(passes).toEqual(['talk', 'talk', 'idle']);
    expect(figure.pictures.at(-1)!.y).toBeCloseTo(210);

    figure.onComplete = () => {
      figure.speed = 0;
      figure.loop = false;
    };
    figure.play('idle');
    // After 90 steps a looping idle would be halfway through its second pass, at 205. The 210
    // shows that it has stopped at the end of the first.
    await steps(90);
    expect(figure.pictures.at(-1)!.y).toBeCloseTo(210);
  });

  it('takes calls before it is shown, and logs what it does not know', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const figure = new Node('figure').addComponent(Skeleton, { data: dataOf(puppet), animation: 'idle' });
    figure.play('talk');
    figure.play('dance');
    figure.setAttachment('hat', 'crown');
    expect([figure.setAttachment('tail', 'hat'), figure.setBoneActive('tail', false)]).toEqual([false, false]);
    expect(warn.mock.calls.flat().join()).toMatch(/dance.*crown.*tail.*tail/);
    warn.mockRestore();
    figure.node.parent = scene;
    await steps(1);
    expect([figure.current, ...looks(figure)]).toEqual(['talk', 'fist', 'mouth/open', 'hat']);
    // The copy starts from the animation given in the fields, not from what play has chosen since,
    // so it shows idle and the mouth of the setup.
    const twin = copy(figure.node).getComponent(Skeleton)!;
    expect([twin.current, ...looks(twin)]).toEqual(['idle', 'fist', 'smile', 'hat']);
  });

  it('plays an armature as often as the data or the call say', async () => {
    const armature = scene.addChild(new Node('figure')).addComponent(Armature, { data: dataOf(puppet) });
    let passes = 0;
    armature.onComplete = () => (passes += 1);
    armature.play('nod');
    // A pass of nod takes 0.1, so there is time for about ten. The data stop it after 2; the 3 in
    // the next call takes the place of that number and makes 5 in all.
    await steps(60);
    expect(passes).toBe(2);
    armature.play('nod', 3);
    await steps(60);
    expect(passes).toBe(5);
  });
});

describe('a frame clip', () => {
  function player(clips: Record<string, FrameClipData>): ClipPlayer {
    const node = new Node('door');
    node.addChild(new Node('handle'));
    const component = node.addComponent(ClipPlayer);
    component.clips = Object.entries(clips).map(([name, data]) => new FrameClip(name, data, pictures));
    node.parent = scene;
    return component;
  }

  // A key holds a time, a value and, if given, the manner in which that value is reached from the
  // key before: hold keeps the scale at 1 until 0.5. The empty name stands for the node that
  // carries the player.
  const open: FrameClipData = {
    nodes: {
      '': {
        position: [[0, [0, 0]], [1, [100, 50]]],
        scale: [[0, 1], [0.5, 3, 'hold']],
        opacity: [[0, 0], [1, 200, 'quadIn']],
        picture: [[0, 'fist'], [0.5, 'palm']],
      },
      handle: { angle: [[0, 0], [0.5, 90]], active: [[0, true], [1, false]] },
    },
  };

  it('moves its node and those below, and says once that it has finished', async () => {
    const door = player({ open });
    const sprite = door.node.addComponent(Sprite);
    const finished: string[] = [];
    door.onFinish = (name) => finished.push(name);
    const state = door.play('open', 0.25);
    // From a start at 0.25, 14 steps end just short of the keys at 0.5 and one more reaches them.
    // The opacity is then 50, because quadIn has covered a quarter of 200 at half the time.
    await steps(14);
    const { node } = door;
    expect([node.scaleY, sprite.frame?.name]).toEqual([1, 'fist']);
    await steps(1);
    expect([node.x, node.scaleY, node.opacity].map(Math.round)).toEqual([50, 3, 50]);
    expect(sprite.frame?.name).toBe('palm');
    expect(node.child('handle')!).toMatchObject({ angle: 90, active: true });
    await steps(60);
    expect(state).toMatchObject({ time: 1, length: 1, isPlaying: false });
    expect([node.x, node.child('handle')!.active]).toEqual([100, false]);
    expect(finished).toEqual(['open']);
  });

  it('freezes at speed 0, pauses, resumes and loops', async () => {
    const door = player({ open, swing: { loop: true, nodes: { '': { angle: [[0, 0], [0.5, 50]] } } } });
    const { node } = door;
    // Starts at 0.5 and is frozen there, which holds x at half of 100.
    door.play('open', 0.5).speed = 0;
    await steps(10);
    expect(node.x).toBe(50);
    door.play('swing');
    await steps(15);
    door.pause('swing');
    door.pause('open');
    await steps(10);
    expect([node.angle, node.x]).toEqual([expect.closeTo(25), 50]);
    door.resume();
    // These 30 steps are one whole pass of swing, so the angle comes round to the 25 at which it
    // was paused.
    await steps(30);
    expect(node.angle).toBeCloseTo(25);
    door.stop();
    await steps(5);
    expect([node.angle, door.state('swing')!.time]).toEqual([expect.closeTo(25), expect.closeTo(0.25)]);
  });
});
