/*
 * Draws a rounded track with a filled part whose width is `value` per cent of it. A new value
 * animates if `innerStyle` names `width` in its `transitionProperty`.
 */
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { MovingView } from './MovingView';

type Props = {
  /** In per cent, limited to 0 to 100. */
  value: number;
  color?: ColorValue;
  /**
   * Applied after `style`, so a background colour in `style` has no effect.
   */
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** May be animated. */
  innerStyle?: ComponentProps<typeof MovingView>['style'];
};

export const PercentageBar = ({ value, color, backgroundColor, style, innerStyle }: Props) => {
  const { palette } = useTheme();
  // 130 becomes 100 and -5 becomes 0. `NaN`, as from 0 / 0, passes both limits and ends as 0
  // through `||`.
  const width = Math.min(Math.max(value, 0), 100) || 0;
  return (
    <View
      style={[styles.track, style, { backgroundColor: backgroundColor ?? palette.progressBar }]}
    >
      <MovingView
        style={[
          styles.fill,
          innerStyle,
          { width: `${width}%`, backgroundColor: color ?? palette.progressBackgroundDefault },
        ]}
      />
    </View>
  );
};

const styles = RStyleSheet.create({
  track: { height: 6, overflow: 'hidden', borderRadius: 100 },
  fill: { height: '100%', borderRadius: 100 },
});
