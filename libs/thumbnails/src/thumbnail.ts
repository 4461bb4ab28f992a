import type { CropMode, ResizeMode } from '@korvane/gql';

/** How a picture is to be cut to size. */
export interface ThumbnailConfig {
  width: number;
  height: number;
  mode?: ResizeMode | null;
  crop?: CropMode | null;
  /** What it is for. */
  _note?: string | null;
  optimize?: boolean;
  quality?: number;
}

export interface Thumbnail {
  url: string;
  width: number;
  height: number;
  config: ThumbnailConfig | null;
}

/** One picture in the sizes that views show. */
export interface ThumbnailSizes {
  small?: Thumbnail | null;
  big?: Thumbnail | null;
}

export interface ProfileThumbnail {
  avatar?: ThumbnailSizes | null;
  background?: ThumbnailSizes | null;
}
