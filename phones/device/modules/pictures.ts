import type { Host } from '../host.ts';
import { closeModal } from '../modals.ts';
import { PICTURE } from '../screen.ts';
import { SharedObject, SharedRef } from './expo-classes.ts';
import type { Modules } from './index.ts';
import { isGif } from './storage.ts';

const ALLOWED = { canAskAgain: true, expires: 'never', granted: true, status: 'granted' };

const PHOTO = 'photo://1';
const PHOTO_FILE = { android: 'file:///photos/My%20holidays/1.gif', ios: 'file:///photos/1.png' };
const TAKEN = { canceled: false, assets: [{ uri: 'file:///cache/taken.jpeg' }] };

/**
 * The photo library has one album with one photo. The iPhone's user has selected this photo, and
 * doesn't allow access to the others.
 */
class Query extends SharedObject {
  eq() {}
  orderBy() {}
  album() {}
  limit() {}
  #offset = 0;
  offset(count: number) {
    this.#offset = count;
  }
  exeForMetadata = async () =>
    [{ id: PHOTO, filename: '1.png', mediaType: 'image', creationTime: 1e12 }].slice(this.#offset);
}
class Album extends SharedObject {
  id = 'album';
  getTitle = async () => 'Holidays';
}

/** A picture that is being edited. */
class Drawing extends SharedRef {
  width = PICTURE.width;
  height = PICTURE.height;
  crop = () => this;
  resize = () => this;
  renderAsync = async () => this;
  saveAsync = async () => ({ ...PICTURE, uri: 'file:///cache/drawn.jpg' });
}

/** Pictures load at once, and all have the same size. */
export const pictures = ({ fail, platform, timers }: Host): Modules => ({
  reactNative: {
    ImageLoader: {
      getConstants: () => ({}),
      getSize: async () => (platform === 'ios' ? [PICTURE.width, PICTURE.height] : PICTURE),
      getSizeWithHeaders: async () => PICTURE,
      prefetchImage: async () => true,
      prefetchImageWithMetadata: async () => true,
      queryCache: async () => ({}),
      abortRequest() {},
    },
  },
  expo: {
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoImage: {
      Image: class extends SharedRef {},
      clearMemoryCache: async () => true,
      prefetch: async () => true,
    },
    ExpoImageManipulator: {
      manipulate(picture: string | object) {
        if (typeof picture === 'string' && isGif(picture))
          fail(new Error('Editing a GIF removes its animation.'));
        return new Drawing();
      },
    },
    ExpoLinearGradient: {},
    ExpoMediaLibraryNext: {
      Album: class extends Album {
        static async getAll() {
          if (platform === 'ios') fail(new Error('Albums need access to all photos.'));
          return [new Album()];
        }
      },
      Asset: class extends SharedObject {
        id = PHOTO;
        getUri = async () => PHOTO_FILE[platform];
      },
      Query,
      getPermissionsAsync: async () => ({
        ...ALLOWED,
        accessPrivileges: platform === 'ios' ? 'limited' : 'all',
      }),
    },
    ExponentImagePicker: {
      /** iOS returns the photo while the camera is still closing. */
      async launchCameraAsync() {
        closeModal(timers);
        return TAKEN;
      },
      launchImageLibraryAsync: async () => TAKEN,
      requestCameraPermissionsAsync: async () => ALLOWED,
    },
  },
});
