import type { CropOptions, CroppedImage } from './cropped-image';

export type { CropOptions };

/** Needs a package for working on pictures, which the application doesn't have yet. */
export const cropImage = async (_path: string, _options: CropOptions): Promise<CroppedImage> => {
  throw new Error('Pictures can not be cropped on this device');
};
