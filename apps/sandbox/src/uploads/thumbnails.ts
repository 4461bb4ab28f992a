import { uploadAddress } from './uploads.ts';

export interface ThumbnailConfig {
  height: number;
  width: number;
}

/** One for each size that is asked for, in the same order. All of them are the picture as it came. */
export function thumbnailsOf(
  picture: string | null | undefined,
  configs: ThumbnailConfig[] | undefined,
  origin: string,
) {
  return picture
    ? (configs ?? []).map((config) => ({
        config,
        height: config.height,
        url: uploadAddress(origin, picture),
        width: config.width,
      }))
    : [];
}
