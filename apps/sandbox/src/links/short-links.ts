/*
 * Creates short links for addresses of the application, keeps them in the stored state and
 * resolves them again. Both ways back, the decoding operation and the HTTP redirect, search by the
 * path of the short link. Invitations can use the same shortening, so their addresses pass the
 * same check.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fail } from '../api/errors.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import { sendText } from '../http/router.ts';
import { createCode } from '../portfolios/share-codes.ts';
import type { Store } from '../state/store.ts';

/** A short link to an address of the application. */
export interface ShortLink {
  code: string;
  url: string;
}

declare module '../state/state.ts' {
  interface State {
    links: ShortLink[];
  }
}

export const SHORT_PATH = '/s/';
const CODE_LENGTH = 7;
const LONGEST_ADDRESS = 2000;

export const shortLinks: Subject = {
  open: {
    createShortLink: ({ url }: { url: string }, context) => shorten(url, context),
    decodeReferralLink({ url }: { url: string }, { store }) {
      // Only the path is compared, so the host of the given short link doesn't matter. Texts that
      // can't be parsed find no link.
      const path = URL.canParse(url) ? new URL(url).pathname : '';
      return findLink(path, store) ?? null;
    },
  },
};

export function shorten(url: string, context: ApiContext): { url: string } {
  const { origin, store } = context;
  if (!isOurs(url, context)) {
    return fail(400, 'Only addresses of the application can be shortened.');
  }
  // A known address keeps its code, so repeated requests add nothing to the state.
  const known = store.state.links.find((link) => link.url === url);
  const link = known ?? { code: createCode(CODE_LENGTH), url };
  if (!known) {
    store.change(({ links }) => links.push(link));
  }
  return { url: origin + SHORT_PATH + link.code };
}

/** Redirects a short link to its address. */
export function createLinkHandler(store: Store) {
  return (_: IncomingMessage, response: ServerResponse, path: string) => {
    const link = findLink(path, store);
    if (!link) {
      return sendText(response, 404, 'There is no such link.');
    }
    // With no-store, browsers ask again each time instead of keeping the redirect.
    response.writeHead(302, { 'cache-control': 'no-store', location: link.url }).end();
  };
}

/**
 * Whether the address belongs to the application. Short links to other sites could be used to
 * deceive users. The development server has another port.
 */
function isOurs(url: string, { origin }: ApiContext): boolean {
  return (
    url.length <= LONGEST_ADDRESS &&
    URL.canParse(url) &&
    new URL(url).protocol === 'http:' &&
    new URL(url).hostname === new URL(origin).hostname
  );
}

function findLink(path: string, { state }: Store): ShortLink | undefined {
  // The whole path must match; one more character after the code finds nothing.
  return state.links.find(({ code }) => path === SHORT_PATH + code);
}
