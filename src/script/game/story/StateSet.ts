/** The names of the story states reached so far, in the order in which they were reached, each once. */
export class StateSet {
  names: string[] = [];

  /** Without a list there is no condition. */
  hasAll(wanted?: readonly string[] | null): boolean {
    return !wanted || (wanted.length <= this.names.length && wanted.every((name) => this.names.includes(name)));
  }

  hasNone(unwanted?: string | readonly string[] | null): boolean {
    if (!unwanted) return true;
    const list = typeof unwanted === 'string' ? [unwanted] : unwanted;
    return !list.some((name) => this.names.includes(name));
  }

  hasAny(names?: readonly string[] | null): boolean {
    return this.names.some((name) => names?.includes(name));
  }

  /** Returns the names that are new. */
  add(names: readonly string[]): string[] {
    const added = [...new Set(names)].filter((name) => !this.names.includes(name));
    this.names.push(...added);
    console.log('添加状态数组:', this.names);
    return added;
  }

  /** Returns the names that went. */
  remove(names: readonly string[]): string[] {
    const removed = this.names.filter((name) => names.includes(name));
    this.names = this.names.filter((name) => !names.includes(name));
    console.log('删除状态数组:', this.names);
    return removed;
  }

  /** The win rule: something was reached, and exactly what was wanted. */
  equals(wanted: readonly string[]): boolean {
    const { names } = this;
    return names.length > 0 && names.length === wanted.length && names.every((name) => wanted.includes(name));
  }
}
