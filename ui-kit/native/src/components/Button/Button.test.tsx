import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { TextInput, View } from 'react-native';
import { PositiveNoWhitespace } from '../../icons/PositiveNoWhitespace';
import type { UiKitPalette } from '../../theme/palettes';
import { Touchable } from '../Touchable';
import { Button, type ButtonProps } from './Button';
import { getButtonColors } from './button-colors';

// The value of each colour is its name.
const palette = new Proxy({}, { get: (_, name) => name }) as UiKitPalette;

test.each([
  ['filled', 'primary', false, { background: 'buttonPrimary', label: 'buttonPrimaryLabel' }],
  [
    'filled',
    'error',
    true,
    { background: 'buttonWarningDisabled', label: 'buttonWarningLabelDisabled' },
  ],
  ['outlined', 'primary', false, { border: 'buttonPrimaryBorder', label: 'buttonPrimary' }],
  ['outlined', 'link', false, { border: 'buttonLink', label: 'buttonLink' }],
  [
    'outlined',
    'inverted',
    true,
    { border: 'buttonInvertedDisabled', label: 'buttonInvertedDisabled' },
  ],
  ['text', 'action', false, { label: 'buttonAction' }],
  ['plaintext', 'secondary', true, { label: 'buttonSecondaryDisabled' }],
] as const)('the colours of a button: %s, %s, disabled %s', (type, color, disabled, expected) => {
  expect(getButtonColors(palette, type, color, disabled)).toEqual(expected);
});

const press = jest.fn();

const draw = (props: ButtonProps) => {
  press.mockClear();
  render(<Button onPress={press} {...props} />);
  const button = screen.getByRole('button');
  fireEvent.click(button);
  return button;
};

test.each<[ButtonProps, { presses: number; disabled: boolean; busy: string }]>([
  [{}, { presses: 1, disabled: false, busy: 'false' }],
  [{ disabled: true }, { presses: 0, disabled: true, busy: 'false' }],
  [{ loading: true }, { presses: 0, disabled: true, busy: 'true' }],
])('a button with %p', (props, expected) => {
  const button = draw({ ...props, children: ['Save ', 2] });
  expect({
    presses: press.mock.calls.length,
    disabled: button.hasAttribute('disabled'),
    busy: button.getAttribute('aria-busy'),
  }).toEqual(expected);
  expect(button.textContent).toBe('Save 2');
});

test('a button with `noop` is not announced as a second button', () => {
  render(
    <Touchable accessibilityRole="button" onPress={press}>
      <Button noop>{['Like']}</Button>
    </Touchable>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('the icons have the colour of the label', () => {
  const icon = <PositiveNoWhitespace />;
  const button = draw({ iconStart: icon, iconEnd: icon, textStyle: { color: 'tomato' } });
  const lines = [...button.querySelectorAll('path')];
  expect(lines.map((line) => line.getAttribute('stroke'))).toEqual(['tomato', 'tomato']);
});

test('a button that gets disabled keeps the focus, but ignores presses', () => {
  const { rerender } = render(<Button onPress={press} />);
  const button = screen.getByRole('button');
  button.focus();
  press.mockClear();
  rerender(<Button loading onPress={press} />);
  fireEvent.click(button);
  expect(press).not.toHaveBeenCalled();
  expect([button.matches(':enabled:focus'), button.ariaDisabled]).toEqual([true, 'true']);
  button.blur();
  rerender(<Button onPress={press} />);
  expect(button.matches(':enabled')).toBe(true);
});

test('when the focused control is removed, its replacement or a control nearby gets the focus, but no search', async () => {
  const drawPage = (control: ReactNode) => (
    <View role="main">
      <TextInput returnKeyType="search" />
      <TextInput testID="NAME" />
      {control}
    </View>
  );
  const { rerender } = render(drawPage(<Touchable key="send" testID="SEND" />));
  screen.getByTestId('SEND').focus();
  rerender(drawPage(<Touchable key="undo" testID="UNDO" />));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByTestId('UNDO')));
  rerender(drawPage(null));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByTestId('NAME')));
});

test('when a key press replaces all rows, the new row in the same place gets the focus', async () => {
  const drawRows = (state: string) => (
    <View role="main">
      {[1, 2, 3].map((row) => (
        <Row key={row} name={`${state}${row}`} />
      ))}
    </View>
  );
  const { rerender } = render(drawRows('OPEN'));
  const control = screen.getByTestId('OPEN2');
  control.focus();
  fireEvent.keyDown(control, { key: 'Enter' });
  rerender(drawRows('DONE'));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByTestId('DONE2')));
});

const Row = ({ name }: { name: string }) => <Touchable key={name} testID={name} />;
