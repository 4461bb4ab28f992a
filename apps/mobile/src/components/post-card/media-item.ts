import type { ThumbnailSizes } from '@korvane/thumbnails';

/** A picture of a post, in a small size for lists and a large one for the viewer. */
export interface MediaItem {
  id: number;
  thumbnail?: ThumbnailSizes | null;
}
