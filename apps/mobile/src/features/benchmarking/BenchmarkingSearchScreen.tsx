import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { useWindowDimensions } from 'react-native';
import { ListPage } from '../../controls/ListPage';
import { Page } from '../../controls/Page';
import { useKeyboard } from '../../hooks/use-keyboard';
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
  const { height } = useWindowDimensions();
  const keyboard = useKeyboard();
  // On a low phone, the results need all the space above the keyboard.
  const isListOnly = keyboard.height > 0 && height - keyboard.height < 450;
  return (
    <Page>
      <ListPage>
        <InstrumentsSearch />
        {!isListOnly && (
          <>
            <SelectedInstruments />
            <Button
              disabled={items.length === 0}
              onPress={() => navigate(ROUTE.BENCHMARKING.COMPARE)}
              size="hero"
              style={styles.button}
            >
              {t('benchmarking:benchmark')}
            </Button>
          </>
        )}
      </ListPage>
    </Page>
  );
});

const styles = RStyleSheet.create({ button: { marginHorizontal: 16 } });
