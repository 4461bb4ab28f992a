import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import claimedPaths from '../../apps/mobile/claimed-paths.json' with { type: 'json' };

const PAGES = join(import.meta.dirname, '../../apps/mobile/public');
const MEMBER = 'demo@example.com';

/**
 * Simulates the sign-in at a provider, in the browser over the application. Resolves with the
 * address that opens the application at the end.
 */
export const signInWithProvider = async (page: string, sandboxUrl: string): Promise<string> => {
  // The sandbox's page returns only to its own origin.
  const address = page.replace(new URL(page).origin, sandboxUrl);
  const request = new URL(`${address}&choice=${MEMBER}`);
  const returnPath = new URL(request.searchParams.get('redirect_uri') ?? '').pathname;
  request.searchParams.set('redirect_uri', sandboxUrl + returnPath);
  const answer = await fetch(request, { method: 'POST', redirect: 'manual' });
  const end = new URL(answer.headers.get('location') ?? '');
  // The phone opens these paths in the application, not in the browser.
  if (claimedPaths.some((path) => new RegExp(`^${path}$`).test(end.pathname))) return end.href;
  const html = readFileSync(join(PAGES, end.pathname), 'utf8');
  const [, link] = /<a href="(.*?)"/.exec(html) ?? [];
  return link + end.search + end.hash;
};

/** Signs in on the page with which the sandbox simulates Plaid, and allows the access. */
export const connectBank = async (linkToken: string, sandboxUrl: string): Promise<string> => {
  let next = '';
  for (const press of ['sign-in', 'allow']) {
    const body = JSON.stringify({ pin: '1234', press, user: 'investor' });
    const page = `${sandboxUrl}/connect/plaid?token=${linkToken}`;
    const answer = await fetch(page, { method: 'POST', body });
    next = ((await answer.json()) as { next: string }).next;
  }
  return new URL(next).searchParams.get('public_token') ?? '';
};
