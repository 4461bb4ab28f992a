import { useFragment } from '@korvane/query';
import { SAMPLE_PROFILE_WITH_RELATIONS } from '../documents/fragments';
import type { SimpleProfileWithRelationsFragment } from '../generated';
import type { RelationsTypes } from '../vocabulary';

export type Relations = Partial<Pick<SimpleProfileWithRelationsFragment, RelationsTypes>>;

/** Whoever is changed or shown; the rest is read from the cache. */
export interface RelatedProfile {
  id: number;
  username: string;
  is_moderator?: boolean | null;
  is_public?: boolean | null;
}

/** Stands for nobody. */
export const defaultProfile: RelatedProfile = {
  id: -1,
  username: '',
  is_moderator: false,
  is_public: false,
};

/** What the signed-in person has to do with somebody, as far as it is known; nobody is asked. */
export const useRelationsFragment = (id: number): Relations => {
  const { data } = useFragment({
    from: { __typename: 'Profile', id },
    fragment: SAMPLE_PROFILE_WITH_RELATIONS,
    returnPartialData: true,
  });
  const { blocked, following, reported, subscribing } = data ?? {};
  return { blocked, following, reported, subscribing };
};

export const useRelation = <Kind extends RelationsTypes>(id: number, kind: Kind) =>
  useRelationsFragment(id)[kind];
