import { beforeEach, expect, it } from 'vitest';
import { bundles, files, instantiate, JsonAsset, loop, Prefab, Sprite, SpriteFrame } from '#engine';
import type { BundleIndex, BundleList, PictureEntry } from '../../src/engine/assets/BundleIndex';

const picture: PictureEntry = { type: 'picture', sheet: 0, region: [1, 1, 30, 20], size: [20, 14] };
const sheets = [{ file: 'sheet.webp', width: 64, height: 64 }];
const indexes: Record<string, BundleIndex> = {
  resources: { name: 'resources', assets: { 'texture/背景?': picture }, sheets },
  'bundle-1': {
    name: '第一关',
    assets: {
      LvJson: { type: 'json', json: { title: '开门' } },
      cat: picture,
      huaPre: {
        type: 'prefab',
        root: {
          name: 'root',
          components: [{ type: 'Sprite', fields: { frame: { $asset: 'cat' } } }],
          children: [
            { name: 'bg', components: [{ type: 'Sprite', fields: { frame: { $asset: 'resources:texture/背景?' } } }] },
          ],
        },
        assets: ['cat', 'resources:texture/背景?'],
      },
    },
    sheets,
  },
};

/**
 * Maps the name a game asks for to a folder: `load('第一关')` therefore has to ask for
 * `assets/bundle-1/index.json`.
 */
const list: BundleList = {
  folders: { resources: 'resources', 第一关: 'bundle-1' },
  font: { file: 'font.woff2', measures: { ascent: 0.9, descent: 0.1, width: 1, widths: {} } },
};

let requests: string[];
let broken: string | null;

/**
 * The address is noted before the failure, so a failed request counts too. Being async, it turns
 * the throw into a rejected promise. `broken` matches any part of an address: 'sheet' hits the
 * pictures but leaves the index files alone.
 */
async function answer<T>(address: string, content: T): Promise<T> {
  requests.push(address);
  if (broken && address.includes(broken)) throw new Error(`${address} is broken`);
  return content;
}

files.source = {
  json: (address) => {
    if (address.endsWith('bundles.json')) return answer(address, list);
    // The folder is the last part but one: `assets/bundle-1/index.json` splits into three parts,
    // and `at(-2)` gives `bundle-1`. Counting from the end makes a full web address work as well.
    return answer(address, indexes[address.split('/').at(-2)!]);
  },
  image: (address) => answer(address, async () => null),
};

/** Plays on until the promise has settled; returns the number of steps with the outcome. */
async function stepsUntil<T>(work: Promise<T>): Promise<{ steps: number; value?: T; error?: Error }> {
  let outcome: { value?: T; error?: Error } | null = null;
  // Both handlers are passed in one call, so a rejection becomes an outcome to look at and is
  // never reported as unhandled.
  work.then(
    (value) => (outcome = { value }),
    (error: Error) => (outcome = { error }),
  );
  for (let steps = 1; ; steps++) {
    // The step comes before the look at the outcome, so even a promise that has long settled
    // counts as one step. A promise still open after the eleventh step ends the test with an
    // error.
    await loop.step();
    if (outcome) return { steps, ...(outcome as object) };
    if (steps > 10) throw new Error('It never ends');
  }
}
/**
 * Drops the error: a load that fails gives undefined here, so tests that expect a failure use
 * `stepsUntil` instead.
 */
const loaded = async <T>(work: Promise<T>): Promise<T> => (await stepsUntil(work)).value!;

beforeEach(async () => {
  requests = [];
  // Has to be cleared before the boot, whose own requests would otherwise fail on what the last
  // test broke.
  broken = null;
  await bundles.boot();
  bundles.get('第一关')?.release();
  // Emptied a second time so that the lists compared below leave out what the boot asked for.
  requests = [];
});

it('shares overlapping loads, and a cached one takes as long as a cold one', async () => {
  const [a, b] = [bundles.load('第一关'), bundles.load('第一关')];
  const cold = await stepsUntil(Promise.all([a, b]));
  expect(cold.value![0]).toBe(cold.value![1]);
  const bundle = cold.value![0]!;
  const cached = await stepsUntil(bundles.load('第一关'));
  // Equal step counts mean that game code cannot come to depend on whether a bundle was already
  // there.
  expect(cached).toEqual({ steps: cold.steps, value: bundle });

  const pictures = await loaded(Promise.all([bundle.load('cat', SpriteFrame), bundle.load('cat', SpriteFrame)]));
  expect(pictures[0]).toBe(pictures[1]);
  expect([pictures[0].width, pictures[0].height]).toEqual([20, 14]);
  // Three loads of the bundle and two of the picture come down to one request for the index and
  // one for the sheet.
  expect(requests).toEqual(['assets/bundle-1/index.json', 'assets/bundle-1/sheet.webp']);
});

it('hands out a prefab with its pictures, those of other bundles included', async () => {
  const bundle = await loaded(bundles.load('第一关'));
  const root = instantiate(await loaded(bundle.load('huaPre', Prefab)));
  expect(root.getComponent(Sprite)!.frame!.name).toBe('cat');
  // `toBe` asks for the very same frame object: the prefab must take it from the other bundle's
  // own store, not build a second one.
  expect(root.child('bg')!.getComponent(Sprite)!.frame).toBe(
    await loaded(bundles.resources.load('texture/背景?', SpriteFrame)),
  );
});

it('rejects what fails and tries again the next time', async () => {
  broken = 'bundle-1/index';
  expect((await stepsUntil(bundles.load('第一关'))).error!.message).toContain('broken');
  // A failed load must leave nothing registered, or the next attempt would get the failure back
  // instead of asking again.
  expect(bundles.get('第一关')).toBeNull();
  // The index address does not contain 'sheet', so the bundle itself loads now and only its
  // pictures fail.
  broken = 'sheet';
  const bundle = await loaded(bundles.load('第一关'));
  expect((await stepsUntil(bundle.load('huaPre', Prefab))).error).toBeDefined();
  broken = null;
  expect(await loaded(bundle.load('huaPre', Prefab))).toBeInstanceOf(Prefab);

  // Three different mistakes: an unknown asset, an asset of another type, and an unknown bundle.
  // The message has to name the culprit in each case.
  expect((await stepsUntil(bundle.load('dog', SpriteFrame))).error!.message).toContain('"dog"');
  expect((await stepsUntil(bundle.load('LvJson', SpriteFrame))).error!.message).toContain('LvJson');
  expect((await stepsUntil(bundles.load('第二关'))).error!.message).toContain('第二关');
});

it('is released whole, while what still shows its pictures goes on', async () => {
  const bundle = await loaded(bundles.load('第一关'));
  const cat = await loaded(bundle.load('cat', SpriteFrame));
  bundle.release();
  expect(bundles.get('第一关')).toBeNull();
  // The frame still holds its sheet after the release, so a node that shows it can go on drawing.
  expect(cat.sheet.width).toBe(64);

  const again = await loaded(bundles.load('第一关'));
  expect(again).not.toBe(bundle);
  // A fresh load must build a new sheet; getting the old one back would mean that the release had
  // kept it cached.
  expect((await loaded(again.load('cat', SpriteFrame))).sheet).not.toBe(cat.sheet);
});

it('comes from an address of its own, under its plain name', async () => {
  const bundle = await loaded(bundles.load('https://levels.example/h5/levelBundle/bundle-1'));
  expect(bundle.name).toBe('第一关');
  expect((await loaded(bundle.load('LvJson', JsonAsset))).json).toEqual({ title: '开门' });
  // The bundle is registered under the name in its index, not under the address it was loaded
  // from. That is also how `beforeEach` finds it to release it.
  expect(bundles.get('第一关')).toBe(bundle);
  expect(requests).toEqual(['https://levels.example/h5/levelBundle/bundle-1/index.json']);
});
