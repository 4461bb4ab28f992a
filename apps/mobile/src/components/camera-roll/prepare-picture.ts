import { redrawImage } from '@korvane/platform';
import { openImageCropper } from '../../utils/open-image-cropper';

/**
 * The picture as it was asked for: cropped, or whole. Either way it is drawn anew, since a file tells
 * where a picture was taken, and not everybody can show what a phone writes. Nothing when somebody
 * goes back.
 */
export const preparePicture = async (
  path: string,
  { disableCropper = false }: { disableCropper?: boolean },
) => (await (disableCropper ? redrawImage(path) : openImageCropper(path)))?.path;
