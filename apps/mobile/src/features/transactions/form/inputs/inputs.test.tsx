import { I18nextProvider, initI18n, resources } from '@korvane/translations';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Providers } from '../../../../testing/application';
import { PriceInput } from './PriceInput';

const change = jest.fn();
let propose: (price: string) => void;

const Price = ({ language }: { language: string }) => {
  const [price, setPrice] = useState('');
  propose = setPrice;
  return (
    <Providers>
      <I18nextProvider i18n={initI18n({ lng: language, resources })}>
        <PriceInput
          currency="EUR"
          label="Sell price"
          name="price"
          onChange={(text, name) => {
            change(text, name);
            setPrice(text);
          }}
          onCurrencyChange={() => {}}
          value={price}
        />
      </I18nextProvider>
    </Providers>
  );
};

const getInput = () => screen.getByRole<HTMLInputElement>('textbox');

test.each([
  ['en', '12,5', '12.5', '12.5'],
  ['en', '1,500', '1500', '1500'],
  ['de', '1.500', '1500', '1500'],
  ['de', '12.5', '12.5', '12,5'],
  ['fr', '1 500,25', '1500.25', '1500,25'],
  ['it', 'abc', 'abc', 'abc'],
])(
  'in "%s" the price %s is read as %s and shown as %s after blur',
  (language, typed, meant, shown) => {
    render(<Price language={language} />);
    act(() => getInput().focus());
    fireEvent.change(getInput(), { target: { value: typed } });
    // The text doesn't change while the user is typing.
    expect(getInput().value).toBe(typed);
    expect(change).toHaveBeenLastCalledWith(meant, 'price');
    act(() => getInput().blur());
    expect(getInput().value).toBe(shown);
  },
);

test('a price that is set while the field has the focus is selected', () => {
  render(<Price language="en" />);
  act(() => getInput().focus());
  act(() => propose('386.56'));
  const { selectionStart, selectionEnd } = getInput();
  expect([selectionStart, selectionEnd]).toEqual([0, 6]);
});

test('the currency button says which field it belongs to', () => {
  render(<Price language="en" />);
  expect(screen.getByRole('button', { name: 'Sell price, EUR' })).not.toBeNull();
});
