import { fail } from '../api/errors.ts';
import type { ApiContext } from '../api/subject.ts';
import type { Services } from '../services.ts';
import type { State } from '../state/state.ts';
import type { Account, Session } from './account.ts';
import { createSecret, hashSecret } from './secrets.ts';

declare module '../api/subject.ts' {
  interface SignedIn {
    account: Account;
    session: Session;
  }
}

const HOUR_MS = 3_600_000;
/** Sessions that weren't used for this time have ended. */
const LONGEST_DISUSE_MS = 90 * 24 * HOUR_MS;

/** Opens a session and gives its token. */
export function openSession({ clock, headers, store }: ApiContext, account: Account): string {
  if (account.suspended) {
    return fail(403, 'This account was suspended.');
  }
  const { hash, secret } = createSecret();
  const now = clock.now();
  store.change((state) => {
    const alive = state.sessions.filter((session) => isAlive(session, now));
    const times = { created: now.toISOString(), used: now.toISOString() };
    state.sessions = [...alive, { account: account.id, ...times, tokenHash: hash }];
    adoptTimeZone(account, headers);
  });
  return secret;
}

/**
 * Stores the time zone of the device, if the request contains it. The member's days begin and end
 * in it.
 */
export function adoptTimeZone(account: Account, headers: Headers) {
  account.time_zone = readTimeZone(headers) ?? account.time_zone;
}

export function closeSession({ store }: Services, session: Session) {
  store.change((state) => {
    state.sessions = state.sessions.filter((other) => other !== session);
  });
}

/** Ends all sessions of the account, except `kept`. */
export function closeSessionsOf(state: State, account: Account, kept?: Session) {
  state.sessions = state.sessions.filter(
    (session) => session.account !== account.id || session === kept,
  );
}

/** The account of the header `Authorization: Token <token>`; undefined for guests. */
export function findSignedIn({ authorization, clock, store }: ApiContext) {
  const token = authorization?.match(/^Token (\S+)$/)?.[1];
  const tokenHash = token && hashSecret(token);
  const now = clock.now();
  const session = store.state.sessions.find((other) => other.tokenHash === tokenHash);
  const account = store.state.accounts.find(({ id }) => id === session?.account);
  if (!session || !account || !isAlive(session, now)) {
    return undefined;
  }
  // Stored at most once an hour, so that requests that only read don't write the file each time.
  if (now.getTime() - Date.parse(session.used) > HOUR_MS) {
    store.note(() => {
      session.used = now.toISOString();
    });
  }
  return { account, session };
}

/** Undefined if the request contains no time zone or an unknown one. */
function readTimeZone(headers: Headers): string | undefined {
  const timeZone = headers.get('timezone') ?? undefined;
  try {
    return timeZone && new Intl.DateTimeFormat('en', { timeZone }).resolvedOptions().timeZone;
  } catch {
    return undefined;
  }
}

function isAlive({ used }: Session, now: Date): boolean {
  return now.getTime() - Date.parse(used) < LONGEST_DISUSE_MS;
}
