import { beginFirstPeriod, getBaseDashboard } from '@korvane/portfolio';
import type { AppStore } from '../../store';

/** So many milliseconds is what was fetched on the way to the screen as good as new. */
const FRESH_FOR = 10_000;
const isFresh = (time: number) => Date.now() - time < FRESH_FOR;

let preparedAt = Number.NEGATIVE_INFINITY;

export const notePreparation = () => {
  preparedAt = Date.now();
};

/** Whether the screen need not ask again for what it begins with. */
export const isJustPrepared = () => isFresh(preparedAt);

type Asker = 'page' | 'preparation';

/** The last request for each portfolio, until the other one of the two has taken it over. */
const requests = new Map<string, { by: Asker; time: number; hasCome: Promise<boolean> }>();

/**
 * Asks for all that the page of a portfolio is drawn from; false if its contents didn't come. The page
 * and its preparation share one request, whichever of them asks first.
 */
export const beginPortfolio = (uuid: string, by: Asker) => (dispatch: AppStore['dispatch']) => {
  const last = requests.get(uuid);
  requests.delete(uuid);
  if (last && last.by !== by && isFresh(last.time)) return last.hasCome;

  const contents = dispatch(getBaseDashboard({ uuid }));
  dispatch(beginFirstPeriod(uuid));
  const hasCome = contents.then((answer) => {
    const isThere = getBaseDashboard.fulfilled.match(answer);
    // The other one asks again for what didn't come.
    if (!isThere && requests.get(uuid)?.hasCome === hasCome) requests.delete(uuid);
    return isThere;
  });
  requests.set(uuid, { by, time: Date.now(), hasCome });
  return hasCome;
};
