type Listener = (offset: number) => void;
export type ScrollOptions = { offset: number; animated?: boolean | null };

/**
 * Tabs under one header scroll together with it. This remembers where each was left, and tells the
 * shown one how far it has come. Every offset counts from the top of the header.
 */
export class SharedScroll {
  offset = 0;
  headerHeight = 0;
  private current = '';
  private readonly left = new Map<string, number>();
  private readonly listeners = new Map<string, Set<Listener>>();
  private readonly scrollPage: (options: ScrollOptions) => void;

  constructor(scrollPage: (options: ScrollOptions) => void) {
    this.scrollPage = scrollPage;
  }

  /** Another tab takes over, and goes on where it was. */
  enter(key: string) {
    if (this.isCurrent(key)) return;
    this.left.set(this.current, this.offset);
    this.offset = this.getPlace(key);
    this.current = key;
    this.scrollPage({ offset: this.offset, animated: false });
  }

  /** Its own place in its list, or else its top, below what is seen of the header. */
  private getPlace(key: string) {
    const left = this.left.get(key) ?? 0;
    return left > this.headerHeight ? left : Math.min(this.offset, this.headerHeight);
  }

  /** How far a tab must be moved to be seen at its place while another one is still the current. */
  getShift(key: string) {
    if (this.isCurrent(key)) return 0;
    const { headerHeight, offset } = this;
    return Math.max(offset, headerHeight) - Math.max(this.getPlace(key), headerHeight);
  }

  /** A tab that is out of sight will be there when it comes. */
  scrollTo(key: string, options: ScrollOptions) {
    if (this.isCurrent(key)) this.scrollPage(options);
    else this.left.set(key, options.offset);
  }

  private isCurrent(key: string) {
    return key === this.current;
  }

  scrolled(offset: number) {
    this.offset = offset;
    for (const listener of this.listeners.get(this.current) ?? []) listener(offset);
  }

  setHeaderHeight(height: number) {
    // A screen behind another one has no size for a while.
    if (height === 0) return;
    this.headerHeight = height;
    this.scrolled(this.offset);
  }

  listen(key: string, listener: Listener) {
    const listeners = this.listeners.get(key) ?? new Set();
    this.listeners.set(key, listeners.add(listener));
    return () => {
      listeners.delete(listener);
    };
  }
}
