import { Linking } from 'react-native';
import { IS_IOS } from '../device';

/** Android has no address for an inbox; there the mail program opens with an empty letter. */
export const openMailInbox = async (): Promise<void> => {
  await Linking.openURL(IS_IOS ? 'message://' : 'mailto:');
};
