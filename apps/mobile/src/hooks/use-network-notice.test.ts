import { Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { useNetworkNotice } from './use-network-notice';

const byType = jest.fn();
Toast.use({ success() {}, error() {}, byType });

test('a lost network is shown once, and its return only after the loss was shown', () => {
  jest.useFakeTimers();
  const onLine = jest.spyOn(navigator, 'onLine', 'get');
  const pass = (isOnline: boolean, milliseconds: number) => {
    onLine.mockReturnValue(isOnline);
    act(() => void dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
    act(() => jest.advanceTimersByTime(milliseconds));
  };
  renderHook(useNetworkNotice);
  pass(false, 1000);
  pass(true, 9000);
  expect(byType).not.toHaveBeenCalled();

  pass(false, 9000);
  pass(true, 1000);
  pass(false, 9000);
  expect(byType.mock.calls).toEqual([['network', { isConnected: false }]]);
  pass(true, 9000);
  expect(byType).toHaveBeenLastCalledWith('network', { isConnected: true });
  expect(byType).toHaveBeenCalledTimes(2);
});
