import Animated from 'react-native-reanimated';

/** Animates changes of the style properties that `transitionProperty` names. */
export const MovingView = Animated.View;
