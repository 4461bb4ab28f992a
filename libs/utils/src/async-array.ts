/** A list that can be walked with a step that takes its time. */
export class AsyncArray<T> extends Array<T> {
  /** What `map` and its kin make is a plain list; they would call the constructor with a length. */
  static get [Symbol.species]() {
    return Array;
  }

  constructor(...items: T[]) {
    super();
    this.push(...items);
  }

  /** Takes one item after the other, and ends with the first step that fails. */
  async asyncForEach(step: (item: T, index: number) => unknown): Promise<void> {
    for (const [index, item] of this.entries()) await step(item, index);
  }
}
