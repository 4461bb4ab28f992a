/*
 * Checks text fields inside the page and form that surround them: focus, spoken errors, selection,
 * hidden passwords and searches. `Form` keeps the typed text in its state, so a change event
 * travels through `onChange` and comes back as a new `value`. `Registration` has fixed values
 * instead, because its tests are about what happens after sending. Some effects come a moment
 * later, so those tests wait in real time before they look at the focus or the selection.
 */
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

/** Stores the typed text, on a page that scrolls. */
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
  // The error appears with the first typed character, so the field is rendered with a new error
  // while it has the focus. If that mounted a new input, the focus would be lost.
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
  // The error text lies outside of the input, so a press on it takes the focus away, while the
  // press on the input before didn't.
  fireEvent.mouseDown(screen.getByText(error));
  expect(document.activeElement).toBe(document.body);
});

/** Validates the code only some time after it was sent. */
const Registration = ({ code, name }: { code: string; name: string }) => {
  const [error, setError] = useState<string>();
  // A code of two characters, such as `12`, gets the error after 80 ms; `123` gets none. The focus
  // can therefore only move to a wrong field some time after the press.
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
  ['the field that is missing', { name: '', code: '' }, 'Name'],
  ['the field that is wrong', { name: 'Mara', code: '12' }, 'Code'],
  ['no field, if all are valid', { name: 'Mara', code: '123' }, undefined],
])('sending a form focuses %s', async (_, values, expected) => {
  render(<Registration {...values} />, { wrapper });
  const find = (name: string) => screen.getByRole('textbox', { name });
  const isRequired = (name: string) => find(name).getAttribute('aria-required');
  // Fields are required unless they are `optional`. In the first case both Name and Code are
  // empty, and the focus is expected on Name, which comes first.
  expect(['Bio', 'Name', 'Code'].map(isRequired)).toEqual(['false', 'true', 'true']);
  fireEvent.click(screen.getByTestId('send'));
  // React renders the error at the end of the first `act`, and the focus follows a moment later.
  await act(() => sleep(100));
  await act(() => sleep(100));
  // With nothing to correct, the focus stays where it was at the start, on the body.
  expect(document.activeElement).toBe(expected ? find(expected) : document.body);
});

test('`selectTextOnFocus` selects the text, but not what is typed right afterwards', async () => {
  render(<Form>{(field) => <TextInput {...field} label="Price" selectTextOnFocus />}</Form>, {
    wrapper,
  });
  const input = screen.getByRole<HTMLInputElement>('textbox', { name: 'Price' });
  // Gives the selected part of the text; it is empty if there is only a cursor.
  const getSelected = () => input.value.slice(input.selectionStart ?? 0, input.selectionEnd ?? 0);
  fireEvent.change(input, { target: { value: '300' } });
  act(() => input.focus());
  expect(getSelected()).toBe('300');
  fireEvent.change(input, { target: { value: '4' } });
  // Leaves time for a selection that was put off until after the focus event. If it still ran now,
  // it would select the `4`, and the next key would replace it.
  await sleep(1);
  expect(getSelected()).toBe('');
});

test('the eye button shows a password and hides it again', () => {
  render(<Form>{(field) => <PasswordInput {...field} label="Password" />}</Form>, { wrapper });
  const input = screen.getByLabelText<HTMLInputElement>('Password');
  const eye = screen.getByRole('button');
  // The entries are evaluated in order, so each type is read after the click before it.
  // `fireEvent.click` returns true unless the event's default was prevented.
  const types = [
    input.type,
    fireEvent.click(eye) && input.type,
    fireEvent.click(eye) && input.type,
  ];
  expect(types).toEqual(['password', 'text', 'password']);
});

test('one button clears a search; the other clears it before the field loses the focus', () => {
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
  // Searches anew each time, because the button only exists while there is text.
  const findCross = () => screen.queryByTestId('SEARCH_CROSS_BUTTON');
  expect(findCross()).toBeNull();
  act(() => input.focus());
  fireEvent.change(input, { target: { value: 'S' } });
  fireEvent.click(findCross() as HTMLElement);
  expect(findCross()).toBeNull();
  fireEvent.click(screen.getByTestId('SEARCH_CANCEL_BUTTON'));
  // Typing gives `S`, and the cross empties the field. The other button reports an empty text once
  // more although the field is empty already, then cancels, and only then does the field lose the
  // focus.
  expect(events).toEqual(['field: S', 'field: ', 'field: ', 'cancel', 'blur']);
});
