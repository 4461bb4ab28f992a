import { type DocumentNode, useFragment } from '@korvane/query';
import { getProfileFragment } from '../cache/cached-profiles';
import { BASE_PROFILE } from '../documents/fragments';
import type { BaseProfileFragment } from '../generated';

/**
 * Follows a cached profile. Without a fallback that is the common part of it, or null; with one, the
 * fields that the fallback has, which stands in until all of them are there.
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
