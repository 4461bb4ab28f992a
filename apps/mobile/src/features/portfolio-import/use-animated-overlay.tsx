import { useTheme } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ActivityIndicator } from '../../components/ActivityIndicator';

const OPACITY = 0.8;
const FADING = { duration: 500 };

type Overlay = { overlay: ReactNode; setLoading: (isLoading: boolean) => void };

/**
 * Returns an overlay that covers the screen while something is loading, and fades out afterwards.
 */
export const useAnimatedOverlay = (isInitiallyLoading = false): Overlay => {
  const { palette } = useTheme();
  const opacity = useSharedValue(isInitiallyLoading ? OPACITY : 0);
  const [isShown, setIsShown] = useState(isInitiallyLoading);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useAnimatedReaction(
    () => opacity.get() !== 0,
    (isSeen, wasSeen) => {
      if (isSeen !== wasSeen) scheduleOnRN(setIsShown, isSeen);
    },
  );
  return {
    overlay: isShown && (
      <View style={[StyleSheet.absoluteFill, styles.overlay]}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: palette.backgroundBody }, fading]}
        />
        <ActivityIndicator active size="large" />
      </View>
    ),
    setLoading: (isLoading) => opacity.set(withTiming(isLoading ? OPACITY : 0, FADING)),
  };
};

const styles = StyleSheet.create({ overlay: { alignItems: 'center', justifyContent: 'center' } });
