import { ScrollView } from 'react-native-gesture-handler';
import type { SidewaysScrollProps } from './sideways-scroll-props';

/**
 * On Android, a scroll view around this one would take its horizontal swipes.
 * `disallowInterruption` prevents that.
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
