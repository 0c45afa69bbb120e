type OS = 'windows' | 'mac' | 'linux' | 'android' | 'ios' | 'other';

const page = typeof document === 'undefined' ? null : navigator;

/** What the game runs on. Without a page it is "other" and speaks Chinese, as the game does. */
export const system = {
  os: page ? osOf(page.userAgent) : ('other' as OS),
  /** Such as "zh-CN". */
  language: page?.language ?? 'zh-CN',
  isBrowser: page !== null,
  /** Built into an app rather than opened as a page. */
  isNative: false,
};

function osOf(agent: string): OS {
  if (/android/i.test(agent)) return 'android';
  if (/iphone|ipad|ipod/i.test(agent)) return 'ios';
  if (/windows/i.test(agent)) return 'windows';
  if (/mac os/i.test(agent)) return navigator.maxTouchPoints > 1 ? 'ios' : 'mac';
  return /linux/i.test(agent) ? 'linux' : 'other';
}
