/*
 * Draws two SVG circles of the same size on top of each other: the full ring below and the
 * completed arc above. The arc is one dash as long as the ring, and the caller animates its offset
 * to show more or less of it. The caller must compute that offset with getCircumference from the
 * same radius, or the arc won't match the ring.
 */
import { px2dp } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { Circle, G, Svg } from 'react-native-svg';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export type RingLook = {
  /** Before scaling. */
  radius: number;
  activeStrokeColor: string;
  activeStrokeWidth: number;
  inActiveStrokeColor: string;
  inActiveStrokeWidth: number;
  inActiveStrokeOpacity: number;
  circleBackgroundColor: string;
  strokeLinecap: 'butt' | 'round' | 'square';
};

type Props = Pick<RingLook, 'radius'> &
  Partial<RingLook> & {
    animatedCircleProps: ComponentProps<typeof AnimatedCircle>['animatedProps'];
  };

/**
 * In units of the view box, before scaling, like the radius.
 */
export const getCircumference = (radius: number) => 2 * Math.PI * radius;

/** A ring, and the arc that covers the completed part of it. */
export const ProgressCircle = ({
  radius,
  activeStrokeColor = CoreColor.LUNAR_GREEN,
  activeStrokeWidth = 10,
  inActiveStrokeColor = CoreColor.BLACK,
  inActiveStrokeWidth = 10,
  inActiveStrokeOpacity = 1,
  circleBackgroundColor = CoreColor.TRANSPARENT,
  strokeLinecap = 'round',
  animatedCircleProps,
}: Props) => {
  const side = px2dp(radius * 2);
  // Half of a stroke lies outside the radius, so the view box needs a margin. Radius 27 with
  // strokes of 2 gives a middle of 29 and a view box of 58, which is fitted into a side of 54
  // before scaling.
  const middle = radius + Math.max(activeStrokeWidth, inActiveStrokeWidth);
  // Shared by both circles, so that the arc covers the ring exactly. SVG starts a circle at the
  // right, and the group's rotation by 270 degrees moves that point to the top.
  const ring = { cx: middle, cy: middle, r: radius };
  return (
    <Svg height={side} viewBox={`0 0 ${middle * 2} ${middle * 2}`} width={side}>
      <G transform={`rotate(270 ${middle} ${middle})`}>
        <Circle
          {...ring}
          fill={circleBackgroundColor}
          stroke={inActiveStrokeColor}
          strokeOpacity={inActiveStrokeOpacity}
          strokeWidth={inActiveStrokeWidth}
        />
        <AnimatedCircle
          {...ring}
          animatedProps={animatedCircleProps}
          fill="none"
          stroke={activeStrokeColor}
          strokeDasharray={getCircumference(radius)}
          strokeLinecap={strokeLinecap}
          strokeWidth={activeStrokeWidth}
        />
      </G>
    </Svg>
  );
};
