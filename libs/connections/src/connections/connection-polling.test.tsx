/*
 * Runs the polling and the toasts on fake time, so that requests and delays can be counted
 * exactly.
 */
import { ConnectionFlow, ConnectionType } from '@korvane/gql';
import { refusal } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { showSuccess } from './show-success';
import { useStartConnectionPolling } from './use-connection-polling';

beforeEach(() => jest.useFakeTimers());

// The first request fails with the given status, the second reports a ready connection. After 429
// and 503 polling asks again at 1500 ms, within the 2000 ms that pass. After 404 it stops and
// calls `onError`.
test.each([
  [429, 'continues', { isReady: true, isOver: false }],
  [503, 'continues', { isReady: true, isOver: false }],
  [404, 'ends', { isReady: false, isOver: true }],
])('after an error with status %s, polling %s', async (status, _, expected) => {
  let count = 0;
  const { wrapper } = setUpApi(() => {
    count += 1;
    return count === 1 ? refusal({}, status) : { data: { connection: { id: 1, is_ready: true } } };
  });
  const onReady = jest.fn(async () => {});
  const onError = jest.fn();
  const connection = { id: 1, type: ConnectionType.OPENBANKING };
  renderHook(() => useStartConnectionPolling(connection, onReady, onError), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(2000));
  const [isReady, isOver] = [onReady, onError].map(({ mock }) => mock.calls.length === 1);
  expect({ isReady, isOver }).toEqual(expected);
});

// The request on mounting precedes the counting, so the first 3100 ms contain those at 1500 and
// 3000 ms. A timer that ends in the background only marks a request as due. The return sends it at
// once and two more follow, 1500 ms apart, which makes three.
test('polling pauses while the application is in the background', async () => {
  const connection = { id: 1, type: ConnectionType.OPENBANKING };
  const { requests, wrapper } = setUpApi(() => ({
    data: { connection: { ...connection, is_ready: false } },
  }));
  renderHook(() => useStartConnectionPolling(connection), { wrapper });
  const state = jest.spyOn(document, 'visibilityState', 'get');
  const countRequests = async (visibility: DocumentVisibilityState) => {
    const before = requests.length;
    state.mockReturnValue(visibility);
    document.dispatchEvent(new Event('visibilitychange'));
    await act(() => jest.advanceTimersByTimeAsync(3100));
    return requests.length - before;
  };
  expect(await countRequests('visible')).toBe(2);
  expect(await countRequests('hidden')).toBe(0);
  expect(await countRequests('visible')).toBe(3);
  state.mockRestore();
});

// The first toast is kept until 5000 ms. The second arrives at 200 ms and waits the remaining
// 4800, so at 4900 only one was shown and at 5000 both.
test('the toast for a reconnected portfolio is shown before those for new ones', () => {
  const show = jest.spyOn(Toast, 'success');
  const getShown = () => show.mock.calls.map(([toast]) => toast?.text);
  showSuccess(ConnectionFlow.REATTACH, { text: 'connected' });
  jest.advanceTimersByTime(200);
  showSuccess(ConnectionFlow.CREATE, { text: 'imported' });
  jest.advanceTimersByTime(4700);
  expect(getShown()).toEqual(['connected']);
  jest.advanceTimersByTime(100);
  expect(getShown()).toEqual(['connected', 'imported']);
});
