import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { IS_IOS } from '../device';

/**
 * Without the flag for a new task: with it, Android sends the result before the package listens for
 * it, so that the package waits forever and refuses the next call.
 */
const INBOX = { category: 'android.intent.category.APP_EMAIL' };

export const openMailInbox = async (): Promise<void> => {
  if (IS_IOS) return Linking.openURL('message://');
  try {
    await startActivityAsync('android.intent.action.MAIN', INBOX);
  } catch {
    // No application can show an inbox, but one may be able to write a message.
    await Linking.openURL('mailto:');
  }
};
