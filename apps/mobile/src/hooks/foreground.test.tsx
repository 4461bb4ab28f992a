import { useRetryWhenOnline } from '@korvane/platform';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react';
import { useForegroundTransition } from './use-foreground-transition';
import {
  useRefetchFromBackground,
  useRefetchFromBackgroundWhenConnected,
} from './use-refetch-from-background';

const MINUTE = 60_000;

let visibility: DocumentVisibilityState = 'visible';
let isOnline = true;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(document, 'visibilityState', 'get').mockImplementation(() => visibility);
  jest.spyOn(navigator, 'onLine', 'get').mockImplementation(() => isOnline);
});
afterEach(() => jest.restoreAllMocks());

const show = (state: DocumentVisibilityState) =>
  act(() => {
    visibility = state;
    document.dispatchEvent(new Event('visibilitychange'));
  });

const leaveFor = (milliseconds: number) => {
  show('hidden');
  act(() => jest.setSystemTime(Date.now() + milliseconds));
  show('visible');
};

test('a return only counts after a long enough absence', () => {
  const onEach = jest.fn();
  const onLong = jest.fn();
  renderHook(() => {
    useForegroundTransition(onEach);
    useForegroundTransition(onLong, { delay: 1000 });
  });
  leaveFor(1000);
  show('visible');
  expect([onEach, onLong].map(({ mock }) => mock.calls)).toEqual([[['active']], []]);
  leaveFor(1001);
  expect(onLong).toHaveBeenCalledTimes(1);
});

test('a failure tries again on each return, and if it is only reported after one', () => {
  const retry = jest.fn();
  const { rerender } = renderHook((isFailed: boolean) => useRetryWhenOnline(retry, isFailed), {
    initialProps: true,
  });
  leaveFor(0);
  expect(retry).toHaveBeenCalledTimes(1);
  rerender(false);
  leaveFor(0);
  expect(retry).toHaveBeenCalledTimes(1);
  rerender(true);
  act(() => void jest.advanceTimersByTime(1000));
  expect(retry).toHaveBeenCalledTimes(2);
  act(() => void jest.advanceTimersByTime(MINUTE));
  expect(retry).toHaveBeenCalledTimes(2);
});

const refetch = jest.fn();
const refetchOnline = jest.fn();

const Page = () => {
  useRefetchFromBackground(refetch);
  useRefetchFromBackgroundWhenConnected(refetchOnline);
  return null;
};

test('old data is fetched again once its screen is focused and, if required, online', () => {
  const calls = () => [refetch.mock.calls.length, refetchOnline.mock.calls.length];
  const Stack = createNativeStackNavigator<{ page: undefined; other: undefined }>();
  const navigation = createNavigationContainerRef<{ page: undefined; other: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="page" component={Page} />
        <Stack.Screen name="other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  leaveFor(4 * MINUTE);
  expect(calls()).toEqual([0, 0]);

  act(() => navigation.navigate('other'));
  isOnline = false;
  leaveFor(6 * MINUTE);
  expect(calls()).toEqual([0, 0]);
  act(() => navigation.goBack());
  expect(calls()).toEqual([1, 0]);

  act(() => {
    isOnline = true;
    dispatchEvent(new Event('online'));
  });
  leaveFor(MINUTE);
  expect(calls()).toEqual([1, 1]);
});
