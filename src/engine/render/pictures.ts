import type { Component } from '../scene/Component';
import { Sprite } from '../widgets/Sprite';
import type { Picture } from './Picture';
import { SpritePicture } from './SpritePicture';

/** What the component draws; null for one that draws nothing. */
export function pictureOf(component: Component): Picture | null {
  if (component instanceof Sprite) return new SpritePicture(component);
  return null;
}
