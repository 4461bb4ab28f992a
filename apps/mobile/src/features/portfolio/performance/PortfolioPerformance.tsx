import { useDashboardPerformancePreview, usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import type { StyleProp, ViewStyle } from 'react-native';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { FailedPreview } from '../FailedPreview';
import { Section, SectionAction } from '../Section';
import { PerformanceTotals } from './PerformanceTotals';

const { REALIZED_RETURNS } = TEST_IDS.PORTFOLIO_SCREEN;

/** Shows the total return of the current portfolio. */
export const PortfolioPerformance = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { uuid } = usePortfolioContext();
  const { hasFailed, initialLoading, performance, refetch } = useDashboardPerformancePreview({
    currency: useCurrency(),
    uuid,
  });
  const section = { style, testID: REALIZED_RETURNS.SECTION };
  const title = t('dashboard:performance');
  if (hasFailed) {
    const text = t('dashboard:performance_failed');
    return <FailedPreview {...section} onRetry={refetch} text={text} title={title} />;
  }
  const { total, ttwror } = performance.alltime.insights;
  return (
    <Section
      {...section}
      title={title}
      titleEnd={
        <SectionAction
          onPress={() => navigate(ROUTE.SHARED_ROUTES.DASHBOARD.PERFORMANCE, { uuid })}
          testID={REALIZED_RETURNS.BUTTON}
        >
          {t('shared:show_more')}
        </SectionAction>
      }
    >
      <PerformanceTotals
        loading={initialLoading}
        total={total}
        totalTestID={REALIZED_RETURNS.VALUE}
        ttwror={ttwror}
      />
    </Section>
  );
};
