import { isDeltaValid } from './delta';
import { readMention } from './lines';
import { type Mention, MentionType } from './mentions';

/** Returns the mentions in a rich text by type. An invalid delta has none. */
export const getMentionsFromDelta = (delta: unknown) => {
  const mentions = isDeltaValid(delta)
    ? delta.ops.flatMap(({ attributes }) => readMention(attributes?.mention) ?? [])
    : [];
  const ofType = (expected: MentionType): Mention[] =>
    mentions.filter(({ type }) => type === expected);
  return {
    hashtags: ofType(MentionType.HASHTAG),
    securities: ofType(MentionType.SECURITY),
    profiles: ofType(MentionType.PROFILE),
  };
};
