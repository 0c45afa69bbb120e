/*
 * Checks the pictures that show how a level is solved, from the filmed road to the finished sheet.
 * The tests share one small level, in which tapping the box reveals a fish and dropping the fish
 * on the cat wins. The sheets go to a temporary folder that is removed at the end. The built
 * assets must be in build/public/assets before the tests run.
 */
import { mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it, vi } from 'vitest';
import type { LvJson } from '#script/game/LvJson';
import type { BundleIndex } from '../src/engine/assets/BundleIndex';
import { Answers, type AnswerSheet } from '../content/build/answers';
import { Contents } from '../content/build/Contents';
import { plainFont } from '../content/build/font';
import { makeScript } from '../content/build/modules';
import { icon } from '../content/art/icons';
import { room } from '../content/art/rooms';
import { order } from '../content/catalogue';
import { drag, hide, hold, level15, onDrop, onHold, onTap, prop, show, tap, win, type Road } from '../content/kit/level';
import { deedsOf } from '../content/play/deeds';
import { filmRoad } from '../content/play/filmRoad';
import { LevelFiles } from '../content/play/LevelFiles';

const folder = mkdtempSync(join(tmpdir(), 'answers-'));
afterAll(() => rmSync(folder, { recursive: true }));

const level = (road: Road) =>
  level15(1, {
    name: '试一试',
    title: '试一试',
    hint: '想一想',
    room: room('bedroom'),
    things: {
      箱子: prop(icon('package'), { x: -200, y: -200, width: 150 }),
      鱼: prop(icon('fish'), { x: 100, y: -300, width: 120, hidden: true }),
      猫: prop(icon('cat'), { x: 200, y: 100, width: 150 }),
    },
    touches: { 箱子: onTap(hide('箱子'), show('鱼')), 鱼: onDrop('猫', win()), 猫: onHold(0.5, hide('猫')) },
    won: [],
    lost: [],
    roads: { win: road },
  });

it('sees along the road what is touched, and where', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  const { row, ...source } = level([]);
  const road: Road = [tap('箱子'), drag('鱼', '猫')];
  const moments = await filmRoad(new LevelFiles('build/public/assets', new Contents(source)), row, road);
  const [first, second] = deedsOf(moments);
  expect([first!.text, first!.on.name, second!.text, second!.on.name, second!.to!.name]).toEqual(['1', '箱子', '2', '鱼', '猫']);
  // The moment is taken before its deed: the fish stays hidden until the box has been tapped.
  expect('鱼' in first!.moment.things).toBe(false);
  // The level puts the fish at y -300 and the deed has it at 300: the vertical axis is turned
  // round, while x and width stay.
  expect(second!.on).toMatchObject({ x: 100, y: 300, width: 120 });
});

it('has a picture for every answer that a level promises', () => {
  const missing = order.filter((name) => {
    const { assets } = JSON.parse(readFileSync(`build/public/assets/${name}/index.json`, 'utf8')) as BundleIndex;
    const { keyInfo } = (assets.LvJson as unknown as { json: LvJson }).json;
    // Levels without answer pictures give undefined here, so the filter passes over them.
    return keyInfo?.keySprUrl?.some((path) => !assets[path]);
  });
  expect(missing).toEqual([]);
});

it('draws a small picture, named by what it shows, and tells where a road breaks off', async () => {
  const script = await makeScript(process.cwd(), join(process.cwd(), 'content/play/filmer.ts'));
  const font = await plainFont('build/cache');
  const draw = async (road: Road, code: string) => {
    const answers = new Answers(Promise.resolve(code), 'build/public/assets', folder, font);
    const drawn = await answers.draw(new Contents(level(road)), level(road));
    // Each drawing has its own Answers, ended before the next begins; only the folder and the font
    // are shared.
    answers.end();
    return drawn;
  };
  const road = [tap('箱子'), drag('鱼', '猫')];
  const sheet = (await draw(road, script)) as AnswerSheet;
  expect(sheet.size[0]).toBeLessThanOrEqual(590);
  expect(statSync(join(folder, sheet.file)).size).toBeLessThan(60_000);
  // Other code with the same road must give the same sheet, file name included.
  expect(await draw(road, `${script}; // Whoever plays has changed`)).toEqual(sheet);
  // The first tap hides the box, so the road breaks off at the drag that needs it again, and the
  // fault names the box and the level.
  expect(await draw([tap('箱子'), hold('鱼', 1), drag('箱子', '猫')], script)).toEqual({ fault: expect.stringMatching(/"箱子".*LevelPre_15/) });
});
