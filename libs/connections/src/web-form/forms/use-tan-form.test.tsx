import { initI18n, resources } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useTanForm } from './use-tan-form';

initI18n({ lng: 'en', resources });
const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);
const failed = jest.fn();
const submitForm = jest.fn();
const requestTan = jest.fn();

const Form = () => {
  const form = useTanForm({
    submitForm,
    requestTan,
    length: 4,
    timeout: 30,
    analytics: { failed },
  });
  return (
    <>
      {form.fields.map(({ key, ref, onChange, ...events }, index) => (
        <input
          key={key}
          onChange={({ target }) => onChange(target.value)}
          ref={ref}
          value={form.values[index]}
          {...events}
        />
      ))}
      <output>{form.timeout.count}</output>
      <button disabled={!form.valid} onClick={form.submit} type="button">
        Send
      </button>
      <button onClick={form.requestTan} type="button">
        Again
      </button>
    </>
  );
};

const places = () => screen.getAllByRole<HTMLInputElement>('textbox');
/** The characters, with "_" for an empty field, and the index of the focused field. */
const read = () => [
  places()
    .map(({ value }) => value || '_')
    .join(''),
  places().indexOf(document.activeElement as HTMLInputElement),
];
const type = (index: number, value: string) =>
  fireEvent.change(places()[index] as Element, { target: { value } });
const paste = (index: number, text: string) =>
  fireEvent.paste(places()[index] as Element, { clipboardData: { getData: () => text } });

test('a code can be typed, pasted and deleted character by character', () => {
  render(<Form />);
  expect(read()).toEqual(['____', 0]);
  for (const [index, digit] of ['1', '2', '3', '4'].entries()) type(index, digit);
  expect(read()).toEqual(['1234', 3]);

  paste(1, '56');
  expect(read()).toEqual(['156_', 2]);
  fireEvent.keyDown(places()[3] as Element, { key: 'Backspace' });
  expect(read()).toEqual(['15__', 2]);
  type(1, '');
  expect(read()).toEqual(['1___', 0]);
  fireEvent.keyDown(places()[0] as Element, { key: 'Backspace' });
  expect(read()).toEqual(['1___', 0]);

  paste(0, ' 987 654 ');
  expect(read()).toEqual(['9876', 3]);
  paste(2, '');
  expect(read()).toEqual(['98__', 0]);
});

test('keeps a refused code, and waits for five minutes after too many attempts', async () => {
  render(<Form />);
  paste(0, '1234');
  const press = (name: string) =>
    act(async () => void fireEvent.click(screen.getByRole('button', { name })));

  submitForm.mockResolvedValue('INVALID_TAN');
  await press('Send');
  expect(submitForm).toHaveBeenCalledWith('1234');
  expect(read()[0]).toBe('1234');
  expect(toast.error.mock.calls).toEqual([
    [{ text: 'Please check your entry. Your TAN consists of 4 numbers: 1234' }],
  ]);

  requestTan.mockResolvedValue({ errorCode: 'NO_ERROR', timeout: 45 });
  await press('Again');
  expect(screen.getByRole('status').textContent).toBe('45');
  requestTan.mockResolvedValue({ errorCode: undefined, timeout: 20 });
  await press('Again');
  expect(screen.getByRole('status').textContent).toBe('45');
  requestTan.mockResolvedValue({ errorCode: 'TOO_MANY_LOGINS', timeout: -1 });
  await press('Again');
  expect(screen.getByRole('status').textContent).toBe('300');
  expect(failed.mock.calls.flat()).toEqual(['INVALID_TAN', 'undefined', 'TOO_MANY_LOGINS']);
});
