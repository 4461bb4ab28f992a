import { IS_ANDROID } from '@korvane/platform';
import { BackHandler } from 'react-native';

/** Only Android phones have a back button. */
export const addBackHandler = (handler: () => boolean) => {
  if (!IS_ANDROID) return () => {};
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
