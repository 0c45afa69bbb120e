/** Something that lasts as long as anybody wants it to. */
export class Hold {
  private readonly holders = new Set<object>();

  constructor(private readonly change: (isOn: boolean) => void) {}

  get isOn(): boolean {
    return this.holders.size > 0;
  }

  /** Returns what lets go again. Each holder lets go of his own hold only; the last one ends it. */
  take(): () => void {
    const holder = {};
    this.holders.add(holder);
    if (this.holders.size === 1) this.change(true);
    return () => {
      if (this.holders.delete(holder) && !this.isOn) this.change(false);
    };
  }
}
