import { deltaToPlainText, getValidDelta, parseTextFromApiWithMentions } from '@korvane/delta';
import { NotificationType } from '@korvane/notifications';
import { removeNewLines } from '@korvane/utils';
import truncate from 'es-toolkit/compat/truncate';
import { MAX_NOTIFICATION_LENGTH, type NotificationItem } from '../notification-item';

/** Cuts a text so that the row has room for so many other characters. */
export const cutBeside = (text: string, others: number) =>
  truncate(text, { length: MAX_NOTIFICATION_LENGTH - others });

/** The first words of a post, in one line. */
export const getPostPreview = (description_delta: unknown) => {
  const delta = getValidDelta(description_delta);
  const { result } = deltaToPlainText({ delta, limit: MAX_NOTIFICATION_LENGTH });
  return removeNewLines(result).trim();
};

/** A reaction as its texts are named, after what was reacted to. */
export const getReactedName = (type: NotificationType) =>
  type === NotificationType.REACTED_ON_COMMENT ? 'reacted_on_comment' : 'reacted_on_activity';

/** What others have reacted to. */
const getReactedPreview = ({ context, type }: NotificationItem) =>
  type === NotificationType.REACTED_ON_ACTIVITY
    ? getPostPreview(context?.activity?.description_delta)
    : removeNewLines(parseTextFromApiWithMentions(context?.comment?.message)).trim();

/** The text of a reaction and what goes into it: with the first words of what was reacted to, if any. */
export const describeReacted = (item: NotificationItem) => {
  const preview = getReactedPreview(item);
  const name = getReactedName(item.type);
  return preview
    ? ({ key: `notifications:preview_${name}`, preview } as const)
    : ({ key: `notifications:${name}` } as const);
};
