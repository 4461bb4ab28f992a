/** Remembers keys; one that is set twice counts once. */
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
