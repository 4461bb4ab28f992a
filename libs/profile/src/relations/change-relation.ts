import {
  type DocumentNode,
  type OperationVariables,
  type QueryClient,
  reportRevertedChange,
  showExpected,
  type TypedDocumentNode,
  takeTurn,
} from '@korvane/query';
import { SAMPLE_PROFILE_WITH_RELATIONS } from '../documents/fragments';
import { loadBothProfiles } from './load-both-profiles';
import type { Relations } from './relations';

interface Change<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  profileId: number;
  /**
   * Gets the relations that the server has confirmed when this change is sent. Returns nothing if
   * no change is needed any more.
   */
  getVariables: (relations: Relations) => Variables | false | null | undefined;
  /** The expected answer, shown until the real one arrives or the server refuses the change. */
  expected?: { variables: Variables; result: object };
  /** The translated message after a failure, in place of the default one. */
  errorText?: string | ((error: unknown) => string | undefined);
}

/**
 * Changes a relation between the signed-in member and a profile. Changes of the same profile are
 * sent one after the other, because the second may need an id from the answer to the first.
 * Resolves to false if no change was needed any more.
 */
export const changeRelation = async <Variables extends OperationVariables>(
  client: QueryClient,
  { errorText, expected, getVariables, mutation, profileId }: Change<Variables>,
) => {
  const hideExpected =
    expected &&
    showExpected(client.getCache(), {
      mutation,
      variables: { ...expected.variables, profileId, isExpected: true },
      result: expected.result,
    });
  const getMissing = () => getVariables(readProfile(client, profileId) ?? {});
  const send = async () => {
    const variables = getMissing();
    if (!variables) return false;
    // Posts contain the relations to their authors. Running queries are sent again, because their
    // answers may be older than this change.
    const context = { changesOtherQueries: true };
    // Only the cache rules read these variables. They aren't sent.
    const change = { profileId, former: readProfile(client, profileId), since: Date.now() };
    await client.mutate(mutation as DocumentNode, {
      context,
      variables: { ...variables, ...change },
    });
    return true;
  };
  try {
    const change = takeTurn(
      client,
      {
        records: [`Profile:${profileId}`],
        needsAnswers: true,
        ask: () => loadBothProfiles(client, readProfile(client, profileId)?.username),
      },
      send,
    );
    const isMade = () => !getMissing();
    return (await reportRevertedChange(change, { isMade, text: errorText })) ?? true;
  } finally {
    hideExpected?.();
  }
};

/** The relations as the server has confirmed them, without expected answers. */
const readProfile = (client: QueryClient, id: number) => {
  const cache = client.getCache();
  return cache.readFragment({
    fragment: SAMPLE_PROFILE_WITH_RELATIONS,
    fragmentName: 'SimpleProfileWithRelations',
    id: cache.identify({ __typename: 'Profile', id }),
    returnPartialData: true,
  });
};
