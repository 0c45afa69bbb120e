/*
 * Types what TypeScript code takes from `machine.mjs`; `root` ends with a separator.
 */
import type { Browser } from 'playwright-core';

export const root: string;
export function openBrowser(): Promise<Browser>;
