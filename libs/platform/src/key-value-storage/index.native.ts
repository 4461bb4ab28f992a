import storage from '@react-native-async-storage/async-storage';
import { IS_ANDROID } from '../device';

/**
 * Android stores longer entries, but can't read them again: a row of its database must fit into a
 * buffer of 2 MB.
 */
const MAX_BYTES = 2_000_000;
const MAX_BYTES_OF_LETTER = 3;

const isTooLong = (value: string) =>
  value.length * MAX_BYTES_OF_LETTER > MAX_BYTES &&
  new TextEncoder().encode(value).length > MAX_BYTES;

export const keyValueStorage = {
  getItem: storage.getItem,
  removeItem: storage.removeItem,
  /** Rejects without space, and keeps the former entry. */
  async setItem(key: string, value: string): Promise<void> {
    if (IS_ANDROID && isTooLong(value)) throw new Error(`The entry ${key} is too long.`);
    await storage.setItem(key, value);
  },
};
