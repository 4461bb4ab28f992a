import { network } from '@korvane/platform';
import { isRefusal } from './error-helpers';
import { toQueryError } from './query-error';

interface Options {
  /** Called before each further try; false ends them. */
  isWanted: () => boolean;
  /** How many further tries are made at most. */
  limit?: number;
}

const MAX_PAUSE_MS = 30_000;

/**
 * Repeats a request with longer and longer pauses until the API answers; a refusal is an answer,
 * too. `ask` receives the number of earlier tries.
 */
export const askUntilAnswered = async <Answer>(
  ask: (count: number) => Promise<Answer>,
  { isWanted, limit = Number.POSITIVE_INFINITY }: Options,
): Promise<Answer> => {
  for (let count = 0; ; count += 1) {
    try {
      return await ask(count);
    } catch (error) {
      if (isRefusal(toQueryError(error)) || count >= limit) throw error;
      await pauseUntilOnline(Math.min(MAX_PAUSE_MS, count ** 2 * 150));
      if (!isWanted()) throw error;
    }
  }
};

/**
 * Refreshes data that a screen shows already. Returns the outcome of the first try; further tries
 * go on in the background.
 */
export const renew = <Answer>(ask: () => Promise<Answer>, options: Options): Promise<Answer> => {
  const first = ask();
  askUntilAnswered((count) => (count === 0 ? first : ask()), options).catch(() => {});
  return first;
};

/** Ends early when the device is online again. */
const pauseUntilOnline = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const unsubscribe = network.subscribe(() => {
      if (network.isOnline()) end();
    });
  });
