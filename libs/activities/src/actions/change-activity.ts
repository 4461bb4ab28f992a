import type { OperationVariables, QueryClient, TypedDocumentNode } from '@korvane/query';
import { GET_ACTIVITY } from '../documents/activities';
import { changeInLists } from './change-in-lists';

interface Change<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  variables: Variables & { code: string };
  /** The fields of the post after the change. */
  outcome: Record<string, unknown>;
}

/**
 * Changes a post. The change is shown at once and reverted when the server refuses it. Changes of
 * the same post are sent one after the other. After a lost answer, the post is loaded again.
 */
export const changeActivity = <Variables extends OperationVariables>(
  client: QueryClient,
  { mutation, outcome, variables }: Change<Variables>,
) =>
  changeInLists(client, {
    // Pinning a post unpins another one.
    records: [`Activity:${variables.code}`, ...('pinned' in outcome ? ['Activity.pinned'] : [])],
    mutation,
    variables,
    expected: { result: '' },
    query: GET_ACTIVITY,
    queryVariables: { code: variables.code, languages: [], skipTranslated: true },
    isMade: () => {
      const filter = { ...outcome, code: variables.code };
      return client.getCache().findReferenceWhere({ __typename: 'Activity', filter }) !== null;
    },
  });
