import { useMutation } from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { useRef } from 'react';
import { UPDATE_COMMENT } from '../documents/comments';
import { trackHashtagUsed } from './activity-attributes';
import { getCommentAnalyticAttributes } from './comment-attributes';

interface EditOptions {
  commentId: number;
  onAfterEdit?: () => void;
}

export const useCommentEdit = ({ commentId, onAfterEdit }: EditOptions) => {
  const [edit, { loading }] = useMutation(UPDATE_COMMENT);
  const isSending = useRef(false);

  const handleEditComment = async (message: string) => {
    if (!message || isSending.current) return;
    isSending.current = true;
    try {
      const { data } = await edit({ variables: { id: commentId, payload: { message } } });
      if (data?.comment) {
        Analytics.log(EVENTS.COMMENT_EDITED, getCommentAnalyticAttributes(data.comment));
        trackHashtagUsed(data.comment.tags?.map(({ name }) => name) ?? [], 'comment');
      }
      onAfterEdit?.();
    } catch {
      // The text stays where it was written.
    } finally {
      isSending.current = false;
    }
  };
  return { loading, handleEditComment };
};
