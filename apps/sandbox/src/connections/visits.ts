import { createSecret } from '../accounts/secrets.ts';
import type { Clock } from '../clock.ts';
import { createExpiring } from '../expiring.ts';
import type { Connection, ConnectionType } from './connection.ts';

const LIFE_MS = 15 * 60_000;

/** The answer of a bank after a visit to its page. */
export interface BankAnswer {
  connection?: number;
  error?: { code: string; message: string; type?: string };
  /** The number of requests that are still answered with "pending". */
  pending: number;
}

/** A visit to the page of a provider. */
export interface Visit {
  /** Part of the page's address. */
  secret: string;
  type: ConnectionType;
  owner: string;
  /** The bank or broker. */
  source: string;
  name: string;
  slug: string;
  /** The user has chosen the bank on the provider's page. */
  isChosen?: boolean;
  details?: Connection['details'];
  /** The connection that is renewed. */
  renewed?: number;
  /** The user chooses the account for an existing portfolio later. */
  isForExisting?: boolean;
  /** The address to which the page returns. */
  back: string;
  /** The signed-in user of the provider. The password isn't stored. */
  user?: string;
  /** Why the last attempt failed. */
  message?: string;
  answer?: BankAnswer;
  /** A code that the application exchanges for the connection, once. */
  code?: string;
}

/** Only kept in memory, because these secrets give access to accounts. */
export interface Visits {
  begin(visit: Omit<Visit, 'secret'>): Visit;
  find(secret: string): Visit | undefined;
  /** Creates the code with which the application finds the visit. */
  seal(visit: Visit): string;
  /** The visit with this code, for its owner. Each code works once. */
  redeem(owner: string, type: ConnectionType, code: string): Visit | undefined;
}

export function createVisits(clock: Clock): Visits {
  const visits = createExpiring<Visit>(clock, LIFE_MS);
  return {
    begin(given) {
      const visit = { ...given, secret: createSecret().secret };
      visits.set(visit.secret, visit);
      return visit;
    },
    find: visits.get,
    seal(visit) {
      visit.code = createSecret().secret;
      return visit.code;
    },
    redeem(owner, type, code) {
      const found = visits.find(
        (visit) => visit.owner === owner && visit.type === type && visit.code === code,
      );
      if (found) {
        visits.delete(found.secret);
      }
      return found;
    },
  };
}
