import { ColorScheme, useTheme } from '@korvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react';
import { Appearance, type ColorSchemeName } from 'react-native';
import { Provider } from 'react-redux';
import { ThemeWrapper } from '../components/ThemeWrapper';
import settings, { initialState, toggleTheme } from '../store/settings-slice';
import { ThemeType } from './theme-type';
import { withForcedTheme } from './with-forced-theme';

const { LIGHT, DARK } = ColorScheme;

let system: ColorSchemeName | null;
let tell: (scheme: ColorSchemeName) => void;
const remove = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  remove.mockClear();
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => system);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    tell = (colorScheme) => {
      system = colorScheme;
      listener({ colorScheme });
    };
    return { remove } as never;
  });
});

afterEach(() => jest.useRealTimers());

const Scheme = () => {
  const { colorScheme, isDark, palette } = useTheme();
  return `${colorScheme} ${isDark} ${palette.textPrimary} ${palette.commonAccent}`;
};
const LIGHT_TEXT = 'light false #000000 #253bbd';
const DARK_TEXT = 'dark true #ffffff #6a80ff';

const draw = (theme: ThemeType, children = <Scheme />) => {
  const store = configureStore({
    reducer: { settings },
    preloadedState: { settings: { ...initialState, theme } },
  });
  const view = render(
    <Provider store={store}>
      <ThemeWrapper>{children}</ThemeWrapper>
    </Provider>,
  );
  return { ...view, store, text: () => view.container.textContent };
};

test.each([
  [ThemeType.SYSTEM, LIGHT, LIGHT_TEXT],
  [ThemeType.SYSTEM, DARK, DARK_TEXT],
  [ThemeType.SYSTEM, null, LIGHT_TEXT],
  [ThemeType.DARK, LIGHT, DARK_TEXT],
  [ThemeType.LIGHT, DARK, LIGHT_TEXT],
  ['of a later version' as ThemeType, DARK, LIGHT_TEXT],
])('theme %s on a device in %s mode', (chosen, device, expected) => {
  system = device;
  expect(draw(chosen).text()).toBe(expected);
});

test('a chosen theme applies at once, a change of the device only after a second', () => {
  system = LIGHT;
  const { store, text, unmount } = draw(ThemeType.DARK);
  act(() => void store.dispatch(toggleTheme(ThemeType.SYSTEM)));
  expect(text()).toBe(LIGHT_TEXT);

  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  tell(DARK);
  wait(150);
  tell(LIGHT);
  wait(150);
  tell(DARK);
  wait(699);
  expect(text()).toBe(LIGHT_TEXT);
  wait(1);
  expect(text()).toBe(DARK_TEXT);

  tell(LIGHT);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
  expect(remove).toHaveBeenCalledTimes(1);
});

test('a component can have a fixed scheme, with or without the bars of its screen', () => {
  system = LIGHT;
  const setOptions = jest.fn();
  const focus = { isFocused: () => true, addListener: () => () => {} };
  const Screen = withForcedTheme(Scheme, { colorScheme: DARK });
  const Part = withForcedTheme(Scheme, { colorScheme: DARK, includeStatusBar: false });
  const { text } = draw(
    ThemeType.SYSTEM,
    <>
      <Scheme />
      <Part />
      <NavigationContext value={{ setOptions, ...focus } as never}>
        <Screen />
      </NavigationContext>
    </>,
  );
  expect(text()).toBe(LIGHT_TEXT + DARK_TEXT + DARK_TEXT);
  expect(setOptions.mock.calls).toEqual([[{ statusBarStyle: 'light' }]]);
});
