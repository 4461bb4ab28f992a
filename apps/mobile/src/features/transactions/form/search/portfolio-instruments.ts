import type { InstrumentCategoryEnum } from '@korvane/gql';
import {
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getNonNullishPositions,
  isAggregated,
} from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { includes, type Nullish } from '@korvane/utils';
import { getSearchCategoriesFromCategory } from '../../../../components/transactions/transaction-types';
import type { FormInstrument } from '../model/types';

type HeldPosition = {
  isin: string;
  security_name?: string | null;
  units: number;
  instrument: FormInstrument | null;
};

/** Returns the instruments of the positions, each with the best known name. */
const getInstruments = (positions: readonly HeldPosition[]): FormInstrument[] =>
  positions.flatMap(({ instrument, security_name, isin }) => {
    if (!instrument) return [];
    const short_name = instrument.short_name || instrument.name || security_name || isin;
    return { ...instrument, short_name };
  });

/** Returns the instruments that belong on the tab of a category. */
const filterInstruments = (
  instruments: readonly FormInstrument[],
  category: InstrumentCategoryEnum,
) => {
  const categories = getSearchCategoriesFromCategory(category);
  return instruments.filter((instrument) => includes(categories, instrument.category));
};

/**
 * Returns the instruments of a portfolio that belong to a category; undefined until they are
 * loaded. For a sale, those that were sold completely are left out.
 */
export const usePortfolioInstruments = (
  category: InstrumentCategoryEnum,
  uuid: string | Nullish,
  isSale = false,
) => {
  const { data, error, refetch } = useQuery(GET_DASHBOARD_FOR_INSTRUMENT_SELECT, {
    variables: { uuid: uuid ?? '' },
    skip: !uuid || isAggregated(uuid),
  });
  const positions = getNonNullishPositions(data).filter(({ units }) => !isSale || units > 0);
  const held = data && filterInstruments(getInstruments(positions), category);
  return { held, error: held ? undefined : error, refetch };
};
