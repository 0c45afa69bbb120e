/*
 * Types `handOut` for TypeScript callers; its `build` is a function, asked anew when a bundle is
 * requested, and may give null.
 */
import type { Plugin } from 'vite';

export function handOut(build: () => { want(level: string): Promise<void> } | null): Plugin;
