import { fail } from '../api/errors.ts';
import type { Services } from '../services.ts';
import type { Connection, Holding } from './connection.ts';
import { connect, update } from './connection-life.ts';
import type { Visit } from './visits.ts';

interface Account {
  name: string;
  holdings: Holding[];
}

/** An account as its provider lists it. */
interface ListedAccount extends Account {
  /** The position in the list. */
  place: number;
  number: string;
}

/** The accounts at banks and brokers. Each source offers some of them. */
const ACCOUNTS: Account[] = [
  {
    name: 'Securities account',
    holdings: [
      { symbol: 'IE00B4L5Y983', units: '84', monthsAgo: 26 },
      { symbol: 'US5949181045', units: '6', monthsAgo: 11 },
      { symbol: 'US67066G1040', units: '15', monthsAgo: 5 },
    ],
  },
  {
    name: 'Savings plan',
    holdings: [
      { symbol: 'IE00B3RBWM25', units: '31.25', monthsAgo: 18 },
      { symbol: 'US0378331005', units: '9', monthsAgo: 7 },
    ],
  },
  {
    name: 'Retirement account',
    holdings: [
      { symbol: 'IE00BK5BQT80', units: '120.4', monthsAgo: 33 },
      { symbol: 'US5949181045', units: '3.5', monthsAgo: 14 },
    ],
  },
];

/** The number of accounts of each user name. */
export const OWNERS: Readonly<Record<string, number>> = { investor: 1, family: 2, saver: 0 };

export function listAccountsAt(source: string, user: string): ListedAccount[] {
  const first = [...source].reduce((sum, sign) => sum + sign.charCodeAt(0), 0);
  return Array.from({ length: OWNERS[user] ?? 0 }, (_, place) => {
    const account = ACCOUNTS[(first + place) % ACCOUNTS.length] ?? { name: '', holdings: [] };
    return { ...account, place, number: `${source}/${user}/${place + 1}` };
  });
}

/** The accounts that aren't connected to a portfolio of this owner yet. */
export function findUnread(
  { owner, source, type, user = '' }: Pick<Visit, 'owner' | 'source' | 'type' | 'user'>,
  { store }: Services,
): ListedAccount[] {
  const read = store.state.connections
    .filter((other) => other.owner === owner && other.type === type)
    .map(({ account }) => account);
  return listAccountsAt(source, user).filter(({ number }) => !read.includes(number));
}

/**
 * Connects all accounts of the user, each with a portfolio of its own. A renewal also renews the
 * user's other outdated connections. All of them keep their portfolios.
 */
export function bringAccounts(visit: Visit, services: Services): Connection {
  const { details = {}, name, owner, renewed, slug, source, type, user = '' } = visit;
  if (renewed !== undefined) {
    const own = services.store.state.connections.filter(
      (other) =>
        other.owner === owner &&
        other.type === type &&
        other.account.startsWith(`${source}/${user}/`),
    );
    const connection =
      own.find(({ id }) => id === renewed) ??
      fail(400, 'This is not the account that was connected.');
    for (const other of own.filter((one) => one === connection || one.is_outdated)) {
      update(other, services, 'renew');
    }
    return connection;
  }
  const isOneOfSeveral = listAccountsAt(source, user).length > 1;
  const [first] = findUnread(visit, services).map(({ holdings, name: account, number }) =>
    connect(
      {
        account: number,
        broker_name: name,
        details,
        holdings,
        name: isOneOfSeveral ? `${name} ${account}` : name,
        owner,
        slug,
        type,
      },
      services,
    ),
  );
  return first ?? refuseKnown();
}

export function refuseKnown(): never {
  return fail(400, 'Connection already exists.', { detail: 'Connection already exists.' });
}
