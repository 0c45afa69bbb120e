// The same scene twice: drawn by the engine, and written by hand with PixiJS.
import { loop, Sheet, SpriteFrame, view } from '#engine';
import { Container, Graphics, ImageSource, Rectangle, Sprite, Text, Texture, WebGLRenderer } from 'pixi.js';
import { Stage } from '../../src/engine/render/Stage';
import { BOX, labelPlace, LABELS, makeCrowd, MASKED, PICTURES, placeOf, textOf } from './crowd';

/** Small, so that drawing without a graphics chip is done before the next frame: only the scripts are measured. */
const WINDOW = { width: 75, height: 160 };
const SCALE = WINDOW.width / 750;
const TILE = 64;
const TILES = 16;

function paintTiles(): ImageBitmap {
  const canvas = new OffscreenCanvas(TILE * TILES, TILE);
  const pen = canvas.getContext('2d')!;
  for (let i = 0; i < TILES; i++) {
    pen.fillStyle = `hsl(${i * 22} 80% 50%)`;
    pen.fillRect(i * TILE + 4, 4, TILE - 8, TILE - 8);
  }
  return canvas.transferToImageBitmap();
}

interface Scene {
  canvas: HTMLCanvasElement;
  draw: () => unknown;
}

async function withPixi(): Promise<Scene> {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ ...WINDOW, antialias: true, backgroundAlpha: 0 });
  document.body.append(renderer.canvas);
  const source = new ImageSource({ resource: paintTiles() });
  const textures = Array.from({ length: TILES }, (_, i) => {
    return new Texture({ source, frame: new Rectangle(i * TILE, 0, TILE, TILE) });
  });
  const stage = new Container({ x: WINDOW.width / 2, y: WINDOW.height / 2, scale: SCALE });
  const box = stage.addChild(new Container());
  box.mask = box.addChild(new Graphics().rect(-BOX / 2, -BOX / 2, BOX, BOX).fill(0));
  const people = Array.from({ length: PICTURES }, (_, i) => {
    return (i < MASKED ? box : stage).addChild(new Sprite({ texture: textures[i % TILES]!, anchor: 0.5 }));
  });
  for (let i = 0; i < LABELS; i++) {
    const { x, y } = labelPlace(i);
    stage.addChild(new Text({ text: textOf(i), style: { fontSize: 40, fill: 'white' }, anchor: 0.5, x, y: -y }));
  }
  let frame = 0;
  const draw = () => {
    frame += 1;
    people.forEach((person, i) => {
      const { x, y, angle } = placeOf(i, frame);
      person.x = x;
      person.y = -y;
      person.angle = -angle;
    });
    renderer.render(stage);
  };
  return { canvas: renderer.canvas, draw };
}

async function withEngine(): Promise<Scene> {
  view.resizeTo(WINDOW.width, WINDOW.height);
  const stage = new Stage();
  const canvas = document.createElement('canvas');
  await stage.open(canvas);
  document.body.append(canvas);
  loop.draw = () => stage.draw();
  const sheet = new Sheet(paintTiles(), TILE * TILES, TILE);
  makeCrowd(
    Array.from({ length: TILES }, (_, i) => {
      return new SpriteFrame(`tile ${i}`, sheet, { region: [i * TILE, 0, TILE, TILE], size: [TILE, TILE] });
    }),
  );
  // What follows the drawing in a step is left out: it waits for continuations, and there are none.
  return { canvas, draw: () => loop.step() };
}

/** The median of the quieter half: other programs get in the way of the rest. */
function typical(times: number[]): number {
  return times.sort((a, b) => a - b)[times.length >> 2]!;
}

const ROUND = 20;

/** Milliseconds that the scripts take for a frame, from some frames in a row. */
async function timeFrames({ canvas, draw }: Scene): Promise<number> {
  const times: number[] = [];
  for (let i = 0; i < ROUND; i++) {
    const start = performance.now();
    const rest = draw();
    times.push(performance.now() - start);
    // Both get the same break, or one of them would find its data still at hand.
    await Promise.all([rest, new Promise((resolve) => setTimeout(resolve))]);
  }
  // Lets the graphics chip finish: no frame of the next round has to wait for it.
  const gl = canvas.getContext('webgl2')!;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  return typical(times);
}

/** In turn, so that whatever else the machine does slows both. */
async function measure(rounds: number): Promise<{ pixi: number; engine: number }> {
  const [pixi, engine] = [await withPixi(), await withEngine()];
  const times = { pixi: [] as number[], engine: [] as number[] };
  for (let i = 0; i < rounds; i++) {
    times.pixi.push(await timeFrames(pixi));
    times.engine.push(await timeFrames(engine));
  }
  return { pixi: typical(times.pixi), engine: typical(times.engine) };
}

Object.assign(window, { measure });
