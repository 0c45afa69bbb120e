/*
 * Carries out a list of cues on a level script that offers what `Duel` asks for. `perform` walks
 * the list in order, waits, filters by round and game state, and passes what is left to `act`; a
 * spoken line is awaited last, and its length feeds the next `afterLine`. Targets that can't be
 * found are passed over.
 */
import { tween, type Figure, type Node } from '#engine';
import type { Cue, GAME_STATE_ENUM } from './DuelRules';
import type { LevelScript } from '../script/LevelScript';
import { change } from '../script/looks';
import { playLevelClip } from '../speech/sounds';
import { playLine } from '../speech/speech';

/** What a figure plays when nothing happens. */
const IDLE = 'daiji';

interface Duel extends LevelScript {
  readonly gameState: GAME_STATE_ENUM;
  figure(name: string): Figure | null;
  showLine(bubble: Node | null, text: string): void;
}

/** Lets each cue come true at its moment. `round` is the one that they are about. */
export async function perform(duel: Duel, cues: readonly Cue[] = [], round: number): Promise<void> {
  let line = 0;
  for (const cue of cues) {
    const seconds = cue.after ?? (cue.afterLine === undefined ? 0 : line + cue.afterLine);
    if (seconds > 0) await duel.wait(seconds);
    // A cue without a round compares `round` with itself and so passes; `??` keeps round 0 a real
    // round. A function decides for itself.
    if (typeof cue.round === 'function' ? !cue.round(round) : (cue.round ?? round) !== round) continue;
    if (cue.when && !cue.when.includes(duel.gameState)) continue;
    act(duel, cue);
    if (cue.says) line = await say(duel, cue.says);
  }
}

function act(duel: Duel, cue: Cue): void {
  for (const [clip, volume] of each(cue.sounds)) void playLevelClip({ resUrl: clip, value: volume });
  for (const [clip, volume] of each(cue.music)) duel.music(clip, volume);
  change(duel, [cue]);
  for (const [name, animation] of each(cue.idles)) {
    // A figure already in this animation or in the common idle isn't restarted.
    if (![animation, IDLE].includes(duel.figure(name)?.current ?? '')) duel.play(name, animation);
  }
  for (const name of cue.frees ?? []) {
    const item = duel.item(name);
    if (item) item.isClick = true;
  }
  for (const [name, side] of each(cue.faces)) {
    const node = duel.gN(name);
    // Sets the scale outright, so `side` carries the size too.
    if (node) node.scaleX = side;
  }
  for (const name of cue.turns ?? []) {
    const node = duel.gN(name);
    // Relative, unlike `faces`: a second turn undoes the first.
    if (node) node.scaleX *= -1;
  }
  // `seconds` is split off so that only the target properties reach the tween.
  for (const [name, { seconds, ...place }] of each(cue.slides)) {
    const node = duel.gN(name);
    if (node) tween(node).to(seconds, place).start();
  }
}

/** Resolves to the line's length once it is heard. */
function say(duel: Duel, { bubble, text, clip = text }: NonNullable<Cue['says']>): Promise<number> {
  duel.showLine(duel.gN(bubble), text);
  return playLine({ resUrl: clip, value: 1 });
}

const each = <T>(record: Readonly<Record<string, T>> = {}) => Object.entries(record);
