import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Skeleton } from '../../controls/Skeleton';

const LINE =
  'M0 156C22 150 30 128 52 131S84 158 106 148S136 104 160 102S192 126 214 118S246 74 268 76S300 98 322 88S352 52 375 50';

/** Placeholder of a chart that is loading. */
export const ChartSkeleton = () => (
  <View style={StyleSheet.absoluteFill}>
    <Skeleton>
      {({ color }) => (
        <Svg
          height="100%"
          preserveAspectRatio="none"
          style={StyleSheet.absoluteFill}
          viewBox="0 0 375 240"
          width="100%"
        >
          <Path
            d={LINE}
            fill="none"
            stroke={color}
            strokeWidth={3}
            vectorEffect="non-scaling-stroke"
          />
        </Svg>
      )}
    </Skeleton>
  </View>
);
