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
  ['en', 'en-US', '12,5', '12.5', '12.5'],
  ['en', 'en-US', '1,500', '1500', '1500'],
  ['de', 'de-DE', '1.500', '1500', '1500'],
  ['de', 'de-DE', '12.5', '12.5', '12,5'],
  ['fr', 'fr-FR', '1 500,25', '1500.25', '1500,25'],
  ['it', 'it-IT', 'abc', 'abc', 'abc'],
  // The language and the region write numbers differently.
  ['en', 'en-DE', '2,125', '2.125', '2.125'],
  ['en', 'en-DE', '2.125', '2.125', '2.125'],
  ['en', 'en-DE', '1,000', '1', '1'],
  ['en', 'en-DE', '1.234,56', '1234.56', '1234.56'],
  ['en', 'en-DE', '1,234.56', '1234.56', '1234.56'],
  ['en', 'de', '26,375', '26.375', '26.375'],
  ['de', 'de-CH', '2.125', '2.125', '2,125'],
  ['de', 'de-CH', '2,125', '2.125', '2,125'],
  ['it', 'it-CH', '2.125', '2.125', '2,125'],
  // Such a browser may be used anywhere.
  ['de', 'en-US', '1.500', '1500', '1500'],
])(
  'in "%s", with a device set to "%s", the price %s is read as %s and shown as %s after blur',
  (language, locale, typed, meant, shown) => {
    const device = jest.spyOn(navigator, 'language', 'get').mockReturnValue(locale);
    render(<Price language={language} />);
    act(() => getInput().focus());
    fireEvent.change(getInput(), { target: { value: typed } });
    // The text doesn't change while the user is typing.
    expect(getInput().value).toBe(typed);
    expect(change).toHaveBeenLastCalledWith(meant, 'price');
    act(() => getInput().blur());
    expect(getInput().value).toBe(shown);
    device.mockRestore();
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
