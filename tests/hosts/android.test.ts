/*
 * Bundles the ad manager into one minified script and runs it in a bare context, where the test
 * calls it by its global name as a native app would. This shows that the names survive minifying.
 */
import { createContext, runInContext } from 'node:vm';
import { build, type Rolldown } from 'vite';
import { expect, test, vi } from 'vitest';

test('the Android app ends a video through the global facade of a minified build', async () => {
  vi.stubEnv('VITE_ANDROID_CLASS', 'app/Videos');
  vi.stubEnv('VITE_ANDROID_VIDEO', 'play');
  const [bundle] = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: true,
      lib: { entry: 'src/script/ads/AdManager.ts', formats: ['iife'], name: 'game' },
    },
  })) as Rolldown.RolldownOutput[];

  const callStaticMethod = vi.fn();
  const outcome: string[] = [];
  // A new context has no timers or console of its own. The outcome array is shared, so pushes made
  // inside are seen here.
  const page = createContext({ androidBridge: { callStaticMethod }, console: { log: () => {} }, setImmediate, outcome });
  runInContext(bundle!.output[0].code, page);
  const call = (script: string) => runInContext(script, page);

  call('AdManager.initAds()');
  call('AdManager.showVideoAd(() => outcome.push("reward"), () => outcome.push("failure"))');
  expect(callStaticMethod).toHaveBeenCalledExactlyOnceWith('app/Videos', 'play', '()V');
  // Of four endings for one video only the first counts.
  call('AdManager.finishVideo(), AdManager.finishVideo(), AdManager.errorVideo(), AdManager.finishGameVideoAds()');
  expect(outcome).toEqual(['reward']);
});
