import { GET_PROFILE_ACTIVITIES, isMadeSince } from '@korvane/activities';
import { type Delta, deltaToPlainText, getValidDelta } from '@korvane/delta';
import { GET_MY_USERNAME } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import type { PostForm } from '../post-form';

const readText = (delta: Delta) => deltaToPlainText({ delta }).result.trim();

/** Returns the code of the post if a request has published it, `since` or later. */
export const findPublished = async (client: QueryClient, post: PostForm, since: number) => {
  const own = await client.query(GET_MY_USERNAME);
  const { data } = await client.query(GET_PROFILE_ACTIVITIES, {
    variables: { profile: own.data?.profile?.username, languages: [], limit: 10, offset: 0 },
  });
  const text = readText(post.description_delta);
  return data?.feed?.results?.find(
    (other) =>
      other?.activity_type === post.activity_type &&
      other.reposted?.code === post.reposted?.code &&
      isMadeSince(since, other) &&
      readText(getValidDelta(other.description_delta, other.description)) === text,
  )?.code;
};
