import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { keyValueStorage } from '../key-value-storage';

/** Stands in the application's own storage, which goes with the application. */
const MARK = 'has-secrets';

export const secureStorage = {
  /**
   * The keychain of an iPhone outlives the application. Whoever installs it again begins anew, so
   * what an earlier installation has left there is thrown away.
   */
  async get(key: string): Promise<string | null> {
    if (await keyValueStorage.getItem(MARK)) return getItemAsync(key);
    await deleteItemAsync(key);
    return null;
  },
  async set(key: string, value: string): Promise<void> {
    await keyValueStorage.setItem(MARK, 'true');
    // A message may start the application while the device is locked.
    await setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK });
  },
  remove: (key: string): Promise<void> => deleteItemAsync(key),
  /** There is only one window. */
  watch(_key: string, _listener: (value: string | null) => void): void {},
};
