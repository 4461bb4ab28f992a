import { uuid } from 'expo';
import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';

const KEY = 'device-id';

/** Names this device to the server; drawn once and kept where other applications can't read it. */
export const DEVICE_UNIQUE_ID = readOrDraw();

function readOrDraw(): string {
  const drawn = uuid.v4();
  try {
    const kept = getItem(KEY);
    // A message may start the application while the device is locked.
    if (!kept) setItem(KEY, drawn, { keychainAccessible: AFTER_FIRST_UNLOCK });
    return kept || drawn;
  } catch {
    // A locked or damaged key store must not keep the application from starting.
    return drawn;
  }
}
