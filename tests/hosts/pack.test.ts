/*
 * Feeds snippets and sizes to faultsIn under WeChat's rules and compares the faults it reports.
 */
import { expect, it } from 'vitest';
import { faultsIn } from '../../tools/pack/faults';
import { hosts } from '../../tools/pack/hosts';

const host = hosts.wechatgame!;
const small = { first: 1, all: 1 };

it.each([
  ['import("./late.js")', 'import()'],
  ['eval("1")', 'eval'],
  ['new Function("return 1")', 'new Function'],
  ['async () => 1', 'async'],
  ['a?.b', '?.'],
  ['a ?? b', '??'],
  ['a ||= b', '??'],
  ['class A { b = 1 }', 'a field of a class'],
  ['({ ...a })', '... in an object'],
  ['try { a() } catch { b() }', 'catch without an error'],
  ['/(?<year>\\d+)/.test(a)', 'a young pattern'],
  ['/\\p{L}/u.test(a)', 'a young pattern'],
  ['ask("http://localhost/api")', 'an address of this machine'],
])('says that old or strict hosts refuse %s', (code, what) => {
  expect(faultsIn({ 'game.js': code }, small, host)).toEqual([`game.js has ${what}`]);
});

it('says what is too large, or of a kind that hosts leave out', () => {
  const { first, all } = host.limits;
  // Sizes equal to the limits pass, and so do a template string and a pattern with the flags g and
  // i.
  expect(faultsIn({ 'game.js': '/a+/gi.test(b) || `${c}`' }, host.limits, host)).toEqual([]);
  // One unit over each of the two limits makes two faults, and the kind of the file is the third.
  expect(faultsIn({ 'a.webp': '' }, { first: first + 1, all: all + 1 }, host)).toHaveLength(3);
});
