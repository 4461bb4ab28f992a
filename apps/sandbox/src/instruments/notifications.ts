/*
 * Keeps the symbols about which a member wants notices in the account of that member. Guests may
 * read and get an empty answer, but a change needs a session.
 */
import { findSignedIn } from '../accounts/sessions.ts';
import { fail } from '../api/errors.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, Subject } from '../api/subject.ts';

interface Chosen {
  symbol: string;
}

/** The instruments about which a member wants to get notices; none for guests. */
export const notifications: Subject = {
  open: {
    createNotificationInstrument({ symbol }: Chosen, context) {
      if (!context.market.find(symbol)) {
        fail(404, `There is no instrument ${symbol}.`);
      }
      setNotified(context, symbol, true);
      return { symbol };
    },
    deleteNotificationInstrument({ symbol }: Chosen, context) {
      // The instrument isn't looked up here, since removing a symbol that is not in the list
      // leaves it as it is.
      setNotified(context, symbol, false);
      return true;
    },
    getNotificationInstrument: ({ symbol }: Chosen, context) =>
      notifiedOf(context).includes(symbol) ? { symbol } : null,
    getNotificationInstruments(page: Page, context) {
      const symbols = notifiedOf(context);
      // The count is that of the whole list, not of the page.
      return {
        count: symbols.length,
        results: pageOf(symbols, page).map((symbol) => ({ symbol })),
      };
    },
  },
};

export function notifiedOf(context: ApiContext): readonly string[] {
  return findSignedIn(context)?.account.notified_of ?? [];
}

function setNotified(context: ApiContext, symbol: string, isWanted: boolean) {
  const { authorization, store } = context;
  const signedIn = findSignedIn(context);
  if (!signedIn) {
    // Only a request with a token can have an ended session.
    return fail(authorization ? 401 : 403, 'Please sign in to get notices about instruments.');
  }
  const { account } = signedIn;
  // Taking the symbol out first prevents duplicates: choosing A again in a list of A and B gives
  // B, A.
  const others = account.notified_of.filter((other) => other !== symbol);
  // The account gets a new list, so one that `notifiedOf` returned earlier does not change.
  store.change(() => {
    account.notified_of = isWanted ? [...others, symbol] : others;
  });
}
