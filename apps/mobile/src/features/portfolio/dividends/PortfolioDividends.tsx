import { useDashboardDividendsInsights } from '@korvane/dividends';
import { usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import type { StyleProp, ViewStyle } from 'react-native';
import { DividendsOverview } from '../../../components/dividends/DividendsOverview';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { FailedPreview } from '../FailedPreview';
import { Section, SectionAction } from '../Section';

/** Shows the latest and next dividends of the current portfolio, if there are any. */
export const PortfolioDividends = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { uuid } = usePortfolioContext();
  const { dividends, error, refetch } = useDashboardDividendsInsights({
    currency: useCurrency(),
    skipCalculations: true,
    skipYields: true,
    uuid,
  });
  const section = { style, testID: TEST_IDS.DIVIDENDS.SECTION };
  const title = t('instrument:dividends');
  if (dividends.length === 0) {
    const text = t('dashboard:dividends_failed');
    return error && <FailedPreview {...section} onRetry={refetch} text={text} title={title} />;
  }
  return (
    <Section
      {...section}
      title={title}
      titleEnd={
        <SectionAction
          onPress={() => navigate(ROUTE.SHARED_ROUTES.DASHBOARD.DIVIDENDS, { uuid })}
          testID={TEST_IDS.DIVIDENDS.BUTTON}
        >
          {t('shared:show_more')}
        </SectionAction>
      }
    >
      <DividendsOverview dividends={dividends} PriceWrapper={PortfolioSensitiveInfo} />
    </Section>
  );
};
