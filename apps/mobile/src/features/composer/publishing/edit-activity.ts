import { getPostAnalyticAttributes, trackHashtagUsed, UPDATE_ACTIVITY } from '@korvane/activities';
import { ActivityAccess } from '@korvane/gql';
import type { QueryClient } from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { omit, pick } from 'es-toolkit/object';
import { isEmptyObject } from 'es-toolkit/predicate';
import { forgetPictures } from '../drafts/pictures';
import type { Attachment, PostForm } from '../post-form';
import { type EditorText, getUpdateActivityPayload } from './activity-payload';
import { hasArrived, manageMedia } from './manage-media';
import { fetchPost, offerMissingPictures } from './missing-pictures';

/**
 * Saves an edited post. Its pictures only change once the API has accepted the text and who may read
 * it. Returns the updated post.
 */
export const editActivity = async (client: QueryClient, post: PostForm, written: EditorText) => {
  const { activity, attachments } = post;
  const code = activity?.code ?? '';
  const payload = await getUpdateActivityPayload(client, post, written);
  const previous = activity?.media ?? [];
  const isRemoved = ({ id }: Attachment) => !attachments.some((picture) => picture.id === id);
  const isPublished = payload.access_type === ActivityAccess.PUBLIC;
  // Nobody else may see the pictures that are removed from a private post, so it is published last.
  const last = isPublished && previous.some(isRemoved) ? (['access_type'] as const) : [];
  const save = async (fields: Partial<typeof payload>) => {
    if (isEmptyObject(fields)) return;
    await client.mutate(UPDATE_ACTIVITY, { variables: { code, payload: fields } });
  };
  await save(omit(payload, last));
  const missing = await manageMedia(client, { code, attachments, previous }).finally(() => {
    // There are copies if the session has ended during the edit.
    forgetPictures(attachments.filter(hasArrived));
  });
  await save(pick(payload, last));
  const edited = await fetchPost(client, code, 'cache-first');
  if (edited) {
    Analytics.log(EVENTS.POST_EDITED, getPostAnalyticAttributes(edited));
    trackHashtagUsed(edited.tags?.map(({ name }) => name) ?? [], 'post');
  }
  offerMissingPictures(client, code, missing);
  return edited;
};
