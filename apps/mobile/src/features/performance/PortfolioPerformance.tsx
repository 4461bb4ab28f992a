import { useDashboardPerformancePreview, usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SectionAction, SectionHeader } from '../../components/SectionHeader';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { PerformanceTotals } from './PerformanceTotals';

const { REALIZED_RETURNS } = TEST_IDS.PORTFOLIO_SCREEN;

/** What the portfolio around it has earned since it began. */
export const PortfolioPerformance = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { uuid } = usePortfolioContext();
  const { hasFailed, initialLoading, performance, refetch } = useDashboardPerformancePreview({
    currency: useCurrency(),
    uuid,
  });
  const { total, ttwror } = performance.alltime.insights;
  return (
    <View style={style} testID={REALIZED_RETURNS.SECTION}>
      <SectionHeader
        title={t('dashboard:performance')}
        titleEnd={
          hasFailed ? (
            <SectionAction onPress={() => refetch()}>{t('shared:try_again')}</SectionAction>
          ) : (
            <SectionAction
              onPress={() => navigate(ROUTE.SHARED_ROUTES.DASHBOARD.PERFORMANCE, { uuid })}
              testID={REALIZED_RETURNS.BUTTON}
            >
              {t('shared:show_more')}
            </SectionAction>
          )
        }
      />
      {hasFailed ? (
        <Typography color="secondary" style={styles.failure}>
          {t('dashboard:performance_failed')}
        </Typography>
      ) : (
        <PerformanceTotals
          loading={initialLoading}
          total={total}
          totalTestID={REALIZED_RETURNS.VALUE}
          ttwror={ttwror}
        />
      )}
    </View>
  );
};

// As high as the figures, so that nothing moves when they come.
const styles = RStyleSheet.create({ failure: { minHeight: 72 } });
