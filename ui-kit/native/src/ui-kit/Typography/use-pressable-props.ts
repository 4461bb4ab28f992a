import { IS_WEB } from '@korvane/platform';
import { useTimer } from '@korvane/utils';
import { useState } from 'react';
import type { TextProps } from 'react-native';

const RESTING_OPACITY = 1;
const RETURN_DELAY = 100;

/** The opacity of a text, and what makes it answer to touch when it has something to do. */
export const usePressableProps = (
  onPress: TextProps['onPress'],
  disabled: boolean,
  pressedOpacity: number,
) => {
  const [opacity, setOpacity] = useState(RESTING_OPACITY);
  const [timerRef, cancelTimer] = useTimer();
  const rest = () => setOpacity(RESTING_OPACITY);

  if (!onPress || disabled) return { opacity: RESTING_OPACITY };
  const pressableProps: TextProps = {
    onPress,
    suppressHighlighting: true,
    accessibilityRole: 'link',
    // Browsers give a touch only to what asks for it.
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => {
      cancelTimer();
      setOpacity(pressedOpacity);
    },
    onResponderRelease: () => {
      timerRef.current = setTimeout(rest, RETURN_DELAY);
    },
    onResponderTerminate: rest,
    ...(IS_WEB && { onKeyDown: pressOnEnter }),
  };
  return { opacity, pressableProps };
};

const pressOnEnter = ({ key, currentTarget }: { key: string; currentTarget: HTMLElement }) => {
  if (key === 'Enter') currentTarget.click();
};
