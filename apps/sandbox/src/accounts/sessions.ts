import { createHash, randomBytes } from 'node:crypto';
import type { Services } from '../services.ts';
import type { Account, Session } from '../state/state.ts';

/** Opens a session and gives its token, which is never stored itself. */
export function openSession({ clock, store }: Services, account: Account): string {
  const token = randomBytes(32).toString('base64url');
  store.change((state) =>
    state.sessions.push({
      account: account.id,
      created: clock.now().toISOString(),
      tokenHash: hashToken(token),
    }),
  );
  return token;
}

export function closeSession({ store }: Services, session: Session) {
  store.change((state) => {
    state.sessions = state.sessions.filter((other) => other !== session);
  });
}

/** Reads the header `Authorization: Token <token>`. */
export function findSession({ store }: Services, authorization: string | null) {
  const token = authorization?.match(/^Token (\S+)$/)?.[1];
  const tokenHash = token && hashToken(token);
  return store.state.sessions.find((session) => session.tokenHash === tokenHash);
}

function hashToken(token: string): string {
  return createHash('sha256').update(token).digest('hex');
}
