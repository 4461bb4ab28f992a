import { createLookup } from '@korvane/gql/src/lookup';
import BASE_THUMBNAIL from './documents/BASE_THUMBNAIL';
import BASE_PROFILE_AVATAR_THUMBNAILS from './documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from './documents/BASE_PROFILE_BACKGROUND_THUMBNAILS';
import BASE_PROFILE_THUMBNAILS from './documents/BASE_PROFILE_THUMBNAILS';

export const graphql = createLookup({
  "\n  fragment BaseThumbnail on Thumbnail {\n    url\n    width\n    height\n    config {\n      width\n      height\n      mode\n      crop\n      _note\n    }\n  }\n": BASE_THUMBNAIL,
  "\n  fragment BaseProfileAvatarThumbnails on Profile {\n    thumbnail @client\n    avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {\n      ...BaseThumbnail\n    }\n  }\n": BASE_PROFILE_AVATAR_THUMBNAILS,
  "\n  fragment BaseProfileBackgroundThumbnails on Profile {\n    thumbnail @client\n    backgroundThumbnails(configs: [{ width: 1400, height: 350 }]) {\n      ...BaseThumbnail\n    }\n  }\n": BASE_PROFILE_BACKGROUND_THUMBNAILS,
  "\n  fragment BaseProfileThumbnails on Profile {\n    ...BaseProfileAvatarThumbnails\n    ...BaseProfileBackgroundThumbnails\n  }\n": BASE_PROFILE_THUMBNAILS,
});
