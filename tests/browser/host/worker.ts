// A mini-game host without a page: a worker that loses all names but those of the language and of one host.
import type { Road } from '../../../content/kit/level';
import { Player, type Engine } from '../../../content/play/Player';
import { FakeByteDance } from '../../hosts/fakes/FakeByteDance';
import type { FakeHost } from '../../hosts/fakes/FakeHost';
import { FakeKuaishou } from '../../hosts/fakes/FakeKuaishou';
import { FakeQq } from '../../hosts/fakes/FakeQq';
import { FakeQuickGame } from '../../hosts/fakes/FakeQuickGame';
import { FakeWeChat } from '../../hosts/fakes/FakeWeChat';
import { FakeDevice, type Phone } from './FakeDevice';

const HOSTS: Record<string, [scope: string, create: () => FakeHost]> = {
  wechatgame: ['wx', () => new FakeWeChat()],
  qqgame: ['qq', () => new FakeQq()],
  bytedance: ['tt', () => new FakeByteDance()],
  ksgame: ['ks', () => new FakeKuaishou()],
  oppomini: ['qg', () => new FakeQuickGame('OPPO')],
  vivomini: ['qg', () => new FakeQuickGame('vivo')],
};

/** An old engine's: even some of the language's own are missing. */
const NAMES = new Set(
  `Object Function Array Number parseFloat parseInt isNaN isFinite Infinity NaN undefined Boolean String Symbol Date Promise
  RegExp Error EvalError RangeError ReferenceError SyntaxError TypeError URIError JSON Math Map Set WeakMap WeakSet Reflect
  ArrayBuffer DataView Int8Array Uint8Array Uint8ClampedArray Int16Array Uint16Array Int32Array Uint32Array Float32Array
  Float64Array encodeURI encodeURIComponent decodeURI decodeURIComponent eval globalThis console
  setTimeout clearTimeout setInterval clearInterval requestAnimationFrame cancelAnimationFrame`.split(/\s+/),
);
const YOUNG: [target: object, names: string[]][] = [
  [Array.prototype, ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with']],
  [String.prototype, ['at', 'matchAll', 'replaceAll']],
  [Object, ['hasOwn', 'groupBy']],
  [Promise, ['allSettled', 'any']],
];

/** The clock runs fast here, so the game makes as many steps to a frame as it can. */
function hurry(): void {
  const now = Date.now;
  const start = now();
  Date.now = () => start + (now() - start) * 4;
}

function remove(target: object, isGone: (name: string) => boolean): void {
  for (const name of Object.getOwnPropertyNames(target)) if (isGone(name)) Reflect.deleteProperty(target, name);
}

function forgetThePage(): void {
  for (const [target, names] of YOUNG) remove(target, (name) => names.includes(name));
  for (let scope = globalThis as object; scope !== Object.prototype; scope = Object.getPrototypeOf(scope)) {
    remove(scope, (name) => !NAMES.has(name) && name !== 'constructor');
  }
}

/** Plays by what is on the screen, with fingers on the host's glass. */
class HostPlayer extends Player {
  tick(seconds = 0): Promise<void> {
    return new Promise((resolve) => this.engine.clock.after(seconds * 1000, resolve));
  }
}

let host: FakeHost;
let device: FakeDevice;
let player: HostPlayer;

const actions = {
  async start(name: string, phone: Phone): Promise<void> {
    const [scope, create] = HOSTS[name]!;
    host = create();
    device = new FakeDevice(phone);
    await device.prepare();
    const { width, height } = phone;
    Object.assign(host.system, { screenWidth: width, screenHeight: height, pixelRatio: 1 });
    for (const call of Object.getOwnPropertyNames(FakeDevice.prototype)) {
      if (call !== 'constructor') Object.assign(host, { [call]: (device as any)[call].bind(device) });
    }
    Object.assign(host, { env: device.env });
    forgetThePage();
    hurry();
    Object.assign(globalThis, { [scope]: host });
    await import(/* @vite-ignore */ `${phone.folder}/${phone.entry}`);

    const { engine } = (globalThis as unknown as { comicLevels: { engine: Engine } }).comicLevels;
    const touch = (kind: 'down' | 'move' | 'up') => (finger: number, { x, y }: { x: number; y: number }) => {
      const scale = width / engine.view.visible.width;
      device.touch(kind, finger, width / 2 + x * scale, height / 2 - y * scale);
    };
    const fingers = { down: touch('down'), move: touch('move'), up: touch('up') };
    player = new HostPlayer({ ...engine, fingers } as unknown as Engine);
  },

  /** Goes a road to a screen that has come to rest. */
  async play(road: Road, end: string): Promise<void> {
    await player.play(road, end);
    await player.until(end, () => player.screen === end);
    await player.tick(0.6);
  },

  /** What the loading screen counts until another screen comes. */
  async count(): Promise<string[]> {
    const seen = new Set<string>();
    const percent = () => player.find('percent')?.getComponent(player.engine.Label)?.text;
    await player.until('the loading screen', percent);
    for (let text = percent(); text; text = percent()) {
      seen.add(text);
      await player.tick();
    }
    return [...seen];
  },

  async watchVideo(): Promise<void> {
    await player.until('a video', () => host.video.isOnScreen);
    // There the game is not told that it has fallen silent.
    if (host instanceof FakeKuaishou) for (const sound of device.players) sound.pause();
    host.video.close({ isEnded: true });
  },

  /** The music that plays: the seconds of its file. */
  async music(): Promise<number> {
    await player.until('music', music);
    const file = new DataView(device.written.get(music()!.src)!);
    return file.getUint32(40, true) / file.getUint32(28, true);
  },

  /** Leaves the game for a moment; tells what it did meanwhile. */
  async leave(): Promise<{ steps: number; isHeard: boolean }> {
    let steps = 0;
    const count = () => player.engine.clock.after(0, () => (steps++, count()));
    count();
    host.hide();
    await new Promise((resolve) => setTimeout(resolve, 300));
    const done = { steps, isHeard: Boolean(music()) };
    host.show();
    await player.until('the music to go on', music);
    return done;
  },
};

const music = () => device.players.find(({ isPlaying, loop }) => isPlaying && loop);

export type Actions = typeof actions;

self.onmessage = ({ data: [port, name, ...args] }) => {
  const action = actions[name as keyof Actions] as (...args: unknown[]) => Promise<unknown>;
  action(...args).then(
    (result) => port.postMessage({ result }),
    (error: Error) => port.postMessage({ error: String(error.stack) }),
  );
};
