/*
 * Plays two levels with right and wrong moves mixed, and checks what a refusal or a revive gives
 * back. The first two tests compare what lies at hand or in finishStateArr with the steps played
 * so far, then go on with the rest of the win road, sliced so that a step still standing is not
 * played twice. The last one opens a cover and checks that the same touch does not reach what is
 * behind it.
 */
import { expect, it } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import emperorsFlatmate from '../../content/levels/15_217';
import uglyIdPhoto from '../../content/levels/15_280';
import { drag } from '../../content/kit/level';
import { Game } from '../harness/Game';

it('hands out things again from the first wrong one on, and takes back what was dropped on nothing', async () => {
  const game = await Game.start();
  await game.open(emperorsFlatmate.row);
  const { win } = emperorsFlatmate.roads;
  const atHand = () =>
    game
      .find('手上的')!
      .children.filter((thing) => thing.active)
      .map((thing) => thing.name);

  await game.play([drag('皇冠', '柜子')]);
  await game.tick(0.5);
  expect([atHand(), game.find('皇冠')!.position]).toEqual([['皇冠'], { x: 0, y: 0 }]);

  // The first refusal is a warning.
  await game.play([...win.slice(0, 2), drag('奏折', '码农'), drag('奏折', '码农')]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.tick(1);
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  // The two right steps stand as '1' and '2' after the revive, so the road goes on at index 2.
  expect([atHand(), level.finishStateArr]).toEqual([['奏折'], ['1', '2']]);
  await game.play(win.slice(2));
  await game.until('the win', () => game.screen === 'WinUI');
});

it('hands props out again from the first wrong one on, in their old order, and keeps what the right ones changed', async () => {
  const game = await Game.start();
  await game.open(uglyIdPhoto.row);
  const { win, lose } = uglyIdPhoto.roads;
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  await game.play(lose!);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  // The second step is entered as '-2' and the others as their numbers, so a win road of three
  // steps would give 开拍, 1, -2, 3.
  expect(level.finishStateArr).toEqual(['开拍', ...win.map((_, i) => (i === 1 ? '-2' : `${i + 1}`))]);
  await game.tap('reviveBtn');
  await game.tick(1);
  // The cut is made at '-2', and the right entries after it go too. That is why the win road is
  // taken up again at index 1.
  expect(level.finishStateArr).toEqual(['开拍', '1']);
  await game.play(win.slice(1));
  await game.until('the win', () => game.screen === 'WinUI');
});

it('does not let what hangs under a cover be touched through it', async () => {
  const game = await Game.start();
  await game.open(emperorsFlatmate.row);
  await game.play(emperorsFlatmate.roads.win.slice(0, 9));
  await game.tap('挂画遮挡');
  await game.tick(0.5);
  // She would complain at once.
  expect(game.find('皇后')!.findComponent(game.engine.Skeleton)!.current).toBe('待机');
});
