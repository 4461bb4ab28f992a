import { createId, isObject } from '@korvane/utils';
import { clearComment, getDraftCommentKey, setComment } from '../../../store/drafts-slice';
import { comments } from '../../../store/selectors/drafts';
import { services } from '../../../store/services';

/** The post's code, and the comment that is answered; none for a comment on the post itself. */
export interface CommentPlace {
  code: string;
  parent?: number;
}

const find = ({ code, parent }: CommentPlace) => {
  const draft = comments(services.store.getState())[getDraftCommentKey(code, parent)];
  return isObject(draft) ? draft : {};
};

/** What somebody has written there and not sent. */
export const readCommentDraft = (place: CommentPlace): string | undefined => {
  const { message } = find(place);
  return typeof message === 'string' ? message : undefined;
};

/** A form that corrects nothing any more goes on with the comment that was begun there before. */
export const endEdit = (place: CommentPlace) => ({
  editCommentId: undefined,
  message: readCommentDraft(place) ?? '',
});

/**
 * Notes that a text is on its way, and gives what is remembered of it: by its key the API may know it
 * again, and `since` is there if it was sent before. Another text has others.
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
