import { IS_ANDROID } from '@korvane/platform';
import type { ViewProps } from 'react-native';

/** iPhones offer these actions by themselves. If they are listed, their names are read as well. */
const ACTIONS = IS_ANDROID ? [{ name: 'increment' }, { name: 'decrement' }] : undefined;

/** Lets screen readers on phones change the value of a view in steps. */
export const makeAdjustable = (onStep: (direction: 1 | -1) => void): ViewProps => ({
  accessible: true,
  accessibilityActions: ACTIONS,
  accessibilityRole: 'adjustable',
  onAccessibilityAction: ({ nativeEvent }) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
