import { renderHook, waitFor } from '@testing-library/react';
import { connectSandbox, Providers } from '../../../../testing/application';
import { APPLE, book, openPortfolios } from '../model/testing';
import { useInstrumentSearch } from './use-instrument-search';

connectSandbox();

test('what was sold completely can’t be sold again, but may still have paid a dividend', async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const { id: dashboard, uuid } = portfolio ?? {};
  const trade = { dashboard, isin: APPLE.symbol, units: 3, price: 10 };
  await book({ ...trade, transaction_type: 'BUYING' });
  await book({ ...trade, transaction_type: 'SELLING' });
  const search = { category: 'stock' as const, uuid, text: 'apple' };
  const { result, rerender } = renderHook(
    (isSale: boolean) => useInstrumentSearch({ ...search, isSale }),
    { wrapper: Providers, initialProps: false },
  );
  await waitFor(() => expect(result.current.found).toHaveLength(1));
  rerender(true);
  expect(result.current.found).toEqual([]);
});
