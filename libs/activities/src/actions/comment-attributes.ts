import { MentionType } from '@korvane/delta';

const HASHTAG_TAG = `<${MentionType.HASHTAG}:`;
const MENTION_TAGS = Object.values(MentionType).map((type) => `<${type}:`);

interface Comment {
  message?: string | null;
}

/** The attributes of a comment for analytics events. */
export const getCommentAnalyticAttributes = (
  comment: Comment | null | undefined,
  parent?: number | null,
) => {
  const message = comment?.message ?? '';
  return {
    is_response: Boolean(parent),
    has_hashtags: message.includes(HASHTAG_TAG),
    has_mentions: MENTION_TAGS.some((tag) => message.includes(tag)),
  };
};
