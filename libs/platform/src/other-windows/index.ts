/** After this time, the other windows have received a message. */
const MESSAGE_DELAY_MS = 1000;

/**
 * Sends messages to the other windows of the same browser, through events of the local storage.
 * Windows receive a message before changes that are stored after it.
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
   * Calls the listener when the browser shows a page again from its back/forward cache. Most
   * browsers don't deliver messages that were sent while the page was there.
   */
  listenToReturn(listener: () => void): void {
    addEventListener('pageshow', ({ persisted }) => persisted && listener());
  },
  /**
   * Runs a task while no other window runs it. If another window was first, waits for it to end and
   * for its messages to arrive.
   */
  async alone(subject: string, task: () => Promise<void>): Promise<void> {
    const { locks } = navigator;
    // Browsers have locks only on secure pages.
    if (!locks) return task();
    const isDone = await locks.request(subject, { ifAvailable: true }, async (lock) => {
      if (lock) await task();
      return Boolean(lock);
    });
    if (isDone) return;
    await locks.request(subject, async () => {
      await new Promise((resolve) => setTimeout(resolve, MESSAGE_DELAY_MS));
      await task();
    });
  },
};
