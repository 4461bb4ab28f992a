import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

/** The failure of an operation: what the API refused, or why no answer came. */
export class QueryError extends Error {
  override name = 'QueryError';

  readonly graphQLErrors: readonly GraphQLFormattedError[];
  readonly networkError: unknown;

  constructor(message: string, graphQLErrors: QueryError['graphQLErrors'], networkError?: unknown) {
    super(message);
    this.graphQLErrors = graphQLErrors;
    this.networkError = networkError ?? null;
  }
}

export const toQueryError = (error: unknown): QueryError => {
  if (error instanceof QueryError) return error;
  if (CombinedGraphQLErrors.is(error)) return new QueryError(error.message, error.errors);
  return new QueryError(error instanceof Error ? error.message : String(error), [], error);
};

/** What the API adds to an error: a status as of HTTP, and messages by input field. */
type ApiResponse = { status?: number; body?: Record<string, unknown>; message?: string };

/** The status of the first error, the only one that counts; -1 when there is none. */
export const getErrorStatusCode = (errors: unknown): number => {
  const first: GraphQLFormattedError | undefined = Array.isArray(errors) ? errors[0] : undefined;
  const response = first?.extensions?.response as ApiResponse | undefined;
  return response?.status || -1;
};
