import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isAnswerMissing } from './await-answer';
import { getGraphQlNativeErrorStatusCode } from './error-helpers';
import type { QueryClient } from './query-client';
import { DataIds } from './query-client-cache';

interface Deletion<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  variables: Variables;
  /** What the answer says when something was deleted. */
  result: object;
}

/** People wait for the second try as well. */
const SHORT_WAIT = { timeLimit: 5000 };

/**
 * Deletes something. That it has gone already is no failure: another device may have been faster, or
 * the answer to an earlier try was lost. Without an answer it is tried once more, to find out.
 */
export const deleteOnce = async <Variables extends OperationVariables>(
  client: QueryClient,
  { mutation, variables, result }: Deletion<Variables>,
) => {
  const send = (context = {}) => client.mutate(mutation as DocumentNode, { context, variables });
  try {
    await send().catch((error) => {
      if (!isAnswerMissing(error)) throw error;
      return send(SHORT_WAIT);
    });
  } catch (error) {
    if (getGraphQlNativeErrorStatusCode(error) !== 404) throw error;
    const dataId = DataIds.ROOT_MUTATION;
    client.getCache().write({ dataId, query: mutation, variables, result: { ...result } });
  }
};
