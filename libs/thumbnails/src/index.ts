export {
  AVATAR_CACHED_THUMBNAILS,
  AVATAR_THUMBNAILS_CACHED_PROPERTY_NAME,
  AVATAR_THUMBNAILS_CONFIGS,
  BACKGROUND_CACHED_THUMBNAILS,
  BACKGROUND_THUMBNAILS_CACHED_PROPERTY_NAME,
  BACKGROUND_THUMBNAILS_CONFIGS,
  DETAIL_NOTE,
  FEED_NOTE,
  THUMBNAILS_FEED_DEFAULT,
} from './configs';
export {
  BASE_PROFILE_AVATAR_THUMBNAILS,
  BASE_PROFILE_BACKGROUND_THUMBNAILS,
  BASE_PROFILE_THUMBNAILS,
  BASE_THUMBNAIL,
} from './fragments';
export {
  getActivityBigThumbnail,
  getActivitySmallThumbnail,
  getActivityThumbnails,
  getProfileSmallAvatar,
  getProfileSmallBackground,
  getThumbnail,
  getThumbnailsObject,
  type ProfilePictures,
} from './getters';
export type { ProfileThumbnail, Thumbnail, ThumbnailConfig, ThumbnailSizes } from './thumbnail';
