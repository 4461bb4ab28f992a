import { useIsLoggedIn } from '@korvane/auth';
import { gql, type QueryClient, useQueryClient } from '@korvane/query';
import { Analytics, isNullish, runAfterInteractions, TimeseriesPeriod } from '@korvane/utils';
import { useCallback, useEffect, useRef } from 'react';
import { createQueryObservable } from './query-observable';

/** The parameters of the event. Unknown fields are missing. */
interface ViewParams {
  symbol: string;
  category?: string;
  has_logo?: boolean;
  has_intraday?: boolean;
  has_chart?: boolean;
  is_watchlist?: boolean;
}

// These queries only read from the cache. They are never sent to the server.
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

/** What the prices of one period say about the whole chart. An unknown fact is missing. */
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
 * Logs a view of an instrument's page as soon as all parameters are known, or when the page is left
 * before that. The chart of a bond has its own currency, which the page knows only later.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them starts another view.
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
    // Starts after the page's own requests.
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

/** Reads the parameters from the answers to the page's own requests. */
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
