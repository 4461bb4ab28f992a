import { px2dp, useTheme } from '@korvane/ui-kit';
import { Circle, Svg, type SvgProps } from 'react-native-svg';

const SIZE = px2dp(12);
const RING = px2dp(2);
const RADIUS = px2dp(6);

/**
 * A dot that marks unread content. It stands in the upper left of the area that an icon would take.
 */
export const IndicatorFilled = (props: SvgProps) => {
  const { palette } = useTheme();
  return (
    <Svg width={SIZE} height={SIZE} fill="none" {...props}>
      <Circle
        cx={8}
        cy={8}
        r={RADIUS}
        fill={palette.notificationsIndicatorColor}
        stroke={palette.notificationsIndicatorBackground}
        strokeWidth={RING}
      />
    </Svg>
  );
};
