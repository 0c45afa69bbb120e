import type { Container } from 'pixi.js';
import type { Component } from '../scene/Component';

/** What one component draws: a Pixi object around its node's anchor, with y down. */
export interface Picture {
  readonly component: Component;
  readonly object: Container;
  /** Follows the component and its node; `changes` are bits of `Change`. */
  update(changes: number): void;
  /** Gives back the graphics memory that it alone has used. */
  release?(): void;
}
