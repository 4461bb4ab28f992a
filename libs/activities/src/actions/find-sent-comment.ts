import { GET_MY_USERNAME } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import { GET_COMMENTS } from '../documents/comments';
import type { ActivityCommentCreateInput } from '../generated';
import { isMadeSince } from './made-since';

/** How many of the latest comments are searched. */
const LATEST = 20;

interface Sent {
  payload: ActivityCommentCreateInput;
  /** The first comment of the thread, for a reply. */
  root?: number | null;
  /** The time of the first attempt, in milliseconds. */
  since: number;
}

/** Finds a comment that an earlier request has created although its answer was lost. */
export const findSentComment = async (client: QueryClient, { payload, root, since }: Sent) => {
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
      comment?.message === payload.message.trim() &&
      isMadeSince(since, comment),
  );
};
