import { IS_IOS } from '@korvane/platform';
import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';

/** Only iOS reports the keyboard before it moves, so that content can move along with it. */
const [SHOW, HIDE] = IS_IOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * Reports how many pixels of a phone's screen the keyboard covers, or nothing when it has closed.
 */
export const watchDeviceKeyboard = (tell: (height?: number) => void) => {
  const subscriptions = [
    Keyboard.addListener(SHOW, ({ endCoordinates }) => tell(measure(endCoordinates))),
    Keyboard.addListener(HIDE, () => tell()),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

/**
 * On Android, the reported height doesn't include the navigation bar, but the application is also
 * drawn behind that bar.
 */
const measure = ({ height, screenY }: KeyboardMetrics) =>
  IS_IOS ? height : Dimensions.get('screen').height - screenY;
