import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import claimedPaths from '../../apps/mobile/claimed-paths.json' with { type: 'json' };
import type { Platform } from '../device/host.ts';

const PAGES = join(import.meta.dirname, '../../apps/mobile/public');
const MEMBER = 'demo@example.com';
const APPLICATION = 'com.korvane.app';
const USER_AGENTS = {
  android: 'Mozilla/5.0 (Linux; Android 10; K) Chrome/140.0.0.0 Mobile Safari/537.36',
  ios: 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_6 like Mac OS X) Version/26.0 Mobile/15E148',
};

/**
 * Simulates the sign-in at a provider, in the browser over the application. Resolves with the
 * address that opens the application at the end.
 */
export const signInWithProvider = async (
  page: string,
  sandboxUrl: string,
  platform?: Platform,
): Promise<string> => {
  // The sandbox's page returns only to its own origin.
  const address = page.replace(new URL(page).origin, sandboxUrl);
  const request = new URL(`${address}&choice=${MEMBER}`);
  const returnPath = new URL(request.searchParams.get('redirect_uri') ?? '').pathname;
  request.searchParams.set('redirect_uri', sandboxUrl + returnPath);
  const answer = await fetch(request, { method: 'POST', redirect: 'manual' });
  const end = new URL(answer.headers.get('location') ?? '');
  // The phone opens these paths in the application, not in the browser.
  if (claimedPaths.some((path) => new RegExp(`^${path}$`).test(end.pathname))) return end.href;
  const link = await followPage(end, USER_AGENTS[platform ?? 'ios']);
  return platform === 'android' ? openIntent(link) : link;
};

/** Runs a page of the web application that leads to another address, and returns that. */
const followPage = async (address: URL, userAgent: string) => {
  // Loaded late, because it takes a while and most steps don't need it.
  const { JSDOM, ResourceLoader, VirtualConsole } = await import('jsdom');
  const { window } = new JSDOM(readFileSync(join(PAGES, address.pathname), 'utf8'), {
    resources: new ResourceLoader({ userAgent }),
    runScripts: 'dangerously',
    url: address.href,
    // Without this, jsdom would print that it can't open the other address.
    virtualConsole: new VirtualConsole(),
  });
  return window.document.querySelector('a')?.href ?? '';
};

/**
 * Returns the link that the application gets from an `intent:` address. Other applications may claim
 * the same scheme, and one that does gets all links that name no package.
 */
const openIntent = (address: string) => {
  const [, link, fields = ''] = /^intent:(.*)#Intent;(.*;)end$/.exec(address) ?? [];
  const { package: target, scheme } = Object.fromEntries(
    fields.split(';').map((field) => field.split('=')),
  );
  if (target !== APPLICATION) throw new Error(`Another application has opened ${address}`);
  return `${scheme}:${link}`;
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
