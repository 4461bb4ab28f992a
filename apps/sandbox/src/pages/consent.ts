import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from './template.ts';

/** The URL scheme of the application on phones. */
const APPLICATION_SCHEME = 'com.korvane.app:';

interface Choice {
  about: string;
  /** The id of the account. */
  key: string;
  label: string;
  /** The parameters that the application gets. */
  answer(): Record<string, string>;
}

interface Consent {
  choices: Choice[];
  note: string;
  question: string;
  title: string;
  type: 'code' | 'token';
}

/**
 * Simulates the consent page of an external service, as in OAuth 2. It returns to `redirect_uri`
 * with the result and the unchanged `state`. A token is added behind a hash, so that it isn't sent
 * to a server.
 */
export function askConsent(request: IncomingMessage, response: ServerResponse, consent: Consent) {
  const { choices, type } = consent;
  const query = new URLSearchParams(request.url?.replace(/^[^?]*/, ''));
  const redirect = query.get('redirect_uri') ?? '';
  const state = query.get('state');
  if (
    !state ||
    query.get('response_type') !== type ||
    !leadsBack(redirect, `http://${request.headers.host}`)
  ) {
    return sendHtml(response, 400, renderBadRequest(consent));
  }
  const leadBack = (answer: Record<string, string>) => {
    const target = new URL(redirect);
    const part = type === 'token' ? 'hash' : 'search';
    target[part] = new URLSearchParams({ ...answer, state }).toString();
    return target.href;
  };
  const choice = choices.find(({ key }) => key === query.get('choice'));
  if (request.method === 'POST' && choice) {
    const location = leadBack(choice.answer());
    return response.writeHead(303, { 'cache-control': 'no-store', location }).end();
  }
  sendHtml(response, 200, renderConsent(consent, query, leadBack({ error: 'access_denied' })));
}

function leadsBack(address: string, origin: string): boolean {
  const target = URL.canParse(address) ? new URL(address) : undefined;
  return target?.protocol === APPLICATION_SCHEME || target?.origin === origin;
}

function renderBadRequest({ title, type }: Consent): string {
  return renderPage(
    title,
    `<h1>This request is incomplete</h1>
<p>The address needs <code>response_type=${type}</code>, a <code>state</code>, and a <code>redirect_uri</code>
that leads back to the application.</p>`,
  );
}

function renderConsent(
  { choices, note, question, title }: Consent,
  query: URLSearchParams,
  cancel: string,
): string {
  const buttons = choices.map(({ about, key, label }) => {
    const action = new URLSearchParams([...query, ['choice', key]]);
    return `<button formaction="?${escapeHtml(action.toString())}">${label}
<small>${about}</small></button>`;
  });
  return renderPage(
    title,
    `<h1>${title}</h1>
<p>${question}</p>
<form method="post">${buttons.join('\n')}</form>
<p><a href="${escapeHtml(cancel)}">Cancel</a></p>
<p><small>${note}</small></p>`,
  );
}
