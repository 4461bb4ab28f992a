/*
 * Defines the fragments that load a profile's pictures, all built on the same thumbnail fields.
 */
import { graphql } from './generated';

export const BASE_THUMBNAIL = graphql(`
  fragment BaseThumbnail on Thumbnail {
    url
    width
    height
    config {
      width
      height
      mode
      crop
      _note
    }
  }
`);

/**
 * These arguments repeat `AVATAR` in `configs.ts` and must change with it. Otherwise the cache
 * stores the pictures under another name than `AVATAR_THUMBNAILS_CACHED_PROPERTY_NAME`.
 */
export const BASE_PROFILE_AVATAR_THUMBNAILS = graphql(`
  fragment BaseProfileAvatarThumbnails on Profile {
    thumbnail @client
    avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {
      ...BaseThumbnail
    }
  }
`);

export const BASE_PROFILE_BACKGROUND_THUMBNAILS = graphql(`
  fragment BaseProfileBackgroundThumbnails on Profile {
    thumbnail @client
    backgroundThumbnails(configs: [{ width: 1400, height: 350 }]) {
      ...BaseThumbnail
    }
  }
`);

export const BASE_PROFILE_THUMBNAILS = graphql(`
  fragment BaseProfileThumbnails on Profile {
    ...BaseProfileAvatarThumbnails
    ...BaseProfileBackgroundThumbnails
  }
`);
