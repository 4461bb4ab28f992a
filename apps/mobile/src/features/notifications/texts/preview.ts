import { deltaToPlainText, getValidDelta, parseTextFromApiWithMentions } from '@korvane/delta';
import { NotificationType } from '@korvane/notifications';
import { removeNewLines } from '@korvane/utils';
import truncate from 'es-toolkit/compat/truncate';
import { MAX_NOTIFICATION_LENGTH, type NotificationItem } from '../notification-item';

/** Shortens a text so that it fits into the row beside the given number of characters. */
export const cutBeside = (text: string, others: number) =>
  truncate(text, { length: MAX_NOTIFICATION_LENGTH - others });

/** The beginning of a post in one line. */
export const getPostPreview = (description_delta: unknown) => {
  const delta = getValidDelta(description_delta);
  const { result } = deltaToPlainText({ delta, limit: MAX_NOTIFICATION_LENGTH });
  return removeNewLines(result).trim();
};

/** The name of a reaction's target in the keys of its texts. */
export const getReactedName = (type: NotificationType) =>
  type === NotificationType.REACTED_ON_COMMENT ? 'reacted_on_comment' : 'reacted_on_activity';

/** The beginning of the post or comment that got reactions. */
const getReactedPreview = ({ context, type }: NotificationItem) =>
  type === NotificationType.REACTED_ON_ACTIVITY
    ? getPostPreview(context?.activity?.description_delta)
    : removeNewLines(parseTextFromApiWithMentions(context?.comment?.message)).trim();

/**
 * The key and values for the text of a reaction. Quotes the beginning of the post or comment, if it
 * has a text.
 */
export const describeReacted = (item: NotificationItem) => {
  const preview = getReactedPreview(item);
  const name = getReactedName(item.type);
  return preview
    ? ({ key: `notifications:preview_${name}`, preview } as const)
    : ({ key: `notifications:${name}` } as const);
};
