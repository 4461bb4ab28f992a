import { useTheme } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Passing } from './Passing';

type Props = {
  /** The shapes of what is to come. */
  children: (look: { color: string }) => ReactNode;
  /** Milliseconds from one shimmer to the next; 0 for none. */
  speed?: number;
};

/** Holds the place of what still loads. It stands on the page's own background. */
export const Skeleton = ({ children, speed = 1200 }: Props) => {
  const { palette } = useTheme();
  // A veil in the colour of the page is seen where it passes over a shape, and nowhere else.
  const veil = [0, 0.6, 0].map((alpha) => applyAlpha(palette.backgroundBody, alpha));
  return (
    <View aria-hidden style={styles.frame}>
      {children({ color: palette.skeletonBg })}
      <Passing speed={speed}>
        <LinearGradient
          colors={veil as [string, string, string]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Passing>
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flexGrow: 1, overflow: 'hidden' } });
