import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { IS_IOS } from '../device';

/**
 * Opens as a part of this application's task. For a task of its own, Android answers at once, before
 * the package listens for the answer; then the package waits for ever and refuses the next call.
 */
const INBOX = { category: 'android.intent.category.APP_EMAIL' };

export const openMailInbox = async (): Promise<void> => {
  if (IS_IOS) return Linking.openURL('message://');
  try {
    await startActivityAsync('android.intent.action.MAIN', INBOX);
  } catch {
    // No program offers an inbox; one that writes letters may be there.
    await Linking.openURL('mailto:');
  }
};
