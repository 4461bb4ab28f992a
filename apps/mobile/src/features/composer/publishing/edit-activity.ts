import { getPostAnalyticAttributes, trackHashtagUsed, UPDATE_ACTIVITY } from '@korvane/activities';
import { ActivityAccess } from '@korvane/gql';
import type { QueryClient } from '@korvane/query';
import { Analytics, EVENTS, includes, Logger } from '@korvane/utils';
import { omit, pick } from 'es-toolkit/object';
import { isEmptyObject, isEqual } from 'es-toolkit/predicate';
import { forgetPictures } from '../drafts/pictures';
import type { Attachment, PostForm } from '../post-form';
import { type EditorText, getUpdateActivityPayload } from './activity-payload';
import { manageMedia } from './manage-media';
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
    if (isEmptyObject(fields)) return undefined;
    const variables = { code, payload: fields };
    return (await client.mutate(UPDATE_ACTIVITY, { variables })).data?.activity;
  };
  const updated = await save(omit(payload, last));
  const missing = await manageMedia(client, { code, attachments, previous });
  await save(pick(payload, last));
  const hasSamePictures = isEqual(attachments, previous);
  // If the post can't be loaded now, it was saved nevertheless.
  const edited =
    (hasSamePictures && updated) || (await fetchPost(client, code).catch(Logger.error));
  if (edited) {
    Analytics.log(EVENTS.POST_EDITED, getPostAnalyticAttributes(edited));
    trackHashtagUsed(edited.tags?.map(({ name }) => name) ?? [], 'post');
  }
  // There are copies if the session has ended during the edit.
  forgetPictures(attachments.filter((picture) => !includes(missing, picture)));
  offerMissingPictures(client, code, missing);
  return edited;
};
