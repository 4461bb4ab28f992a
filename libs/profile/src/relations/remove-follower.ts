import {
  deleteOnce,
  getGraphQlNativeErrorStatusCode,
  lookUp,
  type QueryClient,
} from '@korvane/query';
import { GET_PROFILE_DETAILS } from '../documents/profiles';
import { REMOVE_SUBSCRIBER } from '../documents/relations';
import { FOLLOW_STATUS } from '../vocabulary';

/** Makes sure that a member doesn't follow the signed-in one. Asks the server whether that is so. */
export const removeFollower = async (client: QueryClient, username: string) => {
  const { data } = await client
    .query(GET_PROFILE_DETAILS, { ...lookUp(), variables: { username } })
    .catch((error) => {
      // A deleted member follows nobody.
      if (getGraphQlNativeErrorStatusCode(error) === 404) return { data: undefined };
      throw error;
    });
  const { id: profileId, subscribing } = data?.profile ?? {};
  if (subscribing?.status !== FOLLOW_STATUS.ACCEPTED) return;
  // Only the cache rules read `profileId` and `since`. They aren't sent.
  const variables = { id: subscribing.id, profileId, since: Date.now() };
  await deleteOnce(client, { mutation: REMOVE_SUBSCRIBER, variables, result: { result: true } });
};
