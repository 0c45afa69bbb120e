/*
 * Runs the life cycle of components: load, enable, start, update, disable, destroy. Showing a node
 * loads the active part of its branch before anything in it is enabled, and enabling puts a
 * component into the sets that the step functions walk; hiding takes it out again. Destroying only
 * marks a node or component and queues it, and `buryDead` later takes it apart. Component
 * callbacks go through `attempt`, so one that throws does not keep the others from running.
 */
import { attempt } from '../time/attempt';
import { steps } from '../time/steps';
import { hideTweens, showTweens, stopTweens } from '../time/tweens';
import type { Component } from './Component';
import type { Node } from './Node';

// Which components run now. Sets keep their order and may change while they are walked.
const starting = new Set<Component>();
const updating = new Set<Component>();
const following = new Set<Component>();

let dying: Node[] = [];
let dyingComponents: Component[] = [];

/** Called when a node stops being shown, so that its touches end. */
const hideHooks: ((node: Node) => void)[] = [];

export function onNodeHidden(hook: (node: Node) => void): void {
  hideHooks.push(hook);
}

/** A node and all above it have become active: load and enable what lies in it, parents first. */
export function showNode(node: Node): void {
  const woken: Component[] = [];
  // Two passes, so that an `onEnable` can count on the `onLoad` calls of the whole woken branch
  // having run.
  wake(node, woken);
  for (const component of woken) showComponent(component);
}

function wake(node: Node, woken: Component[]): void {
  node.shown = true;
  showTweens(node);
  for (const component of [...node.components]) {
    // An `onLoad` that hides the node ends the pass: later components stay unloaded until the next
    // showing, and `showComponent` turns away those already collected.
    if (!node.shown) return;
    load(component);
    woken.push(component);
  }
  // An `onLoad` above may have hidden, moved or already woken a child: ask each one again.
  for (const child of [...node.children]) {
    if (node.shown && child.parent === node && child.active && !child.shown) wake(child, woken);
  }
}

function load(component: Component): void {
  if (component.loaded || component.removed) return;
  component.loaded = true;
  // `startComponents` compares this: loaded in step 7 means started in step 8 at the earliest.
  component.loadedAt = steps.current;
  starting.add(component);
  attempt(() => component.onLoad?.());
}

export function showComponent(component: Component): void {
  if (component.running || !component.enabled || !component.isValid || !component.node.shown) return;
  load(component);
  component.running = true;
  // Hiding dropped it from the queue, so one that was hidden before its `start` is queued again
  // here.
  if (!component.started) starting.add(component);
  if (component.update) updating.add(component);
  if (component.lateUpdate) following.add(component);
  attempt(() => component.onEnable?.());
}

export function hideComponent(component: Component): void {
  if (!component.running) return;
  // Cleared before `onDisable`, so that a nested call returns at once instead of running the
  // callback twice.
  component.running = false;
  starting.delete(component);
  updating.delete(component);
  following.delete(component);
  attempt(() => component.onDisable?.());
}

export function hideNode(node: Node): void {
  node.shown = false;
  hideTweens(node);
  for (const hook of hideHooks) hook(node);
  for (const component of [...node.components]) hideComponent(component);
  for (const child of [...node.children]) if (child.shown) hideNode(child);
}

/** The component's node was shown when it was added. */
export function addedComponent(component: Component): void {
  if (!component.node.shown) return;
  load(component);
  showComponent(component);
}

export function startComponents(): void {
  // A running component whose node is still matches neither branch and stays queued for a later
  // step.
  for (const component of [...starting]) {
    if (!component.running || !component.isValid) {
      starting.delete(component);
    } else if (component.loadedAt < steps.current && !component.node.isStill) {
      starting.delete(component);
      component.started = true;
      attempt(() => component.start?.());
    }
  }
}

const runs = (component: Component) => component.isValid && !component.node.isStill;

export function updateComponents(dt: number): void {
  // The set is walked live: a component enabled by an earlier `update` may be reached in this same
  // walk, and `started` holds back one that is new.
  for (const component of updating) if (component.started && runs(component)) attempt(() => component.update!(dt));
}

export function lateUpdateComponents(dt: number): void {
  for (const component of following) if (runs(component)) attempt(() => component.lateUpdate!(dt));
}

export function destroyNode(node: Node): void {
  if (!node.isValid) return;
  dying.push(node);
  endLife(node);
}

/** From now on nothing of the node runs by itself; it stays in the tree until the step ends. */
function endLife(node: Node): void {
  node.isValid = false;
  stopTweens(node);
  for (const child of node.children) endLife(child);
}

export function removeComponent(component: Component): void {
  if (component.removed) return;
  component.removed = true;
  dyingComponents.push(component);
}

export function buryDead(): void {
  while (dying.length > 0 || dyingComponents.length > 0) {
    // Fresh lists catch what an `onDestroy` destroys in turn; the outer loop takes them in its
    // next round.
    const nodes = dying;
    const components = dyingComponents;
    dying = [];
    dyingComponents = [];
    for (const component of components) {
      const { node } = component;
      if (!node.components.includes(component)) continue;
      hideComponent(component);
      if (component.loaded) attempt(() => component.onDestroy?.());
      node.components.splice(node.components.indexOf(component), 1);
      node.redraw();
    }
    for (const node of nodes) {
      node.parent = null;
      bury(node);
    }
  }
}

function bury(node: Node): void {
  node.isValid = false;
  for (const component of [...node.components]) {
    if (component.loaded) attempt(() => component.onDestroy?.());
    // Keeps a late `removeComponent` from queueing it and `load` from loading it.
    component.removed = true;
  }
  node.view?.release();
  node.view = null;
  for (const child of [...node.children]) bury(child);
}
