import { IS_ANDROID } from '@korvane/platform';
import { BackHandler } from 'react-native';

/** Only Android devices have a button for the way back. */
export const addBackHandler = (handler: () => boolean) => {
  if (!IS_ANDROID) return () => {};
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
