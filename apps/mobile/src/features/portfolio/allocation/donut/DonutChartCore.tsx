import { IS_ANDROID } from '@korvane/platform';
import { useTheme } from '@korvane/ui-kit';
import { CHART_UNIT_COLORS } from '@korvane/ui-kit/constants';
import type { ComponentProps } from 'react';
import { Easing } from 'react-native-reanimated';
import { Path as StillPath, Svg } from 'react-native-svg';
import { Path } from '../../../../components/chart/drawing/Path';
import { useChartTransition } from '../../../../components/chart/drawing/use-chart-transition';
import { getSlices } from './geometry';
import type { ChartSector } from './slices';

const TIMING = { duration: 300, easing: Easing.out(Easing.cubic) };
/** With more slices than this, the gaps between them would hide the thin ones. */
const MOST_APART = 60;
/** More slices than this can't be animated smoothly. */
const MOST_MOVING = IS_ANDROID ? 15 : MOST_APART;

export type DonutChartCoreProps = {
  width: number;
  height: number;
  half?: boolean;
  data: readonly ChartSector[];
  /** The colors of the slices. */
  colorScale?: readonly string[];
};

/** Draws the ring, or its upper half. */
export const DonutChartCore = ({
  width,
  height,
  half = false,
  data,
  colorScale = CHART_UNIT_COLORS,
}: DonutChartCoreProps) => {
  const slices = getSlices(
    data.map(({ y }) => y),
    width,
    half,
  );
  return <Ring colorScale={colorScale} height={height} slices={slices} width={width} />;
};

type RingProps = Required<Pick<DonutChartCoreProps, 'colorScale' | 'height' | 'width'>> & {
  slices: readonly string[];
};

/** A component of its own, so that React renders it only if the slices change. */
const Ring = ({ width, height, slices, colorScale }: RingProps) => {
  const { palette } = useTheme();
  const isMoving = slices.length <= MOST_MOVING;
  const transition = useChartTransition({
    animatable: isMoving,
    line: slices.join(),
    timing: TIMING,
  });
  return (
    <Svg height={height} viewBox={`0 0 ${width} ${height}`} width={width}>
      {slices.map((slice, index) => (
        <Slice
          {...transition}
          fill={colorScale[index % colorScale.length]}
          isMoving={isMoving}
          // biome-ignore lint/suspicious/noArrayIndexKey: slices are animated by their index.
          key={index}
          path={slice}
          stroke={palette.backgroundBody}
          strokeWidth={slices.length > 1 && slices.length <= MOST_APART ? 1 : 0}
        />
      ))}
    </Svg>
  );
};

type SliceProps = ComponentProps<typeof Path> & { isMoving: boolean };

const Slice = ({ isMoving, path, transition, isAnimationEnabled, ...look }: SliceProps) =>
  isMoving ? (
    <Path {...look} isAnimationEnabled={isAnimationEnabled} path={path} transition={transition} />
  ) : (
    <StillPath {...look} d={path ?? ''} />
  );
