import { Providers } from '../../../../testing/application';

// The rest of the application comes after what it looks for while it is loaded.

import type { TransactionType } from '@korvane/gql';
import { render, screen } from '@testing-library/react';
import { TransactionTypeField } from './TransactionTypeField';

test.each<[TransactionType, TransactionType[], string]>([
  ['SELLING', ['BUYING', 'SELLING'], 'Sell'],
  ['DIVIDEND', ['BUYING', 'SELLING', 'RENT'], 'Rent'],
  ['RENT', ['BUYING', 'SELLING', 'RENT'], 'Rent'],
  ['RECEIVE', ['BUYING', 'REWARD'], 'Receive'],
])('%s among %j has a name', (value, transactionTypes, name) => {
  render(
    <TransactionTypeField onChange={() => {}} transactionTypes={transactionTypes} value={value} />,
    { wrapper: Providers },
  );
  expect(screen.getByRole('combobox').textContent).toBe(name);
});
