import type { SignedIn } from '../api/subject.ts';

/** What a moderator has done to something that a member shows. */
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

/** Lets a member know what a moderator has done; nobody is told of what he does himself. */
export function tellOwner(decided: Decided, { account, clock, store }: SignedIn) {
  if (decided.owner !== account.id && account.profile?.is_moderator) {
    const created = clock.now().toISOString();
    store.change(({ decisions }) => decisions.push({ ...decided, created, moderator: account.id }));
  }
}
