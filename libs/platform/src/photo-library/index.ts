import { choosePicture } from '../picture-chooser';
import type { PhotoLibrary } from './photo-library';

/** A page sees no photos but those that are handed to it one by one. */
export const photoLibrary: PhotoLibrary = {
  getAccess: async () => 'none',
  listAlbums: async () => [],
  listPhotos: async () => [],
  getFile: async (photo) => photo,
  watch: () => () => {},
  takePhoto: async () => choosePicture?.(),
};
