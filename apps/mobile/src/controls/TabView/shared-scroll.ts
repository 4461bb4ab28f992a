type Listener = (offset: number) => void;
export type ScrollOptions = { offset: number; animated?: boolean | null };

/**
 * The scroll positions of tabs under a shared header. It remembers the position of each tab, and
 * tells the lists of the open one when it changes. Every offset counts from the top of the header.
 */
export class SharedScroll {
  offset = 0;
  headerHeight = 0;
  private current = '';
  private readonly positions = new Map<string, number>();
  private readonly listeners = new Map<string, Set<Listener>>();
  private readonly scrollPage: (options: ScrollOptions) => void;

  constructor(scrollPage: (options: ScrollOptions) => void) {
    this.scrollPage = scrollPage;
  }

  /** Opens another tab, at the position where it was left. */
  enter(key: string) {
    if (this.isCurrent(key)) return;
    this.positions.set(this.current, this.offset);
    this.offset = this.getPosition(key);
    this.current = key;
    this.scrollPage({ offset: this.offset, animated: false });
  }

  /**
   * The position where the tab was left. A tab that wasn't scrolled begins at its top, below the
   * visible part of the header.
   */
  private getPosition(key: string) {
    const position = this.positions.get(key) ?? 0;
    return position > this.headerHeight ? position : Math.min(this.offset, this.headerHeight);
  }

  /** How far a tab must be moved down to be seen at its own position while another tab is open. */
  getShift(key: string) {
    if (this.isCurrent(key)) return 0;
    const { headerHeight, offset } = this;
    return Math.max(offset, headerHeight) - Math.max(this.getPosition(key), headerHeight);
  }

  /** The position of a tab that isn't open is stored until it opens. */
  scrollTo(key: string, options: ScrollOptions) {
    if (this.isCurrent(key)) this.scrollPage(options);
    else this.positions.set(key, options.offset);
  }

  private isCurrent(key: string) {
    return key === this.current;
  }

  scrolled(offset: number) {
    this.offset = offset;
    for (const listener of this.listeners.get(this.current) ?? []) listener(offset);
  }

  setHeaderHeight(height: number) {
    // A screen behind another one reports a height of 0.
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
