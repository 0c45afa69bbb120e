/*
 * Builds a small level around one level script, with one skeleton hung on another, and lets a
 * spoken line begin. What counts is the animation each of the two plays afterwards.
 */
import { expect, it } from 'vitest';
import { Skeleton } from '#engine';
import { Level_15_211 } from '#script/game/Game_15/Level_15_211';
import { rig } from '../../content/art/figure/rig';
import { icon } from '../../content/art/icons';
import { component, node } from '../../content/kit';
import { openLevel, smallLevel, thing } from '../harness/openLevel';

/**
 * The first name is the one that loops from the start. The names share one movement, so they
 * differ in name only.
 */
const figure = (...animations: string[]) =>
  component(Skeleton, {
    data: rig({ pieces: { 身: { picture: icon('cat'), width: 50 } }, animations: Object.fromEntries(animations.map((name) => [name, 'breathe'])) }),
    animation: animations[0],
    loop: true,
  });

it('moves who speaks, not what hangs on him', async () => {
  const tears = node('眼泪', {}, figure('流', 'daiji', 'jian_sh'));
  const resident = node('yilou', {}, figure('daiji', 'jian_sh'), tears);
  const small = smallLevel(
    { InitArr: [{ node: '甲', interTween: [{ type: 'finish', value: '房间伪人说话' }] }] },
    component(Level_15_211),
    resident,
    ...['甲', '开门', '屋子变暗', '一楼伪人SayNode'].map((name) => thing(name)),
  );
  const game = await openLevel({ ...small, name: '15_211', sounds: { 'audio/我嘞个豆！': { kind: 'speech', seconds: 1 } } });
  const plays = (name: string) => game.find(name)!.getComponent(game.engine.Skeleton)!.current;
  // The child has a 'jian_sh' of its own, so a switch that reached it by mistake would show here.
  expect([plays('yilou'), plays('眼泪')]).toEqual(['jian_sh', '流']);
});
