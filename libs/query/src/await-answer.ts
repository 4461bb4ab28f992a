import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { network } from '@korvane/platform';
import { catchError, map, raceWith, Subject, startWith, switchMap, throwError, timer } from 'rxjs';
import { isTemporaryFailure } from './error-helpers';
import { QueryError } from './query-error';
import { getTimeLimit } from './time-limits';

declare module '@apollo/client' {
  interface DefaultContext {
    /** The operation fails after so many milliseconds in which no part of its answer arrived. */
    timeLimit?: number;
  }
}

/** The error of a request that the API may have received, but whose answer didn't arrive. */
class MissingAnswer extends Error {
  override name = 'MissingAnswer';
}

/**
 * Gives every request a time limit, which starts again with each part of the answer that arrives.
 * Doesn't repeat a request, because the API may have carried it out although its answer was lost.
 */
export const awaitAnswer = new ApolloLink((operation, forward) => {
  const { fetchOptions, timeLimit = getTimeLimit(operation.query) } = operation.getContext();
  const wasOnline = network.isOnline();
  const pieces = new Subject<void>();
  const silence = pieces.pipe(
    startWith(undefined),
    switchMap(() => timer(timeLimit)),
    map(() => {
      throw new MissingAnswer(`No answer came within ${timeLimit} ms`);
    }),
  );
  operation.setContext({
    fetchOptions: {
      // So that the browser still sends a change when the page is closed right after it.
      keepalive: operation.operationType === 'mutation',
      ...fetchOptions,
      onPiece: () => pieces.next(),
    },
  });
  return forward(operation).pipe(
    raceWith(silence),
    // A phone notices a lost or new network a moment late. Only if it was offline before and after
    // the request, the request certainly wasn't sent.
    catchError((error) =>
      throwError(() => (wasOnline || network.isOnline() ? explain(error) : error)),
    ),
  );
});

/** With these a gateway says that it got no answer from the API. */
const GATEWAY_STATUSES = new Set([502, 504]);

const explain = (error: Error) => {
  const isAnswered = ServerError.is(error) && !GATEWAY_STATUSES.has(error.statusCode);
  // An aborted request was cancelled by its caller, which needs no explanation.
  if (isAnswered || error instanceof MissingAnswer || error.name === 'AbortError') return error;
  return new MissingAnswer(`The connection broke before an answer came: ${error.message}`, {
    cause: error,
  });
};

/**
 * Whether the API may have carried out a request although its answer was lost. False when the API
 * refused it, or when the device was offline.
 */
export const isAnswerMissing = (error: unknown) =>
  error instanceof QueryError && error.networkError instanceof MissingAnswer;

/**
 * Whether a change may have been made although its request has failed: the answer was lost, or the
 * API reports an error of its own, which can happen after it has stored the change.
 */
export const mayBeDone = (error: unknown) => {
  if (isAnswerMissing(error)) return true;
  if (!isTemporaryFailure(error)) return false;
  const { networkError } = error as QueryError;
  // Without an answer, the device was offline.
  return !networkError || ServerError.is(networkError);
};
