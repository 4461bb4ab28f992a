import { useFragment } from '@korvane/query';
import { SAMPLE_PROFILE_WITH_RELATIONS } from '../documents/fragments';
import type { SimpleProfileWithRelationsFragment } from '../generated';
import type { RelationsTypes } from '../vocabulary';

export type Relations = Partial<Pick<SimpleProfileWithRelationsFragment, RelationsTypes>>;

/** The profile that is shown or changed. Its relations are read from the cache. */
export interface RelatedProfile {
  id: number;
  username: string;
  is_moderator?: boolean | null;
  is_public?: boolean | null;
}

/** Stands for a missing profile. */
export const defaultProfile: RelatedProfile = {
  id: -1,
  username: '',
  is_moderator: false,
  is_public: false,
};

/** The cached relations between the signed-in member and a profile. Sends no request. */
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
