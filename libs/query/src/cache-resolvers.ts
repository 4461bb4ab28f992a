import type { FieldPolicy, TypePolicies } from '@apollo/client';
import { merge } from 'es-toolkit/object';
import type { PeopleLists } from './continue-people';

/** The cache rules of one subject. */
export interface CacheResolvers {
  /** By the API's name of the root field. */
  queries?: Record<string, FieldPolicy>;
  mutations?: Record<string, FieldPolicy>;
  types?: TypePolicies;
  /** Who is still in the API's lists of people. */
  people?: PeopleLists;
}

/** Joins sets of rules. Where two define the same member, the later one counts. */
export const mergeCacheResolvers = (...sets: CacheResolvers[]): CacheResolvers =>
  sets.reduce<CacheResolvers>(merge, {});
