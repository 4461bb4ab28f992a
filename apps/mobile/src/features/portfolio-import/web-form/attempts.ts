import { ClientAuth } from '@korvane/auth';
import type { ConnectionFlow } from '@korvane/gql';
import { getUserId } from '../../../store/selectors/user';
import { services } from '../../../store/services';

/** What a web form connects. */
export type Target = {
  /** The slug of the broker. */
  slug: string;
  flow: ConnectionFlow;
  /** The connection to renew. */
  connectionId?: number;
  /** The portfolio that gets the connection. */
  portfolioUUID?: string;
};

type Attempt = { accountId: number | undefined; target: Target; uuid: string };

/**
 * The web forms for new connections, until one of them has led to its portfolio. They survive a lost
 * session, because the broker may be connected nevertheless, and end when the user signs out.
 */
let attempts: Attempt[] = [];
ClientAuth.on('logged-out', () => {
  if (!ClientAuth.isLost()) attempts = [];
});

const getAccountId = () => getUserId(services.store.getState());

/** The signed-in user's forms for this broker, maybe for different portfolios. */
export const findAttempts = (slug: string) => {
  const accountId = getAccountId();
  return attempts.filter((one) => one.accountId === accountId && one.target.slug === slug);
};

export const rememberAttempt = (target: Target, uuid: string) => {
  attempts = [...attempts, { accountId: getAccountId(), target, uuid }];
};

export const forgetAttempts = (slug: string) => {
  const known = findAttempts(slug);
  attempts = attempts.filter((one) => !known.includes(one));
};
