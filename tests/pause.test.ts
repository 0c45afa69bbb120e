/*
 * Checks what stands still while a screen or a video lies over a level, and what goes on
 * afterwards: movement, countdown, sound and music. The tests mostly start something with a tap,
 * note its state, cover the level, let time pass and compare, then uncover it and wait for the
 * rest. Videos come from a fake host that is put in place by stubs, and these are taken away after
 * each test so that they don't reach the next.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { TweenStep } from '#script/game/LvJson';
import type { TimeItem } from '#script/item/TimeItem';
import type { Game } from './harness/Game';
import { openLevel, smallLevel, thing } from './harness/openLevel';
import { FakeByteDance } from './hosts/fakes/FakeByteDance';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

const onTap = (node: string, ...interTween: TweenStep[]) => ({ node, interType: 'click' as const, isAllClick: true, interTween });
const tell = (value: string): TweenStep => ({ type: 'finish', value });
const timer = (game: Game) => game.engine.scene.findComponent<TimeItem>('TimeItem')!.timer;
/** A host whose videos the test ends. */
function videos() {
  const host = new FakeByteDance();
  // The stubs are set only when prepare is called, which is left to openLevel; the host is
  // returned as well, so that the test can end the video itself.
  const prepare = () => {
    vi.stubGlobal('tt', host);
    vi.stubEnv('VITE_BYTEDANCE_VIDEO', 'video');
  };
  return { host, prepare };
}

/**
 * Loaded when called, which is after a level has been opened; the imports from #script at the top
 * are types only.
 */
const manager = async () => (await import('#script/manager/AudioManager')).AudioManager;

describe('a level under a screen', () => {
  // The walk covers 60 in 0.8 s and only then asks for the judgement, so OverUI proves that it was
  // finished.
  const walk = onTap(
    '甲',
    { type: 'audio', value: { resUrl: '一秒', value: 1 } },
    { type: 'moveBy', value: { x: 60 }, time: 0.8 },
    tell('updateIsWin'),
  );

  it.each([
    ['pauseBtn', 'PauseUI'],
    ['returnBtn', 'BackUI'],
    ['tipBtn', 'TipUI'],
  ])('stands still from the tap on %s until it is closed, then does the rest', async (button, screen) => {
    const game = await openLevel(smallLevel({ InterArr: [walk], keyInfo: { tipInfo: '走' } }, thing('甲')));
    await game.tap('甲');
    await game.tick(0.4);
    await game.tap(button);
    // Both values are taken right after the tap, before the screen is known to be up: the time it
    // needs to open may cost neither distance nor seconds.
    const { x } = game.find('甲')!;
    const left = timer(game);
    await game.until('the screen', () => game.screen === screen);
    // A minute is far longer than the rest of the walk, so anything still running would show. The
    // sound must also outlast it in audioDic.
    await game.tick(60);
    expect([game.find('甲')!.x, timer(game), game.screen, (await manager()).audioDic.has('一秒')]).toEqual([x, left, screen, true]);
    await game.tap('closeBtn');
    // About 0.4 s of the walk are left, so after 0.2 s the level itself must be on top, not yet
    // OverUI.
    await game.tick(0.2);
    expect([x > 20, game.screen]).toEqual([true, 'LevelPre_15']);
    await game.until('the judgement', () => game.screen === 'OverUI', 1);
  });

  it('goes on when the last of two screens is closed; what it has paused itself stays so', async () => {
    // 钟 stops the countdown and the turning of 乙 from within the level. Closing the screens may
    // set only 甲 going again, which nothing but the screens had stopped.
    const pause = onTap('钟', tell('pauseTime'), { type: 'stop', value: 'pause', node: '乙' });
    const sway = onTap('乙', { type: 'rotateBy', value: 90, time: 9 });
    const game = await openLevel(smallLevel({ InterArr: [walk, pause, sway] }, thing('甲'), thing('乙', 200), thing('钟', -200)));
    // The order matters: 乙 must be turning before 钟 stops it, and 甲 comes last so that its short
    // walk is still under way when the buttons are pressed.
    for (const name of ['乙', '钟', '甲']) await game.tap(name);
    // Both spots are found first, then both fingers go down before either comes up, so that
    // neither screen can cover the other's button.
    const spots = [await game.reach('pauseBtn'), await game.reach('returnBtn')];
    for (const [i, spot] of spots.entries()) game.engine.fingers.down(50 + i, spot);
    await game.tick();
    for (const [i, spot] of spots.entries()) game.engine.fingers.up(50 + i, spot);
    await game.tick(1);
    const state = () => [game.find('甲')!.x, game.find('乙')!.angle, timer(game)];
    const before = state();
    await game.tap('closeBtn');
    await game.tick(2);
    // One screen is still open, so nothing may have moved in these 2 s.
    expect([state(), game.screen.endsWith('UI')]).toEqual([before, true]);
    await game.tap('closeBtn');
    await game.tick(0.3);
    // The state is position, angle and timer; slice(1) leaves the last two, which must be as they
    // were.
    expect([game.find('甲')!.x > before[0]!, game.find('乙')!.angle, timer(game)]).toEqual([true, ...before.slice(1)]);
  });

  it.each(['tipBtn', 'timeBtn', 'passBtn'])('stands still during the video of %s, and goes on when that is refused', async (button) => {
    const { host, prepare } = videos();
    const game = await openLevel(smallLevel({ InterArr: [walk] }, thing('甲')), { prepare });
    await game.tap('甲');
    await game.tap(button);
    const { x } = game.find('甲')!;
    await game.tick(30);
    expect(game.find('甲')!.x).toBe(x);
    host.video.close({ isEnded: false });
    host.answer(false);
    // No further tap is made: the walk must reach its end by itself.
    await game.until('the judgement', () => game.screen === 'OverUI', 2);
  });

  it('counts on after a hint, and after a video that was refused', async () => {
    const { host, prepare } = videos();
    const game = await openLevel(smallLevel({ InterArr: [onTap('甲')], keyInfo: { tipInfo: '走' } }, thing('甲')), { prepare });
    await game.tap('甲');
    const countsOn = async () => {
      const left = timer(game);
      await game.tick(2.5);
      // The margin is loose on purpose: a timer that counts in whole seconds falls by at least 2
      // in 2.5 s, which is still more than 1.
      expect(timer(game)).toBeLessThan(left - 1);
    };
    // One game goes through all three in turn, so each has to leave the countdown running for the
    // next. Only the video that was watched to its end leaves a screen to close.
    for (const [button, isEnded] of [['tipBtn', false], ['timeBtn', false], ['tipBtn', true]] as const) {
      await game.tap(button);
      await game.tick(1);
      host.video.close({ isEnded });
      host.answer(false);
      await game.tick(1);
      if (isEnded) await game.tap('closeBtn');
      await countsOn();
    }
  });
});

describe('the music', () => {
  const heard = async (game: Game) => {
    const { bgmUrl, bgAudio } = await manager();
    const { audio } = game.engine;
    // Silence gives null, anything else the clip and its volume, so one comparison covers whether,
    // what and how loud.
    return bgAudio !== null && audio.isPlaying(bgAudio) ? [bgmUrl, audio.volume(bgAudio)] : null;
  };
  const music = (volume: number): TweenStep => ({ type: 'switchBgm', value: { resUrl: '一秒', value: volume } });

  it.each([
    ['what the level has changed to', music(0.7), ['一秒', 0.7]],
    ['nothing where the level has stopped it', { type: 'stopBg' } as TweenStep, null],
  ])('is silent under a pause; then plays %s', async (_, change, expected) => {
    // 钟 stops the music before it makes the change, so the first case starts the same clip anew at
    // 0.7 and must not fall back to 0.3.
    const data = { InterArr: [onTap('钟', { type: 'stopBg' }, change)], bgm: { resUrl: '一秒', value: 0.3 } };
    const game = await openLevel(smallLevel(data, thing('钟')));
    expect(await heard(game)).toEqual(['一秒', 0.3]);
    await game.tap('钟');
    await game.tick(0.2);
    // The second round shows that the first pause has not used up or altered what is to be played
    // afterwards.
    for (const button of ['pauseBtn', 'returnBtn']) {
      await game.tap(button);
      await game.tick(0.5);
      expect(await heard(game)).toBeNull();
      await game.tap('closeBtn');
      await game.tick(0.5);
      expect(await heard(game)).toEqual(expected);
    }
  });

  it('stays silent under a pause when a video there is refused', async () => {
    const { host, prepare } = videos();
    const data = { InterArr: [onTap('钟')], bgm: { resUrl: '一秒', value: 0.3 } };
    const game = await openLevel(smallLevel(data, thing('钟')), { prepare });
    await game.tap('pauseBtn');
    await game.until('the pause', () => game.screen === 'PauseUI');
    await game.tick(0.5);
    // Looked up inside PauseUI, because the level has a button of the same name.
    await game.tap(game.find('PauseUI')!.find('passBtn')!);
    await game.tick(1);
    host.video.close({ isEnded: false });
    host.answer(false);
    await game.tick(1);
    // The end of the video may not bring the music back while PauseUI is open; only closing that
    // does.
    expect([game.screen, await heard(game)]).toEqual(['PauseUI', null]);
    await game.tap('closeBtn');
    await game.tick(0.5);
    expect(await heard(game)).toEqual(['一秒', 0.3]);
  });

  it.each([
    ['goes on', [], 0.3],
    ['is as loud as the level starts it, the same clip too', [music(0.8)], 0.8],
  ])('after a revive %s', async (_, interTween, volume) => {
    const ending = { node: 'overGameAni', interTween: [{ type: 'over' } as TweenStep] };
    // A revive plays the steps of reviveGame. With none the music keeps its 0.3; with music(0.8)
    // the new volume must win although the clip is the same.
    const data = { InterArr: [onTap('钟', tell('updateIsWin')), ending, { node: 'reviveGame', interTween }] };
    const game = await openLevel(smallLevel({ ...data, bgm: { resUrl: '一秒', value: 0.3 } }, thing('钟')));
    await game.tap('钟');
    await game.until('the revive screen', () => game.screen === 'ReviveUI');
    expect(await heard(game)).toBeNull();
    await game.tap('reviveBtn');
    await game.tick(0.5);
    expect(await heard(game)).toEqual(['一秒', volume]);
  });
});
