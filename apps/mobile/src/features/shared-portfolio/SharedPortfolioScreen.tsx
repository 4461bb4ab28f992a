import { DashboardFields, setSharedDashboard, useDashboard } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { NotFoundScreen } from '../../components/NotFoundScreen';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { HeaderRight } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { Page } from '../../ui-kit/Page';
import { Portfolio } from '../portfolio/page/Portfolio';
import { SharedPortfolioHeader } from './SharedPortfolioHeader';
import { SharedPortfolioSkeleton } from './SharedPortfolioSkeleton';
import { useRenewedSharedPortfolio } from './use-renewed-shared-portfolio';
import { ViewsCount } from './ViewsCount';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.SHARED]: Props;
  }
}

type Props = { code: string };

/** Somebody's portfolio, for whoever has its code. */
const SharedPortfolio = ({ code }: Props) => {
  const dispatch = useDispatch();
  const [visited, setVisited] = useState<string>();
  // Before anything loads: what an earlier visit left may belong to other days, or to nobody now.
  useLayoutEffect(() => {
    dispatch(setSharedDashboard(code));
    setVisited(code);
  }, [code, dispatch]);

  return (
    <Page hasNavigation>
      <HeaderRight>
        <ViewsCount key={code} uuid={code} />
      </HeaderRight>
      {visited === code && <Visit code={code} key={code} />}
    </Page>
  );
};

const Visit = ({ code }: Props) => {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const isCovered = useDashboard(code, DashboardFields.IS_COVERED);
  const reload = useRenewedSharedPortfolio(code);
  const isGone = useIsGone(code);
  useRetryWhenOnline(reload, isGone);

  if (isGone) {
    return (
      <NotFoundScreen title={t('not_found:title', { type: t('shared:portfolio') })}>
        <Button onPress={reload} size="hero">
          {t('shared:try_again')}
        </Button>
      </NotFoundScreen>
    );
  }
  return (
    <Portfolio
      header={<SharedPortfolioHeader />}
      SkeletonComponent={SharedPortfolioSkeleton}
      shared
      // Live prices would tell what is hidden.
      subscribe={isFocused && !isCovered}
      uuid={code}
    />
  );
};

/** Whether it could be seen before and can't any more, for another reason than the network. */
const useIsGone = (code: string) => {
  const isLoaded = useDashboard(code, DashboardFields.LOADED);
  const isFailed = useDashboard(code, DashboardFields.FAILED);
  const isOnline = useIsOnline();
  const [wasOnline, setWasOnline] = useState(isOnline);
  if (!isFailed && wasOnline !== isOnline) setWasOnline(isOnline);
  return isLoaded && isFailed && wasOnline;
};

export const SharedPortfolioScreen = makeScreen(SharedPortfolio, { safeAreaProps: { skip: true } });
