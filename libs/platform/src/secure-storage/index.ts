import { otherWindows } from '../other-windows';

const read = (key: string) => {
  const shared = localStorage.getItem(key);
  // The copy in the session storage is older.
  if (shared !== null) sessionStorage.removeItem(key);
  return shared ?? sessionStorage.getItem(key);
};

/**
 * Where credentials live between runs. The browser has no keychain; its local storage is readable
 * by this origin alone.
 */
export const secureStorage = {
  async get(key: string): Promise<string | null> {
    return read(key);
  },
  /** Rejects when the storage is full. The value is kept all the same, until the window is closed. */
  async set(key: string, value: string): Promise<void> {
    try {
      localStorage.setItem(key, value);
    } catch (error) {
      localStorage.removeItem(key);
      sessionStorage.setItem(key, value);
      throw error;
    }
  },
  async remove(key: string): Promise<void> {
    localStorage.removeItem(key);
    sessionStorage.removeItem(key);
  },
  /** Hears what another window of the browser makes of an entry. */
  watch(key: string, listener: (value: string | null) => void): void {
    addEventListener('storage', (event) => {
      if (event.key === key) listener(event.newValue);
    });
    otherWindows.listenToReturn(() => listener(read(key)));
  },
};
