import type { Host } from '../host.ts';
import { SharedRef } from './expo-classes.ts';
import type { Modules } from './index.ts';

const ALLOWED = { canAskAgain: true, expires: 'never', granted: true, status: 'granted' };
const SIZE = { width: 100, height: 100 };

/** Every picture is there at once, and of one size. */
export const pictures = ({ platform }: Host): Modules => ({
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
    ExpoLinearGradient: {},
  },
});
