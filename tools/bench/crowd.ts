/*
 * Describes one busy scene, so that the engine and the hand-written version draw the same thing.
 * Counts, places and texts are plain functions and constants that both use; makeCrowd() builds the
 * engine's version, where a single component moves all pictures in each step.
 */
import { Component, Label, Mask, Node, scene, Sprite, type SpriteFrame } from '#engine';

export const PICTURES = 1000;
export const LABELS = 40;
/** So many of the pictures lie in a masked box. */
export const MASKED = 200;
export const BOX = 400;

/** Where a picture is after so many frames, and how far it has turned. */
export function placeOf(picture: number, frame: number): { x: number; y: number; angle: number } {
  // Masked pictures swing 250 to each side, past the box's edge at 200, so the mask has something
  // to cut.
  const reach = picture < MASKED ? 250 : 350;
  return {
    x: Math.sin(frame / 100 + picture) * reach,
    y: Math.cos(frame / 130 + picture * 1.7) * reach * 2,
    angle: frame * (1 + (picture % 7)),
  };
}

export const textOf = (label: number) => `标签 ${label}`;
/**
 * Four columns and ten rows around the centre: label 0 lies at (-270, -675), label 39 at (270,
 * 675).
 */
export const labelPlace = (label: number) => ({ x: (label % 4) * 180 - 270, y: Math.floor(label / 4) * 150 - 675 });

class Crowd extends Component {
  private frame = 0;
  readonly people: Node[] = [];

  override update(): void {
    this.frame += 1;
    this.people.forEach((person, i) => {
      const { x, y, angle } = placeOf(i, this.frame);
      person.x = x;
      person.y = y;
      person.angle = angle;
    });
  }
}

/** The scene that the engine is measured with. */
export function makeCrowd(frames: readonly SpriteFrame[]): void {
  const crowd = scene.addComponent(Crowd);
  const box = scene.addChild(new Node('box'));
  box.setSize(BOX, BOX);
  box.addComponent(Mask);
  for (let i = 0; i < PICTURES; i++) {
    // The headless measurement looks people up by these names.
    const person = new Node(`person ${i}`);
    // Frames are dealt out in turn, so the list needs at least one.
    person.addComponent(Sprite, { frame: frames[i % frames.length]! });
    person.parent = i < MASKED ? box : scene;
    crowd.people.push(person);
  }
  for (let i = 0; i < LABELS; i++) {
    const node = scene.addChild(new Node(`label ${i}`));
    node.position = labelPlace(i);
    node.addComponent(Label, { text: textOf(i) });
  }
}
