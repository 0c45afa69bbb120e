/*
 * Trades the host's login code for an open id, keeps that on the adapter and reports play;
 * listeners for show and hide send the other reports.
 */
import type { LoginApi } from '../base/hosts';
import { NetworkManager } from '../manager/NetworkManager';
import type { AdBase } from './AdBase';

const PLAYING = 1;
const HIDDEN = 2;

/** Has the backend tell who plays, and reports from then on when the game is played and when it is hidden. */
export function logIn(adapter: AdBase, host: LoginApi, options: { force?: boolean } = {}): void {
  const { gameId, queryGameType } = adapter;
  // Ids other than the game's are read from the adapter at each call, so later reports carry what
  // login has stored by then.
  const reportTime = (vtype: number) =>
    NetworkManager.reportGameTime({
      gamesId: gameId,
      openId: adapter.openId,
      vtype,
      clickid: adapter.clickID,
      gamesType: queryGameType,
      projectId: adapter.projectId,
      advertiser_id: adapter.advertiser_id,
    });

  host.login({
    ...options,
    success: ({ code, errMsg }) => {
      if (!code) console.log('登录失败！', errMsg);
      if (!code || !gameId) return;
      NetworkManager.getOpenId({ gameId, gameType: queryGameType, code }, (openId) => {
        // Must precede the report, which reads it back from the adapter.
        adapter.openId = openId;
        reportTime(PLAYING);
      });
    },
    fail: (error) => console.log('登录失败！', error.errMsg),
  });

  // The listeners don't wait for login, so a failed one doesn't stop these reports.
  if (!gameId) return;
  host.onHide(() => reportTime(HIDDEN));
  host.onShow(() => reportTime(PLAYING));
}
