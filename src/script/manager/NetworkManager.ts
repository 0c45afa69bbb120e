import type { LvInfo } from '../base/LvInfo';
import { isSet, settings } from '../base/settings';
import { miniGameHost } from '../base/whichHost';

/** Without an answer for this long there is none. */
const PATIENCE_MS = 10_000;

interface Reply {
  /** 1, as a number or as text: success. */
  code: unknown;
  data?: unknown;
}

/** Who plays which game, as the backend knows them. */
interface Player {
  gamesId: number;
  openId: string | null;
}

interface Level {
  /** Its place in the catalogue, counted from 1. */
  levelId: number;
  levelName: string;
}

const isSuccess = (reply: Reply | null): reply is Reply => String(reply?.code) === '1';

const isReply = (value: unknown): value is Reply => typeof value === 'object' && value !== null && 'code' in value;

/** Mode and number name the level's bundle, so nothing but numbers will do. */
const isLevel = (row: unknown): row is LvInfo => {
  const { type, lv } = (row ?? {}) as Partial<LvInfo>;
  return Number.isInteger(type) && Number.isInteger(lv);
};

/** What JSON text says; null when it isn't any. Some hosts have read it already. */
function parse(text: unknown): unknown {
  if (typeof text !== 'string') return text;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

async function post(url: string, body: object): Promise<unknown> {
  const header = { 'content-type': 'application/json' };
  if (typeof fetch === 'function') {
    const response = await fetch(url, { method: 'POST', headers: header, body: JSON.stringify(body) });
    return response.text();
  }
  return new Promise((resolve, reject) => {
    miniGameHost()?.request({ url, method: 'POST', header, data: body, success: ({ data }) => resolve(data), fail: reject });
  });
}

/** The client of the reporting backend. The game plays on whatever it answers. */
export class NetworkManager {
  static initNetwork(): void {
    isSet(settings.backend, 'reporting backend');
  }

  /** Answers the player's id for a host's login code; null without a reply, nothing when the code is refused. */
  static async getOpenId(
    login: { gameId: number; gameType: number; code: string },
    onReply: (openId: string | null) => void,
  ): Promise<void> {
    const reply = await this.ask('getopenid', login);
    if (isSuccess(reply)) onReply(typeof reply.data === 'string' ? reply.data : null);
    else if (!reply) onReply(null);
  }

  static reportGameTime(
    body: Player & {
      vtype: number;
      clickid: string | null;
      gamesType: number;
      projectId: string | null;
      advertiser_id: string | null;
    },
  ): void {
    this.report('durationStart', body);
  }

  /** Answers a key that the report of the watched video carries; null without a reply. */
  static async reportVideo(
    body: Player & Level & { vtype: number; gamesType: number; cliKey: string | null },
    onReply: (levelKey: unknown) => void,
  ): Promise<void> {
    if (!body.openId) return;
    const reply = await this.ask('videopoints', body);
    if (isSuccess(reply)) onReply(reply.data);
    else if (!reply) onReply(null);
  }

  static reportOverVideo(
    body: Player &
      Level & {
        levelKey: unknown;
        clickid: string | null;
        projectId: string | null;
        promotionId: string | null;
        advertiser_id: string | null;
      },
  ): void {
    this.report('overVideo', body);
  }

  static reportLevel(body: Player & Level & { isOver: number }): void {
    this.report('userLocation', body);
  }

  static reportHomeView(body: Player): void {
    this.report('goHome', body);
  }

  static exitLevel(body: Player & { levelName: string }): void {
    this.report('ExitLevel', body);
  }

  /** Answers the level catalogue, or null. A list in which no row can be used is no catalogue; an empty one is. */
  static async getConfigById(gameId: number, onReply: (rows: LvInfo[] | null) => void): Promise<void> {
    const reply = await this.ask('getConfigById', { gameId, type: 0 });
    const rows = isSuccess(reply) ? parse(reply.data) : null;
    if (!Array.isArray(rows)) return onReply(null);
    const levels = rows.filter(isLevel).map((row) => ({ ...row, name: String(row.name ?? '') }));
    onReply(levels.length > 0 || rows.length === 0 ? levels : null);
  }

  /** Tells an ad-attribution service what became of a click; this deployment has none. */
  static send_JuLiang(event: 'active' | 'game_addiction', clickId: string | null): void {
    console.log('Ad attribution', event, clickId);
  }

  /** Reports leave only for a player whom the backend knows. */
  private static async report(endpoint: string, body: Player): Promise<void> {
    if (!body.openId) return;
    const reply = await this.ask(endpoint, body);
    console.log(endpoint, isSuccess(reply) ? 'reported' : 'not reported');
  }

  private static async ask(endpoint: string, body: object): Promise<Reply | null> {
    if (!isSet(settings.backend, 'reporting backend')) return null;
    const reply = parse(await this.sendMsg(`${settings.backend}/api/game/${endpoint}`, body));
    if (isReply(reply)) return reply;
    console.log('No reply from', endpoint);
    return null;
  }

  /** Answers what the backend said, or null when it said nothing in time. */
  private static sendMsg(address: string, body: object): Promise<unknown> {
    return new Promise((resolve) => {
      // Real time: the answer is on its way whether the game runs or not.
      const limit = setTimeout(() => resolve(null), PATIENCE_MS);
      post(address, body)
        .then(resolve, () => resolve(null))
        .finally(() => clearTimeout(limit));
    });
  }
}
