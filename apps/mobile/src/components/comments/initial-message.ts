import { getMentionInputSchemeString, MentionType } from '@korvane/delta';

/** How an answer begins: with the name of who is answered. */
export const getInitialCommentFormMessage = (username: string): string =>
  `${getMentionInputSchemeString(MentionType.PROFILE, username)} `;
