import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

/** How long a dot stays lit after the last change. */
const REST = 1000;

type Props = { value: number; style?: StyleProp<ViewStyle> };

/** Lights up whenever a live price moves, in the colour of its direction. */
export const PriceDots = ({ value, style }: Props) => {
  const { palette } = useTheme();
  const [{ latest, previous, isLit }, setState] = useState({
    latest: value,
    previous: value,
    isLit: false,
  });
  // A price that becomes known has not moved.
  if (value !== latest) setState({ latest: value, previous: latest, isLit: latest !== 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change begins the time anew.
  useEffect(() => {
    if (!isLit) return;
    const timer = setTimeout(() => setState((state) => ({ ...state, isLit: false })), REST);
    return () => clearTimeout(timer);
  }, [latest, isLit]);

  const isFalling = previous > latest;
  return (
    <Animated.View
      style={[
        styles.dot,
        GLOW,
        {
          backgroundColor: isFalling ? palette.negativePerformance : palette.positivePerformance,
          opacity: isLit ? 1 : 0,
        },
        style,
      ]}
    />
  );
};

const GLOW = { transitionProperty: 'opacity', transitionDuration: 500 } as const;

const styles = RStyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 100 } });
