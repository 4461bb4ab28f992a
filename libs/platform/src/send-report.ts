import { reserveKeepalive } from './keepalive-budget';

/** After this time the request is aborted, so that it doesn't block a connection. */
const REQUEST_TIMEOUT_MS = 20_000;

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
  const release = isLast ? reserveKeepalive('reports', body) : undefined;
  const controller = new AbortController();
  const timeout = setTimeout(() => controller.abort(), REQUEST_TIMEOUT_MS);
  try {
    const { signal } = controller;
    const keepalive = Boolean(release);
    // Without a header for JSON, the browser sends no preflight request.
    const { status } = await request(address, { method: 'POST', body, keepalive, signal });
    return status;
  } finally {
    release?.();
    clearTimeout(timeout);
  }
};
