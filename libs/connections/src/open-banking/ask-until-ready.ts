import { getGraphQlNativeErrorStatusCode } from '@korvane/query';
import { sleep } from '@korvane/utils';

const NOT_READY_STATUS = 404;
const TIMEOUT_MS = 60_000;

type Waiting = {
  /** Milliseconds between two requests. */
  pause: number;
  /** Returns false when the user has left the screen. The requests end then. */
  isWaiting: () => boolean;
};

/**
 * Repeats a request until the bank is ready, for at most a minute. Resolves to undefined when
 * `isWaiting` returns false.
 */
export const askUntilReady = async <Answer>(
  ask: () => Promise<Answer | null | undefined>,
  { pause, isWaiting }: Waiting,
): Promise<Answer | undefined> => {
  const end = Date.now() + TIMEOUT_MS;
  while (isWaiting()) {
    const answer = await ask().catch((error) => {
      if (getGraphQlNativeErrorStatusCode(error) !== NOT_READY_STATUS) throw error;
    });
    if (answer) return isWaiting() ? answer : undefined;
    if (Date.now() > end) throw new Error('The bank took too long to answer.');
    await sleep(pause);
  }
};
