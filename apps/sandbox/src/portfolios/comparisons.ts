import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { compare } from '../figures/comparison.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import { termsOf } from './books.ts';
import { bookFor, viewAll, viewPortfolio } from './views.ts';

interface Question {
  currency: string;
  include_aggregated?: boolean | null;
  period?: string | null;
  symbols: (string | null)[];
  uuid?: string | null;
  uuids?: (string | null)[] | null;
}

export const comparisons: Subject = {
  open: {
    getBenchmark(question: Question, context) {
      const { currency, period, symbols } = question;
      if (!isCurrency(currency)) {
        return fail(400, `${currency} is no currency.`);
      }
      const uuids = [question.uuid, ...(question.uuids ?? [])].filter((uuid) => uuid != null);
      const views = new Map(uuids.map((uuid) => [uuid, viewPortfolio(uuid, context)]));
      const all = question.include_aggregated && viewAll(context);
      if (all) {
        views.set('aggregated', all);
      }
      const books = Array.from(views, ([id, view]) => [id, bookFor(view, currency, context)]);
      return compare(
        {
          books: Object.fromEntries(books),
          symbols: symbols.flatMap((symbol) => context.market.find(symbol ?? '')?.symbol ?? []),
        },
        period ?? 'year',
        termsOf('', currency, context),
        context.clock.now().getTime(),
      );
    },
  },
};
