import { File } from 'expo-file-system';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { IS_ANDROID } from '../device';
import {
  type ChooseOptions,
  type CropOptions,
  type CroppedImage,
  chooseWhole,
  findPiece,
} from './cropped-image';

/** Cuts a rectangle out of a picture, and scales it. */
export const cropImage = (path: string, options: CropOptions) => draw(path, () => options);

/** Creates a copy of a picture without its metadata, such as the place where it was taken. */
export const redrawImage = (path: string) => draw(path, chooseWhole);

/** In a JPEG, Android would make the ground of a transparent picture black. */
const mayLoseGround = (path: string) => IS_ANDROID && /\.(gif|png|webp)$/i.test(path);

/** Enough to find transparent corners. */
const SAMPLE = { width: 512, height: 512 };

/**
 * Screenshots are PNG files with an alpha channel, but without transparent pixels. Of the formats that
 * Android writes, only WebP tells them apart: its header has a flag if a pixel is transparent.
 */
const isTransparent = async (picture: ImageRef) => {
  const sample = await ImageManipulator.manipulate(picture).resize(SAMPLE).renderAsync();
  const { uri } = await sample.saveAsync({ compress: 0, format: SaveFormat.WEBP });
  const file = new File(uri);
  const content = atob(await file.base64());
  file.delete();
  return content.startsWith('VP8X', 12) && (content.charCodeAt(20) & 0x10) !== 0;
};

const draw = async (path: string, choose: ChooseOptions): Promise<CroppedImage> => {
  const picture = await ImageManipulator.manipulate(path).renderAsync();
  const options = choose(picture);
  const { width, height } = options;
  const piece = findPiece(picture, options);
  const cropped = await ImageManipulator.manipulate(picture)
    .crop({ originX: piece.x, originY: piece.y, width: piece.width, height: piece.height })
    .resize({ width, height })
    .renderAsync();
  const isPng = mayLoseGround(path) && (await isTransparent(cropped));
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await cropped.saveAsync({ compress: 0.9, format });
  return { path: uri, mime: `image/${format}`, size: new File(uri).size, width, height };
};
