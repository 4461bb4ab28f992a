/** A service that never answers holds a connection for no longer. */
const TIME_LIMIT = 20_000;
/**
 * Browsers refuse more than 64 KB in all requests that outlive their page. Most of it is for what
 * people change; a refused report is no loss.
 */
const MOST_AFTER_THE_PAGE = 12_000;
let sizeAfterThePage = 0;

interface Options {
  /** The page may end at any time, and the report should arrive all the same. */
  isLast?: boolean;
  /** Sends it; without one, the `fetch` of this moment. */
  request?: typeof fetch;
}

/** Sends what the application reports to a service, and gives the status of the answer. */
export const sendReport = async (
  address: string,
  body: string,
  { isLast = false, request = fetch }: Options = {},
) => {
  const size = isLast ? new Blob([body]).size : 0;
  const keepalive = size > 0 && sizeAfterThePage + size < MOST_AFTER_THE_PAGE;
  const counted = keepalive ? size : 0;
  const abortion = new AbortController();
  const patience = setTimeout(() => abortion.abort(), TIME_LIMIT);
  sizeAfterThePage += counted;
  try {
    const { signal } = abortion;
    // A text needs no header: a page may send that type without asking first.
    const { status } = await request(address, { method: 'POST', body, keepalive, signal });
    return status;
  } finally {
    sizeAfterThePage -= counted;
    clearTimeout(patience);
  }
};
