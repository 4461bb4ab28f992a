import type { SignedIn } from '../api/subject.ts';

/** A moderator's decision about content of a member. */
interface Decision {
  action: 'delete' | 'update';
  /** The code of the post. */
  code?: string;
  content_type: 'activity' | 'activitycomment' | 'profile';
  created: string;
  field?: string;
  moderator: string;
  owner: string;
}

declare module '../state/state.ts' {
  interface State {
    decisions: Decision[];
  }
}

type Decided = Omit<Decision, 'created' | 'moderator'>;

/** Stores a notice about a moderator's decision, unless the moderator owns the content. */
export function tellOwner(decided: Decided, { account, clock, store }: SignedIn) {
  if (decided.owner !== account.id && account.profile?.is_moderator) {
    const created = clock.now().toISOString();
    store.change(({ decisions }) => decisions.push({ ...decided, created, moderator: account.id }));
  }
}
