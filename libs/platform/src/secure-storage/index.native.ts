import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import { IS_IOS } from '../device';
import { keyValueStorage } from '../key-value-storage';

/** An entry in the application's own storage, which is deleted together with the application. */
const MARK = 'has-secrets';

/**
 * A push message can start the application while the device is locked. Backups of an iPhone leave
 * these entries out.
 */
const OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * On iOS, entries of the keychain stay when the application is deleted. After a new installation they
 * are removed, so that the user isn't signed in already.
 */
const isNewInstallation = async () => IS_IOS && !(await keyValueStorage.getItem(MARK));

export const secureStorage = {
  async get(key: string): Promise<string | null> {
    if (await isNewInstallation()) {
      await deleteItemAsync(key);
      return null;
    }
    const value = await getItemAsync(key);
    // Earlier versions stored the entry with other options.
    if (IS_IOS && value) await setItemAsync(key, value, OPTIONS).catch(() => {});
    return value;
  },
  async set(key: string, value: string): Promise<void> {
    await setItemAsync(key, value, OPTIONS);
    if (await isNewInstallation()) await keyValueStorage.setItem(MARK, 'true');
  },
  remove: (key: string): Promise<void> => deleteItemAsync(key),
  /** Does nothing, because only other windows of a browser could change the value. */
  watch(_key: string, _listener: (value: string | null) => void): void {},
};
