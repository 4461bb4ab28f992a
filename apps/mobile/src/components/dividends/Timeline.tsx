import { px2dp, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Line, Svg } from 'react-native-svg';

type Props = { isAnnounced: boolean; isLast: boolean };

/** The dot of a row and the line to the next one. Dashed for future months. */
export const Timeline = ({ isAnnounced, isLast }: Props) => {
  const { palette } = useTheme();
  const color = isAnnounced ? palette.dashedDividendsLine : palette.linkActive;
  return (
    <View
      aria-hidden
      style={[styles.dot, { borderColor: color }, !isAnnounced && { backgroundColor: color }]}
    >
      {!isLast && (
        <Svg height={px2dp(40)} style={styles.line} width={px2dp(2)}>
          <Line
            stroke={color}
            strokeDasharray={isAnnounced ? px2dp(7) : undefined}
            strokeWidth={px2dp(2)}
            x1={px2dp(1)}
            x2={px2dp(1)}
            y1={0}
            y2="100%"
          />
        </Svg>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  dot: { width: 8, height: 8, marginRight: 18, borderWidth: 2, borderRadius: 4 },
  // From this dot to the next one; a row is 52 high.
  line: { position: 'absolute', top: 8, left: 1 },
});
