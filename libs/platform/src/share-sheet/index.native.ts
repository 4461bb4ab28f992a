import { Share } from 'react-native';
import { IS_IOS } from '../device';
import { writePicture } from '../picture-saving/write-picture';
import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/**
 * Offers a link or a picture to other applications. It fails when the person closes the sheet.
 * Nothing comes back where the system's sheet takes no pictures.
 */
export const openSystemShareSheet = async ({
  url,
  message,
  title,
  filename,
}: SharedContent): Promise<ShareResult | undefined> => {
  // Android hands over one text only, and never tells what became of it.
  if (!IS_IOS) {
    if (filename) return undefined;
    await Share.share({ title, message: `${message} ${url}`.trim() }, { dialogTitle: title });
    return { success: false };
  }
  const content = filename ? { url: await writePicture(url, filename) } : { url, message };
  const result = await Share.share(content, { subject: title });
  if (result.action === Share.dismissedAction) throw new Error(USER_DID_NOT_SHARE);
  return { success: true, message: result.activityType ?? undefined };
};
