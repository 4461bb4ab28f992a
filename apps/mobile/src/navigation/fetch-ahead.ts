import { IS_WEB } from '@korvane/platform';
import { runAfterInteractions, sleep } from '@korvane/utils';

/** The data of the first screen goes first. */
const DELAY_MS = 2000;

const waiting: (() => Promise<void>)[] = [];
let isUnderWay = false;

/** Leaves something for `fetchAhead`; it may not fail. */
export const fetchLater = (load: () => Promise<void>) => void waiting.push(load);

/**
 * Fetches it all, one after the other in quiet moments, so that every screen opens at once, also
 * without a network or after the next release.
 */
export const fetchAhead = async () => {
  if (!IS_WEB || isUnderWay || isSavingData()) return;
  isUnderWay = true;
  await sleep(DELAY_MS);
  // The newest first: the tabs come after all that is opened above them.
  for (let load = waiting.pop(); load; load = waiting.pop()) {
    await new Promise<void>((resolve) => void runAfterInteractions(resolve));
    await load();
  }
  isUnderWay = false;
};

/** Not every browser tells. */
const isSavingData = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
