import { beforeEach, describe, expect, it } from 'vitest';
import {
  Align,
  Button,
  Canvas,
  Component,
  fingers,
  InputBlocker,
  Label,
  Layout,
  loop,
  Mask,
  Node,
  register,
  scene,
  ScrollView,
  setFont,
  Toggle,
  view,
} from '#engine';

let clicks: string[];

class Screen extends Component {
  press(_event: unknown, text: string) {
    clicks.push(text);
  }
}
register({ Screen });

function box(name: string, parent: Node, width: number, height: number, x = 0, y = 0): Node {
  const node = new Node(name);
  node.setSize(width, height);
  node.setPosition(x, y);
  node.parent = parent;
  return node;
}

async function steps(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await loop.step();
}

async function slide(from: { x: number; y: number }, to: { x: number; y: number }): Promise<void> {
  fingers.down(1, from);
  await loop.step();
  for (let i = 1; i <= 10; i++) {
    fingers.move(1, { x: from.x + ((to.x - from.x) * i) / 10, y: from.y + ((to.y - from.y) * i) / 10 });
    await loop.step();
  }
  fingers.up(1, to);
  await loop.step();
}

beforeEach(() => {
  for (const child of [...scene.children]) child.parent = null;
  clicks = [];
  setFont({ ascent: 0.88, descent: 0.12, width: 1, widths: { a: 0.5, b: 0.5 } });
});

describe('labels', () => {
  const label = async (text: string, overflow: Label['overflow'], width = 0, height = 0) => {
    const made = box('label', scene, width, height).addComponent(Label, { fontSize: 20 });
    made.overflow = overflow;
    made.text = text;
    await steps(1);
    return made;
  };

  it('measure a text one step later, and break it where it may be broken', async () => {
    const free = await label('你好ab', 'none');
    expect(free.node.width).toBe(60);
    const wrapped = await label('一二三，四五六', 'wrap', 60);
    expect(wrapped.lines.map((line) => line.text)).toEqual(['一二三，', '四五六']);
    const words = await label('abab abab', 'wrap', 50);
    expect(words.lines.map((line) => line.text)).toEqual(['abab', 'abab']);
    expect(words.node.height).toBeCloseTo(2 * 20 * 1.15);
  });

  it('shrink into their node, and again when it changes', async () => {
    const made = await label('一二三四', 'shrink', 40, 24);
    expect(made.shownFontSize).toBeLessThan(12);
    made.node.setSize(100, 30);
    await steps(1);
    expect(made.shownFontSize).toBe(20);
  });
});

describe('buttons', () => {
  const button = (type: typeof Button, parent: Node = scene) => {
    const screen = parent.getComponent(Screen) ?? parent.addComponent(Screen);
    const made = box('button', parent, 100, 100).addComponent(type);
    made.clicks = [{ component: screen, method: 'press', text: 'go' }];
    return made;
  };

  it('click when press and release fall on them, keep the touch and their own scale', async () => {
    const made = button(Button);
    made.node.scale = 2;
    let above = 0;
    scene.on('touch-start', () => (above += 1));
    await slide({ x: 0, y: 0 }, { x: 20, y: 0 });
    await slide({ x: 0, y: 0 }, { x: 200, y: 0 });
    await steps(20);
    expect([clicks, above, made.node.scale]).toEqual([['go'], 0, 2]);
  });

  it('tell of a switch only when it was tapped', async () => {
    const toggle = button(Toggle) as Toggle;
    toggle.isOn = true;
    expect(clicks).toEqual([]);
    await slide({ x: 0, y: 0 }, { x: 0, y: 0 });
    expect([toggle.isOn, clicks]).toEqual([false, ['go']]);
  });

  it('do not click once the view around them has scrolled, or under a blocker or outside a mask', async () => {
    const list = box('list', scene, 300, 300);
    const content = box('content', list, 300, 900);
    const scroll = list.addComponent(ScrollView, { content });
    scroll.scrollTo({ x: 0, y: 0 });
    button(Button, content).node.position = { x: 0, y: 300 };
    await slide({ x: 0, y: 0 }, { x: 0, y: 40 });
    expect(clicks).toEqual([]);
    expect(scroll.offset.y).toBeGreaterThan(30);
    await slide({ x: 0, y: 40 }, { x: 0, y: 42 });
    expect(clicks).toEqual(['go']);
    list.addComponent(Mask);
    scroll.scrollTo({ x: 0, y: 200 });
    await slide({ x: 0, y: 200 }, { x: 0, y: 200 });
    scroll.scrollTo({ x: 0, y: 0 });
    const cover = box('cover', scene, 900, 900).addComponent(InputBlocker);
    await slide({ x: 0, y: 0 }, { x: 0, y: 0 });
    expect(clicks).toEqual(['go']);
    cover.enabled = false;
    await slide({ x: 0, y: 0 }, { x: 0, y: 0 });
    expect(clicks).toEqual(['go', 'go']);
  });
});

it('a view springs back past its edge and then says that it rests', async () => {
  const list = box('list', scene, 300, 300);
  const scroll = list.addComponent(ScrollView, { content: box('content', list, 300, 900) });
  let ends = 0;
  scroll.onEnd = () => (ends += 1);
  scroll.scrollTo({ x: 0, y: 0 });
  list.on('touch-start', () => undefined);
  await slide({ x: 0, y: 0 }, { x: 0, y: -100 });
  expect([scroll.offset.y < -30, ends]).toEqual([true, 0]);
  await steps(15);
  expect([Math.round(scroll.offset.y), ends]).toEqual([0, 1]);
});

it('layouts place what is shown, take its size, and follow a label that grows', async () => {
  const row = box('row', scene, 0, 0);
  row.addComponent(Layout, { spacing: 10 });
  const label = box('label', row, 0, 0).addComponent(Label, { fontSize: 20 });
  label.text = '一';
  const hidden = box('hidden', row, 500, 10);
  hidden.active = false;
  const last = box('last', row, 40, 40);
  await steps(1);
  expect([row.width, last.x]).toEqual([70, 15]);
  label.text = '一二三';
  await steps(1);
  expect([row.width, last.x]).toEqual([110, 35]);
});

it('screens follow the window', async () => {
  const canvas = box('canvas', scene, 0, 0);
  canvas.addComponent(Canvas);
  const corner = box('corner', canvas, 100, 100);
  corner.addComponent(Align, { right: 20, top: 10 });
  view.resizeTo(1500, 1600);
  await steps(1);
  expect([canvas.width, corner.x, corner.y]).toEqual([1500, 680, 740]);
  view.fit('width');
  await steps(1);
  expect([canvas.height, corner.x, corner.y]).toEqual([800, 305, 340]);
});
