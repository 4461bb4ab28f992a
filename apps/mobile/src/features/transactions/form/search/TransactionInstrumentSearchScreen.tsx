import type { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { Analytics, useDebouncedValue } from '@korvane/utils';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { makeModal } from '../../../../components/GuestSheet/make-modal';
import { makeScreen } from '../../../../navigation/make-screen';
import type { ROUTE } from '../../../../navigation/route';
import { useNavigation } from '../../../../navigation/use-navigation';
import { TYPENAME_TO_CATEGORY } from '../../../../pending/search';
import { addLastSearched } from '../../../../store/tracking-slice';
import { TEST_IDS } from '../../../../test-ids';
import { Page } from '../../../../ui-kit/Page';
import { Search } from '../../../../ui-kit/Search/Search';
import { InstrumentList } from './InstrumentList';
import { NothingFound } from './NothingFound';
import { type FoundInstrument, useInstrumentSearch } from './use-instrument-search';

declare module '../../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.TRANSACTION_CREATION.INSTRUMENT_SEARCH]: Props;
  }
}

type Props = {
  category: InstrumentCategoryEnum;
  /** Only what this portfolio holds can be chosen. */
  uuid?: string;
  /** Missing after the page was loaded anew. */
  onChange?: (instrument: FoundInstrument) => void;
  /** Goes on with an asset of this name that no market trades. */
  onAddOwn?: (name: string) => void;
};

const SOURCE = 'transaction_form';
const { SEARCH_STARTED, SEARCH_CANCELLED, SEARCH_RESULT_CLICKED } = Analytics.EVENTS;

const TransactionInstrumentSearch = ({ category, uuid, onChange, onAddOwn }: Props) => {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const dispatch = useDispatch();
  const [typed, setTyped] = useState('');
  /** For this, Enter was pressed; the answer may be still to come. */
  const [awaited, setAwaited] = useState('');
  const settled = useDebouncedValue(typed.trim());
  const text = typed.trim() && settled;
  const { found, lastSearches, mostPopular, loading, error, retry } = useInstrumentSearch({
    category,
    uuid,
    text,
  });

  const choose = (instrument: FoundInstrument) => {
    onChange?.(instrument);
    goBack();
    Analytics.log(SEARCH_RESULT_CLICKED, { type: 'instrument', source: SOURCE, term: text });
    // The list would change under the finger.
    if (TYPENAME_TO_CATEGORY[instrument.__typename ?? '']) {
      setTimeout(() => dispatch(addLastSearched(instrument)));
    }
  };
  const chooseAwaited = useEffectEvent(() => {
    setAwaited('');
    // The closest match comes first.
    if (found[0]) choose(found[0]);
  });
  const isAnswered = Boolean(awaited) && awaited === text && !loading;
  useEffect(() => {
    if (isAnswered) chooseAwaited();
  }, [isAnswered]);

  const addOwn = (name: string) => {
    onAddOwn?.(name);
    goBack();
  };

  const sections =
    text || uuid
      ? [{ data: found }]
      : [
          { title: 'community_deprecated:lastSearches', data: lastSearches },
          { title: 'shared:most_popular', data: mostPopular },
        ];
  return (
    <Page hasNavigation testID={TEST_IDS.TRANSACTIONS.FORM_INSTRUMENT_SEARCH}>
      <View style={styles.search}>
        <Search
          autoFocus
          clearable
          name="search"
          onBlur={() => Analytics.log(SEARCH_CANCELLED, { source: SOURCE, term: typed })}
          onChange={setTyped}
          onFocus={() => Analytics.log(SEARCH_STARTED, { source: SOURCE })}
          onSubmitEditing={() => setAwaited(typed.trim())}
          placeholder={t(
            is.crypto(category)
              ? 'transactions:crypto_placeholder'
              : 'transactions:stock_search_placeholder',
          )}
          submitBehavior="submit"
          testID={TEST_IDS.TRANSACTIONS.FORM_INSTRUMENT_SEARCH_INPUT}
          value={typed}
        />
      </View>
      <InstrumentList
        ListEmptyComponent={
          (text || error) && !loading ? (
            <NothingFound
              onAddOwn={onAddOwn && !uuid ? addOwn : undefined}
              onRetry={error && retry}
              text={text}
            />
          ) : undefined
        }
        onPress={choose}
        sections={sections}
      />
    </Page>
  );
};

export const TransactionInstrumentSearchScreen = makeScreen(makeModal(TransactionInstrumentSearch));

const styles = RStyleSheet.create({
  search: { paddingHorizontal: 16, paddingBottom: 16, paddingTop: 2 },
});
