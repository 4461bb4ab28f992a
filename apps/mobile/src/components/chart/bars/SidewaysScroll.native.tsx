import { ScrollView } from 'react-native-gesture-handler';
import type { SidewaysScrollProps } from './sideways-scroll-props';

/**
 * On Android, the outermost of nested scroll views takes a horizontal swipe. This one is asked
 * first and keeps the swipe.
 */
export const SidewaysScroll = ({ isLocked, ...props }: SidewaysScrollProps) => (
  <ScrollView
    disallowInterruption={!isLocked}
    horizontal
    scrollEnabled={!isLocked}
    showsHorizontalScrollIndicator={false}
    {...props}
  />
);
