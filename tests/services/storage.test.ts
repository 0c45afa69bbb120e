/*
 * Checks that saved values survive on each kind of platform. A test picks a platform by stubbing
 * its global, localStorage, wx or qg, with a Device, and then loads Tools afresh. Handing the same
 * Device to start() again plays a restart: the modules forget, the device does not. The flags of
 * the Device make writing or reading fail on demand.
 */
import { afterEach, expect, test, vi } from 'vitest';

// Platforms are told apart by their globals, so one left over would change the next test's
// platform.
afterEach(() => vi.unstubAllGlobals());

/** A device that keeps nothing once it is full, and tells nothing while it is locked. */
class Device {
  isFull = false;
  isLocked = false;
  /**
   * Values stay as they were handed over; nothing here turns them into text as a real localStorage
   * would.
   */
  readonly values = new Map<string, unknown>();

  getItem = (key: string) => this.read(key) ?? null;
  /**
   * Differs from getItem only in what it gives for a missing key.
   */
  getStorageSync = (key: string) => this.read(key) ?? '';
  getSystemInfoSync = () => ({});
  private read(key: string): unknown {
    if (this.isLocked) throw new Error('locked');
    return this.values.get(key);
  }
  setItem = (key: string, value: unknown) => {
    if (this.isFull) throw new Error('full');
    this.values.set(key, value);
  };
  /**
   * Fields are set from top to bottom, so this has to stand below setItem.
   */
  setStorageSync = this.setItem;
}

/** OPPO and vivo ask for one object. */
const quickGame = (device: Device) => ({
  // Passes the calls on to the device, so its flags and values count here too.
  getSystemInfoSync: () => ({}),
  getStorageSync: ({ key }: { key: string }) => device.getStorageSync(key),
  setStorageSync: ({ key, value }: { key: string; value: string }) => device.setStorageSync(key, value),
});

/** The storage of a page, which keeps texts, or of a mini-game host. */
async function start(kind: 'page' | 'host' | 'quick game', device = new Device()) {
  // Makes the import below run the module again. Otherwise a second start would still see values
  // kept in memory by the first.
  vi.resetModules();
  vi.spyOn(console, 'error').mockReturnValue();
  if (kind === 'quick game') vi.stubGlobal('qg', quickGame(device));
  else vi.stubGlobal(kind === 'page' ? 'localStorage' : 'wx', device);
  const { Tools } = await import('#script/common/Tools');
  Tools.storageKey = 'Velmora_v1.0.0';
  return { Tools, device };
}

// Page and host differ in three ways: a page gives booleans back as texts, cuts 2.5 to 2 and keeps
// an empty list, which a host reports as null.
test.each<[written: unknown, page: unknown, host: unknown, isJson?: boolean]>([
  [true, 'true', true],
  [false, 'false', false],
  ['false', 'false', 'false'],
  [0, 0, 0],
  [1_772_500_000_000, 1_772_500_000_000, 1_772_500_000_000],
  [2.5, 2, 2.5],
  [null, null, null],
  ['', null, null],
  [[3, 4], [3, 4], [3, 4], true],
  [[], [], null, true],
])('%j comes back as %j from a page and as %j from a host', async (written, page, host, isJson) => {
  for (const [kind, expected] of [['page', page], ['host', host]] as const) {
    const { Tools, device } = await start(kind);
    // Asked before anything is written, so a missing key is covered for each row as well.
    expect(Tools.getStorage('key', isJson)).toBeNull();
    Tools.setStorage('key', written, isJson);
    expect([...device.values.keys()]).toEqual(['Velmora_v1.0.0key']);
    expect(Tools.getStorage('key', isJson)).toEqual(expected);
  }
});

test.each(['page', 'host'] as const)('a device that is full or locked (%s) loses nothing before the run ends', async (kind) => {
  const { Tools, device } = await start(kind);
  Tools.setStorage('coins', 1);
  device.isFull = true;
  Tools.setStorage('coins', 2);
  // The device still holds 1 here, so the 2 can only come from memory.
  expect(Tools.getStorage('coins')).toBe(2);
  device.isFull = false;
  Tools.setStorage('coins', 3);
  device.isLocked = true;
  expect(Tools.getStorage('coins')).toBe(3);
  device.isLocked = false;
  // A fresh start has no memory to fall back on: this 3 was written once there was room again.
  expect((await start(kind, device)).Tools.getStorage('coins')).toBe(3);
});

test.each(['ks', 'qq'])('on an app that also offers WeChat\'s calls (%s) WeChat\'s storage comes first; what the app itself has is still read', async (app) => {
  const former = new Device();
  former.values.set('Velmora_v1.0.0pass15_1', true).set('Velmora_v1.0.0signData', [1, 2]);
  vi.stubGlobal(app, former);
  const { Tools, device } = await start('host');
  expect([Tools.getStorage('pass15_1'), Tools.getStorage('signData', true)]).toEqual([true, [1, 2]]);
  Tools.setStorage('signData', [], true);
  Tools.setStorage('coins', 0);
  // The emptied signData reads as null and not as the former [1, 2], so a value in WeChat's
  // storage hides the older one. Both writes went there, and the former storage keeps its two
  // entries.
  expect([Tools.getStorage('signData', true), Tools.getStorage('coins'), device.values.size, former.values.size]).toEqual([null, 0, 2, 2]);
});

test('a stored text that is no JSON counts as missing', async () => {
  const { Tools } = await start('page');
  // Written without the JSON flag, so the broken text is stored as it is.
  Tools.setStorage('list', '[1,');
  expect(Tools.getStorage('list', true)).toBeNull();
});

test.each(['host', 'quick game'] as const)('"sound off" survives a restart on a %s', async (kind) => {
  const { device } = await start(kind);
  const { AudioManager } = await import('#script/manager/AudioManager');
  AudioManager.setAudioStorage(false);
  const { Tools } = await start(kind, device);
  // Imported again after the restart, as the first AudioManager still knows its setting. Music was
  // never switched off and stays on; the stored sound setting is 0.
  const { AudioManager: later } = await import('#script/manager/AudioManager');
  later.initStorage();
  expect([later.isPlayAudio, later.isPlayBG, Tools.getStorage('isPlayAudio')]).toEqual([false, true, 0]);
});
