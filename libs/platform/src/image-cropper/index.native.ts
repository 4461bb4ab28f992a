import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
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

const draw = async (path: string, choose: ChooseOptions): Promise<CroppedImage> => {
  const picture = await ImageManipulator.manipulate(path).renderAsync();
  const options = choose(picture);
  const { width, height } = options;
  const piece = findPiece(picture, options);
  const cropped = await ImageManipulator.manipulate(picture)
    .crop({ originX: piece.x, originY: piece.y, width: piece.width, height: piece.height })
    .resize({ width, height })
    .renderAsync();
  const format = mayLoseGround(path) ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await cropped.saveAsync({ compress: 0.9, format });
  return { path: uri, mime: `image/${format}`, size: new File(uri).size, width, height };
};
