import type { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { useEffect, useEffectEvent, useState } from 'react';
import { SearchList } from '../../../../components/search/SearchList';
import { SearchWithTitle } from '../../../../components/search/SearchWithTitle';
import { useReportChoice } from '../../../../components/search/use-report-choice';
import { makeModal } from '../../../../components/sheets/make-modal';
import { Page } from '../../../../controls/Page';
import { makeScreen } from '../../../../navigation/make-screen';
import type { ROUTE } from '../../../../navigation/route';
import { useNavigation } from '../../../../navigation/use-navigation';
import { TEST_IDS } from '../../../../test-ids';
import { NothingFound, NothingToSell } from './NothingFound';
import { type FoundInstrument, useInstrumentSearch } from './use-instrument-search';

declare module '../../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.TRANSACTION_CREATION.INSTRUMENT_SEARCH]: Props;
  }
}

type Props = {
  category: InstrumentCategoryEnum;
  /** If set, only instruments of this portfolio can be chosen. */
  uuid?: string;
  /** Leaves out instruments of the portfolio that were sold completely. */
  isSale?: boolean;
  /** Missing after the page was reloaded. */
  onChange?: (instrument: FoundInstrument) => void;
  /** Enters a custom asset with this name. */
  onAddOwn?: (name: string) => void;
};

const SOURCE = 'transaction_form';

const TransactionInstrumentSearch = ({ category, uuid, isSale, onChange, onAddOwn }: Props) => {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const [text, setText] = useState('');
  /** The text for which Enter was pressed before its results were loaded. */
  const [awaited, setAwaited] = useState('');
  const { found, lastSearches, mostPopular, loading, error, retry } = useInstrumentSearch({
    category,
    uuid,
    isSale,
    text,
  });
  const reportChoice = useReportChoice({ source: SOURCE, search: text });

  const choose = (instrument: FoundInstrument) => {
    onChange?.(instrument);
    goBack();
  };
  const chooseAwaited = useEffectEvent(() => {
    setAwaited('');
    // The best match is the first result.
    if (!found[0]) return;
    choose(found[0]);
    reportChoice(found[0]);
  });
  const isAnswered = Boolean(awaited) && awaited === text && !loading;
  useEffect(() => {
    if (isAnswered) chooseAwaited();
  }, [isAnswered]);

  const addOwn = (name: string) => {
    onAddOwn?.(name);
    goBack();
  };

  const isSoldOut = Boolean(uuid && isSale && !text && !loading && !error) && found.length === 0;
  const componentProps = { onPress: choose };
  const sections =
    text || uuid
      ? [{ data: found, componentProps }]
      : [
          {
            title: 'community_deprecated:lastSearches' as const,
            data: lastSearches,
            componentProps,
          },
          { title: 'shared:most_popular' as const, data: mostPopular, componentProps },
        ];
  return (
    <Page hasNavigation testID={TEST_IDS.TRANSACTIONS.FORM_INSTRUMENT_SEARCH}>
      <SearchWithTitle
        autoFocus
        onChange={setText}
        onSubmitEditing={({ nativeEvent }) => setAwaited(nativeEvent.text.trim())}
        placeholder={t(
          is.crypto(category)
            ? 'transactions:crypto_placeholder'
            : 'transactions:stock_search_placeholder',
        )}
        source={SOURCE}
        submitBehavior="submit"
        testID={TEST_IDS.TRANSACTIONS.FORM_INSTRUMENT_SEARCH_INPUT}
      >
        {isSoldOut ? (
          <NothingToSell />
        ) : (
          <SearchList
            ListEmptyComponent={
              <NothingFound onAddOwn={onAddOwn && !uuid ? addOwn : undefined} text={text} />
            }
            onRetry={error && retry}
            search={text}
            searching={loading}
            sections={sections}
            source={SOURCE}
          />
        )}
      </SearchWithTitle>
    </Page>
  );
};

export const TransactionInstrumentSearchScreen = makeScreen(makeModal(TransactionInstrumentSearch));
