import { fingers } from '../../touch/fingers';
import { EditBox } from '../../widgets/EditBox';
import type { Platform } from '../Platform';
import { view } from '../view';
import { pageFiles } from './pageFiles';
import { PageKeyboard } from './PageKeyboard';
import { PageSound } from './PageSound';

/** A web page, one of whose elements the game fills. It is played with fingers or a mouse. */
export class WebPage implements Platform {
  readonly canvas = document.createElement('canvas');
  readonly files = pageFiles;
  readonly sound = new PageSound();
  private readonly keyboard: PageKeyboard;

  constructor(place: HTMLElement) {
    const fit = () => {
      const { clientWidth, clientHeight } = place;
      if (clientWidth > 0 && clientHeight > 0) view.resizeTo(clientWidth, clientHeight, devicePixelRatio);
    };
    fit();
    new ResizeObserver(fit).observe(place);
    place.append(this.canvas);
    this.keyboard = new PageKeyboard(place);
    EditBox.keyboard = this.keyboard;
    this.listen();
  }

  nextFrame(callback: (milliseconds: number) => void): void {
    requestAnimationFrame((time) => {
      callback(time);
      this.keyboard.follow();
    });
  }

  private listen(): void {
    const { canvas, keyboard } = this;
    const placeOf = ({ clientX, clientY }: MouseEvent) => {
      const { left, top } = canvas.getBoundingClientRect();
      return view.toScene(clientX - left, clientY - top);
    };
    canvas.addEventListener('pointerdown', (event) => {
      if (event.button !== 0) return;
      // The touch is followed wherever it goes, out of the window too.
      canvas.setPointerCapture(event.pointerId);
      fingers.down(event.pointerId, placeOf(event));
    });
    canvas.addEventListener('pointermove', (event) => fingers.move(event.pointerId, placeOf(event)));
    canvas.addEventListener('pointerup', (event) => {
      fingers.up(event.pointerId, placeOf(event));
      keyboard.touchEnds(placeOf(event));
    });
    canvas.addEventListener('pointercancel', (event) => fingers.cancel(event.pointerId, placeOf(event)));
    canvas.addEventListener('wheel', (event) => fingers.wheel(placeOf(event), -event.deltaY), { passive: true });
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
    // Or the browser clicks like a mouse as well, which takes the keyboard away again. After a drag it never does.
    canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  }
}
