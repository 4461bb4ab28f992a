/*
 * Takes the height of the dot from the drawn lines themselves: their SVG paths are read back into
 * positions, and the animated style interpolates between these on the UI thread. The dot thus
 * stays on the line as `x` moves, without a render.
 */
import { browserStyle, px2dp, useTheme } from '@korvane/ui-kit';
import Animated, {
  type DerivedValue,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useTimeseriesChartContext } from '../TimeseriesChartContext';

const SIZE = px2dp(10);

/** Lets a browser move the element without repainting the chart below. Phones always do. */
export const ABOVE = browserStyle({ willChange: 'transform' });

/** A dot that moves along the chart's line. Charts with several lines have none. */
export const Dot = ({ x }: { x: DerivedValue<number> }) => {
  const { palette } = useTheme();
  const { color, livePointLine, timeseriesLine } = useTimeseriesChartContext();
  // `M0,5L50,5` becomes the places 0,5 and 50,5. The live line comes second, so that places go
  // from left to right.
  const places = [timeseriesLine, livePointLine].flatMap(
    (line) => line?.slice(1).split('L').map(readPlace) ?? [],
  );
  const across = places.map(([place]) => place);
  const down = places.map(([, place]) => place);

  const style = useAnimatedStyle(() => {
    // Interpolation needs two places; a single one gives its own height. Beyond the ends the
    // height stays that of the nearest end.
    const y = across.length > 1 ? interpolate(x.get(), across, down, Extrapolation.CLAMP) : down[0];
    return { transform: [{ translateX: x.get() - SIZE / 2 }, { translateY: (y ?? 0) - SIZE / 2 }] };
  });
  // Must come after the hooks, which have to run in each render.
  if (places.length === 0) return null;
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          width: SIZE,
          height: SIZE,
          borderRadius: SIZE / 2,
          borderWidth: 2,
          borderColor: palette.backgroundBody,
          backgroundColor: color,
        },
        ABOVE,
        style,
      ]}
    />
  );
};

const readPlace = (text: string) => text.split(',').map(Number) as [x: number, y: number];
