import { uploadAddress } from './uploads.ts';

export interface ThumbnailConfig {
  height: number;
  mode?: string | null;
  width: number;
}

interface Image {
  height: number;
  url: string;
  width: number;
}

/** Thumbnails for all sizes, with the proportions of the picture. */
export function fitInto(image: Image, configs: readonly (ThumbnailConfig | null)[] = []) {
  return configs.flatMap((config) =>
    config ? { config, ...image, ...sizeIn(config, image) } : [],
  );
}

function sizeIn(config: ThumbnailConfig, { height, width }: Image) {
  if (config.mode === 'CROP' || config.mode === 'FORCE') {
    return { height: config.height, width: config.width };
  }
  // Pictures aren't enlarged.
  const scale = Math.min(1, config.width / width, config.height / height);
  return { height: Math.round(height * scale), width: Math.round(width * scale) };
}

/** Thumbnails for the requested sizes, in the same order. All of them are the original file. */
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
