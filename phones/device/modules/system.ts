import type { Host } from '../host.ts';
import { INSETS, SCREEN } from '../screen.ts';
import type { Modules } from './index.ts';
import { withSilence } from './silence.ts';

const PIXELS = {
  ...SCREEN,
  width: SCREEN.width * SCREEN.scale,
  height: SCREEN.height * SCREEN.scale,
  densityDpi: 480,
};

type Tell = (value: unknown) => void;

const NEW_TASK = 0x10000000;

const REFUSED = { status: 'denied', granted: false, canAskAgain: false, expires: 'never' };

/** A phone in English, by day, in the hands of somebody who has changed no setting. */
export const system = ({ androidVersion, fail, platform }: Host): Modules => ({
  reactNative: {
    ...(platform === 'ios' ? IPHONE : playAndroid(androidVersion)),
    AppState: withSilence({
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (tell: Tell) => tell({ app_state: 'active' }),
    }),
    Appearance: withSilence({ getColorScheme: () => 'light' }),
    DeviceEventManager: withSilence({}),
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {
          window: SCREEN,
          screen: SCREEN,
          windowPhysicalPixels: PIXELS,
          screenPhysicalPixels: PIXELS,
        },
      }),
    },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'en_US' }) },
    KeyboardObserver: withSilence({}),
    StatusBarManager: withSilence({
      getConstants: () => ({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      getHeight: (tell: Tell) => tell({ height: INSETS.top }),
    }),
    Vibration: withSilence({}),
  },
  expo: {
    ExpoBattery: { addListener() {}, isLowPowerModeEnabledAsync: async () => false },
    // Nobody lets the application look.
    ExpoCamera: {
      getCameraPermissionsAsync: async () => REFUSED,
      requestCameraPermissionsAsync: async () => REFUSED,
    },
    ExpoClipboard: { getStringAsync: async () => '', setStringAsync: async () => true },
    // Nobody chooses one.
    ExpoDocumentPicker: { getDocumentAsync: async () => ({ canceled: true, assets: null }) },
    ExpoHaptics: {
      impactAsync: async () => {},
      notificationAsync: async () => {},
      performHapticsAsync: async () => {},
      selectionAsync: async () => {},
    },
    ExpoIntentLauncher: {
      /** Android answers at once for a task of its own, and the package isn't listening yet. */
      async startActivity(_action: string, { flags = 0 }) {
        if (flags & NEW_TASK) fail(new Error('The package refuses every other call now.'));
        return { resultCode: 0 };
      },
    },
    // Nobody takes a picture of the screen.
    ExpoScreenCapture: {},
    ExpoStoreReview: { isAvailableAsync: async () => false, requestReview: async () => {} },
    ExpoKeepAwake: { activate: async () => true, deactivate: async () => true },
  },
});

const REACT_NATIVE = { major: 0, minor: 88, patch: 2, prerelease: null };

/** Each question of this kind has the answer "no". */
const DECLINING = new Proxy(
  {},
  { get: (_, name) => (/^(is|getCurrent)/.test(String(name)) ? decline : () => {}) },
);
function decline(tell: Tell) {
  tell(false);
}

const IPHONE = {
  AccessibilityManager: DECLINING,
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      interfaceIdiom: 'phone',
      osVersion: '26.0',
      reactNativeVersion: REACT_NATIVE,
      systemName: 'iOS',
    }),
  },
  SettingsManager: withSilence({
    getConstants: () => ({ settings: { AppleLocale: 'en_US', AppleLanguages: ['en-US'] } }),
  }),
};

const playAndroid = (Version: number) => ({
  AccessibilityInfo: DECLINING,
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: REACT_NATIVE,
      Release: '16',
      uiMode: 'normal',
      Version,
    }),
  },
  SoundManager: withSilence({}),
});
