import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Fill } from './Fill';
import { getInitialPercent, getPercent } from './percent';
import { type ProgressBarColor, useProgressBarFilledStyles, useProgressBarStyles } from './styles';

type Props = {
  percent: number;
  /**
   * What the bar measures. Screen readers ignore a bar without a label, because a text beside it
   * says the same.
   */
  label?: string;
  color?: ProgressBarColor;
  /** Hides the background, so that only the fill is visible. */
  transparent?: boolean;
  /** How long the fill moves from one value to the next, in milliseconds. */
  duration?: number;
  /** Moves at the same speed all the time. */
  isSteady?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Animates the first value as well: from 0 %, or from 100 % with `reverse`. */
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
