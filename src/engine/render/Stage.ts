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
  /** As it was when the canvas was made to fit. */
  private window: typeof view.window | null = null;

  async open(canvas: HTMLCanvasElement): Promise<void> {
    await this.renderer.init({
      canvas,
      autoDensity: true,
      // Pixels as fine as a phone's need no smoothing.
      antialias: view.window.density < 2,
      backgroundAlpha: 0,
      // Levels come and go: what nobody has seen for a while makes room.
      gcMaxUnusedTime: 20_000,
      gcFrequency: 5_000,
      // The engine imports the parts of Pixi that it needs.
      manageImports: false,
    });
  }

  draw(): void {
    // A shader that is first used while the graphics chip is taken away would draw nothing ever after.
    if (this.renderer.context.isLost) return;
    this.fit();
    this.sharpen();
    this.top.update();
    const { window, visible } = view;
    const scale = window.width / visible.width;
    const transform = new Matrix(scale, 0, 0, scale, window.width / 2, window.height / 2);
    this.renderer.render({ container: this.top.object, transform });
  }

  private fit(): void {
    if (view.window === this.window) return;
    this.window = view.window;
    const { width, height, density } = this.window;
    this.renderer.resize(width, height, Math.min(density, MOST_PIXELS));
  }

  /** Texts are painted as sharp as the screen is. */
  private sharpen(): void {
    const pixelsPerUnit = (view.window.width / view.visible.width) * this.renderer.resolution;
    if (pixelsPerUnit === sharpness.pixelsPerUnit) return;
    sharpness.pixelsPerUnit = pixelsPerUnit;
    for (const label of scene.findComponents(Label)) label.node.redraw();
  }
}
