import type { DesktopApi } from '../base/hosts';
import type { AdBase } from './AdBase';

type Attribution = 'clickID' | 'projectId' | 'promotionId' | 'cliKey' | 'advertiser_id';

/** Reads from the launch query which ad brought the player. Without a click none did, whatever else the query has. */
export function readLaunchQuery(
  adapter: AdBase,
  host: DesktopApi,
  keys: Partial<Record<Attribution, string>> & { clickID: string },
): void {
  const launch = host.getLaunchOptionsSync();
  console.log('Launched with', launch);
  const query = launch.query ?? {};
  if (!query[keys.clickID]) return;
  for (const [name, key] of Object.entries(keys)) adapter[name as Attribution] = query[key] ?? null;
}
