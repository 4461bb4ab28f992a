import type { InMemoryCache } from '@apollo/client';
import type { EntityStore } from '@apollo/client/cache';

/** Private parts of the API client's cache, for which it has no public functions. */
interface Internals {
  /** What has been answered. While an expected answer is written, its layer stands here. */
  data: EntityStore & { stump?: EntityStore };
  /** The same with the expected answers on top. */
  optimisticData: EntityStore;
  policies: { getTypePolicy(typeName: string): { fields: Record<string, unknown> } };
}

/**
 * The only way to them. An update of the client may change them: the tests of `QueryClientCache` fail
 * then.
 */
export const getInternals = (cache: InMemoryCache) => cache as unknown as Internals;
