import { getPostAnalyticAttributes, trackHashtagUsed } from '@korvane/activities';
import { network } from '@korvane/platform';
import { isAnswerMissing, mayBeDone, type QueryClient } from '@korvane/query';
import { Analytics, EVENTS, Logger } from '@korvane/utils';
import { difference } from 'es-toolkit/array';
import { markAsked, markPublished, type PostDraft } from '../../../store/drafts-slice';
import type { setProgressCreationState } from '../../../store/helpers-slice';
import { services } from '../../../store/services';
import { CREATE_ACTIVITY } from '../documents';
import { getCreateActivityPayload } from './activity-payload';
import { findPublished } from './find-published';
import { manageMedia } from './manage-media';
import { fetchPost, offerMissingPictures } from './missing-pictures';

interface Sending {
  client: QueryClient;
  draft: PostDraft;
  tell: (progress: Parameters<typeof setProgressCreationState>[0]) => void;
}

/**
 * Publishes a new post. Can be repeated after a failure, because it skips what the API has already.
 * Returns the pictures that couldn't be uploaded.
 */
export const createActivity = async ({ client, draft, tell }: Sending) => {
  const { id, post, sent } = draft;
  tell({ progress: 20, activity_type: post.activity_type });
  const equal = sent?.code ? [] : await findPublished(client, post);
  const earlier = sent?.earlier ?? equal;
  services.store.dispatch(markAsked({ id, earlier }));
  // Without a code, the answer to an earlier request may have been lost.
  const published = sent?.code ?? difference(equal, earlier)[0];
  const code = published ?? (await publish(client, draft, earlier));
  services.store.dispatch(markPublished({ id, code }));
  tell({ progress: 50, code });
  const missing = await manageMedia(client, {
    code,
    attachments: post.attachments,
    isAgain: Boolean(published),
  });
  tell({ progress: 85 });
  // If the post can't be loaded now, it was published nevertheless.
  const activity = await fetchPost(client, code).catch(Logger.error);
  if (activity) {
    Analytics.log(EVENTS.POST_CREATED, getPostAnalyticAttributes(activity));
    trackHashtagUsed(activity.tags?.map(({ name }) => name) ?? [], 'post');
  }
  offerMissingPictures(client, code, missing);
  return missing;
};

/** The API didn't accept the post, so it isn't published. After any other error, it may be. */
export class PostRefused extends Error {}

const publish = async (
  client: QueryClient,
  { id, post, sent }: PostDraft,
  earlier: readonly string[],
) => {
  const written = { contents: post.description_delta, hashtags: sent?.hashtags ?? [] };
  try {
    const payload = await getCreateActivityPayload(client, post, written);
    const { data } = await client.mutate(CREATE_ACTIVITY, {
      variables: { payload },
      context: { idempotencyKey: id },
    });
    if (!data?.activity?.code) throw new Error('The new post has no code.');
    return data.activity.code;
  } catch (error) {
    if (isAnswerMissing(error) || !network.isOnline()) throw error;
    // The API may have published the post before it reported an error of its own.
    const equal = mayBeDone(error) ? await findPublished(client, post) : [];
    const [code] = difference(equal, earlier);
    if (code) return code;
    throw new PostRefused('The API refused the post.', { cause: error });
  }
};
