import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import { people } from './people.ts';
import { type ProviderTokens, TOKEN_LIFE_S } from './tokens.ts';

const PROVIDERS: Record<string, string> = {
  apple: 'Apple',
  facebook: 'Facebook',
  google: 'Google',
};
/** The application on a phone is called back under its own scheme. */
const APPLICATION_SCHEME = 'com.korvane.app:';

/**
 * Plays the page on which people sign in to an outside provider: the implicit flow of OAuth 2. A
 * choice leads back to `redirect_uri`, with the answer and the untouched `state` behind a hash.
 */
export function createProviderPage(tokens: ProviderTokens, developmentOrigin?: string) {
  return (request: IncomingMessage, response: ServerResponse, path: string) => {
    const own = `http://${request.headers.host}`;
    const query = new URLSearchParams(request.url?.replace(/^[^?]*/, ''));
    const provider = path.replace('/providers/', '');
    const name = Object.hasOwn(PROVIDERS, provider) ? PROVIDERS[provider] : undefined;
    const redirect = query.get('redirect_uri') ?? '';
    const state = query.get('state');
    const isAsked =
      name && state && query.get('response_type') === 'token' && leadsBack(redirect, own);
    if (!isAsked) {
      return sendHtml(response, 400, BAD_REQUEST);
    }
    const leadBack = (answer: Record<string, string>) => {
      const target = new URL(redirect);
      target.hash = new URLSearchParams({ ...answer, state }).toString();
      return target.href;
    };
    const person = people.find(({ email }) => email === query.get('person'));
    if (request.method === 'POST' && person) {
      const location = leadBack({
        access_token: tokens.issue(provider, person),
        expires_in: String(TOKEN_LIFE_S),
        token_type: 'Bearer',
      });
      return response.writeHead(303, { 'cache-control': 'no-store', location }).end();
    }
    sendHtml(response, 200, renderChoice(name, query, leadBack({ error: 'access_denied' })));
  };

  function leadsBack(address: string, own: string): boolean {
    const target = URL.canParse(address) ? new URL(address) : undefined;
    return (
      target !== undefined &&
      (target.protocol === APPLICATION_SCHEME || [own, developmentOrigin].includes(target.origin))
    );
  }
}

const BAD_REQUEST = renderPage(
  'Sign in',
  `<h1>This sign-in can't begin</h1>
<p>It needs <code>response_type=token</code>, a <code>state</code>, and a <code>redirect_uri</code>
that leads back to the application.</p>`,
);

function renderChoice(name: string, query: URLSearchParams, cancel: string): string {
  const buttons = people.map(({ email, first_name, last_name, purpose }) => {
    const action = new URLSearchParams([...query, ['person', email]]);
    return `<button formaction="?${escapeHtml(action.toString())}">${first_name} ${last_name}
<small>${email} · ${purpose}</small></button>`;
  });
  return renderPage(
    `Sign in with ${name}`,
    `<h1>Sign in with ${name}</h1>
<p>Who are you?</p>
<form method="post">${buttons.join('\n')}</form>
<p><a href="${escapeHtml(cancel)}">Cancel</a></p>
<p><small>The sandbox plays ${name}. Nobody's real account is asked.</small></p>`,
  );
}
