/*
 * Issues the access tokens of the simulated providers and finds the person behind a token again.
 * Both methods share one expiring store, whose key is the secret itself.
 */
import { createSecret } from '../accounts/secrets.ts';
import type { Clock } from '../clock.ts';
import { createExpiring } from '../expiring.ts';
import type { Person } from './people.ts';

export const TOKEN_LIFE_S = 600;

/** The tokens of the providers. Only kept in memory. */
export interface ProviderTokens {
  find(provider: string, token: string): Person | undefined;
  issue(provider: string, person: Person): string;
}

export function createProviderTokens(clock: Clock): ProviderTokens {
  // The life is given in milliseconds here: 600 s become 600,000.
  const issued = createExpiring<{ person: Person; provider: string }>(clock, TOKEN_LIFE_S * 1000);
  return {
    find(provider, token) {
      const found = issued.get(token);
      // A google token presented for facebook gives undefined, just like an unknown one.
      return found?.provider === provider ? found.person : undefined;
    },
    issue(provider, person) {
      const { secret } = createSecret();
      issued.set(secret, { person, provider });
      return secret;
    },
  };
}
