/*
 * Keeps the shape an animation starts from and the one it ends at in a shared value, and computes
 * the drawn path from both on each change of the progress.
 */
import { type Nullish, useDynamicEffect } from '@korvane/utils';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
} from 'react-native-reanimated';
import { type PathProps, Path as SvgPath } from 'react-native-svg';
import { interpolatePath } from './interpolate-path';

const AnimatedPath = Animated.createAnimatedComponent(SvgPath);

type Props = Omit<PathProps, 'd'> & {
  path: string | Nullish;
  transition: SharedValue<number>;
  isAnimationEnabled: boolean;
};

/** A path that is animated to the next one, also if it is replaced during an animation. */
export const Path = ({ path, transition, isAnimationEnabled, ...stroke }: Props) => {
  const line = path ?? '';
  // An empty `from` makes `interpolatePath` return the target, so the first line appears complete.
  const shapes = useSharedValue({ from: '', to: line });

  useDynamicEffect(() => {
    shapes.modify(({ from, to }) => {
      'worklet';
      // Replaced at progress 0.4, a line continues from the shape 40% of the way, without a jump.
      const drawn = interpolatePath(from, to, transition.get());
      return { from: isAnimationEnabled ? drawn : '', to: line };
    });
  }, [line]);

  const animatedProps = useAnimatedProps(() => {
    const { from, to } = shapes.get();
    return { d: interpolatePath(from, to, transition.get()) };
  });
  return <AnimatedPath fill="none" {...stroke} animatedProps={animatedProps} />;
};
