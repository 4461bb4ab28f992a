import {
  type ChooseOptions,
  type CropOptions,
  type CroppedImage,
  chooseWhole,
  findPiece,
} from './cropped-image';

const TYPE = 'image/jpeg';

/** Cuts a rectangle out of a picture, and scales it. */
export const cropImage = (path: string, options: CropOptions) => draw(path, () => options);

/** Creates a copy of a picture without its metadata, such as the place where it was taken. */
export const redrawImage = (path: string) => draw(path, chooseWhole);

const draw = async (path: string, choose: ChooseOptions): Promise<CroppedImage> => {
  const picture = await createImageBitmap(await (await fetch(path)).blob());
  const options = choose(picture);
  const { width, height } = options;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const piece = findPiece(picture, options);
  const context = canvas.getContext('2d');
  if (context) {
    // JPEG has no transparency: transparent areas would become black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
    context.imageSmoothingQuality = 'high';
    context.drawImage(picture, piece.x, piece.y, piece.width, piece.height, 0, 0, width, height);
  }
  picture.close();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, TYPE, 0.9));
  if (!blob) throw new Error('The browser could not write the cropped picture');
  return { path: URL.createObjectURL(blob), mime: TYPE, size: blob.size, width, height };
};
