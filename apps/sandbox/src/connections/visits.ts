import { createSecret } from '../accounts/secrets.ts';
import type { Clock } from '../clock.ts';
import { createExpiring } from '../expiring.ts';
import type { Connection, ConnectionType } from './connection.ts';

const LIFE_MS = 15 * 60_000;

/** What a bank answers to the application once somebody is done with its page. */
export interface BankAnswer {
  connection?: number;
  error?: { code: string; message: string; type?: string };
  /** How many questions are still answered with "not yet". */
  pending: number;
}

/** Somebody's way through the page of a provider. */
export interface Visit {
  /** Part of the page's address. */
  secret: string;
  type: ConnectionType;
  owner: string;
  /** Which bank or broker, as accounts there are told apart. */
  source: string;
  name: string;
  slug: string;
  details?: Connection['details'];
  /** The connection that is allowed again. */
  renewed?: number;
  /** Its owner chooses later which portfolio an account fills. */
  isForExisting?: boolean;
  /** Where the page leads in the end. */
  back: string;
  /** Who has signed in. What they typed besides is compared and forgotten. */
  user?: string;
  /** Why the last attempt failed. */
  message?: string;
  answer?: BankAnswer;
  /** What the application exchanges for the connection, once. */
  code?: string;
}

/** Kept in memory alone: these secrets open accounts. */
export interface Visits {
  begin(visit: Omit<Visit, 'secret'>): Visit;
  find(secret: string): Visit | undefined;
  /** Leaves a code for the application to fetch the visit with. */
  seal(visit: Visit): string;
  /** The visit on which its owner got this code; a second time there is none. */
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
