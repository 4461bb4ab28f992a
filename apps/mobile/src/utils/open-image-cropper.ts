import { type CropOptions, cropImage, type PicturePart } from '@korvane/platform';

/** Pictures of people are square. */
const SIZE = { width: 345, height: 345 };

/** Lets somebody choose a part of a picture; nothing when they'd rather not. */
type ChoosePart = (path: string) => Promise<PicturePart | undefined>;

let choosePart: ChoosePart | undefined;

/** Until what draws it is there, the middle is chosen. */
export const bindImageCropper = (choose: ChoosePart) => {
  choosePart = choose;
  return () => {
    choosePart = undefined;
  };
};

/** Completes with the cropped picture, or with nothing when somebody goes back. */
export const openImageCropper = async (path: string, options?: Partial<CropOptions>) => {
  const part = await choosePart?.(path);
  if (choosePart && !part) return undefined;
  return cropImage(path, { ...SIZE, ...options, part });
};
