/** Work that is done once for all who ask. What failed is forgotten, so the next one who asks tries again. */
export class Shared<T> {
  private readonly works = new Map<string, Promise<T>>();

  get(key: string, start: () => Promise<T>): Promise<T> {
    const known = this.works.get(key);
    if (known) return known;
    const work = start();
    this.works.set(key, work);
    work.catch(() => this.works.get(key) === work && this.works.delete(key));
    return work;
  }

  has(key: string): boolean {
    return this.works.has(key);
  }

  forget(key: string): void {
    this.works.delete(key);
  }

  clear(): void {
    this.works.clear();
  }
}
