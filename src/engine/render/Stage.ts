import { Matrix, WebGLRenderer } from 'pixi.js';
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
      // Levels come and go: what nobody has seen for a while makes room.
      gcMaxUnusedTime: 20_000,
      gcFrequency: 5_000,
      // The engine imports the parts of Pixi that it needs.
      manageImports: false,
    });
  }

  draw(): void {
    this.sharpen();
    this.top.update();
    this.show();
  }

  /** Follows the window. */
  resize(): void {
    const { width, height } = view.window;
    this.renderer.resize(width, height, Math.min(devicePixelRatio, MOST_PIXELS));
    // The canvas is empty now, and the next step may take a moment.
    if (this.top.object) this.show();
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
    const scale = window.width / visible.width;
    const transform = new Matrix(scale, 0, 0, scale, window.width / 2, window.height / 2);
    this.renderer.render({ container: this.top.object, transform });
  }
}
