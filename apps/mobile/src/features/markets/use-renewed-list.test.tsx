/*
 * Checks the timer of `useRenewedList` with a faked clock. Each count clears the mock, advances
 * ten minutes and returns the calls made since. Hiding the page and leaving the screen must each
 * stop them.
 */
import { act, render } from '@testing-library/react';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import { Providers, Screens } from '../../testing/application';
import { useRenewedList } from './use-renewed-list';

const refetch = jest.fn(async () => ({}));

const List = () => {
  useRenewedList(refetch);
  return null;
};
const Other = () => null;

test('a list is renewed every five minutes while it is visible', () => {
  // Not around a full hour, when a new day can begin in Berlin, which renews the list as well.
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 12, 5) });
  // On the web, `AppState` follows the document's visibility, so this mock sends the app to the
  // background.
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const screens = [
    { name: ROUTE.MAIN.MARKETS.MARKETS, component: List },
    { name: ROUTE.SETTINGS.INDEX, component: Other },
  ];
  render(<Screens screens={screens} />, { wrapper: Providers });
  const count = () => {
    refetch.mockClear();
    act(() => jest.advanceTimersByTime(10 * 60_000));
    return refetch.mock.calls.length;
  };
  expect(count()).toBe(2);
  visibility.mockReturnValue('hidden');
  expect(count()).toBe(0);
  visibility.mockReturnValue('visible');
  // The timer went on while hidden and only skipped its calls, so nothing has to restart it.
  expect(count()).toBe(2);
  act(() => navigate(ROUTE.SETTINGS.INDEX));
  expect(count()).toBe(0);
});
