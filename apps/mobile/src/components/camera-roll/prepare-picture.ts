import { redrawImage } from '@korvane/platform';
import { openImageCropper } from '../../utils/open-image-cropper';
import { isPlainGif } from './is-plain-gif';

/**
 * Returns the path of the picture, cropped or whole, or undefined if the user cancels. The picture
 * is redrawn, because files can contain the location, and not all devices support a phone's format.
 * Only a whole GIF without metadata is kept as it is, because redrawing would remove its animation.
 */
export const preparePicture = async (
  path: string,
  { disableCropper = false }: { disableCropper?: boolean },
) => {
  if (!disableCropper) return (await openImageCropper(path))?.path;
  return (await isPlainGif(path)) ? path : (await redrawImage(path)).path;
};
