/*
 * Starts the game's services on fake hosts and checks what differs from host to host: which one is
 * recognised, where levels come from, recording, banners, shared cards and offers. A test puts its
 * fakes into the scope through start, which loads the modules anew and returns AdManager; then it
 * calls AdManager and reads the result from the fake. Since start resets the modules, anything
 * else of the game has to be imported after it, or it would be another instance than the one that
 * was started.
 */
import { expect, test, vi } from 'vitest';
import { FakeByteDance } from './fakes/FakeByteDance';
import { FakeHost } from './fakes/FakeHost';
import { FakeKuaishou } from './fakes/FakeKuaishou';
import { FakeQq } from './fakes/FakeQq';
import { FakeQuickGame } from './fakes/FakeQuickGame';
import { FakeWeChat } from './fakes/FakeWeChat';
import { start } from './start';

// Where several objects are in scope the order of recognition decides: ks goes before qq, and qq
// before wx. An iQOO phone counts as vivo.
test.each([
  [{ tt: new FakeByteDance() }, 'bytedance'],
  // Kuaishou and QQ also have the object that WeChat's games know.
  [{ ks: new FakeKuaishou(), qq: new FakeQq(), wx: new FakeWeChat() }, 'ksgame'],
  [{ qq: new FakeQq(), wx: new FakeWeChat() }, 'qqgame'],
  [{ wx: new FakeWeChat() }, 'wechatgame'],
  [{ qg: new FakeQuickGame('OPPO') }, 'oppomini'],
  [{ qg: new FakeQuickGame('vivo') }, 'vivomini'],
  [{ qg: new FakeQuickGame('iQOO') }, 'vivomini'],
  [{ androidBridge: {} }, '233'],
  // A script for sharing brings an object of that name into pages.
  [{ h5api: {}, wx: { config: () => {} } }, '4399'],
  [{}, 'local'],
])('knows its host by what is in scope (%#)', async (scope, releaseType) => {
  expect((await start(scope)).releaseType).toBe(releaseType);
});

test('levels come from a server in mini-games only', async () => {
  const page = { document: {}, navigator: { userAgent: '' } };
  const places: string[] = [];
  // Neither the page nor the empty scope is a mini-game, so both keep the bare bundle name
  // although LEVELS is set.
  for (const scope of [{ wx: new FakeWeChat() }, page, {}]) {
    await start(scope, { settings: { LEVELS: 'https://levels.test/' } });
    const { ResManager } = await import('#script/manager/ResManager');
    places.push(ResManager.ins.getBundleName('15_1'));
  }
  expect(places).toEqual(['https://levels.test/wechatgame/levelBundle/15_1', '15_1', '15_1']);
});

test('what a host lacks or refuses keeps nothing else of the start back', async () => {
  const failing = () => {
    throw new Error('refused');
  };
  const tt = new FakeByteDance();
  // Two managers are missing and creating the video throws. Login and the click id from the launch
  // query must come through all the same.
  const lacking = { getUpdateManager: undefined, getGameRecorderManager: undefined, createRewardedVideoAd: failing };
  Object.assign(tt, lacking, { query: { clickid: 'click' } });
  const login = vi.spyOn(tt, 'login');
  const ads = await start({ tt });
  expect(ads.sdk).toMatchObject({ gameId: 5, clickID: 'click' });
  expect(login).toHaveBeenCalledOnce();
  expect(() => ads.startVideoScreen()).not.toThrow(); // as each level does before it begins
  const onFailure = vi.fn();
  // There is no video object to show, so the request has to end in its failure callback, and once.
  ads.showVideoAd(undefined, onFailure);
  expect(onFailure).toHaveBeenCalledOnce();

  // Here the login throws, and the video must still be loaded and the share menu shown, once each.
  const wx = Object.assign(new FakeWeChat(), { login: failing });
  const share = vi.spyOn(wx, 'showShareMenu');
  await start({ wx });
  expect([wx.video.timesLoaded, share.mock.calls.length]).toEqual([1, 1]);
});

test.each([
  ['tt', new FakeByteDance(), { videoPath: 'level.mp4' }],
  ['ks', new FakeKuaishou(), { videoID: 'level.mp4' }],
])('a recording (%s) ends with its level, or by itself 280 s after it began', async (scope, host, result) => {
  const ads = await start({ [scope]: host });
  const { loop } = await import('#engine');
  // Imported after start, so that this is the loop on which the recording's time limit runs.
  const pass = async (seconds: number) => {
    // Sixty steps make one second of the game.
    for (let step = 0; step < seconds * 60; step++) await loop.step();
  };
  host.recorder.result = result;

  ads.startVideoScreen();
  await pass(200);
  ads.startVideoScreen(); // the next level
  // The second level starts the count anew: 279 s later, 479 s after the first start, the
  // recording still runs, and 2 s more take it past 280.
  await pass(279);
  expect(host.recorder.isRecording).toBe(true);
  await pass(2);
  expect(host.recorder.isRecording).toBe(false);

  ads.shareVideoScreen();
  const published = host.shared.map((card) => card.extra?.videoPath);
  // Kuaishou publishes a video by its id through the recorder; ByteDance puts the path into the
  // shared card.
  const shared = host instanceof FakeKuaishou ? host.recorder.published : published;
  expect(shared).toEqual(['level.mp4']);
});

test('a banner sits at the bottom, centred on the size that the host gave it', async () => {
  const qq = new FakeQq();
  (await start({ qq })).showBanner();
  // QQ writes the real size into the style before it calls resize without arguments, whereas OPPO
  // below hands the size to the callback.
  Object.assign(qq.banner!.style, { realWidth: 720, realHeight: 100 });
  qq.banner!.resize();
  expect(qq.banner!.style).toMatchObject({ left: -159.9, top: 700.1, width: 320 });

  const oppo = new FakeQuickGame('OPPO');
  (await start({ qg: oppo })).showBanner();
  oppo.banner!.resize({ width: 750, height: 100 });
  // The screen is 400 by 800: (400 - 750) / 2 = -175 and 800 - 100 = 700, and each expected place
  // lies 0.1 beyond that. The width asked for, 320, plays no part in the centring.
  expect(oppo.banner!.style).toMatchObject({ left: -174.9, top: 700.1, width: 320 });
  expect(oppo.banner!.isOnScreen).toBe(true);
});

test('each host sends a card of its own, and tells when it could not', async () => {
  const cards: unknown[] = [];
  for (const [scope, host] of Object.entries({
    tt: new FakeByteDance(),
    ks: new FakeKuaishou(),
    wx: new FakeWeChat(),
    qq: new FakeQq(),
  })) {
    const ads = await start({ [scope]: host });
    ads.shareFriends();
    const [card] = (host as FakeHost).shared;
    cards.push(card!.title);
    // The fake does not fail by itself, so the test calls the card's failure callback to bring up
    // the toast.
    card!.fail?.({});
    expect(host.toasts).toEqual(['分享失败']);
    if (host instanceof FakeQq) expect(host.menuCard().title).toBe('Lumbrel');
  }
  expect(cards).toEqual(['Lumbrel', 'Lumbrel', 'Rassendale', 'Corvessa']);
});

// Versions compare part by part as numbers: 2.100.0 is above 2.92.1, though as text it would be
// below. 2.92 lacks its last part and falls short, while 3 is enough by its first part.
test.each([
  ['2.92.0', false],
  ['2.92.1', true],
  ['2.100.0', true],
  ['2.92', false],
  ['3', true],
])('ByteDance %s offers the gift for coming back from the side bar: %s', async (SDKVersion, isOffered) => {
  const tt = new FakeByteDance();
  tt.system.SDKVersion = SDKVersion;
  const ads = await start({ tt });
  const answer = vi.fn();
  ads.isShowGiftBtn(answer);
  expect(answer).toHaveBeenCalledExactlyOnceWith(isOffered);

  const onBack = vi.fn();
  ads.isFromSideBar(onBack);
  // The first return comes from the home page but not from the side bar card, so it must not
  // count; the second matches in both fields.
  tt.show({ launch_from: 'homepage', location: 'elsewhere' });
  tt.show({ launch_from: 'homepage', location: 'sidebar_card' });
  expect(onBack).toHaveBeenCalledOnce();
});

test('Kuaishou tells which ad brought the player only with a click', async () => {
  const attribution = async (query: Record<string, string>) => {
    const ks = new FakeKuaishou();
    ks.query = query;
    const { clickID, projectId, advertiser_id } = (await start({ ks })).sdk!;
    return [clickID, projectId, advertiser_id];
  };
  // Without callback in the query the other ids are dropped as well. With it, an id that the query
  // lacks is null.
  expect(await attribution({ campaign_id: 'project', account_id: 'account' })).toEqual([null, null, null]);
  expect(await attribution({ callback: 'click', account_id: 'account' })).toEqual(['click', null, 'account']);
});

test('the desktop is offered until the game is there', async () => {
  // The empty scope has no desktop of a host, yet it must give the same three answers.
  for (const scope of [{ tt: new FakeByteDance() }, { ks: new FakeKuaishou() }, {}]) {
    const ads = await start(scope);
    const answers: boolean[] = [];
    const ask = () => ads.isShowAddShortcutBtn((isOffered) => answers.push(isOffered));
    ask();
    ads.addTable(ask); // the answer inside the callback is still the old one
    ask();
    expect(answers).toEqual([true, true, false]);
  }
});
