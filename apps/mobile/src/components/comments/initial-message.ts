import { getMentionInputSchemeString, MentionType } from '@korvane/delta';

/** The start of an answer: a mention of the author who is answered. */
export const getInitialCommentFormMessage = (username: string): string =>
  `${getMentionInputSchemeString(MentionType.PROFILE, username)} `;
