import { lookForConnected } from '@korvane/connections';
import { useRetryWhenOnline } from '@korvane/platform';
import { isAggregated, useDashboards } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { Page } from '../../controls/Page';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';
import { makeScreen } from '../../navigation/make-screen';
import { useCompleteOnboardingOnClientSide } from '../../navigation/use-complete-onboarding-on-client-side';
import { TEST_IDS } from '../../test-ids';
import { PortfolioImport } from '../portfolio-import/picker/PortfolioImport';
import { PlainSearchHeader } from '../portfolio-import/picker/SearchHeader';
import { ProgressStep } from './ProgressStep';

const logChoice = () =>
  Analytics.log(Analytics.EVENTS.ONBOARDING_STEP_FINISHED, { step: 'portfolio' });

/** The last step. It ends when the member has a portfolio. */
export const PortfolioConnectionScreen = makeScreen(function PortfolioConnection() {
  const { t } = useTranslation();
  useEndWithFirstPortfolio();
  return (
    <Page hasNavigation testID={TEST_IDS.ONBOARDING.CONNECT_PORTFOLIO_SCREEN}>
      <ProgressStep step={3} />
      <PortfolioImport
        header={<PlainSearchHeader>{t('onboarding:connect_account')}</PlainSearchHeader>}
        isOnboarding
        onClickConnection={logChoice}
      />
    </Page>
  );
});

/**
 * The first portfolio may appear at any time: from a slow connection whose form was left, or from
 * another device.
 */
const useEndWithFirstPortfolio = () => {
  const queryClient = useQueryClient();
  const [dashboards] = useDashboards();
  const look = () => lookForConnected(queryClient);
  useRefetchWhenReopened(useIsFocused(), look);
  useRetryWhenOnline(look);
  useCompleteOnboardingOnClientSide(
    dashboards.some(({ is_sample, uuid }) => !is_sample && !isAggregated(uuid)),
  );
};
