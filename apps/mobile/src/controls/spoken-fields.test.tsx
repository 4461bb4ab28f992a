import { sleep } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { AccessibilityInfo, type TextInputProps } from 'react-native';
import { Providers as wrapper } from '../testing/application';
import { FormFields } from './FormFields';
import { SubmitButton } from './SubmitButton';
import { TextInput } from './TextInput';

jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  IS_IOS: true,
  IS_WEB: false,
}));

const announce = jest.fn();
Object.assign(AccessibilityInfo, { announceForAccessibilityWithOptions: announce });

const Form = () => {
  const [isRefused, setRefused] = useState(false);
  const field = { onChange() {}, value: '1' };
  return (
    <FormFields>
      <TextInput {...field} label="Name" />
      <TextInput {...field} error={isRefused ? 'Too short' : undefined} label="Code" />
      <TextInput {...field} error={isRefused ? 'Too low' : undefined} label="Price" />
      <SubmitButton onPress={() => setRefused(true)} testID="send" />
    </FormFields>
  );
};

test('on iPhones, a form says its first error once each time it is refused', async () => {
  render(<Form />, { wrapper });
  const getTexts = () => announce.mock.calls.map(([text]) => text);
  for (const texts of [['Too short'], ['Too short', 'Too short']]) {
    fireEvent.click(screen.getByTestId('send'));
    await waitFor(() => expect(getTexts()).toEqual(texts), { timeout: 5000 });
    await act(() => sleep(600));
    expect(getTexts()).toEqual(texts);
  }
});

const Hint = ({ accessibilityHint }: TextInputProps) => <p>{accessibilityHint ?? 'No hint'}</p>;

test.each([
  ['', 'This field is required.'],
  ['Mara', 'No hint'],
])('on phones, a required field with the text "%s" has the hint: %s', (value, hint) => {
  render(<TextInput component={Hint} onChange={() => {}} value={value} />, { wrapper });
  expect(screen.getByText(hint)).toBeTruthy();
});
