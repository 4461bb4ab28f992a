import { getPostAnalyticAttributes, trackHashtagUsed, UPDATE_ACTIVITY } from '@korvane/activities';
import type { QueryClient } from '@korvane/query';
import { Analytics, EVENTS, includes } from '@korvane/utils';
import { isEmptyObject } from 'es-toolkit/predicate';
import { forgetPictures } from '../drafts/pictures';
import type { PostForm } from '../post-form';
import { type EditorText, getUpdateActivityPayload } from './activity-payload';
import { manageMedia } from './manage-media';
import { fetchPost, offerMissingPictures } from './missing-pictures';

/** Saves an edited post, its pictures first. Returns the updated post. */
export const editActivity = async (client: QueryClient, post: PostForm, written: EditorText) => {
  const { activity, attachments } = post;
  const code = activity?.code ?? '';
  const payload = await getUpdateActivityPayload(client, post, written);
  const previous = activity?.media ?? [];
  const missing = await manageMedia(client, { code, attachments, previous });
  const edited = isEmptyObject(payload)
    ? await fetchPost(client, code)
    : (await client.mutate(UPDATE_ACTIVITY, { variables: { code, payload } })).data?.activity;
  if (edited) {
    Analytics.log(EVENTS.POST_EDITED, getPostAnalyticAttributes(edited));
    trackHashtagUsed(edited.tags?.map(({ name }) => name) ?? [], 'post');
  }
  // There are copies if the session has ended during the edit.
  forgetPictures(attachments.filter((picture) => !includes(missing, picture)));
  offerMissingPictures(client, code, missing);
  return edited;
};
