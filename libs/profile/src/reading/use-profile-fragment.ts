import { type DocumentNode, useFragment } from '@korvane/query';
import { getProfileFragment } from '../cache/cached-profiles';
import { BASE_PROFILE } from '../documents/fragments';
import type { BaseProfileFragment } from '../generated';

/**
 * A cached profile, updated when it changes. Without a fallback it has the fields of `BaseProfile`,
 * or is null. With a fallback it has the same fields as the fallback, which is returned until all
 * of them are cached.
 */
export function useProfileFragment(id: number): BaseProfileFragment | null;
export function useProfileFragment<Fields extends object>(id: number, fallback: Fields): Fields;
export function useProfileFragment(id: number, fallback?: object) {
  const fragment: DocumentNode = fallback
    ? getProfileFragment(Object.keys(fallback))
    : BASE_PROFILE;
  const { data } = useFragment({ from: { __typename: 'Profile', id }, fragment });
  return data ?? fallback ?? null;
}
