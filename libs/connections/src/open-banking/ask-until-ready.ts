import { getGraphQlNativeErrorStatusCode, LONG_TIME_LIMIT } from '@korvane/query';
import { sleep } from '@korvane/utils';

const NOT_READY_STATUS = 404;

type Waiting = {
  /** Milliseconds between two requests. */
  pause: number;
  /** Returns false when the user has left the screen. The requests end then. */
  isWaiting: () => boolean;
};

/**
 * Repeats a request until the bank is ready, or has taken longer than any other request may take.
 * Resolves to undefined when `isWaiting` returns false.
 */
export const askUntilReady = async <Answer>(
  ask: () => Promise<Answer | null | undefined>,
  { pause, isWaiting }: Waiting,
): Promise<Answer | undefined> => {
  const end = Date.now() + LONG_TIME_LIMIT;
  while (isWaiting()) {
    const answer = await ask().catch((error) => {
      if (getGraphQlNativeErrorStatusCode(error) !== NOT_READY_STATUS) throw error;
    });
    if (answer) return isWaiting() ? answer : undefined;
    if (Date.now() > end) throw new Error('The bank took too long to answer.');
    await sleep(pause);
  }
};
