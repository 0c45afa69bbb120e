/** Base of the process-wide managers: each class has one instance, made when it is first asked for. */
export class Singleton {
  static _insatnce: unknown;

  static getInstance<T>(this: new () => T): T {
    // An inherited instance belongs to the base class.
    const owner = this as unknown as typeof Singleton;
    if (!Object.hasOwn(owner, '_insatnce')) owner._insatnce = new this();
    return owner._insatnce as T;
  }
}
