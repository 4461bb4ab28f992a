/*
 * Draws a round box with an optional text, both inside one touchable, so a press on either does
 * the same. No checked state is kept here: a press passes the opposite of `value` to `onChange`,
 * and the mark appears once the parent renders the new `value`. What does live here is `scale`, a
 * shared value that drives the bounce of the box without rendering the component again.
 */
import { px2dp, RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import type { ComponentProps, ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { CheckMark } from './CheckMark';

type Props = Omit<ComponentProps<typeof Touchable>, 'children' | 'onPress' | 'style'> & {
  value?: boolean;
  onChange?: (value: boolean, name?: string) => void;
  name?: string;
  /** In units of the design screen. */
  size?: number;
  /** Shown beside the box. */
  text?: string;
  /** How much the box shrinks when pressed, and how fast it stops bouncing. */
  bounceEffect?: number;
  bounceFriction?: number;
  classes?: {
    container?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
    icon?: StyleProp<TextStyle>;
  };
  ImageComponent?: ComponentType<{ style?: StyleProp<TextStyle> }>;
  /** The style of the box. */
  iconStyle?: StyleProp<ViewStyle>;
};

/** A controlled checkbox: a press only calls `onChange`, and `value` says what is shown. */
export const Checkbox = ({
  value = false,
  onChange,
  name,
  size = 24,
  text,
  disabled = false,
  bounceEffect = 1,
  bounceFriction = 12,
  classes,
  ImageComponent = CheckMark,
  iconStyle,
  ...props
}: Props) => {
  const { palette } = useTheme();
  const scale = useSharedValue(1);
  const isStill = useReducedMotion();
  const bouncing = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // The border of an enabled box. It comes after `iconStyle` in the style list, so a caller can
  // change the size and fill of the box but not its border colour.
  const border = value ? palette.checkboxCheckedBg : palette.checkboxBorderBg;

  const press = () => {
    // `bounceEffect` counts in tenths of the size: the default of 1 shrinks the box to 1 - 1 / 10
    // = 0.9 within 60 ms, and 0 leaves it at 1.
    const pressed = withTiming(1 - bounceEffect / 10, { duration: 60 });
    // With reduced motion the box keeps its size, but the press is still reported below.
    if (!isStill) scale.set(withSequence(pressed, withSpring(1, { damping: bounceFriction })));
    onChange?.(!value, name);
  };

  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: value, disabled }}
      {...props}
      disabled={disabled}
      onPress={press}
      style={[styles.row, classes?.container]}
    >
      <Animated.View
        style={[
          styles.box,
          { width: px2dp(size), height: px2dp(size), borderRadius: px2dp(size / 2) },
          { backgroundColor: value ? palette.checkboxCheckedBg : CoreColor.TRANSPARENT },
          iconStyle,
          { borderColor: disabled ? palette.checkboxBorderDisabledBg : border },
          bouncing,
        ]}
      >
        {value && <ImageComponent style={classes?.icon} />}
      </Animated.View>
      {Boolean(text) && (
        <Typography size="medium" style={[styles.text, classes?.text]}>
          {text}
        </Typography>
      )}
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  text: { flexShrink: 1, marginLeft: 12 },
});
