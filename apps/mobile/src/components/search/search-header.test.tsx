/*
 * Tests `SearchWithTitle` with `hideResults`, where the results take the place of other content
 * during a search. One test drives a controlled field and compares the logged events, the other
 * uses `close`, moves of the focus and the Escape key.
 */
import { Pressable } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { Providers } from '../../testing/application';
import { SearchWithTitle } from './SearchWithTitle';

/** Pressing the only result selects it and clears the search. */
const Picker = () => {
  const [search, setSearch] = useState('');
  return (
    <SearchWithTitle
      content={<Text>Chosen so far</Text>}
      hideResults
      onChange={setSearch}
      search={search}
      source="picker"
      testID="FIELD"
    >
      <Text onPress={() => setSearch('')}>Results for {search}.</Text>
    </SearchWithTitle>
  );
};

const getField = () => screen.getByTestId<HTMLInputElement>('FIELD');

test('hidden results appear with the search, stay after a choice and close on cancel', async () => {
  const log = jest.spyOn(Analytics, 'log').mockImplementation();
  render(<Picker />, { wrapper: Providers });
  expect(screen.queryByText(/Results/)).toBeNull();
  act(() => getField().focus());
  // The spaces around the word are gone in the text awaited next, so the search must have been
  // trimmed on its way to `onChange`.
  fireEvent.change(getField(), { target: { value: ' apple ' } });
  fireEvent.click(await screen.findByText('Results for apple.'));
  await waitFor(() => expect(getField().value).toBe(''));
  act(() => getField().blur());
  // Leaving the field doesn't end the search in this mode. The query throws if the text is
  // missing, so it needs no `expect`.
  screen.getByText('Results for .');

  fireEvent.click(screen.getByTestId('SEARCH_CANCEL_BUTTON'));
  expect(screen.queryByText(/Results/)).toBeNull();
  // The whole list is compared: typing, choosing and leaving the field must not log anything. The
  // term is empty because the choice had cleared the search before the cancel.
  expect(log.mock.calls).toEqual([
    ['search_started', { source: 'picker' }],
    ['search_cancelled', { source: 'picker', term: '' }],
  ]);
});

test('hidden results stay without the focus, and close after a choice or by Escape', () => {
  render(
    <SearchWithTitle content={<Text>Chosen so far</Text>} hideResults testID="FIELD">
      {(close) => <Pressable onPress={close} role="option" />}
    </SearchWithTitle>,
    { wrapper: Providers },
  );
  // Can be looked up once, since the content stays mounted below the results and only its style
  // changes.
  const content = screen.getByText('Chosen so far');
  const isCovered = () => getComputedStyle(content).visibility === 'hidden';
  const reachResult = () => {
    act(() => getField().focus());
    // Takes the focus from the field, which must not remove the result before it can be pressed.
    act(() => screen.getByRole('option').focus());
    expect(isCovered()).toBe(true);
    return screen.getByRole('option');
  };
  fireEvent.click(reachResult());
  expect([screen.queryByRole('option'), isCovered()]).toEqual([null, false]);
  const result = reachResult();
  act(() => result.blur());
  screen.getByRole('option');
  act(() => getField().focus());
  fireEvent.keyDown(getField(), { key: 'Escape' });
  expect(screen.queryByRole('option')).toBeNull();
});
