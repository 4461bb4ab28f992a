/*
 * Tests reordering on two levels. Two tables feed row heights straight into the arithmetic of
 * places; the other tests move the rows of a rendered list with keys and read the order from its
 * ARIA attributes.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { Providers } from '../../testing/application';
import { DraggableList } from './DraggableList';
import { DragHandle } from './DragHandle';
import { findPlace, getDistance } from './places';

test.each([
  ['it has hardly moved', 1, 20, 1],
  ['it has passed the middle of the next one', 1, 21, 2],
  ['the next one is high', 1, 90, 2],
  ['it has passed two', 1, 91, 3],
  ['it goes far beyond the end', 1, 5000, 3],
  ['it goes up', 3, -51, 2],
  ['it goes far beyond the beginning', 3, -5000, 0],
])('a dragged row gets its new place if %s', (_, from, distance, place) => {
  // A row is passed only beyond its middle. From place 1, that is 40 / 2 = 20, so 20 stays and 21
  // moves; the last row takes more than 40 + 100 / 2 = 90.
  const heights = [40, 40, 40, 100];
  expect(findPlace(heights, from, distance)).toBe(place);
});

test.each([
  [0, 2, 60],
  [3, 1, -60],
])(
  'a row moved from place %i to %i slides by the height of the rows it has passed',
  (from, to, distance) => {
    // From 0 to 2 it passes 20 + 40 = 60; its own height of 10 doesn't count.
    expect(getDistance([10, 20, 40, 80], from, to)).toBe(distance);
  },
);

/** The parent applies a new order a moment later, or never. */
const List = ({ isStubborn = false }) => {
  const [letters, setLetters] = useState(['A', 'B', 'C']);
  return (
    <DraggableList
      data={letters}
      keyExtractor={String}
      onDragEnd={({ data }) => isStubborn || setTimeout(setLetters, 10, data)}
      renderItem={({ item, drag }) => (
        <DragHandle drag={drag} label={item}>
          <Text>{item}</Text>
        </DragHandle>
      )}
    />
  );
};

const read = () =>
  screen
    .getAllByRole('slider')
    .map((row) => `${row.getAttribute('aria-label')} ${row.getAttribute('aria-valuetext')}`);
const press = (name: string, key: string) =>
  fireEvent.keyDown(screen.getByRole('slider', { name }), { key });

test('arrow keys move a row at once, and screen readers get its new place', async () => {
  render(<List />, { wrapper: Providers });
  press('A', 'ArrowDown');
  press('A', 'ArrowDown');
  press('A', 'ArrowDown');
  const moved = ['B 1 / 3', 'C 2 / 3', 'A 3 / 3'];
  // The third press finds A at the end already and changes nothing. The parent's timer can't have
  // fired yet, so this order comes from the list itself.
  expect(read()).toEqual(moved);
  // Outlasts the parent's delay of 10 ms, to show that its answer doesn't move the rows again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(read()).toEqual(moved);
  press('A', 'Home');
  expect(read()).toEqual(['A 1 / 3', 'B 2 / 3', 'C 3 / 3']);
});

test('the old order returns if the parent ignores the new one', async () => {
  render(<List isStubborn />, { wrapper: Providers });
  press('C', 'ArrowUp');
  expect(read()[1]).toBe('C 2 / 3');
  // The old order comes back only after a while, so this polls for longer than the default second.
  await waitFor(() => expect(read()[2]).toBe('C 3 / 3'), { timeout: 3000 });
});
