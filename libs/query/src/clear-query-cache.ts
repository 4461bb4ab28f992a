import { pickBy } from 'es-toolkit/object';
import { useEffect, useEffectEvent } from 'react';
import { DataIds, type QueryClientCache } from './query-client-cache';
import { useQueryClientCache } from './query-provider';

interface ClearOptions {
  /** The root field as the API calls it. */
  queryName: string;
  /** Without arguments, everything goes that is stored of the field. */
  args?: Record<string, unknown>;
  keyArgs?: readonly string[];
  omitArgs?: readonly string[];
}

/** Removes a root field from the cache, together with what nothing else refers to. */
export const clearQueryCache = ({
  cache,
  queryName,
  args,
  keyArgs,
  omitArgs,
}: ClearOptions & { cache: QueryClientCache }) => {
  const isIdentifying = (_: unknown, name: string) =>
    (!keyArgs || keyArgs.includes(name)) && !omitArgs?.includes(name);
  cache.evict({
    id: DataIds.ROOT_QUERY,
    fieldName: queryName,
    args: args && pickBy(args, isIdentifying),
    // The query that leaves still listens for a moment and would ask for all of it again.
    broadcast: false,
  });
  cache.gc();
};

/** Lets a screen load afresh when it is opened again. */
export const useClearQueryCacheOnUnmount = (options: ClearOptions) => {
  const cache = useQueryClientCache();
  const clear = useEffectEvent(() => clearQueryCache({ ...options, cache }));
  useEffect(() => () => clear(), []);
};
