import type { TransactionType } from '@korvane/gql';
import { render, screen } from '@testing-library/react';
import { Providers } from '../../../../testing/application';
import { TransactionTypeField } from './TransactionTypeField';

test.each<[TransactionType, TransactionType[], string]>([
  ['SELLING', ['BUYING', 'SELLING'], 'Sell'],
  ['DIVIDEND', ['BUYING', 'SELLING', 'RENT'], 'Rent'],
  ['RENT', ['BUYING', 'SELLING', 'RENT'], 'Rent'],
  ['RECEIVE', ['BUYING', 'REWARD'], 'Receive'],
])('shows the name of %s when %j are offered', (value, transactionTypes, name) => {
  render(
    <TransactionTypeField onChange={() => {}} transactionTypes={transactionTypes} value={value} />,
    { wrapper: Providers },
  );
  expect(screen.getByRole('combobox').textContent).toBe(name);
});
