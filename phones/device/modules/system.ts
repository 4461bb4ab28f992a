import type { Host } from '../host.ts';
import { describeScreen } from '../screen.ts';
import type { Modules } from './index.ts';
import { withNoops } from './with-noops.ts';

type Callback = (value: unknown) => void;

const NEW_TASK = 0x10000000;

const REFUSED = { status: 'denied', granted: false, canAskAgain: false, expires: 'never' };

/** A phone in English with default settings. */
export const system = ({
  theme,
  androidVersion,
  fail,
  platform,
  screen,
  surroundings,
}: Host): Modules => ({
  reactNative: {
    ...(platform === 'ios' ? IPHONE : simulateAndroid(androidVersion)),
    AppState: withNoops({
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (callback: Callback) => callback({ app_state: 'active' }),
    }),
    Appearance: withNoops({ getColorScheme: () => theme }),
    DeviceEventManager: withNoops({}),
    DeviceInfo: {
      getConstants: () => ({ Dimensions: describeScreen(screen) }),
    },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'en_US' }) },
    KeyboardObserver: withNoops({}),
    StatusBarManager: withNoops({
      getConstants: () => ({ HEIGHT: screen.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      getHeight: (callback: Callback) => callback({ height: screen.insets.top }),
    }),
    Vibration: withNoops({}),
  },
  expo: {
    ExpoBattery: { addListener() {}, isLowPowerModeEnabledAsync: async () => false },
    // The user doesn't allow the camera.
    ExpoCamera: {
      getCameraPermissionsAsync: async () => REFUSED,
      requestCameraPermissionsAsync: async () => REFUSED,
    },
    ExpoClipboard: {
      getStringAsync: async () => surroundings.clipboard,
      async setStringAsync(text: string) {
        surroundings.clipboard = text;
        return true;
      },
    },
    ExpoDocumentPicker: {
      /** The user chooses a file that isn't on the phone yet. */
      async getDocumentAsync({ copyToCacheDirectory }: { copyToCacheDirectory: boolean }) {
        const isFrozen = platform === 'android' && copyToCacheDirectory;
        if (isFrozen)
          fail(new Error('On Android, the application freezes while files are copied.'));
        const uri = platform === 'android' ? 'content://drive/document/7' : 'file:///cache/7';
        return { canceled: false, assets: [{ uri, name: 'statement.csv', mimeType: 'text/csv' }] };
      },
    },
    ExpoHaptics: {
      impactAsync: async () => {},
      notificationAsync: async () => {},
      performHapticsAsync: async () => {},
      selectionAsync: async () => {},
    },
    ExpoIntentLauncher: {
      /** For a new task, Android sends the result before the package listens for it. */
      async startActivity(_action: string, { flags = 0 }) {
        if (flags & NEW_TASK) fail(new Error('After this, the package refuses every other call.'));
        return { resultCode: 0 };
      },
    },
    ExpoNavigationBar: {
      async setStyle(style: string) {
        surroundings.navigationBar = style;
      },
      setHidden: async () => {},
    },
    // The user takes no screenshots.
    ExpoScreenCapture: {},
    ExpoStoreReview: { isAvailableAsync: async () => false, requestReview: async () => {} },
    ExpoKeepAwake: { activate: async () => true, deactivate: async () => true },
  },
});

const REACT_NATIVE = { major: 0, minor: 88, patch: 2, prerelease: null };

/** All accessibility features are off. */
const NO_ACCESSIBILITY_FEATURES = new Proxy(
  {},
  { get: (_, name) => (/^(is|getCurrent)/.test(String(name)) ? answerFalse : () => {}) },
);
function answerFalse(callback: Callback) {
  callback(false);
}

const IPHONE = {
  AccessibilityManager: NO_ACCESSIBILITY_FEATURES,
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      interfaceIdiom: 'phone',
      osVersion: '26.0',
      reactNativeVersion: REACT_NATIVE,
      systemName: 'iOS',
    }),
  },
  SettingsManager: withNoops({
    getConstants: () => ({ settings: { AppleLocale: 'en_US', AppleLanguages: ['en-US'] } }),
  }),
};

const simulateAndroid = (Version: number) => ({
  AccessibilityInfo: NO_ACCESSIBILITY_FEATURES,
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: REACT_NATIVE,
      Release: '16',
      uiMode: 'normal',
      Version,
    }),
  },
  SoundManager: withNoops({}),
});
