/** After this time the request is aborted, so that it doesn't block a connection. */
const REQUEST_TIMEOUT_MS = 20_000;
/**
 * Browsers allow 64 KB for the bodies of all `keepalive` requests under way together. Most of it is
 * left to the user's changes, which are more important than reports.
 */
const MAX_KEEPALIVE_BYTES = 12_000;
let keepaliveBytes = 0;

interface Options {
  /** Sends the report even if the page is closed meanwhile. */
  isLast?: boolean;
  /** The function to use instead of the current `fetch`. */
  request?: typeof fetch;
}

/** Sends events of the application to a service, and returns the status of the answer. */
export const sendReport = async (
  address: string,
  body: string,
  { isLast = false, request = fetch }: Options = {},
) => {
  const size = isLast ? new Blob([body]).size : 0;
  const keepalive = size > 0 && keepaliveBytes + size < MAX_KEEPALIVE_BYTES;
  const counted = keepalive ? size : 0;
  const controller = new AbortController();
  const timeout = setTimeout(() => controller.abort(), REQUEST_TIMEOUT_MS);
  keepaliveBytes += counted;
  try {
    const { signal } = controller;
    // Without a header for JSON, the browser sends no preflight request.
    const { status } = await request(address, { method: 'POST', body, keepalive, signal });
    return status;
  } finally {
    keepaliveBytes -= counted;
    clearTimeout(timeout);
  }
};
