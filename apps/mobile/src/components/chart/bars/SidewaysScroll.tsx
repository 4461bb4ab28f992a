import { browserStyle } from '@korvane/ui-kit';
import { ScrollView } from 'react-native';
import { SHOW_FOCUSED } from '../../../controls/show-focused';
import type { SidewaysScrollProps } from './sideways-scroll-props';

/** A horizontal scroll view inside pages that can be swiped. While locked, swipes turn the page. */
export const SidewaysScroll = ({ isLocked, ...props }: SidewaysScrollProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={!isLocked && KEEPING_SWIPES}
    {...SHOW_FOCUSED}
    {...props}
  />
);

const KEEPING_SWIPES = browserStyle({ overscrollBehaviorX: 'contain' });
