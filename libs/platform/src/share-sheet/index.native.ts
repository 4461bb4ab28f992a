import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { copyText } from '../clipboard';
import { IS_IOS } from '../device';
import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';
import { writePicture } from './write-picture';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/** Opens the system's share sheet for a link or a picture. Throws if the user closes it. */
export const openSystemShareSheet = async (
  content: SharedContent,
): Promise<ShareResult | undefined> =>
  IS_IOS ? openAppleSheet(content) : openAndroidSheet(content);

/** The name of "Copy" in Apple's share sheet. */
const COPY = 'com.apple.UIKit.activity.CopyToPasteboard';

const openAppleSheet = async ({ url, message, title, filename }: SharedContent) => {
  const content = filename ? { url: await writePicture(url, filename) } : { url, message };
  const result = await Share.share(content, { subject: title });
  if (result.action === Share.dismissedAction) throw new Error(USER_DID_NOT_SHARE);
  // The system has copied the message, too.
  if (result.activityType === COPY && !filename) await copyText(url);
  return { success: true, message: result.activityType ?? undefined };
};

/**
 * Never reports a success, because neither React Native nor Expo says on Android whether the user
 * has chosen an application.
 */
const openAndroidSheet = async ({ url, message, title, filename }: SharedContent) => {
  const options = { dialogTitle: title };
  if (filename) {
    await shareAsync(await writePicture(url, filename), { ...options, mimeType: 'image/png' });
  } else {
    await Share.share({ title, message: `${message} ${url}`.trim() }, options);
  }
  return { success: false };
};
