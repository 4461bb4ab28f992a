import { getRefusalText } from '@korvane/profile';
import { useMutation } from '@korvane/query';
import { Analytics, EVENTS, Toast, useOneAtATime } from '@korvane/utils';
import { UPDATE_COMMENT } from '../documents/comments';
import { trackHashtagUsed } from './activity-attributes';
import { getCommentAnalyticAttributes } from './comment-attributes';

interface EditOptions {
  commentId: number;
  onAfterEdit?: () => void;
}

export const useCommentEdit = ({ commentId, onAfterEdit }: EditOptions) => {
  const [edit, { loading }] = useMutation(UPDATE_COMMENT);
  const alone = useOneAtATime();

  const send = async (message: string) => {
    const { data } = await edit({ variables: { id: commentId, payload: { message } } });
    if (data?.comment) {
      Analytics.log(EVENTS.COMMENT_EDITED, getCommentAnalyticAttributes(data.comment));
      trackHashtagUsed(data.comment.tags?.map(({ name }) => name) ?? [], 'comment');
    }
    onAfterEdit?.();
  };
  const handleEditComment = async (message: string) => {
    // After a failure, the text stays in the input.
    if (!message) return;
    await alone(() => send(message).catch((error) => Toast.error({ text: getRefusalText(error) })));
  };
  return { loading, handleEditComment };
};
