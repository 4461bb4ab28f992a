import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type Animated from 'react-native-reanimated';

type Transition = {
  transitionProperty?: string | string[];
  transitionDuration?: number;
  transitionDelay?: number;
};

/**
 * Changes of the style that `transitionProperty` names take their time. Browsers do this themselves,
 * and the first screens need no library for it.
 */
export const MovingView = ({ style, ...props }: ComponentProps<typeof Animated.View>) => {
  const {
    transitionProperty = [],
    transitionDuration = 0,
    transitionDelay = 0,
  } = StyleSheet.flatten(style as ViewStyle) as Transition;
  const transition: object = {
    transitionProperty: [transitionProperty].flat().map(toCssName).join(),
    transitionDuration: `${transitionDuration}ms`,
    transitionDelay: `${transitionDelay}ms`,
  };
  return (
    <View {...(props as ComponentProps<typeof View>)} style={[style as ViewStyle, transition]} />
  );
};

// React would look for whoever wants to know that a transition begins, from there up to the top of the
// page. Nobody does, and each live price begins two.
for (const name of ['transitionrun', 'transitionstart']) {
  window.addEventListener(name, (event) => event.stopPropagation(), { capture: true });
}

const toCssName = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
