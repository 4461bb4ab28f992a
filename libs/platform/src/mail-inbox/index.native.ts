import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { IS_IOS } from '../device';

/** Lists the mail program among the recent applications by itself, not as a part of this one. */
const NEW_TASK = 0x10000000;

const INBOX = { category: 'android.intent.category.APP_EMAIL', flags: NEW_TASK };

export const openMailInbox = async (): Promise<void> => {
  if (IS_IOS) return Linking.openURL('message://');
  try {
    await startActivityAsync('android.intent.action.MAIN', INBOX);
  } catch {
    // No program offers an inbox; one that writes letters may be there.
    await Linking.openURL('mailto:');
  }
};
