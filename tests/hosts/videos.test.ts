/*
 * Checks that a request for a rewarded video ends in one reward or one failure, whatever the host
 * does in between. play starts the game on a fake host and counts both outcomes, ask makes a
 * request and waits until promises have settled, and the test then closes, fails or refuses the
 * video by hand. Most cases run on each of the mini-game hosts, and the expectations branch where
 * hosts differ. The last group covers scopes whose videos do not go through those hosts.
 */
import { describe, expect, test } from 'vitest';
import type { CloseResult } from '#script/base/hosts';
import { miniGameHosts, settled, start, type Build } from './start';

type HostName = keyof typeof miniGameHosts;

const names = Object.keys(miniGameHosts) as HostName[];
const WATCHED = { isEnded: true };
const LEFT = { isEnded: false };

const ONE_REWARD = { rewards: 1, failures: 0 };
const ONE_FAILURE = { rewards: 0, failures: 1 };
const NOTHING_YET = { rewards: 0, failures: 0 };

/** A game on a fake host, and what became of its video requests. */
async function play(name: HostName, build?: Build, host = miniGameHosts[name].create()) {
  // A host that is passed in keeps its storage, so a second play with the same host acts as a
  // restart of the game. The counts begin at zero each time.
  const ads = await start({ [miniGameHosts[name].scope]: host }, build);
  const outcome = { rewards: 0, failures: 0 };
  const ask = async (onFailure = () => {}) => {
    ads.showVideoAd(
      () => (outcome.rewards += 1),
      () => {
        outcome.failures += 1;
        onFailure();
      },
    );
    // Hosts answer show and load with promises; without this wait the video would not be on screen
    // yet when the test closes it.
    await settled();
  };
  return { host, ads, outcome, ask };
}

describe.each(names)('a rewarded video on %s', (name) => {
  // After a refused show these two load the video and show it again within the same request.
  const isShownAgain = name === 'OPPO' || name === 'vivo';

  test('left early, then watched: one reward', async () => {
    const { host, outcome, ask } = await play(name);
    await ask();
    host.video.close(LEFT);
    // This load error arrives while the question is still open. It must neither end the request
    // nor keep the video from being shown after the answer.
    host.video.fail(); // the next video does not load while the player thinks
    expect(outcome).toEqual(NOTHING_YET);
    host.answer(true);
    await settled();
    expect(host.video.isOnScreen).toBe(true);
    host.video.close(WATCHED);
    // The request was settled by the first close, so this one must bring neither a failure nor a
    // new question.
    host.video.close(LEFT); // a second event of the same video
    expect(outcome).toEqual(ONE_REWARD);
    expect(host.modal).toBeNull();
  });

  test('left for good, or with a host that cannot ask: one failure, and the next request stands', async () => {
    const { host, outcome, ask } = await play(name);
    // The failure callback asks for the next video at once, while the first request is still being
    // wound up. That new request must not be wiped out with the old one.
    await ask(() => void ask());
    host.video.close(LEFT);
    host.answer(false);
    expect(outcome).toEqual(ONE_FAILURE);
    await settled();
    // When the question cannot be put, leaving early counts as a failure straight away: the second
    // one, after the one above.
    host.refusesModal = true;
    host.video.close(LEFT);
    expect(outcome).toEqual({ rewards: 0, failures: 2 });
  });

  test('that is never shown: one failure, and no video appears later that rewards nothing', async () => {
    const { host, outcome, ask } = await play(name);
    host.video.refusesShow = true;
    host.video.refusesLoad = true;
    await ask();
    expect(outcome).toEqual(ONE_FAILURE);
    // Now the video loads but still cannot be shown, which is a failure of its own.
    host.video.refusesLoad = false;
    await ask();
    expect(outcome).toEqual({ rewards: 0, failures: 2 });
    // From here on showing would work. A leftover attempt of the two failed requests would put a
    // video on screen that belongs to nobody.
    host.video.refusesShow = false;
    await settled();
    expect(host.video.isOnScreen).toBe(false);
    await ask();
    host.video.close(WATCHED);
    expect(outcome).toEqual({ rewards: 1, failures: 2 });
  });

  test('refused once: shown again for the same request, or not at all', async () => {
    const { host, outcome, ask } = await play(name);
    host.video.refusesShow = true;
    const load = host.video.load.bind(host.video);
    // The refusal lasts until the video is loaded again, so a second show succeeds just for those
    // who load first.
    host.video.load = () => {
      host.video.refusesShow = false;
      return load();
    };
    await ask();
    expect(host.video.isOnScreen).toBe(isShownAgain);
    // Where the video was not shown again the request has already failed, and this close must not
    // add a reward.
    host.video.close(WATCHED);
    expect(outcome).toEqual(isShownAgain ? ONE_REWARD : ONE_FAILURE);
  });

  test('paid with a stored credit: the reward comes inside the tap, after a restart there is none', async () => {
    const spendsCredits = ['ByteDance', 'Kuaishou', 'WeChat'].includes(name);
    const { host } = await play(name);
    const { Tools } = await import('#script/common/Tools');
    Tools.setStorage('freeAdNum', 1);

    // The credit lies in the host's storage and so outlives the restart. The next play reads it
    // from there.
    host.quit();
    const { ads } = await play(name, {}, host);
    let rewards = 0;
    // Not awaited on purpose: the reward has to be counted before showVideoAd returns.
    ads.showVideoAd(() => (rewards += 1));
    expect(rewards).toBe(spendsCredits ? 1 : 0);

    host.quit();
    const { outcome, ask } = await play(name, {}, host);
    // The credit is used up, or was not spendable on this host, so the request leads to a video
    // and is still open.
    await ask();
    expect(outcome).toEqual(NOTHING_YET);
    expect(host.video.isOnScreen).toBe(true);
  });

  test('without a unit id: the request fails', async () => {
    // Empty settings override the default units in start. Blanking the units of all hosts saves a
    // lookup by host name.
    const units = ['BYTEDANCE', 'KUAISHOU', 'WECHAT', 'QQ', 'QUICKGAME'].map((host) => [`${host}_VIDEO`, '']);
    const { outcome, ask } = await play(name, { settings: Object.fromEntries(units) });
    await ask();
    expect(outcome).toEqual(ONE_FAILURE);
  });
});

// ByteDance alone goes by count when isEnded is false. A close without any result counts as
// watched on four hosts, but not on ByteDance and Kuaishou.
test.each<[CloseResult | undefined, HostName[]]>([
  [{ isEnded: true }, names],
  [{ isEnded: false }, []],
  [{ isEnded: false, count: 2 }, ['ByteDance']],
  [undefined, ['WeChat', 'QQ', 'OPPO', 'vivo']],
])('a video closed with %j counts as watched on %j', async (result, hosts) => {
  for (const name of names) {
    const { host, outcome, ask } = await play(name);
    await ask();
    host.video.close(result);
    // The name is part of the comparison so that a failing run tells which host it was.
    expect([name, outcome.rewards]).toEqual([name, hosts.includes(name) ? 1 : 0]);
  }
});

test('a load error ends the request on WeChat and QQ', async () => {
  for (const name of names) {
    const { host, outcome, ask } = await play(name);
    await ask();
    host.video.fail();
    expect([name, outcome.failures]).toEqual([name, name === 'WeChat' || name === 'QQ' ? 1 : 0]);
  }
});

test('one game type needs no videos on WeChat, and its players keep their credits', async () => {
  const { host, outcome, ads } = await play('WeChat', { game: 'Osprel' });
  const { AdManager_WX } = await import('#script/ads/AdManager_WX');
  AdManager_WX.ins.sign(1);
  ads.showVideoAd(() => (outcome.rewards += 1));
  expect(outcome).toEqual(ONE_REWARD);
  // The 1 from sign is still in storage, so the reward did not cost the credit.
  expect([...host.storage.values()]).toContain(1);
});

test.each(['Kuaishou', 'OPPO'] as const)('a replaced request (%s) stays silent, also when it is refused late', async (name) => {
  const { host, ads, outcome, ask } = await play(name);
  const replaced = { calls: 0 };
  const show = host.video.show.bind(host.video);
  let refuse = () => {};
  // The first request hangs in show until refuse is called. The real show is put back before the
  // second request, which therefore gets its video.
  host.video.show = () => new Promise((_, reject) => (refuse = () => reject(new Error('refused'))));
  ads.showVideoAd(
    () => (replaced.calls += 1),
    () => (replaced.calls += 1),
  );
  host.video.show = show;
  await ask();
  // The refusal of the first request arrives when the second already owns the video. It must not
  // reach either callback of the first, nor end the second.
  refuse();
  await settled();
  host.video.close(WATCHED);
  expect([replaced.calls, outcome]).toEqual([0, ONE_REWARD]);
});

describe('without an adapter', () => {
  test('a web page rewards at once', async () => {
    const ads = await start({});
    let rewards = 0;
    ads.showVideoAd(() => (rewards += 1));
    expect(rewards).toBe(1);
  });

  test('the 4399 portal: started is no answer, watched rewards, anything else fails', async () => {
    // Holds the callback of the latest playAd, through which the test speaks as the portal.
    let answer: (result: { code: number }) => void = () => {};
    const ads = await start({ h5api: { playAd: (onResult: typeof answer) => (answer = onResult) } });
    const outcome: string[] = [];
    // 10000 alone decides nothing, 10001 rewards, and the two other codes fail. The repeated 10001
    // in the first list must not reward twice.
    for (const codes of [[10000, 10001, 10001], [10010], [10000, 10002]]) {
      ads.showVideoAd(
        () => outcome.push('reward'),
        () => outcome.push('failure'),
      );
      for (const code of codes) answer({ code });
    }
    expect(outcome).toEqual(['reward', 'failure', 'failure']);
  });
});
