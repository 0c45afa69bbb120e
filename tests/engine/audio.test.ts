/*
 * Checks playback by counting steps of the game loop, and synthesis by measuring the rendered
 * samples. The playback tests use clips that consist of a name and a length, and a second is sixty
 * steps, so 0.5 s ends with the thirtieth. `ended` collects the names of end callbacks in the
 * order in which they ran. The synthesis tests need no loop: they run the generator to its end and
 * look at the array it returns.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { audio, AudioClip, clock, loop, secondsOf, type SoundRecipe } from '#engine';
import { RATE } from '../../src/engine/audio/synth/samples';
import { synthesise } from '../../src/engine/audio/synthesise';

const clip = (name: string, seconds: number) => new AudioClip(name, { seconds });

async function steps(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await loop.step();
}

let ended: string[];
const tells = (name: string) => () => void ended.push(name);

beforeEach(() => {
  ended = [];
});

describe('sounds', () => {
  it('last as long as their clip, muted or not, and tell only their natural end', async () => {
    const line = audio.play(clip('line', 0.5), { volume: 0 });
    const cut = audio.play(clip('cut', 0.5), { volume: 5 });
    audio.onEnd(line, tells('line'));
    audio.onEnd(cut, tells('cut'));
    clock.after(500, tells('half a second'));
    // A volume of 5 is cut to 1, and an id that was never given out has length 0 instead of
    // raising an error.
    expect([audio.length(line), audio.volume(line), audio.volume(cut), audio.length(999)]).toEqual([0.5, 0, 1, 0]);
    await steps(10);
    audio.stop(cut);
    // 10 and 19 steps make 29, one short of the half second, so the line must still be playing.
    // The next step ends it, and its callback comes before the timer due at the same moment. The
    // sound that was stopped never reports.
    await steps(19);
    expect([audio.isPlaying(line), ended]).toEqual([true, []]);
    await steps(1);
    expect([audio.isPlaying(line), ended]).toEqual([false, ['line', 'half a second']]);
  });

  it('wait while paused, and end with the pass in which they stop looping', async () => {
    const id = audio.play(clip('steps', 0.5), { loop: true });
    audio.onEnd(id, tells('steps'));
    // Seventy steps are two passes of 30 and 10 steps of a third. Ten more make 20, the sixty
    // paused ones do not count, and 9 more make 29: the end comes with the very next step.
    await steps(70);
    audio.setLoop(id, false);
    await steps(10);
    audio.pause(id);
    await steps(60);
    audio.resume(id);
    await steps(9);
    expect(ended).toEqual([]);
    await steps(1);
    expect(ended).toEqual(['steps']);
  });

  it('are one music track and any number of effects', async () => {
    const first = audio.playMusic(clip('day', 1), 0.5);
    const effect = audio.play(clip('effect', 9));
    const second = audio.playMusic(clip('night', 1), 0.3);
    audio.pauseMusic();
    // `isPlaying` is handed to `map` unbound, so it has to work without `this`.
    expect([first, effect, second].map(audio.isPlaying)).toEqual([false, true, false]);
    audio.resumeMusic();
    // Two seconds are twice the clip's length: music that still plays after them must be looping,
    // though nobody asked for it.
    await steps(120);
    expect([audio.isPlaying(second), audio.volume(second)]).toEqual([true, 0.3]);
    audio.stop(second);
    // Resuming may only undo a pause; a track that was stopped stays silent.
    audio.resumeMusic();
    expect(audio.isPlaying(second)).toBe(false);
  });
});

describe('a synthesised sound', () => {
  function render(recipe: SoundRecipe): Float32Array {
    const rendering = synthesise(recipe);
    for (;;) {
      // The samples are the generator's return value, which arrives with `done`. A `for...of` loop
      // would throw it away, so the steps are taken by hand.
      const { done, value } = rendering.next();
      if (done) return value;
    }
  }

  // The root of the mean square, so that positive and negative samples do not cancel out.
  const loudness = (samples: Float32Array) => Math.sqrt(samples.reduce((sum, x) => sum + x * x, 0) / samples.length);

  it.each<SoundRecipe>([
    { kind: 'speech', text: '嗯，不错！', voice: 'girl', mood: 'happy' },
    { kind: 'speech', text: '...', voice: 'man' },
    { kind: 'speech', seconds: 2, voice: 'monster', mood: 'angry' },
    { kind: 'speech', text: '汪汪？', voice: 'dog' },
    { kind: 'tone', name: 'win', pitch: 3 },
    { kind: 'tone', name: 'typing', seconds: 2 },
    { kind: 'tone', name: 'knock', seconds: 0.2 },
    { kind: 'music', mood: 'elegant' },
  ])('has its length, is loud enough and never clips: %j', (recipe) => {
    const samples = render(recipe);
    expect(samples.length).toBe(Math.ceil(secondsOf(recipe) * RATE));
    expect(samples.every((x) => Math.abs(x) < 1)).toBe(true);
    // For a text of dots alone only the length and the peak are checked, not the loudness.
    if ('text' in recipe && recipe.text === '...') return;
    expect(loudness(samples)).toBeGreaterThan(0.05);
    // A sound that breaks off far from zero clicks. Music is left out because its end runs on into
    // its beginning.
    if (recipe.kind !== 'music') expect(Math.abs(samples.at(-1)!)).toBeLessThan(0.01);
  });

  it('speaks for about 0.15 s a character, and loops its music without a gap', () => {
    // Ten characters; the precision of 1 allows anything within 0.05 of 1.6 s.
    expect(secondsOf({ kind: 'speech', text: '今天天气真好啊我们走' })).toBeCloseTo(1.6, 1);
    const music = render({ kind: 'music', mood: 'calm' });
    // The largest jump between neighbouring samples in the first second is the measure: the jump
    // from the last sample back to the first must not exceed it. The music has to be longer than a
    // second, as `i + 1` reads one sample beyond that range.
    const step = Math.max(...music.subarray(0, RATE).map((x, i) => Math.abs(x - music[i + 1]!)));
    expect(Math.abs(music.at(-1)! - music[0]!)).toBeLessThanOrEqual(step);
  });
});
