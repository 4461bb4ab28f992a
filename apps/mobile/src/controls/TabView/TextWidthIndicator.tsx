import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getUnderline, type TabLayout } from './underline';

type Props = {
  position: SharedValue<number>;
  tabs: TabLayout[];
  style?: StyleProp<ViewStyle>;
};

/** A line as wide as the tab above it. It moves together with the pages. */
export const TextWidthIndicator = ({ position, tabs, style }: Props) => {
  const place = useAnimatedStyle(() => {
    const { x, width } = getUnderline(position.get(), tabs);
    // Stretching a line of one pixel needs no new layout. It is stretched from its middle.
    return { transform: [{ translateX: x + width / 2 - 0.5 }, { scaleX: width }] };
  });
  return <Animated.View style={[INDICATOR, style, place]} />;
};

const INDICATOR = { position: 'absolute', left: 0, bottom: 0, width: 1, height: 2 } as const;
