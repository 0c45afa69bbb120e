// The worker's window: shows its canvas, and hands on what a test asks of it.
import type { Phone } from './FakeDevice';
import type { Actions } from './worker';

const worker = new Worker('/worker.js', { type: 'module' });

/**
 * Each call has a channel of its own, so answers find their caller even when calls overlap, as
 * when a video is closed while a road is still being played.
 */
function call(message: unknown[], moved: Transferable[] = []): Promise<unknown> {
  const { port1, port2 } = new MessageChannel();
  return new Promise((resolve, reject) => {
    port1.onmessage = ({ data: { result, error } }) => (error ? reject(new Error(error)) : resolve(result));
    worker.postMessage([port2, ...message], [port2, ...moved]);
  });
}

const host = {
  start(name: string, phone: Omit<Phone, 'canvas'>): Promise<unknown> {
    const element = document.querySelector('canvas')!;
    // The size must be set before control is transferred, since the element refuses it afterwards.
    // A canvas can be transferred only once, so a page can start only one game.
    Object.assign(element, { width: phone.width, height: phone.height });
    const canvas = element.transferControlToOffscreen();
    return call(['start', name, { ...phone, canvas }], [canvas]);
  },
  ask: <N extends keyof Actions>(name: N, ...args: Parameters<Actions[N]>) => call([name, ...args]) as ReturnType<Actions[N]>,
};

export type HostPage = typeof host;

Object.assign(globalThis, { host });
