import { type QueryOptions, useCacheSelector, useQuery } from '@korvane/query';
import { getProfileSmallAvatar, type ProfileThumbnail } from '@korvane/thumbnails';
import { GET_FOLLOW_SUGGESTION } from '../documents/lists';
import { GET_ABONNEMENT, GET_MY_PROFILE, GET_PROFILE_AVATAR_PREVIEW } from '../documents/profiles';
import type {
  GetFollowSuggestionsQueryVariables as Page,
  GetFollowSuggestionsQuery as Suggestions,
} from '../generated';

/** Profiles that the signed-in member might want to follow. */
export const useFollowSuggestions = (options?: QueryOptions<Suggestions, Page>) =>
  useQuery(GET_FOLLOW_SUGGESTION, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    ...options,
  } as QueryOptions<Suggestions, Page>);

/** The cached numbers of followers and followed profiles, if there are any. */
export const useAbonnement = ({ variables }: { variables: { username: string } }) =>
  useCacheSelector(GET_ABONNEMENT, { variables })?.profile ?? undefined;

const PREVIEW_CONFIGS = [{ width: 500, height: 500 }];

/** The address of the large avatar. Until it is loaded, that of the small one. */
export const useProfileAvatarPreview = (
  username: string,
  thumbnail: ProfileThumbnail | null | undefined,
) => {
  const { data, refetch } = useQuery(GET_PROFILE_AVATAR_PREVIEW, {
    variables: { username, configs: PREVIEW_CONFIGS },
  });
  const url = data?.profile?.avatarThumbnails?.[0]?.url || getProfileSmallAvatar(thumbnail);
  return [url, { refetch }] as const;
};

/** Updates the signed-in member's cached profile. `isMissing` is true when the server has none. */
export const useMyProfileSync = () => {
  const { data, loading, refetch } = useQuery(GET_MY_PROFILE, { fetchPolicy: 'cache-and-network' });
  return { isMissing: data?.profile === null, loading, refetch };
};
