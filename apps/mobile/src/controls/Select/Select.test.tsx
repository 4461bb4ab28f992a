import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Providers as wrapper } from '../../testing/application';
import { FramedPreview } from './FramedPreview';
import { SearchableSelect } from './SearchableSelect';
import { Select } from './Select';

const COINS = [
  { value: 'BTC', text: 'Bitcoin' },
  { value: 'DOT', text: 'Polkadot', hidden: true },
  { value: 'ETH', text: 'Ether', disabled: true },
  { value: 'SOL', text: 'Solana' },
  { value: 'ADA', text: 'Cardano' },
];

const getOptions = () => screen.queryAllByRole('menuitem').map(({ textContent }) => textContent);
const open = () => fireEvent.click(screen.getByTestId('coin'));

test('only visible and enabled options can be chosen, and choosing closes the sheet', () => {
  const change = jest.fn();
  const select = <Select name="coin" onChange={change} options={COINS} previewCompTestID="coin" />;
  render(select, { wrapper });
  open();
  expect(getOptions()).toEqual(['Bitcoin', 'Ether', 'Solana', 'Cardano']);
  fireEvent.click(screen.getByTestId('ETH'));
  expect(change).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId('SOL'));
  expect(change.mock.calls).toEqual([['SOL', 'coin', 2]]);
  expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(true);
});

test('a disabled select between text fields can’t be opened', () => {
  const select = (disabled: boolean) => (
    <Select
      PreviewComponent={FramedPreview}
      disabled={disabled}
      onChange={() => {}}
      options={COINS}
      previewCompTestID="coin"
    />
  );
  const { rerender } = render(select(true), { wrapper });
  open();
  expect(getOptions()).toEqual([]);
  rerender(select(false));
  open();
  expect(getOptions()).toHaveLength(4);
});

test('an option can set the props of its text and its icon', () => {
  const looks = { textProps: { role: 'heading' }, iconProps: { color: 'red' } } as const;
  const options = [{ value: 'BTC', text: 'Bitcoin', icon: <StarOutlined />, ...looks }];
  render(<Select onChange={() => {}} options={options} previewCompTestID="coin" />, { wrapper });
  open();
  expect(screen.getByRole('heading', { name: 'Bitcoin' })).toBeTruthy();
  expect(screen.getByTestId('BTC').querySelector('svg')?.getAttribute('stroke')).toBe('red');
});

test('arrow keys and letters find an option, and Space chooses it', () => {
  const change = jest.fn();
  render(<Select onChange={change} options={COINS} previewCompTestID="coin" />, { wrapper });
  open();
  const press = (key: string) => {
    fireEvent.keyDown(document.activeElement ?? document.body, { key });
    return document.activeElement?.textContent;
  };
  expect(['ArrowDown', 'ArrowDown', 'End', 'Home'].map(press)).toEqual([
    'Bitcoin',
    'Solana',
    'Cardano',
    'Bitcoin',
  ]);
  press('ArrowDown');
  press(' ');
  expect(change.mock.calls).toEqual([['SOL', '', 2]]);
  open();
  expect(['c', 's'].map(press)).toEqual(['Cardano', 'Cardano']);
});

test.each([
  [5, 'Five'],
  ['5', 'Choose'],
])('the value %p shows "%s"', (value, shown) => {
  const options: { value: string | number; text: string }[] = [{ value: 5, text: 'Five' }];
  const select = (
    <Select onChange={() => {}} options={options} placeholder="Choose" value={value} />
  );
  render(select, { wrapper });
  expect(screen.getByRole('combobox').textContent).toBe(shown);
});

test('a search finds options by text or value, and `onChange` gets the index among them', () => {
  jest.useFakeTimers();
  const change = jest.fn();
  render(<SearchableSelect onChange={change} options={COINS} testID="coin" />, { wrapper });
  const search = (value: string) => {
    fireEvent.change(screen.getByRole('textbox'), { target: { value } });
    act(() => jest.advanceTimersByTime(200));
  };
  open();
  search('OT');
  expect(getOptions()).toEqual(['Polkadot']);
  search('dax');
  expect(screen.getByRole('status').textContent).toContain('dax');
  // Phone keyboards add a space after a suggested word.
  search('da ');
  expect(getOptions()).toEqual(['Cardano']);
  search('');
  expect(getOptions()).toHaveLength(4);
  search('an');
  fireEvent.click(screen.getByTestId('ADA'));
  expect(change.mock.calls).toEqual([['ADA', '', 1]]);
  jest.useRealTimers();
});
