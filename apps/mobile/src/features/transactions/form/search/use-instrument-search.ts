import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { SEARCH_INSTRUMENTS, useInstrumentsDailyTop } from '@korvane/search';
import { includes, isIncludeString } from '@korvane/utils';
import { pick } from 'es-toolkit/object';
import { getSearchCategoriesFromCategory } from '../../../../components/transactions/transaction-types';
import {
  selectLastSearchedInstruments,
  useTrackingSelector,
} from '../../../../store/selectors/tracking';
import type { FormInstrument } from '../model/types';
import { usePortfolioInstruments } from './portfolio-instruments';

/** An instrument from a search. `__typename` is only set for results of the server. */
export type FoundInstrument = FormInstrument & {
  __typename?: string;
  lastSearched?: boolean;
};

type Options = {
  category: InstrumentCategoryEnum;
  /** If set, only instruments of this portfolio can be chosen. */
  uuid?: string;
  /** Leaves out instruments of the portfolio that were sold completely. */
  isSale?: boolean;
  text: string;
};

const LIMIT = 10;
const LAST_SEARCHES = 3;

/** Returns the instruments that match the text and, for an empty text, suggestions. */
export const useInstrumentSearch = ({ category, uuid, isSale, text }: Options) => {
  const categories = getSearchCategoriesFromCategory(category);
  const isEverywhere = !uuid;
  const { data, previousData, loading, ...search } = useQuery(SEARCH_INSTRUMENTS, {
    variables: { text, limit: LIMIT, categories: [...categories] },
    skip: !text || !isEverywhere,
  });
  const { held, ...portfolio } = usePortfolioInstruments(category, uuid, isSale);
  const { error, refetch } = isEverywhere ? search : portfolio;
  const top = useInstrumentsDailyTop({ categories, skip: !isEverywhere });
  const lastSearches = useTrackingSelector(selectLastSearchedInstruments) as FoundInstrument[];

  const findHeld = () =>
    (held ?? [])
      .filter(({ short_name, symbol, ticker }) =>
        [short_name, symbol, ticker].some((name) => isIncludeString(name, text)),
      )
      .map(instrumentToInstrumentSearch);
  // Shows the previous results until the new ones are loaded.
  const findAnywhere = () =>
    text && !error ? ((data ?? previousData)?.response?.results ?? []) : [];

  return {
    found: isEverywhere ? findAnywhere() : findHeld(),
    lastSearches: lastSearches
      .filter((instrument) => includes(categories, instrument.category))
      .slice(0, LAST_SEARCHES),
    mostPopular: top.data.map(instrumentToInstrumentSearch),
    loading: isEverywhere ? loading : !held && !error,
    error,
    retry: () => refetch(),
  };
};

/** Without `__typename`, since the instrument must not be added to the last searches. */
const instrumentToInstrumentSearch = (instrument: FormInstrument): FoundInstrument =>
  pick(instrument, ['category', 'logo', 'logo_dark', 'short_name', 'symbol', 'ticker']);
