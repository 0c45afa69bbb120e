import type { Component } from './Component';

export type ComponentClass<T extends Component = Component> = new () => T;
/** Base classes can be asked for too. */
export type ComponentType<T extends Component = Component> = abstract new () => T;

const byName = new Map<string, ComponentClass>();

/**
 * Makes component classes known by name, for prefabs and look-ups. Called as `register({ TimeItem })`,
 * so the name is a property key and survives minifying.
 */
export function register(classes: Record<string, ComponentClass>): void {
  for (const [name, type] of Object.entries(classes)) byName.set(name, type);
}

export function classNamed(name: string): ComponentClass | undefined {
  return byName.get(name);
}

export function nameOfClass(type: ComponentType): string | undefined {
  for (const [name, known] of byName) if (known === type) return name;
  return undefined;
}

/** A class, or a class name; an unknown name matches nothing. */
export function resolveClass<T extends Component>(type: ComponentType<T> | string): ComponentType<T> | undefined {
  return typeof type === 'string' ? (byName.get(type) as ComponentClass<T> | undefined) : type;
}
