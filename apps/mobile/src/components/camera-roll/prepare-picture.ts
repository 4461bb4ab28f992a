import { redrawImage } from '@korvane/platform';
import { openImageCropper } from '../../utils/open-image-cropper';
import { isPlainGif } from './is-plain-gif';

/**
 * The picture as it was asked for: cropped, or whole. Either way it is drawn anew, since a file tells
 * where a picture was taken, and not everybody can show what a phone writes. Only a whole GIF that has
 * nothing to tell goes on moving. Nothing when somebody goes back.
 */
export const preparePicture = async (
  path: string,
  { disableCropper = false }: { disableCropper?: boolean },
) => {
  if (!disableCropper) return (await openImageCropper(path))?.path;
  return (await isPlainGif(path)) ? path : (await redrawImage(path)).path;
};
