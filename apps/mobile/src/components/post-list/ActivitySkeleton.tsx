import { px2dp, px2dpH, px2dpW } from '@korvane/ui-kit';
import { type ColorValue, Dimensions } from 'react-native';
import { Circle, G, Line, Rect, Svg } from 'react-native-svg';

/** Position and width on the design screen. */
type Bar = readonly [x: number, y: number, width: number];
type Place = readonly [x: number, y: number];

const SCREEN_WIDTH = Dimensions.get('window').width;
const HEIGHT = 498;
/** How much of the top of the drawing is cut off. */
const CUT = 17;

const TEXTS: Bar[] = [
  // The author
  [64, 23, 80],
  [64, 43, 56],
  // The text
  [16, 70, 335],
  [16, 86, 335],
  [16, 102, 208],
  [16, 132, 118],
  [297, 132, 62],
  // The attachment
  [88, 180, 33],
  [88, 200, 152],
  [296, 200, 47],
  [311, 179, 32],
  // The latest comment
  [80, 330, 70],
  [154, 330, 40],
  [80, 350, 212],
  [80, 366, 212],
  [80, 382, 159],
  [80, 426, 118],
];

const PILLS: Bar[] = [
  [66, 256, 40],
  [279, 256, 80],
  [16, 290, 20],
  [153.5, 290, 20],
  [291, 290, 20],
  [44, 290, 40],
  [181.5, 290, 40],
  [319, 290, 40],
  [72, 453, 40],
  [181, 453, 40],
  [232, 453, 40],
];

const REACTIONS: Place[] = [
  [16.5, 256],
  [30, 256],
  [44, 256],
  [131.5, 453.5],
  [145, 453],
  [159, 453],
];
const AVATARS: Place[] = [
  [36, 39],
  [36, 342],
];
const DOTS: Place[] = [
  [121.5, 462],
  [226.5, 462],
];

/** The outline of a post with a comment. */
export const ActivitySkeleton = ({ color }: { color: ColorValue }) => {
  const edge = { fill: color, stroke: color, strokeWidth: px2dp(2) };
  return (
    <Svg aria-hidden height={px2dpH(HEIGHT)} width={SCREEN_WIDTH}>
      <G fill={color} transform={`translate(0 ${-px2dpH(CUT)})`}>
        {AVATARS.map(([x, y]) => (
          <Circle key={y} cx={px2dpW(x)} cy={px2dpH(y)} r={px2dp(20)} />
        ))}
        {TEXTS.map(([x, y, width]) => (
          <Rect key={`${x} ${y}`} {...getBox([x, y, width], 12)} rx={px2dp(6)} />
        ))}
        <Rect
          {...getBox([16.5, 160.5, 342], 71)}
          fill="none"
          rx={px2dp(5.5)}
          stroke={color}
          strokeWidth={px2dp(1)}
        />
        <Rect {...getSquare([32, 176], 40)} />
        <Rect {...getSquare([55, 199], 22)} {...edge} />
        {REACTIONS.map((place) => (
          <Rect key={place.join()} {...getSquare(place, 18)} {...edge} />
        ))}
        {PILLS.map((pill) => (
          <Rect key={pill.join()} {...getBox(pill, 18)} {...edge} rx={px2dp(9)} />
        ))}
        <Line
          stroke={color}
          strokeWidth={px2dp(1)}
          x1={16}
          x2={16 + px2dpW(343)}
          y1={px2dpH(282)}
          y2={px2dpH(282)}
        />
        <Rect {...getBox([72, 322, 287], 124)} opacity={0.3} rx={px2dp(6)} />
        {DOTS.map(([x, y]) => (
          <Circle key={x} cx={px2dpW(x)} cy={px2dpH(y)} r={px2dp(1.5)} />
        ))}
        <Rect height={8} width={SCREEN_WIDTH} x={0} y={px2dpH(490)} />
      </G>
    </Svg>
  );
};

const getBox = ([x, y, width]: Bar, height: number) => ({
  x: px2dpW(x),
  y: px2dpH(y),
  width: px2dpW(width),
  height: px2dpH(height),
});

const getSquare = ([x, y]: Place, size: number) => ({
  x: px2dpW(x),
  y: px2dpH(y),
  width: px2dp(size),
  height: px2dp(size),
  rx: px2dp(size / 2),
});
