import type { CropOptions, CroppedImage } from './cropped-image';

export type { CropOptions };

const TYPE = 'image/jpeg';

/** Cuts the largest piece of that shape out of the middle of a picture, and scales it. */
export const cropImage = async (
  path: string,
  { width, height }: CropOptions,
): Promise<CroppedImage> => {
  const picture = await createImageBitmap(await (await fetch(path)).blob());
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const scale = Math.max(width / picture.width, height / picture.height);
  const [drawnWidth, drawnHeight] = [picture.width * scale, picture.height * scale];
  canvas
    .getContext('2d')
    ?.drawImage(
      picture,
      (width - drawnWidth) / 2,
      (height - drawnHeight) / 2,
      drawnWidth,
      drawnHeight,
    );
  picture.close();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, TYPE, 0.9));
  if (!blob) throw new Error('The browser could not write the cropped picture');
  return { path: URL.createObjectURL(blob), mime: TYPE, size: blob.size, width, height };
};
