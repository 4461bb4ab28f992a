import { useIsLoggedIn } from '@korvane/auth';
import { gql, type QueryClient, useQueryClient } from '@korvane/query';
import { Analytics, isNullish, runAfterInteractions, TimeseriesPeriod } from '@korvane/utils';
import { useCallback, useEffect, useRef } from 'react';
import { createQueryObservable } from './query-observable';

/** What is told about a visit; a field that isn't known is absent. */
interface ViewParams {
  symbol: string;
  category?: string;
  has_logo?: boolean;
  has_intraday?: boolean;
  has_chart?: boolean;
  is_watchlist?: boolean;
}

// These are only read from the cache, so no server knows them.
export const INSTRUMENT_VIEW_PARAMS = gql`
  query instrumentViewParams($symbol: String!) {
    response: getInstrument(symbol: $symbol) {
      category
      logo
    }
  }
`;

export const INSTRUMENT_TIMESERIES_VIEW_PARAMS = gql`
  query instrumentTimeseriesViewParams($symbol: String!, $currency: String!, $period: String!) {
    response: timeSeries(isin: $symbol, currency: $currency, period: $period) {
      value
    }
  }
`;

export const INSTRUMENT_WATCHLIST_PARAMS = gql`
  query instrumentWatchlistParams {
    response: getWatchlistItems {
      results {
        isin
      }
    }
  }
`;

/** What the prices of one period say about the whole chart. */
export const getTimeseriesEventParams = (
  hasPoints: boolean,
  period: TimeseriesPeriod,
): Pick<ViewParams, 'has_chart' | 'has_intraday'> => {
  const { ALLTIME, INTRADAY } = TimeseriesPeriod;
  if (period === INTRADAY) {
    return hasPoints ? { has_intraday: true, has_chart: true } : { has_intraday: false };
  }
  if (hasPoints) return { has_chart: true };
  return period === ALLTIME ? { has_chart: false } : {};
};

interface Visit {
  params: ViewParams;
  isLogged: boolean;
}

/**
 * Counts a visit to an instrument's page once all is known about it, or when it ends before. The chart
 * of a bond has a currency of its own, which the page learns later.
 */
export const useInstrumentViewTracker = (
  symbol: string,
  currency: string,
  chartCurrency = currency,
) => {
  const queryClient = useQueryClient();
  const isLoggedIn = useIsLoggedIn();
  const visit = useRef<Visit>({ params: { symbol }, isLogged: false });

  const trackView = useCallback(() => {
    visit.current.isLogged = true;
    Analytics.log(Analytics.EVENTS.INSTRUMENT_VIEWED, {
      has_intraday: false,
      has_chart: false,
      ...visit.current.params,
    });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them begins another visit
  useEffect(() => {
    if (visit.current.params.symbol !== symbol) {
      visit.current = { params: { symbol }, isLogged: false };
    }
    const { current } = visit;
    return () => {
      if (!current.isLogged) trackView();
    };
  }, [symbol, currency, isLoggedIn, queryClient, trackView]);

  useEffect(() => {
    const { current } = visit;
    let stop = () => {};
    // The page's own questions go first.
    const callOff = runAfterInteractions(() => {
      stop = gather({ symbol, currency: chartCurrency, isLoggedIn, queryClient }, (found) => {
        current.params = { ...current.params, ...found };
        if (!isComplete(current.params, isLoggedIn)) return;
        trackView();
        stop();
      });
    });
    return () => {
      callOff();
      stop();
    };
  }, [symbol, chartCurrency, isLoggedIn, queryClient, trackView]);

  return { trackView };
};

const isComplete = (params: ViewParams, isLoggedIn: boolean) =>
  [
    params.category,
    params.has_logo,
    params.has_chart,
    params.has_intraday,
    !isLoggedIn || params.is_watchlist,
  ].every((field) => !isNullish(field));

interface Source {
  symbol: string;
  currency: string;
  isLoggedIn: boolean;
  queryClient: QueryClient;
}

/** Follows the answers that the page itself asks for. */
const gather = (
  { symbol, currency, isLoggedIn, queryClient }: Source,
  onFound: (params: Partial<ViewParams>) => void,
) => {
  const watchers = [
    createQueryObservable<{ category: string; logo: string | null }>({
      queryClient,
      query: INSTRUMENT_VIEW_PARAMS,
      variables: { symbol },
      onQueryCompleted: (instrument) =>
        onFound(instrument ? { category: instrument.category, has_logo: !!instrument.logo } : {}),
    }),
    ...Object.values(TimeseriesPeriod).map((period) =>
      createQueryObservable<unknown[]>({
        queryClient,
        query: INSTRUMENT_TIMESERIES_VIEW_PARAMS,
        variables: { symbol, currency, period },
        onQueryCompleted: (points) =>
          onFound(getTimeseriesEventParams(Boolean(points?.length), period)),
      }),
    ),
  ];
  if (isLoggedIn) {
    watchers.push(
      createQueryObservable<{ results: { isin: string }[] | null }>({
        queryClient,
        query: INSTRUMENT_WATCHLIST_PARAMS,
        onQueryCompleted: (list) =>
          onFound(
            list?.results ? { is_watchlist: list.results.some(({ isin }) => isin === symbol) } : {},
          ),
      }),
    );
  }
  return () => {
    for (const { unsubscribe } of watchers) unsubscribe();
  };
};
