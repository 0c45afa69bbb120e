import { audio } from '../audio/audio';
import { WebOutput } from '../audio/WebOutput';
import type { Vec2 } from '../math';
import { view } from '../platform/view';
import { fingers } from '../touch/fingers';
import { EditBox } from '../widgets/EditBox';
import { Heartbeat } from './Heartbeat';
import { PageKeyboard } from './PageKeyboard';
import { Stage } from './Stage';

/** Runs the game in a page: drawn on a canvas that fills its parent, heard, and played with fingers or a mouse. */
export async function startPage({ canvasParent }: { canvasParent: HTMLElement }): Promise<void> {
  const stage = new Stage();
  await stage.open();
  const fit = () => {
    const { clientWidth, clientHeight } = canvasParent;
    if (clientWidth === 0 || clientHeight === 0) return;
    view.resizeTo(clientWidth, clientHeight);
    stage.resize();
  };
  fit();
  new ResizeObserver(fit).observe(canvasParent);
  canvasParent.append(stage.canvas);
  const keyboard = new PageKeyboard(canvasParent);
  EditBox.keyboard = keyboard;
  listen(stage.canvas, keyboard);
  audio.output = new WebOutput();
  new Heartbeat(() => {
    stage.draw();
    keyboard.follow();
  }).start();
}

function listen(canvas: HTMLCanvasElement, keyboard: PageKeyboard): void {
  const inScene = ({ clientX, clientY }: MouseEvent): Vec2 => {
    const { left, top } = canvas.getBoundingClientRect();
    const { window, visible } = view;
    const scale = visible.width / window.width;
    return { x: (clientX - left - window.width / 2) * scale, y: (window.height / 2 - (clientY - top)) * scale };
  };
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    // The touch is followed wherever it goes, out of the window too.
    canvas.setPointerCapture(event.pointerId);
    fingers.down(event.pointerId, inScene(event));
  });
  canvas.addEventListener('pointermove', (event) => fingers.move(event.pointerId, inScene(event)));
  canvas.addEventListener('pointerup', (event) => {
    fingers.up(event.pointerId, inScene(event));
    keyboard.touchEnds(inScene(event));
  });
  canvas.addEventListener('pointercancel', (event) => fingers.cancel(event.pointerId, inScene(event)));
  canvas.addEventListener('wheel', (event) => fingers.wheel(inScene(event), -event.deltaY), { passive: true });
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // Or the browser clicks like a mouse as well, which takes the keyboard away again. After a drag it never does.
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
}
