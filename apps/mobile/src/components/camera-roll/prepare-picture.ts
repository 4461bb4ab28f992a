import { openImageCropper } from '../../utils/open-image-cropper';

/** The picture as it was asked for: cropped, or as it is. Nothing when somebody goes back. */
export const preparePicture = async (
  path: string,
  { disableCropper = false }: { disableCropper?: boolean },
) => (disableCropper ? path : (await openImageCropper(path))?.path);
