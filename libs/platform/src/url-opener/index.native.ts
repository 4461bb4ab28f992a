import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { IS_ANDROID } from '../device';
import { checkProtocol } from './check-protocol';

export const openUrl = async (url: string) => {
  checkProtocol(url);
  await Linking.openURL(url);
};

export const inAppBrowser = {
  async isAvailable() {
    if (!IS_ANDROID) return true;
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  async open(url: string) {
    checkProtocol(url);
    // As a part of the application's task. With a task of its own, Android would show the last page
    // again if that is still open.
    await openBrowserAsync(url, { createTask: false });
  },
};
