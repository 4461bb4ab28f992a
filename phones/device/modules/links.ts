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

interface TabOptions {
  createTask?: boolean;
  showInRecents?: boolean;
  useProxyActivity?: boolean;
}

/** The first page that `expo-web-browser` has opened through its own activity. */
let proxiedPage: string | undefined;

/**
 * Opens a page in Android's browser. Nobody closes these pages. `expo-web-browser` has one task for
 * all that it opens through its own activity: while that exists, Android only brings it to the
 * front, with its old page.
 */
const openTab = (page: string, options: TabOptions) => {
  const { createTask = true, showInRecents = false, useProxyActivity = true } = options;
  const isProxied = createTask && useProxyActivity;
  if (isProxied) proxiedPage ??= page;
  return {
    shown: isProxied ? proxiedPage : page,
    /** Whether the page is still there after the user was in another application. */
    stays: isProxied || (createTask && showInRecents),
  };
};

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
      async openBrowserAsync(page: string, options: TabOptions) {
        const { shown = page, stays } = platform === 'android' ? openTab(page, options) : {};
        surroundings.openedLink = shown;
        if (stays && shown.includes('redirect_uri')) {
          const url = await signInWithProvider(shown);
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
