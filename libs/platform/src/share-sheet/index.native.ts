import { Share } from 'react-native';
import { IS_IOS } from '../device';
import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/** Offers a link to other applications. It fails when the person closes the sheet. */
export const openSystemShareSheet = async ({
  url,
  message,
  title,
}: SharedContent): Promise<ShareResult> => {
  // Android hands over one text only, and never tells what became of it.
  if (!IS_IOS) {
    await Share.share({ title, message: `${message} ${url}`.trim() }, { dialogTitle: title });
    return { success: false };
  }
  const result = await Share.share({ url, message }, { subject: title });
  if (result.action === Share.dismissedAction) throw new Error(USER_DID_NOT_SHARE);
  return { success: true, message: result.activityType ?? undefined };
};
