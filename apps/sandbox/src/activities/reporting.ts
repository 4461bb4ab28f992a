/*
 * Takes reports of posts, comments and profiles from signed-in members. The kind of content
 * selects a check in EXISTS, and a report is stored if the check finds the content and isReported
 * knows of no earlier one. A repeated report gets the same answer as the first.
 */
import { fail } from '../api/errors.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { profileIdOf } from '../people/finding.ts';
import { isReported, type Report } from '../people/moderation.ts';
import { isShown } from '../people/relations.ts';
import { readerOf } from './reader.ts';
import { COMMENT, POST } from './targets.ts';

/** Whether the reporting member can see the content. */
const EXISTS: Record<string, (id: string, context: SignedIn) => boolean> = {
  [POST]: isOpen,
  // Ids of comments are numbers but arrive as text. The post of the comment must be visible too.
  [COMMENT]: (id, context) =>
    context.store.state.comments.some(
      (comment) => String(comment.id) === id && !comment.deleted && isOpen(comment.post, context),
    ),
  'community.profile': (id, { store }) =>
    store.state.accounts.some((account) => isShown(account) && String(profileIdOf(account)) === id),
};

/**
 * Posts are reported by their code, not by their id.
 */
function isOpen(post: string, context: SignedIn): boolean {
  const { maySee } = readerOf(context);
  return context.store.state.posts.some((other) => other.code === post && maySee(other));
}

export const reporting: Subject = {
  signedIn: {
    reportContent({ payload }: { payload: Pick<Report, 'content_id' | 'content_type'> }, context) {
      const { account, clock, store } = context;
      const { content_id, content_type } = payload;
      // Without hasOwn, an inherited name such as toString would be taken for a check.
      const exists = Object.hasOwn(EXISTS, content_type) && EXISTS[content_type];
      if (!exists) {
        return fail(400, `Unknown kind of content: ${content_type}.`);
      }
      if (!exists(content_id, context)) {
        return fail(404, 'This content no longer exists.');
      }
      if (!isReported(content_type, content_id, account, store.state)) {
        const created = clock.now().toISOString();
        const report = { content_id, content_type, created, owner: account.id };
        store.change(({ reports }) => reports.push(report));
      }
      return { content_id, content_type };
    },
  },
};
