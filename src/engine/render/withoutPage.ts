import 'pixi.js/unsafe-eval';
import { DOMAdapter, GlContextSystem, type Adapter } from 'pixi.js';

interface Canvases {
  createCanvas(): HTMLCanvasElement;
}

/** Lets Pixi draw where there is no page, and where code must not be made from text. */
export function drawWithoutPage({ createCanvas }: Canvases): void {
  // Few hosts offer more.
  GlContextSystem.defaultOptions.preferWebGLVersion = 1;
  const absent = () => {
    throw new Error('There is no page');
  };
  DOMAdapter.set({
    createCanvas,
    createImage: absent,
    getCanvasRenderingContext2D: () => ({ prototype: {} }),
    // Pixi asks whether its context is one of these, and they are all of one kind.
    getWebGLRenderingContext: () => ({ [Symbol.hasInstance]: () => true }),
    getNavigator: () => ({ userAgent: '', gpu: null }),
    getBaseUrl: () => '',
    getFontFaceSet: () => null,
    fetch: absent,
    parseXML: absent,
  } as unknown as Adapter);
}
