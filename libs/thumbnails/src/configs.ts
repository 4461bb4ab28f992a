import { CropMode, ResizeMode } from '@korvane/gql';
import type { Thumbnail, ThumbnailConfig } from './thumbnail';

const THUMBNAILS_CONFIG = {
  AVATAR: { width: 115, height: 115, mode: ResizeMode.CROP, crop: CropMode.CENTER },
  BACKGROUND: { width: 1400, height: 350 },
} as const satisfies Record<string, ThumbnailConfig>;

const { AVATAR, BACKGROUND } = THUMBNAILS_CONFIG;

// The cache stores thumbnails by this argument, so requests for a profile's pictures and reads from
// the cache must use the same lists.
export const AVATAR_THUMBNAILS_CONFIGS = [AVATAR];
export const BACKGROUND_THUMBNAILS_CONFIGS = [BACKGROUND];

/** The fields as texts, for fragments that are created at run time. */
export const AVATAR_CACHED_THUMBNAILS = `
avatarThumbnails(
  configs: [
    { width: ${AVATAR.width}, height: ${AVATAR.height}, mode: ${AVATAR.mode}, crop: ${AVATAR.crop} }
  ]
)
`;
export const BACKGROUND_CACHED_THUMBNAILS = `
backgroundThumbnails(
  configs: [{ width: ${BACKGROUND.width}, height: ${BACKGROUND.height} }]
)`;

/** The name of the field in the cache for these configurations. */
const getCachedName = (field: string, configs: readonly ThumbnailConfig[]) =>
  `${field}(${JSON.stringify({ configs }, ['configs', 'crop', 'height', 'mode', 'width'])})`;

export const AVATAR_THUMBNAILS_CACHED_PROPERTY_NAME = getCachedName(
  'avatarThumbnails',
  AVATAR_THUMBNAILS_CONFIGS,
);
export const BACKGROUND_THUMBNAILS_CACHED_PROPERTY_NAME = getCachedName(
  'backgroundThumbnails',
  BACKGROUND_THUMBNAILS_CONFIGS,
);

/** The purpose of a post's picture: the feed or the page of the post. */
export const FEED_NOTE = 'feed';
export const DETAIL_NOTE = 'detail';

/** For a picture that isn't uploaded yet. The composer adds its local address. */
export const THUMBNAILS_FEED_DEFAULT: Thumbnail = {
  width: 0,
  height: 0,
  url: '',
  config: {
    width: 0,
    height: 0,
    _note: FEED_NOTE,
    optimize: true,
    quality: 95,
    crop: CropMode.CENTER,
    mode: ResizeMode.PROPORTIONAL,
  },
};
