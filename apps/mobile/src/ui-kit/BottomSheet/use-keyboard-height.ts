import { IS_IOS } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Only iOS tells beforehand, so that what stands on the keyboard rises with it. */
const [SHOW, HIDE] = IS_IOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** How much of a device's screen the keyboard takes. */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOW, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(HIDE, () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
};
