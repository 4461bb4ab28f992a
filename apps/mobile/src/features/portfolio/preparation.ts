import { ClientAuth } from '@korvane/auth';
import { beginPage } from '@korvane/portfolio';
import type { AppStore } from '../../store';

/** How long data that was fetched before the screen opened counts as up to date. */
const FRESH_FOR_MS = 10_000;
const isFresh = (time: number) => Date.now() - time < FRESH_FOR_MS;

let preparedAt = Number.NEGATIVE_INFINITY;

export const notePreparation = () => {
  preparedAt = Date.now();
};

/** Whether the portfolios were fetched so recently that the screen doesn't refetch them. */
export const isJustPrepared = () => isFresh(preparedAt);

type Asker = 'page' | 'preparation';

/** The last request for each portfolio, until the page or the preparation has reused it. */
const requests = new Map<string, { by: Asker; time: number; hasCome: Promise<boolean> }>();

// The aggregated portfolio of the next member has the same name.
ClientAuth.on('logged-out', () => {
  preparedAt = Number.NEGATIVE_INFINITY;
  requests.clear();
});

/**
 * Requests everything that a portfolio's page shows first. Resolves to false if the request fails.
 * The page and its preparation share one request, whichever of them starts it.
 */
export const beginPortfolio = (uuid: string, by: Asker) => (dispatch: AppStore['dispatch']) => {
  const last = requests.get(uuid);
  requests.delete(uuid);
  if (last && last.by !== by && isFresh(last.time)) return last.hasCome;

  const hasCome = dispatch(beginPage(uuid)).then((isThere) => {
    // A failed request isn't reused.
    if (!isThere && requests.get(uuid)?.hasCome === hasCome) requests.delete(uuid);
    return isThere;
  });
  requests.set(uuid, { by, time: Date.now(), hasCome });
  return hasCome;
};
