/** A set of keys. */
export class ListTracker {
  private readonly keys = new Set<string>();

  get size(): number {
    return this.keys.size;
  }

  set(key: string) {
    this.keys.add(key);
  }

  has(key: string): boolean {
    return this.keys.has(key);
  }

  clear() {
    this.keys.clear();
  }
}
