import { useIsLoggedIn } from '@korvane/auth';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { dashboardAdService } from '../../../components/ads/banner/ad-services';
import { Banner } from '../../../components/ads/banner/Banner';
import { useDashboardTransitionFlow } from '../../../components/ads/banner/transition-flows';
import { useAdQuery } from '../../../components/ads/banner/use-ad-query';

type Props = {
  /** Whether the portfolio's page is the selected one. */
  active: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The advertisement on a portfolio's page, shown to signed-in members only. */
export const DashboardBanner = memo((props: Props) =>
  useIsLoggedIn() ? <MemberBanner {...props} /> : null,
);

const EVERYWHERE = {};

const MemberBanner = ({ active, style }: Props) => {
  const query = useAdQuery(dashboardAdService, EVERYWHERE);
  const isActive = useDashboardTransitionFlow({ onTransition: query.onTransition, active });
  return (
    <Banner
      active={isActive}
      adService={dashboardAdService}
      place={EVERYWHERE}
      query={query}
      style={style}
    />
  );
};
