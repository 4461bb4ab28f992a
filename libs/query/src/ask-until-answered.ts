import { network } from '@korvane/platform';
import { isRefusal } from './error-helpers';
import { toQueryError } from './query-error';

interface Options {
  /** Asked before each further try. */
  isWanted: () => boolean;
  /** So many further tries are made at most. */
  limit?: number;
}

const LONGEST_REST = 30_000;

/**
 * Asks again after longer and longer rests, until the answer comes, also if that is a refusal. Each try
 * is told how many there were before.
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
      await restUntilOnline(Math.min(LONGEST_REST, count ** 2 * 150));
      if (!isWanted()) throw error;
    }
  }
};

/** Asks anew for what is shown already. Nobody waits for more than the first try. */
export const renew = <Answer>(ask: () => Promise<Answer>, options: Options): Promise<Answer> => {
  const first = ask();
  askUntilAnswered((count) => (count === 0 ? first : ask()), options).catch(() => {});
  return first;
};

/** Ends early when a network comes back. */
const restUntilOnline = (milliseconds: number) =>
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
