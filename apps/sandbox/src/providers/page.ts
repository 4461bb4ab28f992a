/*
 * Answers requests below /providers/ with a page on which one of the sample people is chosen. The
 * path selects the provider, and every person becomes a choice for askConsent. Tokens come from
 * the ProviderTokens that the caller passes in, so whoever checks them later has to use the same
 * instance.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendText } from '../http/router.ts';
import { askConsent } from '../pages/consent.ts';
import { people } from './people.ts';
import { type ProviderTokens, TOKEN_LIFE_S } from './tokens.ts';

const PROVIDERS: Record<string, string> = {
  apple: 'Apple',
  facebook: 'Facebook',
  google: 'Google',
};

/** Simulates the sign-in page of an external provider. */
export function createProviderPage(tokens: ProviderTokens) {
  return (request: IncomingMessage, response: ServerResponse, path: string) => {
    const provider = path.replace('/providers/', '');
    // Inherited keys don't count, so /providers/toString gets a 404 as well.
    if (!Object.hasOwn(PROVIDERS, provider)) {
      return sendText(response, 404, 'The sandbox doesn’t simulate this provider.');
    }
    const name = PROVIDERS[provider];
    const consent = {
      choices: people.map((person) => ({
        about: `${person.email} · ${person.purpose}`,
        key: person.email,
        label: `${person.first_name} ${person.last_name}`,
        // A function, so that building the list doesn't issue a token for each person.
        answer: () => ({
          access_token: tokens.issue(provider, person),
          expires_in: String(TOKEN_LIFE_S),
          token_type: 'Bearer',
        }),
      })),
      note: `The sandbox simulates ${name}. No real account is used.`,
      question: 'Choose an account:',
      title: `Sign in with ${name}`,
      type: 'token',
    } as const;
    askConsent(request, response, consent);
  };
}
