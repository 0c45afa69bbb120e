/*
 * Plays small levels made of data and checks the rules of the level engine: lists of steps,
 * touches, items with rules, voices, and how a level ends, is revived or is left. openLevel builds
 * a level from smallLevel and a few things; the test then moves fingers and lets game time pass
 * with tick, or waits with until. What happened is read mostly from the list of reached states and
 * the name of the current screen. Steps made by reach leave their mark in that list, so its
 * content and order show which steps ran. Modules of the game are imported inside the tests, after
 * the level was opened, so that they are those of the running game.
 */
import type { Label } from '#engine';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import type { TweenStep } from '#script/game/LvJson';
import type { LvItem } from '#script/game/LvItem';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import type { LevelPre_18 } from '#script/game/Game_18/LevelPre_18';
import { openLevel, smallLevel, thing } from './harness/openLevel';
import { node, type Part } from '../content/kit';
import type { Game } from './harness/Game';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

/**
 * The lists that a level runs when it is won or lost. These go to the result without any delay.
 */
const ENDINGS = [
  { node: 'winGameAni', interTween: [{ type: 'win' }] as TweenStep[] },
  { node: 'overGameAni', interTween: [{ type: 'over' }] as TweenStep[] },
];

/**
 * Looked up on each call, since a replay puts another level into the scene and a kept reference
 * would point to the old one.
 */
const level = (game: Game) => game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
const states = (game: Game) => level(game).finishStateArr;
/** What a counter over the picture shows. */
const count = (game: Game, name: string) => game.find(name)!.find('num')!.findComponent<Label>(game.engine.Label)!.text;
/**
 * A step whose one effect is a name in the list of states, which makes it a marker for how far a
 * list has come.
 */
const reach = (state: string): TweenStep => ({ type: 'finish', value: `addState_${state}` });

describe('a list of steps', () => {
  const run = async (steps: TweenStep[]) => {
    const game = await openLevel(smallLevel({}, thing('甲'), thing('乙', 200)));
    const item = level(game).itemOn(game.find('甲')!) as LvItem;
    // Called directly rather than by a touch, so a test can look at the states before any game
    // time has passed.
    item.runTweenInfo(steps);
    return game;
  };

  it('acts at once, and in the next step of the game with all that takes no time', async () => {
    const game = await run([reach('一'), reach('二'), reach('三'), { type: 'delay', value: 0.1 }, reach('四')]);
    // The first step has run inside the call itself. The next two take no time but wait for the
    // next step of the game.
    expect(states(game)).toEqual(['一']);
    await game.tick();
    expect(states(game)).toEqual(['一', '二', '三']);
    // Half of the delay of 0.1 s is not enough; with the 0.1 s that follow, 0.15 s have passed and
    // the last marker is reached.
    await game.tick(0.05);
    expect(states(game)).toEqual(['一', '二', '三']);
    await game.tick(0.1);
    expect(states(game)).toEqual(['一', '二', '三', '四']);
  });

  it('stops when it hides its own node, even in its first step, and goes on when that shows again', async () => {
    const game = await run([{ type: 'active', value: false }, reach('后来')]);
    // A whole second passes while the node is hidden, and the rest of the list must wait all that
    // time.
    await game.tick(1);
    expect(states(game)).toEqual([]);
    game.find('甲')!.active = true;
    await game.tick(0.1);
    expect(states(game)).toEqual(['后来']);
  });

  it('repeats as often as it says and never stalls the game', async () => {
    const game = await run([{ type: 'moveBy', value: { x: 10 } }, { type: 'repeat', value: 3 }, reach('不会')]);
    await game.tick(0.5);
    // 3 means three rounds in all, not three more after the first: 3 × 10 = 30. The marker behind
    // the repeat is not reached.
    expect([game.find('甲')!.x, states(game)]).toEqual([30, []]);
    const item = level(game).itemOn(game.find('乙')!) as LvItem;
    // An endless list of steps without duration would hang the game if its rounds ran within one
    // step. More than 10 degrees in half a second shows that it does advance.
    item.runTweenInfo([{ type: 'rotateBy', value: 1 }, { type: 'repeat', value: -1 }]);
    await game.tick(0.5);
    expect(game.find('乙')!.angle).toBeGreaterThan(10);
  });

  it('lets a step for another node act there without waiting, and logs a node that is missing', async () => {
    const game = await run([
      { type: 'moveTo', node: '乙', value: { x: 0, y: 50 }, time: 1 },
      { type: 'active', node: '没有', value: false },
      reach('不等'),
    ]);
    // The move of the other node lasts 1 s, but the list has already passed it and the missing
    // node after 0.1 s.
    await game.tick(0.1);
    expect(states(game)).toEqual(['不等']);
    expect(game.logs).toContain('找不到节点：没有');
    // With this second 1.1 s have passed, so the move that nobody waited for is complete.
    await game.tick(1);
    expect(game.find('乙')!.position).toEqual({ x: 0, y: 50 });
  });
});

describe('a thing of the picture', () => {
  // The gap decides: 0.1 s between two taps makes a double tap, 0.4 s does not. A double tap must
  // not leave the mark of the single one as well.
  it.each([
    { does: 'two quick taps', touches: 2, gap: 0.1, expected: ['双击'] },
    { does: 'a single tap', touches: 1, gap: 0.1, expected: ['单击'] },
    { does: 'two slow taps', touches: 2, gap: 0.4, expected: ['单击'] },
  ])('answers $does', async ({ touches, gap, expected }) => {
    // Both rules sit on the same node, so a single tap can be answered when it is clear that no
    // second one follows.
    const entry = (interType: 'click' | 'clickNum', state: string) => ({
      ...{ node: '鼓', interType, interValue: 2, isAllClick: true },
      interTween: [reach(state)],
    });
    const game = await openLevel(smallLevel({ InterArr: [entry('click', '单击'), entry('clickNum', '双击')] }, thing('鼓')));
    for (let i = 0; i < touches; i++) {
      await game.press('鼓', 0.03);
      await game.tick(gap);
    }
    // Gives a single tap the time to be answered after the wait for a second one.
    await game.tick(0.3);
    expect(states(game)).toEqual(expected);
  });

  it('fires a long press once while the finger is down, and none after it was switched off', async () => {
    const hold = (node: string) => ({ node, interType: 'longTouch' as const, interValue: 0.5, isAllClick: true, interTween: [reach(node)] });
    const off = { node: '关', interType: 'touchStart' as const, isAllClick: true, interTween: [{ type: 'setClick', value: false } as TweenStep] };
    const game = await openLevel(smallLevel({ InterArr: [hold('开'), off, hold('关')] }, thing('开', -200), thing('关', 200)));
    // The finger stays down for more than twice the 0.5 s that the rule asks for, and still the
    // press may fire once.
    await game.press('开', 1.2);
    await game.press('关', 0.2);
    // Switched on again after the finger has gone. If the broken-off press were still being timed,
    // it would now come through and add its mark.
    (level(game).itemOn(game.find('关')!) as LvItem).isClick = true;
    await game.tick(1);
    expect(states(game)).toEqual(['开']);
  });

  it('is pushed open by one long way, not by many short ones', async () => {
    const push = { node: '箱', interType: 'touchMoveRightLen' as const, interValue: 70, isAllClick: true, interTween: [reach('开')] };
    const game = await openLevel(smallLevel({ InterArr: [push] }, thing('箱')));
    // Each way is 40 and below the 70 asked for, though the box ends up beyond 90. The ways must
    // not be added up.
    for (let i = 0; i < 3; i++) await game.drag('箱', { x: game.find('箱')!.x + 40, y: 0 });
    expect([game.find('箱')!.x > 90, states(game)]).toEqual([true, []]);
    // A single way of 80 passes 70, so the box opens.
    await game.drag('箱', { x: game.find('箱')!.x + 80, y: 0 });
    expect(states(game)).toEqual(['开']);
  });

  it('goes back when it is dropped on nothing', async () => {
    const drop = { node: '球', interType: 'touchMove' as const, interNode: ['门'], isAllClick: true, interTween: [reach('进球')] };
    const game = await openLevel(smallLevel({ InterArr: [drop] }, thing('门', 250, 300), thing('球')));
    // The gate is at (250, 300), far from this spot, so the ball has to be back at its start
    // within 0.3 s.
    await game.drag('球', { x: 0, y: -300 });
    await game.tick(0.3);
    expect([game.find('球')!.position, states(game)]).toEqual([{ x: 0, y: 0 }, []]);
    await game.drag('球', '门');
    expect(states(game)).toEqual(['进球']);
  });

  it('is out of reach while the HUD covers it', async () => {
    const ring = { node: '铃', interType: 'click' as const, isAllClick: true, interTween: [reach('响')] };
    const game = await openLevel(smallLevel({ InterArr: [ring] }, thing('铃')));
    const { EventManager } = await import('#script/manager/EventManager');
    const spot = game.find('铃')!.toWorld();
    // The same spot is touched twice, first with clicks disabled and then enabled. The fingers are
    // used directly, so the touch is sent even while the thing is covered.
    for (const isOpen of [false, true]) {
      EventManager.ins.emit(EVENT_NAME_ENUM.ENABLE_CLICK, isOpen);
      game.engine.fingers.down(5, spot);
      await game.tick(0.1);
      game.engine.fingers.up(5, spot);
      await game.tick(0.1);
      expect(states(game)).toEqual(isOpen ? ['响'] : []);
    }
  });
});

it('speaks with one voice, also when several lines begin at the same moment', async () => {
  const say = (resUrl: string): TweenStep => ({ type: 'finish', value: { str: resUrl, audio: { resUrl, value: 1 } } });
  // No line waits for the one before it, so all four begin within the first moments; the last one
  // has to silence the others, also where a clip occurs twice.
  const chorus = { node: '合唱', interType: 'click' as const, interTween: [say('一秒'), say('又一秒'), say('一秒'), say('又一秒')] };
  const game = await openLevel(smallLevel({ InterArr: [chorus] }, thing('合唱')));
  const { AudioManager } = await import('#script/manager/AudioManager');
  await game.tap('合唱');
  await game.tick(0.2);
  // The name of the second clip ends with that of the first, so this one test catches both.
  const heard = () => [...AudioManager.audioDic.keys()].filter((clip) => clip.endsWith('一秒'));
  expect(heard()).toEqual(['又一秒']);

  // A record with a subtitle and a bubble is two voices.
  const both = { str: '旁白', audio: { resUrl: '一秒', value: 1 }, sayInfo: { node: '合唱', str: '我', audio: { resUrl: '又一秒', value: 1 } } };
  // Lets the earlier voice run out, or it would be counted among the two below.
  await game.tick(2);
  level(game).finishTween(both, null);
  await game.tick(0.2);
  // Sorted because it does not matter which of the two voices began first.
  expect(heard().sort()).toEqual(['一秒', '又一秒']);
});

it('that collects things is decided when the last line in a bubble was heard, not in the middle of it', async () => {
  // Both things speak through the same bubble, and each line is tied to the thing that was tapped.
  const find = (node: string, clip: string) => ({ node, interType: 'click', sayInfo: { node: '气泡', str: clip, audio: { resUrl: clip, value: 1 } } });
  const data = { keyNum: 2, itemInfos: [find('甲', '一秒'), find('乙', '又一秒')], InterArr: [{ node: 'winGame', interTween: [{ type: 'win' } as TweenStep] }] };
  // The name 18_1 makes this a level of LevelPre_18, in place of the LevelPre_15 that the other
  // tests use.
  const game = await openLevel({ ...smallLevel(data, thing('甲', -200), thing('乙', 200), node('气泡', { active: false })), name: '18_1' });
  await game.tap('甲');
  await game.tick(0.6);
  await game.tap('乙');
  // The second line began about 0.6 s after the first. Both things are collected by now, but that
  // line is still being spoken, so the end has to wait.
  await game.tick(0.7);
  const { ending } = game.engine.scene.findComponent<LevelPre_18>('LevelPre_18')!;
  expect(ending.hasBegun).toBe(false);
  await game.tick(0.5);
  expect(ending.hasBegun).toBe(true);
});

describe('an item with rules', () => {
  // A broom with one rule for being dropped on the floor. Whatever is passed in is added to the
  // item itself, not to the level.
  const broom = (more = {}) => ({
    itemInfos: [
      {
        node: '扫帚',
        interArr: [{ interNode: '地', addState: ['完成'], interTween: [reach('列表'), { type: 'finish', value: 'updateWin' }] }],
        ...more,
      },
    ],
    InterArr: ENDINGS,
  });

  it('starts its list before it reaches its states, and a complete story wins', async () => {
    // winStates asks for the mark of the list and for that of the rule. updateWin is the second
    // step of the list and so comes a step of the game later, when both are there.
    const game = await openLevel(smallLevel({ ...broom(), winStates: ['列表', '完成'] }, thing('地', 0, -300), thing('扫帚')));
    await game.drag('扫帚', '地');
    expect(states(game)).toEqual(['列表', '完成']);
    await game.until('the win', () => game.screen === 'WinUI');
  });

  it('charges a wrong drop for each of its flags, and offers more steps once at the end', async () => {
    // Both flags are set on one item, and each of them costs a step at a wrong drop.
    const data = { ...broom({ isNotReturnInitPos: true, cuowuJianNum: true }), totalStep: 3 };
    const game = await openLevel(smallLevel(data, thing('地', 0, -300), thing('扫帚')));
    await game.drag('扫帚', { x: 100, y: 200 });
    // 3 - 2 = 1 after a single wrong drop.
    expect([game.screen, count(game, 'stepItem')]).toEqual(['LevelPre_15', '1']);
    // One step is left for two charges. Both could call for the offer, yet one screen may open.
    await game.drag('扫帚', { x: -100, y: 200 });
    await game.until('the offer', () => game.screen === 'StepUI');
    await game.tick(0.5);
    expect(game.find('PopLayer')!.children).toHaveLength(1);
    await game.tap('addBtn');
    await game.tick(0.5);
    expect(count(game, 'stepItem')).toBe('2');
  });

  it('answers one finger of several, and never a tap that no rule asks for', async () => {
    // The rule asks for a state that is not there at first, so the first tap fits no rule and must
    // stay without a sound.
    const rules = [{ click: true, haveState: ['开'], interTween: [reach('点'), reach('再')] }];
    const game = await openLevel(smallLevel({ itemInfos: [{ node: '帽子', interArr: rules }], InterArr: ENDINGS }, thing('帽子')));
    const { fingers } = game.engine;
    const { AudioManager } = await import('#script/manager/AudioManager');
    const clicks = vi.spyOn(AudioManager, 'playAudio');
    await game.tap('帽子');
    expect(clicks).not.toHaveBeenCalled();
    level(game).addHaveStates(['开']);
    // Three fingers land on the hat before the game makes its next step.
    for (const id of [91, 92, 93]) fingers.down(id, { x: id - 92, y: 0 });
    await game.tick();
    // A raised zIndex tells that the item is being held.
    expect(game.find('帽子')!.zIndex).toBe(1);
    // The fingers leave in another order than they came. The tap must sound once, and the hat must
    // be put down again in the end.
    for (const id of [92, 91, 93]) {
      fingers.up(id, { x: 0, y: 0 });
      await game.tick(0.2);
    }
    expect([clicks.mock.calls.length, game.find('帽子')!.zIndex]).toEqual([1, 0]);
  });

  it('is no tap on the bag that it is taken out of', async () => {
    const bag = { node: '包', interType: 'click' as const, isAllClick: true, interTween: [reach('合上')] };
    // The winning state is out of reach here, so the updateWin in the broom's list cannot end the
    // level before the states are read.
    const data = { ...broom(), InterArr: [bag, ...ENDINGS], winStates: ['别的'] };
    // The broom is a child of the bag, so a finger on the broom lies on the bag too. The bag's
    // mark must not appear.
    const game = await openLevel(smallLevel(data, thing('地', 0, -300), node('包', { width: 200, height: 200 }, thing('扫帚'))));
    await game.drag('扫帚', '地');
    await game.tick(0.2);
    expect(states(game)).toEqual(['列表', '完成']);
  });

  it('goes home when it was switched off under the finger', async () => {
    const game = await openLevel(smallLevel(broom(), thing('地', 0, -300), thing('扫帚')));
    const item = game.find('扫帚')!;
    const { fingers } = game.engine;
    fingers.down(90, await game.reach('扫帚'));
    // Moves in two parts with a step of the game after each, so that the broom is really being
    // carried; the check below confirms it.
    for (const y of [60, 120]) {
      fingers.move(90, { x: 0, y });
      await game.tick();
    }
    expect(item.y).toBeGreaterThan(50);
    // Touches are switched off in the middle of the drag. Lifting the finger must still bring the
    // broom home, or it would hang where it was.
    level(game).enableTouches(false);
    fingers.up(90, { x: 0, y: 120 });
    await game.tick(0.5);
    expect(item.position).toEqual({ x: 0, y: 0 });
  });

  it('stays under the finger while the enlarged picture scrolls at its border', async () => {
    const game = await openLevel(smallLevel(broom(), thing('地', 0, -300), thing('扫帚')));
    // The picture can scroll when it is larger than the view, hence the pinch first.
    await game.play([{ do: 'pinch', on: 'huaPre', by: 900 }]);
    const picture = level(game).huaNode!;
    expect(picture.scale).toBeGreaterThan(1.5);
    const item = game.find('扫帚')!;
    const { fingers } = game.engine;
    const from = await game.reach('扫帚');
    fingers.down(90, from);
    await game.tick();
    for (const x of [200, 300, 340, 350]) {
      fingers.move(90, { x, y: from.y });
      await game.tick();
    }
    const before = picture.x;
    // The finger rests at 350 during this time, so any movement of the picture comes from
    // scrolling at the border.
    await game.tick(0.3);
    expect(picture.x).toBeLessThan(before - 50);
    // The picture has moved left by more than 50, so the item's place within it had to change for
    // it to remain at 350 in the world.
    expect(item.toWorld().x).toBeCloseTo(350);
    fingers.up(90, { x: 350, y: from.y });
    await game.tick(0.2);
  });
});

it('tells a paid answer in words when its picture does not load', async () => {
  // The picture named here cannot be loaded, so the words have to take its place.
  const keyInfo = { tipInfo: '想一想', keySprUrl: ['spr/没有'], keyInfos: ['先敲门'] };
  const game = await openLevel(smallLevel({ keyInfo }));
  await game.tap('tipBtn');
  await game.tap('keyBtn');
  await game.tick(1);
  const texts = game.find('content')!.findComponents(game.engine.Label).map(({ text }) => text);
  expect([game.screen, texts]).toEqual(['TipUI', ['先敲门']]);
});

describe('the end of a level', () => {
  // A level with a clock that asks for a verdict in the given word. Fields passed in last replace
  // those of the same name, InterArr included.
  const judged = (word: string, more = {}) => ({
    InterArr: [
      { node: '钟', interType: 'click' as const, isAllClick: true, interTween: [{ type: 'finish', value: word } as TweenStep] },
      ...ENDINGS,
    ],
    ...more,
  });

  it('is decided once, and each replay begins anew with one HUD', async () => {
    const data = judged('updateIsWin');
    const game = await openLevel(smallLevel(data, thing('钟')));
    for (let i = 0; i < 3; i++) {
      await game.tap('钟');
      // A second loss right after the tap. The level may be gone by then, hence the question mark.
      level(game)?.ending.lose();
      await game.until('the end', () => game.screen === 'OverUI');
      await game.tick(1);
      // Two verdicts, but one result screen.
      expect(game.find('PopLayer')!.children).toHaveLength(1);
      await game.tap('againBtn');
      await game.until('the level', () => game.screen === 'LevelPre_15' && game.find('LevelPre_Common'));
      await game.tick(0.5);
      // A mark from the round before or a second HUD would show that the replay took something
      // over.
      expect([states(game), game.find('GameCommonLayer')!.children.length]).toEqual([[], 1]);
    }
  });

  it('can be undone by a revive: the countdown goes on from where it stood', async () => {
    // With a reviveGame list a loss leads to ReviveUI; the levels here without one go to OverUI.
    const revive = { node: 'reviveGame', interTween: [{ type: 'finish', value: 'addState_复活' } as TweenStep] };
    const data = judged('updateIsWin');
    const game = await openLevel(smallLevel({ ...data, InterArr: [...data.InterArr, revive] }, thing('钟')));
    const time = () => game.engine.scene.findComponent<import('#script/item/TimeItem').TimeItem>('TimeItem')!;
    await game.tap('钟');
    await game.until('the revive screen', () => game.screen === 'ReviveUI');
    const left = time().timer;
    // Five seconds on the revive screen must not cost any time of the level.
    await game.tick(5);
    expect(time().timer).toBe(left);
    await game.tap('reviveBtn');
    await game.tick(3);
    expect([game.screen, states(game), time().timer < left]).toEqual(['LevelPre_15', ['复活'], true]);
    // The revive has also taken back the verdict, so the level can be lost a second time.
    await game.tap('钟');
    await game.until('the revive screen', () => game.screen === 'ReviveUI');
  });

  it('leaves nothing to a revive that could decide; what the story has begun is done', async () => {
    const slow = (node: string, ...then: TweenStep[]) => ({ node, interType: 'click' as const, isAllClick: true, interTween: then });
    const say: TweenStep = { type: 'finish', value: { str: '哼', audio: { resUrl: '一秒', value: 1 } } };
    const data = judged('updateIsWin', { sayUpdateIsWin: true, totalStep: 1 });
    const others = [
      slow('甲', { type: 'delay', value: 15 }, { type: 'finish', value: 'TcStep' }, { type: 'finish', value: 'updateIsWin' }),
      slow('乙', { type: 'moveBy', value: { x: 50 }, time: 4 }, reach('到家'), { type: 'active', value: false }, { type: 'finish', value: 'updateIsWin' }),
      slow('丙', say),
      { node: 'reviveGame', interTween: [{ type: 'active', node: '乙', value: true } as TweenStep] },
    ];
    const things = ['甲', '乙', '丙'].map((name, i) => thing(name, i * 150 - 150, 200));
    const game = await openLevel(smallLevel({ ...data, InterArr: [...data.InterArr, ...others] }, thing('钟'), ...things));
    for (const name of ['甲', '乙', '丙', '钟']) await game.tap(name);
    await game.until('the revive screen', () => game.screen === 'ReviveUI', 0.5);
    await game.tap('reviveBtn');
    await game.tick(0.2);
    // It started at 0 and is at 50 with its mark set, though the 4 s had not run out: what was
    // under way is brought to its end, not cut off.
    expect([game.find('乙')!.x, states(game)]).toEqual([50, ['到家']]);
    // Longer than the delay of 15 s and than the spoken line, so any verdict left over would have
    // come by now.
    await game.tick(30);
    expect(game.screen).toBe('LevelPre_15');
    await game.tap('钟');
    await game.until('the revive screen', () => game.screen === 'ReviveUI');
  });

  it('leaves a room that nobody has entered yet as it is, until the player comes in after the revive', async () => {
    const room = (name: string, ...things: Part[]) => node(name, { active: false }, ...things);
    const InterArr = [
      ...judged('updateIsWin').InterArr,
      { node: '门', interType: 'click' as const, isAllClick: true, interTween: [{ type: 'active', node: '房间', value: true } as TweenStep] },
      { node: 'reviveGame', interTween: [] },
    ];
    // The lamp lies in a room that is not active, so its list has to wait until the door shows the
    // room.
    const InitArr = [{ node: '灯', interTween: [reach('灯亮了'), { type: 'moveBy', value: { x: 90 }, time: 1 } as TweenStep] }];
    const game = await openLevel(smallLevel({ InterArr, InitArr }, thing('钟'), thing('门', 200), room('房间', thing('灯', -200))));
    const lamp = () => [game.find('灯')!.x, states(game)];
    await game.tap('钟');
    await game.until('the revive screen', () => game.screen === 'ReviveUI');
    await game.tick(1);
    await game.tap('reviveBtn');
    await game.tick(2);
    // The revive completes what has begun, but this list has not, so the lamp is still at -200
    // without a mark.
    expect(lamp()).toEqual([-200, []]);
    await game.tap('门');
    await game.tick(2);
    // -200 + 90 = -110: the list runs from its start once the room is shown.
    expect(lamp()).toEqual([-110, ['灯亮了']]);
  });

  const says = (value: string): TweenStep => ({ type: 'finish', value });
  const runs = (value: string): TweenStep => ({ type: 'otherTween', node: 'viewBg', value });
  // The win is asked for while the loss is already under way, and what the revive takes back
  // decides. If the needed state is still there the win comes; if it is gone the win must not
  // come. With an empty winStates there is nothing to take away, and it comes in any case.
  it.each([
    { asks: says('updateWin'), back: '别的', isWon: true },
    { asks: says('updateIsWin'), back: '别的', isWon: true },
    { asks: says('updateWin'), back: '完成', isWon: false },
    { asks: runs('winGameAni'), back: '完成', isWon: false },
    { asks: runs('winGameAni'), back: '完成', winStates: [], isWon: true },
  ])('comes after a revive that takes back "$back" when $asks.value was heard during the loss: $isWon', async ({ asks, back, isWon, winStates = ['完成'] }) => {
    const tap = (node: string, ...interTween: TweenStep[]) => ({ node, interType: 'click' as const, isAllClick: true, interTween });
    const InterArr = [
      tap('对', reach('完成'), { type: 'delay', value: 0.5 }, asks),
      tap('错', runs('overGameAni')),
      { node: 'winGameAni', interTween: [{ type: 'win' }] as TweenStep[] },
      { node: 'overGameAni', interTween: [{ type: 'delay', value: 1 }, { type: 'over' }] as TweenStep[] },
      { node: 'reviveGame', interTween: [{ type: 'finish', value: `removeState_${back}` }] as TweenStep[] },
    ];
    const game = await openLevel(smallLevel({ InterArr, winStates }, thing('对', -200), thing('错', 200)));
    await game.tap('对');
    await game.tap('错');
    await game.until('the revive screen', () => game.screen === 'ReviveUI');
    await game.tap('reviveBtn');
    await game.tick(3);
    expect(Boolean(game.find('WinUI'))).toBe(isWon);
  });

  it.each([{}, { isSubtitle: '0', isDialogue: '0' }])('comes at the same moment with the settings %o', async (settings) => {
    const line = { type: 'finish', value: { str: '听好了', audio: { resUrl: '一秒', value: 1 } } } as TweenStep;
    const data = { InterArr: [{ node: '钟', interType: 'click' as const, interTween: [line] }, ...ENDINGS], sayUpdateIsWin: true };
    // Settings are stored under keys that begin with the name and version of the game, so they
    // must be written that way before the level opens.
    const storage = new Map(Object.entries(settings).map(([key, value]) => [`Velmora_v1.0.0${key}`, value]));
    const game = await openLevel(smallLevel(data, thing('钟')), { storage });
    await game.tap('钟');
    // Hiding subtitles and dialogue must not shorten the line: after 1.55 s the level is still on
    // in both cases.
    await game.tick(1.55);
    expect(game.screen).toBe('LevelPre_15');
    await game.until('the end', () => game.screen === 'OverUI', 0.5);
  });

  /** Screens load through this; what it resolves to comes first. */
  const delay = async (name: string, until: () => Promise<unknown>) => {
    const { ResManager } = await import('#script/manager/ResManager');
    // Taken before the spy is set, or the replacement would call itself without end.
    const load = ResManager.ins.loadRes.bind(ResManager.ins) as typeof ResManager.ins.loadRes;
    vi.spyOn(ResManager.ins, 'loadRes').mockImplementation(async (path, ...rest) => {
      // Just the named screen is held up; other resources load as usual.
      if (path.endsWith(name)) await until();
      return load(path, ...rest) as never;
    });
  };

  // Three ways to an end: a win, a loss, and time running out, where the list asks for no verdict
  // and the countdown of 2 s does the work.
  it.each([
    ['WinUI', [reach('完成'), { type: 'finish', value: 'updateIsWin' }]],
    ['OverUI', [{ type: 'finish', value: 'updateIsWin' }]],
    ['TimeUI', [{ type: 'delay', value: 1 }]],
  ] as [string, TweenStep[]][])('asks for %s until it comes', async (screen, interTween) => {
    const tap = { node: '钟', interType: 'click' as const, isAllClick: true, interTween };
    const storage = new Map<string, string>();
    const game = await openLevel(smallLevel({ InterArr: [tap, ...ENDINGS], downTimeNum: 2 }, thing('钟')), { storage });
    // The first two attempts fail and the third succeeds, so the screen comes only if it is asked
    // for again.
    let failures = 2;
    await delay(screen, () => (failures-- > 0 ? Promise.reject(new Error('offline')) : Promise.resolve()));
    await game.tap('钟');
    await game.tick(3);
    // A win is stored before its screen has loaded, so a player who is offline does not lose it.
    // The other two ends store none.
    expect([game.screen, [...storage.keys()].some((key) => key.endsWith('pass15_1'))]).toEqual(['LevelPre_15', screen === 'WinUI']);
    await game.until('the screen', () => game.screen === screen);
  });

  it('shows nothing any more to a player who has skipped the level meanwhile', async () => {
    const game = await openLevel(smallLevel(judged('updateIsWin'), thing('钟')));
    let arrive = () => {};
    await delay('OverUI', () => new Promise<void>((resolve) => (arrive = resolve)));
    // Both places are worked out beforehand, because the fingers have to be down at the same time.
    const spots = [await game.reach('passBtn'), await game.reach('钟')];
    for (const [i, spot] of spots.entries()) game.engine.fingers.down(50 + i, spot);
    await game.tick();
    // The clock is let go first and the skip button right after, with no step of the game between
    // them. So the loss is already asking for its screen when the level is left.
    for (const i of [1, 0]) game.engine.fingers.up(50 + i, spots[i]!);
    await game.until('the selection', () => game.screen === 'LevelUI');
    arrive();
    await game.tick(1);
    // The late screen must not open over the selection, nor may the layer that blocks touches
    // remain active.
    expect([game.screen, game.find('BlockLayer')!.active]).toEqual(['LevelUI', false]);
  });

  it('without its list still leads to the result screen', async () => {
    // Keeps the clock and drops both endings, so the loss finds no list to run.
    const game = await openLevel(smallLevel({ InterArr: judged('updateIsWin').InterArr.slice(0, 1) }, thing('钟')));
    await game.tap('钟');
    await game.until('the end', () => game.screen === 'OverUI');
    expect(game.logs.join()).toContain('找不到列表：overGameAni');
  });
});

it('a level that is left while it loads leaves nothing behind', async () => {
  const game = await openLevel(smallLevel({}, thing('钟')));
  const { LevelManager } = await import('#script/manager/LevelManager');
  const { UIManager } = await import('#script/manager/UIManager');
  // Not awaited, so that the test can leave in the middle of loading.
  void LevelManager.ins.loadLevelPre();
  // The moment in which the new level is already in the scene but its HUD is not. Leaving here
  // must stop the HUD from being added afterwards.
  await game.until('the new level', () => game.find('LoadGameUI') && !game.find('LevelPre_Common') && game.find('LevelPre_15'));
  UIManager.ins.goHome();
  await game.tick(2);
  expect([game.screen, game.find('GameCommonLayer')!.children.length]).toEqual(['LevelUI', 0]);
  expect(game.find('BlockLayer')!.active).toBe(false);
});
