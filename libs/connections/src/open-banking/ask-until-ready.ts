import { getGraphQlNativeErrorStatusCode } from '@korvane/query';
import { sleep } from '@korvane/utils';

const NOT_READY = 404;
const PATIENCE = 60_000;

type Waiting = {
  /** Milliseconds between two questions. */
  pause: number;
  /** Whoever has left the screen asks no longer. */
  isWaiting: () => boolean;
};

/**
 * Asks a bank until it has an answer, a minute at most. Nothing comes of it if nobody waits any
 * longer.
 */
export const askUntilReady = async <Answer>(
  ask: () => Promise<Answer | null | undefined>,
  { pause, isWaiting }: Waiting,
): Promise<Answer | undefined> => {
  const end = Date.now() + PATIENCE;
  while (isWaiting()) {
    const answer = await ask().catch((error) => {
      if (getGraphQlNativeErrorStatusCode(error) !== NOT_READY) throw error;
    });
    if (answer) return isWaiting() ? answer : undefined;
    if (Date.now() > end) throw new Error('The bank took too long to answer.');
    await sleep(pause);
  }
};
