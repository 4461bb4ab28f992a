import { getRefusalText } from '@korvane/profile';
import { takeTurn, useQueryClient } from '@korvane/query';
import { Analytics, EVENTS, Toast, useOneAtATime } from '@korvane/utils';
import { useState } from 'react';
import { UPDATE_COMMENT } from '../documents/comments';
import { trackHashtagUsed } from './activity-attributes';
import { getCommentAnalyticAttributes } from './comment-attributes';

interface EditOptions {
  commentId: number;
  onAfterEdit?: () => void;
}

export const useCommentEdit = ({ commentId, onAfterEdit }: EditOptions) => {
  const client = useQueryClient();
  const [loading, setLoading] = useState(false);
  const alone = useOneAtATime();

  const send = async (message: string) => {
    const variables = { id: commentId, payload: { message } };
    // An earlier edit may still be on its way. Its answer would replace this text on the screen.
    const { data } = await takeTurn(client, { records: [`ActivityComment:${commentId}`] }, () =>
      client.mutate(UPDATE_COMMENT, { variables }),
    );
    if (data?.comment) {
      Analytics.log(EVENTS.COMMENT_EDITED, getCommentAnalyticAttributes(data.comment));
      trackHashtagUsed(data.comment.tags?.map(({ name }) => name) ?? [], 'comment');
    }
    onAfterEdit?.();
  };
  /** Sends the text, unless `mayReplace` finds a newer one that should stay. */
  const handleEditComment = async (message: string, mayReplace = async () => true) => {
    // After a failure, the text stays in the input.
    if (!message) return;
    await alone(async () => {
      setLoading(true);
      const save = async () => {
        if (await mayReplace()) await send(message);
      };
      await save().catch((error) => Toast.error({ text: getRefusalText(error) }));
      setLoading(false);
    });
  };
  return { loading, handleEditComment };
};
