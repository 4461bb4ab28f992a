import { createId, isObject } from '@korvane/utils';
import { clearComment, getDraftCommentKey, setComment } from '../../../store/drafts-slice';
import { comments } from '../../../store/selectors/drafts';
import { services } from '../../../store/services';

/**
 * Where a comment is written: the post's code, and the ID of the comment that is answered, if any.
 */
export interface CommentPlace {
  code: string;
  parent?: number;
}

const find = ({ code, parent }: CommentPlace) => {
  const draft = comments(services.store.getState())[getDraftCommentKey(code, parent)];
  return isObject(draft) ? draft : {};
};

/** The unsent text of a comment. */
export const readCommentDraft = (place: CommentPlace): string | undefined => {
  const { message } = find(place);
  return typeof message === 'string' ? message : undefined;
};

/** The form's state after an edit. Continues the draft that was there before. */
export const endEdit = (place: CommentPlace) => ({
  editCommentId: undefined,
  message: readCommentDraft(place) ?? '',
});

/**
 * Marks a draft as sent, and returns its idempotency key. `since` is the time of the first attempt,
 * if there was one. A changed text gets a new key.
 */
export const markSent = (place: CommentPlace, text: string): { key?: string; since?: number } => {
  const { key, message, since } = find(place);
  if (message !== text || typeof key !== 'string') return {};
  const known = typeof since === 'number' ? since : undefined;
  keep(place, { message, key, since: known ?? Date.now() });
  return { key, since: known };
};

export const keepCommentDraft = (place: CommentPlace, message: string) =>
  keep(place, message ? { message, key: createId() } : undefined);

const keep = (place: CommentPlace, message: object | undefined) => {
  const { dispatch, getState } = services.store;
  const owned = { ...place, accountId: getState().auth.user?.id };
  dispatch(message ? setComment({ ...owned, message }) : clearComment(owned));
};
