import { ScrollView } from 'react-native-gesture-handler';
import type { SidewaysScrollProps } from './sideways-scroll-props';

/**
 * Android lets the outermost of several rows scroll. This one is asked before them, and keeps a
 * touch that it has taken.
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
