import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { network } from '@korvane/platform';
import { catchError, throwError, timeout } from 'rxjs';
import { QueryError } from './query-error';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Milliseconds after which an operation is given up that takes longer than others. */
    timeLimit?: number;
  }
}

const TIME_LIMIT = 20_000;

/** Why there is no answer to a request that the API may have heard. */
class MissingAnswer extends Error {
  override name = 'MissingAnswer';
}

/**
 * Ends every request: with its answer, or with the word that none came. Nothing is asked again here,
 * since what was asked for may have been done.
 */
export const awaitAnswer = new ApolloLink((operation, forward) => {
  const { timeLimit = TIME_LIMIT } = operation.getContext();
  const wasOnline = network.isOnline();
  return forward(operation).pipe(
    timeout({
      first: timeLimit,
      with: () => throwError(() => new MissingAnswer(`No answer came within ${timeLimit} ms`)),
    }),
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
