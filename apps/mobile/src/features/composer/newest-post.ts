import { type Delta, getValidDelta, trimStartDelta } from '@korvane/delta';
import { pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { getEditDraftForm } from './initial-post';
import type { Attachment, EditedPost, PostForm } from './post-form';
import { findCopy } from './publishing/manage-media';

const getId = ({ id }: Attachment) => id;

/** The form before the author has changed anything. Undefined for a post that isn't published yet. */
export const getUnchanged = ({ activity }: PostForm) => activity && getEditDraftForm(activity);

export const hasChangedText = (form: PostForm) =>
  !isEqual(form.description_delta, getUnchanged(form)?.description_delta);

/**
 * Continues an edit with a newer copy of the post. What the author has changed in the form stays,
 * and everything else becomes as in that copy. This may contain what was `sent` before, although
 * the save has failed.
 */
export const continueWith = (newest: EditedPost, form: PostForm, sent?: PostForm): PostForm => {
  const before = getUnchanged(form);
  const now = getEditDraftForm(newest);
  // A value that was sent, and then changed back, also counts as changed.
  const isSent = (field: keyof PostForm) => Boolean(sent) && isEqual(now[field], sent?.[field]);
  const changed = pickBy(form, (value, field) => !isEqual(value, before?.[field]) || isSent(field));
  const known = new Set(before?.attachments.map(getId));
  const current = new Map(now.attachments.map((picture) => [picture.id, picture]));
  const isNew = ({ id }: Attachment) => !known.has(id);
  for (const picture of sent?.attachments ?? []) {
    const copy = findCopy(picture, now.attachments.filter(isNew));
    if (!copy) continue;
    known.add(copy.id);
    current.set(picture.id, copy);
  }
  const { description, description_delta } = form.activity ?? newest;
  return {
    ...now,
    ...changed,
    attachments: [
      ...form.attachments.flatMap(
        (picture) => current.get(picture.id) ?? (isNew(picture) ? picture : []),
      ),
      ...now.attachments.filter(isNew),
    ],
    // A changed text stays beside the one that it was made from, for `hasNewerText`.
    activity: hasChangedText(form) ? { ...newest, description, description_delta } : newest,
  };
};

/** Whether the author would replace a text that they haven't seen. `sent` is the one that was sent last. */
export const hasNewerText = (newest: EditedPost, form: PostForm, sent: Delta | undefined) => {
  const text = getValidDelta(newest.description_delta, newest.description);
  // The form may have been restored after a save that had stored this text already.
  const own = trimStartDelta(form.description_delta);
  const known = [getUnchanged(form)?.description_delta, sent, own];
  return hasChangedText(form) && !known.some((other) => isEqual(other, text));
};
