import type { IncomingMessage, ServerResponse } from 'node:http';
import { readJsonObject } from '../http/body.ts';
import { sendHtml, sendJson } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import type { Services } from '../services.ts';
import type { ConnectionType, Holding } from './connection.ts';
import type { Source } from './import-sources.ts';
import { listAccountsAt, OWNERS } from './visited-accounts.ts';
import type { Visit, Visits } from './visits.ts';

export const PIN = '1234';
export const VISIT_PATH = '/connect/';

/** The result of signing in with a user name. */
interface Way {
  meaning: string;
  /**
   * The address to which the visit leads: after the consent for the user names in `OWNERS`, and
   * immediately for all others.
   */
  lead(visit: Visit, services: Services): string;
}

/** A simulated provider. */
export interface Provider {
  /** The name of the provider on the page. */
  title: string;
  ways: Readonly<Record<string, Way>>;
  /** The address after cancelling; without it, the page has no such button. */
  cancel?: (visit: Visit) => string;
  /** The banks from which the user chooses first. */
  sources?: readonly Source[];
}

/** Simulates the pages on which users allow the application to read an account. */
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

/** The address to which a button leads; undefined if the next step is on the same page. */
function answer(
  visit: Visit,
  { cancel, sources, ways }: Provider,
  { pin, press, slug, user }: Record<string, unknown>,
  services: Services,
): string | undefined {
  visit.message = undefined;
  const chosen = sources?.find((source) => source.slug === slug);
  if (chosen && visit.renewed === undefined) {
    Object.assign(visit, { isChosen: true, name: chosen.name, slug, source: slug });
    return undefined;
  }
  if (press === 'allow' && visit.user !== undefined) {
    return ways[visit.user]?.lead(visit, services);
  }
  if (press === 'refuse') {
    visit.user = undefined;
    visit.message = 'You have refused the access.';
    return cancel?.(visit);
  }
  const name = String(user).trim().toLowerCase();
  const way = Object.hasOwn(ways, name) ? ways[name] : undefined;
  if (!way || pin !== PIN) {
    visit.message = 'Wrong name or PIN.';
    return undefined;
  }
  visit.user = name;
  return Object.hasOwn(OWNERS, name) ? undefined : way.lead(visit, services);
}

function renderVisit(visit: Visit, provider: Provider, services: Services): string {
  return renderPage(
    visit.name,
    `<main>${renderStep(visit, provider, services)}</main>
<p><small>The sandbox simulates this page. No real account is used.</small></p>
${STYLE}<script>${SCRIPT}</script>`,
  );
}

function renderStep(visit: Visit, provider: Provider, services: Services): string {
  if (provider.sources && visit.renewed === undefined && !visit.isChosen) {
    return renderChoice(visit, provider);
  }
  const isSignedIn = visit.user !== undefined;
  return `<h1>${logoOf(visit)}${escapeHtml(visit.name)}</h1>
${isSignedIn ? renderConsent(visit, services) : renderSignIn(visit, provider)}`;
}

/** The bank that the user has chosen in the application is the first one. */
function renderChoice({ slug }: Visit, { cancel, sources = [], title }: Provider): string {
  const rows = sources
    .toSorted((one, other) => Number(other.slug === slug) - Number(one.slug === slug))
    .map(
      (source) =>
        `<button name="slug" value="${source.slug}">${logoOf(source)}${escapeHtml(source.name)}</button>`,
    );
  return `<form>
<header><h1>Choose your bank</h1>${cancel ? CANCEL : ''}</header>
<p>${title}</p>
${rows.join('\n')}
</form>`;
}

const logoOf = ({ slug }: Pick<Visit, 'slug'>) =>
  `<img alt="" src="/portfolioImport/${slug}/logo_light.png">`;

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
${cancel ? CANCEL : ''}
</form>
<h2>Who can sign in</h2>
<p>The PIN is always <code>${PIN}</code>; any other is refused. The user name decides what happens:</p>
${rows.join('\n')}`;
}

function renderConsent({ source, user = '' }: Visit, { market }: Services): string {
  const describe = ({ symbol, units }: Holding) =>
    `${units} × ${escapeHtml(market.find(symbol)?.short_name ?? symbol)}`;
  const accounts = listAccountsAt(source, user).map(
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

const CANCEL = '<button name="press" value="refuse" formnovalidate>Cancel</button>';

const EXPIRED = renderPage(
  'Too late',
  `<h1>This page is no longer valid</h1>
<p>Go back to the application, and begin again.</p>`,
);

/**
 * Within the application, the page sends a message with its next address instead of going there,
 * because the application can't observe that in a browser. The application then opens the address
 * or handles it itself. The name of the frame can be a theme.
 */
const SCRIPT = `
if (name === 'dark' || name === 'light') document.documentElement.style.colorScheme = name;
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
.main { background: #253bbd; color: white; font-weight: 600; }
form button { text-align: center; }
h1, header, button[name='slug'] { display: flex; align-items: center; gap: 12px; }
header { justify-content: space-between; margin-bottom: 16px; }
header h1 { margin: 0; font-size: 24px; }
header button { width: auto; margin: 0; padding: 8px 16px; white-space: nowrap; }
button[name='slug'] { margin-bottom: 8px; padding: 10px 16px; }
img { width: 36px; height: 36px; }
</style>`;
