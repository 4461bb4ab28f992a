import { createId, isObject } from '@korvane/utils';
import { clearComment, getDraftCommentKey, setComment } from '../../store/drafts-slice';
import { comments } from '../../store/selectors/drafts';
import { services } from '../../store/services';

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

/** By it the API knows a text that it was sent before; another text has another one. */
export const readDraftKey = (place: CommentPlace, text: string): string | undefined => {
  const { key, message } = find(place);
  return message === text && typeof key === 'string' ? key : undefined;
};

export const keepCommentDraft = (place: CommentPlace, message: string) => {
  const { dispatch, getState } = services.store;
  const owned = { ...place, accountId: getState().auth.user?.id };
  const draft = { message, key: createId() };
  dispatch(message ? setComment({ ...owned, message: draft }) : clearComment(owned));
};
