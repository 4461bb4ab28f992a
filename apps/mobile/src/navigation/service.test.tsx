import { inAppBrowser } from '@korvane/platform';
import { act, render } from '@testing-library/react';
import { ThemeWrapperView } from '../theme/ThemeWrapperView';
import { identifyBy } from './identify-by';
import { NativeStack } from './NativeStack';
import { NavigationContainer } from './NavigationContainer';
import * as service from './service';
import {
  getCurrentParams,
  goBackWithPopToTop,
  navigationRef,
  openInAppBrowser,
  reset,
} from './service';
import { useNavigation } from './use-navigation';

// The routes below aren't the application's own.
type Open = (name: string, params?: object) => void;
const navigate = service.navigate as unknown as Open;
const push = service.push as unknown as Open;
const resetTo = service.resetTo as unknown as (name: string, leadsTo?: string[]) => void;
const replaceToMountedStack = service.replaceToMountedStack as unknown as Open;

let navigation: ReturnType<typeof useNavigation>;

const Leaf = () => {
  navigation = useNavigation();
  return null;
};
const describe = (names: string[]) => names.map((name) => ({ name, component: Leaf }));
const inner = [
  ...describe(['FIRST', 'SECOND', 'THIRD']),
  { name: 'POST', component: Leaf, getId: identifyBy('code') },
];
const Inner = () => <NativeStack screens={inner} />;
const stacks = [{ name: 'MAIN', component: Inner }, ...describe(['SIGN_IN', 'SETTINGS'])];

const start = (initialRouteName = 'MAIN') =>
  render(
    <ThemeWrapperView activeColorScheme="light">
      <NavigationContainer>
        <NativeStack initialRouteName={initialRouteName} screens={stacks} />
      </NavigationContainer>
    </ThemeWrapperView>,
  );

/** The open routes from the first to the last, what is inside of one in brackets. */
const opened = (state = navigationRef.current?.getRootState()): string =>
  (state?.routes ?? [])
    .map((route) => (route.state ? `${route.name}(${opened(route.state as never)})` : route.name))
    .join(' ');

const after = (...steps: (() => void)[]) => {
  for (const step of steps) act(step);
  return opened();
};

beforeEach(() => {
  jest.useFakeTimers();
  navigationRef.current = null;
});

test('what is asked for before there is a navigator is done once there is one', () => {
  navigate('SETTINGS', { page: 1 });
  push('SIGN_IN');
  act(() => jest.advanceTimersByTime(2000));
  expect(getCurrentParams()).toEqual({});
  start();
  expect(opened()).toBe('MAIN(FIRST)');
  expect(after(() => jest.advanceTimersByTime(500))).toBe('MAIN(FIRST) SETTINGS SIGN_IN');
  expect(after(() => navigate('SETTINGS', { page: 2 }))).toBe('MAIN(FIRST) SETTINGS');
  expect(getCurrentParams()).toEqual({ page: 2 });
});

test.each([
  ['SIGN_IN', 'SETTINGS SIGN_IN'],
  ['MAIN', 'SETTINGS'],
])('a late order to stay in the settings leaves somebody in %s: %s', (next, expected) => {
  resetTo('SETTINGS', ['SIGN_IN']);
  start('SETTINGS');
  expect(
    after(
      () => navigate(next),
      () => jest.advanceTimersByTime(500),
    ),
  ).toBe(expected);
});

test('an open screen is returned to, however deep it is, and only a push opens it again', () => {
  start();
  const second = () => navigate('MAIN', { screen: 'SECOND' });
  expect(
    after(
      second,
      () => push('THIRD'),
      () => push('SECOND'),
    ),
  ).toBe('MAIN(FIRST SECOND THIRD SECOND)');
  expect(
    after(
      () => navigate('SETTINGS'),
      () => navigate('MAIN', { screen: 'FIRST' }),
    ),
  ).toBe('MAIN(FIRST)');
});

test('another thing of the same kind opens above, and leaves the one that is shown', () => {
  start();
  const show = (code: string) => navigate('MAIN', { screen: 'POST', params: { code } });
  expect(
    after(
      () => show('a'),
      () => show('b'),
      () => push('POST', { code: 'a' }),
    ),
  ).toBe('MAIN(FIRST POST POST POST)');
  expect(after(() => show('b'))).toBe('MAIN(FIRST POST POST)');
  expect(getCurrentParams()).toEqual({ code: 'b' });
});

test.each([
  ['SIGN_IN', 'MAIN(SECOND)'],
  ['MAIN', 'MAIN(FIRST SECOND)'],
])('a finished stack above %s gives way to the main one', (first, expected) => {
  start(first);
  const finish = () => replaceToMountedStack('MAIN', { screen: 'SECOND' });
  if (first === 'MAIN') act(() => navigate('SIGN_IN'));
  expect(after(finish)).toBe(expected);
});

test('a stack is left from any of its screens', () => {
  start('SETTINGS');
  const leave = () => goBackWithPopToTop(navigation);
  expect(
    after(
      () => navigate('MAIN'),
      () => push('SECOND'),
      () => push('THIRD'),
      leave,
    ),
  ).toBe('SETTINGS');
  expect(after(() => navigate('MAIN'), leave)).toBe('SETTINGS');
  expect(after(() => reset({ index: 0, routes: [{ name: 'SIGN_IN' }] }))).toBe('SIGN_IN');
});

test('a step back from code can be told from a cancelling one', () => {
  start();
  act(() => push('SECOND'));
  const leaving = jest.fn();
  navigation.addListener('beforeRemove', ({ data }) => leaving(data.action.payload));
  act(() => navigation.syntheticGoBack({ flow: 'import' }));
  expect(leaving).toHaveBeenCalledWith({ synthetic: true, flow: 'import' });
  expect(opened()).toBe('MAIN(FIRST)');
});

test('addresses are opened, and nothing that runs here', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  await openInAppBrowser('https://example.com/a b');
  await expect(openInAppBrowser('javascript:alert(1)')).rejects.toThrow();
  expect(open.mock.calls.map(([url]) => url)).toEqual(['https://example.com/a b']);
});

test('a device opens the host that the address was checked for', async () => {
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(true);
  const open = jest.spyOn(inAppBrowser, 'open').mockResolvedValue();
  await openInAppBrowser('https://our.example\\@elsewhere.example/a b|%20');
  expect(open).toHaveBeenCalledWith('https://our.example/@elsewhere.example/a%20b%7C%20');
});
