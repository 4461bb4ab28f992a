import { getPostAnalyticAttributes, trackHashtagUsed, UPDATE_ACTIVITY } from '@korvane/activities';
import { ActivityAccess } from '@korvane/gql';
import type { QueryClient } from '@korvane/query';
import { Analytics, EVENTS, includes, Logger } from '@korvane/utils';
import { omit, pick } from 'es-toolkit/object';
import { isEmptyObject, isEqual } from 'es-toolkit/predicate';
import { forgetPictures } from '../drafts/pictures';
import type { PostForm } from '../post-form';
import { type EditorText, getUpdateActivityPayload } from './activity-payload';
import { manageMedia } from './manage-media';
import { fetchPost, offerMissingPictures } from './missing-pictures';

/**
 * Saves an edited post, and returns it. Its pictures only change once the API has accepted the text,
 * and a private post is published last.
 */
export const editActivity = async (client: QueryClient, post: PostForm, written: EditorText) => {
  const { activity, attachments } = post;
  const code = activity?.code ?? '';
  const payload = await getUpdateActivityPayload(client, post, written);
  const save = async (fields: Partial<typeof payload>) => {
    if (isEmptyObject(fields)) return undefined;
    const variables = { code, payload: fields };
    return (await client.mutate(UPDATE_ACTIVITY, { variables })).data?.activity;
  };
  const previous = activity?.media ?? [];
  const last = payload.access_type === ActivityAccess.PUBLIC ? (['access_type'] as const) : [];
  const updated = await save(omit(payload, last));
  const missing = await manageMedia(client, { code, attachments, previous });
  const published = await save(pick(payload, last));
  const hasSamePictures = isEqual(attachments, previous);
  // If the post can't be loaded now, it was saved nevertheless.
  const edited =
    published ||
    (hasSamePictures && updated) ||
    (await fetchPost(client, code).catch(Logger.error));
  if (edited) {
    Analytics.log(EVENTS.POST_EDITED, getPostAnalyticAttributes(edited));
    trackHashtagUsed(edited.tags?.map(({ name }) => name) ?? [], 'post');
  }
  // There are copies if the session has ended during the edit.
  forgetPictures(attachments.filter((picture) => !includes(missing, picture)));
  offerMissingPictures(client, code, missing);
  return edited;
};
