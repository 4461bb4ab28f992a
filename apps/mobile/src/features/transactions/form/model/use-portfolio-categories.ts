import {
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getNonNullishPositions,
  isAggregated,
} from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import type { Nullish } from '@korvane/utils';
import { uniq } from 'es-toolkit/array';

/** The kinds of things that a portfolio holds; none while that isn't known. */
export const usePortfolioCategories = (uuid: string | Nullish) => {
  const { data } = useQuery(GET_DASHBOARD_FOR_INSTRUMENT_SELECT, {
    variables: { uuid: uuid ?? '' },
    fetchPolicy: 'cache-and-network',
    skip: !uuid || isAggregated(uuid),
  });
  return uniq(getNonNullishPositions(data).flatMap(({ instrument }) => instrument?.category ?? []));
};
