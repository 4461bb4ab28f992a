import { ClientAuth } from '@korvane/auth';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { FlatList } from '../controls/FlatList';
import { Tabbar } from '../controls/Tabbar';
import { createStore } from '../store';
import { toggleTouchActive } from '../store/helpers-slice';
import { setHapticSettings } from '../store/settings-slice';
import { queryClient } from './clients';
import { Main } from './Main';

test('controls vibrate as the settings say, and scroll unless a chart is being touched', async () => {
  const vibrate = jest.fn();
  Object.assign(navigator, { vibrate });
  const { persistor, store } = createStore({}, ClientAuth, queryClient);
  render(
    <Main persistor={persistor} queryClient={queryClient} store={store}>
      <Tabbar options={[{ value: 1, label: 'Value' }]} value={1} />
      <FlatList data={[]} renderItem={() => null} testID="list" />
    </Main>,
  );
  const tab = await screen.findByRole('tab');
  const { overflowY } = getComputedStyle(screen.getByTestId('list'));
  fireEvent.click(tab);
  expect([vibrate.mock.calls.length, overflowY]).toEqual([1, 'auto']);

  act(() => {
    store.dispatch(setHapticSettings({ enabled: false }));
    store.dispatch(toggleTouchActive(true));
  });
  fireEvent.click(tab);
  expect(vibrate).toHaveBeenCalledTimes(1);
  expect(getComputedStyle(screen.getByTestId('list')).overflowY).toBe('hidden');
});
