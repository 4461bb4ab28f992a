import type { SignedIn } from '../api/subject.ts';
import type { Decision } from './happening.ts';

type Decided = Omit<Decision, 'created' | 'moderator'>;

/** Lets a member know what a moderator has done; nobody is told of what he does himself. */
export function tellOwner(decided: Decided, { account, clock, store }: SignedIn) {
  if (decided.owner !== account.id && account.profile?.is_moderator) {
    const created = clock.now().toISOString();
    store.change(({ decisions }) => decisions.push({ ...decided, created, moderator: account.id }));
  }
}
