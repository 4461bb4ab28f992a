import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { beginVisit, type Start } from './begin-visit.ts';
import { SOURCES } from './import-sources.ts';
import { PLAID_SCHEME } from './plaid-script.ts';
import { bringAccounts } from './visited-accounts.ts';
import type { Provider } from './visited-page.ts';
import type { Visit, Visits } from './visits.ts';

const TYPE = 'Plaid';
const BACK = `${PLAID_SCHEME}//`;

export const createPlaidPage = (visits: Visits): Provider => {
  const connected = (token: string) =>
    `${BACK}connected?${new URLSearchParams({ public_token: token })}`;
  const allow = (visit: Visit) => connected(visits.seal(visit));
  return {
    title: 'Korvane uses Plaid to connect your account.',
    cancel: () => `${BACK}exit`,
    sources: SOURCES.filter(({ features }) => features.some(({ type }) => type === 'PLAID')),
    ways: {
      investor: { meaning: 'has one account', lead: allow },
      family: { meaning: 'has two accounts', lead: allow },
      late: {
        meaning: 'is too late: Plaid’s answer is no longer valid',
        lead: () => connected('expired'),
      },
    },
  };
};

/** Banks and brokers that are connected through Plaid. */
export const createPlaid = (visits: Visits): Subject => ({
  signedIn: {
    createLinkToken({ payload }: { payload?: Start | null }, context) {
      return { token: beginVisit(visits, { back: BACK, type: TYPE }, payload, context) };
    },
    createPlaidConnection({ payload }: { payload?: { public_token: string } | null }, context) {
      const visit = visits.redeem(context.account.id, TYPE, payload?.public_token ?? '');
      if (!visit) {
        return fail(400, 'This token is invalid or too old.');
      }
      const { id, portfolio } = bringAccounts(visit, context);
      const dashboard = context.store.state.portfolios.find(({ uuid }) => uuid === portfolio);
      return { id, dashboard_id: dashboard?.id ?? null, is_synced: false };
    },
  },
});
