import type { Size, Vec2 } from '../math';

let fittedBy: 'width' | 'height' = 'height';

/** How much of the scene the window shows. The scene's origin is always in its middle. */
export const view = {
  /** What screens are laid out for, in design units. */
  design: { width: 750, height: 1600 } as Size,
  /** What the window shows, in design units. */
  visible: { width: 750, height: 1600 } as Size,
  /** In the platform's own pixels, each of which takes `density` of the screen's. */
  window: { width: 750, height: 1600, density: 1 },
  onResize: new Set<() => void>(),

  /** Makes the design's width, or its height, fill the window's. */
  fit(by: 'width' | 'height'): void {
    fittedBy = by;
    const { design, window } = view;
    const scale = window[by] / design[by];
    view.visible = { width: window.width / scale, height: window.height / scale };
    for (const listener of [...view.onResize]) listener();
  },

  /** The window has a new size. */
  resizeTo(width: number, height: number, density = 1): void {
    view.window = { width, height, density };
    view.fit(fittedBy);
  },

  /** From a place in the window, counted from its top left corner, to the scene's. */
  toScene(x: number, y: number): Vec2 {
    const { window, visible } = view;
    const scale = visible.width / window.width;
    return { x: (x - window.width / 2) * scale, y: (window.height / 2 - y) * scale };
  },
};
