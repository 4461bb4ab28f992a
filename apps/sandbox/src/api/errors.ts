import { GraphQLError } from 'graphql';

/** The faults of each input field. */
type ErrorBody = Record<string, string | string[]>;

/** Ends an operation with an error that the application understands. */
export function fail(status: number, message: string, body: ErrorBody = {}): never {
  throw new GraphQLError(message, errorExtensions(status, message, body));
}

export function errorExtensions(status: number, message: string, body: unknown = {}) {
  return { extensions: { response: { status, body, message } } };
}

/** Converts every error to the API's format. Details of unexpected errors are only logged. */
export function toApiError(error: GraphQLError): GraphQLError {
  if (error.extensions.response) {
    return error;
  }
  const { nodes, originalError, path, positions, source } = error;
  const place = { nodes, path, positions, source };
  if (originalError && !(originalError instanceof GraphQLError)) {
    console.error(originalError);
    const message = 'Something went wrong in the sandbox; its console says what.';
    return new GraphQLError(message, { ...place, ...errorExtensions(500, message) });
  }
  return new GraphQLError(error.message, { ...place, ...errorExtensions(400, error.message) });
}
