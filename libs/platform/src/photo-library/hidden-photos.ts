import type { PhotoLibrary } from './photo-library';

/**
 * For systems on which the application can't list photos, only receive those that the user picks.
 */
export const hiddenPhotos: Omit<PhotoLibrary, 'takePhoto'> = {
  getAccess: async () => 'none',
  listAlbums: async () => [],
  listPhotos: async () => [],
  getFile: async (photo) => photo,
  watch: () => () => {},
};
