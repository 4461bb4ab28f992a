import Animated from 'react-native-reanimated';

/** Changes of the style that `transitionProperty` names take their time. */
export const MovingView = Animated.View;
