import { RStyleSheet } from '@korvane/ui-kit';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import { AddAnotherButton } from '../list/AddAnotherButton';
import { PortfoliosList } from '../list/PortfoliosList';
import { CurrencySettings } from './CurrencySettings';
import { TaxesSettings } from './TaxesSettings';

/** The settings for all portfolios, and the list of them. */
export const PortfoliosSettingsScreen = makeScreen(function PortfoliosSettings() {
  return (
    <Page style={styles.page}>
      <PortfoliosList
        header={
          <>
            <CurrencySettings style={styles.section} />
            <TaxesSettings style={styles.section} />
          </>
        }
      />
      <AddAnotherButton style={styles.add} />
    </Page>
  );
});

const styles = RStyleSheet.create({
  page: { padding: 16 },
  section: { marginBottom: 16 },
  add: { marginTop: 'auto' },
});
