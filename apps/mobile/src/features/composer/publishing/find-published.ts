import { GET_PROFILE_ACTIVITIES } from '@korvane/activities';
import { type Delta, deltaToPlainText, getValidDelta } from '@korvane/delta';
import { GET_MY_USERNAME } from '@korvane/profile';
import type { QueryClient } from '@korvane/query';
import type { PostForm } from '../post-form';

const readText = (delta: Delta) => deltaToPlainText({ delta }).result.trim();

/**
 * Returns the codes of the author's latest posts with the same contents and readers. One that didn't
 * exist before the first request is the result of that request.
 */
export const findPublished = async (client: QueryClient, post: PostForm): Promise<string[]> => {
  const own = await client.query(GET_MY_USERNAME);
  const { data } = await client.query(GET_PROFILE_ACTIVITIES, {
    variables: { profile: own.data?.profile?.username, languages: [], limit: 10, offset: 0 },
  });
  const text = readText(post.description_delta);
  const equal = data?.feed?.results?.filter(
    (other) =>
      other?.activity_type === post.activity_type &&
      other.access_type === post.access_type &&
      other.reposted?.code === post.reposted?.code &&
      readText(getValidDelta(other.description_delta, other.description)) === text,
  );
  return equal?.flatMap((other) => other?.code ?? []) ?? [];
};
