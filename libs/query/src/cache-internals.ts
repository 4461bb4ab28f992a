import type { InMemoryCache } from '@apollo/client';
import type { EntityStore } from '@apollo/client/cache';

/** Private parts of the API client's cache, for which it has no public functions. */
interface Internals {
  /** The API's answers. While an optimistic answer is written, this is the layer of that answer. */
  data: EntityStore & { stump?: EntityStore };
  /** The same with the layers of all optimistic answers on top. */
  optimisticData: EntityStore;
  /** Forgets the results of all reads. The public `gc` also searches all data, which takes longer. */
  resetResultCache(): void;
  policies: { getTypePolicy(typeName: string): { fields: Record<string, unknown> } };
}

/**
 * An update of Apollo Client may change these parts; the tests of `QueryClientCache` would fail
 * then.
 */
export const getInternals = (cache: InMemoryCache) => cache as unknown as Internals;
