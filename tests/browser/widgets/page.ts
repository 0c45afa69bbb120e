// A page with every widget, a skeleton and masks. Things of one plain colour tell when they are tapped.
import {
  Align,
  Button,
  Canvas,
  Component,
  EditBox,
  font,
  Graphics,
  InputBlocker,
  Label,
  Layout,
  Mask,
  Node,
  ProgressBar,
  scene,
  ScrollView,
  Skeleton,
  SkeletonData,
  Sprite,
  Toggle,
  view,
} from '#engine';
import typeface from '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2?url';
import { Tools } from '#script/common/Tools';
import { WebPage } from '../../../src/engine/platform/page/WebPage';
import { start } from '../../../src/engine/render/start';
import { paintPictures } from './pictures';

const pictures = paintPictures();
const tapped: string[] = [];
// The tests read the taps and change the scene through these globals.
Object.assign(window, { tapped, scene });

function put(parent: Node, name: string, place: Partial<Node> = {}): Node {
  const node = new Node(name);
  node.parent = parent;
  // Assigned after the parent, so the fields in place have the last word.
  return Object.assign(node, place);
}

/**
 * Buttons and the writing box name their listener by component and method, so these methods are
 * called by their names, as texts.
 */
class Ear extends Component {
  hear(_touch: unknown, name: string): void {
    tapped.push(name);
  }

  read(): void {
    // The box is declared further down. That works because this runs only after the player has
    // written something, when the whole page is built.
    tapped.push(box.getComponent(EditBox)!.text);
  }
}

const canvas = put(scene, 'Canvas');
const ear = canvas.addComponent(Ear);
canvas.addComponent(Canvas);
view.onResize.add(Tools.updateResolution);

/** Something to tap, named after its colour. */
function target(parent: Node, color: number, place: Partial<Node>, shape = pictures.brick): Node {
  // The test finds things by exact colour and expects this very name after a tap. So nothing else
  // on the page may use a target's colour, and targets must be made in the order of the test's
  // list.
  const name = color.toString(16).padStart(6, '0');
  const node = put(parent, name, { color });
  node.addComponent(Sprite, { frame: shape });
  node.addComponent(Button, { clicks: [{ component: ear, method: 'hear', text: name }] });
  // The place comes after the components, so a width or height given here replaces one that they
  // set.
  return Object.assign(node, place);
}

function text(parent: Node, words: string, fields: Partial<Label> = {}, place: Partial<Node> = {}): Label {
  // The words also become the node's name. A colour in place overrides the dark grey.
  return put(parent, words, { color: 0x333333, ...place }).addComponent(Label, { text: words, ...fields });
}

// In the corners of the window, whatever its shape
const corner = target(canvas, 0xd62828, { width: 90, height: 90 });
corner.addComponent(Align, { left: 20, top: 20 });
target(canvas, 0x003049, { width: 90, height: 60 }).addComponent(Align, { right: 20, bottom: 20 });

// Turned, stretched, mirrored, under a turned parent
const tilted = put(canvas, 'tilted', { x: -230, y: 560, angle: 25, scaleX: -1, scaleY: 1.3 });
target(tilted, 0xf77f00, { x: 60, y: 20, angle: 40, width: 60, height: 120, anchorX: 0 });
const faded = target(canvas, 0x2a9d8f, { x: 0, y: 590 }, pictures.arrow);
put(faded, 'ball', { scale: 0.3, color: 0xffffff, opacity: 128, y: -15 }).addComponent(Sprite, { frame: pictures.ball });

// Fills, grey
const kinds = ['horizontal', 'vertical', 'radial'] as const;
kinds.forEach((kind, i) => {
  const node = put(canvas, kind, { x: 110 + i * 80, y: 620, color: 0x8338ec });
  // Each kind shows the same part of the arrow, 0.6 from the start, so the three can be compared
  // side by side.
  node.addComponent(Sprite, { frame: pictures.arrow, fill: { kind, start: 0, range: 0.6 } });
  node.scale = 0.7;
});
const grey = put(canvas, 'grey', { x: 110, y: 540, color: 0xffffff });
grey.addComponent(Sprite, { frame: pictures.ball, grey: true }).node.scale = 0.7;
const bar = put(canvas, 'bar', { x: 270, y: 540, width: 200, height: 30, color: 0xcccccc });
// With a custom size the bar keeps its 200 by 30 instead of the picture's size.
bar.addComponent(Sprite, { sizeMode: 'custom', frame: pictures.brick });
const filled = put(bar, 'filled', { width: 200, height: 30, color: 0x06a77d });
filled.addComponent(Sprite, { sizeMode: 'custom', frame: pictures.brick });
bar.addComponent(ProgressBar, { bar: filled.getComponent(Sprite), progress: 0.7 });

// Texts
text(canvas, '大字号 Big', { fontSize: 70, outline: { color: 0xffffff, width: 6 } }, { y: 440, color: 0xe76f51 });
const wrapped = text(canvas, '这一段话很长，到了边上就会自己换行，一直写到最后。', { overflow: 'wrap', align: 'left' }, { x: -190, y: 320 });
// Gives the text the edge at which it wraps.
wrapped.node.width = 330;
text(canvas, '放不下的字会变小', { overflow: 'shrink', fontSize: 80 }, { x: 190, y: 320, width: 300, height: 60 });

// A list that has been scrolled: its first rows are cut off
const list = put(canvas, 'list', { x: -190, y: 60, width: 300, height: 220 });
list.addComponent(Mask);
const rows = put(list, 'rows');
rows.addComponent(Layout, { kind: 'column', spacing: 10 });
// Four rows of 100 with gaps of 10 make 430 in a list 220 high. Scrolled by 150 at the end of the
// page's code, the list shows 150 to 370: the first row (0 to 100) is gone, and at least part of
// each of the others is in sight. The test counts on just that.
[0x264653, 0x577590, 0x90be6d, 0xf9c74f].forEach((color) => target(rows, color, { width: 280, height: 100 }));
list.addComponent(ScrollView, { content: rows });

// Under an ellipse; and a cover that has been rubbed away in part, with a picture behind it
const window_ = put(canvas, 'window', { x: 70, y: 60, width: 200, height: 200 });
window_.addComponent(Mask, { shape: 'ellipse' });
// As large as the window, so the ellipse cuts off its corners while its middle stays open to taps.
target(window_, 0xb5179e, { width: 200, height: 200 });
const cover = put(canvas, 'cover', { x: 270, y: 60, width: 180, height: 220 });
cover.addComponent(Mask);
put(cover, 'behind', { color: 0x4cc9f0, scale: 3 }).addComponent(Sprite, { frame: pictures.ball });
const rubbed = put(cover, 'rubbed', { width: 180, height: 220 });
/**
 * Inverted, so the target is hidden where something is drawn and shown everywhere else.
 */
const hole = rubbed.addComponent(Mask, { shape: 'drawing', inverted: true });
// 300 overlapping circles make one winding track, up to 50 to either side, with centres from y =
// -90 to about 10. With a radius of 30 it ends near y = 40, so the cover beyond that stays whole.
for (let i = 0; i < 300; i++) hole.drawing.circle(Math.sin(i / 40) * 50, i / 3 - 90, 30);
// Far larger than the cover; the outer mask trims it to 180 by 220.
target(rubbed, 0x7209b7, { width: 400, height: 400 });

// Vector shapes
const { drawing } = put(canvas, 'drawing', { x: -250, y: -140 }).addComponent(Graphics);
Object.assign(drawing, { fill: 0xffc300, stroke: 0x774936, lineWidth: 6 });
drawing.roundRect(-90, -40, 110, 80, 20);
drawing.circle(80, 0, 40);
drawing.polygon([{ x: 140, y: -40 }, { x: 220, y: -40 }, { x: 180, y: 40 }]);

// A row of toggles, a blocker over a target
const row = put(canvas, 'row', { x: 150, y: -140 });
row.addComponent(Layout, { kind: 'row', spacing: 20 });
// One toggle starts switched on and one off, so both looks are on the page.
[true, false].forEach((isOn) => {
  const toggle = put(row, 'toggle', { color: 0xdddddd });
  toggle.addComponent(Sprite, { frame: pictures.brick });
  const mark = put(toggle, 'mark', { color: 0x38b000, scale: 0.7 });
  mark.addComponent(Sprite, { frame: pictures.ball });
  toggle.addComponent(Toggle, { mark, isOn });
});
target(canvas, 0x9d0208, { x: 320, y: -140, width: 70, height: 100 });
// Larger than the target on every side and added after it, so it covers the target fully. It has
// no sprite, so the target's colour can still be seen.
put(canvas, 'blocker', { x: 320, y: -140, width: 100, height: 120 }).addComponent(InputBlocker);

// Writing
const box = put(canvas, 'name', { x: 170, y: -290, width: 340, height: 80, color: 0xffffff });
box.addComponent(Sprite, { sizeMode: 'custom', frame: pictures.brick });
text(box, '', { overflow: 'shrink', align: 'left', fontSize: 44 }, { width: 300, height: 60 });
// When the writing is done, the ear's read puts the text into the same list as the taps.
box.addComponent(EditBox, { placeholder: '你的名字', done: { component: ear, method: 'read' } });

// A figure that waves
const limb = (width: number, height: number, more: object = {}) => ({ width, height, ...more });
/**
 * The attachments "brick" and "ball" are looked up by name in the map of pictures, so they must
 * match its keys. The slots set the order of drawing: body, arm, then head. The wave turns the arm
 * by 50 degrees until 0.4 seconds and back by 0.8, on top of its rest at 20, so it swings between
 * 20 and 70.
 */
const figure = new SkeletonData(
  'figure',
  {
    bones: [
      { name: 'root' },
      { name: 'head', parent: 'root', y: 150 },
      { name: 'arm', parent: 'root', x: 45, y: 70, rotation: 20 },
    ],
    slots: [
      { name: 'body', bone: 'root', attachment: 'brick', color: '3a86ffff' },
      { name: 'arm', bone: 'arm', attachment: 'brick', color: 'ffbe0bff' },
      { name: 'head', bone: 'head', attachment: 'ball', color: 'ffd6a5ff' },
    ],
    skins: [
      {
        name: 'default',
        attachments: {
          body: { brick: limb(90, 180) },
          arm: { brick: limb(120, 30, { x: 60 }) },
          head: { ball: limb(130, 130) },
        },
      },
    ],
    animations: { wave: { bones: { arm: { rotate: [{}, { time: 0.4, angle: 50 }, { time: 0.8 }] } } } },
  },
  new Map(Object.entries(pictures)),
);
const person = put(canvas, 'person', { x: -230, y: -380, width: 200, height: 300 });
person.addComponent(Skeleton, { data: figure, animation: 'wave' });

// The font is loaded before the start, so that the first texts are already drawn and measured with
// it.
document.fonts.add(await new FontFace(font.family, `url(${typeface})`).load());
await start(new WebPage(document.getElementById('game')!));
// The listener on onResize answers later changes; this call fits the scene to the window as it is
// now.
Tools.updateResolution();
// Once the rows have their places
ear.scheduleOnce(() => list.getComponent(ScrollView)!.scrollTo({ x: 0, y: 150 }), 0.1);
