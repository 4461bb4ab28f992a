import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { network } from '@korvane/platform';
import { catchError, map, raceWith, Subject, startWith, switchMap, throwError, timer } from 'rxjs';
import { QueryError } from './query-error';
import { getTimeLimit } from './time-limits';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Milliseconds without a sign of the answer after which the operation is given up. */
    timeLimit?: number;
  }
}

/** Why there is no answer to a request that the API may have heard. */
class MissingAnswer extends Error {
  override name = 'MissingAnswer';
}

/**
 * Ends every request: with its answer, or with the word that none came. An answer that is still
 * arriving is waited for. Nothing is asked again here, since what was asked for may have been done.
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
      // The page may be closed right after a change.
      keepalive: operation.operationType === 'mutation',
      ...fetchOptions,
      onPiece: () => pieces.next(),
    },
  });
  return forward(operation).pipe(
    raceWith(silence),
    // A phone hears of its network a moment late, so it has to be missing at both ends.
    catchError((error) =>
      throwError(() => (wasOnline || network.isOnline() ? explain(error) : error)),
    ),
  );
});

/** A gateway that says so has lost the answer, too. */
const GATEWAY_STATUSES = new Set([502, 504]);

const explain = (error: Error) => {
  const isAnswered = ServerError.is(error) && !GATEWAY_STATUSES.has(error.statusCode);
  // Whoever takes a request back knows about it.
  if (isAnswered || error instanceof MissingAnswer || error.name === 'AbortError') return error;
  return new MissingAnswer(`The connection broke before an answer came: ${error.message}`, {
    cause: error,
  });
};

/**
 * Whether the API may have done what it was asked for although its answer never came. It has not
 * when it refused, or when there was no network to ask through.
 */
export const isAnswerMissing = (error: unknown) =>
  error instanceof QueryError && error.networkError instanceof MissingAnswer;
