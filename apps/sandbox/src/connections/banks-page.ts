import { GraphQLError } from 'graphql';
import type { Services } from '../services.ts';
import { addConnection } from './connection-life.ts';
import { bringAccounts, findUnread, listAccountsAt, refuseKnown } from './visited-accounts.ts';
import type { Provider } from './visited-page.ts';
import type { BankAnswer, Visit } from './visits.ts';

/** The number of requests until the application gets the result. */
const PENDING = 3;

/** The page of a bank. The application asks for the result afterwards. */
export const bankPage: Provider = {
  title: 'Sign in to let Korvane read your securities accounts.',
  cancel: ({ back }) => `${back}/abort`,
  ways: {
    investor: { meaning: 'has one securities account', lead: allow },
    family: { meaning: 'has two securities accounts', lead: allow },
    saver: { meaning: 'has none', lead: allow },
    locked: {
      meaning: 'has to come back later: the bank is still updating the accounts',
      lead: refuse({ code: 'LOCKED', message: 'The accounts are being updated.' }),
    },
    broken: {
      meaning: 'gets a technical error of the bank',
      lead: refuse({ code: 'BANK_SERVER_REJECTION', message: 'HTTP 503', type: 'TECHNICAL' }),
    },
    blocked: {
      meaning: 'is told by the bank that the online access is blocked',
      lead: refuse({
        code: 'BANK_SERVER_REJECTION',
        message: 'Your online access is blocked. Please call your branch.',
        type: 'BUSINESS',
      }),
    },
    unlucky: {
      meaning: 'gets an unexpected error',
      lead: refuse({ code: 'UNEXPECTED_ERROR', message: 'Unexpected error' }),
    },
    lost: { meaning: 'gets an error of the form itself', lead: ({ back }) => `${back}/error` },
    patient: {
      meaning: 'waits until the application gives up: the bank never answers',
      lead: (visit) => finish(visit, { pending: Number.POSITIVE_INFINITY }),
    },
  },
};

function allow(visit: Visit, services: Services): string {
  // The button was pressed twice.
  if (visit.answer) {
    return visit.back;
  }
  const hasNone = listAccountsAt(visit.source, visit.user ?? '').length === 0;
  if (hasNone && !visit.isForExisting) {
    return refuse({ code: 'NO_ACCOUNTS', message: 'You have no securities account there.' })(visit);
  }
  try {
    const { id } = visit.isForExisting
      ? holdForChoice(visit, hasNone, services)
      : bringAccounts(visit, services);
    return finish(visit, { connection: id, pending: PENDING });
  } catch (error) {
    if (!(error instanceof GraphQLError)) {
      throw error;
    }
    const code = visit.renewed === undefined ? 'ENTITY_EXISTS' : 'OTHER_ACCOUNT';
    return refuse({ code, message: error.message })(visit);
  }
}

/**
 * Creates a connection without a portfolio, because the user chooses one of the accounts in the
 * application. It replaces such a connection of an earlier visit.
 */
function holdForChoice(visit: Visit, hasNone: boolean, services: Services) {
  if (!hasNone && findUnread(visit, services).length === 0) {
    return refuseKnown();
  }
  const { details, name, owner, slug, source, type, user } = visit;
  const account = `${source}/${user}`;
  services.store.change((state) => {
    state.connections = state.connections.filter(
      (other) => other.owner !== owner || other.account !== account,
    );
  });
  return addConnection(
    { account, broker_name: name, details, holdings: [], owner, slug, type },
    services,
  );
}

function refuse(error: NonNullable<BankAnswer['error']>) {
  return (visit: Visit) => finish(visit, { error, pending: PENDING });
}

function finish(visit: Visit, answer: BankAnswer): string {
  visit.answer = answer;
  return visit.back;
}
