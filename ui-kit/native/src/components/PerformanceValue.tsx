/*
 * Shows a figure in a row, with an optional mark before it, and tells gain from loss by the mark,
 * the colour or both. Since neither can be heard, the figure gets a spoken label with a sign when
 * it has none of its own. The visible text is never changed.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { NegativeNoWhitespace } from '../icons/NegativeNoWhitespace';
import { PositiveNoWhitespace } from '../icons/PositiveNoWhitespace';
import { RStyleSheet } from '../styles/style-sheet';
import { useTheme } from '../theme/ThemeProvider';
import { Size } from '../variants';
import { SvgContainer } from './SvgContainer';
import { Typography } from './Typography/Typography';

export const PERFORMANCE_VALUE_SIZES = [Size.SMALL, Size.MEDIUM, Size.LARGE, Size.TINY] as const;

/**
 * Has an entry for hero as well, because the `size` prop takes every `Size`.
 */
const MARK_SIZES: Record<Size, number> = { hero: 10, large: 14, medium: 10, small: 8, tiny: 6 };

type Props = {
  /** The number. If it has no sign, the mark and the colour show whether it is a gain. */
  children: string;
  /**
   * Isn't worked out from the figure: "-2 %" without this prop still gets the mark and the colour
   * of a gain.
   */
  isPositive?: boolean;
  colored?: boolean;
  withIcon?: boolean;
  size?: Size;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Shows a gain or a loss. */
export const PerformanceValue = ({
  children,
  isPositive = true,
  colored = true,
  withIcon = true,
  size = 'medium',
  style,
  testID,
}: Props) => {
  const { palette } = useTheme();
  const gainOrLoss = isPositive ? palette.positivePerformance : palette.negativePerformance;
  const color = colored ? gainOrLoss : palette.textPrimary;
  // A third of this is the gap to the figure, so a large mark of 14 has about 4.7 beside it.
  const markSize = MARK_SIZES[size];
  // Screen readers read the sign instead of the mark and the colour.
  const needsSign = !/^[-+−]/.test(children) && (withIcon || colored);
  // Is `false` if no sign is needed, and then neither the label nor the role is set.
  const spoken = needsSign && `${isPositive ? '+' : '−'}${children}`;
  return (
    <View style={[styles.performance, style]} testID={testID}>
      {withIcon && (
        <SvgContainer color={color} size={markSize} style={{ marginRight: markSize / 3 }}>
          {isPositive ? <PositiveNoWhitespace /> : <NegativeNoWhitespace />}
        </SvgContainer>
      )}
      <Typography.Numeric
        adjustsFontSizeToFit
        numberOfLines={1}
        size={size}
        style={{ color }}
        {...(spoken && { 'aria-label': spoken, role: 'img' })}
      >
        {children}
      </Typography.Numeric>
    </View>
  );
};

const styles = RStyleSheet.create({
  performance: { flexDirection: 'row', alignItems: 'center' },
});
