import { IS_IOS } from '@korvane/platform';
import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';

/** Only iOS tells beforehand, so that what stands on the keyboard rises with it. */
const [SHOW, HIDE] = IS_IOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Tells how much of a device's screen the keyboard covers; nothing once it is closed. */
export const watchDeviceKeyboard = (tell: (height?: number) => void) => {
  const subscriptions = [
    Keyboard.addListener(SHOW, ({ endCoordinates }) => tell(measure(endCoordinates))),
    Keyboard.addListener(HIDE, () => tell()),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

/** Android leaves the bar with its own buttons out of the height, and the application lies below it. */
const measure = ({ height, screenY }: KeyboardMetrics) =>
  IS_IOS ? height : Dimensions.get('screen').height - screenY;
