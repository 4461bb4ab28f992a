import { choosePicture } from '../picture-chooser';
import { hiddenPhotos } from './hidden-photos';
import type { PhotoLibrary } from './photo-library';

export const photoLibrary: PhotoLibrary = {
  ...hiddenPhotos,
  takePhoto: async () => choosePicture?.(),
};
