import type { FieldReadFunction, Reference } from '@apollo/client';
import { Logger, useDeepMemo } from '@korvane/utils';
import { type DocumentNode, type FieldNode, Kind, OperationTypeNode } from 'graphql';
import { useEffect, useMemo } from 'react';
import type { CacheFilter } from './cache-filter';
import { type FragmentDocument, getOwnFragment } from './fragment-document';
import type { QueryClientCache } from './query-client-cache';
import { useQueryClientCache } from './query-provider';
import { useQuery } from './use-query';

interface FragmentOptions<Data> {
  /** An object's type and key fields. */
  from: { readonly __typename: string; readonly [keyField: string]: unknown };
  fragment: FragmentDocument<Data>;
  returnPartialData?: boolean;
}

/** Follows one cached object, as the fragment shows it. */
export const useFragment = <Data>({
  from,
  fragment,
  returnPartialData = false,
}: FragmentOptions<Data>) => {
  const cache = useQueryClientCache();
  const id = useDeepMemo(() => cache.identify(from as unknown as Reference), [from]) ?? '';
  const { __typename } = from;
  useEffect(() => {
    if (!id) Logger.warn(`cache is not able to identify cacheId from: ${__typename}`);
  }, [id, __typename]);

  return useWatchedField(id, fragment, () => ({ __ref: id }), returnPartialData);
};

interface FragmentWhereOptions<Data> {
  __typename: string;
  fragment: FragmentDocument<Data>;
  filter: CacheFilter;
}

/** Follows the first cached object of a type that matches, from the moment there is one. */
export const useFragmentWhere = <Data>({
  __typename,
  fragment,
  filter,
}: FragmentWhereOptions<Data>) =>
  useWatchedField([__typename, filter], fragment, (cache) =>
    cache.findReferenceWhere({ __typename, filter }),
  );

/** A field of the root query that one component has for itself, leading to what it follows. */
interface WatchedField {
  name: string;
  find: (cache: QueryClientCache) => Reference | null;
}

let fieldCount = 0;

/** Follows what `find` finds; another `key` is another search. */
const useWatchedField = <Data>(
  key: unknown,
  fragment: FragmentDocument<Data>,
  find: WatchedField['find'],
  returnPartialData = false,
) => {
  const cache = useQueryClientCache();
  const field = useDeepMemo(() => ({ name: `-fragment-${++fieldCount}`, find }), [key]);
  const query = useMemo(() => toQuery(fragment, field.name), [fragment, field]);

  // The query reads its field while it is drawn for the first time, before any effect.
  addField(cache, field);
  useEffect(() => {
    addField(cache, field);
    return () => cache.deleteTypePolicy('Query', field.name);
  }, [cache, field]);

  const result = useQuery<Record<string, Data | null>>(query, {
    fetchPolicy: 'cache-only',
    returnPartialData,
  });
  return {
    ...result,
    data: result.data?.[field.name] ?? null,
    previousData: result.previousData?.[field.name] ?? null,
  };
};

const addField = (cache: QueryClientCache, { name, find }: WatchedField) => {
  if (cache.hasReadTypePolicy('Query', name)) return;
  const read: FieldReadFunction = (_, { canRead }) => {
    const reference = find(cache);
    return canRead(reference) ? reference : null;
  };
  cache.policies.addTypePolicies({ Query: { fields: { [name]: { read } } } });
};

/** A query for the client-side field alone, with the selection of the fragment. */
const toQuery = (fragment: DocumentNode, fieldName: string): DocumentNode => {
  const own = getOwnFragment(fragment);
  const field: FieldNode = {
    kind: Kind.FIELD,
    name: { kind: Kind.NAME, value: fieldName },
    directives: [{ kind: Kind.DIRECTIVE, name: { kind: Kind.NAME, value: 'client' } }],
    selectionSet: own.selectionSet,
  };
  return {
    kind: Kind.DOCUMENT,
    definitions: [
      ...fragment.definitions.filter((definition) => definition !== own),
      {
        kind: Kind.OPERATION_DEFINITION,
        operation: OperationTypeNode.QUERY,
        selectionSet: { kind: Kind.SELECTION_SET, selections: [field] },
      },
    ],
  };
};
