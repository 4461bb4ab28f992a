import type { Host } from '../host.ts';
import { closeLayer } from '../layers.ts';
import { SharedObject, SharedRef } from './expo-classes.ts';
import type { Modules } from './index.ts';
import { isGif } from './storage.ts';

const ALLOWED = { canAskAgain: true, expires: 'never', granted: true, status: 'granted' };
const SIZE = { width: 100, height: 100 };

const PHOTO = 'photo://1';
const PHOTO_FILE = { android: 'file:///photos/My%20holidays/1.gif', ios: 'file:///photos/1.png' };
const TAKEN = { canceled: false, assets: [{ uri: 'file:///cache/taken.jpeg' }] };

/** One album with one photo in it. */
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
    [{ id: PHOTO, filename: '1.png', mediaType: 'image' }].slice(this.#offset);
}
class Album extends SharedObject {
  static getAll = async () => [new Album()];
  id = 'album';
  getTitle = async () => 'Holidays';
}

/** A picture on its way to another file. */
class Drawing extends SharedRef {
  width = SIZE.width;
  height = SIZE.height;
  crop = () => this;
  resize = () => this;
  renderAsync = async () => this;
  saveAsync = async () => ({ ...SIZE, uri: 'file:///cache/drawn.jpg' });
}

/** Every picture is there at once, and of one size. */
export const pictures = ({ fail, platform, timers }: Host): Modules => ({
  reactNative: {
    ImageLoader: {
      getConstants: () => ({}),
      getSize: async () => (platform === 'ios' ? [SIZE.width, SIZE.height] : SIZE),
      getSizeWithHeaders: async () => SIZE,
      prefetchImage: async () => true,
      prefetchImageWithMetadata: async () => true,
      queryCache: async () => ({}),
      abortRequest() {},
    },
  },
  expo: {
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoCamera: {
      Picture: class extends SharedRef {},
      getCameraPermissionsAsync: async () => ALLOWED,
      requestCameraPermissionsAsync: async () => ALLOWED,
    },
    ExpoImage: {
      Image: class extends SharedRef {},
      clearMemoryCache: async () => true,
      prefetch: async () => true,
    },
    ExpoImageManipulator: {
      manipulate(picture: string | object) {
        if (typeof picture === 'string' && isGif(picture))
          fail(new Error('A GIF stands still now.'));
        return new Drawing();
      },
    },
    ExpoLinearGradient: {},
    ExpoMediaLibraryNext: {
      Album,
      Asset: class extends SharedObject {
        id = PHOTO;
        getUri = async () => PHOTO_FILE[platform];
      },
      Query,
      getPermissionsAsync: async () => ({ ...ALLOWED, accessPrivileges: 'all' }),
    },
    ExponentImagePicker: {
      /** An iPhone hands the photo over while the camera is still closing. */
      async launchCameraAsync() {
        closeLayer(timers);
        return TAKEN;
      },
      launchImageLibraryAsync: async () => TAKEN,
      requestCameraPermissionsAsync: async () => ALLOWED,
    },
  },
});
