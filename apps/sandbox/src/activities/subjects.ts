import { answers } from './answers.ts';
import { commentOperations } from './comments.ts';
import { hashtags } from './hashtags.ts';
import { postLists } from './lists.ts';
import { markOperations } from './marks.ts';
import { reactionOperations } from './reactions.ts';
import { reporting } from './reporting.ts';
import { writing } from './writing.ts';

/** Posts, comments, reactions and everything about them. */
export const activities = [
  answers,
  commentOperations,
  hashtags,
  markOperations,
  postLists,
  reactionOperations,
  reporting,
  writing,
];
