import type { FieldPolicy, TypePolicies } from '@apollo/client';
import { merge } from 'es-toolkit/object';

/** How one domain's answers are kept in the cache. */
export interface CacheResolvers {
  /** By the name of a root field, as the API calls it. */
  queries?: Record<string, FieldPolicy>;
  mutations?: Record<string, FieldPolicy>;
  types?: TypePolicies;
}

/** One set of all of them; where two say something about the same, the later one counts. */
export const mergeCacheResolvers = (...sets: CacheResolvers[]): CacheResolvers =>
  sets.reduce<CacheResolvers>(merge, {});
