import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isAnswerMissing } from './await-answer';
import { getGraphQlNativeErrorStatusCode } from './error-helpers';
import type { QueryClient } from './query-client';
import { DataIds } from './query-client-cache';

interface Deletion<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  variables: Variables;
  /** The answer of a successful deletion. */
  result: object;
  /** Finishes the deletion of an object that is gone already. If this fails, so does the deletion. */
  whenGone?: () => unknown;
}

/** Short, because the user has waited for the first try already. */
const SECOND_TRY_TIMEOUT_MS = 5000;

/**
 * Deletes an object of the API. If it is gone already (404), that is a success: another device may
 * have deleted it, or the answer to the first try was lost. A lost answer leads to one more try.
 * Resolves to whether it was gone already.
 */
export const deleteOnce = async <Variables extends OperationVariables>(
  client: QueryClient,
  { mutation, variables, result, whenGone }: Deletion<Variables>,
) => {
  const send = (context = {}) =>
    client.mutate(mutation as DocumentNode, {
      // A query that is answered late would bring the deleted object back.
      context: { changesOtherQueries: true, ...context },
      variables,
    });
  try {
    await send().catch((error) => {
      if (!isAnswerMissing(error)) throw error;
      return send({ timeLimit: SECOND_TRY_TIMEOUT_MS });
    });
    return false;
  } catch (error) {
    if (getGraphQlNativeErrorStatusCode(error) !== 404) throw error;
    await whenGone?.();
    const dataId = DataIds.ROOT_MUTATION;
    client.getCache().write({ dataId, query: mutation, variables, result: { ...result } });
    return true;
  }
};
