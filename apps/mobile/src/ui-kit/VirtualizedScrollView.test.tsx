import { render } from '@testing-library/react';
import { FlatList, Text } from 'react-native';
import { VirtualizedScrollView } from './VirtualizedScrollView';

test('a list within a page rests once it is drawn', () => {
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
