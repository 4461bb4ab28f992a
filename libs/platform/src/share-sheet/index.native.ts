import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { IS_IOS } from '../device';
import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';
import { writePicture } from './write-picture';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/** Offers a link or a picture to other applications. It fails when the person closes the sheet. */
export const openSystemShareSheet = async (
  content: SharedContent,
): Promise<ShareResult | undefined> =>
  IS_IOS ? openAppleSheet(content) : openAndroidSheet(content);

const openAppleSheet = async ({ url, message, title, filename }: SharedContent) => {
  const content = filename ? { url: await writePicture(url, filename) } : { url, message };
  const result = await Share.share(content, { subject: title });
  if (result.action === Share.dismissedAction) throw new Error(USER_DID_NOT_SHARE);
  return { success: true, message: result.activityType ?? undefined };
};

/**
 * Android tells which application was chosen, but neither React Native nor Expo hands that on, so a
 * sheet never counts as a success.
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
