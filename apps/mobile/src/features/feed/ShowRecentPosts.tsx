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
  /** The number of new posts. */
  count: number;
  onExpand: () => void;
  /** Vertical positions while hidden and while shown, on the design screen. */
  offsetFrom?: number;
  offsetTo?: number;
};

/** A button that slides in above a list when there are new posts. The list itself doesn't move. */
export const ShowRecentPosts = ({ count, onExpand, offsetFrom = -100, offsetTo = 10 }: Props) => {
  const { t } = useTranslation();
  const isStill = useReducedMotion();
  const offset = useSharedValue(px2dp(offsetFrom));
  const isShown = count > 0;
  // Keeps the last count while the button slides out.
  const [lastCount, setLastCount] = useState(count);
  if (isShown && count !== lastCount) setLastCount(count);

  const slide = (to: number) => offset.set(isStill ? px2dp(to) : withSpring(px2dp(to)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the count changes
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
