const KEY = 'device-id';

/**
 * Identifies this browser to the server. Created at the first start, and kept in the local storage.
 */
export const DEVICE_UNIQUE_ID = readOrCreateId();

function readOrCreateId(): string {
  // Not `randomUUID`, which browsers have only on secure pages.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const created = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    const stored = localStorage.getItem(KEY);
    if (!stored) localStorage.setItem(KEY, created);
    return stored || created;
  } catch {
    // A browser that blocks the storage gets a new id at each start.
    return created;
  }
}
