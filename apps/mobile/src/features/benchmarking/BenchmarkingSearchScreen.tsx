import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { ListPage } from '../../controls/ListPage';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { useBenchmarkingContext } from './benchmarking-context';
import { InstrumentsSearch } from './components/search/InstrumentsSearch';
import { SelectedInstruments } from './components/search/SelectedInstruments';

/** Lets the user choose what to compare. */
export const BenchmarkingSearchScreen = makeScreen(function BenchmarkingSearch() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { items } = useBenchmarkingContext();
  return (
    <Page>
      <ListPage>
        <InstrumentsSearch />
        <SelectedInstruments />
        <Button
          disabled={items.length === 0}
          onPress={() => navigate(ROUTE.BENCHMARKING.COMPARE)}
          size="hero"
          style={styles.button}
        >
          {t('benchmarking:benchmark')}
        </Button>
      </ListPage>
    </Page>
  );
});

const styles = RStyleSheet.create({ button: { marginHorizontal: 16 } });
