import type { BundleSource } from '../kit/bundle';
import type { Contents } from './Contents';

/** Pictures of a level's answer: few players ask for it, and look at it for some seconds. */
export const isAnswer = (path: string) => /^answer\d*$/.test(path);

/** The paths of the pictures that are drawn on a sheet together. */
export function spreadPictures(contents: Contents, how: BundleSource['sheets'] = 'together'): string[][] {
  const all = Object.keys(contents.pictures);
  if (how === 'by prefab') return byPrefab(contents, all);
  if (how === 'together') return [all.filter((path) => !isAnswer(path)), ...all.filter(isAnswer).map((path) => [path])];
  const most = how;
  return Array.from({ length: Math.ceil(all.length / most) }, (_, i) => all.slice(i * most, (i + 1) * most));
}

/** So a screen costs one file of its own and one that the others need too. What only code asks for lies by folders. */
function byPrefab({ entries }: Contents, pictures: readonly string[]): string[][] {
  const users = new Map<string, string[]>();
  const use = (path: string, user: string) => {
    const entry = entries[path];
    if (entry?.type === 'prefab') for (const asset of entry.assets) use(asset, user);
    else if (entry?.type === 'skeleton' || entry?.type === 'clip') {
      for (const picture of Object.values(entry.pictures)) use(picture, user);
    } else users.set(path, [...new Set(users.get(path)).add(user)]);
  };
  // A prefab without a path of its own comes with the one that holds it.
  const prefabs = Object.keys(entries).filter((path) => entries[path]!.type === 'prefab' && !path.startsWith('~'));
  for (const path of prefabs) use(path, path);

  const groups = new Map<string, string[]>();
  for (const picture of pictures) {
    const [user = picture.slice(0, picture.lastIndexOf('/')), ...others] = users.get(picture) ?? [];
    const group = others.length > 0 ? '' : user;
    groups.set(group, [...(groups.get(group) ?? []), picture]);
  }
  return [...groups.values()];
}
