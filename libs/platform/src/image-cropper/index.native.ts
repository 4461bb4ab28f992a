import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type CropOptions, type CroppedImage, findPiece } from './cropped-image';

/** Cuts a piece out of a picture, and scales it. */
export const cropImage = async (path: string, options: CropOptions): Promise<CroppedImage> => {
  const { width, height } = options;
  const picture = await ImageManipulator.manipulate(path).renderAsync();
  const piece = findPiece(picture, options);
  const cropped = await ImageManipulator.manipulate(picture)
    .crop({ originX: piece.x, originY: piece.y, width: piece.width, height: piece.height })
    .resize({ width, height })
    .renderAsync();
  const { uri } = await cropped.saveAsync({ compress: 0.9, format: SaveFormat.JPEG });
  return { path: uri, mime: 'image/jpeg', size: new File(uri).size, width, height };
};
