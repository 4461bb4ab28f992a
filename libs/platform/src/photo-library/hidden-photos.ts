import type { PhotoLibrary } from './photo-library';

/** Where the application sees no photos but those that are handed to it one by one. */
export const hiddenPhotos: Omit<PhotoLibrary, 'takePhoto'> = {
  getAccess: async () => 'none',
  listAlbums: async () => [],
  listPhotos: async () => [],
  getFile: async (photo) => photo,
  watch: () => () => {},
};
