/*
 * Turns failures into texts: `describe` does so for one thrown error, while `faultsOf` runs its
 * checks over the records of all bundles and puts the sheet before each finding. It needs the full
 * list, since an asset that one bundle wants may lie in another.
 */
import type { Built } from './buildBundle';
import { missingFrom } from './font';

export interface Found extends Built {
  /** Where its sheet lies. */
  sheet: string;
}

/** With the places in the sheets where it happened. */
export function describe(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  // Keeps stack lines in content/ but outside content/build/, so the build's own frames don't
  // crowd out the sheet's.
  const places = (error.stack ?? '').split('\n').filter((line) => /content\/(?!build\/).*:\d+:\d+/.test(line));
  return [error.message, ...places.slice(0, 3)].join('\n');
}

/** What only shows when all bundles are there. */
export function faultsOf(bundles: readonly Found[], fontFile: string): string[] {
  return [...missingAnswers(bundles), ...missingAssets(bundles), ...sharedNames(bundles), ...missingSigns(bundles, fontFile)];
}

function missingAnswers(bundles: readonly Found[]): string[] {
  return bundles.flatMap(({ sheet, answerFault }) => (answerFault ? [`${sheet}: ${answerFault}`] : []));
}

/** Paths that name assets which no bundle has. */
function missingAssets(bundles: readonly Found[]): string[] {
  // Keys are bundle:path. In bundle "menu", a wanted "coin" is found as "menu:coin", and
  // "shared:coin" as it stands.
  const all = new Set(bundles.flatMap(({ name, paths }) => paths.map((path) => `${name}:${path}`)));
  return bundles.flatMap(({ sheet, name, wanted }) =>
    wanted
      .filter(([path]) => !all.has(`${name}:${path}`) && !all.has(path))
      .map(([path, where]) => `${sheet}: ${where}: there is no asset "${path}"`),
  );
}

function sharedNames(bundles: readonly Found[]): string[] {
  return bundles.flatMap(({ sheet, name }, i) => {
    // Only earlier bundles are searched, so two that share a name give one fault, at the later.
    const twin = bundles.slice(0, i).find((other) => other.name === name);
    return twin ? [`${sheet}: ${twin.sheet} exports the bundle "${name}" too`] : [];
  });
}

/** Texts that would show boxes. */
function missingSigns(bundles: readonly Found[], fontFile: string): string[] {
  const missing = missingFrom(fontFile);
  return bundles.flatMap(({ sheet, shown }) => {
    const signs = missing(shown);
    return signs.length > 0 ? [`${sheet}: the typeface has no ${signs.map((sign) => `"${sign}"`).join(', ')}`] : [];
  });
}
