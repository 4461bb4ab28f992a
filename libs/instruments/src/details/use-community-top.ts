/*
 * Loads the community's lists with one query and cuts them to what the caller asks for. The query
 * has no variables, so `fields` and `fieldItemsLimit` shape only `fieldsResults`, and changing
 * them sends no new request. Without data or without fields, `fieldsResults` is undefined rather
 * than empty.
 */
import type { GetCommunityTopQuery } from '@korvane/gql';
import { type QueryOptions, useQuery } from '@korvane/query';
import { isNotNullish } from '@korvane/utils';
import { GET_BASE_COMMUNITY_TOP } from '../documents/top-lists';
import { useQueryErrorRefetch } from '../timeseries/use-query-error-refetch';

export const CommunityTopField = { STOCK: 'stock', ETF: 'etf', CRYPTO: 'crypto' } as const;
export type CommunityTopField = (typeof CommunityTopField)[keyof typeof CommunityTopField];

type CommunityTop = NonNullable<GetCommunityTopQuery['communityTop']>;
type Limit = number | Partial<Record<CommunityTopField, number>> | null;

type Options = Pick<QueryOptions, 'skip' | 'fetchPolicy'> & {
  fields?: readonly CommunityTopField[];
  /** One limit for all lists, or one for each. A list without a limit is complete. */
  fieldItemsLimit?: Limit;
};

/** The instruments that the community views most. */
export const useCommunityTop = ({ fields, fieldItemsLimit, skip, fetchPolicy }: Options = {}) => {
  const { data, error, loading, networkStatus, queryStatus, refetch } = useQuery(
    GET_BASE_COMMUNITY_TOP,
    { fetchPolicy, notifyOnNetworkStatusChange: true, skip },
  );
  useQueryErrorRefetch({ error, loading, networkStatus, refetch });

  const communityTop = data?.communityTop;
  return {
    communityTop,
    error,
    fieldsResults:
      communityTop && fields?.length
        ? getFieldsResults(communityTop, fields, fieldItemsLimit)
        : undefined,
    initialLoading: queryStatus.initialLoading,
    loading,
    refetch,
  };
};

/**
 * Null instruments are dropped before the cut, so a limit of 2 turns A, null, B, C into A, B. An
 * undefined limit makes `slice` keep the complete list, whereas 0 gives an empty one. A list that
 * is null becomes empty, and only the requested fields get a key.
 */
const getFieldsResults = (
  communityTop: CommunityTop,
  fields: readonly CommunityTopField[],
  limit?: Limit,
) =>
  Object.fromEntries(
    fields.map((field) => [
      field,
      (communityTop[field] ?? [])
        .map(({ instrument }) => instrument)
        .filter(isNotNullish)
        .slice(0, typeof limit === 'number' ? limit : limit?.[field]),
    ]),
  ) as Record<CommunityTopField, NonNullable<CommunityTop['stock'][number]['instrument']>[]>;
