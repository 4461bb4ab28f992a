import type { Host } from '../host.ts';
import type { Modules } from './index.ts';

type Answer = (isShared: boolean, activity: string) => void;

/** What something is shared with is always the clipboard; Android never tells. */
const SHEETS = {
  ios: {
    ActionSheetManager: {
      showShareActionSheetWithOptions: (_: object, __: unknown, answer: Answer) =>
        answer(true, 'com.apple.UIKit.activity.CopyToPasteboard'),
    },
  },
  android: { ShareModule: { share: async () => ({ action: 'sharedAction' }) } },
};

/** Nobody came by a link, and what is opened elsewhere is closed again at once. */
export const links = ({ platform }: Host): Modules => ({
  reactNative: {
    ...SHEETS[platform],
    [platform === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      getInitialURL: async () => null,
      canOpenURL: async () => true,
      openURL: async () => true,
      openSettings: async () => {},
      addListener() {},
      removeListeners() {},
    },
    // Only the application's own pages load, and they ask for no others.
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier() {} },
  },
  expo: {
    ExpoSharing: { shareAsync: async () => {} },
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
      openAuthSessionAsync: async () => ({ type: 'cancel' }),
      openBrowserAsync: async () => ({ type: 'opened' }),
      dismissBrowser() {},
    },
  },
});
