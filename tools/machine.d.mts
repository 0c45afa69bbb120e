export const root: string;
export function run(command: string, args: readonly string[], env?: Record<string, string>): void;
export function installPackages(): void;
export function findBrowser(): string | null;
export function needBrowser(): string;
