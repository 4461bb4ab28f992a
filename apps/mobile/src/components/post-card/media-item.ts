import type { ThumbnailSizes } from '@korvane/thumbnails';

/** A picture of a post: small for lists, large for the whole screen. */
export interface MediaItem {
  id: number;
  thumbnail?: ThumbnailSizes | null;
}
