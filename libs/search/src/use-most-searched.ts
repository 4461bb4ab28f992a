/*
 * Loads the most searched instruments and turns the server's list of groups into a record keyed by
 * category. Both hooks return a tuple of instruments, loading flag and retry function; the one for
 * a single category picks its list from the other's record. The grouping needs no React, so code
 * that runs the query itself can share it.
 */
import type { GetMostSearchedQuery, GetMostSearchedQueryVariables } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { isNotNullish, type Nullish } from '@korvane/utils';
import { GET_MOST_SEARCHED } from './documents/top-lists';
import { MOST_SEARCHED_CATEGORIES } from './sections';

type Rated = NonNullable<GetMostSearchedQuery['mostSearched']>[number]['items'][number];
export type MostSearchedInstrument = NonNullable<Rated['instrument']> & Pick<Rated, 'rating'>;
export type MostSearched = Record<string, MostSearchedInstrument[]>;

const LIMIT = 5;

/**
 * The most searched instruments by category, whether they are loading, and after a failure a
 * function that tries again.
 */
export const useMostSearched = (variables?: GetMostSearchedQueryVariables, limit = LIMIT) => {
  const { data, error, loading, refetch } = useQuery(GET_MOST_SEARCHED, {
    variables,
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'all',
  });
  // With `errorPolicy: 'all'` an error can come together with data. Then there is something to
  // show, and no retry is offered.
  const retry = error && !data ? () => void refetch() : undefined;
  // The empty lists go first, so a category that the answer lacks still has an array.
  return [{ ...getEmpty(), ...groupMostSearched(data, limit) }, loading, retry] as const;
};

/** The most searched instruments of a single category. */
export const useMostSearchedByCategory = (
  variables: GetMostSearchedQueryVariables,
  limit?: number,
) => {
  const [mostSearched, loading, retry] = useMostSearched(variables, limit);
  return [mostSearched[variables.category ?? ''] ?? [], loading, retry] as const;
};

/**
 * Entries without an instrument are dropped before the cut, so they don't use up the limit.
 */
export const groupMostSearched = (
  data: GetMostSearchedQuery | Nullish,
  limit: number,
): MostSearched =>
  data?.mostSearched?.length
    ? Object.fromEntries(
        data.mostSearched.map(({ category, items }) => [
          category,
          items
            .map(({ instrument, rating }) => instrument && { ...instrument, rating })
            .filter(isNotNullish)
            .slice(0, limit),
        ]),
      )
    : getEmpty();

const getEmpty = (): MostSearched =>
  Object.fromEntries(MOST_SEARCHED_CATEGORIES.map((category) => [category, []]));
