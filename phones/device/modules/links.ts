import type { Host } from '../host.ts';
import type { Modules } from './index.ts';

/** Nobody came by a link, and what is opened elsewhere is closed again at once. */
export const links = ({ platform }: Host): Modules => ({
  reactNative: {
    [platform === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      getInitialURL: async () => null,
      canOpenURL: async () => true,
      openURL: async () => true,
      openSettings: async () => {},
      addListener() {},
      removeListeners() {},
    },
  },
  expo: {
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
      openAuthSessionAsync: async () => ({ type: 'cancel' }),
      openBrowserAsync: async () => ({ type: 'opened' }),
      dismissBrowser() {},
    },
  },
});
