import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import {
  Album,
  Asset,
  AssetField,
  addListener,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';
import { Platform } from 'react-native';
import { copyToCache } from '../cached-copy';
import { IS_ANDROID } from '../device';
import { count } from './count';
import { hiddenPhotos } from './hidden-photos';
import type { Photo, PhotoAlbum, PhotoLibrary } from './photo-library';

/** Permission to read, not to write, and only for photos. */
const READ_PHOTOS = [false, ['photo']] as [boolean, ['photo']];

const photosOf = (album?: Album) => {
  const photos = new Query().eq(AssetField.MEDIA_TYPE, MediaType.IMAGE);
  return album ? photos.album(album) : photos;
};

const latestOf = (album?: Album) =>
  photosOf(album).orderBy({ key: AssetField.CREATION_TIME, ascending: false });

/** The id of a photo is also an address that can be displayed. */
const list = async (photos: Query): Promise<Photo[]> =>
  (await photos.exeForMetadata()).map(({ id, creationTime }) => ({
    uri: id,
    time: creationTime ?? undefined,
  }));

const describe = async (album: Album): Promise<PhotoAlbum> => {
  const [title, [preview]] = await Promise.all([album.getTitle(), list(latestOf(album).limit(1))]);
  const hasMore = async (number: number) =>
    (await list(photosOf(album).limit(1).offset(number))).length > 0;
  return { id: album.id, title, count: await count(hasMore), preview: preview?.uri };
};

const shownPhotos: typeof hiddenPhotos = {
  async getAccess(canAsk) {
    const present = await getPermissionsAsync(...READ_PHOTOS);
    const mayAsk = canAsk && !present.granted && present.canAskAgain;
    const { accessPrivileges, granted } = mayAsk
      ? await requestPermissionsAsync(...READ_PHOTOS)
      : present;
    if (accessPrivileges === 'limited') return 'partial';
    return granted ? 'all' : 'none';
  },
  async listAlbums(onCounted) {
    // iOS only lists albums for applications that may read all photos.
    const albums = (await shownPhotos.getAccess(false)) === 'all' ? await Album.getAll() : [];
    return Promise.all(
      albums.map(async (album) => {
        const described = await describe(album);
        onCounted(described);
        return described;
      }),
    );
  },
  listPhotos: ({ album, limit, offset }) =>
    list(
      latestOf(album ? new Album(album) : undefined)
        .limit(limit)
        .offset(offset),
    ),
  async getFile(uri) {
    const address = await new Asset(uri).getUri();
    // On Android, `fetch` doesn't find files with escaped characters in their address, such as
    // spaces.
    return IS_ANDROID ? copyToCache(address) : address;
  },
  watch(onChange) {
    const subscription = addListener(onChange);
    return () => subscription.remove();
  },
};

/** From this version on, Android has a photo picker that needs no permission. */
const ANDROID_13 = 33;

/** Google allows only galleries and similar applications to request access to all photos. */
const systemGallery: typeof hiddenPhotos = {
  ...hiddenPhotos,
  choosePhoto: async () =>
    (await launchImageLibraryAsync({ mediaTypes: ['images'] })).assets?.[0]?.uri,
};

export const photoLibrary: PhotoLibrary = {
  ...(IS_ANDROID && Number(Platform.Version) >= ANDROID_13 ? systemGallery : shownPhotos),
  async takePhoto() {
    const { granted, canAskAgain } = await requestCameraPermissionsAsync();
    if (!granted) {
      // The user has just refused, so an error message isn't needed.
      if (canAskAgain) return undefined;
      throw new Error('The camera may not be used');
    }
    const { assets } = await launchCameraAsync({ mediaTypes: ['images'] });
    return assets?.[0]?.uri;
  },
};
