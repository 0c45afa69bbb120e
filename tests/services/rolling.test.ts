/*
 * Checks the rolling of numbers in labels by stepping the engine's loop by hand. roll() puts a
 * label into the scene, starts the animation and notes each new text, so the tests compare whole
 * sequences and not single frames.
 */
import { expect, test } from 'vitest';
import { Label, loop, Node, scene } from '#engine';
import { ActionTools } from '#script/common/ActionTools';

/** What a label shows on the way to the goal. */
async function roll(text: string, goal: number, steps = 60): Promise<string[]> {
  const label = new Node().addComponent(Label, { text });
  label.node.parent = scene;
  ActionTools._ins.gunNumLabAni(label, goal);
  const shown: string[] = [];
  for (let i = 0; i < steps; i++) {
    await loop.step();
    // Leaves out the text from before the roll and any repeats, so a label that stays as it is
    // gives an empty list.
    if (shown.at(-1) !== label.text && (shown.length > 0 || label.text !== text)) shown.push(label.text);
  }
  return shown;
}

test('numbers roll step by step and end on the exact value', async () => {
  expect(await roll('', 5)).toEqual(['1', '2', '3', '4', '5']);
  expect(await roll('0.5', 3)).toEqual(['1', '2', '3']);
  expect(await roll('2', 2)).toEqual([]);
  const up = await roll('0', 100);
  // Steps of 3 reach 87 after 29 of them; the last one then jumps by 13 to land on 100.
  expect([up[0], up.at(-2), up.at(-1)]).toEqual(['3', '87', '100']);
});

test('a new roll ends the old one, also when nothing is left to roll', async () => {
  const label = new Node().addComponent(Label, { text: '0' });
  label.node.parent = scene;
  ActionTools._ins.gunNumLabAni(label, 20);
  for (let i = 0; i < 10; i++) await loop.step();
  const now = label.text;
  // The goal is what the label already shows. If the first roll were still running, the text would
  // climb on towards 20.
  ActionTools._ins.gunNumLabAni(label, Number(now));
  for (let i = 0; i < 10; i++) await loop.step();
  expect(label.text).toBe(now);
});
