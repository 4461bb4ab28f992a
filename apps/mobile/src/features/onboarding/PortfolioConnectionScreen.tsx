import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { TEST_IDS } from '../../test-ids';
import { PortfolioImport } from '../portfolio-import/picker/PortfolioImport';
import { PlainSearchHeader } from '../portfolio-import/picker/SearchHeader';
import { ProgressStep } from './ProgressStep';

const logChoice = () =>
  Analytics.log(Analytics.EVENTS.ONBOARDING_STEP_FINISHED, { step: 'portfolio' });

/** The last step. It ends when the member has a portfolio. */
export const PortfolioConnectionScreen = makeScreen(function PortfolioConnection() {
  const { t } = useTranslation();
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
