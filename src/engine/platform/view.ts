import type { Size } from '../math';

let fittedBy: 'width' | 'height' = 'height';

/** How much of the scene the window shows. The scene's origin is always in its middle. */
export const view = {
  /** What screens are laid out for, in design units. */
  design: { width: 750, height: 1600 } as Size,
  /** What the window shows, in design units. */
  visible: { width: 750, height: 1600 } as Size,
  /** In the page's own pixels. */
  window: { width: 750, height: 1600 } as Size,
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
  resizeTo(width: number, height: number): void {
    view.window = { width, height };
    view.fit(fittedBy);
  },
};
