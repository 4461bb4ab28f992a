import { type CropOptions, cropImage } from '@korvane/platform';

/** Pictures of people are square. */
const SIZE = { width: 345, height: 345 };

/** Completes with the cropped picture; fails when there is none. */
export const openImageCropper = (path: string, options?: Partial<CropOptions>) =>
  cropImage(path, { ...SIZE, ...options });
