/*
 * Plays levels that are built of floors and loses them on purpose, to see what a revive keeps and
 * what it takes back. The tests read this from finishStateArr, from the nodes that are shown, and
 * from whether the rest of the winning road still leads to WinUI. The last test checks the
 * sentence that explains a wrong decision. Slices count steps of the roads, so a step added to a
 * road shifts them.
 */
import { expect, it } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import monsterFlats from '../../content/levels/15_184';
import hotel from '../../content/levels/15_209';
import slimCamp from '../../content/levels/15_211';
import museum from '../../content/levels/15_212';
import office from '../../content/levels/15_214';
import cats from '../../content/levels/15_201';
import nobodyInBed from '../../content/levels/15_194';
import sickLeave from '../../content/levels/15_204';
import { drag, swipe, tap, type RoadStep } from '../../content/kit/level';
import { Game } from '../harness/Game';

it('plays a failed floor again, with all that it held, and asks for none below it', async () => {
  const game = await Game.start();
  await game.open(monsterFlats.row);
  const firstFloor = [
    swipe('浴室门滑动', 150, 0),
    drag('剃须膏', 'maoliannan'),
    drag('剃须刀', 'maoliannan'),
    tap('开门'),
  ];
  // She is warned once.
  await game.play([...firstFloor, drag('假发', 'chuxunv'), drag('墨镜', 'chuxunv'), tap('开门'), tap('开门')]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.tick(1);

  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  // '墨镜' was among the things handed over before the loss, so its absence shows that the failed
  // floor was emptied, while '1' and '2' outlast the revive.
  expect(['1', '2', '3', '4', '墨镜'].filter((state) => level.finishStateArr.includes(state))).toEqual(['1', '2']);
  // A node that cannot be found counts as not shown, so an empty list means that the four are
  // there again.
  expect(['二楼门', '假发', 'VR设备', '墨镜'].filter((name) => !game.find(name)?.shown)).toEqual([]);
  // The first four steps are not repeated: the road goes on at the fifth, which must belong to the
  // second floor.
  await game.play(monsterFlats.roads.win.slice(firstFloor.length));
  await game.until('the win', () => game.screen === 'WinUI');
});

it('keeps the floors that were passed when a dummy was sprayed too early', async () => {
  const game = await Game.start();
  await game.open(nobodyInBed.row);
  const { win } = nobodyInBed.roads;
  // Two floors, and one sign of two on the third. The inspector warns once.
  await game.play([...win.slice(0, 7), tap('双击骨钉1'), tap('抓'), tap('抓')]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  // '7' has to be there before the revive; otherwise its absence afterwards would prove nothing.
  expect(level.finishStateArr).toEqual(expect.arrayContaining(['11', '12', '7']));
  await game.tap('reviveBtn');
  await game.tick(1);
  expect(level.finishStateArr).toEqual(expect.arrayContaining(['11', '12']));
  expect(level.finishStateArr).not.toContain('7');
  await game.play(win.slice(7));
  await game.until('the win', () => game.screen === 'WinUI');
});

it('loses by the arrest of somebody who is ill, and counts her temperature after the revive', async () => {
  const game = await Game.start();
  await game.open(sickLeave.row);
  const { win } = sickLeave.roads;
  await game.play([...win.slice(0, 12), tap('抓')]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  // The arrest stood in place of step 12, counted from 0. After the revive steps 7 to 10 are done
  // again, step 11 is left out, and the road goes on from 12.
  await game.play([...win.slice(7, 11), ...win.slice(12)]);
  await game.until('the win', () => game.screen === 'WinUI');
});

it.each([
  [hotel, '按钮'],
  [slimCamp, '开门'],
  [museum, '开门'],
  [office, '按钮'],
])('$name can be won when every floor was lost once', async ({ row, roads }, button) => {
  const game = await Game.start();
  await game.open(row);
  let floor: RoadStep[] = [];
  for (const step of roads.win) {
    floor.push(step);
    // Steps pile up until the one on the button, which closes a floor.
    if (!('on' in step) || step.on !== button) continue;
    // Something is still missing. Some warn the first time.
    await game.play(floor.slice(0, -2));
    // A tap leads either to the revive screen or, after a warning, back to a visible button, which
    // is then tapped again.
    while (game.screen !== 'ReviveUI') {
      await game.tap(button);
      await game.tick(0.5);
      await game.until('what comes of it', () => game.screen === 'ReviveUI' || game.find(button)!.shown);
    }
    await game.tap('reviveBtn');
    await game.tick(0.5);
    // How much of the floor outlasts a revive differs, so the game is asked for the index of the
    // step to go on with.
    await game.play(floor.slice(await game.nextOf(floor)));
    floor = [];
  }
  await game.until('the win', () => game.screen === 'WinUI');
});

const [arrest, letGo] = [tap('抓'), tap('放')];
it.each([
  { who: 'arrests a girl who only dresses up', level: cats, road: [arrest, arrest], told: '她是真人！猫耳朵是发箍！' },
  { who: 'lets a cat go', level: cats, road: [...cats.roads.win.slice(0, 4), letGo], told: '你放走的，是只猫！' },
  { who: 'is right without a proof', level: cats, road: [...cats.roads.win.slice(0, 6), arrest, arrest], told: '大胡子没刮，哪来证据？' },
  { who: 'takes the ill for a fraud', level: sickLeave, road: [...sickLeave.roads.win.slice(0, 10), arrest], told: '她是真病，我错怪她了！' },
])('tells whoever $who what was wrong', async ({ level, road, told }) => {
  const game = await Game.start();
  await game.open(level.row);
  await game.play(road as RoadStep[]);
  // The label is looked up only once its node is shown, and its whole text has to match.
  await game.until(told, () => game.find('遗憾')?.shown && game.find('遗憾')!.findComponent(game.engine.Label)!.text === told);
});
