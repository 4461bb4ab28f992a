/*
 * Loads the daily ratings of several categories and merges them into one ranking on the client.
 */
import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { GET_DAILY_TOP } from './documents/top-lists';

type Options = {
  categories: readonly InstrumentCategoryEnum[];
  limit?: number;
  skip?: boolean;
};

/** The most viewed instruments of today in these categories. */
export const useInstrumentsDailyTop = ({ categories, limit = 5, skip = false }: Options) => {
  const { data, loading, error, refetch } = useQuery(GET_DAILY_TOP, {
    variables: { categories: [...categories] },
    fetchPolicy: 'cache-and-network',
    skip,
  });
  // `flatMap` makes a new array, so sorting leaves the cached data alone. Entries without an
  // instrument go before the cut and take no place; a missing rating counts as 0.
  const top = (data?.getDailyRating ?? [])
    .flatMap(({ items }) => items)
    .sort((one, other) => (other.rating ?? 0) - (one.rating ?? 0))
    .flatMap(({ instrument }) => instrument ?? [])
    .slice(0, limit);
  return { data: top, loading, error, refetch };
};
