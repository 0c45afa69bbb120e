import 'pixi.js/unsafe-eval';
import { DOMAdapter, GlContextSystem, type Adapter } from 'pixi.js';

interface Canvases {
  createCanvas(): HTMLCanvasElement;
  createImage(): HTMLImageElement;
}

/** Lets Pixi draw where there is no page, and where code must not be made from text. */
export function drawWithoutPage(host: Canvases): void {
  // Few hosts offer more.
  GlContextSystem.defaultOptions.preferWebGLVersion = 1;
  const nothing = () => null;
  const absent = () => {
    throw new Error('There is no page');
  };
  DOMAdapter.set({
    createCanvas: () => listening(host.createCanvas()),
    createImage: () => host.createImage(),
    getCanvasRenderingContext2D: () => ({ prototype: {} }),
    // Pixi asks whether its context is one of these, and they are all of one kind.
    getWebGLRenderingContext: () => ({ [Symbol.hasInstance]: () => true }),
    getNavigator: () => ({ userAgent: '', gpu: null }),
    getBaseUrl: () => '',
    getFontFaceSet: nothing,
    fetch: absent,
    parseXML: absent,
  } as unknown as Adapter);
}

/** A host's canvas tells nothing of itself, and Pixi wants to hear it. */
export function listening(canvas: HTMLCanvasElement): HTMLCanvasElement {
  canvas.addEventListener ??= () => undefined;
  canvas.removeEventListener ??= () => undefined;
  return canvas;
}
