import { useTranslation } from '@korvane/translations';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Search } from '../../controls/Search/Search';
import { TEST_IDS } from '../../test-ids';
import type { usePortfolioTransactionSearch } from './use-transaction-search';

type Props = { search: ReturnType<typeof usePortfolioTransactionSearch>; autofocus: boolean };

export const TransactionsSearch = ({ search, autofocus }: Props) => {
  const [{ value, defaultValue, isSearchDisabled }, { onChange }] = search;
  const { t } = useTranslation();

  // When the user leaves or returns, resets the field to the text that the list was searched for.
  const isFocused = useIsFocused();
  const reset = useEffectEvent(() => onChange(defaultValue));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the focus changes.
  useEffect(() => reset(), [isFocused]);

  return (
    <Search
      animatable
      autoFocus={autofocus}
      clearable
      disabled={isSearchDisabled}
      name="search"
      onChange={onChange}
      placeholder={t('shared:search')}
      testID={TEST_IDS.TRANSACTIONS.SEARCH_FIELD}
      value={value}
    />
  );
};
