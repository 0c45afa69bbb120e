// Some hosts run on engines without the youngest functions of the language's library. This script runs before all others.

function add(target: object, functions: Record<string, (this: any, ...args: any[]) => unknown>): void {
  for (const [name, value] of Object.entries(functions)) {
    // The check also finds inherited functions, so what the engine brings itself stays. Defined
    // this way the additions are not enumerable, and for...in over a list does not meet them.
    if (!(name in target)) Object.defineProperty(target, name, { value, configurable: true, writable: true });
  }
}

function lastIndex(list: readonly unknown[], test: (item: unknown) => boolean): number {
  let i = list.length - 1;
  while (i >= 0 && !test(list[i])) i--;
  // It is -1 when nothing passes, and findLast then reads index -1, which gives undefined.
  return i;
}

// The third is the parent that all typed arrays share.
for (const lists of [Array, String, Object.getPrototypeOf(Float32Array)]) {
  add(lists.prototype, {
    at(index: number) {
      // With three items, at(-1) reads index 2.
      return this[index < 0 ? this.length + index : index];
    },
  });
}
add(Array.prototype, {
  findLast(test) {
    return this[lastIndex(this as unknown[], test)];
  },
  findLastIndex(test) {
    return lastIndex(this as unknown[], test);
  },
});
add(Object, { hasOwn: (object: object, key: PropertyKey) => Object.prototype.hasOwnProperty.call(object, key) });
add(String.prototype, {
  *matchAll(pattern: RegExp) {
    // The copy counts its own lastIndex from 0, so the caller's pattern is not moved.
    const own = new RegExp(pattern);
    for (let match = own.exec(String(this)); match; match = own.exec(String(this))) yield match;
  },
});
