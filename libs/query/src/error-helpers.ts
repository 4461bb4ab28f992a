import { isObject } from '@korvane/utils';
import type { GraphQLFormattedError } from 'graphql';
import { QueryError } from './query-error';

/** What the API adds to an error: a status like that of HTTP, and messages by input field. */
type ApiResponse = { status?: number; body?: unknown; message?: string };

const getResponse = (error: GraphQLFormattedError | undefined) =>
  error?.extensions?.response as ApiResponse | undefined;

export const isGraphQLErrors = (value: unknown): value is GraphQLFormattedError[] =>
  Array.isArray(value) && value.length > 0;

/** The status of the first error, the only one that counts; -1 when there is none. */
export const getErrorStatusCode = (errors: unknown): number =>
  (isGraphQLErrors(errors) && getResponse(errors[0])?.status) || -1;

/** The message of the first error that has the field, or an empty text. */
export const getGraphQLErrorField = (errors: unknown, field = ''): unknown => {
  if (!isGraphQLErrors(errors)) return '';
  const bodies = errors.map((error) => getResponse(error)?.body);
  const body = bodies.filter(isObject).find((candidate) => Object.hasOwn(candidate, field));
  return body ? body[field] : '';
};

export const getGraphQlNativeErrors = (error: unknown) =>
  error instanceof QueryError ? error.graphQLErrors : undefined;

export const getGraphQlNativeErrorStatusCode = (error: unknown) =>
  getErrorStatusCode(getGraphQlNativeErrors(error));

/** The API's own explanation of the first error. Show it as plain text, not as markup. */
export const getGraphQlNativeErrorMessage = (error: unknown) =>
  getResponse(getGraphQlNativeErrors(error)?.[0])?.message;

const TOO_MANY_REQUESTS = 429;

/**
 * Whether the API refused the request itself, rather than having too many requests at the moment.
 */
export const isRefusal = (error: unknown) => {
  const status = getGraphQlNativeErrorStatusCode(error);
  return status >= 400 && status < 500 && status !== TOO_MANY_REQUESTS;
};

/**
 * Whether the same request may succeed later: the network or the API failed. The API also reports
 * errors of its own without a status, so these aren't refusals.
 */
export const isTemporaryFailure = (error: unknown) =>
  error instanceof QueryError && !isRefusal(error);

export const getQueryErrorStatusCode = (result: { error?: unknown }) =>
  getGraphQlNativeErrorStatusCode(result.error);

/** The text of an error for logs. */
export const getErrorText = (error: unknown): string => {
  if (!error) return '';
  try {
    if (error instanceof QueryError) return JSON.stringify({ ...error, message: error.message });
    return (error as Error).message || String(error);
  } catch (failure) {
    return String(failure);
  }
};
