import {
  getBaseDashboard,
  useHasPositions,
  useInvalidPositionsCount,
  useUpToDateDashboard,
} from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ActionsRow } from '../../../components/ActionsRow';
import { Alert } from '../../../components/Alert';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { ErrorFallback } from '../../../navigation/ErrorFallback';
import type { AppStore } from '../../../store';
import { useCurrency } from '../../../store/selectors/settings';
import { VirtualizedScrollView } from '../../../ui-kit/VirtualizedScrollView';
import { TransactionsOverview } from '../../transactions/list/TransactionsOverview';
import { PortfolioPositions } from '../positions/PortfolioPositions';
import { PortfolioSoldPositions } from '../sold/PortfolioSoldPositions';
import { useDashboardSubscription } from '../use-dashboard-subscription';
import { useDashboardViewTracker } from '../use-dashboard-view-tracker';
import { PortfolioTimeseries } from '../value/PortfolioTimeseries';
import { DeferredRender } from './DeferredRender';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { usePortfolioActions } from './use-portfolio-actions';
import { PortfolioState } from './use-portfolio-state';
import { useScrollPortfolioToTop } from './use-scroll-portfolio-to-top';

export type PortfolioProps = {
  uuid: string;
  /** It is the page shown. */
  active?: boolean;
  /** Whether it follows the market. */
  subscribe: boolean;
};

type Props = Required<PortfolioProps> & { portfolioState: PortfolioState; refetch: () => void };

/** Loads a portfolio and shows what is known of it. */
export const PortfolioContent = ({ uuid, active, subscribe, portfolioState, refetch }: Props) => {
  const dispatch = useDispatch<AppStore['dispatch']>();
  const currency = useCurrency();
  const actions = usePortfolioActions(uuid);
  const list = useScrollPortfolioToTop(active);
  const hasPositions = useHasPositions(uuid);
  const invalidCount = useInvalidPositionsCount(uuid);

  useDashboardSubscription(uuid, subscribe);
  useDashboardViewTracker(uuid, active);
  // biome-ignore lint/correctness/useExhaustiveDependencies: all amounts are in this currency.
  useEffect(() => {
    dispatch(getBaseDashboard({ uuid }));
  }, [dispatch, uuid, currency]);
  useUpToDateDashboard(uuid, active);

  if (portfolioState === PortfolioState.ERROR) return <ErrorFallback onReload={refetch} />;
  if (portfolioState === PortfolioState.INITIAL_LOADING) return <PortfolioSkeleton />;
  return (
    <PortfolioContextProviderMobile uuid={uuid}>
      <VirtualizedScrollView pageRef={list}>
        {invalidCount > 0 && (
          <Alert
            localeProps={{
              i18nKey: 'invalid_portfolio',
              ns: 'validations',
              values: { count: invalidCount },
            }}
            style={styles.section}
            type="warning"
          />
        )}
        <PortfolioTimeseries active={active} style={styles.section} />
        <ActionsRow actions={actions} style={styles.section} />
        {hasPositions && <PortfolioPositions style={styles.section} />}
        <DeferredRender>
          <PortfolioSoldPositions style={styles.section} />
          <TransactionsOverview style={styles.section} />
        </DeferredRender>
        <View style={styles.end} />
      </VirtualizedScrollView>
    </PortfolioContextProviderMobile>
  );
};

const styles = RStyleSheet.create({
  section: { marginTop: 16, marginHorizontal: 16 },
  end: { height: 16 },
});
