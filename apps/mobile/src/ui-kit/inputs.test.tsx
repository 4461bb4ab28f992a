import { sleep } from '@korvane/utils';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Providers as wrapper } from '../testing/application';
import { FormFields } from './FormFields';
import { Page } from './Page';
import { PasswordInput } from './PasswordInput';
import { Search } from './Search/Search';
import { SubmitButton } from './SubmitButton';
import { TextInput } from './TextInput';

const INSETS = { top: 0, bottom: 0, left: 0, right: 0 };

type Field = { name: string; value: string; onChange(text: string, name: string): void };

/** Holds what is typed, on a page that scrolls. */
const Form = ({ children }: { children: (field: Field) => ReactNode }) => {
  const [value, setValue] = useState('');
  const field = { name: 'field', value, onChange: setValue };
  return (
    <SafeAreaInsetsContext value={INSETS}>
      <Page type={Page.TYPES.SCROLL}>{children(field)}</Page>
    </SafeAreaInsetsContext>
  );
};

const getText = (id: string | null) => document.getElementById(id ?? '')?.textContent;

test('a field keeps the focus while its form changes, and is read out with its error', () => {
  const error = 'Invalid email';
  render(
    <Form>{(field) => <TextInput {...field} error={field.value && error} label="Email" />}</Form>,
    { wrapper },
  );
  const input = screen.getByRole('textbox', { name: 'Email' });
  act(() => input.focus());
  fireEvent.change(input, { target: { value: 'me@' } });
  expect(getText(input.getAttribute('aria-describedby'))).toBe(error);
  fireEvent.mouseDown(input);
  expect(document.activeElement).toBe(input);
  fireEvent.mouseDown(screen.getByText(error));
  expect(document.activeElement).toBe(document.body);
});

/** Judges the code only some time after it was sent. */
const Registration = ({ code, name }: { code: string; name: string }) => {
  const [error, setError] = useState<string>();
  const send = () => setTimeout(() => setError(code.length < 3 ? 'Too short' : undefined), 80);
  return (
    <FormFields>
      <TextInput label="Bio" onChange={() => {}} optional value="" />
      <TextInput label="Name" onChange={() => {}} value={name} />
      <TextInput error={error} label="Code" onChange={() => {}} value={code} />
      <SubmitButton onPress={send} testID="send" />
    </FormFields>
  );
};

test.each([
  ['what is missing', { name: '', code: '' }, 'Name'],
  ['what is wrong', { name: 'Mara', code: '12' }, 'Code'],
  ['nothing, if all is well', { name: 'Mara', code: '123' }, undefined],
])('who sends a form is led to %s', async (_, values, expected) => {
  render(<Registration {...values} />, { wrapper });
  const find = (name: string) => screen.getByRole('textbox', { name });
  const isRequired = (name: string) => find(name).getAttribute('aria-required');
  expect(['Bio', 'Name', 'Code'].map(isRequired)).toEqual(['false', 'true', 'true']);
  fireEvent.click(screen.getByTestId('send'));
  // What was found out while one waits is drawn when the wait is over.
  await act(() => sleep(100));
  await act(() => sleep(100));
  expect(document.activeElement).toBe(expected ? find(expected) : document.body);
});

test('a text that is selected to be replaced leaves alone what is typed at once', async () => {
  render(<Form>{(field) => <TextInput {...field} label="Price" selectTextOnFocus />}</Form>, {
    wrapper,
  });
  const input = screen.getByRole<HTMLInputElement>('textbox', { name: 'Price' });
  const getSelected = () => input.value.slice(input.selectionStart ?? 0, input.selectionEnd ?? 0);
  fireEvent.change(input, { target: { value: '300' } });
  act(() => input.focus());
  expect(getSelected()).toBe('300');
  fireEvent.change(input, { target: { value: '4' } });
  await sleep(1);
  expect(getSelected()).toBe('');
});

test('the eye shows a password and hides it again', () => {
  render(<Form>{(field) => <PasswordInput {...field} label="Password" />}</Form>, { wrapper });
  const input = screen.getByLabelText<HTMLInputElement>('Password');
  const eye = screen.getByRole('button');
  const types = [
    input.type,
    fireEvent.click(eye) && input.type,
    fireEvent.click(eye) && input.type,
  ];
  expect(types).toEqual(['password', 'text', 'password']);
});

test('a search is emptied by its cross, and emptied before it is left by its button', () => {
  const events: string[] = [];
  render(
    <Form>
      {({ onChange, ...field }) => (
        <Search
          {...field}
          cancelable
          clearable
          onBlur={() => events.push('blur')}
          onCancel={() => events.push('cancel')}
          onChange={(text, name) => {
            events.push(`${name}: ${text}`);
            onChange(text, name);
          }}
        />
      )}
    </Form>,
    { wrapper },
  );
  const input = screen.getByRole('textbox');
  const findCross = () => screen.queryByTestId('SEARCH_CROSS_BUTTON');
  expect(findCross()).toBeNull();
  act(() => input.focus());
  fireEvent.change(input, { target: { value: 'S' } });
  fireEvent.click(findCross() as HTMLElement);
  expect(findCross()).toBeNull();
  fireEvent.click(screen.getByTestId('SEARCH_CANCEL_BUTTON'));
  expect(events).toEqual(['field: S', 'field: ', 'field: ', 'cancel', 'blur']);
});
