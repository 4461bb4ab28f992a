import { otherWindows } from '../other-windows';

const read = (key: string) => {
  const shared = localStorage.getItem(key);
  // The copy in the session storage is older.
  if (shared !== null) sessionStorage.removeItem(key);
  return shared ?? sessionStorage.getItem(key);
};

/**
 * Stores credentials. Browsers have no key store, but only pages of this origin can read the
 * storage.
 */
export const secureStorage = {
  async get(key: string): Promise<string | null> {
    return read(key);
  },
  /** Throws if the local storage is full, but still keeps the value until the window is closed. */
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
  /** Calls the listener when another window of the browser changes the entry. */
  watch(key: string, listener: (value: string | null) => void): void {
    addEventListener('storage', (event) => {
      if (event.key === key) listener(event.newValue);
    });
    otherWindows.listenToReturn(() => listener(read(key)));
  },
};
