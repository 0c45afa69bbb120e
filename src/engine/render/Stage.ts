import { Container, WebGLRenderer } from 'pixi.js';
import { view } from '../platform/view';
import { scene } from '../scene/scene';
import { Label } from '../widgets/Label';
import { NodeView } from './NodeView';
import { sharpness } from './sharpness';

/** Sharper than this nobody sees it, and phones get warm. */
const MOST_PIXELS = 2;

/** Draws the scene on a canvas that fills the window. */
export class Stage {
  private readonly renderer = new WebGLRenderer<HTMLCanvasElement>();
  private readonly root = new Container();
  private readonly top = new NodeView(scene);

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas;
  }

  async open(): Promise<void> {
    await this.renderer.init({
      autoDensity: true,
      // Pixels as fine as a phone's need no smoothing.
      antialias: devicePixelRatio < 2,
      backgroundAlpha: 0,
      // The engine imports the parts of Pixi that it needs.
      manageImports: false,
    });
  }

  draw(): void {
    this.sharpen();
    this.top.update();
    if (!this.top.object.parent) this.root.addChild(this.top.object);
    this.show();
  }

  /** Follows the window. */
  resize(): void {
    const { width, height } = view.window;
    this.renderer.resize(width, height, Math.min(devicePixelRatio, MOST_PIXELS));
    // The canvas is empty now, and the next step may take a moment.
    this.show();
  }

  /** Texts are painted as sharp as the screen is. */
  private sharpen(): void {
    const pixelsPerUnit = (view.window.width / view.visible.width) * this.renderer.resolution;
    if (pixelsPerUnit === sharpness.pixelsPerUnit) return;
    sharpness.pixelsPerUnit = pixelsPerUnit;
    for (const label of scene.findComponents(Label)) label.node.redraw();
  }

  private show(): void {
    const { window, visible } = view;
    this.root.position.set(window.width / 2, window.height / 2);
    this.root.scale.set(window.width / visible.width);
    this.renderer.render(this.root);
  }
}
