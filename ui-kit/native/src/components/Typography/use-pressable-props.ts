import { IS_WEB } from '@korvane/platform';
import { useTimer } from '@korvane/utils';
import { useState } from 'react';
import type { TextProps } from 'react-native';
import { useMeantPress } from '../presses/use-meant-press';

const RESTING_OPACITY = 1;
const RELEASE_DELAY_MS = 100;

/** The opacity of a text, and the props that make it react to presses if it has an `onPress`. */
export const usePressableProps = (
  onPress: TextProps['onPress'],
  disabled: boolean,
  pressedOpacity: number,
) => {
  const [opacity, setOpacity] = useState(RESTING_OPACITY);
  const [timerRef, cancelTimer] = useTimer();
  const press = useMeantPress({ onPress });
  const resetOpacity = () => setOpacity(RESTING_OPACITY);

  if (!onPress || disabled) return { opacity: RESTING_OPACITY };
  const pressableProps: TextProps = {
    onPress: press.onPress,
    suppressHighlighting: true,
    accessibilityRole: 'link',
    // Without this, react-native-web sends no touch events to a text.
    onStartShouldSetResponder: () => true,
    onResponderGrant: (event) => {
      press.onPressIn(event);
      cancelTimer();
      setOpacity(pressedOpacity);
    },
    onResponderRelease: () => {
      timerRef.current = setTimeout(resetOpacity, RELEASE_DELAY_MS);
    },
    onResponderTerminate: resetOpacity,
    ...(IS_WEB && { onKeyDown: pressOnEnter }),
  };
  return { opacity, pressableProps };
};

const pressOnEnter = ({ key, currentTarget }: { key: string; currentTarget: HTMLElement }) => {
  if (key === 'Enter') currentTarget.click();
};
