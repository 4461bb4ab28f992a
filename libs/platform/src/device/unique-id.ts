const KEY = 'device-id';

/** Names this browser to the server; drawn once and kept with the site's data. */
export const DEVICE_UNIQUE_ID = readOrDraw();

function readOrDraw(): string {
  // Not randomUUID: browsers offer it on secure origins only.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const drawn = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    const kept = localStorage.getItem(KEY);
    if (!kept) localStorage.setItem(KEY, drawn);
    return kept || drawn;
  } catch {
    // A browser that refuses storage is a new device each time.
    return drawn;
  }
}
