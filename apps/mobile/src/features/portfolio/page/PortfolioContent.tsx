import {
  AGGREGATED,
  DashboardFields,
  useDashboard,
  useDashboards,
  useHasPositions,
  useInvalidPositionsCount,
  useLookAgain,
  useSharedCoveredDashboard,
  useUpToDateDashboard,
} from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { useDynamicEffect } from '@korvane/utils';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ActionsRow } from '../../../components/ActionsRow';
import { Alert } from '../../../components/Alert';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { VirtualizedScrollView } from '../../../controls/VirtualizedScrollView';
import { useRefetchWhenReopened } from '../../../hooks/use-refetch-when-reopened';
import { ErrorFallback } from '../../../navigation/ErrorFallback';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import type { AppStore } from '../../../store';
import { useCurrency } from '../../../store/selectors/settings';
import { DashboardRewindBanner } from '../../rewind/banners/DashboardRewindBanner';
import { PortfolioAnalysis } from '../analysis/PortfolioAnalysis';
import { ConnectionPromptFactory } from '../connection/ConnectionPromptFactory';
import { SyncingHint } from '../connection/SyncingHint';
import { PortfolioPositions } from '../positions/PortfolioPositions';
import { beginPortfolio } from '../preparation';
import { useDashboardSubscription } from '../use-dashboard-subscription';
import { useDashboardViewTracker } from '../use-dashboard-view-tracker';
import { PortfolioTimeseries } from '../value/PortfolioTimeseries';
import { DashboardBanner } from './DashboardBanner';
import { DeferredRender } from './DeferredRender';
import { tellPageScroll } from './page-scroll';
import { usePortfolioActions } from './use-portfolio-actions';
import { PortfolioState } from './use-portfolio-state';
import { useScrollPortfolioToTop } from './use-scroll-portfolio-to-top';

const LowerSections = makeLazyComponent(
  async () => (await import('./LowerSections')).LowerSections,
);

export type PortfolioProps = {
  uuid: string;
  /** Whether the portfolio's page is the selected one. */
  active?: boolean;
  /** Whether the page receives live prices. */
  subscribe: boolean;
  /** Whether the portfolio belongs to another user and was opened by its code. */
  shared?: boolean;
  /** Rendered above the value. */
  header?: ReactNode;
  /** Rendered while the portfolio is loaded for the first time. */
  SkeletonComponent?: ComponentType;
};

type Props = Required<PortfolioProps> & { portfolioState: PortfolioState; refetch: () => void };

/** Loads a portfolio and shows its sections. */
export const PortfolioContent = ({
  uuid,
  active,
  subscribe,
  shared,
  header,
  SkeletonComponent,
  portfolioState,
  refetch,
}: Props) => {
  const dispatch = useDispatch<AppStore['dispatch']>();
  const currency = useCurrency();
  const actions = usePortfolioActions(uuid);
  const list = useScrollPortfolioToTop(active);
  const hasPositions = useHasPositions(uuid);
  /** Each transaction belongs to a held or a sold position. */
  const hasTransactions = useDashboard(uuid, DashboardFields.SOLD).total.length > 0 || hasPositions;
  const invalidCount = useInvalidPositionsCount(uuid);
  /** Whether the owner of the shared portfolio hides these amounts. */
  const isHidden = useSharedCoveredDashboard(uuid);

  const isFirst = useDashboards({ fetchPolicy: 'cache-only' })[0][0]?.uuid === uuid;
  const hasRewindBanner = !shared && (uuid === AGGREGATED || isFirst);

  useDashboardSubscription(uuid, subscribe);
  useDashboardViewTracker(uuid, active, shared);
  useEffect(() => {
    dispatch(beginPortfolio(uuid, 'page'));
  }, [dispatch, uuid]);
  // A new currency changes all amounts.
  useDynamicEffect(refetch, [currency]);
  useUpToDateDashboard(uuid, active);
  useRefetchWhenReopened(subscribe, useLookAgain(uuid));

  if (portfolioState === PortfolioState.ERROR) return <ErrorFallback onReload={refetch} />;
  if (portfolioState === PortfolioState.INITIAL_LOADING) return <SkeletonComponent />;
  return (
    <PortfolioContextProviderMobile shared={shared} uuid={uuid}>
      <VirtualizedScrollView
        onContentSizeChange={tellPageScroll}
        onScroll={tellPageScroll}
        pageRef={list}
      >
        {header}
        {!shared && <SyncingHint style={styles.section} />}
        {!shared && <ConnectionPromptFactory screen="dashboard" style={styles.section} />}
        {!shared && invalidCount > 0 && (
          <Alert
            localeProps={{
              i18nKey: 'validations:invalid_portfolio',
              values: { count: invalidCount },
            }}
            style={styles.section}
            type="warning"
          />
        )}
        <PortfolioTimeseries active={active} style={styles.section} />
        {!shared && <ActionsRow actions={actions} style={styles.section} />}
        {!shared && <DashboardBanner active={active} style={styles.section} />}
        {hasRewindBanner && <DashboardRewindBanner style={styles.section} />}
        {hasPositions && <PortfolioPositions style={styles.section} />}
        {hasPositions && !shared && <PortfolioAnalysis style={styles.section} uuid={uuid} />}
        {hasTransactions && (
          <DeferredRender>
            <LowerSections hasEarnings={!isHidden} shared={shared} style={styles.section} />
          </DeferredRender>
        )}
        <View style={styles.end} />
      </VirtualizedScrollView>
    </PortfolioContextProviderMobile>
  );
};

const styles = RStyleSheet.create({
  section: { marginTop: 16, marginHorizontal: 16 },
  end: { height: 16 },
});
