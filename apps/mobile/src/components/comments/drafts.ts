import { isObject } from '@korvane/utils';
import { clearComment, getDraftCommentKey, setComment } from '../../store/drafts-slice';
import { comments } from '../../store/selectors/drafts';
import { services } from '../../store/services';

/** The post's code, and the comment that is answered; none for a comment on the post itself. */
export interface CommentPlace {
  code: string;
  parent?: number;
}

/** What somebody has written there and not sent. */
export const readCommentDraft = ({ code, parent }: CommentPlace): string | undefined => {
  const draft = comments(services.store.getState())[getDraftCommentKey(code, parent)];
  return isObject(draft) && typeof draft.message === 'string' ? draft.message : undefined;
};

export const keepCommentDraft = (place: CommentPlace, message: string) => {
  const { dispatch } = services.store;
  dispatch(message ? setComment({ ...place, message: { message } }) : clearComment(place));
};
