import { DETAIL_NOTE, FEED_NOTE, type ThumbnailConfig } from '@korvane/thumbnails';

/** The sizes of a post's pictures. */
export const MEDIA_CONFIG = {
  FEED: { width: 1280, height: 960, _note: FEED_NOTE },
  DETAIL: { width: 2048, height: 1536, _note: DETAIL_NOTE },
} as const satisfies Record<string, ThumbnailConfig>;

/**
 * Must be equal to the argument in the fragment `BaseActivityMedia`, because the cache finds the
 * pictures by it.
 */
export const MEDIA_THUMBNAILS_CONFIGS = [MEDIA_CONFIG.FEED, MEDIA_CONFIG.DETAIL];
