import type { Host, Surroundings } from '../host.ts';
import type { Emit, Modules } from './index.ts';

type Answer = (isShared: boolean, activity: string) => void;

type Content = { message: string; url: string };

/** In the share sheet, the user always chooses the clipboard. Android doesn't report the choice. */
const simulateSheets = (surroundings: Surroundings) => ({
  ios: {
    ActionSheetManager: {
      showShareActionSheetWithOptions({ message, url }: Content, _: unknown, answer: Answer) {
        surroundings.clipboard = `${message} ${url}`;
        answer(true, 'com.apple.UIKit.activity.CopyToPasteboard');
      },
    },
  },
  android: { ShareModule: { share: async () => ({ action: 'sharedAction' }) } },
});

/** How long the user is back in the application before answering on a provider's page. */
const VISIT_MS = 100;

/**
 * Links to other applications do nothing, except those to a provider's page, which returns here.
 */
export const links = (
  { platform, readLink, signInWithProvider, surroundings, timers }: Host,
  emit: Emit,
): Modules => ({
  reactNative: {
    ...simulateSheets(surroundings)[platform],
    [platform === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      getInitialURL: async () => readLink(),
      canOpenURL: async () => true,
      async openURL(url: string) {
        surroundings.openedLink = url;
        return true;
      },
      openSettings: async () => {},
      addListener() {},
      removeListeners() {},
    },
    // Web views load only the application's own pages, and these open no others.
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier() {} },
  },
  expo: {
    // The link of an invitation has led to Google Play.
    ExpoApplication:
      platform === 'android'
        ? { getInstallReferrerAsync: async () => 'utm_medium=referral&utm_campaign=friend' }
        : {},
    ExpoSharing: { shareAsync: async () => {} },
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
      openAuthSessionAsync: async (page: string) => ({
        type: 'success',
        url: await signInWithProvider(page),
      }),
      /**
       * On Android, the provider's page returns with a link, and then the application becomes
       * active. The user has been back before, between two other applications.
       */
      async openBrowserAsync(page: string) {
        if (page.includes('redirect_uri')) {
          const url = await signInWithProvider(page);
          emit('appStateDidChange', { app_state: 'background' });
          timers.after(() => emit('appStateDidChange', { app_state: 'active' }));
          timers.after(() => {
            emit('appStateDidChange', { app_state: 'background' });
            emit('url', { url });
            emit('appStateDidChange', { app_state: 'active' });
          }, VISIT_MS);
        }
        return { type: 'opened' };
      },
      dismissBrowser() {},
    },
  },
});
