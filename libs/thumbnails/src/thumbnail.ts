import type { CropMode, ResizeMode } from '@korvane/gql';

/** How the API scales and crops a picture. */
export interface ThumbnailConfig {
  width: number;
  height: number;
  mode?: ResizeMode | null;
  crop?: CropMode | null;
  /** The purpose of the picture. */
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

/** One picture in the sizes that the application shows. */
export interface ThumbnailSizes {
  small?: Thumbnail | null;
  big?: Thumbnail | null;
}

export interface ProfileThumbnail {
  avatar?: ThumbnailSizes | null;
  background?: ThumbnailSizes | null;
}
