import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

type GraphQLErrors = readonly GraphQLFormattedError[];

/** The error of a query or mutation: the API's errors, or the reason why no answer arrived. */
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

/** The same error gives the same object, so that components that render again see no new error. */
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

/** Passes the result on, and turns errors into `QueryError`s. */
export const withQueryErrors = <Result extends object>(outcome: Promise<Result>) =>
  outcome.then(
    (result) =>
      'error' in result && result.error ? { ...result, error: toQueryError(result.error) } : result,
    (error) => {
      throw toQueryError(error);
    },
  );
