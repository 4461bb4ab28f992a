import { IS_WEB } from '@korvane/platform';
import { Touchable } from '@korvane/ui-kit';
import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, TouchableOpacityProps } from 'react-native';

export type TabBarButtonProps = Omit<BottomTabBarButtonProps, 'onPress'> & {
  onPress: (event: GestureResponderEvent) => void;
};

/** A link in a browser would load the page anew, so the tab is none. */
export const TabBarButton = ({
  href: _,
  'aria-selected': isSelected,
  ...props
}: TabBarButtonProps) => (
  <Touchable
    {...(props as TouchableOpacityProps)}
    {...(IS_WEB && { onKeyUp: pressBySpace })}
    accessibilityState={{ selected: isSelected === true }}
  />
);

/** The browser's layer knows that key for buttons alone. */
const pressBySpace = ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
  if (key === ' ') currentTarget.click();
};
