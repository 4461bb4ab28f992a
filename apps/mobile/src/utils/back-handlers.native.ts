import { IS_ANDROID } from '@korvane/platform';
import { BackHandler as BackButton } from 'react-native';
import type { BackHandler } from './back-handlers';

/** Of the devices, only Android's have a button for the way back. */
export const addBackHandler = (handler: BackHandler) => {
  if (!IS_ANDROID) return () => {};
  const subscription = BackButton.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
