/*
 * Checks that a warning is a second chance: the level stays winnable after it, and touches that
 * come too fast to have read it do not count. The first tests take levels from the catalogue and
 * play pieces of their win and lose roads. The later ones share a small level built here, in which
 * each thing stands for one way a hasty touch could cost or win the game.
 */
import { expect, it } from 'vitest';
import { catalogue } from '../../content/catalogue';
import {
  area, dropped, finish, handOver, hide, judge, level15, lose, onKnocks, onTap, reach, say, shake, show, tapped, WARNED, win,
} from '../../content/kit/level';
import { Game } from '../harness/Game';
import { openLevel } from '../harness/openLevel';

it.each(['15_83', '15_86', '15_152', '15_276', '14_1', '15_70', '15_95', '15_130', '15_140', '15_143', '15_151', '15_241'])('%s is won after a warning', async (name) => {
  const { row, roads } = catalogue.find((level) => level.name === name)!;
  const game = await Game.start();
  await game.open(row);
  // Only the first step of the losing road is played, since that is the one that warns.
  await game.play(roads.lose!.slice(0, 1));
  await game.tick(1);
  // The levels are of different types, so only the beginning of the screen's name is compared.
  expect(game.screen).toMatch(/^LevelPre/);
  await game.play(roads.win, 'WinUI');
  await game.until('the win', () => game.screen === 'WinUI');
});

const place = (x: number, y: number, hidden = false) => area({ x, y, width: 150, height: 150, hidden });
// The second finger picks up the wrong thing before the winning move and lets go half a second
// after it, while the win is already being decided. The late mistake must not turn it into a loss.
it.each(['14_51', '15_219', '15_285'])('%s is won though a second finger errs while it is decided', async (name) => {
  const { row, roads } = catalogue.find((level) => level.name === name)!;
  const game = await Game.start();
  await game.open(row);
  await game.play(roads.win.slice(0, -1));
  const [wrong] = roads.lose!;
  if (wrong?.do !== 'drag') throw new Error('the first mistake is no drag');
  const { fingers } = game.engine;
  fingers.down(90, await game.reach(wrong.on));
  await game.play(roads.win.slice(-1));
  await game.tick(0.5);
  const target = game.find(String(wrong.to))!.toWorld();
  fingers.move(90, target);
  await game.tick();
  fingers.up(90, target);
  await game.until('the win', () => game.screen === 'WinUI');
});

const warns = say('猫', '别碰！', 'scared');
/**
 * 门 remembers the warning as a state, 钟 counts knocks, and 花瓶 is replaced by a second vase at the
 * same spot that loses when tapped. 箱子 needs three knocks to vanish, 抽屉 uncovers a key that wins
 * at the cat, and 考卷 judges whether 笔 was tapped before.
 */
const fragile = level15(1, {
  name: '别碰',
  title: '别碰',
  hint: '别碰',
  room: { svg: '', width: 750, height: 1250 },
  things: {
    猫: place(0, 300),
    门: place(-250, 0),
    钟: place(0, 0),
    花瓶: place(250, 0),
    又一瓶: place(250, 0, true),
    箱子: place(0, -300),
    抽屉: place(250, -300),
    钥匙: place(250, -300, true),
    考卷: place(-250, 300),
    笔: place(-250, -300),
  },
  touches: {
    钟: onKnocks(2, warns, lose()),
    花瓶: onTap(hide('花瓶'), show('又一瓶'), warns),
    又一瓶: onTap(lose()),
    箱子: onKnocks(3, shake('箱子'), hide('箱子'), reach('开'), handOver(finish('看看'))),
    抽屉: onTap(hide('抽屉'), show('钥匙')),
    考卷: onTap(say('猫', '没写完就交？'), judge()),
    笔: onTap(reach('写完')),
  },
  items: { 门: [tapped({ if: [WARNED] }, lose()), tapped({ adds: [WARNED] }, warns)], 钥匙: dropped('猫', {}, win()) },
  states: { win: ['写完'], other: [WARNED, '开'] },
  won: [],
  lost: [],
  roads: { win: [] },
});

/**
 * A tap starts every 0.2 seconds, each with a finger of its own. The spot is read once at the
 * beginning, so later taps hit whatever has come to lie there, such as the second vase after the
 * first one has gone.
 */
const tapQuickly = async (game: Game, name: string, times: number) => {
  const spot = game.find(name)!.toWorld();
  for (let i = 0; i < times; i++) {
    game.engine.fingers.down(i, spot);
    await game.tick(0.05);
    game.engine.fingers.up(i, spot);
    await game.tick(0.15);
  }
};

it.each([
  { what: 'a state', name: '门' },
  { what: 'the number of taps', name: '钟' },
  { what: 'what comes into its place', name: '花瓶' },
])('a warning can be read before the next touch counts, where $what makes that one cost the level', async ({ name }) => {
  const game = await openLevel(fragile);
  // Without a pause for reading, the second of these taps would lose: 钟, for one, loses on its
  // second knock. All three fall within 0.6 seconds, so the level must still run afterwards.
  await tapQuickly(game, name, 3);
  await game.tick(3);
  expect(game.screen).toBe('LevelPre_15');
  // Now that the warning has had its three seconds, one tap is enough to lose.
  await tapQuickly(game, name, 1);
  await game.until('the loss', () => game.screen === 'OverUI');
});

it('knocks that open something count as quick as they come, though the script goes on from there', async () => {
  const game = await openLevel(fragile);
  await tapQuickly(game, '箱子', 3);
  expect(game.find('箱子')!.active).toBe(false);
});

it('what wins is not refused when it is carried as soon as it lies there', async () => {
  const game = await openLevel(fragile);
  await tapQuickly(game, '抽屉', 1);
  // No time passes between the tap that uncovers the key and the slide, so a pause like the one
  // after a warning would swallow the winning move.
  await game.slide(game.find('钥匙')!.toWorld(), [game.find('猫')!.toWorld()]);
  await game.until('the win', () => game.screen === 'WinUI');
});

it('what is missing at the judgement can\'t be done while somebody says so', async () => {
  const game = await openLevel(fragile);
  await tapQuickly(game, '考卷', 1);
  // Either tap would reach 写完, the state a win asks for, if it counted while the cat still speaks.
  await tapQuickly(game, '笔', 2);
  await game.until('the loss', () => game.screen === 'OverUI');
});
