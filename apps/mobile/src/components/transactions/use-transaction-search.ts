import { ALL } from '@korvane/portfolio';
import { useDebouncedValue, useDynamicEffect, useMountEffect } from '@korvane/utils';
import { useState } from 'react';
import { useTransactionsContext } from './transactions-context';

/** What is typed into the field; the list follows once the typing pauses. */
export const usePortfolioTransactionSearch = () => {
  const { get, limit, search, isSearchDisabled } = useTransactionsContext();
  const [value, onChange] = useState(search);
  const settled = useDebouncedValue(value);
  useDynamicEffect(() => get({ offset: 0, limit, search: settled }), [settled]);
  // The portfolio's page shows the same list, where nobody would know why half of it is missing.
  useMountEffect(() => () => {
    if (!isSearchDisabled) get({ offset: 0, limit, filter: ALL, search: '' });
  });
  return [
    { value, defaultValue: search, isSearchDisabled },
    { onChange: isSearchDisabled ? keep : onChange },
  ] as const;
};

/** What is listed isn't for the person to choose. */
const keep = () => {};
