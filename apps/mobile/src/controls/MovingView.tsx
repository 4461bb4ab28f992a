import { browserStyle } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type Animated from 'react-native-reanimated';

type Transition = {
  transitionProperty?: string | string[];
  transitionDuration?: number;
  transitionDelay?: number;
};

/**
 * Animates changes of the style properties that `transitionProperty` names. Uses CSS transitions,
 * so that the first screens don't load an animation library.
 */
export const MovingView = ({ style, ...props }: ComponentProps<typeof Animated.View>) => {
  const {
    transitionProperty = [],
    transitionDuration = 0,
    transitionDelay = 0,
  } = StyleSheet.flatten(style as ViewStyle) as Transition;
  const transition = browserStyle({
    transitionProperty: [transitionProperty].flat().map(toCssName).join(),
    transitionDuration: `${transitionDuration}ms`,
    transitionDelay: `${transitionDelay}ms`,
  });
  return (
    <View {...(props as ComponentProps<typeof View>)} style={[style as ViewStyle, transition]} />
  );
};

// React would search all parents of the element for listeners to these events. There are none, and
// each live price starts two transitions.
for (const name of ['transitionrun', 'transitionstart']) {
  window.addEventListener(name, (event) => event.stopPropagation(), { capture: true });
}

const toCssName = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
