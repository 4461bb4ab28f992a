/*
 * Checks which gestures refresh a list inside a tab: each case performs its gesture on a list with
 * one row, and the calls of `onRefresh` are counted a second later.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { Providers as wrapper } from '../testing/application';
import { FlatList } from './FlatList';
import { TabView } from './TabView/TabView';

const WAIT_MS = 1000;

const wheel = (deltaY: number) => fireEvent.wheel(screen.getByTestId('row'), { deltaY });
const scrollTo = (offset: number) => {
  screen.getByTestId('list').scrollTop = offset;
};

test.each<[string, number, () => void]>([
  ['a press on the open tab', 1, () => fireEvent.click(screen.getByRole('tab'))],
  ['a wheel that is turned up at the top', 1, () => [-100, -100].map(wheel)],
  ['a wheel that is turned down', 0, () => [100, 100].map(wheel)],
  ['a single small turn of the wheel', 0, () => wheel(-100)],
  [
    'a wheel that has only just reached the top',
    0,
    () => {
      // The first turn happens away from the top. The two that follow at the top would refresh by
      // themselves, as an earlier case shows, but not right after this one.
      scrollTo(50);
      wheel(-100);
      scrollTo(0);
      [-100, -100].map(wheel);
    },
  ],
])('%s refreshes a list %i times', (_, times, turn) => {
  jest.useFakeTimers();
  const onRefresh = jest.fn();
  render(
    <TabView
      navigationState={{ index: 0, routes: [{ key: 'posts' }] }}
      onIndexChange={() => {}}
      renderScene={() => (
        <FlatList
          data={[1]}
          onRefresh={onRefresh}
          renderItem={() => <View testID="row" />}
          testID="list"
        />
      )}
    />,
    { wrapper },
  );
  turn();
  // The clock is fake and stands still during the gesture, so delayed work only runs here.
  act(() => jest.advanceTimersByTime(WAIT_MS));
  expect(onRefresh).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
