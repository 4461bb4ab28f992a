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
};
