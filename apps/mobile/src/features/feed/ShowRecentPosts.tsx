import { useTranslation } from '@korvane/translations';
import { Button, px2dp, RStyleSheet } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

type Props = {
  /** How many posts are waiting. */
  count: number;
  onExpand: () => void;
  /** Where it waits out of sight, and where it is seen, on the design screen. */
  offsetFrom?: number;
  offsetTo?: number;
};

/** Slides in over a list when there are newer posts, so that nobody loses the place where they read. */
export const ShowRecentPosts = ({ count, onExpand, offsetFrom = -100, offsetTo = 10 }: Props) => {
  const { t } = useTranslation();
  const isStill = useReducedMotion();
  const offset = useSharedValue(px2dp(offsetFrom));
  const isShown = count > 0;
  // While it leaves, it goes on saying what it said.
  const [lastCount, setLastCount] = useState(count);
  if (isShown && count !== lastCount) setLastCount(count);

  const slide = (to: number) => offset.set(isStill ? px2dp(to) : withSpring(px2dp(to)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another count moves it
  useEffect(() => slide(isShown ? offsetTo : offsetFrom), [count]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View aria-live="polite" pointerEvents="box-none" style={[styles.place, place]}>
      {lastCount > 0 && (
        <Button
          activeOpacity={1}
          aria-hidden={!isShown}
          disabled={!isShown}
          onPress={onExpand}
          size="large"
        >
          {t('activities:show_more_posts', { count: lastCount })}
        </Button>
      )}
    </Animated.View>
  );
};

const styles = RStyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    width: '100%',
    zIndex: 1000,
    paddingHorizontal: 16,
  },
});
