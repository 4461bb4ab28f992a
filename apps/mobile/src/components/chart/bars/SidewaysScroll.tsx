import { ScrollView, type ViewStyle } from 'react-native';
import type { SidewaysScrollProps } from './sideways-scroll-props';

/** What scrolls sideways also within pages that do. With nothing to scroll, a swipe is theirs. */
export const SidewaysScroll = ({ isLocked, ...props }: SidewaysScrollProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={!isLocked && KEEPING_SWIPES}
    {...props}
  />
);

const KEEPING_SWIPES = { overscrollBehaviorX: 'contain' } as ViewStyle;
