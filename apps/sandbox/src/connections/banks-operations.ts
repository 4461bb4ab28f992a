import { fail } from '../api/errors.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { findEditable } from '../portfolios/own-portfolios.ts';
import { findBank } from './banks.ts';
import type { Connection } from './connection.ts';
import { attach, connect } from './connection-life.ts';
import { findConnection } from './connection-operations.ts';
import { findUnread, listAccountsAt } from './visited-accounts.ts';
import { VISIT_PATH } from './visited-page.ts';
import type { Visit, Visits } from './visits.ts';

interface Creation {
  bank_id: number;
  flow?: string | null;
  redirect_url: string;
}

interface Choice {
  account_id: number;
  connection_id: number;
  dashboard_id: number;
}

const TYPE = 'Openbanking';
const RETURN_PATH = '/finapi';

/** Connecting banks through open banking, on the banks' own pages. */
export function createBanks(visits: Visits): Subject {
  /** Members who have requested the form of a slow bank before. */
  const prepared = new Set<string>();

  function begin(
    bankId: number,
    redirect: string,
    context: SignedIn,
    known: Pick<Visit, 'isForExisting' | 'renewed'>,
  ) {
    const bank = findBank(bankId) ?? fail(400, 'There is no such bank.');
    const { bic, name, slug } = bank;
    const visit = visits.begin({
      ...known,
      back: readReturn(redirect, context),
      details: { bank_id: bankId, bic },
      name,
      owner: context.account.id,
      slug,
      source: String(bankId),
      type: TYPE,
    });
    return { location: context.origin + VISIT_PATH + visit.secret, token: visit.secret };
  }

  return {
    signedIn: {
      bindDashboard({ payload }: { payload?: Choice | null }, context) {
        const { account_id, connection_id, dashboard_id } =
          payload ?? fail(400, 'Nothing was chosen.');
        const connection = findConnection({ connection_id, connection_type: TYPE }, context);
        const portfolio = findEditable(({ id }) => id === dashboard_id, context.account, context);
        const accounts = listAccounts(connection, context);
        const chosen = accounts.find(({ id }) => id === account_id);
        if (!chosen) {
          return fail(400, 'This connection has no such account.');
        }
        context.store.change(() => {
          connection.account = chosen.number;
          connection.holdings = chosen.holdings;
        });
        attach(connection, portfolio.uuid, context);
        // Each of the other accounts gets a portfolio of its own.
        const { broker_name, details, owner, slug, type } = connection;
        for (const { holdings, name, number } of accounts.filter((other) => other !== chosen)) {
          const given = { account: number, broker_name, details, holdings, owner, slug, type };
          connect({ ...given, name: `${broker_name} ${name}` }, context);
        }
        return { connection_status: 'CONNECTED' };
      },
      createOpenbankingConnection({ payload }: { payload: Creation }, context) {
        const { bank_id, flow, redirect_url } = payload;
        const question = `${context.account.id} ${bank_id}`;
        if (findBank(bank_id)?.isSlow && !prepared.delete(question)) {
          prepared.add(question);
          return fail(404, 'The form of this bank is being prepared.');
        }
        return begin(bank_id, redirect_url, context, { isForExisting: flow === 'reattach' });
      },
      getOpenbankingBankAccounts: (_, context) =>
        context.store.state.connections
          .filter(({ owner, type }) => owner === context.account.id && type === TYPE)
          .flatMap((connection) =>
            listAccounts(connection, context).map(({ id, name }) => ({
              account_id: id,
              account_name: name,
              broker_name: connection.broker_name,
              connection_id: connection.id,
            })),
          ),
      getOpenbankingConnectionForm({ token }: { token?: string | null }, { account }) {
        const visit = visits.find(token ?? '');
        if (visit?.owner !== account.id || visit.type !== TYPE) {
          return fail(410, 'This form is no longer valid.');
        }
        const { answer } = visit;
        if (!answer || answer.pending > 0) {
          if (answer) {
            answer.pending -= 1;
          }
          return fail(404, 'The bank has not answered yet.');
        }
        const { connection, error } = answer;
        return {
          id: 1,
          connection_id: connection ?? null,
          service_response_body: error ? { errors: [error] } : {},
          service_response_code: error ? 422 : 201,
          status: error ? 'COMPLETED_WITH_ERROR' : 'COMPLETED',
          token,
        };
      },
      updateOpenbankingConnection(
        { payload }: { payload: { connection: number; redirect_url: string } },
        context,
      ) {
        const address = { connection_id: payload.connection, connection_type: TYPE } as const;
        const { details, id } = findConnection(address, context);
        return begin(details.bank_id ?? 0, payload.redirect_url, context, { renewed: id });
      },
    },
  };
}

/**
 * The account of a connection. Before its portfolio was chosen, all accounts that aren't connected
 * yet.
 */
function listAccounts({ account, owner, portfolio, type }: Connection, context: SignedIn) {
  const [source = '', user = ''] = account.split('/');
  const accounts = portfolio
    ? listAccountsAt(source, user).filter(({ number }) => number === account)
    : findUnread({ owner, source, type, user }, context);
  return accounts.map((listed) => ({ ...listed, id: Number(source) * 10 + listed.place }));
}

/**
 * Checks the address to which the bank's page returns. It can have another host than the sandbox,
 * but then it must use https.
 */
function readReturn(address: string, { origin }: SignedIn): string {
  const url = URL.canParse(address) ? new URL(address) : undefined;
  const isKnown =
    url?.pathname === RETURN_PATH &&
    (url.protocol === 'https:' || url.hostname === new URL(origin).hostname);
  return isKnown ? url.href : fail(400, 'The form must return to the application.');
}
