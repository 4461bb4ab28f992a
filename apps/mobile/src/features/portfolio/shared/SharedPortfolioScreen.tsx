import { useRetryWhenOnline } from '@korvane/platform';
import {
  DashboardFields,
  isSharedDashboard,
  setSharedDashboard,
  useDashboard,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { NotFoundScreen } from '../../../components/NotFoundScreen';
import { Page } from '../../../controls/Page';
import { useIsOnline } from '../../../hooks/use-is-online';
import { HeaderRight } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { Portfolio } from '../page/Portfolio';
import { SharedPortfolioHeader } from './SharedPortfolioHeader';
import { SharedPortfolioSkeleton } from './SharedPortfolioSkeleton';
import { useRenewedSharedPortfolio } from './use-renewed-shared-portfolio';
import { ViewsCount } from './ViewsCount';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.SHARED]: Props;
  }
}

type Props = { code: string };

/** Shows a shared portfolio by its code. */
const SharedPortfolio = ({ code }: Props) =>
  // A link can contain the UUID of the user's own portfolio, which others can't open, or be
  // incomplete.
  isSharedDashboard(code) ? (
    <CodedPortfolio code={code} />
  ) : (
    <Page hasNavigation>
      <NotFound />
    </Page>
  );

/** How many screens show each portfolio, because several tabs can show the same one. */
const visits = new Map<string, number>();

const CodedPortfolio = ({ code }: Props) => {
  const dispatch = useDispatch();
  const [visited, setVisited] = useState<string>();
  // Runs before the portfolio is loaded, because the data of an earlier visit may be outdated.
  useLayoutEffect(() => {
    dispatch(setSharedDashboard(code));
    setVisited(code);
    visits.set(code, (visits.get(code) ?? 0) + 1);
    return () => {
      const others = (visits.get(code) ?? 0) - 1;
      if (others > 0) {
        visits.set(code, others);
        return;
      }
      visits.delete(code);
      // Otherwise its contents would stay in memory.
      dispatch(setSharedDashboard(code));
    };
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
  const reload = useRenewedSharedPortfolio(code);
  const isGone = useDashboard(code, DashboardFields.GONE);
  const isLost = useIsLost(code);
  useRetryWhenOnline(reload, isLost);

  if (isGone) return <NotFound />;
  if (isLost) {
    return (
      <NotFound>
        <Button onPress={reload} size="hero">
          {t('shared:try_again')}
        </Button>
      </NotFound>
    );
  }
  return (
    <Portfolio
      header={<SharedPortfolioHeader />}
      SkeletonComponent={SharedPortfolioSkeleton}
      shared
      subscribe={isFocused}
      uuid={code}
    />
  );
};

const NotFound = ({ children }: { children?: ReactNode }) => {
  const { t } = useTranslation();
  const title = t('not_found:title', { type: t('shared:portfolio') });
  return <NotFoundScreen title={title}>{children}</NotFoundScreen>;
};

/**
 * Returns whether a portfolio that was loaded before can't be loaded now, although the device is
 * online.
 */
const useIsLost = (code: string) => {
  const isLoaded = useDashboard(code, DashboardFields.LOADED);
  const isFailed = useDashboard(code, DashboardFields.FAILED);
  const isOnline = useIsOnline();
  const [wasOnline, setWasOnline] = useState(isOnline);
  if (!isFailed && wasOnline !== isOnline) setWasOnline(isOnline);
  return isLoaded && isFailed && wasOnline;
};

export const SharedPortfolioScreen = makeScreen(SharedPortfolio, { safeAreaProps: { skip: true } });
