import { uuid } from 'expo';
import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';

const KEY = 'device-id';

/**
 * Identifies this device to the server. Created at the first start, and stored in the key store.
 */
export const DEVICE_UNIQUE_ID = readOrCreateId();

function readOrCreateId(): string {
  const created = uuid.v4();
  try {
    const stored = getItem(KEY);
    // A push message can start the application while the device is locked.
    if (!stored) setItem(KEY, created, { keychainAccessible: AFTER_FIRST_UNLOCK });
    return stored || created;
  } catch {
    // The application must start also with a locked or damaged key store.
    return created;
  }
}
