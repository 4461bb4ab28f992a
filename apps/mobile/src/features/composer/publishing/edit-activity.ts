import { getPostAnalyticAttributes, trackHashtagUsed, UPDATE_ACTIVITY } from '@korvane/activities';
import { ActivityAccess } from '@korvane/gql';
import { isAnswerMissing, type QueryClient } from '@korvane/query';
import { Analytics, EVENTS, includes, Logger } from '@korvane/utils';
import { differenceBy } from 'es-toolkit/array';
import { omit, pick } from 'es-toolkit/object';
import { isEmptyObject, isEqual } from 'es-toolkit/predicate';
import { forgetPictures } from '../drafts/pictures';
import type { EditedPost, PostForm } from '../post-form';
import { type EditorText, getUpdateActivityPayload, hasSameFields } from './activity-payload';
import { getId, manageMedia, removeMedia } from './manage-media';
import { fetchPost, offerMissingPictures } from './missing-pictures';

/** An edit has failed, but some of it is stored, or may be. */
export class PartlySaved extends Error {}

interface Edit {
  post: PostForm;
  written: EditorText;
  /** The post as it is stored before the edit. */
  newest: EditedPost;
}

/**
 * Saves an edited post, and returns it. Its pictures only change once the API has accepted the text,
 * and a private post is published last.
 */
export const editActivity = async (client: QueryClient, { post, written, newest }: Edit) => {
  const { attachments } = post;
  const { code } = newest;
  const previous = newest.media ?? [];
  const payload = await getUpdateActivityPayload(client, post, written);
  const isUnchanged = (stored: EditedPost) =>
    hasSameFields(payload, stored, newest) &&
    isEqual(stored.media?.map(getId), newest.media?.map(getId));

  /** Returns the post if a step is stored although its request has failed. */
  const findStored = async (error: unknown, isStored: (stored: EditedPost) => boolean) => {
    const stored = await fetchPost(client, code).catch(Logger.error);
    if (stored && isStored(stored)) return stored;
    // A request without an answer may still be under way.
    if (stored && isUnchanged(stored) && !isAnswerMissing(error)) throw error;
    throw new PartlySaved('Some of the edit may be stored.', { cause: error });
  };

  const save = async (fields: Partial<typeof payload>) => {
    if (isEmptyObject(fields)) return undefined;
    const variables = { code, payload: fields };
    // The API returns these as they were sent. Of the others, only a change can be seen.
    const sent = pick(fields, ['access_type', 'description_delta']);
    const isStored = (stored: EditedPost) =>
      !isUnchanged(stored) && isEqual({ ...stored, ...sent }, stored);
    return client
      .mutate(UPDATE_ACTIVITY, { variables })
      .then(({ data }) => data?.activity)
      .catch((error) => findStored(error, isStored));
  };
  const remove = ({ id }: { id: number }) =>
    removeMedia(client, id, code).catch((error) =>
      findStored(error, ({ media }) => !media?.map(getId).includes(id)),
    );
  const last = payload.access_type === ActivityAccess.PUBLIC ? (['access_type'] as const) : [];
  const updated = await save(omit(payload, last));
  for (const picture of differenceBy(previous, attachments, getId)) await remove(picture);
  const missing = await manageMedia(client, { code, attachments, previous }).catch((error) =>
    findStored(error, ({ media }) => media?.length === attachments.length).then(() => []),
  );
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
