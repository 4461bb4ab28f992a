import { Touchable } from '@korvane/ui-kit';
import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import type { GestureResponderEvent, TouchableOpacityProps, ViewStyle } from 'react-native';

export type TabBarButtonProps = Omit<BottomTabBarButtonProps, 'onPress'> & {
  onPress: (event: GestureResponderEvent) => void;
};

/** Without `href`, because a link would reload the page in a browser. */
export const TabBarButton = ({
  href: _,
  'aria-selected': isSelected,
  ...props
}: TabBarButtonProps) => (
  <Touchable
    {...(props as TouchableOpacityProps)}
    accessibilityState={{ selected: isSelected === true }}
    // The edges of the screen would cut off an outline around the first and the last tab.
    style={[props.style as ViewStyle, { outlineOffset: -2 }]}
  />
);
