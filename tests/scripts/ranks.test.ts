/*
 * Raises the heroine by sending the event directly, and reads which rank and which place are
 * active after each time. A second test moves a raw finger and compares it with the end of her
 * arm.
 */
import { expect, it } from 'vitest';
import type { RankScript } from '#script/game/schemes/RankScript';
import nunToThrone from '../../content/levels/15_160';
import { Game } from '../harness/Game';

it('rises six ranks and no further, the last one in the throne hall', async () => {
  const game = await Game.start();
  await game.open(nunToThrone.row);
  const { EventManager } = await import('#script/manager/EventManager');
  const { EVENT_NAME_ENUM } = await import('#script/base/EnumIndex');
  const script = game.engine.scene.findComponent<RankScript>('Level_15_160')!;
  const shown = (names: readonly string[]) => names.filter((name) => script.gN(name)?.active);
  const steps: string[][] = [];
  // Seven events for six ranks: the seventh must change nothing. No time passes between them, so a
  // rank has to change within the event itself.
  for (let i = 0; i < 7; i++) {
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, '升级');
    steps.push(shown(['才人', '昭仪', '宸妃', '皇后', '协政', '女皇', '御花园', '金銮殿']));
  }
  const garden = ['才人', '昭仪', '宸妃', '皇后', '协政'].map((rank) => [rank, '御花园']);
  expect(steps).toEqual([...garden, ['女皇', '金銮殿'], ['女皇', '金銮殿']]);
});

it('stretches her arm to the finger', async () => {
  const game = await Game.start();
  await game.open(nunToThrone.row);
  const kite = game.find('风筝')!.toWorld();
  const finger = await game.reach('尼姑右手');
  game.engine.fingers.down(1, finger);
  await game.tick();
  game.engine.fingers.move(1, kite);
  await game.tick();
  const arm = game.find('尼姑伸长胳膊')!;
  // The hand lies at minus the width in the arm's own coordinates. Turned into world coordinates
  // it must meet the finger, up to rounding.
  const end = arm.toWorld({ x: -arm.width, y: 0 });
  expect([Math.round(end.x), Math.round(end.y)]).toEqual([Math.round(kite.x), Math.round(kite.y)]);
});
