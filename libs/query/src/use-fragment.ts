import {
  type FieldReadFunction,
  NetworkStatus,
  type OperationVariables,
  type Reference,
} from '@apollo/client';
import { useFragment as usePlatformFragment } from '@apollo/client/react';
import { Logger, useDeepMemo, usePreviousNonNullish } from '@korvane/utils';
import { parse } from 'graphql';
import { useEffect } from 'react';
import type { CacheFilter } from './cache-filter';
import { type FragmentDocument, getOwnFragmentName } from './fragment-document';
import type { QueryClientCache } from './query-client-cache';
import { useQueryClientCache } from './query-provider';
import { useQuery } from './use-query';

interface FragmentOptions<Data> {
  /** The object's type and key fields. */
  from: { readonly __typename: string; readonly [keyField: string]: unknown };
  fragment: FragmentDocument<Data>;
  returnPartialData?: boolean;
  /** For fields with arguments. */
  variables?: OperationVariables;
}

/** Follows the fields of one cached object that the fragment selects. */
export const useFragment = <Data>({ from, fragment, ...options }: FragmentOptions<Data>) => {
  const id = useQueryClientCache().identify(from as unknown as Reference);
  const { __typename } = from;
  useEffect(() => {
    if (!id) Logger.warn(`cache is not able to identify cacheId from: ${__typename}`);
  }, [id, __typename]);

  return useObject(id, fragment, options);
};

interface FragmentWhereOptions<Data> {
  __typename: string;
  fragment: FragmentDocument<Data>;
  filter: CacheFilter;
}

/** Follows the first cached object of a type that matches the filter, as soon as there is one. */
export const useFragmentWhere = <Data>({
  __typename,
  fragment,
  filter,
}: FragmentWhereOptions<Data>) => useObject(useMatch({ __typename, filter }), fragment);

/** The status of a finished query, because reading the cache neither waits nor fails. */
const FINISHED_STATUS = {
  loading: false,
  error: undefined,
  networkStatus: NetworkStatus.ready,
  queryStatus: { initialLoading: false },
};

const useObject = <Data>(
  id: string | undefined,
  fragment: FragmentDocument<Data>,
  {
    returnPartialData = false,
    variables,
  }: Pick<FragmentOptions<Data>, 'returnPartialData' | 'variables'> = {},
) => {
  const result = usePlatformFragment<Data>({
    from: (id ?? null) as string,
    fragment,
    fragmentName: getOwnFragmentName(fragment),
    variables,
  });
  // For an object that isn't cached, Apollo returns empty partial data.
  const isFound =
    result.complete || (returnPartialData && Object.keys(result.data as object).length > 0);
  const data = isFound ? (result.data as Data) : null;
  return { ...FINISHED_STATUS, data, previousData: usePreviousNonNullish(data) ?? null };
};

type Search = { __typename: string; filter: CacheFilter };

let searchCount = 0;

/**
 * The id of the matching object. The cache searches again when data change that the search has
 * read.
 */
const useMatch = (search: Search) => {
  const cache = useQueryClientCache();
  // A field of the root query that belongs to this component.
  const { field, query, found } = useDeepMemo(() => {
    const field = `match${++searchCount}`;
    return { field, query: parse(`{ ${field} @client }`), found: search };
  }, [search]);

  // Needed during the first render already, because the query reads the field before any effect.
  addField(cache, field, found);
  useEffect(() => {
    addField(cache, field, found);
    return () => cache.deleteTypePolicy('Query', field);
  }, [cache, field, found]);

  return useQuery<Record<string, string>>(query, { fetchPolicy: 'cache-only' }).data?.[field];
};

const addField = (cache: QueryClientCache, field: string, search: Search) => {
  if (cache.hasReadTypePolicy('Query', field)) return;
  const read: FieldReadFunction = () => cache.findReferenceWhere(search)?.__ref ?? null;
  cache.policies.addTypePolicies({ Query: { fields: { [field]: { read } } } });
};
