/** How many pixels of the screen a design unit takes, for what is painted here. */
export const sharpness = { pixelsPerUnit: 1 };
