import {
  type DocumentNode,
  lookUp,
  type OperationVariables,
  type QueryClient,
  showExpected,
  type TypedDocumentNode,
  tellWhenTakenBack,
} from '@korvane/query';
import { takeTurn } from '@korvane/settings';
import { SAMPLE_PROFILE_WITH_RELATIONS } from '../documents/fragments';
import { GET_PROFILE_DETAILS } from '../documents/profiles';
import type { Relations } from './relations';

interface Change<Variables> {
  mutation: TypedDocumentNode<unknown, Variables>;
  profileId: number;
  /** From what the server has said when it is this change's turn; nothing if there is none to make. */
  getVariables: (relations: Relations) => Variables | false | null | undefined;
  /** What is shown at once, as if this had been sent and answered; it goes when it is refused. */
  expected?: { variables: Variables; result: object };
  /** In place of the usual words when it fails; translated. */
  errorText?: string;
}

/**
 * Changes what the signed-in person has to do with somebody. Whoever presses twice has seen the first
 * change before its answer: the second waits for that, to name what the first has made. Gives whether
 * it was made, which it isn't when there was nothing to change by then.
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
    // Every post tells how one stands to its author.
    const context = { isToldElsewhere: true };
    await client.mutate(mutation as DocumentNode, { context, variables });
    return true;
  };
  try {
    const change = takeTurn(
      client,
      {
        records: [`Profile:${profileId}`],
        needsAnswers: true,
        ask: () => readAgain(client, profileId),
      },
      send,
    );
    const isMade = () => !getMissing();
    return (await tellWhenTakenBack(change, { isMade, text: errorText })) ?? true;
  } finally {
    hideExpected?.();
  }
};

/** As the server has described it, without what is only expected. */
const readProfile = (client: QueryClient, id: number) => {
  const cache = client.getCache();
  return cache.readFragment({
    fragment: SAMPLE_PROFILE_WITH_RELATIONS,
    fragmentName: 'SimpleProfileWithRelations',
    id: cache.identify({ __typename: 'Profile', id }),
    returnPartialData: true,
  });
};

const readAgain = async (client: QueryClient, id: number) => {
  const username = readProfile(client, id)?.username;
  if (!username) return;
  await client.query(GET_PROFILE_DETAILS, { ...lookUp(), variables: { username } });
};
