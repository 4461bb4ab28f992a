import type { Account } from '../accounts/account.ts';
import { closeSessionsOf } from '../accounts/sessions.ts';
import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import type { State } from '../state/state.ts';

/** A report to the moderators. Each member has one for each content. */
export interface Report {
  /** The code of a post, or the id of a comment or profile. */
  content_id: string;
  content_type: string;
  created: string;
  owner: string;
}

declare module '../state/state.ts' {
  interface State {
    reports: Report[];
  }
}

export const moderation: Subject = {
  signedIn: {
    suspendProfile({ user_id }: { user_id: number }, { account, store }) {
      if (!account.profile?.is_moderator) {
        return fail(403, 'Only moderators suspend members.');
      }
      const member = store.state.accounts.find(({ id }) => Number(id) === user_id);
      if (!member || member === account) {
        return fail(404, 'There is no such member.');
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
