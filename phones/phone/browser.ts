import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import claimedPaths from '../../apps/mobile/claimed-paths.json' with { type: 'json' };

const PAGES = join(import.meta.dirname, '../../apps/mobile/public');
const PERSON = 'demo@example.com';

/**
 * Somebody signs in with a provider, in the browser above the application. Completes with the address
 * by which the application is called at the end.
 */
export const signInWithProvider = async (question: string, sandboxUrl: string): Promise<string> => {
  // The page leads back to nobody but its own server, whatever its port.
  const address = question.replace(new URL(question).origin, sandboxUrl);
  const request = new URL(`${address}&choice=${PERSON}`);
  const returnPath = new URL(request.searchParams.get('redirect_uri') ?? '').pathname;
  request.searchParams.set('redirect_uri', sandboxUrl + returnPath);
  const answer = await fetch(request, { method: 'POST', redirect: 'manual' });
  const end = new URL(answer.headers.get('location') ?? '');
  // The phone never lets the browser see a page that the application has claimed.
  if (claimedPaths.some((path) => new RegExp(`^${path}$`).test(end.pathname))) return end.href;
  const page = readFileSync(join(PAGES, end.pathname), 'utf8');
  const [, link] = /<a href="(.*?)"/.exec(page) ?? [];
  return link + end.search + end.hash;
};
