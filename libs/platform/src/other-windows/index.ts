/** So long, what a window has told may be on its way to the others. */
const NEWS_MS = 1000;

/**
 * The other windows of the same browser. What is told goes through the storage and is kept nowhere;
 * they hear it before anything that is stored afterwards.
 */
export const otherWindows = {
  async tell(subject: string, text: string): Promise<void> {
    localStorage.setItem(subject, text);
    localStorage.removeItem(subject);
  },
  listen(subject: string, listener: (text: string) => void): void {
    addEventListener('storage', ({ key, newValue }) => {
      if (key === subject && newValue !== null) listener(newValue);
    });
  },
  /**
   * Pages that were left are put aside, and shown again when somebody goes back. Of what other windows
   * told meanwhile, most browsers tell them nothing.
   */
  listenToReturn(listener: () => void): void {
    addEventListener('pageshow', ({ persisted }) => persisted && listener());
  },
  /** Does something once no other window does it, and after hearing what that one had to tell. */
  async alone(subject: string, task: () => Promise<void>): Promise<void> {
    const { locks } = navigator;
    // Only secure pages have them.
    if (!locks) return task();
    const isDone = await locks.request(subject, { ifAvailable: true }, async (lock) => {
      if (lock) await task();
      return Boolean(lock);
    });
    if (isDone) return;
    await locks.request(subject, async () => {
      await new Promise((resolve) => setTimeout(resolve, NEWS_MS));
      await task();
    });
  },
};
