import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { connectSandbox, control, Providers as wrapper } from '../../testing/application';
import { Input, type MentionInputProps } from './Input';

connectSandbox();

// The test document can't scroll.
Element.prototype.scrollIntoView = () => {};

let value = '';

const Form = (props: Partial<MentionInputProps>) => {
  const [text, setText] = useState(props.value ?? '');
  value = text;
  return <Input multiline testID="FIELD" {...props} onChange={setText} value={text} />;
};

const getField = () => screen.getByTestId<HTMLTextAreaElement>('FIELD');

const type = (text: string) => {
  const field = getField();
  if (document.activeElement !== field) act(() => field.focus());
  fireEvent.change(field, { target: { value: text } });
};

const press = (key: string, options = {}) => fireEvent.keyDown(getField(), { key, ...options });
const getChosen = () => getField().getAttribute('aria-activedescendant');
const findRows = async () => {
  await waitFor(() => expect(getChosen()).toBeTruthy());
  return screen.getAllByRole('option');
};

test('the return key inserts the selected member, and the mention survives an undone change', async () => {
  render(<Form />, { wrapper });
  type('Hi @i');
  const [first, second] = await findRows();
  expect(getChosen()).toBe(first?.id);
  press('ArrowDown');
  expect(getChosen()).toBe(second?.id);
  // The key belongs to an input method.
  press('Enter', { isComposing: true });
  expect(value).toBe('Hi @i');

  press('Enter');
  const name = /@(\S+)$/.exec(second?.textContent ?? '')?.[1] ?? '';
  const shown = `Hi @${name} `;
  expect(getField().value).toBe(shown);
  expect(value).toBe(`Hi @[${name}](${name}) `);
  expect(screen.queryByRole('option')).toBeNull();

  type(shown.trimEnd());
  type(shown.slice(0, -2));
  expect(value).toBe(shown.slice(0, -2));
  type(shown.trimEnd());
  expect(value).toBe(`Hi @[${name}](${name})`);
});

test('the return key inserts nothing after the list was closed or the word has changed', async () => {
  render(<Form />, { wrapper });
  type('#');
  await findRows();
  press('Escape');
  expect(screen.queryByRole('option')).toBeNull();
  type('#e');
  press('Enter');
  expect(value).toBe('#e');

  type('#e $');
  await findRows();
  type('#e $zzz');
  press('Enter');
  expect(value).toBe('#e $zzz');
});

test('the return key replaces what may be an amount only by a selected instrument', async () => {
  render(<Form />, { wrapper });
  type('$7203');
  await findRows();
  press('Enter');
  expect(value).toBe('$7203');
  press('ArrowDown');
  press('Enter');
  expect(value).toBe('$[7203:JP3633400001](7203:JP3633400001) ');
});

test('a late answer for an older word is ignored', async () => {
  render(<Form />, { wrapper });
  type('#');
  await findRows();
  await control('answers', {
    operation: 'getHashtagSuggestions',
    kind: 'delay',
    ms: 700,
    times: 1,
  });
  type('#d');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  type('#e');
  await waitFor(() => expect(screen.getAllByRole('option')[0]?.textContent).toMatch(/^#e/));
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(screen.getAllByRole('option')[0]?.textContent).toMatch(/^#e/);
});

test('without allowed mentions, a trigger character shows no suggestions', async () => {
  render(<Form disableMention />, { wrapper });
  type('#');
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByRole('option')).toBeNull();
});
