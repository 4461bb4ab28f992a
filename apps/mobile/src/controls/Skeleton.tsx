import { useTheme } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Passing } from './Passing';

type Props = {
  /** Draws the shapes of the content that is still loading. */
  children: (look: { color: string }) => ReactNode;
  /** Milliseconds between two shimmers; 0 for none. */
  speed?: number;
};

/** A placeholder for content that is still loading, for the page's own background. */
export const Skeleton = ({ children, speed = 1200 }: Props) => {
  const { palette } = useTheme();
  // The shimmer has the colour of the page, so it is only visible over the shapes.
  const shimmer = [0, 0.6, 0].map((alpha) => applyAlpha(palette.backgroundBody, alpha));
  return (
    <View aria-hidden style={styles.frame}>
      {children({ color: palette.skeletonBg })}
      <Passing speed={speed}>
        <LinearGradient
          colors={shimmer as [string, string, string]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Passing>
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flexGrow: 1, overflow: 'hidden' } });
