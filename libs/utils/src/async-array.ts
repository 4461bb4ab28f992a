/** An array with a `forEach` for asynchronous functions. */
export class AsyncArray<T> extends Array<T> {
  /**
   * `map` and similar methods return a plain array, because they call the constructor with a
   * length.
   */
  static get [Symbol.species]() {
    return Array;
  }

  constructor(...items: T[]) {
    super();
    this.push(...items);
  }

  /** Waits for each step before the next one, and stops when a step fails. */
  async asyncForEach(step: (item: T, index: number) => unknown): Promise<void> {
    for (const [index, item] of this.entries()) await step(item, index);
  }
}
