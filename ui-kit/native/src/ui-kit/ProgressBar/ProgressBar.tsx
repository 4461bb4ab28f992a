import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Fill } from './Fill';
import { getInitialPercent, getPercent } from './percent';
import { type ProgressBarColor, useProgressBarFilledStyles, useProgressBarStyles } from './styles';

type Props = {
  percent: number;
  /** What it measures. Screen readers pass over a bar without it: a text beside it says the same. */
  label?: string;
  color?: ProgressBarColor;
  /** Only the fill is seen. */
  transparent?: boolean;
  /** Milliseconds that the fill takes from one value to the next. */
  duration?: number;
  /** At the same speed all the way. */
  isSteady?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The bar fills up to its first value, or empties down to it with `reverse`. */
  initial?: boolean;
  reverse?: boolean;
  rounded?: boolean;
};

export const ProgressBar = ({
  percent,
  label,
  color = 'default',
  transparent = false,
  duration = 300,
  isSteady = false,
  style,
  initial = false,
  reverse = false,
  rounded = true,
}: Props) => {
  const styles = useProgressBarStyles();
  const filledStyle = useProgressBarFilledStyles(color);

  return (
    <View
      aria-hidden={!label}
      aria-label={label}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(getPercent(percent))}
      role="progressbar"
      style={[styles.container, rounded && styles.round, transparent && styles.transparent, style]}
    >
      <Fill
        duration={duration}
        isSteady={isSteady}
        percent={getPercent(percent)}
        start={getInitialPercent(percent, initial, reverse)}
        style={[styles.fill, rounded && styles.round, filledStyle]}
      />
    </View>
  );
};
