import { otherWindows } from '../other-windows';

/**
 * Where credentials live between runs. The browser has no keychain; its local storage is readable
 * by this origin alone.
 */
export const secureStorage = {
  async get(key: string): Promise<string | null> {
    return localStorage.getItem(key);
  },
  async set(key: string, value: string): Promise<void> {
    localStorage.setItem(key, value);
  },
  async remove(key: string): Promise<void> {
    localStorage.removeItem(key);
  },
  /** Hears what another window of the browser makes of an entry. */
  watch(key: string, listener: (value: string | null) => void): void {
    addEventListener('storage', (event) => {
      if (event.key === key) listener(event.newValue);
    });
    otherWindows.listenToReturn(() => listener(localStorage.getItem(key)));
  },
};
