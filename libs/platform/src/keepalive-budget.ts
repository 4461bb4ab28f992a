/**
 * Browsers allow 64 KB for the bodies of all `keepalive` requests under way together. Each kind of
 * request gets its own part of it, so that reports can't take the place of the user's changes.
 */
const MAX_BYTES = { changes: 48_000, reports: 12_000 };
const usedBytes = { changes: 0, reports: 0 };

/**
 * Reserves room for the body of a `keepalive` request. Returns a function that gives the room back
 * when the request has ended, or nothing if there is no room.
 */
export const reserveKeepalive = (kind: keyof typeof MAX_BYTES, body: string) => {
  const { size } = new Blob([body]);
  if (usedBytes[kind] + size >= MAX_BYTES[kind]) return;
  usedBytes[kind] += size;
  return () => {
    usedBytes[kind] -= size;
  };
};
