import { GET_MY_USERNAME } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import { GET_COMMENTS } from '../documents/comments';
import type { ActivityCommentCreateInput } from '../generated';

/** How many of the latest comments are searched. */
const LATEST = 20;

/** The allowed difference between the clocks of the device and the API. */
const CLOCK_DIFFERENCE_MS = 5 * 60_000;

/** The cache's IDs of all comments on a post that the device knows. */
export const getKnownComments = (client: QueryClient, activity: string) =>
  client
    .getCache()
    .findReferencesWhere({ __typename: 'ActivityComment', filter: { activity } })
    .map(({ __ref }) => __ref);

interface Sent {
  payload: ActivityCommentCreateInput;
  /** The first comment of the thread, for a reply. */
  root?: number | null;
  /** The comments that existed before the first attempt, as far as the device knew them. */
  known?: readonly string[];
  /** The time of the first attempt, in milliseconds. */
  since: number;
  /** The texts of all attempts. */
  texts: readonly string[];
}

/** Finds a comment that a request has created although its answer was lost. */
export const findSentComment = async (
  client: QueryClient,
  { known, payload, root, since, texts }: Sent,
) => {
  const list = root ? { parent: root } : { activity: payload.activity, parent__isnull: true };
  const read = async (offset: number, limit: number) => {
    const variables = { ...list, languages: [], skipTranslated: true, limit, offset };
    const { data } = await client.query(GET_COMMENTS, { fetchPolicy: 'no-cache', variables });
    return data?.comments;
  };
  const own = await client.query(GET_MY_USERNAME);
  // The list ends with the latest comments.
  const { count = 0 } = (await read(0, 1)) ?? {};
  const latest = await read(Math.max(0, count - LATEST), LATEST);
  return latest?.results?.find(
    (comment) =>
      comment?.profile?.username === own.data?.profile?.username &&
      (comment?.parent ?? undefined) === (payload.parent ?? undefined) &&
      texts.some((text) => text.trim() === comment?.message) &&
      !known?.includes(`ActivityComment:${comment?.id}`) &&
      Date.parse(comment.created) > since - CLOCK_DIFFERENCE_MS,
  );
};
