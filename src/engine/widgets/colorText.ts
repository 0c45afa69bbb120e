/** A colour as styles and canvases take it. */
export function colorText(color: number): string {
  return `#${color.toString(16).padStart(6, '0')}`;
}
