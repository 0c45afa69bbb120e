import { hosts, type AppApi } from '../base/hosts';
import { appAround } from '../base/whichHost';
import { textStore } from './textStore';

/**
 * Mini-game hosts keep values as they are; everywhere else there are only texts. Some apps also offer the calls of others: what
 * players have stored lies with the first of these, so their order stays.
 */
const host: AppApi | undefined = hosts.wechat ?? hosts.bytedance ?? hosts.kuaishou ?? hosts.qq;
/** One version has kept everything with the app itself. */
const formerHost = appAround();

/** What this run has written: it holds at least so long, though the device refuses to keep or to tell it. */
const written = new Map<string, unknown>();
const refused = new Set<string>();

function keep(key: string, value: unknown): void {
  written.set(key, value);
  refused.add(key);
  try {
    if (host) host.setStorageSync(key, value);
    else if (textStore) textStore.setItem(key, value as string);
    else return;
    refused.delete(key);
  } catch (error) {
    console.error(`The device does not keep "${key}"`, error);
  }
}

function kept(key: string): unknown {
  if (refused.has(key)) return written.get(key);
  try {
    return host ? fromHosts(host, key) : (textStore?.getItem(key) ?? null);
  } catch (error) {
    console.error(`The device does not tell "${key}"`, error);
    return written.get(key) ?? null;
  }
}

function fromHosts(host: AppApi, key: string): unknown {
  const value = host.getStorageSync(key);
  return formerHost !== host && isMissing(value) ? formerHost?.getStorageSync(key) : value;
}

/** A host answers the empty text for what it doesn't have. */
const isMissing = (value: unknown) => value === undefined || value === null || value === '';

function fromHost(value: unknown): unknown {
  return isMissing(value) || (Array.isArray(value) && value.length === 0) ? null : value;
}

function fromText(text: string | null, isJson: boolean): unknown {
  if (text === null || text === '' || text === 'NaN' || text === 'null') return null;
  if (isJson) return fromJson(text);
  const whole = parseInt(text, 10);
  return Number.isNaN(Number(text)) || Number.isNaN(whole) ? text : whole;
}

function fromJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    console.error('A stored value is no JSON', error);
    return null;
  }
}

/** What the player's device keeps between runs. */
export const storage = {
  /** Texts hold lists and records only as JSON. */
  write(key: string, value: unknown, asJson: boolean): void {
    keep(key, host ? value : asJson ? JSON.stringify(value) : String(value));
  },

  /** null for what is not there. Texts bring flags back as "true" and "false", and numbers as whole numbers. */
  read(key: string, asJson: boolean): unknown {
    return host ? fromHost(kept(key)) : fromText(kept(key) as string | null, asJson);
  },

  /** What ends with this run, since the device does not keep it. */
  get unkept(): [key: string, value: unknown][] {
    return [...refused].map((key) => [key, written.get(key)]);
  },

  /** Another run has left it. */
  takeOver(unkept: readonly [key: string, value: unknown][]): void {
    for (const [key, value] of unkept) {
      written.set(key, value);
      refused.add(key);
    }
  },
};
