import { inAppBrowser } from '@korvane/platform';
import { act, render } from '@testing-library/react';
import { useRefetchFromBackground } from '../hooks/use-refetch-from-background';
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
import { useNavigation, useRoute } from './use-navigation';

// Without their types, because the routes below aren't those of the application.
type Open = (name: string, params?: object) => void;
const navigate = service.navigate as unknown as Open;
const push = service.push as unknown as Open;
const follow = (...target: Parameters<Open>) => service.follow(target as never);
const resetTo = service.resetTo as unknown as (name: string, leadsTo?: string[]) => void;
const replaceToMountedStack = service.replaceToMountedStack as unknown as Open;

let navigation: ReturnType<typeof useNavigation>;
let loaded: string[] = [];

const Leaf = () => {
  navigation = useNavigation();
  const { name } = useRoute();
  useRefetchFromBackground(() => loaded.push(name));
  return null;
};
const describe = (names: string[]) => names.map((name) => ({ name, component: Leaf }));
const inner = [
  ...describe(['FIRST', 'SECOND', 'THIRD']),
  { name: 'POST', component: Leaf, getId: identifyBy('code') },
];
const Inner = () => <NativeStack screens={inner} />;
const stacks = [{ name: 'MAIN', component: Inner }, ...describe(['SIGN_IN', 'SETTINGS'])];
const Outer = () => <NativeStack screens={stacks} />;

const start = (initialRouteName = 'MAIN') =>
  render(
    <ThemeWrapperView activeColorScheme="light">
      <NavigationContainer>
        <NativeStack initialRouteName={initialRouteName} screens={stacks} />
      </NavigationContainer>
    </ThemeWrapperView>,
  );

/** The names of the open routes in their order, with nested routes in brackets. */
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

test('navigation before the navigator is ready happens once it is ready', () => {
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
])('a late reset to the settings, while %s is open above them, results in %s', (next, expected) => {
  resetTo('SETTINGS', ['SIGN_IN']);
  start('SETTINGS');
  expect(
    after(
      () => navigate(next),
      () => jest.advanceTimersByTime(500),
    ),
  ).toBe(expected);
});

test('navigate returns to an open screen, also in a nested stack, and push opens it again', () => {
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

test('navigate opens another item of the same screen above, and returns to an open item', () => {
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

test('the same target can be opened several times', () => {
  const target = { screen: 'MAIN', params: { screen: 'SECOND' } };
  render(
    <ThemeWrapperView activeColorScheme="light">
      <NavigationContainer>
        <NativeStack screens={[{ name: 'OUTER', component: Outer }, ...describe(['FORM'])]} />
      </NavigationContainer>
    </ThemeWrapperView>,
  );
  for (const open of [navigate, follow, navigate]) {
    act(() => push('THIRD'));
    act(() => push('FORM'));
    act(() => open('OUTER', target));
    expect(navigationRef.current?.getCurrentRoute()?.name).toBe('SECOND');
  }
});

test('a link to an open screen loads its data again', () => {
  start();
  const open = (screen: string) => {
    loaded = [];
    act(() => follow('MAIN', { screen }));
    return loaded;
  };
  expect(open('FIRST')).toEqual(['FIRST']);
  // A new screen loads its data by itself.
  expect(open('SECOND')).toEqual([]);
  expect(open('SECOND')).toEqual(['SECOND']);
  expect(open('FIRST')).toEqual(['FIRST']);
});

test.each([
  ['SIGN_IN', 'MAIN(SECOND)'],
  ['MAIN', 'MAIN(FIRST SECOND)'],
])('finishing the sign-in opens the main stack after a start with %s', (first, expected) => {
  start(first);
  const finish = () => replaceToMountedStack('MAIN', { screen: 'SECOND' });
  if (first === 'MAIN') act(() => navigate('SIGN_IN'));
  expect(after(finish)).toBe(expected);
});

test('a stack can be closed from any of its screens', () => {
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

test('screens can tell a step back from code from one by the user', () => {
  start();
  act(() => push('SECOND'));
  const leaving = jest.fn();
  navigation.addListener('beforeRemove', ({ data }) => leaving(data.action.payload));
  act(() => navigation.syntheticGoBack({ flow: 'import' }));
  expect(leaving).toHaveBeenCalledWith({ synthetic: true, flow: 'import' });
  expect(opened()).toBe('MAIN(FIRST)');
});

test('opens web addresses, but no javascript: address', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  await openInAppBrowser('https://example.com/a b');
  await expect(openInAppBrowser('javascript:alert(1)')).rejects.toThrow();
  expect(open.mock.calls.map(([url]) => url)).toEqual(['https://example.com/a b']);
});

test('an address with a backslash opens the same host that was checked', async () => {
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(true);
  const open = jest.spyOn(inAppBrowser, 'open').mockResolvedValue();
  await openInAppBrowser('https://our.example\\@elsewhere.example/a b|%20');
  expect(open).toHaveBeenCalledWith('https://our.example/@elsewhere.example/a%20b%7C%20');
});
