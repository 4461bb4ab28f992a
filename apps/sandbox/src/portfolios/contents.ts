import type { Account } from '../accounts/account.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import { readDividends, readInstrumentDividends } from '../figures/dividends.ts';
import { readPerformance } from '../figures/performance.ts';
import { readDay, readInstrumentShare, readPortfolio } from '../figures/positions.ts';
import { readSeries } from '../figures/series.ts';
import { currentValue } from '../figures/valuation.ts';
import { marketOf } from './assets.ts';
import { listCounted } from './own-portfolios.ts';
import { tell, type View, viewAll, viewPortfolio, viewShare } from './views.ts';

/** Parameters that requests for figures have in common. */
interface Question {
  code: string;
  currency: string;
  dividend_type: string[];
  interval?: 'month' | null;
  isin?: string | null;
  period?: string | null;
  uuid: string;
}

type Reader = (view: View, question: Question, context: ApiContext) => unknown;

const ofPortfolio = (read: Reader) => (question: Question, context: ApiContext) =>
  read(viewPortfolio(question.uuid, context), question, context);

const ofShare = (read: Reader) => (question: Question, context: ApiContext) =>
  read(viewShare(question.code, context), question, context);

/**
 * For all portfolios of the member. Guests get `nothing`, because the pages of instruments, which
 * they can open, send these requests, too.
 */
const ofAll = (read: Reader, nothing?: []) => (question: Question, context: ApiContext) => {
  const view = viewAll(context, question.isin);
  return view ? read(view, question, context) : nothing;
};

/** The contents and returns of portfolios, for their owners and for viewers with a share code. */
export const contents: Subject = {
  open: {
    getAggregatedDashboard: ofAll(tellContents),
    getAggregatedDashboardDividends: ofAll(tellDividends, []),
    getAggregatedDashboardIntradayPerformance: ofAll(tellDay, []),
    getDashboard: ofPortfolio(tellContents),
    getDashboardAggregatedTimeSeries: ofAll(tellSeries, []),
    getDashboardDividends: ofPortfolio(tellDividends),
    getDashboardIntradayPerformance: ofPortfolio(tellDay),
    getDashboardTimeSeries: ofPortfolio(tellSeries),
    getPortfolioPerformance: (question: Question, context) =>
      (question.uuid ? ofPortfolio : ofAll)(tellPerformance)(question, context),
    getSharedAggregatedDashboard: ofShare(tellContents),
    getSharedAggregatedDashboardDividends: ofShare(tellDividends),
    getSharedAggregatedDashboardIntradayPerformance: ofShare(tellDay),
    getSharedAggregatedDashboardTimeSeries: ofShare(tellSeries),
    getSharedDashboardDividends: ofShare(tellDividends),
  },
};

/** The aggregated portfolio of a member as others see it, without real amounts. */
export function describePublicly(owner: Account, context: ApiContext) {
  const { cover, currency, id } = owner;
  const share = { code: '', cover, hides_author: false, owner: id, portfolio: null, views: 0 };
  return tellContents(
    { owner, portfolios: listCounted(owner, context), share },
    { currency },
    context,
  );
}

function tellContents(
  view: View,
  { currency, isin }: Pick<Question, 'currency' | 'isin'>,
  context: ApiContext,
) {
  const { owner, portfolios, share } = view;
  const figures = tell(view, currency, context, (book, now) =>
    isin ? readInstrumentShare(book, isin, now) : readPortfolio(book, now),
  );
  const market = marketOf(owner.id, context);
  const shares = share
    ? [share]
    : context.store.state.shares.filter(
        (other) => portfolios.length === 1 && other.portfolio === portfolios[0]?.uuid,
      );
  return {
    ...figures,
    count_views: shares.reduce((sum, { views }) => sum + views, 0),
    is_covered: typeof share?.cover === 'number',
    is_covered_author: share?.hides_author ?? false,
    is_sample: portfolios.some(({ is_sample }) => is_sample),
    positions: figures.positions.map((position) => {
      const instrument = market.find(position.isin);
      return { ...position, instrument, security_name: instrument?.name };
    }),
    profile: share && !share.hides_author && owner.profile ? owner : null,
  };
}

function tellDay(view: View, { currency, isin }: Question, context: ApiContext) {
  const positions = tell(view, currency, context, readDay);
  return isin ? positions.filter((position) => position.isin === isin) : positions;
}

function tellDividends(view: View, question: Question, context: ApiContext) {
  const { currency, dividend_type, isin } = question;
  return tell(view, currency, context, (book) =>
    isin ? readInstrumentDividends(book, isin) : readDividends(book),
  ).filter((dividend) => dividend_type.includes(dividend.dividend_type));
}

function tellPerformance(view: View, { currency, interval }: Question, context: ApiContext) {
  return tell(view, currency, context, (book, now) =>
    readPerformance(book, currentValue(book, now), interval),
  );
}

function tellSeries(view: View, { currency, period }: Question, context: ApiContext) {
  return tell(view, currency, context, (book, now) =>
    readSeries(book, period ?? 'intraday', currentValue(book, now), now),
  );
}
