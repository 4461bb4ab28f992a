import type { Account } from '../accounts/account.ts';
import { closeSessionsOf } from '../accounts/sessions.ts';
import { readerOf } from '../activities/reader.ts';
import { fail } from '../api/errors.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import type { State } from '../state/state.ts';
import { profileIdOf } from './finding.ts';
import { isShown } from './relations.ts';

/** What somebody has told the moderators about; one for each member and thing. */
export interface Report {
  /** The code of a post, or the id of a comment or profile. */
  content_id: string;
  content_type: string;
  created: string;
  owner: string;
}

/** Whether it is there for whoever reports it. */
const EXISTS: Record<string, (id: string, context: SignedIn) => boolean> = {
  'activity.activity': isOpen,
  'activity.activitycomment': (id, context) =>
    context.store.state.comments.some(
      (comment) => String(comment.id) === id && !comment.deleted && isOpen(comment.post, context),
    ),
  'community.profile': (id, { store }) =>
    store.state.accounts.some((account) => isShown(account) && String(profileIdOf(account)) === id),
};

function isOpen(post: string, context: SignedIn): boolean {
  const { maySee } = readerOf(context);
  return context.store.state.posts.some((other) => other.code === post && maySee(other));
}

export const moderation: Subject = {
  signedIn: {
    reportContent({ payload }: { payload: Pick<Report, 'content_id' | 'content_type'> }, context) {
      const { account, clock, store } = context;
      const { content_id, content_type } = payload;
      const exists = Object.hasOwn(EXISTS, content_type) && EXISTS[content_type];
      if (!exists) {
        return fail(400, `Nothing is of the kind ${content_type}.`);
      }
      if (!exists(content_id, context)) {
        return fail(404, 'This is not there any more.');
      }
      if (!isReported(content_type, content_id, account, store.state)) {
        const created = clock.now().toISOString();
        const report = { content_id, content_type, created, owner: account.id };
        store.change(({ reports }) => reports.push(report));
      }
      return { content_id, content_type };
    },
    suspendProfile({ user_id }: { user_id: number }, { account, store }) {
      if (!account.profile?.is_moderator) {
        return fail(403, 'Only moderators suspend members.');
      }
      const member = store.state.accounts.find(({ id }) => Number(id) === user_id);
      if (!member || member === account) {
        return fail(404, 'There is nobody else like that.');
      }
      store.change((state) => {
        member.suspended = true;
        closeSessionsOf(state, member);
      });
      return { email: member.email };
    },
  },
};

export function isReported(
  type: string,
  id: number | string,
  viewer: Account | undefined,
  { reports }: State,
): boolean {
  return reports.some(
    ({ content_id, content_type, owner }) =>
      owner === viewer?.id && content_type === type && content_id === String(id),
  );
}
