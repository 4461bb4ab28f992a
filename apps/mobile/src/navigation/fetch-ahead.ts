import { IS_WEB } from '@korvane/platform';
import { runAfterInteractions, sleep } from '@korvane/utils';

/** The data of the first screen goes first. */
const DELAY_MS = 2000;

const waiting: (() => Promise<boolean>)[] = [];
let isUnderWay = false;

/** Leaves something for `fetchAhead`; the answer tells whether it is here. */
export const fetchLater = (load: () => Promise<boolean>) => void waiting.push(load);

/**
 * Fetches it all, one after the other in quiet moments, so that every screen opens at once, also
 * without a network or after the next release.
 */
export const fetchAhead = async () => {
  if (!IS_WEB || isUnderWay || isSavingData()) return;
  isUnderWay = true;
  await sleep(DELAY_MS);
  // The newest first: the tabs come after the screens that open above them.
  for (let load = waiting.pop(); load; load = waiting.pop()) {
    await new Promise<void>((resolve) => void runAfterInteractions(resolve));
    if (await load()) continue;
    // The others would fare no better before the next screen is opened.
    waiting.push(load);
    break;
  }
  isUnderWay = false;
};

/** Not every browser tells. */
const isSavingData = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
