import { GET_MY_USERNAME } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import { GET_COMMENTS } from '../documents/comments';
import type { ActivityCommentCreateInput } from '../generated';
import { isMadeSince } from './made-since';

/** Among so many of the latest it is looked for. */
const LATEST = 20;

interface Sent {
  payload: ActivityCommentCreateInput;
  /** The comment that began the thread, if it is an answer. */
  root?: number | null;
  /** When it was sent for the first time. */
  since: number;
}

/** The comment that an earlier try has made, although its answer never came. */
export const findSentComment = async (client: QueryClient, { payload, root, since }: Sent) => {
  const list = root ? { parent: root } : { activity: payload.activity, parent__isnull: true };
  const read = async (offset: number, limit: number) => {
    const variables = { ...list, languages: [], skipTranslated: true, limit, offset };
    const { data } = await client.query(GET_COMMENTS, { fetchPolicy: 'no-cache', variables });
    return data?.comments;
  };
  const own = await client.query(GET_MY_USERNAME);
  // The latest ones come last.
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
