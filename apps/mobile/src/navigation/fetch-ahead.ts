import { IS_WEB } from '@korvane/platform';
import { runAfterInteractions, sleep } from '@korvane/utils';

/** The code and the data of a screen that opens go first. */
const DELAY_MS = 2000;

const waiting: (() => Promise<boolean>)[] = [];
let isUnderWay = false;
let quietFrom = 0;

/** Leaves something for `fetchAhead`; the answer tells whether it is here. */
export const fetchLater = (load: () => Promise<boolean>) => void waiting.push(load);

/** Somebody opens a screen, and needs the line and the device for it. */
export const holdFetching = () => {
  quietFrom = Date.now() + DELAY_MS;
};

/**
 * Fetches it all, one after the other in quiet moments, so that every screen opens at once, also
 * without a network or after the next release.
 */
export const fetchAhead = async () => {
  if (!IS_WEB || isUnderWay || isSavingData()) return;
  isUnderWay = true;
  while (waiting.length > 0) {
    await waitForQuiet();
    // The newest first: the tabs come after the screens that open above them.
    const load = waiting.pop();
    if (!load || (await load())) continue;
    // The others would fare no better before the next screen is opened.
    waiting.push(load);
    break;
  }
  isUnderWay = false;
};

const waitForQuiet = async () => {
  do {
    await sleep(quietFrom - Date.now());
    await new Promise<void>((resolve) => void runAfterInteractions(resolve));
  } while (Date.now() < quietFrom);
};

/** Not every browser tells. */
const isSavingData = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
