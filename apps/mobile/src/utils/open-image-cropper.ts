import { type CropOptions, cropImage, type PicturePart } from '@korvane/platform';

/** Profile pictures are square. */
const SIZE = { width: 345, height: 345 };

/** Lets the user choose a part of a picture. Undefined if the user cancels. */
type ChoosePart = (path: string) => Promise<PicturePart | undefined>;

let choosePart: ChoosePart | undefined;

/** Sets the function that shows the cropper. Without it, the middle of the picture is used. */
export const bindImageCropper = (choose: ChoosePart) => {
  choosePart = choose;
  return () => {
    choosePart = undefined;
  };
};

/** Returns the cropped picture, or undefined if the user has cancelled. */
export const openImageCropper = async (path: string, options?: Partial<CropOptions>) => {
  const part = await choosePart?.(path);
  if (choosePart && !part) return undefined;
  return cropImage(path, { ...SIZE, ...options, part });
};
