import { IS_WEB } from '@korvane/platform';
import { runAfterInteractions, sleep } from '@korvane/utils';

/** How long after a screen opens its own code and data have the network for themselves. */
const SCREEN_PRIORITY_MS = 2000;

/** Loads what may be needed next. Resolves to false if that has failed. */
type Load = () => Promise<boolean>;

/** What is still to be loaded, and when that may go on. */
const queue = { loads: [] as Load[], isRunning: false, pausedUntil: 0 };

/** Adds something for `fetchAhead` to load. */
export const fetchLater = (load: Load) => void queue.loads.push(load);

/** Pauses the queue, because a screen opens and needs the network and the processor. */
export const holdFetching = () => {
  queue.pausedUntil = Date.now() + SCREEN_PRIORITY_MS;
};

/**
 * Loads everything in the queue, one after the other while no screen opens. After that, every
 * screen opens at once, also offline or after the next release.
 */
export const fetchAhead = async () => {
  if (!IS_WEB || queue.isRunning || isSavingData()) return;
  queue.isRunning = true;
  while (queue.loads.length > 0) {
    await waitForQuiet();
    // The newest first: the tabs come after the screens that open above them.
    const load = queue.loads.pop();
    if (!load || (await load())) continue;
    // The others would probably fail as well. The next screen that opens starts the queue again.
    queue.loads.push(load);
    break;
  }
  queue.isRunning = false;
};

const waitForQuiet = async () => {
  do {
    await sleep(queue.pausedUntil - Date.now());
    await new Promise<void>((resolve) => void runAfterInteractions(resolve));
  } while (Date.now() < queue.pausedUntil);
};

/** Whether the user has asked the browser to save data. Not every browser tells. */
const isSavingData = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
