import { createSecret } from '../accounts/secrets.ts';
import type { Clock } from '../clock.ts';
import type { Person } from './people.ts';

export const TOKEN_LIFE_S = 600;

/** What the providers have answered for whom. They forget it with a restart. */
export interface ProviderTokens {
  find(provider: string, token: string): Person | undefined;
  issue(provider: string, person: Person): string;
}

export function createProviderTokens(clock: Clock): ProviderTokens {
  const issued = new Map<string, { expires: number; person: Person; provider: string }>();
  return {
    find(provider, token) {
      const found = issued.get(token);
      const isValid = found?.provider === provider && clock.now().getTime() < found.expires;
      return isValid ? found.person : undefined;
    },
    issue(provider, person) {
      const { secret } = createSecret();
      const expires = clock.now().getTime() + TOKEN_LIFE_S * 1000;
      issued.set(secret, { expires, person, provider });
      return secret;
    },
  };
}
