import { pickBy } from 'es-toolkit/object';
import { useEffect, useEffectEvent } from 'react';
import { DataIds, type QueryClientCache } from './query-client-cache';
import { useQueryClientCache } from './query-provider';

interface ClearOptions {
  /** The API's name of the root field. */
  queryName: string;
  /** Without arguments, all stored results of the field are removed. */
  args?: Record<string, unknown>;
  keyArgs?: readonly string[];
  omitArgs?: readonly string[];
}

/** Removes a root field from the cache, and the objects that nothing else refers to. */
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
    // The query of the closing screen still listens for a moment, and would fetch everything again.
    broadcast: false,
  });
  cache.gc();
};

/** Makes a screen load its data again the next time it is opened. */
export const useClearQueryCacheOnUnmount = (options: ClearOptions) => {
  const cache = useQueryClientCache();
  const clear = useEffectEvent(() => clearQueryCache({ ...options, cache }));
  useEffect(() => () => clear(), []);
};
