import { browserStyle } from '@korvane/ui-kit';
import { ScrollView } from 'react-native';
import type { SidewaysScrollProps } from './sideways-scroll-props';

/** A horizontal scroll view inside pages that can be swiped. While locked, swipes turn the page. */
export const SidewaysScroll = ({ isLocked, ...props }: SidewaysScrollProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={!isLocked && KEEPING_SWIPES}
    {...props}
  />
);

const KEEPING_SWIPES = browserStyle({ overscrollBehaviorX: 'contain' });
