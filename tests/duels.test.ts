/*
 * Plays duels of words up to a win, a loss or a retreat, and checks what is shown and heard on the
 * way. Levels from the catalogue mostly go through Player, which records clips and finds replies
 * in the level's own data; made-up duels come from smallDuel and openLevel. A test usually waits
 * for a state, taps, and lets time pass with tick. The waiting matters, because a touch during a
 * line does something else than a tap on an open question.
 */
import { describe, expect, it, vi } from 'vitest';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import type { Duel } from '#script/game/duel/Duel';
import { Level_23_18 } from '#script/game/Game_23/Level_23_18';
import { Level_23_22 } from '#script/game/Game_23/Level_23_22';
import { Level_23_6 } from '#script/game/Game_23/Level_23_6';
import type { Level_23_Base } from '#script/game/Game_23/Level_23_Base';
import type { LevelPre_23 } from '#script/game/Game_23/LevelPre_23';
import type { InterInfo } from '#script/game/LvJson';
import { catalogue } from '../content/catalogue';
import { Game } from './harness/Game';
import { openLevel, thing } from './harness/openLevel';
import { smallDuel } from './harness/smallDuel';

const STORED = 'Velmora_v1.0.0';
const BUTTONS = ['reply1', 'reply2', 'reply3'];

/** A duel with somebody who picks replies by what they are worth, not by where they lie. */
class Player {
  readonly heard: string[] = [];

  private constructor(
    readonly game: Game,
    private readonly script: string,
  ) {
    const { audio } = game.engine;
    // Bound before the spy replaces it, so that the real clip still plays and the game gets its
    // result back. Without that, isPlaying would have nothing to tell.
    const play = audio.play.bind(audio);
    vi.spyOn(audio, 'play').mockImplementation((clip, options) => {
      this.heard.push(clip.name);
      return play(clip, options);
    });
  }

  static async open(name: string, settings: Record<string, string> = {}): Promise<Player> {
    const { row } = catalogue.find((level) => level.name === name)!;
    const game = await Game.start({
      storage: new Map(Object.entries(settings).map(([key, value]) => [STORED + key, value])),
    });
    // Made before the level is opened, so that clips played during the opening are recorded too.
    const player = new Player(game, `Level_${name}`);
    await game.open(row);
    return player;
  }

  get duel(): Duel {
    return this.game.engine.scene.findComponent<Duel>(this.script)!;
  }

  get round(): number {
    return this.duel.levelPre.progress;
  }

  get isAsked(): boolean {
    return this.game.find('qCon')!.shown;
  }

  /**
   * A visible panel is not enough: it may still belong to the round before, or to a question that
   * has been answered, which isSelect tells. After this wait a tap counts as the reply to the
   * given round.
   */
  asked(round: number): Promise<void> {
    return this.game.until(`question ${round}`, () => this.round === round && this.isAsked && !this.duel.isSelect);
  }

  /** `which` counts the wrong replies. */
  async reply(isRight: boolean, which = 0, round = this.round): Promise<void> {
    // An option starts with what its button shows, followed by its worth. The round is given by
    // hand where progress may have moved on: reply(false, 0, 0) looks for the first wrong reply of
    // round 0 even then.
    const options = this.duel.levelPre.interJson!.answer![round]!.filter((option) => option[1] === isRight);
    await this.game.tap({ among: BUTTONS, shows: options[which]![0] });
  }
}

describe('a duel of words', () => {
  it('hears one reply a round, however fast the player taps', async () => {
    const player = await Player.open('23_6');
    await player.asked(0);
    await player.reply(true);
    await player.reply(false, 0, 0);
    await player.asked(1);
    // Of the clips 10 to 19 just 11 has been heard, so the second tap brought no answer.
    expect(player.heard.filter((clip) => /^1\d$/.test(clip))).toEqual(['11']);
    expect([player.duel.wrongNum, player.game.logs.filter((line) => line.startsWith('当前第')).length]).toEqual([0, 2]);
  });

  it('keeps the next replies up when everything goes fast, and takes hearts from the last one on', async () => {
    const player = await Player.open('23_13', { isPlayAudio: '0' });
    const hearts = () =>
      player.duel.hpNode!.children.map((heart) => heart.getComponent(player.game.engine.Sprite)!.grey);
    await player.asked(0);
    await player.reply(false);
    await player.asked(1);
    // Time for a late closing of round 0 to do harm: the panel of round 1 must still be up and
    // fully opaque afterwards. The one wrong reply has greyed the last of the three hearts.
    await player.game.tick(1);
    expect([player.isAsked, player.game.find('reply1')!.parent!.opacity, hearts()]).toEqual([
      true,
      255,
      [false, false, true],
    ]);
    for (let round = 1; round < 9; round++) {
      await player.asked(round);
      await player.reply(true);
    }
    await player.game.until('the win', () => player.game.screen === 'WinUI');
  });

  it('lets a touch cut the line short, which answers nothing, and asks a lost question again after a revive', async () => {
    const player = await Player.open('23_28');
    const { game } = player;
    const { fingers } = game.engine;
    await game.until('the first line', () => player.heard.includes('1'));
    const button = game.find('reply2')!;
    const spot = button.toWorld();
    // The finger comes down where reply2 lies, while the first line is still heard. That silences
    // the line and brings up the question right under the finger, yet lifting it there must not
    // choose the reply.
    fingers.down(5, spot);
    await game.tick(0.4);
    expect([player.isAsked, game.engine.audio.isPlaying(player.duel.NpcAudioId!)]).toEqual([true, false]);
    fingers.up(5, spot);
    await game.tick(0.2);
    expect([player.duel.isSelect, player.round]).toEqual([false, 0]);

    // Wrong replies in rounds 0, 1 and 2 lead to the offer. The revive asks round 2 again, and a
    // single further wrong reply is enough for the next offer.
    for (const round of [0, 1, 2]) {
      await player.asked(round);
      await player.reply(false);
    }
    await game.until('the offer', () => game.screen === 'ReviveUI');
    await game.tap('reviveBtn');
    await player.asked(2);
    await player.reply(false, 1);
    await game.until('another offer', () => game.screen === 'ReviveUI');
  });

  it('hears everybody out where no story is told', async () => {
    const player = await Player.open('23_6');
    const { game } = player;
    const touch = () => {
      game.engine.fingers.down(5, game.find('对手')!.toWorld());
      game.engine.fingers.up(5, game.find('对手')!.toWorld());
      return game.tick(0.1);
    };
    // The first touch falls into the opening line and must not bring the question up early. The
    // second falls into the line after the reply, where animation and clip have to go on.
    await game.until('the first line', () => player.heard.includes('1'));
    await touch();
    expect(player.isAsked).toBe(false);
    await player.asked(0);
    await player.reply(true);
    await game.tick(0.6);
    await touch();
    expect([player.duel.mainSpine!.current, game.engine.audio.isPlaying(player.duel.MainAudioId!)]).toEqual(['shuohua', true]);
  });

  it('replies by itself where that is switched on, but never for a player who has replied', async () => {
    const player = await Player.open('23_6', { setAutoAnswerActive: 'true', isPlayAudio: '0' });
    await player.asked(0);
    await player.reply(false);
    await player.asked(1);
    expect(player.duel.wrongNum).toBe(0);
    // Counted from the moment the question is found open: after 2.7 nothing has been chosen, after
    // 3.1 in all a reply has been given without a tap.
    await player.game.tick(2.7);
    expect(player.duel.isSelect).toBe(false);
    await player.game.tick(0.4);
    expect(player.duel.isSelect).toBe(true);
    await player.asked(2);
    expect((player.duel as Level_23_Base).wrongNum).toBe(0);
  });

  it('falls silent when the player leaves in the middle of a line', async () => {
    const player = await Player.open('23_10');
    await player.game.until('the first line', () => player.heard.includes('1'));
    await player.game.tap('returnBtn');
    // The way out may show a homeBtn first or lead straight to the selection. Both are accepted
    // here, and the button is tapped just where it is still needed.
    await player.game.until(
      'the way out',
      () => player.game.find('homeBtn')?.shown || player.game.screen === 'LevelUI',
    );
    if (player.game.screen !== 'LevelUI') await player.game.tap('homeBtn');
    await player.game.until('the level selection', () => player.game.screen === 'LevelUI');
    // Marks the end of what was heard before leaving, so that the check below sees only clips that
    // start afterwards.
    const heard = player.heard.length;
    await player.game.tick(8);
    expect(player.heard.slice(heard).filter((clip) => /^\d/.test(clip))).toEqual([]);
    expect(player.game.logs.filter((line) => /Error|找不到/.test(line))).toEqual([]);
  });
});

it('goes back to the fork of its story after a revive, and takes the other way there', async () => {
  const player = await Player.open('23_18');
  const { game } = player;
  const choose = async (clip: string) => {
    await player.asked(player.round);
    const option = player.duel.levelPre.interJson!.answer![player.round]!.find((each) => each[2] === clip)!;
    await game.tap({ among: BUTTONS, shows: option[0] });
    await game.until('the next round', () => !player.duel.isSelect || game.screen === 'ReviveUI', 20);
  };
  // These seven choices end in the offer. The revive leads back to round 3, where the fourth
  // choice took clip 2, and not to the last question. Clip 1 then leads to round 4, with nvren at
  // 900.
  for (const clip of ['1', '1', '1', '2', '3', '3', '3']) await choose(clip);
  await game.tap('reviveBtn');
  await player.asked(3);
  await choose('1');
  expect([player.round, Math.round(game.find('nvren')!.x)]).toEqual([4, 900]);
});

// The number is an index into the winning road: 2 for 23_1 means its third step. The level is
// first lost along its losing road, and the hint must then contain the reply tapped in that step.
it.each([
  ['23_1', 2],
  ['23_5', 2],
  ['23_25', 0],
  ['24_3', 1],
])('hints after the loss of %s at the question that cost it', async (name, question) => {
  const { row, roads, lostOn } = catalogue.find((level) => level.name === name)!;
  const game = await Game.start();
  await game.open(row);
  await game.play(roads.lose!, lostOn);
  await game.until('the loss', () => game.screen === lostOn);
  const [{ LevelBase }, { fittingHint }] = await Promise.all([import('#script/game/LevelBase'), import('#script/ui/hints')]);
  const right = roads.win[question] as { on: { shows: string } };
  expect(fittingHint(LevelBase.current()!.interJson!.keyInfo, true)).toContain(right.on.shows);
});

it('lets the data ask, answer and go on by themselves', async () => {
  const player = await Player.open('23_6');
  const { game } = player;
  await player.asked(0);
  const level = player.duel.levelPre as LevelPre_23;
  // With the duel component gone, the data has to carry the rounds: questions are kept by round,
  // and ans1_2 is the list for round 1 and the second button.
  player.duel.destroy();
  level.interJson!.questions = { 1: ['甲', '乙', '丙'], 2: ['丁', '戊', '己'] };
  level.interJson!.InterArr!.push({ node: 'ans1_2', interTween: [{ type: 'finish', value: 'setQuestion' }] });
  await game.tick();
  // This goes from round 0 to round 1 and shows its three texts. The tap on reply2 then runs
  // ans1_2, whose own setQuestion goes on to round 2.
  level.finishTween('setQuestion', null);
  await game.tick(0.6);
  expect([player.isAsked, level.lbQ.map((label) => label.text)]).toEqual([true, ['甲', '乙', '丙']]);
  await game.tap('reply2');
  await game.tick(0.6);
  expect([level.progress, player.isAsked, level.lbQ.map((label) => label.text)]).toEqual([2, true, ['丁', '戊', '己']]);
  // It says only whether the reply was right.
  level.finishTween('answer_cor', null);
  await game.tick(0.6);
  expect(player.isAsked).toBe(false);
});

it('ends with a deed in the picture, whatever is said meanwhile', async () => {
  // A click on 电话 starts the list winGame, which waits 6 and then wins. The right reply just
  // before it must not move the duel on meanwhile: after 5, progress is still 0 and the level is
  // still open.
  const InterArr: InterInfo[] = [
    { node: '电话', interType: 'click', interTween: [{ type: 'otherTween', node: 'viewBg', value: 'winGame' }] },
    { node: 'winGame', interTween: [{ type: 'delay', value: 6 }, { type: 'win' }] },
  ];
  const game = await openLevel(smallDuel('23_6', Level_23_6, { things: [thing('电话')], data: { InterArr } }));
  const duel = game.engine.scene.findComponent<Duel>('Level_23_6')!;
  await game.until('the first question', () => game.find('qCon')!.shown);
  await game.tap({ among: BUTTONS, shows: '0对' });
  await game.tap('电话');
  await game.tick(5);
  expect([duel.levelPre.progress, game.screen]).toEqual([0, 'LevelPre_23']);
  await game.until('the win', () => game.screen === 'WinUI');
});

it('counts a reply whose own list ends the duel', async () => {
  // The tap goes by text, so the three buttons get the same list and it does not matter which of
  // them shows the right reply. Progress must reach 1 although the list itself ends the duel.
  const InterArr: InterInfo[] = [1, 2, 3].map((n) => ({ node: `ans0_${n}`, interTween: [{ type: 'delay', value: 4 }, { type: 'win' }] }));
  const game = await openLevel(smallDuel('23_6', Level_23_6, { data: { InterArr } }));
  const duel = game.engine.scene.findComponent<Duel>('Level_23_6')!;
  await game.until('the first question', () => game.find('qCon')!.shown);
  await game.tap({ among: BUTTONS, shows: '0对' });
  await game.until('the win', () => game.screen === 'WinUI');
  expect(duel.levelPre.progress).toBe(1);
});

it('lets the player decide after the last reply where the list of that end asks for a deed', async () => {
  const InterArr: InterInfo[] = [
    { node: '符', interType: 'click', interTween: [{ type: 'finish', value: 'Panduan' }] },
    { node: 'winGame', interTween: [{ type: 'delay', value: 4 }, { type: 'finish', value: 'jieguoSB' }] },
    { node: 'winGame1', interTween: [{ type: 'win' }] },
    { node: 'overGame', interTween: [{ type: 'over' }] },
  ];
  // After the only round, winGame waits 4 before it asks for the result. A tap on 符 after 3 comes
  // in time and leads to the win; without it the same wait ends in a loss.
  for (const isDone of [true, false]) {
    const game = await openLevel(smallDuel('23_18', Level_23_18, { rounds: 1, things: [thing('符')], data: { InterArr } }));
    await game.until('the question', () => game.find('qCon')!.shown);
    await game.tap({ among: BUTTONS, shows: '0对' });
    await game.tick(3);
    if (isDone) await game.tap('符');
    await game.until('the end', () => game.screen === (isDone ? 'WinUI' : 'OverUI'));
  }
});

it('asks for a deed in time, and once more after a revive; what has been decided stays so', async () => {
  const game = await openLevel(smallDuel('23_22', Level_23_22, { suffixes: ['1', '2', '3'] }));
  const duel = game.engine.scene.findComponent<Level_23_22>('Level_23_22')!;
  const { EventManager } = await import('#script/manager/EventManager');
  const tell = (word: string) => EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, word);
  const asks = (round: number) => () => duel.levelPre.progress === round && game.find('qCon')!.shown && !duel.isSelect;
  await game.until('the first question', asks(0));

  tell('panduan');
  tell('panduanTrue');
  await game.tick(6);
  expect(game.screen).toBe('LevelPre_23');

  // A reply that is still heard when time is up counts no more.
  tell('panduan');
  await game.tick(4.5);
  await game.tap({ among: BUTTONS, shows: '0错' });
  await game.until('the offer', () => game.screen === 'ReviveUI');
  // The wrong reply has not raised wrongNum, which is still 0. The revive takes one off all the
  // same, hence the -1 below.
  expect([duel.levelPre.progress, duel.wrongNum]).toEqual([1, 0]);
  await game.tap('reviveBtn');
  await game.until('the same question', asks(0));
  expect(duel.wrongNum).toBe(-1);
});

it('shows pictures to reply with, and reacts in two ways to wrong ones', async () => {
  const player = await Player.open('24_1');
  for (const [round, mood] of [
    [0, 'xiao'],
    [1, 'shengqi'],
  ] as const) {
    await player.asked(round);
    const picture = (n: number) =>
      player.game.find(`reply${n}`)!.findComponents(player.game.engine.Sprite)[1]!.frame!.name;
    const options = player.duel.levelPre.interJson!.answer![round]!.map(([name]) => name);
    expect([1, 2, 3].map(picture)).toEqual(options);
    // The round doubles as the number of the wrong reply: the first one in round 0 brings xiao,
    // the second one in round 1 brings shengqi.
    await player.reply(false, round);
    await player.game.until('the reaction', () => player.duel.npcSpine!.current === mood, 8);
  }
});
