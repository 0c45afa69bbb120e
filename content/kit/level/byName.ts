/** A record with an entry for each name. */
export const byName = <const K extends string, V>(names: readonly K[], make: (name: K, i: number) => V) =>
  Object.fromEntries(names.map((name, i) => [name, make(name, i)])) as Record<K, V>;
