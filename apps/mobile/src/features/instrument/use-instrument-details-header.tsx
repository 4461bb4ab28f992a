import type { InstrumentDetails } from '@korvane/instruments';
import { px2dp } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Header } from '../../navigation/headers';
import { HeaderRight } from './header/HeaderRight';
import { InstrumentHeader } from './InstrumentHeader';
import { SecurityPerformanceHeader } from './SecurityPerformanceHeader';

/** The scroll position at which the page's own title is out of view. */
const HEADER_CENTER_TOGGLE_SCROLL_HEIGHT = px2dp(50);

/** Shows the name and price in the header after they were scrolled out of view. */
export const useInstrumentDetailsHeader = (
  symbol: string,
  details: InstrumentDetails | Nullish,
) => {
  const [scrollTrans, setScrollTrans] = useState<SharedValue<number>>();
  const [isTitleShown, setIsTitleShown] = useState(false);

  useAnimatedReaction(
    () => (scrollTrans?.get() ?? 0) > HEADER_CENTER_TOGGLE_SCROLL_HEIGHT,
    (isPast, wasPast) => {
      if (isPast !== wasPast) scheduleOnRN(setIsTitleShown, isPast);
    },
    [scrollTrans],
  );

  const header = (
    <Header>
      <InstrumentHeader
        center={details && isTitleShown && <SecurityPerformanceHeader instrument={details} />}
        right={<HeaderRight symbol={symbol} />}
      />
    </Header>
  );
  return { header, makeScrollTrans: setScrollTrans };
};
