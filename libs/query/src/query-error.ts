import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

type GraphQLErrors = readonly GraphQLFormattedError[];

/** The failure of an operation: what the API refused, or why no answer came. */
export class QueryError extends Error {
  override name = 'QueryError';

  readonly graphQLErrors: GraphQLErrors;
  readonly networkError: unknown;

  constructor(message: string, graphQLErrors: GraphQLErrors, networkError: unknown = null) {
    super(message);
    this.graphQLErrors = graphQLErrors;
    this.networkError = networkError;
  }
}

/** One failure stays one object, however often a component that shows it is drawn. */
const converted = new WeakMap<object, QueryError>();

export const toQueryError = (error: unknown): QueryError => {
  if (error instanceof QueryError) return error;
  if (!(error instanceof Error)) return new QueryError(String(error), [], error);
  const queryError = converted.get(error) ?? convert(error);
  converted.set(error, queryError);
  return queryError;
};

const convert = (error: Error) =>
  CombinedGraphQLErrors.is(error)
    ? new QueryError(error.message, error.errors)
    : new QueryError(error.message, [], error);

/** Gives the outcome as it is, but a failure as a `QueryError`. */
export const withQueryErrors = <Result extends object>(outcome: Promise<Result>) =>
  outcome.then(
    (result) =>
      'error' in result && result.error ? { ...result, error: toQueryError(result.error) } : result,
    (error) => {
      throw toQueryError(error);
    },
  );
