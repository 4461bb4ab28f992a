/*
 * Renders a list inside a scrolling page with fake timers and checks that none is pending a second
 * later, which a search repeated without end would fail.
 */
import { render } from '@testing-library/react';
import { FlatList, Text } from 'react-native';
import { VirtualizedScrollView } from './VirtualizedScrollView';

test('a list inside a page leaves no timer running', () => {
  jest.useFakeTimers();
  render(
    <VirtualizedScrollView>
      <FlatList data={['A', 'B']} renderItem={({ item }) => <Text>{item}</Text>} />
    </VirtualizedScrollView>,
  );
  jest.advanceTimersByTime(1000);
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
