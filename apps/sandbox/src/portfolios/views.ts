import type { Account } from '../accounts/account.ts';
import { findSignedIn } from '../accounts/sessions.ts';
import { fail } from '../api/errors.ts';
import type { ApiContext } from '../api/subject.ts';
import type { Book } from '../figures/book.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import type { Services } from '../services.ts';
import { sumOf } from './books.ts';
import { findOwn, listCounted, listPortfolios } from './own-portfolios.ts';
import type { Portfolio, Share } from './portfolio.ts';

/** The portfolios that a request reads, and how much of them is visible. */
export interface View {
  owner: Account;
  portfolios: Portfolio[];
  /** The share code; undefined for the owner. */
  share?: Share;
}

const SHARE_CODE = /^[a-zA-Z0-9]{10,11}$/;

/** One of the caller's own portfolios, or a shared one. */
export function viewPortfolio(uuid: string, context: ApiContext): View {
  if (SHARE_CODE.test(uuid)) {
    return viewShare(uuid, context);
  }
  const owner = findCaller(context) ?? fail(401, 'Please sign in.');
  return { owner, portfolios: [findOwn((portfolio) => portfolio.uuid === uuid, owner, context)] };
}

/**
 * All portfolios that count for the aggregated one; undefined for guests. A request for one
 * instrument includes all portfolios.
 */
export function viewAll(context: ApiContext, isin?: string | null): View | undefined {
  const owner = findCaller(context);
  const list = isin ? listPortfolios : listCounted;
  return owner && { owner, portfolios: list(owner, context) };
}

export function viewShare(code: string, context: Services): View {
  const { accounts, shares } = context.store.state;
  const share = shares.find((other) => other.code === code);
  const owner = accounts.find(({ id, suspended }) => id === share?.owner && !suspended);
  const portfolios =
    owner &&
    (share?.portfolio
      ? listPortfolios(owner, context).filter(({ uuid }) => uuid === share.portfolio)
      : listCounted(owner, context));
  return share && owner && portfolios?.length
    ? { owner, portfolios, share }
    : fail(404, 'This portfolio is not shared any more.');
}

/** The figures that the viewer can see. */
export function bookFor({ owner, portfolios, share }: View, currency: string, services: Services) {
  return sumOf(portfolios, owner.id, currency, services, share?.cover);
}

/** Answers a request for figures. */
export function tell<Answer>(
  view: View,
  currency: string,
  context: ApiContext,
  read: (book: Book, now: number) => Answer,
): Answer {
  if (!isCurrency(currency)) {
    return fail(400, `${currency} is no currency.`);
  }
  return read(bookFor(view, currency, context), context.clock.now().getTime());
}

/** Undefined for guests. An invalid token is refused. */
function findCaller(context: ApiContext): Account | undefined {
  const signedIn = findSignedIn(context);
  return !signedIn && context.authorization ? fail(401, 'Please sign in.') : signedIn?.account;
}
