import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';
import { IS_IOS } from '../device';

interface IntentLauncher {
  startActivity(action: string, options: { category: string; flags: number }): Promise<object>;
}

/** Lists the mail program among the recent applications by itself, not as a part of this one. */
const NEW_TASK = 0x10000000;

const INBOX = { category: 'android.intent.category.APP_EMAIL', flags: NEW_TASK };

export const openMailInbox = async (): Promise<void> => {
  if (IS_IOS) return Linking.openURL('message://');
  const launcher = requireOptionalNativeModule<IntentLauncher>('ExpoIntentLauncher');
  if (launcher) await launcher.startActivity('android.intent.action.MAIN', INBOX);
  // Without the package `expo-intent-launcher`, the mail program opens with a new letter.
  else await Linking.openURL('mailto:');
};
