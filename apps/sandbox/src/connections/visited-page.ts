import type { IncomingMessage, ServerResponse } from 'node:http';
import { readJsonObject } from '../http/body.ts';
import { sendHtml, sendJson } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Services } from '../services.ts';
import type { ConnectionType, Holding } from './connection.ts';
import { accountsOf, OWNERS } from './visited-accounts.ts';
import type { Visit, Visits } from './visits.ts';

export const PIN = '1234';
export const VISIT_PATH = '/connect/';

/** What becomes of somebody who signs in under a name. */
interface Way {
  meaning: string;
  /** For those with accounts, once they have allowed the access; for others, at once. */
  lead(visit: Visit, services: Services): string;
}

/** A provider that the sandbox plays. */
export interface Provider {
  /** Who asks for the access to an account. */
  title: string;
  ways: Readonly<Record<string, Way>>;
  /** Where a change of mind leads; without it there is only the application's own way back. */
  cancel?: (visit: Visit) => string;
}

/** Plays the pages on which people let the application read an account. */
export function createVisitPage(
  providers: Partial<Record<ConnectionType, Provider>>,
  visits: Visits,
  services: Services,
) {
  return async (request: IncomingMessage, response: ServerResponse) => {
    const { pathname, searchParams } = new URL(request.url ?? '', `http://${request.headers.host}`);
    const visit = visits.find(searchParams.get('token') ?? pathname.replace(VISIT_PATH, ''));
    const provider = visit && providers[visit.type];
    response.setHeader('cache-control', 'no-store');
    if (!provider) {
      return sendHtml(response, 410, EXPIRED);
    }
    if (request.method !== 'POST') {
      return sendHtml(response, 200, renderVisit(visit, provider, services));
    }
    const next = answer(visit, provider, await readJsonObject(request), services);
    sendJson(response, 200, { next: next ?? request.url });
  };
}

/** Where the page leads after a press; nowhere if it goes on here. */
function answer(
  visit: Visit,
  { cancel, ways }: Provider,
  { pin, press, user }: Record<string, unknown>,
  services: Services,
): string | undefined {
  visit.message = undefined;
  if (press === 'allow' && visit.user !== undefined) {
    return ways[visit.user]?.lead(visit, services);
  }
  if (press === 'refuse') {
    visit.user = undefined;
    visit.message = 'You have allowed nothing.';
    return cancel?.(visit);
  }
  const name = String(user).trim().toLowerCase();
  const way = Object.hasOwn(ways, name) ? ways[name] : undefined;
  if (!way || pin !== PIN) {
    visit.message = 'This name and this PIN don’t belong together.';
    return undefined;
  }
  visit.user = name;
  return Object.hasOwn(OWNERS, name) ? undefined : way.lead(visit, services);
}

function renderVisit(visit: Visit, provider: Provider, services: Services): string {
  const name = escapeHtml(visit.name);
  const content =
    visit.user === undefined ? renderSignIn(visit, provider) : renderConsent(visit, services);
  return renderPage(
    visit.name,
    `<h1>${name}</h1>
<main>${content}</main>
<p><small>The sandbox plays ${name}. Nobody’s real account is asked.</small></p>
${STYLE}<script>${SCRIPT}</script>`,
  );
}

function renderSignIn({ message }: Visit, { cancel, title, ways }: Provider): string {
  const rows = Object.entries(ways).map(
    ([user, { meaning }]) =>
      `<button type="button" data-user="${user}"><b>${user}</b><small>${meaning}</small></button>`,
  );
  return `<p>${title}</p>
<form>
${message ? `<p role="alert">${message}</p>` : ''}
<label>Name<input name="user" autocapitalize="none" autocomplete="off" required></label>
<label>PIN<input name="pin" type="password" inputmode="numeric" autocomplete="off" required></label>
<button name="press" value="sign-in" class="main">Sign in</button>
${cancel ? '<button name="press" value="refuse" formnovalidate>Cancel</button>' : ''}
</form>
<h2>Who can sign in</h2>
<p>The PIN is <code>${PIN}</code> for everybody; any other is refused. The name decides what happens:</p>
${rows.join('\n')}`;
}

function renderConsent({ source, user = '' }: Visit, { market }: Services): string {
  const describe = ({ symbol, units }: Holding) =>
    `${units} × ${escapeHtml(market.find(symbol)?.short_name ?? symbol)}`;
  const accounts = accountsOf(source, user).map(
    ({ holdings, name }) => `<article><b>${name}</b>
<small>${holdings.map(describe).join('<br>')}</small></article>`,
  );
  return `<p>May Korvane read your accounts and their trades? It can’t move any money.</p>
${accounts.join('\n') || '<article>You have no securities account here.</article>'}
<form>
<button name="press" value="allow" class="main">Allow</button>
<button name="press" value="refuse">Refuse</button>
</form>`;
}

const EXPIRED = renderPage(
  'Too late',
  `<h1>This page is no longer valid</h1>
<p>Go back to the application, and begin again.</p>`,
);

/**
 * Within the application a page doesn't go anywhere by itself: a browser would not tell that it
 * did. It says where it wants to go, and the application leads it there, or takes over.
 */
const SCRIPT = `
const lead = (url) => {
  if (parent === window) location.assign(url);
  else parent.postMessage({ type: 'navigate', url: new URL(url, location).href }, '*');
};
let isSent = false;
addEventListener('submit', async (event) => {
  event.preventDefault();
  if (isSent) return;
  isSent = true;
  const fields = Object.fromEntries(new FormData(event.target, event.submitter));
  try {
    const answer = await fetch('', { method: 'POST', body: JSON.stringify(fields) });
    lead((await answer.json()).next);
  } catch {
    isSent = false;
  }
});
addEventListener('click', ({ target }) => {
  const user = target.closest('[data-user]')?.dataset.user;
  if (!user) return;
  const { elements } = document.forms[0];
  elements.user.value = user;
  elements.pin.value = '${PIN}';
  elements.press[0]?.focus?.();
  scrollTo({ top: 0 });
});`;

const STYLE = `<style>
label { display: block; margin: 0 0 12px; color: var(--quiet); font-size: 14px; }
input {
  display: block;
  box-sizing: border-box;
  width: 100%;
  margin-top: 4px;
  padding: 12px 16px;
  border: 1px solid var(--quiet);
  border-radius: 12px;
  background: none;
  color: var(--text);
  font: inherit;
  font-size: 16px;
}
[role='alert'] { color: light-dark(#b3261e, #ff9b90); }
.main { background: var(--link); color: var(--back); font-weight: 600; }
form button { text-align: center; }
</style>`;
