import { DETAIL_NOTE, FEED_NOTE, type ThumbnailConfig } from '@korvane/thumbnails';

/** In which sizes a post's pictures are asked for. */
export const MEDIA_CONFIG = {
  FEED: { width: 1280, height: 960, _note: FEED_NOTE },
  DETAIL: { width: 2048, height: 1536, _note: DETAIL_NOTE },
} as const satisfies Record<string, ThumbnailConfig>;

/** As the fragment of the pictures asks: the cache finds the answer by this very list. */
export const MEDIA_THUMBNAILS_CONFIGS = [MEDIA_CONFIG.FEED, MEDIA_CONFIG.DETAIL];
