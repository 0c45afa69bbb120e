/*
 * Checks the network client against a real local server: what it sends, how it reads answers, and
 * what it does when they come late or not at all. The first group calls the client directly, once
 * through fetch and once through the host's request call. The second starts the game with launch
 * data from an ad and follows the reports it sends by itself. A new server is opened for each test
 * before the game starts, since its address goes into the settings.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { FakeBackend } from './fakes/FakeBackend';
import { FakeByteDance } from './fakes/FakeByteDance';
import { FakeWeChat } from './fakes/FakeWeChat';
import { settled, start } from './start';

/** Long enough for a message over the loopback address. */
const aWhile = () => new Promise((resolve) => setTimeout(resolve, 50));

let backend: FakeBackend;

beforeEach(async () => {
  backend = new FakeBackend();
  await backend.open();
});

afterEach(() => {
  // A test that fails halfway would otherwise leave its fake timers to the next one.
  vi.useRealTimers();
  backend.close();
});

describe.each(['fetch', "the host's own call"])('the backend, reached by %s', (way) => {
  /** The client on a host whose game type the backend does not know, so nothing else is sent. */
  async function connect() {
    await start({ wx: new FakeWeChat() }, { settings: { BACKEND: backend.address } });
    // With fetch gone the client has to use the host's request call. The fake host still reaches
    // the network, because it took its own reference to fetch when it was loaded.
    if (way !== 'fetch') vi.stubGlobal('fetch', undefined);
    const { NetworkManager } = await import('#script/manager/NetworkManager');
    return NetworkManager;
  }

  const catalogue = async (answer: string) => {
    const client = await connect();
    backend.answers.getConfigById = answer;
    return new Promise((resolve) => void client.getConfigById(5, resolve));
  };

  test('the catalogue is what the backend says, or nothing', async () => {
    const level = { type: 15, lv: 100, name: '早安' };
    // Rows without a usable type are dropped one by one, and a numeric name becomes text. The list
    // itself arrives as JSON text inside the JSON answer, and the code may be "1" or 1.
    const rows = JSON.stringify([level, { type: '../15', lv: 1 }, null, { type: 15, lv: 8, name: 520 }]);
    expect(await catalogue(JSON.stringify({ code: '1', data: rows }))).toEqual([level, { type: 15, lv: 8, name: '520' }]);
    expect(backend.received).toEqual([{ path: '/api/game/getConfigById', body: '{"gameId":5,"type":0}' }]);
    expect(await catalogue('{"code":1,"data":"[]"}')).toEqual([]);
    // These give null, unlike the empty list above, which is a valid catalogue. The answer is
    // compared along with the result, so that a failure shows which one it was.
    const refusals = ['{"code":2,"data":"[]"}', '{"code":1,"data":"{}"}', '{"code":1,"data":"["}', '{"code":1,"data":[{"lv":1}]}', '{"co', 'null'];
    for (const answer of refusals) {
      expect([answer, await catalogue(answer)]).toEqual([answer, null]);
    }
  });

  test('each answer finds its own question, whatever the order', async () => {
    const client = await connect();
    let answerFirst = (_text: string) => {};
    backend.answers.videopoints = new Promise((resolve) => (answerFirst = resolve));
    const keys: unknown[] = [];
    const ask = (levelId: number) =>
      client.reportVideo(
        { gamesId: 5, openId: 'player', vtype: 1, gamesType: 2, cliKey: null, levelId, levelName: '' },
        (key) => keys.push([levelId, key]),
      );
    const first = ask(1);
    await backend.until(1);
    // The server picks its answer in the same step in which it records a request. After until(1)
    // the first question therefore holds the pending promise, and this text reaches only the
    // second.
    backend.answers.videopoints = '{"code":1,"data":"second"}';
    await ask(2);
    answerFirst('{"code":1,"data":"first"}');
    await first;
    expect(keys).toEqual([
      [2, 'second'],
      [1, 'first'],
    ]);
  });

  test('no answer within ten seconds is none, and a later one is dropped', async () => {
    const client = await connect();
    let answerLate = (_text: string) => {};
    backend.answers.getopenid = new Promise((resolve) => (answerLate = resolve));
    const ids: unknown[] = [];
    // Only the timeouts are faked: until() polls with setImmediate, and the real connection must
    // keep running.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const asked = client.getOpenId({ gameId: 5, gameType: 2, code: 'code' }, (id) => ids.push(id));
    await backend.until(1);
    // 9,999 ms is one short of the limit; the single millisecond below completes the ten seconds.
    vi.advanceTimersByTime(9_999);
    await settled();
    expect(ids).toEqual([]);
    vi.advanceTimersByTime(1);
    await asked;
    expect(ids).toEqual([null]);
    // aWhile() needs a real timeout, or it would never end.
    vi.useRealTimers();
    answerLate('{"code":1,"data":"player"}');
    await aWhile();
    expect(ids).toEqual([null]);
  });
});

describe('ByteDance, launched from an ad', () => {
  const launch = async () => {
    const host = new FakeByteDance();
    // Set before the start, so that the game finds it when it reads its launch data.
    host.query = { clickid: 'click', projectid: 'project', ad_id: 'ad' };
    const ads = await start({ tt: host }, { settings: { BACKEND: backend.address } });
    return { host, ads };
  };

  test('reports the login, the play time, and a watched video with its key', async () => {
    backend.answers = { getopenid: '{"code":1,"data":"player"}', videopoints: '{"code":1,"data":"key"}' };
    const { host, ads } = await launch();
    await backend.until(2);
    ads.reportVideo(1, 3, '早安');
    await backend.until(3);
    // The server has the request before the client has the reply. The next report carries this
    // key, so it must have arrived first.
    await vi.waitFor(() => expect(ads.levelKey).toBe('key'));
    ads.reportOverVideo(3, '早安');
    await backend.until(4);
    host.hide();
    await backend.until(5);

    const player = '"gamesId":5,"openId":"player"';
    const level = '"levelId":3,"levelName":"早安"';
    const time = (vtype: number) =>
      `{${player},"vtype":${vtype},"clickid":"click","gamesType":2,"projectId":"project","advertiser_id":null}`;
    // The bodies are compared as text, so the order of the fields counts too. The play time is
    // sent with vtype 1 after the login and with vtype 2 on hiding.
    expect(backend.received.map(({ path, body }) => `${path.replace('/api/game/', '')} ${body}`)).toEqual([
      'getopenid {"gameId":5,"gameType":2,"code":"login code"}',
      `durationStart ${time(1)}`,
      `videopoints {${player},"vtype":1,"gamesType":2,"cliKey":"ad",${level}}`,
      `overVideo {${player},"levelKey":"key",${level},"clickid":"click","projectId":"project",` +
        '"promotionId":null,"advertiser_id":null}',
      `durationStart ${time(2)}`,
    ]);
  });

  test('hidden before the login is answered: nothing is sent for an unknown player', async () => {
    let answerLogin = (_text: string) => {};
    backend.answers.getopenid = new Promise((resolve) => (answerLogin = resolve));
    const { host, ads } = await launch();
    await backend.until(1);
    // The login is still open here, so neither hiding nor the home view has a player id to send.
    host.hide();
    ads.reportHomeView();
    answerLogin('{"code":2}');
    await aWhile();
    host.show();
    // A request that must not come can't be awaited, so the test gives it time to show up.
    await aWhile();
    expect(backend.received.map(({ path }) => path)).toEqual(['/api/game/getopenid']);
  });
});
