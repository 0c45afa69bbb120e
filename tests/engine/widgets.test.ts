import { beforeEach, describe, expect, it } from 'vitest';
import {
  Align,
  Button,
  Canvas,
  Component,
  copy,
  EditBox,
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
  Sheet,
  Sprite,
  SpriteFrame,
  stopTweens,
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
    const wrapped = await label('难得团圆，爷爷来拍一张', 'wrap', 140);
    expect(wrapped.lines.map((line) => line.text)).toEqual(['难得团圆，', '爷爷来拍一张']);
    const even = await label('体育老师又病了吧', 'wrap', 100);
    expect(even.lines.map((line) => line.text)).toEqual(['体育老师', '又病了吧']);
    const quoted = await label('手机里的“领导”是谁', 'wrap', 140);
    expect(quoted.lines.map((line) => line.text)).toEqual(['手机里的', '“领导”是谁']);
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

  it('leave their scale to scripts, and feel a finger at their very edge', async () => {
    const { node, clicks } = button(Button);
    class Flip extends Component {
      flip() {
        stopTweens(node);
        node.scaleX = -1;
      }
    }
    clicks.push({ component: node.addComponent(Flip), method: 'flip' });
    await slide({ x: 49, y: 0 }, { x: 49, y: 0 });
    await steps(20);
    expect([node.scaleX, node.squeeze]).toEqual([-1, 1]);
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

describe('scroll views', () => {
  const view = (parent: Node = scene, isWide = false) => {
    const node = box('view', parent, 300, 300);
    const content = box('content', node, isWide ? 900 : 200, isWide ? 300 : 900);
    const scroll = node.addComponent(ScrollView, { content, horizontal: isWide, vertical: !isWide });
    let ends = 0;
    scroll.onEnd = () => (ends += 1);
    scroll.scrollTo({ x: 0, y: 0 });
    return { node, content, scroll, ends: () => ends };
  };

  it('spring back past their edge and then say that they rest', async () => {
    const { scroll, content, ends } = view();
    await slide({ x: 0, y: 0 }, { x: 0, y: -100 });
    expect([scroll.offset.y < -30, ends()]).toEqual([true, 0]);
    await steps(15);
    expect([scroll.offset.y, content.x, ends()]).toEqual([0, 0, 1]);
  });

  it('scroll one at a time when one lies in the other', async () => {
    const outer = view(scene, true);
    const inner = view(outer.content);
    inner.node.x = -300;
    await slide({ x: 0, y: 0 }, { x: -20, y: 100 });
    const down = inner.scroll.offset.y;
    expect([outer.scroll.offset.x, down > 50]).toEqual([0, true]);
    await slide({ x: 0, y: 0 }, { x: -100, y: 20 });
    expect([outer.scroll.offset.x > 50, inner.scroll.offset.y]).toEqual([true, down]);
  });

  it.each(['row', 'view'])('come to rest and take the next finger when the %s goes in mid-drag', async (gone) => {
    const { node, content, scroll, ends } = view();
    const row = box('row', content, 200, 900);
    row.addComponent(Button);
    fingers.down(7, { x: 0, y: 0 });
    fingers.move(7, { x: 0, y: -50 });
    await steps(1);
    const hidden = gone === 'row' ? row : node;
    hidden.active = false;
    fingers.up(7, { x: 0, y: -50 });
    await steps(1);
    hidden.active = true;
    await steps(20);
    expect([scroll.offset.y, ends()]).toEqual([0, 1]);
    await slide({ x: 0, y: 0 }, { x: 0, y: 50 });
    expect(scroll.offset.y).toBeGreaterThan(30);
  });
});

it('a drawn mask takes touches in its whole box, whatever has been rubbed away', async () => {
  const card = box('card', scene, 200, 200);
  const { drawing } = card.addComponent(Mask, { shape: 'drawing', inverted: true });
  drawing.circle(0, 0, 50);
  let rubs = 0;
  box('cover', card, 400, 400).on('touch-start', () => (rubs += 1));
  for (const x of [0, 90, 110]) await slide({ x, y: 0 }, { x, y: 0 });
  expect(rubs).toBe(2);
});

it('an edit box opens the keyboard and tells of what is written', async () => {
  const node = box('name', scene, 200, 50);
  const screen = node.addComponent(Screen);
  const edit = node.addComponent(EditBox, { maxLength: 3, placeholder: '名字' });
  edit.changed = { component: screen, method: 'press', text: 'changed' };
  edit.done = { component: screen, method: 'press', text: 'done' };
  const label = box('label', node, 0, 0).addComponent(Label);
  EditBox.keyboard = { open: (box) => box.enter('一二三四') };
  await slide({ x: 0, y: 0 }, { x: 0, y: 0 });
  expect([label.text, clicks]).toEqual(['一二三', ['changed', 'done']]);
  edit.text = '';
  expect([label.text, edit.text]).toEqual(['名字', '']);
});

it('a copied picture keeps the size that a script gave it', () => {
  const node = box('picture', scene, 0, 0);
  const sheet = new Sheet(null, 10, 10);
  node.addComponent(Sprite, { frame: new SpriteFrame('dot', sheet, { region: [0, 0, 10, 10], size: [10, 10] }) });
  expect(node.width).toBe(10);
  node.width = 70;
  expect(copy(node).width).toBe(70);
});

describe('layouts', () => {
  it('place what is shown, take its size, and follow a label that grows', async () => {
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

  it('follow a shuffle and what a load brings, in the same step, but leave a dragged item alone', async () => {
    const row = box('row', scene, 0, 0);
    const layout = row.addComponent(Layout);
    const [a, b] = [box('a', row, 40, 40), box('b', row, 40, 40)];
    await steps(2);
    Object.assign(b, { x: 300, y: 50, scale: 2 });
    await steps(1);
    expect([a.x, b.x, b.y]).toEqual([-20, 300, 50]);
    row.children.reverse();
    void layout.wait(0).then(() => box('c', row, 40, 40));
    await steps(1);
    expect([b.x, a.x, row.width]).toEqual([-40, 0, 120]);
  });
});

it('screens follow the window, and what lies at an edge stays there when it grows', async () => {
  const canvas = box('canvas', scene, 0, 0);
  canvas.addComponent(Canvas);
  const corner = box('corner', canvas, 100, 100);
  corner.addComponent(Align, { right: 20, top: 10 });
  const score = box('score', canvas, 0, 0);
  const label = score.addComponent(Label, { fontSize: 20, text: '一' });
  score.addComponent(Align, { right: 0 });
  view.resizeTo(1500, 1600);
  await steps(1);
  expect([canvas.width, corner.x, corner.y]).toEqual([1500, 680, 740]);
  view.fit('width');
  await steps(1);
  expect([canvas.height, corner.x, corner.y, score.x]).toEqual([800, 305, 340, 365]);
  label.text = '一二三';
  await steps(1);
  expect(score.x).toBe(345);
});
