import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { root } from '../machine.mjs';

const page = readFileSync(join(root, 'index.html'), 'utf8');

/** What the page calls itself. */
export const title = /<title>(.*)<\/title>/.exec(page)![1]!;

export const { version } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')) as { version: string };

/** The page's icon, as hosts show it among their games. */
export async function paintIcon(): Promise<Buffer> {
  const svg = decodeURIComponent(/data:image\/svg\+xml,([^"]+)/.exec(page)![1]!);
  return (await renderAsync(svg, { fitTo: { mode: 'width', value: 192 } })).asPng();
}
