/*
 * Reads and updates how far a member has come in the onboarding. Both operations reply through
 * `answer`, which puts `COMPLETED` over the stored step while a real portfolio exists.
 */
import type { Onboarding } from '../accounts/account.ts';
import { givenFields, refuse } from '../api/input.ts';
import type { SignedIn, Subject } from '../api/subject.ts';

const GOALS = ['COMMUNITY', 'DO_NOT_KNOW_YET', 'MONITOR'];
/** In the order of the steps. */
const STATUSES = ['PORTFOLIO_CONNECT', 'PICK_INTERESTS', 'CREATE_PROFILE', 'COMPLETED'];

export const onboarding: Subject = {
  signedIn: {
    getOnboarding: (_, context) => answer(context),
    updateOnboarding({ payload }: { payload: Partial<Onboarding> }, context) {
      const fields = givenFields(payload);
      refuse({
        goal: fields.goal !== undefined && !GOALS.includes(fields.goal) && 'Unknown goal.',
        status: fields.status !== undefined && !STATUSES.includes(fields.status) && 'Unknown step.',
      });
      // Another device can report an earlier step.
      const rank = (status?: string | null) => STATUSES.indexOf(status ?? '');
      // With `CREATE_PROFILE` (2) known and `PICK_INTERESTS` (1) reported, the step is dropped,
      // but a goal in the same payload is still saved. The check above has to come first, because
      // an unknown step would rank as -1 and could vanish silently.
      if (rank(answer(context).status) > rank(fields.status)) delete fields.status;
      context.store.change(() => Object.assign(context.account.onboarding, fields));
      return answer(context);
    },
  },
};

/**
 * The application doesn't report the last step. The first real portfolio completes the onboarding.
 */
function answer({ account, store }: SignedIn): Onboarding {
  const hasPortfolio = store.state.portfolios.some(
    ({ is_sample, owner }) => owner === account.id && !is_sample,
  );
  return hasPortfolio ? { ...account.onboarding, status: 'COMPLETED' } : account.onboarding;
}
