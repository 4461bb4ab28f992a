import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { findConnection } from './connection-operations.ts';
import { SOURCES } from './import-sources.ts';
import { bringAccounts } from './visited-accounts.ts';
import type { Provider } from './visited-page.ts';
import type { Visit, Visits } from './visits.ts';

interface Start {
  connection_id?: number | null;
  slug?: string | null;
}

const TYPE = 'Plaid';
/** How Plaid's page speaks to the application that shows it. */
const BACK = 'plaidlink://';

export const createPlaidPage = (visits: Visits): Provider => {
  const connected = (token: string) =>
    `${BACK}connected?${new URLSearchParams({ public_token: token })}`;
  const allow = (visit: Visit) => connected(visits.seal(visit));
  return {
    title: 'Korvane uses Plaid to connect your account.',
    cancel: () => `${BACK}exit`,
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
      const { connection_id, slug } = payload ?? {};
      const renewed = connection_id
        ? findConnection({ connection_id, connection_type: TYPE }, context)
        : undefined;
      const source = renewed?.slug ?? slug ?? fail(400, 'Which bank is it?');
      const { secret } = visits.begin({
        back: BACK,
        name:
          renewed?.broker_name ?? SOURCES.find((other) => other.slug === source)?.name ?? source,
        owner: context.account.id,
        renewed: renewed?.id,
        slug: source,
        source,
        type: TYPE,
      });
      return { token: secret };
    },
    createPlaidConnection({ payload }: { payload?: { public_token: string } | null }, context) {
      const visit = visits.redeem(context.account.id, TYPE, payload?.public_token ?? '');
      if (!visit) {
        return fail(400, 'Plaid knows nothing of this account, or no longer.');
      }
      const { id, portfolio } = bringAccounts(visit, context);
      const dashboard = context.store.state.portfolios.find(({ uuid }) => uuid === portfolio);
      return { id, dashboard_id: dashboard?.id ?? null, is_synced: false };
    },
  },
});
