import {
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getNonNullishPositions,
  isAggregated,
} from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import type { Nullish } from '@korvane/utils';
import { uniq } from 'es-toolkit/array';

/** The categories of the portfolio's positions; empty until they are loaded. */
export const usePortfolioCategories = (uuid: string | Nullish) => {
  const { data } = useQuery(GET_DASHBOARD_FOR_INSTRUMENT_SELECT, {
    variables: { uuid: uuid ?? '' },
    fetchPolicy: 'cache-and-network',
    skip: !uuid || isAggregated(uuid),
  });
  return uniq(getNonNullishPositions(data).flatMap(({ instrument }) => instrument?.category ?? []));
};
