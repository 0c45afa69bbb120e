import type { Vec2 } from '../../math';
import { nodeAt } from '../../touch/fingers';
import { colorText } from '../../widgets/colorText';
import { EditBox, type Keyboard } from '../../widgets/EditBox';
import { font } from '../../widgets/font';
import { Label } from '../../widgets/Label';
import { view } from '../view';

/** The page's own text field lies over the box that the player writes in. */
export class PageKeyboard implements Keyboard {
  private readonly field = document.createElement('input');
  private box: EditBox | null = null;
  private label: Label | null = null;

  constructor(page: HTMLElement) {
    const { field } = this;
    Object.assign(field.style, {
      position: 'absolute',
      boxSizing: 'border-box',
      margin: '0',
      padding: '0',
      border: 'none',
      outline: 'none',
      background: 'none',
    });
    this.hide();
    page.append(field);
    field.addEventListener('input', (event) => {
      // Chinese is put together from letters that nobody wants to see yet.
      if (!(event as InputEvent).isComposing) this.box?.write(field.value);
    });
    field.addEventListener('compositionend', () => this.box?.write(field.value));
    field.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' || event.isComposing) return;
      const { box } = this;
      field.blur();
      if (box?.isValid) box.finish();
    });
    field.addEventListener('blur', () => this.close());
  }

  /** Phones bring up their keyboard during the touch itself only, and the game hears of it a step later. */
  touchEnds(place: Vec2): void {
    if (nodeAt(place)?.getComponent(EditBox)) this.field.focus();
  }

  open(box: EditBox): void {
    const { field } = this;
    if (this.box) this.close();
    this.box = box;
    this.label = box.node.findComponent(Label);
    if (this.label) this.label.enabled = false;
    field.value = box.text;
    field.maxLength = box.maxLength;
    field.placeholder = box.placeholder;
    field.focus();
  }

  /** Keeps the field over its box. Called for every frame. */
  follow(): void {
    const { box, label, field } = this;
    if (!box?.isValid || !box.node.shown) {
      if (document.activeElement === field) field.blur();
      return;
    }
    const scale = view.window.width / view.visible.width;
    // A label that is as large as its text leaves no room to write on.
    const place = label && label.overflow !== 'none' ? label.node : box.node;
    const { x, y, width, height } = place.worldBox;
    const fontSize = (label?.shownFontSize ?? height / 2) * Math.abs(place.worldScale.y) * scale;
    Object.assign(field.style, {
      left: `${view.window.width / 2 + x * scale}px`,
      top: `${view.window.height / 2 - (y + height) * scale}px`,
      width: `${width * scale}px`,
      height: `${height * scale}px`,
      font: `${fontSize}px ${font.family}, sans-serif`,
      textAlign: label?.align === 'centre' ? 'center' : (label?.align ?? 'left'),
      color: colorText(label?.node.color ?? 0),
      opacity: '1',
      pointerEvents: 'auto',
    });
  }

  private close(): void {
    const { label } = this;
    this.box = null;
    this.label = null;
    this.hide();
    if (label) label.enabled = true;
  }

  /** It stays in the page: only what is there can take the focus. */
  private hide(): void {
    Object.assign(this.field.style, { opacity: '0', pointerEvents: 'none' });
  }
}
