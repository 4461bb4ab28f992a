import { useCacheSelector } from '@korvane/query';
import { getThumbnail } from '@korvane/thumbnails';
import { graphql } from './generated';

export const GET_MY_USERNAME = graphql(`
  query getMyProfile {
    profile: getMyProfile {
      username
    }
  }
`);

const GET_MY_BASE_PROFILE = graphql(`
  query {
    getMyProfile {
      id
      username
      is_public
      avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {
        url
        width
        height
      }
    }
  }
`);

/** The signed-in person's profile as the last answers left it in the cache; there may be none. */
export const useMyBaseProfile = () => {
  const profile = useCacheSelector(GET_MY_BASE_PROFILE)?.getMyProfile;
  if (!profile?.id) return undefined;
  const { id, username, is_public, avatarThumbnails } = profile;
  const small = getThumbnail(avatarThumbnails as Parameters<typeof getThumbnail>[0]);
  return { id, username, is_public, thumbnail: { avatar: { small } } };
};
