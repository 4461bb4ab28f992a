import { ALL } from '@korvane/portfolio';
import { useDebouncedValue, useDynamicEffect, useMountEffect } from '@korvane/utils';
import { useState } from 'react';
import { useTransactionsContext } from './transactions-context';

/** The text in the search field. The list is loaded after a pause in typing. */
export const usePortfolioTransactionSearch = () => {
  const { get, limit, search, isSearchDisabled } = useTransactionsContext();
  const [value, onChange] = useState(search);
  const settled = useDebouncedValue(value);
  useDynamicEffect(() => get({ offset: 0, limit, search: settled }), [settled]);
  // The portfolio's page shows the same list without the field, so the search is reset on unmount.
  useMountEffect(() => () => {
    if (!isSearchDisabled) get({ offset: 0, limit, filter: ALL, search: '' });
  });
  return [
    { value, defaultValue: search, isSearchDisabled },
    { onChange: isSearchDisabled ? ignore : onChange },
  ] as const;
};

/** While the search is disabled, the text can't be changed. */
const ignore = () => {};
