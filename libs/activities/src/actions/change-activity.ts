import type { OperationVariables, QueryClient, TypedDocumentNode } from '@korvane/query';
import { GET_ACTIVITY } from '../documents/activities';
import { changeInLists } from './change-in-lists';

interface Change<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  variables: Variables & { code: string };
  /** What the post looks like with it. */
  outcome: Record<string, unknown>;
}

/**
 * Does something with a post that shows at once, and goes again when it is refused. On a bad line a
 * second change never overtakes the first; without an answer the post itself is asked what holds.
 */
export const changeActivity = <Variables extends OperationVariables>(
  client: QueryClient,
  { mutation, outcome, variables }: Change<Variables>,
) =>
  changeInLists(client, {
    // A post that is pinned takes the place of another.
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
