import type { Host } from '../host.ts';
import type { Emit, Modules } from './index.ts';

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

/** Of what is opened elsewhere, only a provider's page leads back. */
export const links = (
  { platform, readLink, signInWithProvider, timers }: Host,
  emit: Emit,
): Modules => ({
  reactNative: {
    ...SHEETS[platform],
    [platform === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      getInitialURL: async () => readLink(),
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
      openAuthSessionAsync: async (page: string) => ({
        type: 'success',
        url: await signInWithProvider(page),
      }),
      /** Android tells of a call like of any other link, and then that somebody is back. */
      async openBrowserAsync(page: string) {
        if (page.includes('redirect_uri')) {
          const url = await signInWithProvider(page);
          emit('appStateDidChange', { app_state: 'background' });
          timers.after(() => {
            emit('url', { url });
            emit('appStateDidChange', { app_state: 'active' });
          });
        }
        return { type: 'opened' };
      },
      dismissBrowser() {},
    },
  },
});
