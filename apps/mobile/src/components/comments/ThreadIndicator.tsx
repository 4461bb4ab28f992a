import { createDynamicStyles } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { NESTED_AVATAR_SIZE, THREAD_INDICATOR_HEIGHT, THREAD_INDICATOR_SIZE } from './sizes';

type Props = {
  /** The length of the line, as reported by `onLayout`. */
  height?: number;
  /** Whether no answer follows. */
  isLast?: boolean;
  /** Draws a straight line instead of the hook that leads to an answer. */
  disableRound?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The line that connects the comments of a thread. */
export const ThreadIndicator = ({
  height = 0,
  isLast = false,
  disableRound = false,
  style,
  children,
}: Props) => {
  const styles = useStyles();
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.frame, disableRound ? styles.straight : styles.hook, style]}
    >
      {!disableRound && <View style={[styles.cap, styles.end]} />}
      <View style={[styles.cap, styles.start]} />
      <View style={[styles.bar, styles.continuation, { height: isLast ? 0 : height }]} />
      {!disableRound && <View style={[styles.bar, styles.joint]} />}
      {children}
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  frame: {
    position: 'absolute',
    top: -THREAD_INDICATOR_HEIGHT + THREAD_INDICATOR_SIZE + NESTED_AVATAR_SIZE / 2,
    width: 20,
    height: THREAD_INDICATOR_HEIGHT,
    // Slightly wider than the bars, to avoid a visible gap between them.
    borderLeftWidth: THREAD_INDICATOR_SIZE + 0.1,
    borderColor: palette.commentMessageBackground,
  },
  hook: { borderBottomWidth: THREAD_INDICATOR_SIZE + 0.1, borderBottomLeftRadius: 10 },
  straight: {},
  cap: {
    position: 'absolute',
    width: THREAD_INDICATOR_SIZE,
    height: THREAD_INDICATOR_SIZE,
    backgroundColor: palette.commentMessageBackground,
  },
  end: { right: -1, bottom: -2.9, borderTopRightRadius: 6, borderBottomRightRadius: 6 },
  start: {
    top: -1,
    left: -THREAD_INDICATOR_SIZE,
    borderTopLeftRadius: 2 * THREAD_INDICATOR_SIZE,
    borderTopRightRadius: 2 * THREAD_INDICATOR_SIZE,
  },
  bar: {
    position: 'absolute',
    left: -THREAD_INDICATOR_SIZE,
    width: THREAD_INDICATOR_SIZE,
    backgroundColor: palette.commentMessageBackground,
  },
  continuation: { top: 20 },
  joint: { top: -5, height: 20 },
}));
