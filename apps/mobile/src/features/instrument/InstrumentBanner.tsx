import { useIsLoggedIn } from '@korvane/auth';
import { InstrumentCategoryEnum } from '@korvane/gql';
import { includes } from '@korvane/utils';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type InstrumentPlace, instrumentAdService } from '../../components/ads/banner/ad-services';
import { Banner } from '../../components/ads/banner/Banner';
import { useSimpleTransitionFlow } from '../../components/ads/banner/transition-flows';
import { useAdQuery } from '../../components/ads/banner/use-ad-query';

const { CRYPTO, ETF, STOCK } = InstrumentCategoryEnum;
const ALLOWED_INSTRUMENT_CATEGORIES = [CRYPTO, STOCK, ETF];

type Props = InstrumentPlace & { style?: StyleProp<ViewStyle> };

/**
 * The advertisement on an instrument's page, shown to signed-in members for popular categories
 * only.
 */
export const InstrumentBanner = memo((props: Props) => {
  const isLoggedIn = useIsLoggedIn();
  const isAllowed = includes<string, string>(ALLOWED_INSTRUMENT_CATEGORIES, props.category);
  return isLoggedIn && isAllowed ? <MemberBanner {...props} /> : null;
});

const MemberBanner = ({ category, symbol, style }: Props) => {
  const place = { category, symbol };
  const query = useAdQuery(instrumentAdService, place);
  const isActive = useSimpleTransitionFlow(query);
  return (
    <Banner
      active={isActive}
      adService={instrumentAdService}
      place={place}
      query={query}
      style={style}
    />
  );
};
