import { isDeltaValid } from './delta';
import { readMention } from './lines';
import { type Mention, MentionType } from './mentions';

/** Everything that a rich text names, by kind; a text that can't be read names nothing. */
export const getMentionsFromDelta = (delta: unknown) => {
  const mentions = isDeltaValid(delta)
    ? delta.ops.flatMap(({ attributes }) => readMention(attributes?.mention) ?? [])
    : [];
  const ofType = (wanted: MentionType): Mention[] => mentions.filter(({ type }) => type === wanted);
  return {
    hashtags: ofType(MentionType.HASHTAG),
    securities: ofType(MentionType.SECURITY),
    profiles: ofType(MentionType.PROFILE),
  };
};
